/*
 * Runs the logging thunks against a sandbox service and a simulated phone, then compares the
 * alerts, the store and what the service holds. Sandbox rules disturb matching requests: `drop`
 * alone loses the request before it is stored, and with `afterwards` the service stores it but the
 * answer is lost. A rule is used up by one request unless `times` says otherwise, so the order in
 * which rules are added is part of a test. Saves that raise an alert are not awaited at first,
 * because they wait for a button to be pressed.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import { FeelingService, InjuryService } from '@/api/diary/noteServices';
import type { NotationType } from '@/api/diary/records';
import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import { strings } from '@/i18n/strings';
import { addDays, today } from '@/lib/days';
import { notationsForDate } from '../calendar/calendar';
import { deleteNotation, getNotation_nostate, saveTask } from '../diary/entry/actions';
import { saveRank_noState, saveSteps_noState, saveWeight_noState } from '../diary/entry/notes';
import type { Thunk } from '../types';
import { getActivityTypes, loadStrengthExercises } from './catalogues';
import { setWorkoutAsCurrent, updateCurrentWorkout } from './currentWorkout';
import { getExerciseDataFromStorage, saveExerciseDataInStorage } from './exerciseHistory';
import { saveActivity } from './saveActivity';
import { saveImageNotation, updateImageNotation } from './saveImages';
import { planTemplate, planWorkout, saveTemplate, saveWorkout } from './saveWorkouts';
import { isDraftStored } from './storedDraft';

const PICTURE = 'data:image/jpeg;base64,/9j/4A+Q==';
/**
 * A letter outside ASCII and the signs that form encoding treats specially. A missed escape would
 * show when the text is read back.
 */
const TEXT = 'Å & b=c + 5%';
const date = today();
const run = { type: 'cardio', activity: 'Running', activity_id: 1, date } as const;

/**
 * Creates an entry without an id and changes that entry with one. The amount is what differs
 * between the two saves.
 */
type Save = (amount: number, id?: number) => Thunk<unknown>;

/**
 * Each row has a kind, its save and the data expected back for an amount. Names may differ between
 * the two sides: an image's comment comes back as its description, a rank's description as its
 * comment. For workouts and images the amount is also the number of pictures, as each save adds
 * one: the edit with 2 expects two. An injury counts both its first and last day, so an end one
 * day later gives 2 days.
 */
const kinds: [NotationType, Save, (amount: number) => object][] = [
  [
    'workout',
    (distance, id) => saveWorkout({ ...run, id, distance, comment: TEXT }, [PICTURE]),
    (distance) => ({ distance, comment: TEXT, status: 'performed', images: Array(distance).fill({}) }),
  ],
  [
    'image',
    (n, id) =>
      id
        ? updateImageNotation({ id, date, title: `${n}`, comment: TEXT, newImages: [PICTURE] })
        : saveImageNotation([PICTURE], `${n}`, TEXT, date),
    (n) => ({ title: `${n}`, description: TEXT, images: Array(n).fill({}) }),
  ],
  ['task', (n, id) => saveTask({ id, date, status: 'performed', comment: TEXT + n }), (n) => ({ comment: TEXT + n })],
  [
    'weight',
    (weight, id) => saveWeight_noState({ weight, date, id, description: TEXT }),
    (value) => ({ value, description: TEXT }),
  ],
  ['steps', (steps, id) => saveSteps_noState({ steps, date, id }), (value) => ({ value })],
  [
    'padelrank',
    (rank, id) => saveRank_noState({ rank, date, id, description: TEXT }),
    (rank) => ({ rank, comment: TEXT }),
  ],
  [
    'feeling',
    (value, id) => (dispatch) => callApi(dispatch, FeelingService.save(id, date, value)),
    (value) => ({ value }),
  ],
  [
    'injury',
    (n, id) => (dispatch) =>
      callApi(
        dispatch,
        InjuryService.save({ id, type: 's', startDate: date, endDate: addDays(date, n), comment: TEXT }),
      ),
    (n) => ({ type: 'sick', days: n + 1, description: TEXT }),
  ],
];

test.each(kinds)('a %s entry is saved, listed, edited and deleted', async (type, save, expected) => {
  const { dispatch } = await signedInStore('new@example.com');
  async function listed() {
    const { error, payload } = await callApi(dispatch, GetActivitiesService.loadForDate(date, type));
    // Throwing fails the test with the service's own answer, and lets the next line read the
    // payload as a success.
    if (error) throw payload;
    return payload.result.diarynotations;
  }

  // The saves resolve to different things, such as true, a result or an outcome, so only
  // truthiness is common to them. The list below proves that the entry was stored.
  expect(await dispatch(save(1))).toBeTruthy();
  const entries = await listed();
  expect(entries).toMatchObject([{ type, data: expected(1) }]);

  const id = entries[0]?.data.id ?? 0;
  await dispatch(save(2, id));
  expect(await dispatch(getNotation_nostate(id, type))).toMatchObject(expected(2));
  // An edit that was stored as a new entry would make this 2.
  expect(await listed()).toHaveLength(1);

  expect(await dispatch(deleteNotation(type, { id }))).toBe(true);
  expect(await listed()).toEqual([]);
});

// The thunks are built while the tests are being collected and run only once a store exists. The
// id stands for an entry or template that the service doesn't have.
test.each<[string, Thunk<unknown>]>([
  ['changing an entry', updateImageNotation({ id: 99_999, title: TEXT })],
  ['planning a template', planTemplate(99_999, date)],
])('%s that another phone has deleted says so, and offers no other try', async (_what, save) => {
  const { dispatch } = await signedInStore();
  expect(await dispatch(save)).toBe(false);
  // A single button means that no retry is offered: the entry would be just as gone at the next
  // try.
  expect(phone.alerts).toMatchObject([{ message: strings('errors.14'), buttons: [{ text: strings('ok') }] }]);
});

test('a picture that fails is offered again and never there twice, and the others and the workout are kept', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  dispatch(setWorkoutAsCurrent(run));
  // The first rule stores a picture and loses the answer, the second loses an upload before it
  // arrives. Each costs one Retry below.
  await sandbox.rule({ path: 'upload', drop: true, afterwards: true });
  await sandbox.rule({ path: 'upload', drop: true });
  const pictures = [PICTURE, `${PICTURE}2`, 'not a picture', `${PICTURE}33`];
  const saving = dispatch(saveWorkout(run, pictures, getState().training.draftNumber));
  for (const _lost of [1, 2]) await eventually(() => pressAlertButton('Retry'));
  await eventually(() => expect(phone.alerts).toHaveLength(1));
  // After the two retries only the refused picture is left to tell of, with the service's reason
  // after a blank line. Cancel gives up that picture, not the workout.
  expect(phone.alerts).toMatchObject([{ message: expect.stringContaining('\n\nThe picture is not') }]);
  pressAlertButton('Cancel');
  expect(await saving).toMatchObject({ activity: 'Running', achievements: [{}] });
  // The draft is cleared although a picture failed, since the workout itself is stored.
  expect(getState().training.currentWorkout).toBeNull();
  await dispatch(notationsForDate(date));
  // Four pictures less the refused one. Sending the first again after its lost answer would have
  // made four.
  expect(getState().training.calendarNotations[date]).toMatchObject([{ data: { images: [{}, {}, {}] } }]);
});

test('a picture that was given up can be added to the workout later', async () => {
  const { dispatch } = await signedInStore('new@example.com');
  await sandbox.rule({ path: 'upload', drop: true });
  // Not every answer names the picture that it has stored.
  await sandbox.rule({ path: 'upload', afterwards: true, body: { status: 'ok' } });
  // The first picture is lost and given up; the second is stored, but its answer doesn't say as
  // which picture.
  const saving = dispatch(saveWorkout(run, [PICTURE, `${PICTURE}2`]));
  await eventually(() => pressAlertButton('Cancel'));
  await saving;
  const [upload] = await sandbox.requests('upload');
  // The result of saveWorkout carries no id, so it is taken from the upload's path, where it is
  // the second to last part.
  const id = Number(upload?.path.split('/').at(-2));
  await dispatch(saveWorkout({ ...run, id }, [PICTURE]));
  // Two pictures show that the later save really sent the first one, and did not take the stored
  // second one for it.
  expect(await dispatch(getNotation_nostate(id, 'workout'))).toMatchObject({ images: [{}, {}] });
});

test('what is stored is no draft any more while its photos are uploaded', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  dispatch(setWorkoutAsCurrent(run));
  // The delay holds the upload open, so that the store can be looked at between the saved workout
  // and its stored picture.
  await sandbox.rule({ path: 'upload', delayMs: 500 });
  const saving = dispatch(saveWorkout(run, [PICTURE], getState().training.draftNumber));
  await eventually(async () => expect(await sandbox.requests('upload')).toHaveLength(1));
  expect(getState().training.currentWorkout).toBeNull();
  // Lets the save end within this test, so that nothing of it runs on into the next.
  await saving;
});

test('an edited entry gets each new picture once, whatever is lost', async () => {
  const { dispatch } = await signedInStore('new@example.com');
  await dispatch(saveImageNotation([PICTURE], TEXT, '', date));
  const entries = async () => {
    const { payload } = await callApi(dispatch, GetActivitiesService.loadForDate(date, 'image'));
    return 'result' in payload ? payload.result.diarynotations : [];
  };
  const id = (await entries())[0]?.data.id ?? 0;
  const [second, third] = [`${PICTURE}2`, `${PICTURE}33`];
  // Starts an edit, waits for its one alert and answers it. Resolves to what the save resolves to
  // after that button.
  const add = async (pictures: string[], answer: string) => {
    const saving = dispatch(updateImageNotation({ id, newImages: pictures }));
    await eventually(() => expect(phone.alerts).toHaveLength(1));
    pressAlertButton(answer);
    return saving;
  };
  const path = 'v3/image/';
  // `second` gets stored, but the answer is lost. The save resolves to false while the entry
  // already has two pictures.
  await sandbox.rule({ path, drop: true, afterwards: true });
  expect(await add([second], 'Cancel')).toBe(false);
  // This try finds one picture more than before the last one, as many as were sent then. So
  // `second` counts as arrived, and only `third` is sent and refused.
  await sandbox.rule({ path, status: 400 });
  expect(await add([second, third], 'Cancel')).toBe(false);
  // Now the request is lost on its way. The retry finds no new picture and sends `third` again,
  // while `second` is still remembered as done.
  await sandbox.rule({ path, drop: true });
  expect(await add([second, third], 'Retry')).toBe(true);
  // The picture from the start, `second` and `third`. Any of them sent twice would make four.
  expect(await entries()).toMatchObject([{ data: { images: [{}, {}, {}] } }]);
});

test('a draft has been saved once the diary shows it, unless it was changed after the answer was lost', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  dispatch(setWorkoutAsCurrent(run));
  // The service has the workout but the app doesn't know. No alert has to be answered, as
  // saveWorkout leaves telling the member to its caller.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
  await dispatch(saveWorkout({ ...run, duration: 1800 }, [], getState().training.draftNumber));
  expect(isDraftStored(getState())).toBe(false);
  // Only the loaded day shows the app that the entry exists, which is why the same check turns
  // from false to true.
  await dispatch(notationsForDate(date));
  expect(isDraftStored(getState())).toBe(true);
  // The stored entry lacks this title. If the draft still counted as stored, the change could be
  // lost.
  dispatch(updateCurrentWorkout({ title: 'By the lake' }));
  expect(isDraftStored(getState())).toBe(false);
});

// Each row gives the fields that both workouts share and those that only the draft has. In the
// second row date, activity and duration agree, so only the sets tell the two apart.
test.each([
  ['without a time', {}, {}],
  ['of the same time, with other sets', { duration: 1800 }, { workout_order: [{ type: 'rest', data: {} } as const] }],
])(
  'a draft that never arrived is not taken for another workout of its day and kind, %s',
  async (_what, time, typed) => {
    const { dispatch, getState } = await signedInStore('new@example.com');
    dispatch(setWorkoutAsCurrent({ ...run, ...typed }));
    await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true });
    await dispatch(saveWorkout({ ...run, ...time, ...typed }, [], getState().training.draftNumber));
    // Goes straight to the service, past the code that remembers tries, as a workout logged on
    // another phone would.
    await callApi(dispatch, PostPerformedWorkoutService.saveWorkout({ ...run, ...time, status: 'performed' }));
    await dispatch(notationsForDate(date));
    // The one entry is the other workout, so the draft must still count as unsaved.
    expect(getState().training.calendarNotations[date]).toHaveLength(1);
    expect(isDraftStored(getState())).toBe(false);
  },
);

test('a plan leaves its template behind', async () => {
  const { dispatch } = await signedInStore();
  await dispatch(planWorkout({ ...run, template_id: 7, status: 'template' }));
  const [sent] = await sandbox.requests('POST .*v5/workout');
  // toEqual allows no further fields, so a template_id that was sent along would fail here. The
  // status given as template has to be replaced by planned.
  expect(JSON.parse(sent?.form.object ?? '')).toEqual({ ...run, status: 'planned' });
});

test('a saved template reaches the hub, and once planned the diary', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  dispatch(setWorkoutAsCurrent(run));
  expect(
    await dispatch(saveTemplate({ ...run, template_name: TEXT }, [PICTURE], getState().training.draftNumber)),
  ).toBe(true);
  expect(getState().training.currentWorkout).toBeNull();
  // No alert means that the picture was uploaded as well, since a failed upload would ask about a
  // retry.
  expect(phone.alerts).toEqual([]);
  // The hub's reload is started without being awaited, so the template may appear only after the
  // save has resolved.
  await eventually(() => expect(getState().home.templates).toHaveLength(1));

  const template_id = getState().home.templates[0]?.template_id ?? 0;
  expect(await dispatch(planTemplate(template_id, date))).toBe(true);
  // The plan is sent with just the template's id and date. The title therefore has to come from
  // the template's name.
  await eventually(() =>
    expect(getState().home.upcomingActivities).toMatchObject([{ data: { template_id, title: TEXT } }]),
  );
});

test('a retry that works ends the save as a first try would have', async () => {
  const { dispatch, getState } = await signedInStore();
  const callback = jest.fn();
  // The type is created but its answer is lost. The retry looks through the activities, finds the
  // name and kind, and takes that id instead of posting again, hence one POST.
  await sandbox.rule({ method: 'POST', path: 'v3/activity', drop: true, afterwards: true });
  const saving = dispatch(saveActivity('Curling & co', 'sport', 2, 3, callback));
  await eventually(() => pressAlertButton(strings('retry')));
  expect(await saving).toBe(true);
  expect(await sandbox.requests('POST .*v3/activity')).toHaveLength(1);

  await dispatch(getActivityTypes());
  expect(callback).toHaveBeenCalledTimes(1);
  // What the callback got has to equal the catalogue's record, so a screen can use it before the
  // next load. A type that isn't recent belongs in the second list.
  expect(getState().training.activityTypes.alphabetical).toContainEqual({
    ...callback.mock.calls[0][0],
    is_recent: false,
  });
});

test('the pickers offer every type, and no empty muscle group', async () => {
  const { dispatch, getState } = await signedInStore();
  const activities = [1, 2, 3, 4, 5, 6, 7].map((id) => ({ id, name: 'Yoga', is_recent: id !== 2 }));
  const strength_exercises = { a: [], b: [{ id: 9, name: 'Squat', group_name: 'Legs' }] };
  // The same body answers both loads, and each loader reads its own part of it.
  await sandbox.rule({ path: 'v3/', times: 2, body: { activities, strength_exercises } });
  await dispatch(getActivityTypes());
  await dispatch(loadStrengthExercises());
  // Six types are marked recent but five fit, so 7 joins 2 in the other list. Group `a` leaves
  // neither a heading nor a name.
  expect(getState().training).toMatchObject({
    activityTypes: { recent: [1, 3, 4, 5, 6].map((id) => ({ id })), alphabetical: [{ id: 2 }, { id: 7 }] },
    strengthExercises: [{ type: 0 }, { type: 1, title: 'Legs' }, { type: 2, id: 9 }],
    muscleGroups: ['Legs'],
  });
});

test('a draft gets its names, and outlives a restart in the middle of its save', async () => {
  const { dispatch } = await signedInStore();
  const set = { type: 'exercise', data: { exercise_id: 9 } } as const;
  const strength_exercises = [{ id: 9, name: 'Squat' }];
  // An earlier workout whose fields must not shine through. If the next one were merely laid over
  // it, id 4 would stay and a save would change that entry.
  dispatch(setWorkoutAsCurrent({ id: 4, kcal: 300 }));
  dispatch(
    setWorkoutAsCurrent({
      template_name: 'Legs',
      strength_exercises,
      workout_order: [{ type: 'lap', data: { lap_order: [set] } }],
    }),
  );
  // Left unfinished on purpose: the second store starts from what the phone has kept by then.
  void dispatch(saveWorkout(run));

  const { currentWorkout } = (await startStore()).getState().training;
  // The title is taken from template_name, and the exercise gets its name by id although it sits
  // inside a lap.
  expect(currentWorkout).toMatchObject({
    title: 'Legs',
    workout_order: [{ data: { lap_order: [{ data: { name: 'Squat' } }] } }],
  });
  expect(currentWorkout).not.toHaveProperty('id');
});

test("the history keeps each exercise's last completed sets", async () => {
  // Unless told otherwise, a set is a completed one of 5 repetitions at 100 kg; `data` is laid
  // over these defaults.
  const set = (name: string, data: object, completed = true) => ({
    completed,
    data: { name, execution_type: 'reps', reps: 5, weight: 100, ...data },
  });
  // A text that can't be parsed counts as an empty history, so the next save replaces it.
  phone.storage.set('EXERCISE_DATA', '{damaged');
  // Neither set was completed, but includeAll records both as planned.
  await saveExerciseDataInStorage([set('Bench Press', {}, false), set('Squat', {}, false)], true);
  // The empty repetitions fall back to the planned 5, while the weight of 0 is kept as done. The
  // squat isn't completed and the plank is timed, so both are passed over.
  await saveExerciseDataInStorage([
    set('Bench Press', { reps_completed: '', weight_completed: 0 }),
    set('Squat', { weight_completed: 1 }, false),
    set('Plank', { execution_type: 'time' }),
    set('Bench Press', { reps_completed: 3, weight_completed: 110 }),
  ]);
  const planned = { reps: 5, weight: 100 };
  // Bench press holds just its two new sets, as an exercise's sets are replaced and not appended
  // to. The squat keeps those of the first save.
  expect(await getExerciseDataFromStorage()).toEqual([
    {
      id: 'bench_press',
      data: [
        { reps: 5, weight: 0 },
        { reps: 3, weight: 110 },
      ],
    },
    { id: 'squat', data: [planned] },
  ]);

  const before = phone.storage.get('EXERCISE_DATA');
  // When the history can't be read, nothing may be written: saving the plank alone would wipe out
  // the other exercises.
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('The disk is busy'));
  await saveExerciseDataInStorage([set('Plank', {})]);
  expect(phone.storage.get('EXERCISE_DATA')).toBe(before);
});
