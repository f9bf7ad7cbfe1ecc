/*
 * Checks what a second try does after a request or its answer was lost. The tests dispatch the
 * app's own actions against a sandbox whose rules drop a request before or after it is handled,
 * then count what the service has stored or which requests it got. They cover things that are
 * created, joined and deleted, looks that fail, and a restart of the app between two tries.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { WorkoutData } from '@/api/diary/records';
import { today } from '@/lib/days';
import { demoChallengeIds } from '../../../sandbox/challenges/demoIds';
import { demoEntryIds } from '../../../sandbox/diary/demoIds';
import { demoSocialIds } from '../../../sandbox/social/demoIds';
import { joinChallenge, leaveChallenge, updateChallengeResult } from '../challenges/actions';
import { joinCampaignChallenge } from '../challenges/campaign';
import { sendComment } from '../diary/entry/actions';
import { saveSteps_noState, saveWeight_noState } from '../diary/entry/notes';
import { deletePost, postMessageToGroup } from '../groups/feed/actions';
import { joinGroup, leaveGroup } from '../groups/group/actions';
import { saveWorkout } from '../logging/saveWorkouts';
import { removeConnection } from '../me/imports/connections';
import { sendMeasurements } from '../me/measurements/actions';
import { completeExercise, newWorkoutFormat, putWorkoutTemplateInState } from '../player/actions';
import { saveActiveWorkout } from '../player/saves';
import { sendCommentAndReloadItem } from '../social/feed/actions';
import type { AppStore } from '../store';
import { saveNewTemplate } from '../workouts/templates';

const date = today();
const run = { type: 'cardio', activity: 'Running', activity_id: 1, date, duration: 1800 } as const;
const strength = { type: 'strength', activity: 'Strength' } as const;
/**
 * With "afterwards" the service carries out the request and only the answer is lost. To the app
 * this looks the same as a request that never arrived.
 */
const loseAnswer = (path: string) => sandbox.rule({ method: 'POST', path, drop: true, afterwards: true });

/**
 * Asks the service and not the store, since only the service shows whether something was saved
 * twice. An error is thrown rather than taken for an empty day.
 */
async function stored({ dispatch }: AppStore) {
  const { error, payload } = await callApi(dispatch, GetActivitiesService.loadForDate(date));
  if (error) throw payload;
  return payload.result.diarynotations.map(({ data }) => data);
}

// Two rows use converted values, 150 * 0.453592 = 68.0388 and 39 / 0.3937, about 99.06, so that
// finding an entry again is also tried on numbers with a long fraction.
test.each([
  ['a workout', 'v5/workout', () => saveWorkout(run)],
  ['steps', 'v3/steps', () => saveSteps_noState({ steps: 900, date })],
  ['a weight in pounds', 'v3/weight', () => saveWeight_noState({ weight: 150 * 0.453592, date })],
  ['a measurement', 'v3/measurement', () => sendMeasurements([{ measure_id: 217, value: 39 / 0.3937 }], date)],
])('%s whose answer was lost is stored once, and an equal one later is another', async (_what, path, action) => {
  const store = await signedInStore('new@example.com');
  await loseAnswer(path);
  // Falsy and not false, since the actions report failure differently: saveWorkout gives
  // undefined, sendMeasurements false.
  expect(await store.dispatch<unknown>(action())).toBeFalsy();
  expect(await store.dispatch<unknown>(action())).toBeTruthy();
  expect(await stored(store)).toHaveLength(1);

  // The second try was answered, so no try is left open and the same action now means a new entry,
  // which makes two.
  await store.dispatch<unknown>(action());
  expect(await stored(store)).toHaveLength(2);
});

test('a measurement that never arrived does not take the place of another of its day', async () => {
  const store = await signedInStore('new@example.com');
  const measure = (value: number) => store.dispatch(sendMeasurements([{ measure_id: 217, value }], date));
  await measure(80);
  // As when the diary could not be loaded since.
  await measure(75);
  // The day holds 80 and 75 by now. The lost 75 has the same value as the stored one, so the retry
  // must know that one as older and send again.
  await sandbox.rule({ method: 'POST', path: 'v3/measurement', drop: true });
  expect(await measure(75)).toBe(false);
  expect(await measure(75)).toBe(true);
  const values = (await stored(store)).flatMap((data) => ('measures' in data ? data.measures : []));
  expect(values).toMatchObject([{ value: 80 }, { value: 75 }, { value: 75 }]);
});

// Each row holds a finished action, not a function that makes one, so both tries dispatch the same
// thunk.
test.each([
  ['a comment on an entry', 'comment', sendComment(demoEntryIds.run, 'workout', 'Well done')],
  ['a comment in a feed', 'comment', sendCommentAndReloadItem(demoSocialIds.post, 'Well done')],
  ['a post', '/post$', postMessageToGroup(demoSocialIds.runners, 'Say "hi"', [])],
  ['a copy of a template', 'template/workout/', saveNewTemplate({ title: 'Legs', template_name: 'Legs (Copy)' })],
  ['the joining of a group', 'socialgroup/.*/join', joinGroup(demoSocialIds.padel)],
  ['the joining of a challenge', 'v6/challenge/.*/join', joinChallenge(demoChallengeIds.habit)],
  ['the achieving of a goal', 'v6/challenge/.*/update', updateChallengeResult(demoChallengeIds.swim)],
  ['the joining of the campaign', 'campaignchallenge/.*/join', joinCampaignChallenge()],
])('%s whose answer was lost is not sent again', async (_what, path, action) => {
  const { dispatch } = await signedInStore();
  await loseAnswer(path);
  expect(await dispatch(action)).toBe(false);
  expect(await dispatch(action)).toBe(true);
  // The second try gave true without sending: the log holds the first request alone.
  expect(await sandbox.requests(`POST .*${path}`)).toHaveLength(1);
});

test('each of two equal comments is sent once, whichever answer is lost, and one that never arrived is sent again', async () => {
  const { dispatch } = await signedInStore();
  const comment = () => dispatch(sendComment(demoEntryIds.run, 'workout', 'Well done'));
  const sent = async () => (await sandbox.requests('POST .*comment')).length;
  await loseAnswer('comment');
  // Either of the two may lose its answer, hence the sorting. The next call finds the comment of
  // the failed one and sends nothing, so the count stays at 2.
  expect((await Promise.all([comment(), comment()])).sort()).toEqual([false, true]);
  expect(await comment()).toBe(true);
  expect(await sent()).toBe(2);

  // This time the comment itself is lost. The dropped request counts as the third and the retry,
  // which finds nothing new, as the fourth.
  await sandbox.rule({ method: 'POST', path: 'comment', drop: true });
  expect(await comment()).toBe(false);
  expect(await comment()).toBe(true);
  expect(await sent()).toBe(4);
});

test.each([
  ['streamitem', deletePost(demoSocialIds.ownPost)],
  ['group', leaveGroup(demoSocialIds.runners)],
  ['challenge', leaveChallenge(demoChallengeIds.daily)],
  ['externalconnection', removeConnection('fitbit')],
])('a deletion whose answer was lost has worked at the next try: %s', async (path, action) => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ method: 'DELETE', path, drop: true, afterwards: true });
  expect(await dispatch(action)).toBe(false);
  expect(await dispatch(action)).toBe(true);
  // Unlike something created, a deletion is simply sent again, as repeating it removes nothing
  // more. The lost answer is logged as 0, and the 404 that follows counts as success.
  expect((await sandbox.requests(`DELETE .*${path}`)).map(({ status }) => status)).toEqual([0, 404]);
});

test('where the service leaves out its status, an entry has been performed: it is found again, and is no plan', async () => {
  const store = await signedInStore('new@example.com');
  await loseAnswer('v5/workout');
  await store.dispatch(saveWorkout(run));
  // Takes the status out of the stored entry. The rule below serves that version to the look of
  // the next save, which must still recognise it.
  const [{ status: _, ...entry } = {} as WorkoutData] = (await stored(store)) as WorkoutData[];
  await sandbox.rule({
    path: 'diarynotation',
    body: { result: { diarynotations: [{ type: 'workout', data: entry }] } },
  });
  await store.dispatch(saveWorkout(run));
  expect(await stored(store)).toHaveLength(1);

  // The player holds the entry as planned, while the service's version has no status and so counts
  // as performed. The save must therefore add a second workout and not fill in the first.
  store.dispatch(putWorkoutTemplateInState({ ...entry, status: 'planned' }));
  store.dispatch(newWorkoutFormat(entry.id ?? 0));
  await sandbox.rule({ path: 'v6/workout', body: { result: entry } });
  await store.dispatch(saveActiveWorkout(entry.id ?? 0));
  expect(await stored(store)).toHaveLength(2);
});

test('without a look at the day nothing is sent again', async () => {
  const store = await signedInStore('new@example.com');
  await loseAnswer('v5/workout');
  await store.dispatch(saveWorkout(run));
  await sandbox.rule({ path: 'diarynotation', status: 500 });
  // The first try may have arrived, as it did here, and only a look could tell. When that fails,
  // the save fails too, and the log still holds one request.
  expect(await store.dispatch(saveWorkout(run))).toBeUndefined();
  expect(await sandbox.requests('POST .*v5/workout')).toHaveLength(1);
});

test('on a dead line the first look fails the save; a broken one leaves it to the save, of which a second try then makes another', async () => {
  const store = await signedInStore('new@example.com');
  // Even a first try looks, to learn what is there before it sends. If that request is dropped,
  // the save ends there and nothing is posted.
  await sandbox.rule({ path: 'diarynotation', drop: true });
  expect(await store.dispatch(saveWorkout(run))).toBeUndefined();
  expect(await sandbox.requests('POST .*v5/workout')).toEqual([]);

  // An answer that cannot be read does not stop the first try, but leaves it without a list of
  // earlier entries. The second try then cannot tell whose entry it finds, so it sends again and
  // the day holds two.
  await sandbox.rule({ path: 'diarynotation', body: '<html>Down for maintenance</html>' });
  await loseAnswer('v5/workout');
  expect(await store.dispatch(saveWorkout(run))).toBeUndefined();
  expect(await store.dispatch(saveWorkout(run))).toBeDefined();
  expect(await stored(store)).toHaveLength(2);
});

test('a played workout that was closed while saving is changed, not doubled, by the save after its resumption', async () => {
  const store = await signedInStore('new@example.com');
  const set = { type: 'exercise', data: { exercise_id: 9, reps: 5 } } as const;
  store.dispatch(putWorkoutTemplateInState({ ...strength, template_id: 7, title: 'Legs', workout_order: [set, set] }));
  store.dispatch(newWorkoutFormat(7));
  store.dispatch(completeExercise(7, 0, true, true));
  await loseAnswer('v5/workout');
  await store.dispatch(saveActiveWorkout(7));
  // The open try is written to storage some time after the save. Starting the next store earlier
  // would lose it, and the workout would be stored twice.
  await eventually(() => expect(phone.storage.get('root/once')).toContain('Legs'));

  // Stands for the app opened again: it has only what was stored to go by, both for the workout
  // being played and for the try left open.
  const next = await startStore();
  next.dispatch(completeExercise(7, 1, true, true));
  expect(await next.dispatch(saveActiveWorkout(7))).toBeDefined();
  const [workout, ...others] = await stored(next);
  expect(others).toEqual([]);
  // The pattern asks for exactly two items, whatever they hold, so the one stored workout has both
  // sets.
  expect(workout).toMatchObject({ title: 'Legs', workout_order: [{}, {}] });
});
