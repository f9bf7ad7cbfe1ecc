/*
 * Runs saveCurrentWorkout against a real store and a sandbox server, and checks what is sent, what
 * it resolves to and what stays in the store. Most cases go through one helper that prepares a
 * workout, starts the save, answers its alerts and sums up the outcome. The others dispatch by
 * themselves, because they need two saves or a change in between. Server rules are set before the
 * save they are to affect.
 */
import { phone, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { PostPerformedWorkoutService } from '@/api/logging/PostPerformedWorkoutService';
import { addDays, today } from '@/lib/days';
import { setWorkoutAsCurrent, updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { getExerciseDataFromStorage } from '@/store/logging/exerciseHistory';
import type { CurrentWorkout } from '@/store/logging/state';
import { loadWorkoutTemplate } from '@/store/player/actions';
import { updateTemplate } from '@/store/workouts/templates';
import { demoPlanIds, demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { NO_PHOTO_EDITS, saveCurrentWorkout } from './saveCurrentWorkout';

/**
 * Holds only what belongs to the plan of an exercise, so it is also the expected form of an
 * exercise in a template.
 */
const squat = { type: 'exercise', data: { exercise_id: 116, name: 'Squat', execution_type: 'reps', reps: 5 } } as const;
const template_id = demoTemplateIds.fullBody;

/** Saves a workout, and answers the alerts that come with these buttons. */
async function save(fields: CurrentWorkout, answers: string[] = [], editMode = false) {
  const store = await signedInStore();
  const lifting = { type: 'strength', activity: 'Lifting', status: 'performed', date: today() } as const;
  // The save works on the store's current workout, so this must come first. The given fields are
  // spread last and can replace any default, even with undefined.
  store.dispatch(updateCurrentWorkout({ ...lifting, workout_order: [squat], ...fields }));
  // Not awaited yet: the save may be waiting for an alert, and the loop below has to answer it
  // first.
  const saving = store.dispatch(saveCurrentWorkout(1800, NO_PHOTO_EDITS, editMode));
  for (const answer of answers) {
    // The alert appears some time after the dispatch, so its button can be pressed only once it is
    // there.
    await eventually(() => expect(phone.alerts).toHaveLength(1));
    pressAlertButton(answer);
  }
  const saved = await saving;
  const posts = await sandbox.requests('POST .*v5/.*workout');
  // Paths lists all the posts, while record is the body of the last one. For an activity also kept
  // as a template, that is the template. Without a post, the record is null.
  return {
    as: saved?.as,
    paths: posts.map(({ path }) => path.replace(/.*v5\//, '')),
    record: JSON.parse(posts.at(-1)?.form.object ?? 'null'),
    kept: store.getState().training.currentWorkout !== null,
  };
}

test('editing a workout that was planned from a template leaves the template alone', async () => {
  // Has the same template_id as the workout in the next test, but also an id and the planned
  // status.
  const plan = { id: demoPlanIds.fullBody, template_id, status: 'planned' } as const;
  expect(await save(plan, [], true)).toMatchObject({ as: 'activity', paths: ['workout'] });
});

test('editing a template updates it', async () => {
  expect(await save({ template_id }, [], true)).toMatchObject({
    as: 'changedTemplate',
    paths: [`template/workout/${template_id}`],
  });
});

test('what is kept of a workout as a template says nothing of the day', async () => {
  // These fields describe one performance and must all be missing from the template, while those
  // of plan below must stay.
  const day = {
    comment: 'Slept badly',
    borgscale: 17,
    pulse_max: 188,
    kcal: 300,
    comments: [{}],
    route_image_url: 'x',
  };
  const done = { ...squat.data, comment: 'My knee', reps_completed: 3 };
  const plan = { title: 'Legs', coach_instruction: 'Slowly', distance: 2, intensity: 'high' } as const;
  const { record } = await save({
    ...{ ...day, ...plan, saveAsTemplate: true },
    workout_order: [
      { type: 'exercise', data: done },
      { type: 'lap', data: { lap_order: [{ type: 'exercise', data: done }] } },
    ],
  });
  // Compares the whole record, so a single extra field fails the test. Both exercises shrink to
  // squat, the one inside the lap too, without their comment and reps_completed. The duration is
  // the 1800 that the helper passes.
  expect(record).toEqual({
    ...{ ...plan, template_name: 'Lifting', type: 'strength', activity: 'Lifting', status: 'template', duration: 1800 },
    workout_order: [squat, { type: 'lap', data: { lap_order: [squat] } }],
  });
});

test('an entry that was kept as a template makes no other one when it is edited', async () => {
  const { dispatch } = await signedInStore();
  const older = {
    type: 'strength',
    activity: 'Lifting',
    date: today(),
    status: 'performed',
    saveAsTemplate: true,
  } as const;
  // Saved through the service directly, to get the entry as the server returns it.
  const { payload } = await callApi(dispatch, PostPerformedWorkoutService.saveWorkout(older));
  dispatch(setWorkoutAsCurrent({ ...older, ...('result' in payload && payload.result) }));
  expect(await dispatch(saveCurrentWorkout(1800, NO_PHOTO_EDITS))).toMatchObject({ as: 'activity' });
  const posts = await sandbox.requests('POST .*workout');
  // The pattern matches template posts as well, so two entries also prove that no template was
  // posted. JSON leaves out undefined fields, hence the second value.
  expect(posts.map(({ form }) => JSON.parse(form.object ?? '').saveAsTemplate)).toEqual([true, undefined]);
});

// Two edits start from the same opened template: the title is changed on the server, the
// instruction in the store. The save must join them and not send its older title.
test('the edit of a template keeps what another phone has changed since', async () => {
  const { dispatch } = await signedInStore();
  const opened = (await dispatch(loadWorkoutTemplate(template_id))) ?? {};
  dispatch(setWorkoutAsCurrent(opened));
  dispatch(updateCurrentWorkout({ coach_instruction: 'Mine' }));
  await dispatch(updateTemplate(template_id, { ...opened, title: 'Theirs' }));
  const both = { title: 'Theirs', coach_instruction: 'Mine' };
  // Drops the request that fetches the template. The save must then give nothing, since it cannot
  // know what has changed.
  await sandbox.rule({ method: 'GET', path: 'template/workout', drop: true });
  expect(await dispatch(saveCurrentWorkout(1800, NO_PHOTO_EDITS, true))).toBeUndefined();
  // The same call again, with no edit repeated: the failed attempt must have left the instruction
  // in the store.
  expect(await dispatch(saveCurrentWorkout(1800, NO_PHOTO_EDITS, true))).toMatchObject({ record: both });
  expect(await dispatch(loadWorkoutTemplate(template_id))).toMatchObject(both);
});

// An empty title or template name counts as no name.
test.each<[string, CurrentWorkout, boolean]>([
  ['newTemplate', { status: 'template' }, false],
  ['changedTemplate', { template_id, status: undefined, title: '', template_name: '' }, true],
])('a %s without a name is named after its activity', async (as, fields, editMode) => {
  expect(await save(fields, [], editMode)).toMatchObject({ as, record: { template_name: 'Lifting' } });
});

test.each<[string, CurrentWorkout, string, boolean]>([
  ['an activity', { saveAsTemplate: true }, 'Cancel', false],
  ['a new template', { status: 'template' }, 'Cancel', false],
  ['a changed template', { template_id }, 'OK', true],
])('after a failed save of %s nothing follows, and the record stays', async (_name, fields, answer, editMode) => {
  // This path also matches template/workout, so the rule covers all three cases.
  await sandbox.rule({ method: 'POST', path: 'workout', status: 500 });
  // Exactly one post: once the activity has failed, its template is not tried. The workout stays
  // current, so the member can save it again.
  expect(await save(fields, [answer], editMode)).toMatchObject({
    as: undefined,
    paths: [expect.anything()],
    kept: true,
  });
  // The exercise history must not learn of sets that were never saved.
  expect(await getExerciseDataFromStorage()).toEqual([]);
});

// Only the template's path fails here. The activity is already stored by then, so keeping it as
// current would invite a second copy, and its exercises do enter the history.
test('an activity whose template fails counts as saved, and is not offered again', async () => {
  await sandbox.rule({ method: 'POST', path: 'template/workout', status: 500 });
  expect(await save({ saveAsTemplate: true }, ['Cancel'])).toMatchObject({ as: 'activity', kept: false });
  expect(await getExerciseDataFromStorage()).toMatchObject([{ id: 'squat' }]);
});

test.each([
  ['Save workout as not performed', 'planned'],
  ['Save workout as performed', 'performed'],
  ['Cancel', undefined],
])('tomorrow\'s activity, answered with "%s", is sent as %s', async (answer, status) => {
  // After a cancel nothing is posted, so the record is null and its status reads as undefined.
  expect((await save({ date: addDays(today(), 1) }, [answer])).record?.status).toBe(status);
});

test('a machine without a duration stops the save', async () => {
  // One machine at 0 is enough, even beside one with 600 seconds. The empty list of paths shows
  // that the check comes before any request.
  const cardiogym_activities = [600, 0].map((duration) => ({ activity: 'Treadmill', duration }));
  expect(await save({ type: 'cardiogym', cardiogym_activities }, ['OK'])).toMatchObject({ as: undefined, paths: [] });
});

test('a workout that was begun while the last one was being saved outlives the answer', async () => {
  const { dispatch, getState } = await signedInStore();
  const draft = (title: string) =>
    ({ type: 'strength', activity: 'Lifting', status: 'performed', date: today(), title }) as const;
  dispatch(setWorkoutAsCurrent(draft('First')));
  // Holds the first answer back long enough for the second workout to become current while the
  // request is still open.
  await sandbox.rule({ path: 'v5/workout', delayMs: 200 });
  const saving = dispatch(saveCurrentWorkout(1800, NO_PHOTO_EDITS));
  dispatch(setWorkoutAsCurrent(draft('Second')));
  expect(await saving).toMatchObject({ record: { title: 'First' } });
  // Clearing the store without looking at what is in it would lose this second draft when the
  // first answer arrives.
  expect(getState().training.currentWorkout?.title).toBe('Second');
});
