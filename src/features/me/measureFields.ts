import type { MeasuredValue, MeasurePoint } from '@/api/statistics/records';
import { keepDecimal, parseDecimal, roundTo } from '@/lib/numbers';

/** What the member has typed for one measure point. */
export interface MeasureField {
  text: string;
  comment: string;
}

/** By measure point, since the list of points may change while the form is open. */
export type MeasureFields = Readonly<Partial<Record<number, MeasureField>>>;

const INCHES_PER_CM = 0.3937;

/** What stays in the field after a change. One that was emptied shows 0, which gives way to the next digit. */
export function keepMeasure(typed: string): string {
  const kept = keepDecimal(typed);
  return kept ? kept.replace(/^0+/, '') : '0';
}

/** Centimetres as the form shows them. Those that were sent as inches have endless decimals. */
const shownText = (cm: number, unit?: string): string =>
  String(unit === 'inch' ? Math.round(cm * INCHES_PER_CM) : roundTo(cm, 2));

export const toFields = (measures: readonly MeasuredValue[], unit?: string): MeasureFields =>
  Object.fromEntries(
    measures.map(({ measure_id, value, comment = '' }) => [measure_id, { text: shownText(value, unit), comment }]),
  );

/**
 * All that the measurement is to hold. What was stored and left as it was goes back unrounded, and so does what the form
 * does not offer any more.
 */
export function toMeasures(
  fields: MeasureFields,
  points: readonly MeasurePoint[],
  stored: readonly MeasuredValue[],
  unit?: string,
): MeasuredValue[] {
  const typed = points.flatMap(({ id }): MeasuredValue[] => {
    const { text = '', comment = '' } = fields[id] ?? {};
    const number = parseDecimal(text);
    if (!number) return [];
    const before = stored.find(({ measure_id }) => measure_id === id);
    const value = unit === 'inch' ? number / INCHES_PER_CM : number;
    return [
      { measure_id: id, value: before && text === shownText(before.value, unit) ? before.value : value, comment },
    ];
  });
  const others = stored.filter(({ measure_id }) => !points.some(({ id }) => id === measure_id));
  return [...typed, ...others.map(({ measure_id, value, comment }) => ({ measure_id, value, comment }))];
}
