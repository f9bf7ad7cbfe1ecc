/*
 * Runs the Torvane thunks against a signed-in store and the sandbox service: first an entry with
 * pictures, then the catalogue. The entry's id is known only from the path of an upload, and the
 * edit that follows depends on it.
 */
import { pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { CLEAR_STATE, LOGOUT } from '../../resets';
import { getActivity_nostate, getActivityTypes, saveActivity } from './actions';
import { TORVANE_CLEAR_ACTIVITIES } from './reducer';

const PICTURE = 'data:image/jpeg;base64,/9j/a+b';
const date = '2026-03-05';
const record = {
  activity_id: 2,
  comment: 'Tea & quiet',
  duration: 600,
  quantity: 1,
  feeling: 5,
  engagement: 'low',
  date,
} as const;

test('a picture that fails leaves the entry and the other pictures saved; an edit removes one', async () => {
  const { dispatch, getState } = await signedInStore();
  await sandbox.rule({ path: 'upload', status: 500 });
  const saving = dispatch(saveActivity(record, [PICTURE, PICTURE, PICTURE]));
  await eventually(() => pressAlertButton('Cancel'));
  // The entry's own save decides this result; each picture goes through a separate save whose
  // outcome `uploadEach` ignores.
  expect(await saving).toBe(true);
  await eventually(() => expect(getState().training.calendarNotations[date]).toBeDefined());

  const [upload] = await sandbox.requests('upload');
  const id = Number(upload?.path.split('/').at(-2));
  const [first, second] = (await dispatch(getActivity_nostate(id)))?.images ?? [];
  await dispatch(saveActivity({ ...record, id }, [], [first?.id ?? 0]));
  // An array must match in full here, so this also proves that just two of the three pictures were
  // stored.
  expect(await dispatch(getActivity_nostate(id))).toMatchObject({ ...record, images: [second] });
});

test.each([LOGOUT, TORVANE_CLEAR_ACTIVITIES])('the catalogue outlives a failed load, but not %s', async (reset) => {
  const { dispatch, getState } = await signedInStore();
  await dispatch(getActivityTypes());
  // A reply without categories counts as a failed load, so nothing is dispatched and the four
  // loaded before stay.
  await sandbox.rule({ path: 'torvaneapp/activity', body: { status: 'ok' } });
  expect(await dispatch(getActivityTypes())).toBe(false);
  dispatch(CLEAR_STATE());
  expect(getState().torvane.activityTypes.categories).toHaveLength(4);
  dispatch(reset());
  expect(getState().torvane.activityTypes.categories).toEqual([]);
});
