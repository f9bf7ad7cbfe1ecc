/*
 * Decodes ways of three, one and no places; after the first, each place is stored as a difference.
 */
import { decodePath } from './places';

test.each([
  [
    '_p~iF~ps|U_ulLnnqC_mqNvxq`@',
    [
      [38.5, -120.2],
      [40.7, -120.95],
      [43.252, -126.453],
    ],
  ],
  ['_p~iF~ps|U_ulL', [[38.5, -120.2]]],
  ['', []],
])('the way %j has %j', (path, expected) => {
  expect(decodePath(path).map(({ latitude, longitude }) => [latitude, longitude])).toEqual(expected);
});
