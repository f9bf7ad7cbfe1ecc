import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

/** Pull to refresh, for loads that tell their end through the store: the spinner stays until `isBusy` is false. */
export function useRefreshing(reload: () => void, isBusy: (state: RootState) => boolean) {
  const [refreshing, setRefreshing] = useState(false);
  const busy = useAppSelector(isBusy);
  if (refreshing && !busy) setRefreshing(false);

  const onRefresh = () => {
    reload();
    setRefreshing(true);
  };
  return { refreshing, onRefresh };
}
