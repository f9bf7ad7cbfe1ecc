/** The loads whose failure is told in an alert. Any other must fail without one. */
export const LOUD_LOADS = [
  // A diary entry, for its editor and for its page.
  /^GET v3\/(feeling|injury|padelrank|steps|weight)\/:n$/,
  /^GET v6\/\w+\/:n$/,
  /^GET v3\/filtration$/,
  /^GET v5\/user\/:n\/profile$/,
];
