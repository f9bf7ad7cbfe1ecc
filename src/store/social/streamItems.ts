import type { LastId, StreamItemRecord } from '@/api/social/records';

export interface LoadedPage {
  items: StreamItemRecord[];
  /** Asks for the page after this one. */
  lastId: LastId;
  /** What this page was asked for with; nothing for the first. */
  page: LastId;
}

/** The first page replaces the list and the page that is due is appended. Any other gives undefined. */
export function withStreamPage(held: readonly StreamItemRecord[], due: LastId, { items, page }: LoadedPage) {
  if (!page) return items;
  if (page !== due) return undefined;
  const heldIds = new Set(held.map(({ id }) => id));
  return [...held, ...items.filter(({ id }) => !heldIds.has(id))];
}

/** By id: the list may have moved since the item was asked for. */
export const withItem = (held: readonly StreamItemRecord[], item: StreamItemRecord): StreamItemRecord[] =>
  held.map((other) => (other.id === item.id ? item : other));
