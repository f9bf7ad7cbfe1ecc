/*
 * Runs the template actions and hub paging against a signed-in store and the sandbox server. The
 * tests cover which version of a template reaches the editor, that overlapping copies become one,
 * and that overlapping page requests do too. Results are read from the store's state or from the
 * requests that the sandbox recorded.
 */
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { putWorkoutTemplateInState } from '@/store/player/actions';
import { loadHub } from '@/store/workouts/hub/actions';
import { saveNewTemplate } from '@/store/workouts/templates';
import { demoPlanIds, demoTemplateIds } from '../../../sandbox/workouts/demoIds';
import { loadMore, sourcesOf } from './hubLists';
import { copyTemplate, createTemplate, editTemplate } from './templateActions';

const template_id = demoTemplateIds.fullBody;

test("editing a template never takes a day's plan for it, and a new template keeps nothing of the last draft", async () => {
  const { dispatch, getState } = await signedInStore();
  // A plan for a day carries the `template_id` of its template but also an `id` and title of its
  // own. It is put in the state first, as the wrong candidate that editing must pass over.
  dispatch(putWorkoutTemplateInState({ template_id, id: demoPlanIds.fullBody, status: 'planned', title: 'Today' }));
  await dispatch(editTemplate(template_id, () => {}));
  expect(getState().training.currentWorkout).toMatchObject({ template_id, title: 'Full body strength' });
  expect(getState().training.currentWorkout).not.toHaveProperty('id');

  await dispatch(createTemplate());
  expect(getState().training.currentWorkout).toMatchObject({ template_id: null, status: 'template' });
  expect(getState().training.currentWorkout).not.toHaveProperty('coach_instruction');
});

test('a template is edited as it is stored now, by whichever id, and with its older groups of exercises', async () => {
  const { dispatch, getState } = await signedInStore();
  // An outdated copy in the state, which has to lose to what the server answers below.
  dispatch(putWorkoutTemplateInState({ template_id, title: 'Weeks old' }));
  const [a, b, c] = [1, 2, 3].map((exercise_id) => ({ type: 'exercise', data: { exercise_id } }));
  // The stored template names itself by `id` instead of `template_id`, and holds two exercises in
  // an inner group. The editor should get `template_id` filled, `id` undefined, and `[[a, b], c]`
  // flattened to `[a, b, c]`.
  const stored = { id: template_id, title: 'Changed since', workout_order: [[a, b], c] };
  await sandbox.rule({ path: 'v5/template', body: { result: stored } });
  await dispatch(editTemplate(template_id, () => {}));
  expect(getState().training.currentWorkout).toMatchObject({
    template_id,
    id: undefined,
    title: 'Changed since',
    workout_order: [a, b, c],
  });
});

test('two presses on a slow line make one copy', async () => {
  const { dispatch } = await signedInStore();
  // The delay keeps the first copy under way long enough for the second press to fall within it.
  await sandbox.rule({ path: 'template/workout', method: 'POST', delayMs: 300 });
  const first = dispatch(copyTemplate(template_id));
  // Waiting for the request to arrive makes sure that the second copy starts during the first, not
  // before it has sent anything.
  await eventually(async () => expect(await sandbox.requests('POST .*template/workout')).toHaveLength(1));
  await Promise.all([first, dispatch(copyTemplate(template_id))]);
  expect(await sandbox.requests('POST .*template/workout')).toHaveLength(1);
});

test('only a list with more to give is paged, one page at a time', async () => {
  const { dispatch, getState } = await signedInStore();
  // Seven more templates bring the list to the 12 expected below, which is more than the first
  // load brings.
  for (let copy = 0; copy < 7; copy++) await dispatch(saveNewTemplate({ title: `Copy ${copy}` }));
  await dispatch(loadHub());
  // Two calls at once must share one page request, and the third call, made when everything is
  // held, must send none.
  await Promise.all([dispatch(loadMore(sourcesOf.all)), dispatch(loadMore(sourcesOf.all))]);
  await dispatch(loadMore(sourcesOf.all));

  expect(getState().home.templates).toHaveLength(12);
  const pages = await sandbox.requests('inventory/(template|workout)');
  // First pages are requested with offset 0 and are left out here, so the one that remains is the
  // single further page.
  expect(pages.filter(({ query }) => query.offset !== '0')).toHaveLength(1);
});
