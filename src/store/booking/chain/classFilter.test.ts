/*
 * Checks how class choices add up, how they are kept as a member attribute and read back after the
 * next sign-in, and what wins when a load and a choice overlap. The last two tests set the
 * attribute's reply before they load it.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { setPersonalPreferences } from '../../gym/actions';
import { logout } from '../../signIn/actions';
import { noFilter } from '../classFilter';
import { chooseClasses, keepClassFilter, loadFiltersFromAttrs, selectClassFilter } from './classFilter';

const nora = { id: 'Nora Falk', name: 'Nora Falk' };

test('the kept filter comes back after a sign-out, and costs the member no unsaved answers', async () => {
  const { dispatch, getState } = await signedInStore();
  dispatch(setPersonalPreferences(0, 'WHAT', 2));
  // 101 is chosen twice but held once, and 204 is taken out again below, which leaves the ['101']
  // expected at the end.
  for (const gym of ['101', '204', '101']) dispatch(chooseClasses('gym', gym, true));
  dispatch(chooseClasses('gym', '204', false));
  dispatch(chooseClasses('instructor', nora, true));
  await dispatch(keepClassFilter(noFilter));
  expect(Object.keys(getState().fendraPersistent.personalPreferences)).toHaveLength(1);

  await dispatch(logout());
  expect(selectClassFilter(getState())).toEqual(noFilter);
  const next = await signedInStore();
  await next.dispatch(loadFiltersFromAttrs());
  expect(selectClassFilter(next.getState())).toEqual({ gym: ['101'], workoutType: [], instructor: [nora] });
});

// In the second row the number 204 is dropped while "101" stays, and a text where a list belongs
// gives an empty list.
test.each([
  ['not JSON', noFilter],
  ['{"gym":[204,"101"],"workoutType":"Yoga"}', { ...noFilter, gym: ['101'] }],
])('of the kept filter %j it takes what can be read', async (attribute_value, filter) => {
  const { dispatch, getState } = await signedInStore();
  await sandbox.rule({ path: 'user/attribute', body: { result: { attribute_value } } });
  await dispatch(loadFiltersFromAttrs());
  expect(getState().fendraPersistent.classFilter).toEqual(filter);
});

// The choice is made before the load is awaited, so the load finds a filter in the state and drops
// 307 instead of merging it.
test('what the member chooses while the kept filter loads stands', async () => {
  const { dispatch, getState } = await signedInStore();
  await sandbox.rule({ path: 'user/attribute', body: { result: { attribute_value: '{"gym":["307"]}' } } });
  const loading = dispatch(loadFiltersFromAttrs());
  dispatch(chooseClasses('workoutType', 'HIIT 30', true));
  await loading;
  expect(selectClassFilter(getState())).toEqual({ ...noFilter, workoutType: ['HIIT 30'] });
});
