/*
 * Runs the player's actions and saves on a real store against the sandbox server, and checks both
 * what was sent and what the diary then holds. Most tests put a template or a plan in the store,
 * begin a workout with `newWorkoutFormat`, tick some steps and save. Rules on the sandbox delay or
 * drop a request: with `afterwards` the server still stores it and just the answer is lost,
 * without it nothing arrives. Many of the tests turn on that difference, because a repeated save
 * must neither add a second entry nor lose a set.
 */
import { phone, pressAlertButton } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { WorkoutData } from '@/api/diary/records';
import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import { strings } from '@/i18n/strings';
import { addDays, type Day, today } from '@/lib/days';
import { demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { deleteWorkout } from '../diary/deletes';
import { getExerciseDataFromStorage } from '../logging/exerciseHistory';
import type { AppStore } from '../store';
import {
  completeExercise,
  loadWorkoutTemplate,
  newWorkoutFormat,
  playWorkout,
  putWorkoutTemplateInState,
  replaceExercise,
  setVideoModeActive,
  updateExerciseData,
} from './actions';
import { selectUnsent } from './performedWorkout';
import { isPlanOver, saveActiveWorkout, saveWorkoutTemplate } from './saves';
import { selectActiveWorkout } from './selectors';

/**
 * The tests count on a plan for today made from `fullBody`, and on a workout from `coached` that
 * is scheduled four days ahead and has no id yet.
 */
const { quickStart, fullBody, coached } = demoTemplateIds;

const active = (store: AppStore, id: number) => selectActiveWorkout(store.getState(), id);

/**
 * The template has to be loaded first, because `newWorkoutFormat` is given nothing but its key.
 */
async function start(store: AppStore, id: number) {
  await store.dispatch(loadWorkoutTemplate(id));
  store.dispatch(newWorkoutFormat(id));
  return store;
}

/**
 * Asks the api instead of reading the player's state, so a test sees what was really stored. An
 * error is thrown, or a failed request would look like a day without workouts.
 */
async function todaysWorkouts({ dispatch }: AppStore, templateId: number) {
  const { error, payload } = await callApi(dispatch, GetActivitiesService.loadForDate(today(), 'workout'));
  if (error) throw payload;
  return payload.result.diarynotations.flatMap(({ type, data }) =>
    type === 'workout' && data.template_id === templateId ? [data] : [],
  );
}

test('a workout survives a restart, and is saved once, with exactly what was completed', async () => {
  // Squat, rest, push-up, plank, and a block with a timed lap.
  const before = await start(await signedInStore(), quickStart);
  before.dispatch(updateExerciseData(quickStart, 0, 'reps', '12'));
  before.dispatch(updateExerciseData(quickStart, 0, 'weight', '22.5'));
  // An emptied field and a zero are different answers: the first is sent as null, the second as 0.
  before.dispatch(updateExerciseData(quickStart, 2, 'reps', ''));
  before.dispatch(updateExerciseData(quickStart, 2, 'weight', 0));
  before.dispatch(updateExerciseData(quickStart, 5, 'done_iterations', 3));
  // Place 3, the plank, is left open and must be missing from what is sent. The rest at 1 is
  // ticked but is not sent in `workout_order` either.
  for (const index of [0, 1, 2, 5]) before.dispatch(completeExercise(quickStart, index, true, true));

  // A second store takes the place of the restarted app and has to find the workout as the first
  // one left it.
  const store = await startStore();
  expect(active(store, quickStart)).toEqual(active(before, quickStart));

  // The mocked time is given out once, and the first save uses it up when it works out the
  // duration: 1,800,000 ms after the start becomes 1800 seconds. Another reading of the clock
  // before that would take it away.
  jest.spyOn(Date, 'now').mockReturnValueOnce((active(store, quickStart)?.start_time_millis ?? 0) + 1_800_000);
  // Both saves start before either has an answer. The second finds the busy flag of the first and
  // resolves to undefined without sending.
  const results = await Promise.all([1, 2].map(() => store.dispatch(saveActiveWorkout(quickStart))));

  expect(results).toEqual([expect.objectContaining({ title: 'Quick start', achievements: [] }), undefined]);
  expect(active(store, quickStart)?.saved).toBe(true);
  const sent = await sandbox.requests('v5/workout');
  // The workout travels as JSON in the form field `object`. Matching the whole array also proves
  // that there was one request only, as its length has to agree.
  expect(sent.map(({ body }) => JSON.parse(new URLSearchParams(body).get('object') ?? ''))).toMatchObject([
    {
      status: 'performed',
      duration: 1800,
      workout: [],
      workout_order: [
        { type: 'exercise', data: { name: 'Squat', reps: 12, weight: 22.5 } },
        { type: 'exercise', data: { name: 'Push-up', reps: null, weight: 0 } },
        { type: 'lap', data: { title: 'Sprint', done_iterations_completed: 3 } },
      ],
    },
  ]);
  // The exercise history keeps the values as text, as they were entered, while the request above
  // carries numbers.
  expect(await getExerciseDataFromStorage()).toContainEqual({ id: 'squat', data: [{ reps: '12', weight: '22.5' }] });
});

test('performing a planned workout turns that plan into the performed entry', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  // `templateKeyOf` prefers the template's id to the plan's own, so the plan is found under
  // `fullBody` from here on.
  store.dispatch(putWorkoutTemplateInState(plan ?? {}));
  store.dispatch(newWorkoutFormat(fullBody));
  store.dispatch(completeExercise(fullBody, 0, true, true));
  await store.dispatch(saveActiveWorkout(fullBody));

  expect(plan?.status).toBe('planned');
  // One entry with the plan's id means that the plan was overwritten and no new entry was put
  // beside it.
  expect(await todaysWorkouts(store, fullBody)).toMatchObject([
    { id: plan?.id, status: 'performed', workout_order: [{}] },
  ]);
});

test('a workout in progress follows its plan: to its new name, and past its end', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  const { id = 0, ...fields } = plan ?? ({} as WorkoutData);
  store.dispatch(putWorkoutTemplateInState({ id, ...fields }));
  const perform = () => {
    store.dispatch(newWorkoutFormat(fullBody));
    store.dispatch(completeExercise(fullBody, 0, true, true));
    return store.dispatch(saveActiveWorkout(fullBody));
  };
  // This goes straight to the api, so the player still holds the old title. The save reads the
  // plan again and lays it over the workout as begun, which is how the new title gets in.
  await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout({ id, ...fields, title: 'Leg day' }));
  expect(await perform()).toMatchObject({ title: 'Leg day' });
  expect(await todaysWorkouts(store, fullBody)).toMatchObject([{ id, title: 'Leg day', workout_order: [{}] }]);

  await store.dispatch(deleteWorkout(id));
  // With the plan gone, the save drops the id and keeps what the workout was begun with, so the
  // old title returns on an entry of its own. The failed lookup is expected and must not raise an
  // alert.
  expect(await perform()).toMatchObject({ title: fields.title });
  expect(await todaysWorkouts(store, fullBody)).toMatchObject([{ status: 'performed', workout_order: [{}] }]);
  expect(phone.alerts).toEqual([]);
});

test('a plan that another phone has performed meanwhile stays as that has saved it, also after a lost answer', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  if (!plan) throw new Error('There is no plan today');
  store.dispatch(putWorkoutTemplateInState(plan));
  const halfAnHourAgo = Date.now() - 1_800_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(halfAnHourAgo);
  store.dispatch(newWorkoutFormat(fullBody));
  clock.mockRestore();
  store.dispatch(completeExercise(fullBody, 0, true, true));
  const elsewhere = { ...plan, status: 'performed', comment: 'On my tablet', workout_order: [] } as const;
  await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout(elsewhere));

  // The first save leaves the other phone's entry alone and is stored as a new one, but its answer
  // is lost.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
  expect(await store.dispatch(saveActiveWorkout(fullBody))).toBeUndefined();
  expect(await store.dispatch(saveActiveWorkout(fullBody))).toBeDefined();
  const performed = await todaysWorkouts(store, fullBody);
  expect(performed.map(({ comment, workout_order }) => [comment, workout_order?.length])).toEqual(
    expect.arrayContaining([
      ['On my tablet', 0],
      [plan.comment, 1],
    ]),
  );
  // Three entries would mean that the second save had not recognised what the first one left
  // behind.
  expect(performed).toHaveLength(2);
});

test('a save that can reach nobody to ask for the plan has failed, and does not wait for another answer', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  store.dispatch(putWorkoutTemplateInState({ ...plan }));
  store.dispatch(newWorkoutFormat(fullBody));
  store.dispatch(completeExercise(fullBody, 0, true, true));
  // Only the lookup of the plan is dropped. Without an answer it is unknown whether the plan still
  // stands, so the save ends there: no POST goes out, and the member is told once.
  await sandbox.rule({ method: 'GET', path: 'v6/workout', drop: true });
  expect(await store.dispatch(saveActiveWorkout(fullBody))).toBeUndefined();
  expect(await sandbox.requests('POST .*v5/workout')).toEqual([]);
  expect(phone.alerts).toHaveLength(1);
});

test('a plan whose performance was stored, though its answers were lost twice, becomes no second entry', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  if (!plan) throw new Error('There is no plan today');
  store.dispatch(putWorkoutTemplateInState(plan));
  store.dispatch(newWorkoutFormat(fullBody));
  // The first save is stored without an answer, and the second never arrives. The second knows the
  // stored entry by the fields that the first had sent, and notes its id. The third can go by that
  // id, though the diary does not show the fields of the latest try.
  for (const index of [0, 1]) {
    store.dispatch(completeExercise(fullBody, index, true, true));
    await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: index === 0 });
    await store.dispatch(saveActiveWorkout(fullBody));
  }
  expect(await store.dispatch(saveActiveWorkout(fullBody))).toBeDefined();
  expect(await todaysWorkouts(store, fullBody)).toMatchObject([{ id: plan.id, status: 'performed' }]);
});

test.each([
  ['that is stored as it is', { afterwards: true }, () => {}, true],
  ['that never arrived, while another phone has performed the plan', {}, () => {}, false],
  [
    'that was stored, and more was done since',
    { afterwards: true },
    (store: AppStore) => store.dispatch(completeExercise(fullBody, 2, true, true)),
    false,
  ],
  [
    'that was stored with a rounded weight',
    { afterwards: true },
    (store: AppStore) => store.dispatch(updateExerciseData(fullBody, 0, 'weight', '42.5377')),
    true,
  ],
])('after a save without an answer %s, the plan is over: %j', async (_what, rule, goOn, over) => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  if (!plan) throw new Error('There is no plan today');
  store.dispatch(putWorkoutTemplateInState(plan));
  store.dispatch(newWorkoutFormat(fullBody));
  store.dispatch(updateExerciseData(fullBody, 0, 'weight', '42.5'));
  store.dispatch(completeExercise(fullBody, 0, true, true));
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, ...rule });
  await store.dispatch(saveActiveWorkout(fullBody));
  // In the one row without `afterwards` nothing of ours was stored. The plan is performed all the
  // same, by another phone and without sets, so the ticked set is still unsent and the plan is not
  // over.
  if (!('afterwards' in rule)) {
    const elsewhere = { ...plan, status: 'performed', workout_order: [] } as const;
    await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout(elsewhere));
  }
  // In the last row the entry holds 42.5 while the player now says 42.5377. So small a difference
  // does not count as an unsent set; a newly ticked set, in the row before it, does.
  goOn(store);
  expect(await store.dispatch(isPlanOver(plan))).toBe(over);
});

test('what a coach has scheduled can be resumed from the entry that a lost answer has left, and is then over', async () => {
  const store = await signedInStore();
  const onDay = async (day: Day) => {
    const { payload } = await callApi(store.dispatch, GetActivitiesService.loadForDate(day, 'workout'));
    const entries = 'result' in payload ? payload.result.diarynotations : [];
    return entries.map(({ data }) => data as WorkoutData).find(({ template_id }) => template_id === coached);
  };
  const plan = await onDay(addDays(today(), 4));
  // An id would send `isPlanOver` to the stored entry. This test needs the other way, on which the
  // plan is looked for among the entries of its day.
  if (!plan || plan.id) throw new Error('Nothing is scheduled');
  const isOver = () => store.dispatch(isPlanOver(plan));
  expect(await isOver()).toBe(false);
  store.dispatch(putWorkoutTemplateInState(plan));
  store.dispatch(newWorkoutFormat(coached));
  store.dispatch(completeExercise(coached, 0, true, true));
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
  await store.dispatch(saveActiveWorkout(coached));
  // The set is stored by now, but no answer has confirmed it, so the workout in progress still
  // keeps the plan from being over.
  expect(await isOver()).toBe(false);

  const entry = await onDay(today());
  // Compared with the entry itself nothing is unsent, as its only set is already there. One more
  // tick makes the whole workout count as unsent again.
  expect(selectUnsent(store.getState(), entry ?? {})).toBeUndefined();
  store.dispatch(completeExercise(coached, 2, true, true));
  expect(selectUnsent(store.getState(), entry ?? {})).toBe(active(store, coached));
  await store.dispatch(saveActiveWorkout(coached));
  // The workout has no id to save under, so it is the draft that links this save to the earlier
  // entry. That entry grows to two sets, and no second one appears.
  expect(await todaysWorkouts(store, coached)).toMatchObject([{ id: entry?.id, workout_order: [{}, {}] }]);
  expect(await isOver()).toBe(true);
});

test.each([
  ['a template', undefined],
  ["a coming day's plan", addDays(today(), 3)],
])('%s without exercises is saved as performed today', async (_what, date) => {
  const store = await signedInStore();
  const run = await store.dispatch(loadWorkoutTemplate(demoTemplateIds.tempoRun));
  // A day is kept only if it lies before today. A missing date and one three days ahead both
  // become today.
  await store.dispatch(saveWorkoutTemplate({ ...run, date }));
  expect(await todaysWorkouts(store, demoTemplateIds.tempoRun)).toMatchObject([{ status: 'performed', distance: 7.5 }]);
});

test('a plan without exercises that another phone has performed keeps what that has written', async () => {
  const store = await signedInStore();
  const run = { type: 'cardio', activity: 'Running', date: today(), status: 'planned' } as const;
  const { payload } = await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout(run));
  const id = 'result' in payload ? payload.result.id : 0;
  const elsewhere = { ...run, id, status: 'performed', comment: 'Windy' } as const;
  await callApi(store.dispatch, PostPerformedWorkoutService.saveWorkout(elsewhere));
  expect(await store.dispatch(saveWorkoutTemplate({ ...run, id }))).toBeDefined();
  // The newest request is taken, since the two saves that set up the plan went to the same path.
  const [sent] = (await sandbox.requests('POST .*v5/workout')).reverse();
  // The page still held the plan without a comment. A workout without exercises has no draft, so
  // the entry as performed elsewhere is taken as its plan, and its comment is sent back instead of
  // being wiped.
  expect(JSON.parse(sent?.form.object ?? '')).toMatchObject({ id, comment: 'Windy' });
});

test('a plan that was deleted elsewhere keeps its page until the workout in progress, which it leads to, is saved', async () => {
  const store = await signedInStore();
  const [plan] = await todaysWorkouts(store, fullBody);
  if (!plan) throw new Error('There is no plan today');
  const isOver = () => store.dispatch(isPlanOver(plan));
  await store.dispatch(deleteWorkout(plan.id ?? 0));
  // With no workout in progress, a deleted plan is over at once. The tick below changes that,
  // until the save has gone through.
  expect(await isOver()).toBe(true);
  store.dispatch(putWorkoutTemplateInState(plan));
  store.dispatch(newWorkoutFormat(fullBody));
  store.dispatch(completeExercise(fullBody, 0, true, true));
  expect(await isOver()).toBe(false);
  await store.dispatch(saveActiveWorkout(fullBody));
  expect(await isOver()).toBe(true);
});

test('a workout that is restarted while it is being saved is not taken for the saved one', async () => {
  const store = await start(await signedInStore(), quickStart);
  await sandbox.rule({ path: 'v5/workout', delayMs: 200 });
  const saving = store.dispatch(saveActiveWorkout(quickStart));
  // The pause lets the save get under way and the clock move on. The restarted workout then has
  // another `begunAt`, and by this the late answer, held back for 200 ms, is kept from marking it
  // as saved.
  await new Promise((resolve) => setTimeout(resolve, 5));
  store.dispatch(newWorkoutFormat(quickStart));
  expect(await saving).toBeDefined();
  expect(active(store, quickStart)?.saved).toBe(false);
});

test('ticking a set leaves every other item the very same record', async () => {
  const store = await start(await signedInStore(), fullBody);
  const before = active(store, fullBody)?.workout ?? [];
  store.dispatch(updateExerciseData(fullBody, 2, 'reps', 9));
  store.dispatch(completeExercise(fullBody, 2, true, true));
  // Collects the places whose record is no longer the identical object. A transition that copied
  // the whole list would give every place here.
  expect(active(store, fullBody)?.workout.flatMap((item, index) => (item === before[index] ? [] : [index]))).toEqual([
    2,
  ]);
});

test('replacing an exercise asks only when it has other open sets', async () => {
  const store = await start(await signedInStore(), fullBody);
  const legPress = { type: 'exercise', data: { exercise_id: 121, name: 'Leg press' } } as const;
  const names = () =>
    active(store, fullBody)?.workout.flatMap((item) => (item.type === 'exercise' ? [item.exercise?.name] : []));

  await store.dispatch(replaceExercise(fullBody, 4, legPress));
  expect(phone.alerts).toEqual([]);
  expect(names()?.slice(0, 3)).toEqual(['Squat', 'Squat', 'Leg press']);

  // Not awaited yet: the action waits for the member's choice, so the button has to be pressed
  // before it can finish.
  const replaced = store.dispatch(replaceExercise(fullBody, 0, legPress));
  pressAlertButton(strings('workout.all'));
  await replaced;
  expect(names()?.slice(0, 2)).toEqual(['Leg press', 'Leg press']);
});

test('the video mode frees the screen; leaving it locks the screen and pauses', async () => {
  const store = await start(await signedInStore(), quickStart);
  store.dispatch(setVideoModeActive(quickStart, true));
  store.dispatch(playWorkout(quickStart));
  expect(phone.canRotate).toBe(true);
  store.dispatch(setVideoModeActive(quickStart, false));
  expect(phone.canRotate).toBe(false);
  expect(active(store, quickStart)).toMatchObject({ isPlaying: false, videoModeActive: false });
});

/**
 * Without a workout in progress `saveActiveWorkout` would return before it sends anything, and
 * there would be no request to fail.
 */
const prepare = (store: AppStore) => start(store, quickStart);

testFaults({
  loadWorkoutTemplate: { path: 'v5/template/workout', prepare, action: () => loadWorkoutTemplate(quickStart) },
  saveActiveWorkout: { path: 'v5/workout', prepare, action: () => saveActiveWorkout(quickStart) },
  saveWorkoutTemplate: { path: 'v5/workout', prepare, action: () => saveWorkoutTemplate({ id: quickStart }) },
});
