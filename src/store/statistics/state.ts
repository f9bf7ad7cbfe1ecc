import type {
  ActivityShare,
  DatedValue,
  GymVisits,
  HealthStats,
  Period,
  PeriodRange,
  Series,
  Span,
  StatHistory,
  TrainingStats,
  Weighing,
  WeightStats,
} from '@/api/statistics/records';

/** Where a series goes that was loaded without a span. */
export const NO_SPAN = 'none';

/** A span has one place, whichever days it was last moved to. So what is there keeps the days that it came for. */
export type Dated<Value> = Value & Partial<PeriodRange>;

type BySpan<Value> = Partial<Record<Span, Dated<Value>>>;
type ByPeriod<Value> = Partial<Record<Period, Partial<Record<Span | typeof NO_SPAN, Dated<Value>>>>>;

export type Breakdown = Partial<Record<'minutes' | 'kilometers' | 'workouts' | 'gym', ActivityShare[]>>;
/** The last four weeks are the overview's, the last eight the Me page's, and the spans the details'. */
export type BreakdownPlace = '4w' | '8w' | Span;

const noSeries: ByPeriod<Series> = {};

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
  topActivitiesFilter: 'minutes' as keyof Breakdown,
};

/** What is stored span by span. A curve starts from the `previous` value, which is the last one up to its first day. */
export const spanFigures = {
  statisticWeight: {} as BySpan<WeightStats & { previous?: Weighing }>,
  statisticForm: {} as BySpan<{ notations: DatedValue[]; previous?: DatedValue }>,
};

export const initialStatisticsState = {
  ...series,
  ...summaries,
  ...spanFigures,
  fendraClassesOverTime: {} as ByPeriod<GymVisits>,
  exercisePerActivity: {} as Partial<Record<BreakdownPlace, Dated<Breakdown>>>,
  learningExercisePerActivity: {} as Partial<Record<BreakdownPlace, Dated<Breakdown>>>,
};
