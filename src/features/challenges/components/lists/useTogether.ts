import { useState } from 'react';
import type { useRows } from '../../useRows';

type Paging = Omit<ReturnType<typeof useRows>, 'data' | 'onReturn'>;

/**
 * The states of several loads that fill one list, as its own. It `isWhole` once each has come or failed: before that,
 * what comes late would push the rows that show.
 */
export function useTogether(...loads: Paging[]) {
  const [isWhole, setIsWhole] = useState(false);
  if (!isWhole && loads.every(({ loading, isHeld }) => isHeld || !loading)) setIsWhole(true);

  const due = loads.filter(({ onEndReached }) => onEndReached);
  return {
    isWhole,
    loading: loads.some(({ loading }) => loading),
    failed: loads.some(({ failed }) => failed),
    refreshFailed: loads.some(({ refreshFailed }) => refreshFailed),
    onRefresh: async () => void (await Promise.all(loads.map(({ onRefresh }) => onRefresh()))),
    onRetry: () => {
      for (const { failed, onRetry } of loads) if (failed) onRetry();
    },
    onEndReached: due.length > 0 ? () => void due.map(({ onEndReached }) => onEndReached?.()) : undefined,
  };
}
