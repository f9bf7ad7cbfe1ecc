import type { LastId, StreamItemRecord, StreamPage } from '@/api/social/records';
import { furtherItems, withPage } from '../paging';

export interface LoadedPage {
  items: StreamItemRecord[];
  /** Asks for the page after this one. */
  lastId: LastId;
  /** What this page was asked for with; nothing for the first. */
  page: LastId;
  /** What the member has scrolled to stays, if it follows on this first page. */
  keepsRest?: boolean;
}

/** A reply to the request for `page`. One that names itself as the next page would be asked for without end. */
export const loadedPage = ({ items, last_id }: StreamPage, page: LastId, keepsRest?: boolean): LoadedPage => ({
  items,
  lastId: last_id === page ? null : last_id,
  page,
  keepsRest,
});

/** The first page replaces the list and the page that is due is appended. Any other gives undefined. */
export function withStreamPage(held: readonly StreamItemRecord[], due: LastId, loaded: LoadedPage) {
  const { items, lastId, page, keepsRest } = loaded;
  const further = keepsRest ? furtherItems(held, items, lastId) : [];
  if (further.length > 0) return { items: [...items, ...further], lastId: due };
  const all = withPage(held, due, page, items);
  return all && { items: all, lastId };
}

/** By id: the list may have moved since the item was asked for. */
export const withItem = (held: readonly StreamItemRecord[], item: StreamItemRecord): StreamItemRecord[] =>
  held.map((other) => (other.id === item.id ? item : other));
