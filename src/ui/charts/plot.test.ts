/*
 * Pins how axis texts are thinned, which bars carry a figure, how series stack and what their tips
 * say. Small layouts are built by hand and their numbers compared, without drawing anything.
 * Places count from 1 throughout, so a series made from an array adds 1 to the index.
 */
import { barPath, stackBars, withFigures } from './bars';
import { datedCurve } from './datedCurve';
import { type ChartPoint, layOut, shownTexts, tipsOf } from './plot';

// "Jan" counts as 23 wide, so two months need 25 between their middles: 20 is too little, and
// every second one shows at 40. "KW40" is 33 wide and needs 35, just more than 34.
test.each([
  [['Jan', 'Feb', 'Mar'], 40, ['Jan', 'Feb', 'Mar']],
  [['Jan', 'Feb', 'Mar', 'Apr', 'May'], 20, ['Jan', 'Mar', 'May']],
  [['2024', '', '', '2025'], 12, ['2024', '2025']],
  [['KW40', 'KW41', 'KW42', 'KW43'], 34, ['KW41', 'KW43']],
  // Many have room, and would still be a crowd.
  [['1', '', '5', '10', '', '15', '20', '25', '31'], 40, ['1', '10', '20', '31']],
])('of the texts %j, %d apart, %j show', (texts, step, shown) => {
  const marks = texts.map((text) => ({ text }));
  expect(shownTexts(marks, step).map(({ text }) => text)).toEqual(shown);
});

// A zero between two bars keeps its figure, while the zeros after the last real bar get none.
test.each([
  ['all bars, if they have room', [4, 0, 5], 20, [4, 0, 5]],
  ['the highest and the latest of many bars', [4, 6, 2, 3], 12, [6, 3]],
  ['no latest bar beside a higher one', [6, 4, 5, 4], 12, [6]],
  ['the last of the highest', [6, 4, 6, 4], 12, [6]],
  ['the last of the highest that stand side by side', [6, 6, 4, 4], 12, [6]],
  ['no months to come', [7, 8, ...Array(10).fill(0)], 20, [7, 8]],
])('figures stand above %s', (_, heights, step, figures) => {
  const [bars = []] = stackBars([heights.map((y, index) => ({ x: index + 1, y }))]);
  expect(withFigures(bars, 20, (x) => x * step).map(({ top }) => top)).toEqual(figures);
});

// Two series at one place add up to 2 + 1 = 3, but two values within one series do not: the tip
// takes the last, 81. Place 2 has no label and so no tip.
test('stacked bars stand on each other, and their place tells of them all', () => {
  const named = (x: number, y: number, name: string): ChartPoint => ({ x, y, label: () => [`Week ${x}`, name] });
  const series = [[named(1, 2, 'Classes: 2'), { x: 2, y: 0 }], [named(1, 1, 'Gym: 1')]];
  const [[classes, none] = [], [gym] = []] = stackBars(series);
  expect(classes).toMatchObject({ foot: 0, top: 2, covered: true });
  expect(gym).toMatchObject({ foot: 2, top: 3, covered: false });
  const plot = layOut({ marks: [{}, {}] }, [0, 3], 100, 100);
  expect(none && barPath(none, plot)).toBe('');
  expect(tipsOf(series)[0]?.y).toBe(3);
  expect(tipsOf([[named(1, 80, 'Morning'), named(1, 81, 'Evening')]])[0]?.y).toBe(81);
  expect(tipsOf(series).map(({ place, lines }) => [place, lines()])).toEqual([[1, ['Week 1', 'Classes: 2', 'Gym: 1']]]);
});

// 80 alone is widened to 79 to 81, and the middle between 100 and 8 is 54. No values at all count
// as 0 to 1.
test('a flat curve stands in the middle, and a chart without places has sound axes', () => {
  const plot = layOut({ marks: [] }, [80, 80], 100, 100);
  expect(plot.yOf(80)).toBe(54);
  expect(plot.xOf(1)).toBeGreaterThan(0);
  expect(layOut({ marks: [] }, [], 100, 100).yOf(0)).toBe(100);
});

// The list is frozen, so sorting it in place would throw.
test('dated values are placed by their days, in whatever order they come', () => {
  const notations = Object.freeze([
    { date: '2026-01-09', value: '81' },
    { date: 'soon', value: 3 },
    { date: '2026-01-01', value: 80 },
  ]);
  const { points, levels, marks } = datedCurve(notations);
  expect(points).toMatchObject([
    { x: 1, y: 80 },
    { x: 9, y: 81 },
  ]);
  // A small change does not look large.
  expect(levels.map(({ value }) => value)).toEqual([78, 80, 82, 84]);
  expect(marks.flatMap(({ text }) => text || [])).toEqual(['1 Jan', '3 Jan', '5 Jan', '7 Jan', '9 Jan']);
  expect(datedCurve([])).toEqual({ points: [], levels: [], marks: [] });
});
