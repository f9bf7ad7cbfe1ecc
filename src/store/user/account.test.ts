import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, startStore } from '@test/store';
import { logout } from '../signIn/actions';
import { login } from '../signIn/signIn';
import { deleteAccount } from './account';

test.each([
  { who: 'a deleted account', leave: deleteAccount, isKnown: true, leaves: false },
  { who: 'someone whose record never came', leave: logout, isKnown: false, leaves: false },
  { who: "a phone's first member, who may return", leave: logout, isKnown: true, leaves: true },
])('the last sets of $who stay on the phone: $leaves', async ({ leave, isKnown, leaves }) => {
  const { dispatch, getState } = await startStore();
  // The sign-in comes first, and then the record.
  if (!isKnown) await sandbox.rule({ path: 'user/me$', status: 500, times: 9 });
  const signedIn = dispatch(login('demo@example.com', 'demo-password'));
  await eventually(() => expect(getState().auth.isLoggedIn).toBe(true));
  phone.storage.set('EXERCISE_DATA', '[{"id":"squat","data":[]}]');
  await signedIn;
  expect(getState().auth.memberId !== null).toBe(isKnown);
  expect(phone.storage.has('EXERCISE_DATA')).toBe(true);

  await dispatch<unknown>(leave());
  await eventually(() => expect(phone.storage.has('EXERCISE_DATA')).toBe(leaves));
});
