import { useState } from 'react';
import type { LastId } from '@/api/social/records';

/** A feed's paging, refresh and failed state, as properties of a `List`. A retry asks again for the page that failed. */
export function useFeedLoad(loadPage: (lastId?: LastId) => Promise<boolean>, lastId: LastId) {
  const [failure, setFailure] = useState<{ page: LastId }>();

  async function load(page?: LastId) {
    setFailure(undefined);
    if (!(await loadPage(page))) setFailure({ page });
  }

  return {
    failed: failure !== undefined,
    onRefresh: () => load(),
    onRetry: () => void load(failure?.page),
    onEndReached: lastId ? () => void load(lastId) : undefined,
  };
}
