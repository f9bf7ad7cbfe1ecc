/*
 * Runs the feed, friends and inbox actions on a signed-in store against the sandbox service and
 * checks what the state holds afterwards. Many of the tests are about order: sandbox rules delay
 * an answer so that a refresh, a clearing, a newer search or a logout overtakes it. The last part
 * goes through failing requests.
 */
import { phone } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { DeleteCommentService } from '@/api/social/DeleteCommentService';
import { demoSocialIds } from '../../../../sandbox/social/demoIds';
import { loadMessageInbox } from '../../inbox/messageInbox';
import { logout } from '../../signIn/actions';
import { login } from '../../signIn/signIn';
import type { AppStore } from '../../store';
import {
  clearSearchResult,
  loadFriends,
  loadFriendsXpToplist,
  searchUsers,
  sendFollowRequest,
  sendUnfollowRequest,
} from '../friends/actions';
import {
  clearStreamActivities,
  deleteCommentAndReloadItem,
  loadStreamActivities,
  refreshItem,
  refreshItem_nostate,
  sendBoostAndReloadItem,
  sendCommentAndReloadItem,
} from './actions';

const { post } = demoSocialIds;
const social = (store: AppStore) => store.getState().social;
const ids = (store: AppStore) => social(store).streamitems.map(({ id }) => id);
const heldPost = (store: AppStore) => social(store).streamitems.find(({ id }) => id === post)?.object;
const loadFeed = (store: AppStore) => store.dispatch(loadStreamActivities());
/**
 * Reads the last id at the moment of the call, so two calls in a row ask for the same page.
 */
const loadMore = (store: AppStore) => store.dispatch(loadStreamActivities(social(store).streamitemsLastId));

test('paging gives each item once, also when a page is asked for twice, and a refresh starts over', async () => {
  const store = await signedInStore();
  await loadFeed(store);
  const firstPage = ids(store);
  // Both loads start before either has answered, so each page comes twice. The loop ends when the
  // feed has no next page.
  while (social(store).streamitemsLastId) await Promise.all([loadMore(store), loadMore(store)]);

  expect(ids(store).length).toBeGreaterThan(100);
  // A set drops repeated ids, so equal sizes mean that no item was added twice.
  expect(new Set(ids(store)).size).toBe(ids(store).length);
  expect(new Set(social(store).streamitems.map(({ type }) => type)).size).toBe(15);
  expect((await sandbox.requests('v5/streamitem$'))[0]?.query.last_id).toBe('');

  // A load without a page replaces the list, which is why only the first page is left.
  await loadFeed(store);
  expect(ids(store)).toEqual(firstPage);
});

test('a page from before a refresh or a clearing is not appended', async () => {
  const store = await signedInStore();
  await loadFeed(store);
  await loadMore(store);
  // Points past the second page. After the refresh the feed expects the second page next, so the
  // answer for the third must be ignored and the ten items of the first stay.
  const third = social(store).streamitemsLastId;
  await loadFeed(store);
  await store.dispatch(loadStreamActivities(third));
  expect(ids(store)).toHaveLength(10);

  // The request is already on its way when the feed is cleared, so its answer meets an empty list
  // that it does not belong to.
  const late = loadMore(store);
  store.dispatch(clearStreamActivities());
  await late;
  expect(ids(store)).toEqual([]);
});

test('a page that names itself as the next one ends the feed', async () => {
  const store = await signedInStore();
  // Both answers name 7 as the next page, the second one being the answer to the request for page
  // 7 itself. Without an end there, a list that loads on scrolling would ask for it for ever.
  await sandbox.rule({ path: 'v5/streamitem$', times: 2, body: { result: { items: [], last_id: 7 } } });
  await loadFeed(store);
  await loadMore(store);
  expect(social(store).streamitemsLastId).toBeNull();
});

test('a boost, a comment and its removal reload that item alone', async () => {
  const store = await signedInStore();
  await loadFeed(store);
  const others = () => social(store).streamitems.filter(({ id }) => id !== post);
  const before = others();

  await store.dispatch(sendBoostAndReloadItem(post, true));
  // The percent sign, quotes, ampersand and the letter outside ASCII would show any fault in how
  // the text is encoded on its way.
  await store.dispatch(sendCommentAndReloadItem(post, '50% "ok" & ö'));
  const comment = heldPost(store)?.comments.at(-1);
  expect([heldPost(store)?.pepped, comment?.comment]).toEqual([true, '50% "ok" & ö']);

  await store.dispatch(deleteCommentAndReloadItem(comment?.id ?? 0, post));
  expect(heldPost(store)?.comments).toHaveLength(3);
  // Compares by reference: the other items must be the very same objects, not equal copies, so
  // views that depend on them need not render again.
  expect(others().every((item, index) => item === before[index])).toBe(true);
});

test('a comment that was sent stays when an earlier list comes late, and goes once its item lacks it', async () => {
  const store = await signedInStore();
  await loadFeed(store);
  const sent = () => social(store).sentComments.map(({ comment }) => comment.comment);
  // Copied from the state before the comment is sent, so this answer lacks it. The delay lets it
  // arrive after the comment has been sent and its item reloaded.
  const body = { result: { items: social(store).streamitems, last_id: null } };
  await sandbox.rule({ path: 'v5/streamitem$', delayMs: 400, body });
  const late = loadFeed(store);
  await store.dispatch(sendCommentAndReloadItem(post, 'Well done'));
  await late;
  // A list that lacks the comment proves nothing, as it may be older. Only the load of a single
  // item can remove a sent comment.
  expect(sent()).toEqual(['Well done']);

  const id = social(store).sentComments[0]?.comment.id ?? 0;
  // Calls the service directly, past the store's own actions, so the store does not learn of the
  // removal, just as if it had been made on another phone.
  await callApi(store.dispatch, DeleteCommentService.deleteStreamComment(id, post));
  // The reload after sending has marked the comment as arrived. Now that the item comes without
  // it, it counts as deleted.
  await store.dispatch(refreshItem_nostate(post));
  expect(sent()).toEqual([]);
});

test('the answer to an older or a cleared search is dropped', async () => {
  const store = await signedInStore();
  await sandbox.rule({ path: 'friend/search', delayMs: 300 });
  const slow = store.dispatch(searchUsers('a'));
  // Makes sure that the first search has reached the service before the second one starts.
  await eventually(async () => expect(await sandbox.requests('friend/search')).toHaveLength(1));
  await Promise.all([slow, store.dispatch(searchUsers('åberg'))]);
  expect(social(store)).toMatchObject({ searchResult: [{ firstname: 'Elin' }], searchCount: 1 });

  const cleared = store.dispatch(searchUsers('maja'));
  store.dispatch(clearSearchResult());
  await cleared;
  expect(social(store)).toMatchObject({ searchResult: [], searchCount: 0 });
});

test('nothing of one member reaches the next, not even a slow page', async () => {
  const store = await signedInStore();
  await Promise.all([loadFeed(store), store.dispatch(loadFriends()), store.dispatch(loadMessageInbox())]);
  // Shows that there is something to lose, as the empty lists at the end would otherwise prove
  // little.
  expect(social(store).users.filter((user) => user.is_friend)).toHaveLength(8);
  expect(social(store).messageInbox.conversations).not.toEqual([]);
  await sandbox.rule({ path: 'v5/streamitem$', delayMs: 400 });
  void loadFeed(store);
  // The second request is the slow page. It has to be on its way before the logout, or the test
  // would not cover it.
  await eventually(async () => expect(await sandbox.requests('v5/streamitem$')).toHaveLength(2));

  await store.dispatch(logout());
  await store.dispatch(login('new@example.com', 'demo-password'));
  // Longer than the delay of 400 ms, so the slow page has had time to arrive in the new member's
  // session.
  await new Promise((resolve) => setTimeout(resolve, 500));

  expect(social(store)).toMatchObject({ streamitems: [], users: [], messageInbox: { conversations: [] } });
});

test.each([
  ['pepp', () => sendBoostAndReloadItem(post, true), 'Failed to send.'],
  ['comment', () => sendCommentAndReloadItem(post, 'Hi'), 'Failed to post comment.'],
  ['friendrequest', () => sendFollowRequest(12), 'Connection failed'],
])('a failed %s is told, and nothing is reloaded after it', async (path, action, message) => {
  const store = await signedInStore();
  await sandbox.rule({ path, status: 500 });
  await store.dispatch(action());
  expect(phone.alerts).toMatchObject([{ title: 'Failed', message }]);
  // The last request is the failed one itself, so no reload followed it.
  expect((await sandbox.requests()).at(-1)?.path).toMatch(path);
});

/**
 * Fills both friend lists, so that the faults below meet a store that already holds something.
 */
const withFriends = (store: AppStore) => Promise.all([loadFriends(), loadFriendsXpToplist()].map(store.dispatch));

// Each row pairs an action with the path that its request goes to. `prepare` loads the data that
// should be there before the action runs.
testFaults({
  loadStreamActivities: { path: 'v5/streamitem', action: loadStreamActivities, prepare: loadFeed },
  refreshItem: { path: 'v5/streamitem', action: () => refreshItem(post), prepare: loadFeed },
  refreshItem_nostate: { path: 'v5/streamitem', action: () => refreshItem_nostate(post) },
  deleteComment: { path: 'comment', action: () => deleteCommentAndReloadItem(1, post), readsNothing: true },
  loadFriends: { path: 'v3/friend$', action: loadFriends, prepare: withFriends },
  loadFriendsXpToplist: { path: 'toplist', action: loadFriendsXpToplist, prepare: withFriends },
  searchUsers: { path: 'friend/search', action: () => searchUsers('a'), changes: ['social.searchText'] },
  sendUnfollowRequest: { path: 'v3/friend/3', action: () => sendUnfollowRequest(3), readsNothing: true },
  loadMessageInbox: { path: 'inbox', action: loadMessageInbox },
});
