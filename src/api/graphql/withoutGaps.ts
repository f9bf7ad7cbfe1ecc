import { isRecord } from '@/lib/records';

/** A GraphQL service answers null for an entry that it could not work out. The lists in `data` go on without it. */
export function withoutGaps<Data>(data: Data): Data;
export function withoutGaps(data: unknown): unknown {
  if (Array.isArray(data)) return data.filter((entry) => entry !== null).map((entry) => withoutGaps(entry));
  if (!isRecord(data)) return data;
  return Object.fromEntries(Object.entries(data).map(([member, value]) => [member, withoutGaps(value)]));
}
