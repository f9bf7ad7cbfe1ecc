/*
 * Checks that onboarding saves personal data and a first weight as one step, though they travel in
 * separate requests. Retries are the main concern: after a failure, a lost answer or a restart,
 * the day must still end with a single weighing. The last test covers the answers kept in the
 * store until logout.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore, startStore } from '@test/store';
import { WeightService } from '@/api/diary/noteServices';
import { getWeight } from '../me/measurements/actions';
import { logout } from '../signIn/actions';
import { load } from '../work';
import { postFiltrations, setUserInput, updateUserPreferences } from './actions';

test('personal data counts as saved only when both halves are, and a retry adds no second weight', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  const values = { length: 180, birth_date: null, weight: '72.5' };
  // Only the preferences fail, so the first try stores the weight yet reports false.
  await sandbox.rule({ path: 'preferences', status: 500 });

  expect(await dispatch(updateUserPreferences(values))).toBe(false);
  expect(phone.alerts).toHaveLength(1);

  expect(await dispatch(updateUserPreferences(values))).toBe(true);
  // One weight request over both tries: the second finds 72.5 already held for today and sends
  // nothing.
  expect(await sandbox.requests('v3/weight')).toMatchObject([{ form: { value: '72.5' } }]);
  // Index 1 is the retry. The weight is split off beforehand and the null birth date is left out,
  // so only the length remains.
  expect((await sandbox.requests('preferences'))[1]?.form.preferences).toBe('[{"key":"length","value":180}]');
  expect(getState().home.user.preferences.length).toBe(180);
});

test('a weight is corrected by the next try, after a lost answer and after a restart', async () => {
  const { dispatch } = await signedInStore('new@example.com');
  await sandbox.rule({ method: 'POST', path: 'v3/weight', drop: true, afterwards: true });
  expect(await dispatch(updateUserPreferences({ weight: '72.5' }))).toBe(false);
  // The service has stored 72.5 although the app never heard so; this try must correct that entry,
  // not add another.
  expect(await dispatch(updateUserPreferences({ weight: '73.5' }))).toBe(true);

  const restarted = await startStore();
  // The new store has no weight from onboarding, so the diary's has to be loaded for the next save
  // to find its id.
  await restarted.dispatch(getWeight());
  expect(await restarted.dispatch(updateUserPreferences({ weight: '74.5' }))).toBe(true);
  const weighings = await restarted.dispatch(load({ request: WeightService.load() }));
  // The array must match in length too, so this also proves that three tries left one weighing.
  expect(weighings?.weight_notations).toMatchObject([{ value: 74.5 }]);
});

test('the answers are posted, and do not outlive the account', async () => {
  const { dispatch, getState } = await signedInStore();
  dispatch(setUserInput('locations', ['at_gym']));
  dispatch(setUserInput('interests', []));
  expect(await dispatch(postFiltrations({ objectives: [], interests: [41] }))).toBe(true);
  expect(getState().onboarding.userInput).toMatchObject({ locations: ['at_gym'] });
  await dispatch(logout());
  expect(getState().onboarding.userInput).toEqual({});
});
