/*
 * Turns the member's workouts, steps and other logged sessions into series, weekly totals, gym
 * visits and shares per activity. For the series, valuesOf reduces entries to dated amounts,
 * summed groups them by period and the routes shape the result. Gym visits take the same path with
 * a value of 1 each, while sharesOf groups by activity instead of by date. Both ends of a range
 * count.
 */
import type { WorkoutData } from '@/api/diary/records';
import type { ActivityShare, DatedValue, GymVisits, Period, Series, TrainingStats } from '@/api/statistics/records';
import type { Api, Call } from '../core/area';
import { day } from '../core/db';
import { found } from '../core/refusal';
import { PERSONAL_TRAINING } from '../diary/demoWorkouts';
import { performedOf } from '../diary/entries';
import { bucketOf, highestOf, shifted, summed, tenths, totalOf, weekNumberOf, within } from './periods';

/**
 * Holds just the fields that the amounts and sharesOf read, so workouts and other logged sessions
 * can share them.
 */
type Session = Pick<WorkoutData, 'date' | 'activity' | 'duration' | 'distance' | 'weight_lifted'>;

/**
 * What one session adds to each statistic; a missing figure adds 0. Durations are in seconds,
 * which is why the training route divides them by 60. Steps are absent because they have diary
 * entries of their own, which valuesOf reads directly.
 */
const amounts = new Map<string, (session: Session) => number>([
  ['time', ({ duration }) => duration ?? 0],
  ['minutes', ({ duration }) => duration ?? 0],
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

/** What is done indoors counts as a visit to the gym, and its title tells when it was with a trainer. */
const visitKinds = {
  classes: ({ type }: WorkoutData) => type === 'class',
  // The title check keeps a session with a trainer out of this kind, so that no workout counts as
  // two visits.
  gym_workouts: ({ type, title }: WorkoutData) => /^(strength|cardiogym)$/.test(type) && title !== PERSONAL_TRAINING,
  pt_workouts: ({ type, title }: WorkoutData) => type !== 'class' && title === PERSONAL_TRAINING,
};

type VisitKind = keyof typeof visitKinds;

const visitsOf = (call: Call, kind: VisitKind): DatedValue[] =>
  workoutsOf(call)
    .filter(visitKinds[kind])
    .map(({ date }) => ({ date, value: 1 }));

/**
 * The three series are joined by index. That holds because summed gives the same dates in the same
 * order for the same period and range, whatever the values are.
 */
function gymVisits(call: Call, period: 'day' | 'week', start: string, end: string): GymVisits {
  const count = (kind: VisitKind) => summed(visitsOf(call, kind), period, start, end);
  const [classes, gymWorkouts, ptWorkouts] = [count('classes'), count('gym_workouts'), count('pt_workouts')];
  const rows = classes.map(({ date, value }, index) => ({
    date,
    classes: value,
    gym_workouts: gymWorkouts[index]?.value ?? 0,
    pt_workouts: ptWorkouts[index]?.value ?? 0,
  }));
  const sums = rows.map((row) => ({ value: row.classes + row.gym_workouts + row.pt_workouts }));
  const total = totalOf(sums);
  // Empty periods count too: 4 visits in 3 weeks average 1.3. A range that ends before it starts
  // has no rows, and the 1 then prevents a division by zero.
  const average = tenths(total / Math.max(rows.length, 1));
  return period === 'day'
    ? { days: rows, total, max_day: highestOf(sums), average_day: average }
    : {
        weeks: rows.map(({ date, ...visits }) => ({ week: weekNumberOf(date), ...visits })),
        total,
        max_week: highestOf(sums),
        average_week: average,
      };
}

function sharesOf(sessions: Session[], { query }: Call): { activities: ActivityShare[] } {
  const amountOf = found(amounts.get(query.text('mode')), 'mode');
  const sums = new Map<string, number>();
  for (const session of within(sessions, query.optional('start_date'), query.optional('end_date'))) {
    sums.set(session.activity, (sums.get(session.activity) ?? 0) + amountOf(session));
  }
  // Rounding comes before the filter, so a sum under 0.05 drops out as well. Since only rows above
  // zero are left, the total that the shares are divided by can't be zero.
  const rows = [...sums].map(([name, value]) => ({ name, value: tenths(value) })).filter(({ value }) => value > 0);
  // Amounts of 30 and 10 give 75 and 25. Each share is rounded by itself, so three equal ones give
  // 33 each and add up to 99.
  const shares = rows.map((row) => ({ ...row, precent: Math.round((100 * row.value) / totalOf(rows)) }));
  return { activities: shares.sort((one, other) => other.value - one.value) };
}

export function trainingRoutes(api: Api): void {
  api.get('v3/statistic/training', (call): TrainingStats => {
    const range = [call.query.day('start_date'), call.query.day('end_date')] as const;
    // The conversion is applied to the week's sum and not to each session: two sessions of 90
    // seconds make 3 minutes, where rounding them one by one would make 4.
    const weekly = (kind: string, shown = (value: number) => value) => {
      const weeks = summed(valuesOf(call, kind), 'week', ...range).map(({ date, value }) => ({
        week: weekNumberOf(date),
        value: shown(value),
      }));
      return { weeks, max_week: highestOf(weeks) };
    };
    return {
      minutes: weekly('minutes', (seconds) => Math.round(seconds / 60)),
      workouts: weekly('workouts'),
      distance: weekly('distance'),
      steps: weekly('steps'),
      lifted_weight: weekly('liftedweight'),
      fendra_classes: gymVisits(call, call.query.optional('period') === 'day' ? 'day' : 'week', ...range),
    };
  });

  api.get('v3/statistic/:kind/periods/:period', (call): Series => {
    const { db, params, query } = call;
    const values = valuesOf(call, params.text('kind'));
    const end = query.has('end_date') ? query.day('end_date') : day(db);
    // Must come before the cast below, which relies on the period being one of the four known
    // names.
    const days = found(defaultDays.get(params.text('period')), 'period');
    // Both ends count, hence the 1: fourteen days that end on the 20th start on the 7th.
    const start = query.has('start_date') ? query.day('start_date') : shifted(end, 1 - days);
    const period = params.text('period') as Period;
    const sums = summed(values, period, start, end);
    // Periods that start after today are left out of the average's divisor. If 3 of 7 weeks have
    // begun, a total of 300 averages 100.
    const begun = sums.filter(({ date }) => date <= day(db));
    const total = totalOf(sums);
    return {
      periods: sums.map((sum) => bucketOf[period](sum, query.text('culture'))),
      total,
      max_period: highestOf(sums),
      average_period: Math.round(total / Math.max(begun.length, 1)),
      current_period: sums.at(-1)?.value ?? 0,
    };
  });

  api.get('v3/statistic/activities', (call) => sharesOf(workoutsOf(call), call));
  api.get('v3/statistic/fendra/classes', (call) => {
    const range = [call.query.day('start_date'), call.query.day('end_date')] as const;
    // The keys of visitKinds are sent as the names, so renaming one changes the response.
    const rows = (Object.keys(visitKinds) as VisitKind[]).map((name) => ({
      name,
      value: within(visitsOf(call, name), ...range).length,
    }));
    return { activities: rows.filter(({ value }) => value > 0).sort((one, other) => other.value - one.value) };
  });
  api.get('v3/statistic/torvaneapp/activities', (call) =>
    sharesOf(performedOf(call.db, call.me.user.id, 'torvaneapp_notation'), call),
  );
}
