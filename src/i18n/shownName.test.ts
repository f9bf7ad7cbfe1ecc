/*
 * Checks that names the app gave are translated for a Finn, while a member's own wording stays.
 */
import { shownName } from './shownName';
import { setLocale } from './strings';

// "Block and tackle" shows that "Block" must be followed by digits alone to count as an app name.
test.each([
  ['Block 12', 'Osio 12'],
  ['Block and tackle', 'Block and tackle'],
  ['Strength training', 'Voimaharjoittelu'],
  [null, ''],
])('a Finn reads %j as %j', async (stored, shown) => {
  await setLocale('fi');
  expect(shownName(stored)).toBe(shown);
});
