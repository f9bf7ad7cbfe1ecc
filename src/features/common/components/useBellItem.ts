import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import type { NavItem } from '@/ui/bars/NavBarItem';

const openNotifications = () =>
  ReactNavigationActions.navbar({
    screen: 'notifications',
    params: { screen: 'notificationsStart', params: { showBack: true, isModal: true } },
  });

/** The way to the notifications, as an item of a tab's `NavBar`. It rings while some are unread. */
export function useBellItem(alignment: NavItem['alignment']) {
  const hasUnread = useAppSelector((state) => state.home.unreadNotificationsCount > 0);
  return {
    alignment,
    label: strings(hasUnread ? 'trainingCalendar.unread_notifications' : 'trainingCalendar.notifications'),
    icon: hasUnread ? 'notifications_active' : 'notifications',
    action: openNotifications,
  } as const;
}
