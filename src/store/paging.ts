/** Where the next page of a list starts; null when there is none. */
export type Offset = number | null;

/**
 * The list after a page has arrived: offset 0 replaces it, and the page that is due is appended.
 * Any other page (a double, or one from before a refresh) gives undefined, and the reducer must change nothing.
 */
export function withPage<Item>(held: readonly Item[], due: Offset, offset: number, page: readonly Item[]) {
  if (offset === 0) return [...page];
  return offset === due ? [...held, ...page] : undefined;
}

/**
 * The list after its first page has come again, with the further ones that the member has scrolled through, and where the
 * next one starts. If those no longer follow on it, only the page is left.
 */
export function withNewStart<Item>(
  held: readonly Item[],
  due: Offset,
  page: readonly Item[],
  next: Offset,
  idOf: (item: Item) => number,
) {
  const last = page.at(-1);
  const end = next && last ? held.findIndex((item) => idOf(item) === idOf(last)) : -1;
  if (end < 0) return { items: [...page], due: next };
  const items = [...page, ...held.slice(end + 1)];
  return { items, due: due && due + items.length - held.length };
}

/** `withPage` for a list that may grow at its start meanwhile: that moves the others on, and some come again. */
export function withNewOnPage<Item extends { id: number }>(
  held: readonly Item[],
  due: Offset,
  offset: number,
  page: readonly Item[],
) {
  const isNew = ({ id }: Item) => offset === 0 || held.every((one) => one.id !== id);
  return withPage(held, due, offset, page.filter(isNew));
}
