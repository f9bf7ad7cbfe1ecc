/*
 * Checks the rounding of shown values, that a shown value survives being saved and shown again,
 * and the pace at its edges.
 */
import {
  getDistanceInKilometers,
  getDistanceInLocalUnit,
  getMeasurementInCm,
  getMeasurementInLocalUnit,
  getPaceInLocalUnit,
  getWeightInKg,
  getWeightInLocalUnit,
} from './units';

test.each([
  [10, 'miles', 6.2, getDistanceInLocalUnit, getDistanceInKilometers],
  [80, 'lbs', 176.4, getWeightInLocalUnit, getWeightInKg],
  [80, 'stones', 12.6, getWeightInLocalUnit, getWeightInKg],
  [80.04, 'kg', 80, getWeightInLocalUnit, getWeightInKg],
  [100, 'inch', 39.4, getMeasurementInLocalUnit, getMeasurementInCm],
  [80.456, 'cm', 80.46, getMeasurementInLocalUnit, getMeasurementInCm],
  [80.456, '', 80.5, getMeasurementInLocalUnit, getMeasurementInCm],
])('%d in %j shows as %d, and shows the same once saved again', (kept, unit, shown, show, keep) => {
  expect(show(kept, unit)).toBe(shown);
  expect(show(keep(shown, unit), unit)).toBe(shown);
});

// The pace divides by the rounded distance: 5 km show as 3.1 miles, and 1500 / 3.1 rounds to 484
// s, or 08:04. At 0.04 km that distance is 0, hence no pace.
test.each([
  [5, 1500, 'miles', '08:04'],
  [21.0975, 7200, 'km', '05:41'],
  [1, 7500, 'km', '125:00'],
  [5, 1499, 'km', '05:00'],
  [0.04, 60, 'km', ''],
])('the pace of %d km in %d s, in %s, is %s', (km, seconds, unit, pace) =>
  expect(getPaceInLocalUnit(km, seconds, unit)).toBe(pace),
);
