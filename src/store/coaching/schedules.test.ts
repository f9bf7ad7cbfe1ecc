/*
 * Follows a program's schedule and its letter's written parts into the store, through failing
 * replies and across a restart.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { demoProgramIds as programs } from '../../../sandbox/coaching/demoIds';
import { loadPrograms } from '../workouts/hub/actions';
import { loadSchedule, loadWrittenParts } from './schedules';

test('a schedule comes with all its pages, and outlives a restart and a failed load', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadPrograms(0));
  await dispatch(loadSchedule(programs.strong));
  await dispatch(loadWrittenParts(programs.strong));
  const held = getState().home.schedules[programs.strong];
  expect(held?.entries?.length).toBeGreaterThan(20);
  // Four times false means that a letter came with no part written; without a letter the list
  // would be empty.
  expect(held?.written).toEqual([false, false, false, false]);

  const restarted = await startStore();
  await sandbox.rule({ path: 'diarynotation', status: 500 });
  // One failed page makes the whole load give up before it stores anything, so the entries from
  // before the restart stay.
  expect(await restarted.dispatch(loadSchedule(programs.strong))).toBe(false);
  await sandbox.rule({ operation: 'GetLetter', drop: true });
  expect(await restarted.dispatch(loadWrittenParts(programs.strong))).toBe(false);
  expect(restarted.getState().home.schedules[programs.strong]).toEqual(held);
});

test('a schedule that is too long for the device is not saved in part', async () => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(loadPrograms(0));
  const entry = { type: 'task', data: { id: 1, date: '2026-12-17' } };
  await sandbox.rule({ path: 'diarynotation', body: { result: { diarynotations: Array(201).fill(entry) } } });
  await dispatch(loadSchedule(programs.strong));
  // All 201 stay though they share an id, since a page is compared with the pages before it, not
  // with itself.
  expect(getState().home.schedules[programs.strong]?.entries).toHaveLength(201);
  const { programs: held, schedules } = (await startStore()).getState().home;
  // The programs come back after the restart but the schedule does not, though the running store
  // held it in full.
  expect([held, schedules]).toEqual([getState().home.programs, {}]);
});
