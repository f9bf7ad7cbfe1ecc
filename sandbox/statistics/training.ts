import type { WorkoutData } from '@/api/diary/records';
import type { ActivityShare, DatedValue, GymVisits, Period, Series, TrainingStats } from '@/api/statistics/records';
import type { Api, Call } from '../core/area';
import { day } from '../core/db';
import { found } from '../core/refusal';
import { performedOf } from '../diary/entries';
import { highestOf, shifted, summed, tenths, totalOf, weekNumberOf, within } from './periods';

type Session = Pick<WorkoutData, 'date' | 'activity' | 'duration' | 'distance' | 'weight_lifted'>;

const amounts = new Map<string, (session: Session) => number>([
  ['time', ({ duration }) => duration ?? 0],
  ['minutes', ({ duration }) => Math.round((duration ?? 0) / 60)],
  ['workouts', () => 1],
  ['distance', ({ distance }) => distance ?? 0],
  ['liftedweight', ({ weight_lifted }) => weight_lifted ?? 0],
]);

/** How many days a series covers when no range is given. */
const defaultDays = new Map(Object.entries({ day: 14, week: 56, month: 365, year: 1825 }));

const workoutsOf = ({ db, me }: Call) => performedOf(db, me.user.id, 'workout');

function valuesOf(call: Call, kind: string): DatedValue[] {
  if (kind === 'steps') return performedOf(call.db, call.me.user.id, 'steps');
  const amountOf = found(amounts.get(kind), 'statistic');
  return workoutsOf(call).map((workout) => ({ date: workout.date, value: amountOf(workout) }));
}

/** Classes, and anything else that is done indoors, count as visits to the gym. */
const visitsOf = (call: Call) => workoutsOf(call).filter(({ type }) => /^(class|strength|cardiogym)$/.test(type));

function gymVisits(call: Call, period: 'day' | 'week', start: string, end: string): GymVisits {
  const count = (visits: WorkoutData[]) =>
    summed(
      visits.map(({ date }) => ({ date, value: 1 })),
      period,
      start,
      end,
    );
  const inClass = count(visitsOf(call).filter(({ type }) => type === 'class'));
  const rows = count(visitsOf(call)).map(({ date, value }, index) => {
    const classes = inClass[index]?.value ?? 0;
    return { date, week: weekNumberOf(date), value, classes, gym_workouts: value - classes, pt_workouts: 0 };
  });
  const total = totalOf(rows);
  const average = tenths(total / rows.length);
  return period === 'day'
    ? { days: rows, total, max_day: highestOf(rows), average_day: average }
    : { weeks: rows, total, max_week: highestOf(rows), average_week: average };
}

function sharesOf(sessions: Session[], { query }: Call): { activities: ActivityShare[] } {
  const amountOf = found(amounts.get(query.text('mode')), 'mode');
  const sums = new Map<string, number>();
  for (const session of within(sessions, query.optional('start_date'), query.optional('end_date'))) {
    sums.set(session.activity, (sums.get(session.activity) ?? 0) + amountOf(session));
  }
  const rows = [...sums].map(([name, value]) => ({ name, value: tenths(value) })).filter(({ value }) => value > 0);
  const shares = rows.map((row) => ({ ...row, precent: Math.round((100 * row.value) / totalOf(rows)) }));
  return { activities: shares.sort((one, other) => other.value - one.value) };
}

export function trainingRoutes(api: Api): void {
  api.get('v3/statistic/training', (call): TrainingStats => {
    const range = [call.query.day('start_date'), call.query.day('end_date')] as const;
    const weekly = (kind: string) => {
      const sums = summed(valuesOf(call, kind), 'week', ...range);
      return { weeks: sums.map(({ date, value }) => ({ week: weekNumberOf(date), value })), max_week: highestOf(sums) };
    };
    return {
      minutes: weekly('minutes'),
      workouts: weekly('workouts'),
      distance: weekly('distance'),
      steps: weekly('steps'),
      lifted_weight: weekly('liftedweight'),
      fendra_classes: gymVisits(call, call.query.optional('period') === 'day' ? 'day' : 'week', ...range),
    };
  });

  api.get('v3/statistic/:kind/periods/:period', (call): Series | { notations: DatedValue[] } => {
    const { db, params, query } = call;
    const values = valuesOf(call, params.text('kind'));
    const end = query.has('end_date') ? query.day('end_date') : day(db);
    const days = defaultDays.get(params.text('period'));
    // With a span in the period's place, the single entries up to the end are asked for.
    if (!days) return { notations: within(values, undefined, end).filter(({ value }) => value > 0) };
    const start = query.has('start_date') ? query.day('start_date') : shifted(end, 1 - days);
    const periods = summed(values, params.text('period') as Period, start, end);
    const current_period = periods.at(-1)?.value ?? 0;
    const total = totalOf(periods);
    const average_period = Math.round(total / Math.max(periods.length, 1));
    return { periods, total, max_period: highestOf(periods), average_period, current_period };
  });

  api.get('v3/statistic/activities', (call) => sharesOf(workoutsOf(call), call));
  api.get('v3/statistic/fendra/classes', (call) => sharesOf(visitsOf(call), call));
  api.get('v3/statistic/torvaneapp/activities', (call) =>
    sharesOf(performedOf(call.db, call.me.user.id, 'torvaneapp_notation'), call),
  );
}
