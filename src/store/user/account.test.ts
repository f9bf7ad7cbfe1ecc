/*
 * Checks when the training data in the phone's storage outlives a sign-out. The first table leaves
 * by deletion or by plain logout, with the member known or not. The second lets a deletion fail in
 * several ways, restarts the app, and then has the session end.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore, startStore } from '@test/store';
import { logout } from '../signIn/actions';
import { login } from '../signIn/signIn';
import { deleteAccount } from './account';
import { loadUser } from './actions';

test.each([
  { who: 'a deleted account', leave: deleteAccount, isKnown: true, leaves: false },
  { who: 'someone whose record never came', leave: logout, isKnown: false, leaves: false },
  { who: "a phone's first member, who may return", leave: logout, isKnown: true, leaves: true },
])('the last sets of $who stay on the phone: $leaves', async ({ leave, isKnown, leaves }) => {
  const { dispatch, getState } = await startStore();
  // The sign-in comes first, and then the record.
  if (!isKnown) await sandbox.rule({ path: 'user/me$', status: 500, times: 9 });
  // Not awaited yet: the sets are to be on the phone after the sign-in but before the member's
  // record has been dealt with.
  const signedIn = dispatch(login('demo@example.com', 'demo-password'));
  await eventually(() => expect(getState().auth.isLoggedIn).toBe(true));
  phone.storage.set('EXERCISE_DATA', '[{"id":"squat","data":[]}]');
  await signedIn;
  expect(getState().auth.memberId !== null).toBe(isKnown);
  // Meeting a first member erases nothing, because no earlier one is known whose data it could be.
  expect(phone.storage.has('EXERCISE_DATA')).toBe(true);

  await dispatch<unknown>(leave());
  await eventually(() => expect(phone.storage.has('EXERCISE_DATA')).toBe(leaves));
});

// Without an answer the deletion stays open, and the next sign-out erases the sets. A refusal
// closes it at once, and a user record that loads afterwards shows that the account still exists.
test.each([
  { what: 'was done, but got no answer', answer: { drop: true, afterwards: true }, isOpen: true, leaves: false },
  { what: 'never arrived, and the member went on', answer: { drop: true }, isOpen: true, goesOn: true, leaves: true },
  { what: 'was refused', answer: { status: 403, body: { status: 'error' } }, isOpen: false, leaves: true },
])('after a deletion that $what, the last sets stay on the phone: $leaves', async (row) => {
  const first = await signedInStore();
  phone.storage.set('EXERCISE_DATA', '[{"id":"squat","data":[]}]');
  await sandbox.rule({ method: 'DELETE', path: 'user/me$', ...row.answer });
  // False even where the service did delete the account, since no answer said so.
  expect(await first.dispatch(deleteAccount())).toBe(false);

  // A second store on the same phone acts as a restart, so the open deletion must have been saved.
  const { dispatch, getState } = await startStore();
  expect(getState().auth).toMatchObject({ isLoggedIn: true, isDeletionOpen: row.isOpen });
  if (row.goesOn) await dispatch(loadUser());
  // Where the account still exists, the session has to be ended by force. Where it is gone, the
  // request below is enough.
  if (row.leaves) {
    await sandbox.expireTokens();
    await sandbox.rule({ path: 'oauth/token', status: 400, body: { error: 'invalid_grant' } });
  }
  void dispatch(loadUser());
  await eventually(() => expect(getState().auth.isLoggedIn).toBe(false));
  await eventually(() => expect(phone.storage.has('EXERCISE_DATA')).toBe(row.leaves));
});
