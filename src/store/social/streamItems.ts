import type { LastId, StreamItemRecord, StreamPage } from '@/api/social/records';

export interface LoadedPage {
  items: StreamItemRecord[];
  /** Asks for the page after this one. */
  lastId: LastId;
  /** What this page was asked for with; nothing for the first. */
  page: LastId;
}

/** A reply to the request for `page`. One that names itself as the next page would be asked for without end. */
export const loadedPage = ({ items, last_id }: StreamPage, page: LastId): LoadedPage => ({
  items,
  lastId: last_id === page ? null : last_id,
  page,
});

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
