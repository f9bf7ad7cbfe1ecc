import { useEffect } from 'react';
import { setBadgeCount } from '@/platform/badge';
import { useAppSelector } from '@/store/hooks';
import { selectUnreadCount } from '@/store/inbox/selectors';

/** Keeps the number on the app's icon equal to what is unread. */
export function BadgeManager() {
  const unread = useAppSelector(selectUnreadCount);
  useEffect(() => void setBadgeCount(unread), [unread]);
  // It goes with the member who signs out.
  useEffect(() => () => void setBadgeCount(0), []);
  return null;
}
