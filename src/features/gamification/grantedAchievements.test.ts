/*
 * Checks that records and JSON give the same achievements, and that unusable replies give an empty
 * list instead of throwing.
 */
import { grantedAchievements } from './grantedAchievements';

const achievements = [{ ref_id: 1, title: 'First steps', message: 'Well done.' }];

test.each([
  [JSON.stringify({ achievements }), achievements],
  [{ achievements }, achievements],
  ['{"achievements":"none"}', []],
  ['not JSON', []],
  [undefined, []],
])('the reply %j has earned %j', (reply, expected) => expect(grantedAchievements(reply)).toEqual(expected));
