/*
 * Runs the mounted app against a sandbox whose answers can be replaced, and checks how an open
 * diary detail reacts when an entry arrives in the store. Both tests wait for the page first, then
 * set a rule for the task path and dispatch the load themselves.
 */
import { mountApp } from '@test/app';
import { sandbox } from '@test/sandbox';
import { demoEntryIds } from '../../../../sandbox/diary/demoIds';

// The page shows a run, while the answer is a task with the run's id, so the id alone cannot tell
// them apart. The rejected search waits out its timeout, which gives a wrong update time to
// appear.
test('a detail keeps its own entry when one of another kind with the same id arrives', async () => {
  const { screen, store } = await mountApp('pelno', { entry: 'diary-run' });
  const { getNotation } = await import('@/store/diary/entry/actions');
  await screen.findByText(/Crisp air/, {}, { timeout: 30_000 });

  const result = { id: demoEntryIds.run, date: '2026-03-02', comment: 'Of a task' };
  await sandbox.rule({ path: 'v6/task', status: 200, body: { result } });
  expect(await store.dispatch(getNotation(result.id, 'task'))).toBeTruthy();
  await expect(screen.findByText('Of a task')).rejects.toThrow();
  expect(screen.getByText(/Crisp air/)).toBeTruthy();
}, 120_000);

// The status "missed" must leave the entry open to being performed, so the button and the word for
// planned are both expected.
test('a task that a program calls missed can still be done', async () => {
  const { screen, store } = await mountApp('pelno', { entry: 'diary-task' });
  const { getNotation } = await import('@/store/diary/entry/actions');
  await screen.findByText('Performed', {}, { timeout: 30_000 });
  const result = { id: demoEntryIds.task, date: '2026-03-02', status: 'missed' };
  await sandbox.rule({ path: 'v6/task', status: 200, body: { result } });
  await store.dispatch(getNotation(result.id, 'task'));
  expect(await screen.findByText('Save as performed')).toBeTruthy();
  expect(screen.getByText('Planned')).toBeTruthy();
}, 120_000);
