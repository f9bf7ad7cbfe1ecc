/*
 * Serves weight, body measures, test values and the health summary, worked out on each request
 * from the member's diary entries. historyOf and weighingsOf turn entries into lists of values,
 * and changeOver compares their ends. The first element is treated as the earliest and the last as
 * the current one, so the figures depend on the entries coming in date order. Saving a measurement
 * also stores its change against an earlier value, whereas the statistics work out their changes
 * anew.
 */
import type { HealthStats, MeasuredValue, StatHistory, Weighing, WeightStats } from '@/api/statistics/records';
import type { Api, Call } from '../core/area';
import { day } from '../core/db';
import { found, refuse } from '../core/refusal';
import { addEntry, ownEntry, performedOf } from '../diary/entries';
import { present } from '../diary/present';
import { tenths, within } from './periods';

/**
 * Ids follow from the position, from 217 for Waist to 222 for Calf. A name put in earlier would
 * shift the ids that stored measures refer to.
 */
const measurePoints = ['Waist', 'Hips', 'Chest', 'Upper arm', 'Thigh', 'Calf'].map((name, index) => ({
  id: 217 + index,
  name,
}));

/**
 * Last value minus the first, in tenths: 80.4 followed by 79.1 gives -1.3. A single value is both
 * first and last, so it gives 0, as does an empty list.
 */
const changeOver = (values: { value: number | string }[]) =>
  tenths(Number(values.at(-1)?.value ?? 0) - Number(values[0]?.value ?? 0));

/**
 * Each weighing is compared with the one before it. The first has none, so its slice holds only
 * itself and its change is 0.
 */
const weighingsOf = ({ db, me }: Call): Weighing[] =>
  performedOf(db, me.user.id, 'weight').map(({ id = 0, date, value }, index, all) => ({
    id,
    notation_type: 'weight',
    date,
    value,
    last_change: changeOver(all.slice(Math.max(index - 1, 0), index + 1)),
  }));

/** Body measures and the figures of tests share their ids. */
function historyOf({ db, me }: Call, id: number): StatHistory {
  const measured = performedOf(db, me.user.id, 'measure').flatMap(({ date, measures }) =>
    measures.map((one) => ({ ...one, date, name: one.measure })),
  );
  const tested = performedOf(db, me.user.id, 'test').flatMap(({ date, values = [] }) =>
    values.map((one) => ({ ...one, date })),
  );
  const own = [...measured, ...tested].filter((one) => one.id === id);
  // Without any entry for the id the name is empty, which measurementFrom takes as a sign that the
  // member never measured it.
  return { id, name: own[0]?.name ?? '', values: own.map(({ date, value }) => ({ date, value: Number(value) })) };
}

function measurementFrom(call: Call) {
  if (!call.query.flag('delete_all_measurements')) refuse(400, 1, '"delete_all_measurements" must be true');
  const date = call.form.day('date');
  const measures = call.form.json<MeasuredValue[]>('measurements').map(({ measure_id, value, comment }) => {
    // What the member has measured before stays theirs, also when it is no longer offered.
    const { id, name } = measurePoints.find((point) => point.id === measure_id) ?? historyOf(call, measure_id);
    found(name || undefined, 'measure point');
    if (typeof value !== 'number') refuse(400, 1, `The value of "${name}" is not a number`);
    // Only strictly earlier dates count, so an entry saved again under its own date is not
    // compared with itself.
    const before = historyOf(call, id).values.findLast((earlier) => earlier.date < date);
    return { id, measure: name, value, comment, change: before ? changeOver([before, { value }]) : 0 };
  });
  return { date, measures };
}

export function bodyRoutes(api: Api): void {
  api.get('v3/measurement/measurepoint', () => measurePoints);

  api.get('v3/measurement/:id', ({ db, me, params }) => {
    const { data } = present(db, ownEntry(db, me.user.id, 'measure', params.number('id')), me.user.id);
    return { measures: data.measures.map(({ id, value, comment }) => ({ measure_id: id, value, comment })) };
  });

  api.post('v3/measurement', (call) => ({
    id: addEntry(call.db, call.me.user.id, 'measure', measurementFrom(call)).data.id,
    achievements: [],
  }));

  api.post('v3/measurement/:id', (call) => {
    const { data } = ownEntry(call.db, call.me.user.id, 'measure', call.params.number('id'));
    // measurementFrom runs before Object.assign writes anything, so a refused form leaves the
    // entry as it was.
    return { id: Object.assign(data, measurementFrom(call)).id, achievements: [] };
  });

  api.get('v3/statistic/weight', (call): WeightStats => {
    const all = weighingsOf(call);
    const notations = within(all, call.query.optional('min_date'), call.query.optional('max_date'));
    // Sorting works in place, so it needs a copy: notations must keep its order for the period's
    // change and the current weight.
    const byWeight = [...notations].sort((one, other) => one.value - other.value);
    return {
      notations,
      unit: 'kg',
      change_values: { total: changeOver(all), period: changeOver(notations) },
      current_weight: notations.at(-1),
      min_weight: byWeight[0],
      max_weight: byWeight.at(-1),
    };
  });

  api.get('v3/statistic/health', (call): HealthStats => {
    const feelings = performedOf(call.db, call.me.user.id, 'feeling');
    const lastWeek = [-6, -5, -4, -3, -2, -1, 0].map((daysAhead) => day(call.db, daysAhead));
    return {
      weight: { recent_notations: within(weighingsOf(call), day(call.db, -183)) },
      measures: measurePoints.flatMap(({ id, name }) => {
        const { values } = historyOf(call, id);
        const last = values.at(-1);
        if (!last) return [];
        // With 90, 88 and 87 the current change is -1 and the total change -3.
        const changes = { current_change: changeOver(values.slice(-2)), total_change: changeOver(values) };
        return { id, name, date: last.date, current_value: Number(last.value), ...changes, unit: 'cm' };
      }),
      weeklyform: lastWeek.map((date) => ({ date, value: within(feelings, date, date).at(-1)?.value ?? null })),
    };
  });

  api.get('v3/statistic/testvalue', (call) =>
    call.query.json<number[]>('value_ids').map((id) => {
      // The name comes from the whole history, so it is there even when the range holds no values.
      const history = historyOf(call, id);
      return { ...history, values: within(history.values, call.query.day('start_date'), call.query.day('end_date')) };
    }),
  );
}
