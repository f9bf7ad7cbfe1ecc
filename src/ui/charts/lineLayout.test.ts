/*
 * Checks the scaling, sorting and thinning of a line graph against plain numbers.
 */
import { lineLayout, valueRange } from './lineLayout';

// 80 and 81 differ by less than 8.1, a tenth of 81, so 4.05 goes on each side of their middle,
// 80.5.
test.each([
  [[80, 81], 76.45, 84.55],
  [[50, 100], 50, 100],
  [[0, 0], 0, 0],
])('the values %j are drawn from %d to %d', (values, min, max) => {
  expect(valueRange(values)).toEqual([expect.closeTo(min), expect.closeTo(max)]);
});

test('points are placed by their dates, in whatever order a frozen list holds them', () => {
  const notations = Object.freeze([
    { date: '2026-01-05', value: '100' },
    { date: '2026-01-01', value: '' },
    { date: '2026-01-02', value: 50 },
  ]);
  expect(lineLayout(notations, 240).points).toMatchObject([
    { x: 20, y: 190 },
    { x: 70, y: 100 },
    { x: 220, y: 10 },
  ]);
});

// 200,002 dated values make every 1334th count, which leaves 150. Counting starts from the end, so
// the latest is kept.
test('of too many points every nth is drawn, with the latest; without a date there is none', () => {
  const many = Array.from({ length: 200_001 }, (_, index) => ({ date: `20${10 + (index % 10)}-01-01`, value: index }));
  const { points } = lineLayout([...many, { date: '2030-01-01', value: 7 }, { date: 'soon', value: 1 }], 240);
  expect(points.length).toBeLessThanOrEqual(150);
  expect(points.at(-1)).toMatchObject({ date: '2030-01-01', value: 7 });
  expect(lineLayout([{ date: 'soon', value: 1 }], 240)).toMatchObject({ points: [], levels: [] });
});

// The range 0 to 0 has no length, and d3 then answers with the middle.
test('a lone zero stands in the middle', () => {
  expect(lineLayout([{ date: '2026-01-01', value: 0 }], 240).points).toMatchObject([{ x: 120, y: 100 }]);
});
