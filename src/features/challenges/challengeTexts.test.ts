/*
 * Checks the texts that describe a challenge's progress, with periods set relative to today so
 * that the expected day numbers hold on whatever day the tests run. Each status is tried for a
 * participant and for an outsider.
 */
import type { ChallengeRecord } from '@/api/challenges/records';
import { addDays, today } from '@/lib/days';
import { choiceRule, dayCounter, statusLine } from './challengeTexts';

/**
 * The period runs from 3 days ago to 24 days ahead. With both ends counted that is 28 days, and
 * today is the fourth.
 */
const challenge = (changes: Partial<ChallengeRecord>): ChallengeRecord => ({
  id: 1,
  title: 'Stairs',
  description: '',
  rules: [],
  team_count: 0,
  section_count: 0,
  results: { data: [] },
  period: { start_date: addDays(today(), -3), end_date: addDays(today(), 24) },
  participant_info: { participating: true, join_params: [], match_activities: [] },
  ...changes,
});

const fixed = challenge({}).period;
const next = { start_date: addDays(today(), 2), end_date: addDays(today(), 9) };

test.each<[ChallengeRecord['status'], ChallengeRecord['period'], string, string]>([
  ['pending', next, 'Starts in 2 days', ''],
  ['active', fixed, '4 of 28 days', '4 of 28 days'],
  ['active', { ...fixed, type: 'ongoing' }, 'Day 4', '4 of 28 days'],
  ['ended', fixed, 'Challenge ended', ''],
  ['completed', fixed, 'Goal achieved', ''],
  ['failed', fixed, 'Goal not achieved', ''],
  [undefined, fixed, '', ''],
])('a participant of one that is %s, %j, reads %j', (status, period, line, counter) => {
  const record = challenge({ status, period });
  expect([statusLine(record, today()), dayCounter(record, today())]).toEqual([line, counter]);
  // Not taking part empties the status line but leaves the counter, which looks at the status
  // alone.
  const outsider = { ...record, participant_info: { ...record.participant_info, participating: false } };
  expect([statusLine(outsider, today()), dayCounter(outsider, today())]).toEqual(['', counter]);
});

// Three rules are still too few; from four on, the one at index 2 is taken.
test('only the third of more than three rules explains the choice of activities', () => {
  expect(choiceRule(challenge({ rules: ['1', '2', '3'] }))).toBe('');
  expect(choiceRule(challenge({ rules: ['1', '2', '3', '4'] }))).toBe('3');
});
