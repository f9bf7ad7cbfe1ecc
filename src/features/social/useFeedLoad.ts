import { useState } from 'react';
import type { LastId } from '@/api/social/records';

/** A feed's paging, refresh and states, as properties of a `List`. A retry asks again for the page that failed. */
export function useFeedLoad(loadPage: (lastId?: LastId) => Promise<boolean>, lastId: LastId) {
  // One value goes from loading to failed: a drawing in between would ask for the page again, without end.
  const [latest, setLatest] = useState<{ page: LastId; failed: boolean }>();

  async function load(page?: LastId) {
    const attempt = { page, failed: false };
    setLatest(attempt);
    const outcome = (await loadPage(page)) ? undefined : { page, failed: true };
    setLatest((held) => (held === attempt ? outcome : held));
  }

  return {
    loading: latest?.failed === false,
    failed: latest?.failed === true,
    onRefresh: () => load(),
    onRetry: () => void load(latest?.page),
    onEndReached: lastId ? () => void load(lastId) : undefined,
  };
}
