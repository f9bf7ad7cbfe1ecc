import { dayToDate } from '@/lib/days';
import { numberOf } from '@/lib/numbers';
import { isRecord, parseJson } from '@/lib/records';

/** Stands for a value that does not have its shape. */
const MISFIT = Symbol('misfit');

/** Hands over the value, or as much of it as can be read. */
type Reader = (value: unknown) => unknown;

const fits = {
  list: Array.isArray,
  record: isRecord,
  text: (value: unknown) => typeof value === 'string',
  id: (value: unknown) => typeof value === 'number' || typeof value === 'string',
  present: (value: unknown) => value != null,
};

/** Some record of a reply, of which the members are not known. */
interface AnyRecord {
  [member: string]: AnyRecord;
}

type MemberOf<Value> = Value extends unknown ? keyof Value : never;
type ValueAt<Value, Member> = Value extends unknown ? (Member extends keyof Value ? Value[Member] : never) : never;
type Members<Value> = { readonly [Member in MemberOf<Value>]?: Shape<ValueAt<Value, Member>> };

/**
 * The schema that a reply is validated by: what must be there before anyone reads it. Name what every screen relies on,
 * and no more.
 * `Shape<DrinkRecord>` takes only the members that such a record has.
 */
export type Shape<Value = AnyRecord> = keyof typeof fits | Reader | Members<Value>;

function readMembers(value: unknown, members: Members<AnyRecord>): unknown {
  if (!isRecord(value)) return MISFIT;
  let result = value;
  for (const [member, shape = 'present'] of Object.entries(members)) {
    const inner = readAs(value[member], shape);
    if (inner === MISFIT) return MISFIT;
    if (inner === value[member]) continue;
    if (result === value) result = { ...value };
    result[member] = inner;
  }
  return result;
}

function readAs(value: unknown, shape: Shape): unknown {
  if (typeof shape === 'function') return shape(value);
  if (typeof shape === 'string') return fits[shape](value) ? value : MISFIT;
  return readMembers(value, shape);
}

/** Also one that came as a text. */
export const number: Reader = (value) => numberOf(value) ?? MISFIT;

/** A record, also one that came as JSON text. */
export const recordOrJson: Reader = (value) => {
  const record = typeof value === 'string' ? parseJson(value) : value;
  return isRecord(record) ? record : MISFIT;
};

/** A calendar day, with or without a time. */
export const day: Reader = (value) =>
  typeof value === 'string' && !Number.isNaN(dayToDate(value).getTime()) ? value : MISFIT;

/**
 * A list that must be there, if only as null, which the services send for an empty one. Entries without the shape are
 * left out, so a bad one costs only its row.
 */
export const listOf =
  (entry: Shape): Reader =>
  (value) => {
    if (value === null) return [];
    if (!Array.isArray(value)) return MISFIT;
    const entries = value.map((one) => readAs(one, entry));
    return entries.every((one, index) => one === value[index]) ? value : entries.filter((one) => one !== MISFIT);
  };

/** Entries by key. The services write a record without any as an empty list, or null. */
export const mapOf =
  (entry: Shape): Reader =>
  (value) => {
    if (value === null) return {};
    if (!isRecord(value) && !Array.isArray(value)) return MISFIT;
    const entries = Object.entries(value).map(([key, one]) => [key, readAs(one, entry)]);
    return Object.fromEntries(entries.filter(([, one]) => one !== MISFIT));
  };

/** Something that a reply may lack. Whatever else is in its place counts as `otherwise`, or as absent. */
export const maybe =
  (shape: Shape, otherwise?: unknown): Reader =>
  (value) => {
    const result = value == null ? MISFIT : readAs(value, shape);
    return result === MISFIT ? otherwise : result;
  };

/** A record with one list, which may also come by itself. */
export const aroundList =
  (member: string, entry: Shape): Reader =>
  (value) =>
    readAs(Array.isArray(value) ? { [member]: value } : value, { [member]: listOf(entry) });

/** A record in which some members follow from it as it was sent, before its unreadable entries were left out. */
export const derived =
  <Value>(shape: Shape<Value>, derive: (sent: Value) => Partial<Value>): Reader =>
  (value) => {
    const result = readAs(value, shape as Shape);
    return isRecord(result) ? { ...result, ...derive(value as Value) } : MISFIT;
  };

/**
 * The value as its shape describes it, or undefined. What is sound is handed over itself, not copied. The result has
 * the type of the shape's record. A reader, such as `listOf(…)`, has none, so name it: `readShape<Row[]>(…)`.
 */
export function readShape<Value>(value: unknown, shape: Shape<Value>): Value | undefined {
  const result = readAs(value, shape as Shape);
  return result === MISFIT ? undefined : (result as Value);
}
