/*
 * Checks which activities a choice begins with, and how a toggle moves one between the two lists.
 * Strength has no id here and so goes by 's'.
 */
import type { ActivityType } from '@/api/logging/catalogueRecords';
import { idOf, startChoice, toggleActivity } from './activityChoice';

const running: ActivityType = { id: 1, name: 'Running', type: 'cardio', icon_id: 1 };
const strength: ActivityType = { name: 'Strength', type: 'strength', icon_id: 2 };
const yoga: ActivityType = { id: 12, name: 'Yoga', type: 'class', icon_id: 3 };
const types = [running, strength, yoga];
/** The service could not tell it from strength training. */
const chess: ActivityType = { name: 'Chess', type: 'sport', icon_id: 4 };

// In the second row 99 matches nothing, and the order follows the catalogue, not the keys. In the
// third, yoga comes first by its id and running after it by name. Chess is dropped in every row,
// so the lengths are counted from `types`, which lacks it.
test.each([
  [{}, [], []],
  [{ 12: true, s: true, 99: true }, [], ['s', 12]],
  [{ 12: [] }, ['Running', 'Yoga', 'Chess'], [12, 1]],
])('a choice of %j and the names %j begins with %j', (activities, names, expected) => {
  const { added, selectable } = startChoice([...types, chess], activities, names);
  expect(added.map(idOf)).toEqual(expected);
  expect(selectable).toHaveLength(types.length - expected.length);
});

test('an activity is added at the end, and taken out to the top of the others', () => {
  const choice = toggleActivity(startChoice(types, { 1: true }), yoga);
  expect(choice).toEqual({ added: [running, yoga], selectable: [strength] });
  expect(toggleActivity(choice, running)).toEqual({ added: [yoga], selectable: [running, strength] });
});
