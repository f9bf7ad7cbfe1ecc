/** The requests of a screen whose failure is told in an alert. Any other must fail without one. */
export const LOUD = [
  // A diary entry, for its editor and for its page.
  /^GET v3\/(feeling|injury|padelrank|steps|weight)\/:n$/,
  /^GET v6\/\w+\/:n$/,
  /^GET v3\/copyrequest\/:n$/,
  /^GET v3\/filtration$/,
  /^GET v5\/user\/:n\/profile$/,
  /^GET v5\/streamitem\/:n$/,
  /^POST v5\/workout$/,
  /^GET media\/document\//,
];

/** The requests that may leave a spinner, for as long as there is a way back. */
export const SPINNING = [
  // A video waits for its host, which is asked again at each drawing.
  /^GET services\/vimeo\/videos\//,
];
