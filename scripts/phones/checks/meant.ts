import type { PhoneSystem } from '../installed';

// What the checks find and is meant so, each with its reason.

interface Meant {
  /** Names of tour entries, each with its phone. */
  where: RegExp;
  found: RegExp;
  /** Why it is right, or harmless. */
  because: string;
}

const meant: Meant[] = [
  {
    where: /^(kit-header(-(plain|slots))?,|pictures,|look, on android)/,
    found: /under the bar at the bottom/,
    because: 'The app has such pages in tabs only, above the tab bar.',
  },
  {
    where: /^kit-header-slots,/,
    found: /room twice for the bar at the top/,
    because: 'The picture below a row of gyms keeps the height that it has below the bar.',
  },
  {
    where: /^chat,/,
    found: /^"(Call the clinic|This is the race)[^"]*" is \d+ wide in place of the browser's/,
    because: 'On a phone, a bubble is only as wide as its longest line.',
  },
  {
    where: /^kit-buttons,/,
    found: /^"Start workout" is \d+ (wide|from the left)/,
    because: 'A phone counts the padding around a large button into the width that it takes a share of.',
  },
];

/** Leaves out what is meant, and tells what is in the list and no longer found. */
export function judge(entry: string, system: PhoneSystem, found: string[]): string[] {
  const due = meant.filter(({ where }) => where.test(`${entry}, on ${system}`));
  const isIn = (one: Meant) => found.some((text) => one.found.test(text));
  return [
    ...found.filter((text) => !due.some((one) => one.found.test(text))),
    ...due
      .filter((one) => !isIn(one))
      .map(({ because }) => `Mended, and still in the list of what is meant: ${because}`),
  ];
}
