/*
 * Pins down block headings and workout figures by comparing whole arrays, so that order and
 * left-out entries count as well as wording.
 */
import type { LapData, WorkoutOrderItem } from '@/api/workouts/records';
import type { Figure } from '@/ui/layout/StatsCard';
import { blockHeadings, cardiogymValues, recordedValues } from './workoutPage';

const texts = (figures: Figure[]) => figures.map(({ title, value }) => `${title}: ${value}`);

test('timed and untitled blocks are numbered in order, and a titled block of rounds takes no number', () => {
  const block = (data: Partial<LapData>): WorkoutOrderItem => ({ type: 'lap', data: { lap_order: [], ...data } });
  const order: WorkoutOrderItem[] = [
    block({ duration: 60, title: 'Sprint' }),
    { type: 'rest', data: {} },
    block({ title: 'Legs' }),
    block({}),
  ];
  expect(blockHeadings(order)).toEqual(['Block 1', undefined, 'Legs', 'Block 2']);
});

// 3000 seconds over 10 km are 300 for a kilometre, hence 05:00. Without a distance there is no
// pace, and a zero kcal is dropped.
test.each([
  [{ distance: 10, duration: 3000 }, ['10 km', '05:00 min/km']],
  [{ distance: 10 }, ['10 km']],
  [{ duration: 3000, kcal: 0, pulse_average: 140 }, ['140 bpm']],
])('a workout with %j shows %j', (workout, values) => {
  expect(recordedValues(workout, 'km').map(({ value }) => value)).toEqual(values);
});

// 30 minutes are 1800 seconds: over 5 km that is 360 for a kilometre, or 06:00, and 5 / 1800 *
// 3600 gives 10 km/h. Level 0 is shown, a missing level becomes a dash.
test.each([
  [{ level: 3, kcal: 90 }, ['Level: 3']],
  [{ distance: 10, distance_unit: 'miles' }, ['Distance: 6.2 miles', 'Level: -']],
  [
    { distance: 5, distance_unit: 'km', duration: 30, duration_unit: 'minutes', level: 0 },
    ['Distance: 5 km', 'Pace: 06:00 min/km', 'Level: 0', 'Speed: 10 km/h'],
  ],
])('a machine with %j shows %j', (row, values) => {
  expect(texts(cardiogymValues({ activity: 'Rowing', ...row }))).toEqual(values);
});
