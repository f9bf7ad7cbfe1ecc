/**
 * English day count: "1 day" from one, "5 days" from other.
 */
export const coaching = {
  x_days: { one: '{{count}} day', other: '{{count}} days' },
};
