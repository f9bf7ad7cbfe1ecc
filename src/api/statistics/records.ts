import type { Day } from '@/lib/days';
import { listOf, maybe, type Shape } from '../shape';

/** The size of one bar of a chart. */
export type Period = 'day' | 'week' | 'month' | 'year';

/** The stretch of time that a statistics page shows. */
export type Span = '7d' | '14d' | '30d' | '1m' | '3m' | '6m' | '12m' | 'custom';

export type SeriesKind = 'minutes' | 'workouts' | 'distance' | 'steps' | 'liftedweight';

export interface DatedValue {
  date: Day;
  value: number;
}

/** A value that is none would spoil the whole chart. */
export const datedValues = listOf({ date: 'text', value: 'present' } satisfies Shape<DatedValue>);

export interface Series {
  /** Oldest first, each dated by its first day. */
  periods: DatedValue[];
  total: number;
  max_period: number;
  average_period?: number;
  current_period: number;
}

interface WeeklySeries {
  /** Oldest first; `week` is the label of the bar. */
  weeks: { week: string; value: number }[];
  max_week: number;
}

type Visits = Record<'value' | 'classes' | 'gym_workouts' | 'pt_workouts', number>;

/** Check-ins at the chain's gyms. */
export interface GymVisits extends Partial<Record<'max_day' | 'max_week' | 'average_day' | 'average_week', number>> {
  days?: (Visits & { date: Day })[];
  weeks?: (Visits & { week: string })[];
  total: number;
}

export interface TrainingStats
  extends Partial<Record<'minutes' | 'workouts' | 'distance' | 'steps' | 'lifted_weight', WeeklySeries>> {
  fendra_classes?: GymVisits;
}

const weekly = maybe({ weeks: listOf('record') });

export const trainingStatsShape: Shape<TrainingStats> = {
  minutes: weekly,
  workouts: weekly,
  distance: weekly,
  steps: weekly,
  lifted_weight: weekly,
  fendra_classes: maybe({ days: maybe(listOf('record')), weeks: maybe(listOf('record')) }),
};

export interface HealthStats {
  weight?: { recent_notations: DatedValue[] };
  measures?: { id: number; name: string; current_value: number; total_change: number; unit: string }[];
  /** How the member has felt in the last days, from 0 to 10. */
  weeklyform?: { date: Day; value: number | null }[];
}

export const healthStatsShape: Shape<HealthStats> = {
  weight: maybe({ recent_notations: datedValues }),
  measures: maybe(listOf('record')),
  weeklyform: maybe(listOf({ date: 'text' })),
};

/** In kilograms. */
export interface WeightStats extends Partial<Record<'current_weight' | 'max_weight' | 'min_weight', DatedValue>> {
  /** Oldest first. */
  notations?: DatedValue[];
  unit?: string;
  change_values?: { total: number; period: number };
}

export const weightStatsShape: Shape<WeightStats> = { notations: maybe(datedValues) };

/** One test value or body measure over time, oldest first. */
export interface StatHistory {
  id: number;
  name: string;
  values: { date: Day; value: number | string }[];
}

export const statHistoryShape: Shape<StatHistory> = { id: 'id', values: datedValues };

export interface ActivityShare {
  name: string;
  /** Seconds, kilometres or a count, as asked for. */
  value: number;
  /** The service's spelling. */
  precent?: number;
}

export const activityShareShape: Shape<ActivityShare> = { name: 'text', value: 'present' };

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

export interface Measurement {
  id: number;
  date: Day;
  measures: MeasuredValue[];
}
