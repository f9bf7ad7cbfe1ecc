import type { Reading } from '../measure';

const RUNS = 7;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export const ratio = (value: number, base: number, unit: string): Reading => ({
  value: value / base,
  detail: `${Math.round(value)} against ${Math.round(base)} ${unit}`,
});

type Timed = () => Promise<number>;

/** Runs the two in turn, so that a busy moment of the machine slows both. The first round only warms up. */
export async function compareTimes(subject: Timed, base: Timed): Promise<Reading> {
  const rounds: [subject: number, base: number][] = [];
  for (let round = 0; round <= RUNS; round++) rounds.push([await subject(), await base()]);
  const counted = rounds.slice(1);
  return ratio(median(counted.map(([time]) => time)), median(counted.map(([, time]) => time)), 'ms');
}
