// What the checks find and is meant so, each with its reason.

interface Meant {
  /** Names of tour entries. */
  entries: RegExp;
  found: RegExp;
  /** Why it is right, or harmless. */
  because: string;
}

const meant: Meant[] = [
  {
    entries: /^(kit-(header|front)|look$|pictures$)/,
    found: /under the bar at the bottom/,
    because: 'The app has such lists in tabs only, above the tab bar.',
  },
  {
    entries: /^challenge-leaderboard$/,
    found: /under the bar at the top/,
    because: 'A part without the page that draws it below a header.',
  },
];

export const isMeant = (entry: string, found: string) =>
  meant.some((one) => one.entries.test(entry) && one.found.test(found));
