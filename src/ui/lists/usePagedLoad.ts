import { useEffect, useEffectEvent, useState } from 'react';

interface Attempt {
  key: unknown;
  /** Of a later page than the first. */
  cursor?: unknown;
  loading: boolean;
  failed: boolean;
  gone?: boolean;
}

/**
 * `useLoad` for a list that comes in pages. `next` is where the page after the held ones starts, if there is one;
 * `load` gets it, or nothing for the first page. All that it returns are properties of a `List`. `renew` gets what is
 * new at the start, and keeps the further pages.
 */
export function usePagedLoad<Cursor>(
  next: Cursor | null | undefined,
  load: ((cursor?: Cursor) => Promise<unknown>) | null,
  key?: unknown,
  renew?: () => unknown,
) {
  const [latest, setLatest] = useState<Attempt>({ key, loading: true, failed: false });
  const current: Attempt = latest.key === key ? latest : { key, loading: true, failed: false };
  const { cursor: page, loading, failed, gone } = current;
  const more = page !== undefined;

  const [before, setBefore] = useState(next);
  if (next !== before) {
    setBefore(next);
    // The page that came last is due again: something else has loaded the first one, and the others have gone.
    if (more && next === page && !loading && !failed) setLatest({ ...latest, cursor: undefined });
  }

  async function run(cursor?: Cursor): Promise<void> {
    if (!load) return;
    // One value goes from loading to failed: a drawing in between would ask for the page again, without end.
    const attempt = { key, cursor, loading: true, failed: false };
    setLatest(attempt);
    const worked = await load(cursor);
    setLatest((newest) =>
      newest === attempt ? { ...attempt, loading: false, failed: !worked, gone: worked === null } : newest,
    );
  }

  const open = useEffectEvent((_key: unknown) => run());
  useEffect(() => void open(key), [key]);

  // One that names itself as the next page would be asked for without end.
  const ended = next === page && !loading && !failed;
  const nextPage = next && !ended ? () => void run(next) : undefined;
  return {
    loading,
    failed,
    gone,
    refreshFailed: failed && !more,
    onRefresh: () => run(),
    /** For `useReturn`: asks again, unless the member would lose their place among further pages. */
    onReturn: () => (more ? renew?.() : run()),
    onRetry: () => (more && nextPage ? nextPage() : void run()),
    onEndReached: nextPage,
  };
}
