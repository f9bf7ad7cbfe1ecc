import type { Day } from '@/lib/days';
import { listOf, maybe, number, type Shape } from '../shape';

/** The size of one bar of a chart. */
export type Period = 'day' | 'week' | 'month' | 'year';

/** The stretch of time that a statistics page shows. */
export type Span = '7d' | '14d' | '30d' | '1m' | '3m' | '6m' | '12m' | 'custom';

export type SeriesKind = 'minutes' | 'workouts' | 'distance' | 'steps' | 'liftedweight';

/** Both days belong to it. */
export interface PeriodRange {
  fromDate: Day;
  toDate: Day;
}

export interface DatedValue {
  date: Day;
  value: number;
}

/** A value that is none would spoil the whole chart. */
const datedValue = { date: 'text', value: number } satisfies Shape<DatedValue>;

/** One bar. A day has its `date`, a year its `year`, and what is between them its first day. */
export interface SeriesBucket {
  value: number;
  date?: Day;
  /** The number of a week, the name of a month. */
  period?: number | string;
  period_start_date?: Day;
  year?: number;
}

export interface Series {
  /** Oldest first. */
  periods: SeriesBucket[];
  total: number;
  max_period: number;
  average_period?: number;
  current_period: number;
}

export const seriesShape: Shape<Series> = {
  // A bar without a value still has its place.
  periods: listOf({
    value: maybe(number, 0),
    date: maybe('text'),
    period: maybe('id'),
    period_start_date: maybe('text'),
    year: maybe('id'),
  } satisfies Shape<SeriesBucket>),
  total: maybe(number, 0),
  max_period: maybe(number, 0),
  average_period: maybe(number),
  current_period: maybe(number, 0),
};

interface WeeklySeries {
  /** Oldest first. */
  weeks: { week: number | string; value: number }[];
  max_week: number;
}

type Visits = Record<'classes' | 'gym_workouts' | 'pt_workouts', number>;

/** Check-ins at the chain's gyms. */
export interface GymVisits extends Partial<Record<'max_day' | 'max_week' | 'average_day' | 'average_week', number>> {
  days?: (Visits & { date: Day })[];
  /** Some come with their sum, and maybe nothing else. */
  weeks?: (Visits & { week: number | string; value?: number })[];
  total: number;
}

export interface TrainingStats
  extends Partial<Record<'minutes' | 'workouts' | 'distance' | 'steps' | 'lifted_weight', WeeklySeries>> {
  fendra_classes?: GymVisits;
}

const weekly = maybe({ weeks: listOf({ week: 'id', value: maybe(number, 0) }) });

const visits = {
  classes: maybe(number, 0),
  gym_workouts: maybe(number, 0),
  pt_workouts: maybe(number, 0),
} satisfies Shape<Visits>;

export const trainingStatsShape: Shape<TrainingStats> = {
  minutes: weekly,
  workouts: weekly,
  distance: weekly,
  steps: weekly,
  lifted_weight: weekly,
  fendra_classes: maybe({
    days: maybe(listOf({ ...visits, date: 'text' })),
    weeks: maybe(listOf({ ...visits, week: 'id', value: maybe(number) })),
    max_day: maybe(number),
    max_week: maybe(number),
    average_day: maybe(number),
    average_week: maybe(number),
    total: maybe(number, 0),
  }),
};

/** A body measure, in centimetres. The changes are since the one before and since the first. */
export interface MeasureSummary {
  id: number;
  name: string;
  date: Day;
  /** None where the member has never measured it. */
  current_value: number | null;
  current_change: number;
  total_change: number;
  unit: string;
}

export interface HealthStats {
  weight?: { recent_notations: DatedValue[] };
  measures?: MeasureSummary[];
  /** How the member has felt in the last days, from 0 to 10. */
  weeklyform?: { date: Day; value: number | null }[];
}

export const healthStatsShape: Shape<HealthStats> = {
  weight: maybe({ recent_notations: listOf(datedValue) }),
  measures: maybe(
    listOf({
      name: 'text',
      date: maybe('text'),
      current_value: maybe(number, null),
      current_change: maybe(number, 0),
      total_change: maybe(number, 0),
    } satisfies Shape<MeasureSummary>),
  ),
  weeklyform: maybe(listOf({ date: 'text', value: maybe(number, null) })),
};

/** An entry of the diary. */
export interface Weighing extends DatedValue {
  id: number;
  notation_type: string;
  /** Since the weighing before. */
  last_change?: number;
}

/** In kilograms. */
export interface WeightStats
  extends Partial<Record<'current_weight' | 'max_weight' | 'min_weight', Pick<DatedValue, 'value'>>> {
  /** Oldest first. */
  notations?: Weighing[];
  unit?: string;
  change_values?: { total?: number; period?: number };
}

const weight = maybe({ value: number });

export const weightStatsShape: Shape<WeightStats> = {
  notations: maybe(listOf({ ...datedValue, last_change: maybe(number) } satisfies Shape<Weighing>)),
  change_values: maybe({ total: maybe(number), period: maybe(number) }),
  current_weight: weight,
  max_weight: weight,
  min_weight: weight,
};

/** Entries of the diary, of which the statistics read only this. */
export interface FeelingPage {
  diarynotations: { data: DatedValue }[];
  next_start?: number | null;
}

export const feelingPageShape: Shape<FeelingPage> = {
  diarynotations: listOf({ data: datedValue }),
  next_start: maybe(number, null),
};

/** One test value or body measure over time, oldest first. */
export interface StatHistory {
  id: number;
  name: string;
  values: { date: Day; value: number | string }[];
}

export const statHistoryShape: Shape<StatHistory> = { id: 'id', values: listOf({ date: 'text', value: 'present' }) };

export interface ActivityShare {
  name: string;
  /** Seconds, kilometres or a count, as asked for. */
  value: number;
  /** The service's spelling. */
  precent?: number;
}

export const activityShareShape: Shape<ActivityShare> = { name: 'text', value: number, precent: maybe(number) };

export interface MeasurePoint {
  id: number;
  name: string;
}

export interface MeasuredValue {
  measure_id: number;
  /** In centimetres. */
  value: number;
  comment?: string;
}

/** As it comes for an edit. The diary's entry has the day for certain. */
export interface StoredMeasurement {
  date?: Day;
  measures: MeasuredValue[];
}
