import { useEffect } from 'react';
import { setBadgeCount } from '@/platform/badge';
import { selectUnreadCount } from '@/store/home/inbox/selectors';
import { useAppSelector } from '@/store/hooks';

/** Keeps the number on the app's icon equal to what is unread. */
export function BadgeManager() {
  const unread = useAppSelector(selectUnreadCount);
  useEffect(() => void setBadgeCount(unread), [unread]);
  // It goes with the member who signs out.
  useEffect(() => () => void setBadgeCount(0), []);
  return null;
}
