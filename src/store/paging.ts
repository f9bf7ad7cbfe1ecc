/** Where the next page of a list starts; null when there is none. */
export type Offset = number | null;

type KeyOf<Item> = (item: Item) => unknown;

const idOf = (item: unknown): unknown => Object(item).id;

/** `items` without those that are held. What has no key is never taken for another. */
export function newIn<Item>(items: readonly Item[], held: readonly Item[], keyOf: KeyOf<Item> = idOf): Item[] {
  const keys = new Set(held.map(keyOf));
  keys.delete(undefined);
  return items.filter((item) => !keys.has(keyOf(item)));
}

/**
 * The list after a page has arrived: the first one, from offset 0 or without a cursor, replaces it, and the page that is
 * due is appended. Any other (a double, or one from before a refresh) gives undefined, and the reducer must change
 * nothing. What was added at the start meanwhile has moved the others on, so some of them come again.
 */
export function withPage<Item, Cursor>(
  held: readonly Item[],
  due: Cursor,
  start: Cursor,
  page: readonly Item[],
  keyOf: KeyOf<Item> = idOf,
) {
  if (!start) return [...page];
  return start === due ? [...held, ...newIn(page, held, keyOf)] : undefined;
}

/** What the member has scrolled to beyond the first page, which has come again; nothing if it no longer follows on that. */
export function furtherItems<Item>(
  held: readonly Item[],
  page: readonly Item[],
  next: unknown,
  keyOf: KeyOf<Item> = idOf,
): Item[] {
  const last = page.slice(-1).map(keyOf);
  const end = next ? held.findIndex((item) => last.includes(keyOf(item))) : -1;
  return end < 0 ? [] : newIn(held.slice(end + 1), page, keyOf);
}

/** The list after its first page has come again, with the further ones, and where the next one starts. */
export function withNewStart<Item>(
  held: readonly Item[],
  due: Offset,
  page: readonly Item[],
  next: Offset,
  keyOf?: KeyOf<Item>,
) {
  const further = furtherItems(held, page, next, keyOf);
  const items = [...page, ...further];
  return { items, due: further.length > 0 ? due && items.length : next };
}

/** The list without an entry that is gone. Those after it have moved up, and so has the next page. */
export function withoutEntry<Item extends { id: number }>(held: readonly Item[], due: Offset, id: number | string) {
  const items = held.filter((item) => String(item.id) !== String(id));
  return { items, due: due && due - (held.length - items.length) };
}
