/**
 * Cuts one page from a list. With 14 items and size 6, offset 6 gives next_offset 12, and offset
 * 12 gives null.
 */
export function pageOf<Item>(all: readonly Item[], offset: number, size: number) {
  const end = offset + size;
  return { items: all.slice(offset, end), next_offset: end < all.length ? end : null };
}
