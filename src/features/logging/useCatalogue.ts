import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';

/** Loads at every opening. It counts as loading from the first drawing, so that an empty list never passes for failed. */
export function useCatalogue(load: () => Thunk<boolean>) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const reload = async () => {
    setOutcome('loading');
    setOutcome((await dispatch(load())) ? 'loaded' : 'failed');
  };
  const open = useEffectEvent(reload);
  useEffect(() => void open(), []);
  return { loading: outcome === 'loading', failed: outcome === 'failed', reload };
}
