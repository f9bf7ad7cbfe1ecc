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
    entries: /^(challenge-leaderboard|player-achievement|journal(-empty)?)$/,
    found: /under the bar/,
    because: 'A part without the page that keeps it clear of the bars.',
  },
  {
    entries: /^mission-map$/,
    found: /under the bar at the bottom/,
    because: 'The first page of a tab, and so above the tab bar. This edition has no such tab.',
  },
  {
    entries: /^kit-header-slots$/,
    found: /room twice for the bar at the top/,
    because: 'The picture below a row of gyms keeps the height that it has below the bar.',
  },
  {
    entries: /^chat$/,
    found: /wide in place of the browser's/,
    because: 'On a phone, a bubble is only as wide as its longest line.',
  },
  {
    entries: /^kit-buttons$/,
    found: /in place of the browser's/,
    because: 'A phone counts the padding around a large button into the width that it takes a share of.',
  },
];

export const isMeant = (entry: string, found: string) =>
  meant.some((one) => one.entries.test(entry) && one.found.test(found));
