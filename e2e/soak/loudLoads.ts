/** The loads whose failure is told in an alert. Any other must fail without one. */
export const LOUD_LOADS = [
  'GET v3/feeling/:n',
  'GET v3/filtration',
  'GET v3/injury/:n',
  'GET v3/padelrank/:n',
  'GET v3/weight/:n',
  'GET v5/user/:n/profile',
];
