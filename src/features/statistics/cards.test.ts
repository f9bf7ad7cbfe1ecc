/*
 * Checks what the statistics cards are given: which cards a member sees, the numbers and names of
 * their small charts, and the texts of test results. The helpers are called directly with plain
 * records, without a store or a screen; the one state they share is the app's language, which a
 * single test changes and puts back.
 */
import { setLocale } from '@/i18n/strings';
import type { StatisticsCardList } from '@/resources/__base/config';
import { getAreaChartData, getPolarData, getStepsChartData, getWeekChartData } from './cardData';
import { cardListOf } from './cardList';
import { measureOf } from './measures';
import { testFigures, valueName } from './testFigures';

const edition: StatisticsCardList = { items: ['steps', 'form'], hidden: ['weight'] };

// A value without an `items` array gives the edition's own list, but an empty array is a choice
// and hides all its cards. In the last row the repeated "steps", the 7 and the null drop out. The
// text in `hidden` is not read as a list; "form" is there because the edition offers it and the
// member's list lacks it.
test.each<[string, object | string | null, StatisticsCardList]>([
  ['no list', null, edition],
  ['a text that was no list', 'oops', edition],
  [
    'a list of the same length that lacks a card',
    { items: ['tests', 'steps'], hidden: ['form'] },
    {
      items: ['tests', 'steps'],
      hidden: ['form', 'weight'],
    },
  ],
  ['a list without a hidden part', { items: [] }, { items: [], hidden: ['steps', 'form', 'weight'] }],
  [
    'odd entries',
    { items: ['steps', 7, null, 'steps'], hidden: 'form' },
    { items: ['steps'], hidden: ['form', 'weight'] },
  ],
])('%s gives the cards that it should', (_, own, list) => {
  expect(cardListOf(own as StatisticsCardList, edition)).toEqual(list);
});

test('an edition without cards leaves them all to the member', () => {
  const { items, hidden } = cardListOf(null, null);
  expect(items).toEqual([]);
  expect(hidden).toContain('steps');
});

// Four weeks of 60 make 240, and over six weeks that is 40, so missing weeks count as zero.
test('the averages of the cards are over six weeks and seven days', () => {
  const week = { week: '19_2024', value: 60 };
  expect(getWeekChartData([week, week, week, week])).toMatchObject({
    average: 40,
    marks: [{ text: 'w.19' }, {}, {}, {}],
  });
  // Of eight days the first is cut off, which leaves 2000 to 8000: 35000 over seven days is 5000.
  // The bars start on Thursday 2 May, hence the letters.
  const days = Array.from({ length: 8 }, (_, index) => ({ date: `2024-05-0${index + 1}`, value: 1000 * (index + 1) }));
  const { average, points, marks, names } = getStepsChartData(days);
  expect([average, points[0]?.y, marks.map(({ text }) => text).join('')]).toEqual([5000, 2000, 'TFSSMTW']);
  expect(names[0]).toBe('Thursday');
});

// Six months before 15 May is 15 November, so the weighing of October is left out. The first that
// remains stands at 1, and the one 61 days later at 62. The change is taken in pounds, 176.4 less
// 180.8, and rounded to one decimal.
test('the weight card shows six months, placed by their days, and their change', () => {
  const weighings = [
    { date: '2023-10-01', value: 85 },
    { date: '2024-03-01', value: 82 },
    { date: '2024-05-01', value: 80 },
  ];
  const { points, change } = getAreaChartData(weighings, measureOf('weight', { weight: 'lbs' }), '2024-05-15');
  expect(points).toEqual([
    { x: 1, y: 180.8 },
    { x: 62, y: 176.4 },
  ]);
  expect(change).toBe(-4.4);
});

// With fewer than three activities there are as many colours as slices; beyond three the rest are
// cut off.
test.each([1, 3, 4, 12])('of %d activities, the first three have colours of their own', (count) => {
  const slices = getPolarData(Array.from({ length: count }, (_, index) => ({ name: String(index), value: 1 })));
  expect(new Set(slices.map(({ color }) => color)).size).toBe(Math.min(count, 3));
});

test('a Finn reads the name of an activity that the app itself stores in English', async () => {
  await setLocale('fi');
  const names = getPolarData([
    { name: 'Strength training', value: 2 },
    { name: 'Padel', value: 1 },
  ]).map(({ name }) => name);
  // The language is put back before the check, so that a failure here does not leave Finnish to
  // later tests. The names were already read into texts above.
  await setLocale('en');
  expect(names).toEqual(['Voimaharjoittelu', 'Padel']);
});

// The leading part goes from "Strength-Push-ups", but the hyphen of "Push-ups" itself must not be
// taken for one. Halves round upwards, so 2.5 reads +3 and -2.5 reads -2. A change that arrives as
// the text "0" gets no sign.
test.each([
  ['Strength-Push-ups', 2.5, 'Push-ups', '+3 kg'],
  ['Push-ups', 2, 'Push-ups', '+2 kg'],
  ['Grip', -2.5, 'Grip', '-2 kg'],
  ['Grip', '0', 'Grip', '0 kg'],
])('the value "%s" with the change %j reads "%s" and "%s"', (name, change, shown, text) => {
  expect(valueName(name)).toBe(shown);
  const [, changed] = testFigures({ id: 1, name, type: 'value', value: 12, unit: 'kg', change: change as number });
  expect(changed?.text).toBe(text);
});
