import { useEffect } from 'react';
import { setBadgeCount } from '@/platform/badge';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { selectUnreadCount } from '@/store/inbox/selectors';

/** Keeps the number on the app's icon equal to what is unread. */
export function BadgeManager() {
  const unread = useAppSelector(selectUnreadCount);
  const isKnown = useAppSelector(({ home }) => home.isUnreadKnown);
  // A failure counts as nothing unread, and Android's notifications go with a number that falls to 0.
  const isDue = isKnown || device.os === 'ios';
  useEffect(() => {
    if (isDue) void setBadgeCount(unread);
  }, [isDue, unread]);
  // It goes with the member who signs out.
  useEffect(() => () => void setBadgeCount(0), []);
  return null;
}
