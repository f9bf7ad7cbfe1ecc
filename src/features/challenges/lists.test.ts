/*
 * Checks where the invitation lands among challenges, and what company cards say about position
 * and time. Lists are written as short strings, and days are counted from today, so the cases hold
 * on whatever day they run.
 */
import type { ChallengeEntry } from '@/api/challenges/records';
import { addDays, today } from '@/lib/days';
import { infoText, topInfoText } from './components/cards/companyTexts';
import { TEASER, withTeaser } from './listRows';

test.each([
  ['', ''],
  ['a', 'a+'],
  ['ab', 'ab+'],
  ['abcde', 'abc+de'],
  ['C', '+'],
  ['aCbcd', 'ab+cd'],
])('of %j the list shows %j: capitals are companies, + invites to create one', (given, shown) => {
  // Each letter becomes one challenge. In "aCbcd" the first three are a, C and b; the company
  // drops out but has used up a place, so the invitation follows b: "ab+cd".
  const challenges = [...given].map(
    (title) => ({ title, type: title === 'C' ? 'company_challenge' : 'goal' }) as ChallengeEntry,
  );
  expect(withTeaser(challenges).map((row) => (row === TEASER ? '+' : row.title))).toEqual([...shown]);
});

test.each<[startsIn: number, challenge: Partial<ChallengeEntry>, info: string, counter: string]>([
  [0, { status: 'active', participants: 12 }, 'Your position: 12 of 12', '1 of 28 days'],
  [-9, { status: 'active', participants: 12, result: { position: 3 } }, 'Your position: 3 of 12', '10 of 28 days'],
  [-40, { status: 'ended', participants: 12, result: { position: 3 } }, 'Your position: 3 of 12', ''],
  [0, { status: 'pending' }, 'Starts tomorrow', ''],
  [3, { status: 'pending' }, 'Starts in 3 days', ''],
])('a company card %i days from the start, as %j, reads %j', (startsIn, challenge, info, counter) => {
  const start = addDays(today(), startsIn);
  // Both ends count, so 27 days after the start make 28 days, and a start 9 days ago makes today
  // the 10th.
  const entry = { id: 1, title: '', period: { start_date: start, end_date: addDays(start, 27) }, ...challenge };
  expect([infoText(entry, today()).replaceAll('\u00a0', ' '), topInfoText(entry, today())]).toEqual([info, counter]);
});
