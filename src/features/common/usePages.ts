import { useEffect, useRef, useState } from 'react';
import { type Offset, withPage } from '@/store/paging';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';

interface Page<Row> {
  rows: readonly Row[];
  /** Where the next page starts. */
  next?: Offset;
}

interface Held<Row, Reply> {
  key: unknown;
  rows: readonly Row[];
  next: Offset;
  page?: Reply;
}

/**
 * `usePagedLoad` for rows that no store holds. `load` gets the page's offset and how many rows are held, and ends with
 * the page, or with nothing after a failure. Gives the `data` of a `List`, and the latest `page` for what else it says.
 */
export function usePages<Row, Reply extends Page<Row>>(
  load: ((offset: number, held: number) => Promise<(Reply & Page<Row>) | undefined>) | null,
  key?: unknown,
  keyOf?: (row: Row) => unknown,
) {
  const [held, setHeld] = useState<Held<Row, Reply>>({ key, rows: [], next: null });
  // What was found for another key says nothing of this one.
  const { rows, next, page }: Held<Row, Reply> = held.key === key ? held : { key, rows: [], next: null };
  const newest = useRef(key);
  useEffect(() => {
    newest.current = key;
  });

  async function loadPage(offset = 0): Promise<boolean> {
    if (!load) return true;
    let from = offset;
    let page = await load(from, rows.length);
    // Filters may leave nothing of a page. One that leads no further would be asked for without end.
    while (page?.rows.length === 0 && (page.next ?? 0) > from && newest.current === key) {
      from = page.next ?? 0;
      page = await load(from, rows.length);
    }
    if (!page) return false;
    // A late answer must not take the place of what a newer key has found.
    if (newest.current !== key) return true;
    const arrived = page;
    setHeld((before) => {
      const { rows, next } = before.key === key ? before : { rows: [], next: null };
      const all = withPage(rows, next, offset, arrived.rows, keyOf);
      return all ? { key, rows: all, next: arrived.next || null, page: arrived } : before;
    });
    return true;
  }
  return { data: rows, page, ...usePagedLoad(next, load && loadPage, key) };
}
