import { useEffect } from 'react';
import { notBuilt } from '@/lib/notBuilt';
import { setBadgeCount } from '@/platform/badge';
import { useAppSelector } from '@/store/hooks';

/** Keeps the number on the app's icon equal to what is unread. */
export function BadgeManager() {
  const unread = useAppSelector((state) => notBuilt('selectUnreadCounts')(state) ?? 0);
  useEffect(() => void setBadgeCount(unread), [unread]);
  return null;
}
