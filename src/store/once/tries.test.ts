/*
 * Plays saves against the sandbox service with their answers lost, then counts what the service
 * lists, so a double or an overwritten record shows up as a wrong length. Most tests take a list,
 * save under a mocked form key, lose the answer through a sandbox rule, save again and compare the
 * list. The form key links two tries: under one key the second save updates what the first has
 * stored, under another key it stores a record of its own. What the store has on show matters too,
 * so some of the list readers fill the store and others leave it out.
 */
import { reportState } from '@test/appState';
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { AppState } from 'react-native';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { WorkoutData } from '@/api/diary/records';
import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import { addDays, today } from '@/lib/days';
import { navigationRef } from '@/navigation/AppNavigation';
import { demoSocialIds } from '../../../sandbox/social/demoIds';
import { demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { notationsForDate } from '../calendar/calendar';
import { saveSteps_noState } from '../diary/entry/notes';
import { heldEntries } from '../diary/heldEntries';
import { clearGroupActivities, loadGroupActivities, postMessageToGroup } from '../groups/feed/actions';
import { createGroup, setCurrentGroup } from '../groups/group/actions';
import { loadGroups } from '../groups/lists/actions';
import { saveImageNotation } from '../logging/saveImages';
import { planTemplate, saveWorkout } from '../logging/saveWorkouts';
import { saveActivity } from '../logging/torvane/actions';
import { completeExercise, newWorkoutFormat, putWorkoutTemplateInState } from '../player/actions';
import { saveActiveWorkout, saveWorkoutTemplate } from '../player/saves';
import { loadStreamActivities, sendCommentAndReloadItem } from '../social/feed/actions';
import type { AppStore } from '../store';
import type { Thunk } from '../types';
import { loadHub } from '../workouts/hub/actions';
import { saveNewTemplate } from '../workouts/templates';
import { followLooks } from './lastLook';

const date = today();
const tomorrow = addDays(date, 1);
const run = { type: 'cardio', activity: 'Running', activity_id: 1, date, duration: 1800 } as const;
const walk = { activity_id: 5, comment: '', duration: 600, quantity: 1, feeling: 5, engagement: 'low', date } as const;
/**
 * Both texts are 31 characters long and differ in the last four, so `printOf` tells them apart by
 * their endings and not by their lengths.
 */
const [photo, otherPhoto] = ['data:image/jpeg;base64,/9j/aaaa', 'data:image/jpeg;base64,/9j/bbbb'];
const { runners } = demoSocialIds;

/** The next save comes from a screen that has just been opened. */
function openForm(key: string): void {
  // A second call with another key just changes what the existing spies return, so a test can move
  // from form to form.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key, name: 'logActivity' });
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
  // Navigation that a save sets off does nothing here, so the route on top stays the one the test
  // has named.
  jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
}

// Without this the form key of one test would still be on top in the next one.
afterEach(() => jest.restoreAllMocks());

/**
 * Asks the service directly for two days, because some second tries move the record to tomorrow: a
 * look at today alone would take a moved record for a lost one.
 */
async function diary({ dispatch }: AppStore) {
  const days = await Promise.all(
    [date, tomorrow].map((day) =>
      callApi(dispatch, GetActivitiesService.loadForDate(day, 'workout,steps,image,torvaneapp_notation')),
    ),
  );
  return days.flatMap(({ error, payload }) => {
    // A failed load must end the test, or it would pass for an empty day and spoil the count.
    if (error) throw payload;
    return payload.result.diarynotations.map(({ data }) => data);
  });
}

/**
 * Loads the posts through the store and so puts them on show there, which can change how a later
 * save judges what the member has seen. Only the member's own posts count, as others write in the
 * group too.
 */
async function posts({ dispatch, getState }: AppStore) {
  dispatch(setCurrentGroup({ id: runners, name: 'Runners' } as never));
  await dispatch(loadGroupActivities(null, 'group_post', 'postitems'));
  const { home, social } = getState();
  return social.postitems.filter(({ user }) => user.id === home.user.id).map(({ object }) => object);
}

async function groups({ dispatch, getState }: AppStore) {
  await dispatch(loadGroups());
  return getState().social.groups;
}

/** Ends when the member has put the alert away, if there is one. */
async function loseAnswerOf(path: string, trying: () => Promise<unknown>): Promise<void> {
  // With `afterwards` the service does the work before the line is cut; without it the request is
  // lost before anything is stored. The tests count on a rule being spent after one matching
  // request, since their next save gets through without the rule being lifted.
  await sandbox.rule({ method: 'POST', path, drop: true, afterwards: true });
  let hasEnded = false;
  const tried = trying().then(() => {
    hasEnded = true;
  });
  // A save may stay open until its alert is answered, so waiting for the save alone could hang.
  // Either the end of the save or the first alert lets the test go on.
  await eventually(() => expect(hasEnded || phone.alerts.length > 0).toBe(true));
  if (phone.alerts.length > 0) pressAlertButton();
  await tried;
}

// The first save is stored for today and its answer lost. The second finds that record, leaves its
// id in the trace and is lost on the way. The third has no `before` to compare with any more and
// goes by the id, so it moves the same record to tomorrow. If the second try had left a fresh
// trace without the id, the third would store another workout and the list would grow by two.
test('a change that never arrived does not hide what the first try has stored', async () => {
  const store = await signedInStore();
  const before = await diary(store);
  openForm('form');
  await loseAnswerOf('v5/workout', () => store.dispatch(saveWorkout(run)));
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true });
  await store.dispatch(saveWorkout({ ...run, date: tomorrow }));
  expect(await store.dispatch(saveWorkout({ ...run, date: tomorrow }))).toBeDefined();
  expect(await diary(store)).toHaveLength(before.length + 1);
});

test('a post whose answer was lost as the app was left has worked, and stands there once', async () => {
  const store = await signedInStore();
  const before = await posts(store);
  openForm('form');
  // The delay keeps the request open long enough for the app to go to the background while the
  // answer is still due.
  await sandbox.rule({ method: 'POST', path: '/post$', drop: true, afterwards: true, delayMs: 300 });
  const posting = store.dispatch(postMessageToGroup(runners, 'Who is in?', []));
  // `sendOnce` starts to watch the app state just before it sends, so the background must not be
  // reported until the service has seen the request.
  await eventually(async () => expect(await sandbox.requests('POST .*/post$')).toHaveLength(1));
  reportState('background');
  // `sendOnce` waits for `isInFront()` before it looks for the post again, so the app has to count
  // as active or the save would not end.
  Object.assign(AppState, { currentState: 'active' });
  // The lost answer gives no failure: the second look finds a post whose id was not in the list
  // before, and the save goes on with that id.
  expect(await posting).toBe(true);
  expect(await posts(store)).toHaveLength(before.length + 1);
});

/**
 * Each reader loads its list anew on every call, so two calls can be compared by length.
 */
type List = (store: AppStore) => Promise<object[]>;

// The traces are kept by key. The second form finds no earlier try under its own key, so it sends
// a plain creation although the content is equal, and the list grows by two.
test.each<[string, string, List, () => Thunk<unknown>]>([
  ['a ride', 'v5/workout', diary, () => saveWorkout(run)],
  ['a walk', 'torvaneapp/notation', diary, () => saveActivity(walk)],
  ['a photo', 'v3/image', diary, () => saveImageNotation([photo], 'Lake', '', date)],
  ['a post', '/post$', posts, () => postMessageToGroup(runners, 'Who is in?', [])],
])('%s whose answer was lost stays, and an equal one from another form is another', async (_what, path, list, save) => {
  const store = await signedInStore();
  const before = await list(store);
  openForm('first');
  await loseAnswerOf(path, () => store.dispatch(save()));
  openForm('second');
  await store.dispatch(save());
  expect(await list(store)).toHaveLength(before.length + 2);
});

// Each row holds a first save, a second one with other content, and what the one remaining record
// must show. For the steps, 900 is stored and its answer lost; the try with 950 finds the record
// by what the first had sent, then changes it, so the diary has one more entry with the value 950.
test.each<[string, string, List, first: () => Thunk<unknown>, second: () => Thunk<unknown>, object]>([
  [
    'a workout after midnight',
    'v5/workout',
    diary,
    () => saveWorkout(run),
    () => saveWorkout({ ...run, date: tomorrow }),
    { activity: 'Running', date: tomorrow },
  ],
  [
    'another number of steps',
    'v3/steps',
    diary,
    () => saveSteps_noState({ steps: 900, date }),
    () => saveSteps_noState({ steps: 950, date }),
    { value: 950 },
  ],
  [
    'other pictures',
    'v3/image',
    diary,
    () => saveImageNotation([photo], 'Lake', '', date),
    () => saveImageNotation([otherPhoto, photo], 'Lake', '', date),
    { title: 'Lake', images: [expect.anything(), expect.anything()] },
  ],
  [
    'a plan for another day',
    'workout/.*/plan',
    diary,
    () => planTemplate(demoTemplateIds.fullBody, date),
    () => planTemplate(demoTemplateIds.fullBody, tomorrow),
    { date: tomorrow, status: 'planned' },
  ],
  [
    'a group with another name',
    'v3/socialgroup$',
    groups,
    () => createGroup('Rowers', 'On the lake', 'open'),
    () => createGroup('Lake rowers', 'On the lake', 'open'),
    { name: 'Lake rowers' },
  ],
  [
    'a post that was written anew',
    '/post$',
    posts,
    () => postMessageToGroup(runners, 'Who is inn?', []),
    () => postMessageToGroup(runners, 'Who is in?', []),
    { content: 'Who is in?' },
  ],
])('%s at the second try of a form takes the place of the first', async (_what, path, list, first, second, shown) => {
  const store = await signedInStore();
  const before = await list(store);
  // Opened once for both tries, so they share a key and the second finds the trace of the first.
  openForm('form');
  await loseAnswerOf(path, () => store.dispatch(first()));
  await store.dispatch(second());
  const after = await list(store);
  expect(after).toHaveLength(before.length + 1);
  // The earlier records must still be there unchanged. The length alone would not tell if the
  // second try had overwritten one of them.
  expect(after).toEqual(expect.arrayContaining([...before, expect.objectContaining(shown)]));
});

const templates: List = async ({ dispatch, getState }) => {
  await dispatch(loadHub());
  return getState().home.templates;
};

/**
 * Unlike `diary`, this reads what the store holds after loading the day, so the entry counts as
 * shown to the member. The "Retry" test depends on that.
 */
const shownDay: List = async ({ dispatch, getState }) => {
  await dispatch(notationsForDate(date));
  return heldEntries(getState()).filter(({ data }) => data.date === date);
};

/**
 * Without the post in the feed the list is empty, and the count after the save then fails to
 * match.
 */
const commentsInFeed: List = async ({ dispatch, getState }) => {
  await dispatch(loadStreamActivities());
  const item = getState().social.streamitems.find(({ id }) => id === demoSocialIds.post);
  return item?.object.comments ?? [];
};

// "Retry" belongs to the first press, so `sendOnce` judges what was seen by the state it kept from
// then. By the present state the stored record would count as seen, the same content would pass
// for a new wish, and a second one would be made.
test.each<[string, string, List, () => Thunk<unknown>]>([
  ['a photo', 'v3/image', shownDay, () => saveImageNotation([photo], 'Lake', '', date)],
  ['a post', '/post$', posts, () => postMessageToGroup(runners, 'Who is in?', [])],
  ['a comment', 'comment', commentsInFeed, () => sendCommentAndReloadItem(demoSocialIds.post, 'Well done')],
  ['a copy', 'template/workout/', templates, () => saveNewTemplate({ title: 'Legs', template_name: 'Legs (Copy)' })],
])('%s that its list has shown since is not made again by "Retry"', async (_what, path, list, save) => {
  const store = await signedInStore();
  // Does nothing until `followLooks` registers its listener through the mocked `addListener`
  // below.
  let move = () => {};
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
    move = listener as never;
    return () => {};
  });
  followLooks(store);
  // The route changes before the listener hears of it, so whoever asks for the current route finds
  // the new one.
  const goTo = (key: string) => {
    openForm(key);
    move();
  };
  const before = await list(store);
  goTo('form');
  await sandbox.rule({ method: 'POST', path, drop: true, afterwards: true });
  // Not awaited, since the save stays open until its alert is answered and the member walks on
  // meanwhile.
  const saving = store.dispatch(save());
  goTo('list');
  await eventually(() => expect(phone.alerts).toHaveLength(1));
  // This load puts the stored record on show while the alert is still waiting, which is the case
  // under test.
  expect(await list(store)).toHaveLength(before.length + 1);
  // "Retry" is pressed with a third screen on top, so a key taken from the route at that moment
  // would miss the trace.
  goTo('another');
  pressAlertButton('Retry');
  expect(await saving).toBe(true);
  expect(await list(store)).toHaveLength(before.length + 1);
});

// Here the request itself is lost, and the plan changes at the service before "Retry" is pressed.
// The retry has to end with the plan as stored by then, under the title "Leg day", and not put the
// older version back.
test.each([
  ['saved as performed', (plan: WorkoutData) => saveWorkoutTemplate(plan)],
  ['played', () => saveActiveWorkout(demoTemplateIds.fullBody)],
])('a plan that is %s on a dead line can be saved by who has left, as it stands by then', async (_how, save) => {
  const store = await signedInStore();
  const plan = (await diary(store)).find((data) => 'template_id' in data && data.template_id) as WorkoutData;
  store.dispatch(putWorkoutTemplateInState(plan));
  store.dispatch(newWorkoutFormat(demoTemplateIds.fullBody));
  store.dispatch(completeExercise(demoTemplateIds.fullBody, 0, true, true));
  openForm('page');
  await sandbox.rule({ path: 'v6/workout', drop: true });
  const saving = store.dispatch(save(plan));
  await eventually(() => expect(phone.alerts).toHaveLength(1));
  // Stands for a save from elsewhere: it goes straight to the service while the alert of the first
  // save is open.
  await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout({ ...plan, title: 'Leg day' }));
  pressAlertButton('Retry');
  expect(await saving).toMatchObject({ title: 'Leg day' });
  const stored = (await diary(store)).filter((data) => 'template_id' in data && data.template_id);
  // An array must match in length as well, so this also proves that the plan was performed in
  // place and got no second record.
  expect(stored).toMatchObject([{ id: plan.id, status: 'performed', title: 'Leg day' }]);
});

// The second text replaces the first one's post, and its answer settles the trace. The third finds
// nothing left to continue and makes a post of its own: two more in all. Had the trace stayed, the
// third would overwrite the second and the list would grow by one.
test('a post that was written anew and has been sent is left alone by the next one from that page', async () => {
  const store = await signedInStore();
  const before = await posts(store);
  const post = (text: string) => store.dispatch(postMessageToGroup(runners, text, []));
  openForm('form');
  await loseAnswerOf('/post$', () => post('Who is inn?'));
  // Without the list of posts on show, as under another filter.
  store.dispatch(clearGroupActivities());
  await post('Who is in?');
  // Cleared again, so that the third post cannot count as a new one merely because the second is
  // on show.
  store.dispatch(clearGroupActivities());
  await post('And who brings the cake?');
  expect(await posts(store)).toHaveLength(before.length + 2);
});
