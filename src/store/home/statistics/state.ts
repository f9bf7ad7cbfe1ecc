import type { FeelingData, NotationRecord } from '@/api/diary/records';
import type {
  ActivityShare,
  DatedValue,
  GymVisits,
  HealthStats,
  Period,
  Series,
  Span,
  StatHistory,
  TrainingStats,
  WeightStats,
} from '@/api/statistics/records';

/** Where a series goes that was loaded without a span. */
export const NO_SPAN = 'none';

type BySpan<Value> = Partial<Record<Span, Value>>;
type Marked<Value> = Value & { failed: false };
type Bucket<Value> = Marked<Partial<Record<Span | typeof NO_SPAN, Marked<Value>>>>;
type ByPeriod<Value> = Partial<Record<Period, Bucket<Value>>>;

export type Breakdown = Partial<Record<'minutes' | 'kilometers' | 'workouts' | 'gym', ActivityShare[]>>;
/** What was loaded without a span, and beside it what was loaded for each span. */
type Breakdowns = Breakdown & BySpan<Breakdown>;

const empty = { failed: false } as const;
const noSeries: ByPeriod<Series> = { day: empty, week: empty, month: empty, year: empty };
const noneYet = { '30d': 0, '14d': 0, '1m': 0, '3m': 0, '6m': 0, '12m': 0, custom: 0 } as const;

const series = {
  exerciseMinutesOverTime: noSeries,
  workoutsOverTime: noSeries,
  distanceOverTime: noSeries,
  stepsOverTime: noSeries,
  liftedWeightOverTime: noSeries,
};

export type SeriesName = keyof typeof series;

/** What is stored whole. */
export const summaries = {
  trainingStats: {} as TrainingStats,
  healthStats: {} as HealthStats,
  weightStats: {} as WeightStats,
  statHistory: [] as StatHistory[],
  singleStatHistory: null as StatHistory | null,
  topActivitiesFilter: 'minutes' as keyof Breakdown,
};

/** What is stored span by span. The last three hold the last value up to a span, or 0. */
export const spanFigures = {
  statisticWeight: empty as Marked<BySpan<Marked<WeightStats>>>,
  statisticForm: empty as Marked<BySpan<NotationRecord<'feeling'>[]>>,
  lastWeightMeasurement: noneYet as BySpan<DatedValue | 0>,
  lastLiftedWeightMeasurement: noneYet as BySpan<number>,
  lastFormMeasurement: noneYet as BySpan<FeelingData | 0>,
};

export const initialStatisticsState = {
  ...series,
  ...summaries,
  ...spanFigures,
  fendraClassesOverTime: { day: empty, week: empty, month: empty } as ByPeriod<GymVisits>,
  exercisePerActivity: { minutes: [], kilometers: [], workouts: [] } as Breakdowns,
  learningExercisePerActivity: { minutes: [], workouts: [] } as Breakdowns,
};
