import { useEffect, useState } from 'react';
import { getFendraCheckedInStatus_nostate } from '@/store/gym/member';
import { useAppDispatch } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** Whether the member is checked in at a gym. It ends by itself at the time that the gym has named. */
export function useCheckIn(): boolean {
  const dispatch = useAppDispatch();
  const { result: status, onRefresh } = useLoad(() => dispatch(getFendraCheckedInStatus_nostate()));
  useReturn(onRefresh);

  const until = Date.parse(status?.fendra_checkout_timestamp ?? '');
  const [ended, setEnded] = useState<number>();
  useEffect(() => {
    if (Number.isNaN(until)) return;
    const end = setTimeout(() => setEnded(until), Math.max(0, until - Date.now()));
    return () => clearTimeout(end);
  }, [until]);
  return !!status?.fendra_checkedin && ended !== until;
}
