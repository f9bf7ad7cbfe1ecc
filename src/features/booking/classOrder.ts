import type dayjs from 'dayjs';

const DAY_MS = 86_400_000;

/** The classes of a day, earliest first. What has begun comes last, so that today opens with what lies ahead. */
export function inOrder<One>(classes: readonly One[], startOf: (one: One) => dayjs.Dayjs, now: number): One[] {
  const place = (one: One) => {
    const start = startOf(one).valueOf();
    return start < now ? start + DAY_MS : start;
  };
  return [...classes].sort((one, other) => place(one) - place(other));
}
