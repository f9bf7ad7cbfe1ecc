import { getFendraCheckedInStatus_nostate } from '@/store/gym/member';
import { useAppDispatch } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { useNow } from '@/ui/useNow';

/** Whether the member is checked in at a gym. It ends by itself at the time that the gym has named. */
export function useCheckIn(): boolean {
  const dispatch = useAppDispatch();
  const now = useNow();
  const { result: status, onRefresh } = useLoad(() => dispatch(getFendraCheckedInStatus_nostate()));
  useReturn(onRefresh);
  // Without a time, the gym tells of the end.
  const isOver = Date.parse(status?.fendra_checkout_timestamp ?? '') <= now;
  return !!status?.fendra_checkedin && !isOver;
}
