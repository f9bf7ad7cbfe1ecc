/*
 * Runs the hub's loaders, template saves and program actions against the sandbox and checks what
 * home holds afterwards. The paging tests cover repeated pages, reloads and entries that share a
 * number; others cover failed uploads and a program that was left. The plain helpers need no
 * store. The table at the end puts the loaders and saves through the shared fault checks.
 */
import { phone, pressAlertButton } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { DEMO_PROGRAM_ID, demoTemplateIds } from '../../../../sandbox/workouts/demoIds';
import { loadActiveCoachProduct, resetNewMessagesForActiveCoachProduct } from '../../coaching/activeProgram';
import { deleteProduct } from '../../diary/deletes';
import { loadWorkoutTemplate } from '../../player/actions';
import type { AppStore } from '../../store';
import type { Thunk } from '../../types';
import { saveNewTemplate, updateTemplate } from '../templates';
import { loadFiles, loadHub, loadKnowledge, loadPrograms, loadTemplates, loadWorkouts } from './actions';
import { getAddonsType, getTypeString, sortByTemplateId } from './helpers';

const JPEG = 'data:image/jpeg;base64,/9j/4A+=';
const { upperBody } = demoTemplateIds;

test('each list pages to the same entries and count as the whole hub gives', async () => {
  const store = await signedInStore();
  const loaders: ((offset: number) => Thunk<unknown>)[] = [
    loadPrograms,
    loadWorkouts,
    loadTemplates,
    loadFiles,
    loadKnowledge,
  ];
  for (const load of loaders) await store.dispatch(load(0));
  // Kept as a reference: the load of the whole hub below makes a new home and leaves this one
  // alone.
  const paged = store.getState().home;
  await store.dispatch(loadHub());

  expect(paged).toMatchObject({ programCount: 9, workoutCount: 3, templateCount: 5, fileCount: 1, knowledgeCount: 2 });
  // Compares the whole of home, so offsets and counts must agree too, not just the entries.
  expect(store.getState().home).toEqual(paged);
});

test('a page that is asked for twice is appended once, stays at a return, and goes when a reload starts over', async () => {
  const store = await signedInStore();
  // Seven copies and the five templates of the demo make twelve, which is more than one page of
  // ten.
  for (let copy = 0; copy < 7; copy++)
    expect(await store.dispatch(saveNewTemplate({ title: `Copy ${copy}` }))).toBe(true);
  await store.dispatch(loadHub());
  // Both requests leave before either reply is in. The first reply moves the next offset from 10
  // to null, so the second no longer fits and must add nothing; otherwise the list would hold
  // fourteen.
  await Promise.all([store.dispatch(loadTemplates(10)), store.dispatch(loadTemplates(10))]);

  const { templates, templatesNextOffset } = store.getState().home;
  expect([templates.length, templatesNextOffset, templates[0]?.name]).toEqual([12, null, 'Copy 6']);
  // With keepsRest, the new first ten are joined to the two that were scrolled to, and the next
  // offset stays null.
  await store.dispatch(loadHub(true));
  expect(store.getState().home).toMatchObject({ templates, templatesNextOffset });
  // A page at offset 0 starts the list over, so the two entries beyond it go.
  await store.dispatch(loadTemplates(0));
  expect(store.getState().home.templates).toHaveLength(10);
});

test('an update uploads every picture, also after one has failed, and removes those that it names', async () => {
  const store = await signedInStore();
  await sandbox.rule({ path: 'upload', status: 500 });
  // Not awaited yet: the update stays open until the alert about the failed picture is answered
  // below, and waiting here would hang the test.
  const updating = store.dispatch(updateTemplate(upperBody, { title: 'Arms & abs' }, [JPEG, JPEG, JPEG]));
  await eventually(() =>
    expect(phone.alerts).toMatchObject([{ message: expect.stringContaining('\n\nSpoiled by a rule') }]),
  );
  // Cancel gives up the failed picture only. The update still goes on with the others and resolves
  // to true.
  pressAlertButton('Cancel');
  expect(await updating).toBe(true);

  const template = await store.dispatch(loadWorkoutTemplate(upperBody));
  const [first, second] = template?.images ?? [];
  // Passes the loaded template back unchanged, with no new pictures and the id of the first one to
  // remove.
  await store.dispatch(updateTemplate(upperBody, template ?? {}, [], [first?.id ?? 0]));
  // Of three pictures one failed, which leaves two, and one is removed. Arrays must match in
  // length here, so a picture too many would fail the test.
  expect(await store.dispatch(loadWorkoutTemplate(upperBody))).toMatchObject({ title: 'Arms & abs', images: [second] });
});

test('a program is held under its id, and its messages can be marked as read', async () => {
  const store = await signedInStore();
  await store.dispatch(loadActiveCoachProduct(DEMO_PROGRAM_ID));
  store.dispatch(resetNewMessagesForActiveCoachProduct(DEMO_PROGRAM_ID));

  const program = store.getState().home.activePrograms[DEMO_PROGRAM_ID];
  expect(program?.new_chat_messages).toBe(0);
  // A Set keeps the order of insertion, so this also checks the order in which the kinds are met,
  // files before templates.
  expect([...getAddonsType(program)]).toEqual(['nutrition', 'misc', 'workout', 'test', 'image', 'task']);
});

test('a program that the member has left is not held any longer', async () => {
  const store = await signedInStore();
  await store.dispatch(loadPrograms(0));
  await store.dispatch(loadActiveCoachProduct(DEMO_PROGRAM_ID));
  // While the inventory fails, no reply can refresh the list of programs. That the program is gone
  // from it must then come from the deletion itself.
  await sandbox.rule({ path: 'inventory', status: 500, times: 9 });
  await store.dispatch(deleteProduct(DEMO_PROGRAM_ID));
  // Asks once more for the program that was left, which must not bring it back into
  // activePrograms.
  await store.dispatch(loadActiveCoachProduct(DEMO_PROGRAM_ID));
  const { activePrograms, programs, programCount } = store.getState().home;
  expect(activePrograms).toEqual({});
  expect(programs.map(({ id }) => id)).not.toContain(DEMO_PROGRAM_ID);
  // The count has to fall together with the entry, or the list would seem to have one more to
  // load.
  expect(programs).toHaveLength(programCount);
});

test('texts of two kinds that share a number are both held', async () => {
  const store = await signedInStore();
  for (const [offset, type] of ['image', 'task'].entries()) {
    const knowledge = [{ template_id: 5, name: '', image: '', seconds: 0, type }];
    // The first reply names 1 as the next offset, and the second is asked for at 1, so it is
    // appended. Its null then ends the list.
    const next_offset = offset ? null : 1;
    await sandbox.rule({ path: 'inventory/knowledge', body: { result: { knowledge, next_offset } } });
    await store.dispatch(loadKnowledge(offset));
  }
  // Both entries have template_id 5. A key made of the number alone would take the second for a
  // repeat and drop it.
  expect(store.getState().home.knowledge).toMatchObject([{ type: 'image' }, { type: 'task' }]);
});

test('lists put the newest first, and call an unknown type a sport', () => {
  const sorted = [4, 12, 8].map((template_id) => ({ template_id })).sort(sortByTemplateId);
  expect(sorted.map(({ template_id }) => template_id)).toEqual([12, 8, 4]);
  // Compared with the text for sport instead of a fixed word, so the test holds in whatever
  // language the strings are.
  expect(getTypeString('running')).toBe(getTypeString('sport'));
  expect(getTypeString('strength')).not.toBe(getTypeString('sport'));
});

/**
 * Fills the lists and one program before the fault, so that there is something a failed load could
 * wrongly wipe.
 */
const prepare = ({ dispatch }: AppStore) =>
  Promise.all([dispatch(loadHub()), dispatch(loadActiveCoachProduct(DEMO_PROGRAM_ID))]);

testFaults({
  loadHub: { path: 'v7/inventory', prepare, action: loadHub },
  loadPrograms: { path: 'inventory/product', prepare, action: () => loadPrograms(0) },
  loadWorkouts: { path: 'inventory/workout', prepare, action: () => loadWorkouts(0) },
  loadTemplates: { path: 'inventory/template', prepare, action: () => loadTemplates(0) },
  loadFiles: { path: 'inventory/file', prepare, action: () => loadFiles(0) },
  loadKnowledge: { path: 'inventory/knowledge', prepare, action: () => loadKnowledge(0) },
  loadActiveCoachProduct: { path: 'coachproduct', prepare, action: () => loadActiveCoachProduct(DEMO_PROGRAM_ID) },
  saveNewTemplate: { path: 'template/workout', readsNothing: true, action: () => saveNewTemplate({ title: 'New' }) },
  updateTemplate: { path: 'template/workout', readsNothing: true, action: () => updateTemplate(upperBody, {}) },
});
