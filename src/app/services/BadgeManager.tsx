import { useEffect } from 'react';
import { setBadgeCount } from '@/platform/badge';
import { useAppSelector } from '@/store/hooks';

/** Keeps the number on the app's icon equal to what is unread. */
export function BadgeManager() {
  const unread = useAppSelector(({ home }) => home.unreadNotificationsCount + home.unreadMessagesCount);
  useEffect(() => void setBadgeCount(unread), [unread]);
  return null;
}
