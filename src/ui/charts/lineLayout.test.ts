import { lineLayout, valueRange } from './lineLayout';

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

test('a lone zero stands in the middle', () => {
  expect(lineLayout([{ date: '2026-01-01', value: 0 }], 240).points).toMatchObject([{ x: 120, y: 100 }]);
});
