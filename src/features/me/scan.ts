import type { InBodyScanRecord, Segment } from '@/api/diary/inBodyRecords';
import type { StatHistory } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { numberText } from '@/i18n/unitTexts';
import type { Day } from '@/lib/days';
import { clamp, numberOf } from '@/lib/numbers';

/** A scan looks the same in every edition. */
export const scanColors = { theme: brand.colors.inbody_red, rose: '#B5546A', pink: '#F9B0BE', green: '#5DC573' };

interface Range {
  value: number;
  low: number;
  high: number;
}

const limits = {
  Weight: 'Weight',
  'SMM(SkeletalMuscleMass)': 'SMM',
  'BFM(BodyFatMass)': 'BFM',
  'BMI(BodyMassIndex)': 'BMI',
  'PBF(PercentBodyFat)': 'PBF',
} as const;

export type RangedKey = keyof typeof limits;

/** A value and its normal range. Nothing when the scan lacks one of the three. */
export function rangeOf(scan: InBodyScanRecord, key: RangedKey): Range | undefined {
  const value = numberOf(scan[key]);
  const low = numberOf(scan[`LowerLimit(${limits[key]}NormalRange)`]);
  const high = numberOf(scan[`UpperLimit(${limits[key]}NormalRange)`]);
  return value === undefined || low === undefined || high === undefined ? undefined : { value, low, high };
}

type Verdict = 'under' | 'normal' | 'over';

/** The limits themselves are normal. */
export const verdictOf = ({ value, low, high }: Range): Verdict =>
  value < low ? 'under' : value > high ? 'over' : 'normal';

/** How far a bar reaches over three columns of the same width, of which the normal range fills the second. */
export const reachOf = ({ value, low, high }: Range): number =>
  clamp((1 + (value - low) / (high - low || 1)) / 3, 0, 1);

interface SegmentReading {
  verdict: Verdict;
  mass: string;
  percent: string;
}

/** The lean or the fat mass of a part of the body, in kilograms and against its reference. */
export function readSegment(scan: InBodyScanRecord, of: 'FFM' | 'BFM', segment: Segment): SegmentReading | undefined {
  const mass = scan[`${of}of${segment}`];
  const percent = scan[`${of}%of${segment}`];
  const value = numberOf(percent);
  if (value === undefined || numberOf(mass) === undefined) return undefined;
  return {
    verdict: verdictOf({ value, low: 66, high: 150 }),
    mass: `${numberText(mass)} kg`,
    percent: `${numberText(percent)} %`,
  };
}

const segments: readonly Segment[] = ['Trunk', 'LeftArm', 'RightArm', 'LeftLeg', 'RightLeg'];

export const hasSegments = (scan: InBodyScanRecord): boolean =>
  segments.some((segment) => readSegment(scan, 'FFM', segment) ?? readSegment(scan, 'BFM', segment));

/** `values` are in the order of the lines. */
export interface PastScan {
  date: Day;
  values: readonly number[];
}

/** The lines of the history. The service has an id for each value. */
export const historyLines = [
  { id: 184, name: 'home.measurements.weight_kg', color: scanColors.theme },
  { id: 185, name: 'home.measurements.smm_kg', color: scanColors.rose },
  { id: 160, name: 'home.measurements.pbf_percent', color: scanColors.pink },
] as const;

/** The scans that all three series tell of, oldest first. Nothing when a series is missing. */
export function pastScans(history: readonly StatHistory[]): PastScan[] {
  const asked = historyLines.flatMap(({ id }) => history.find((one) => Number(one.id) === id) ?? []);
  // A service that has other ids for them answers in the order in which they were asked for.
  const series = (asked.length < historyLines.length ? history.slice(0, historyLines.length) : asked).map(
    ({ values }) => new Map(values.map(({ date, value }) => [date, numberOf(value)])),
  );
  if (series.length < historyLines.length) return [];
  return [...(series[0]?.keys() ?? [])].flatMap((date) => {
    const values = series.map((one) => one.get(date)).filter((value) => value !== undefined);
    return values.length === series.length && dateText(date, 'YYYY') ? { date, values } : [];
  });
}

/**
 * The height of each line at each scan. Every line has a band of its own, the first on top, so that none cross. Half of
 * a band stays free, or a line's values would stand on the line above.
 */
export function stackedHeights(scans: readonly PastScan[]): number[][] {
  const lines = historyLines.map((_, index) => scans.map(({ values }) => values[index] ?? 0));
  const spread = (line: readonly number[]) => Math.max(...line) - Math.min(...line);
  const band = 2 * (Math.max(...lines.map(spread)) || 1);
  return lines.map((line, index) => {
    const foot = band * (lines.length - 1 - index) - Math.min(...line);
    return line.map((value) => value + foot);
  });
}
