/*
 * Checks which name others get to see: e-mail addresses are passed over wherever they stand, and a
 * member with nothing else is called "Member".
 */
import { setLocale } from '@/i18n/strings';
import { displayName, userNameOf } from './displayName';

test.each([
  [{ firstname: 'Kim', lastname: null, username: 'kimdahl' }, 'Kim', 'kimdahl'],
  [{ firstname: 'Kim', lastname: 'Dahl', username: 'kim@example.com' }, 'Kim Dahl', 'Kim Dahl'],
  [{ firstname: '', lastname: '', name: ' ', username: 'kimdahl' }, 'kimdahl', 'kimdahl'],
  [{ firstname: '', lastname: '', name: '', username: 'kim@example.com' }, 'Member', 'Member'],
  [{ name: 'kim@example.com' }, 'Member', 'Member'],
  [{}, '', ''],
])('%j is called %j, or %j by the user name', async (user, name, userName) => {
  // "Member" is a translated text, so the language must be set first.
  await setLocale('en');
  expect([displayName(user), userNameOf(user)]).toEqual([name, userName]);
});
