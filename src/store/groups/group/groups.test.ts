/*
 * Runs the group thunks against the sandbox with a signed-in store, and checks both the state they
 * leave and the requests they sent. Recurring themes are answers that come too late, pages that
 * overlap, and requests or answers lost on the way. A failing `sandbox.rule` strikes one request
 * here, so the try after it succeeds. The table at the end hands the thunks to `testFaults`, with
 * a store filled by `prepare`.
 */
import { phone, pressAlertButton } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { PostGroupService } from '@/api/groups/PostGroupService';
import { demoSocialIds } from '../../../../sandbox/social/demoIds';
import type { AppStore } from '../../store';
import {
  clearGroupActivities,
  deletePost,
  loadGroupActivities,
  postMessageToGroup,
  sendBoostAndReloadGroupItem,
} from '../feed/actions';
import {
  clearGroupSearchResult,
  loadGroups,
  loadLatestGroups,
  loadPopularGroups,
  searchForGroups,
} from '../lists/actions';
import {
  acceptGroupApplication,
  getGroupMembers,
  getGroupMessages,
  loadGroupApplications,
  makeAdminOfGroup,
  rejectGroupApplication,
  removeFromGroup,
} from '../members/actions';
import {
  createGroup,
  inviteToGroup,
  joinGroup,
  leaveGroup,
  loadGroup,
  setCurrentGroup,
  turnOffGroupNotifications,
  turnOnGroupNotifications,
} from './actions';

const { runners, lifters, padel, club, city, post, ownPost } = demoSocialIds;
/**
 * The value contains `+`, `/` and `=`, which have to survive the form encoding: the posting test
 * expects it to arrive unchanged.
 */
const JPEG = 'data:image/jpeg;base64,/9j/4AAQ+w==';
const social = (store: AppStore) => store.getState().social;
/**
 * Puts posts in the list of their own; without a last id it loads the first page.
 */
const loadPosts = (store: AppStore, lastId?: number | string | null) =>
  store.dispatch(loadGroupActivities(lastId, 'group_post', 'postitems'));

/**
 * Opens the group by its reference alone and loads nothing. Feed loads need this, since they give
 * false and send nothing while no group is open.
 */
async function inGroup(id: number | string = runners) {
  const store = await signedInStore();
  store.dispatch(setCurrentGroup({ id }));
  return store;
}

test('posts and workouts are paged each by their own last id', async () => {
  const store = await inGroup();
  await loadPosts(store);
  await store.dispatch(loadGroupActivities(null, 'workout'));
  // Goes on from the posts' own last id, although the workouts were loaded in between.
  await loadPosts(store, social(store).postitemsLastId);
  // The boost reloads one item within 'postitems', so the list keeps its length and its last id.
  await store.dispatch(sendBoostAndReloadGroupItem(post, true, 'postitems'));

  expect(social(store).postitems).toHaveLength(14);
  expect(social(store).postitems[0]).toMatchObject({ id: post, object: { pepped: true } });
  // Null means that no further page is due, whereas the workouts still have one.
  expect(social(store).postitemsLastId).toBeNull();
  expect(social(store).groupitems.map(({ type }) => type)).toEqual(Array(10).fill('workout'));
  expect(social(store).groupitemsLastId).toBeTruthy();

  // Clearing concerns 'groupitems' alone, so the 14 posts stay.
  store.dispatch(clearGroupActivities());
  expect([social(store).groupitems.length, social(store).postitems.length]).toEqual([0, 14]);
});

test('answers for a group or a filter that has been left are dropped', async () => {
  const store = await inGroup();
  await loadPosts(store);
  // Not awaited: the three loads are under way for `runners` when the next line opens `lifters`.
  const late = [loadPosts(store), store.dispatch(loadGroup(runners)), store.dispatch(getGroupMembers(runners))];
  store.dispatch(setCurrentGroup({ id: lifters }));
  await Promise.all(late);
  expect(social(store)).toMatchObject({ group: { id: lifters }, postitems: [], groupMembers: [] });

  store.dispatch(setCurrentGroup({ id: runners }));
  await sandbox.rule({ path: 'streamitem', delayMs: 300 });
  const everything = store.dispatch(loadGroupActivities());
  // The three are the two loads of posts and the unfiltered one. Waiting until the delayed request
  // has been received fixes the order: the workouts are asked for later.
  await eventually(async () => expect(await sandbox.requests('streamitem')).toHaveLength(3));
  await Promise.all([everything, store.dispatch(loadGroupActivities(null, 'workout'))]);
  // The unfiltered load carries the filter null, which no longer equals 'workout', so its answer
  // may not add other types to the list.
  expect(new Set(social(store).groupitems.map(({ type }) => type))).toEqual(new Set(['workout']));
});

test('a post travels with added backslashes, reads as typed, and is in the list when the caller hears of it', async () => {
  const store = await inGroup();
  const text = 'A "quote", a \\ & 5%';
  let newest: unknown;
  // Reads the list at the moment of the call. Before the reload `newest` would be undefined, since
  // no posts have been loaded until then.
  const onDone = () => {
    newest = social(store).postitems[0]?.object;
  };
  await store.dispatch(postMessageToGroup(runners, text, [JPEG], onDone, 'group_post', 'postitems'));

  const [sent] = await sandbox.requests('/post$');
  // `JSON.parse` takes off the JSON escaping, so the backslashes left over belong to the content
  // itself: each quote got one, and the single typed backslash became two.
  expect(JSON.parse(sent?.form.object ?? '')).toEqual({
    content: 'A \\"quote\\", a \\\\ & 5%',
    upload_images: [{ image_type: 'jpg', base64_string: JPEG }],
  });
  expect(newest).toMatchObject({ content: text, images: [{ large_url: expect.stringContaining('/upload/') }] });
});

/**
 * Lets the test act as another admin. Its access is 'closed' while the group is created as 'open',
 * so the later checks show whether a change keeps what is stored.
 */
const draft = { type: 'other', language_code: 'en', description: 'On the lake', access: 'closed' } as const;

test('a group whose picture fails is created all the same, and a change of it touches nothing else', async () => {
  const store = await signedInStore();
  const onDone = jest.fn();
  await sandbox.rule({ path: '/image$', status: 500 });
  // Not awaited, because the thunk goes on only once the alert about the picture has been
  // answered.
  const creating = store.dispatch(createGroup('Rowers', 'On the lake', 'open', JPEG, null, onDone));
  await eventually(() => expect(phone.alerts).toMatchObject([{ title: 'Failed' }]));
  pressAlertButton('Retry');
  expect(await creating).toBe(true);
  const [id] = onDone.mock.calls[0];
  const own = async () => {
    await store.dispatch(loadGroups());
    return social(store).groups.at(-1);
  };
  expect(await own()).toMatchObject({ id, name: 'Rowers', image: expect.stringContaining('upload') });

  // Another admin has renamed it.
  await callApi(store.dispatch, PostGroupService.createGroup({ ...draft, id, name: 'Scullers' }));
  // Gives only the description, so name and access must be read from the service. The list in the
  // store still has 'Rowers' at this point, which would undo the renaming.
  const redescribe = () => store.dispatch(createGroup(undefined, 'By the sea', undefined, null, id));
  // Fails the read that comes before the write, so nothing may be sent: the description is still
  // 'On the lake' afterwards.
  await sandbox.rule({ method: 'GET', path: 'socialgroup', status: 500 });
  expect(await redescribe()).toBe(false);
  expect(await own()).toMatchObject({ name: 'Scullers', description: 'On the lake', access: 'closed' });
  expect(await redescribe()).toBe(true);
  expect(await own()).toMatchObject({ name: 'Scullers', description: 'By the sea', access: 'closed' });
});

// `drop` loses the request before it takes effect; with `afterwards` only the answer is lost.
// Either way the first try reports false. The second looks first whether user 6 is a member or
// invited and sends again only if not, hence the counts 2 and 1.
test.each([
  ['that never arrived is sent again', {}, 2],
  ['that did arrive is not', { afterwards: true }, 1],
])('after a lost answer, an invitation %s', async (_name, how, count) => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: '/invite$', drop: true, ...how });
  expect(await dispatch(inviteToGroup(lifters, 6))).toBe(false);
  expect(await dispatch(inviteToGroup(lifters, 6))).toBe(true);
  expect(await sandbox.requests('/invite$')).toHaveLength(count);
});

// The second try decides by `is_member || (has_applied && !is_invited)`. Without an invitation
// that is true, so the join stays at 1 request; with one it is false, and a second request accepts
// the invitation.
test.each([
  ['an application that did arrive is not sent again', false, 1],
  ['an invitation is accepted again, also by someone who had applied before', true, 2],
])('after a lost answer, %s', async (_name, is_invited, count) => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: '/join$', drop: true });
  expect(await dispatch(joinGroup(padel))).toBe(false);
  const group = { id: padel, is_member: false, has_applied: true, is_invited };
  // This is what the second try finds when it looks at the group.
  await sandbox.rule({ method: 'GET', path: `socialgroup/${padel}$`, body: { result: group } });
  expect(await dispatch(joinGroup(padel))).toBe(true);
  expect(await sandbox.requests('/join$')).toHaveLength(count);
});

test('joining and the notification switch reload the group, also one opened by its key', async () => {
  const store = await inGroup(padel);
  // Joining this group leaves a pending application, not a membership.
  await store.dispatch(joinGroup(padel));
  await eventually(() => expect(social(store).group).toMatchObject({ is_member: false, has_applied: true }));

  // Opened by its key, while the switch below uses the id `club`. The reloads under that id must
  // still count as those of the open group.
  store.dispatch(setCurrentGroup({ id: 'ostavo' }));
  await store.dispatch(loadGroup('ostavo'));
  expect(await loadPosts(store)).toBe(true);
  await store.dispatch(turnOffGroupNotifications(club));
  await eventually(() => expect(social(store).group).toMatchObject({ id: club, notification_status: 'off' }));
  await store.dispatch(turnOnGroupNotifications(club));
  await eventually(() => expect(social(store).group?.notification_status).toBe('on'));
});

test('an administrator accepts, rejects, promotes and removes', async () => {
  const store = await inGroup();
  const [first, second] = (await store.dispatch(loadGroupApplications(runners)))?.applications ?? [];
  await store.dispatch(rejectGroupApplication(second?.id ?? 0, runners));
  await store.dispatch(acceptGroupApplication(first?.id ?? 0, runners));
  await store.dispatch(makeAdminOfGroup(runners, 3));
  await store.dispatch(removeFromGroup(runners, 4));
  await store.dispatch(getGroupMembers(runners, social(store).groupMembersNextOffset ?? 0));

  const { groupMembers, groupApplications } = social(store);
  // Member 4 is gone after the removal, and with 3 promoted there are two admins.
  expect(groupMembers.map(({ user }) => user.id)).toEqual([1, 3, 5, 7, 8, 9, 12, 11]);
  expect(groupMembers.filter((member) => member.is_admin)).toHaveLength(2);
  expect(groupApplications).toEqual([]);
});

test('who comes again on the next page, since someone has joined meanwhile, is listed once', async () => {
  const store = await inGroup(city);
  await store.dispatch(getGroupMembers(city));
  const { groupMembers: held, groupMembersNextOffset: due } = social(store);
  const other = { user: { id: 9999, username: 'late' }, is_admin: false };
  // Imitates a list that has moved on by one: the last member already held opens the next page,
  // followed by a new one. The merged list must hold the former once and end with 9999.
  const body = { status: 'ok', result: { members: [held.at(-1), other], next_offset: null } };
  await sandbox.rule({ path: '/member$', body });
  await store.dispatch(getGroupMembers(city, due ?? 0));
  expect(social(store).groupMembers.map(({ user }) => user.id)).toEqual([...held.map(({ user }) => user.id), 9999]);
});

test('a new first page of members leaves what the member has scrolled to, and knows where that goes on', async () => {
  const store = await inGroup(city);
  const load = (offset?: number, keepsRest?: boolean) => store.dispatch(getGroupMembers(city, offset, keepsRest));
  await load();
  await load(social(store).groupMembersNextOffset ?? 0);
  const { groupMembers: held, groupMembersNextOffset: due } = social(store);
  const [first, second, ...others] = held;
  // The new first page has 19 members, the first and the 18 after the second, as if the second had
  // left.
  const members = [first, ...others.slice(0, 18)];
  await sandbox.rule({ path: '/member$', body: { status: 'ok', result: { members, next_offset: 20 } } });
  await load(0, true);
  expect(social(store).groupMembers).toEqual(held.filter((member) => member !== second));
  // One row fewer is held, so the next offset moves back by one: a due offset of 40 would become
  // 39.
  expect(social(store).groupMembersNextOffset).toBe((due ?? 0) - 1);
});

test('a discovery list appends the page that is due, and keeps it due after a failure', async () => {
  const store = await signedInStore();
  await store.dispatch(loadLatestGroups());
  // Asks for the same page twice at once. Its groups may be appended only once, which leaves 8.
  await Promise.all([store.dispatch(loadLatestGroups(5)), store.dispatch(loadLatestGroups(5))]);
  expect(social(store).latestGroups).toHaveLength(8);

  await store.dispatch(loadPopularGroups());
  await sandbox.rule({ path: 'socialgroup$', status: 500 });
  await store.dispatch(loadPopularGroups(5, 'name', [3, 9]));
  // The failed page changes neither the 5 rows held nor the offset 5, so the same page can be
  // asked for again.
  expect([social(store).popularGroups.length, social(store).popularGroupsNextOffset]).toEqual([5, 5]);
  const queries = (await sandbox.requests('socialgroup$')).map(({ query }) => [query.offset, query.user_ids]);
  // The first page sends no offset, and the user ids travel as the text of a JSON array.
  expect(queries.slice(-2)).toEqual([
    [undefined, undefined],
    ['5', '[3,9]'],
  ]);
});

test('the answer to a group search that has been cleared is dropped', async () => {
  const store = await signedInStore();
  await store.dispatch(searchForGroups('club'));
  expect(social(store).groupSearchResult).toHaveLength(2);
  // Not awaited, so that the clearing comes before the answer.
  const late = store.dispatch(searchForGroups('run'));
  store.dispatch(clearGroupSearchResult());
  await late;
  expect(social(store)).toMatchObject({ groupSearchResult: [] });
});

/**
 * Opens `runners` and loads the groups, the group itself, its members and its feed, so that the
 * state is filled before an action fails.
 */
async function prepare(store: AppStore) {
  store.dispatch(setCurrentGroup({ id: runners }));
  await Promise.all(
    [loadGroups(), loadGroup(runners), getGroupMembers(runners), loadGroupActivities()].map(store.dispatch),
  );
}
/**
 * The pattern covers both group and stream requests, since the thunks below use one or the other.
 */
const failing = { path: 'socialgroup|streamitem', prepare };
const command = { ...failing, readsNothing: true };

testFaults({
  loadGroups: { ...failing, action: loadGroups },
  loadGroup: { ...failing, action: () => loadGroup(runners) },
  loadGroupActivities: { ...failing, action: loadGroupActivities },
  getGroupMembers: { ...failing, action: () => getGroupMembers(runners) },
  getGroupMessages: { ...failing, action: () => getGroupMessages(runners) },
  loadGroupApplications: { ...failing, action: () => loadGroupApplications(runners) },
  searchForGroups: { ...failing, action: () => searchForGroups('run'), changes: ['social.groupSearchText'] },
  createGroup: { ...failing, action: () => createGroup('Rowers', '', 'open') },
  leaveGroup: { ...command, action: () => leaveGroup(runners) },
  inviteToGroup: { ...command, action: () => inviteToGroup(runners, 6) },
  postMessageToGroup: { ...command, action: () => postMessageToGroup(runners, 'Hi', []) },
  deletePost: { ...command, action: () => deletePost(ownPost) },
  acceptGroupApplication: { ...command, action: () => acceptGroupApplication(1, runners) },
});
