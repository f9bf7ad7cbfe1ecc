/*
 * Checks that a program's schedule and written parts, once loaded, survive both a restart and
 * failing reloads. The first store loads them from the sandbox, and a second store then has its
 * requests fail, so what it holds can only have been kept from before.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { demoProgramIds as programs } from '../../../../sandbox/coaching/demoIds';
import { loadPrograms } from '../hub/actions';
import { loadSchedule, loadWrittenParts } from './schedules';

test('a schedule comes with all its pages, and outlives a restart and a failed load', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadPrograms(0));
  await dispatch(loadSchedule(programs.strong));
  await dispatch(loadWrittenParts(programs.strong));
  const held = getState().home.schedules[programs.strong];
  expect(held?.entries?.length).toBeGreaterThan(20);
  expect(held?.written).toEqual([false, false, false, false]);

  const restarted = await startStore();
  // Set after the first store has loaded, so that only the reloads fail.
  await sandbox.rule({ path: 'diarynotation', status: 500 });
  expect(await restarted.dispatch(loadSchedule(programs.strong))).toBe(false);
  await sandbox.rule({ operation: 'GetLetter', drop: true });
  expect(await restarted.dispatch(loadWrittenParts(programs.strong))).toBe(false);
  // Compares the whole record, so neither failed load may clear or change a part of it.
  expect(restarted.getState().home.schedules[programs.strong]).toEqual(held);
});
