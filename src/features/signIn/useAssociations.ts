import { useEffect, useState } from 'react';
import { AuthService } from '@/api/auth/AuthService';
import type { AssociationRecord } from '@/api/auth/records';
import { callApi } from '@/api/callApi';
import { useAppDispatch } from '@/store/hooks';

/** Marvo's associations, loaded anew each time that a screen asks. */
export function useAssociations() {
  const dispatch = useAppDispatch();
  const [associations, setAssociations] = useState<AssociationRecord[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');

  useEffect(() => {
    if (status !== 'loading') return;
    callApi(dispatch, AuthService.getMarvoAssociations()).then(({ error, payload }) => {
      setStatus(error ? 'failed' : 'loaded');
      if (error) return;
      setAssociations(payload.result.associations.map(({ id, name, type }) => ({ id, value: id, title: name, type })));
    });
  }, [dispatch, status]);

  return { associations, status, retry: () => setStatus('loading') };
}
