/*
 * Shows the notifications from the store as a paged list, under a bar that depends on whether the
 * page starts a tab. `load` fetches a page and, after the first one, has the unread count
 * reloaded; that count in turn decides what happens when the member returns.
 */
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { strings } from '@/i18n/strings';
import { appEvents } from '@/lib/appEvents';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadNotifications } from '@/store/inbox/actions';
import { NavBar } from '@/ui/bars/NavBar';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useIsInView, useReturn } from '@/ui/lists/useReturn';
import { NotificationView } from '../components/notifications/NotificationView';

export function NotificationsScene({ route }: ScreenProps<'notificationsStart'>) {
  // The route may come without params; the top bar then hides its back button.
  const { showBack } = route.params ?? {};
  const dispatch = useAppDispatch();
  const isTabStart = useIsTabStart();
  const profile = useProfileItem(() => ReactNavigationActions.profileScene());
  const notifications = useAppSelector((state) => state.home.notifications);
  const lastId = useAppSelector((state) => state.home.notificationsLastId);
  // Compared inside the selector, so the scene renders again when the answer changes and not with
  // every new count.
  const hasUnread = useAppSelector((state) => state.home.unreadNotificationsCount > 0);

  // `page` is missing for the first page, and only that one touches the unread count.
  async function load(page?: number) {
    const loaded = await dispatch(loadNotifications(page));
    // Only now do those on the first page count as read.
    if (!page) appEvents.emit('reloadUnreadNotifications');
    return loaded;
  }

  // Loading marks all as read, and the page of a tapped notification opens over an inbox that nobody has seen.
  const paging = usePagedLoad(lastId, useIsInView() ? load : null);
  // With unread notifications a return reloads the list, so that new ones show; otherwise
  // `onReturn` of the paging handles it.
  useReturn(hasUnread ? paging.onRefresh : paging.onReturn);

  const title = strings('tabbar.notifications_title');
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      {isTabStart ? <NavBar title={title} items={[profile]} /> : <TopBar title={title} hideBack={!showBack} />}
      <List
        {...paging}
        data={notifications}
        keyExtractor={(_notification, index) => String(index)}
        renderItem={({ item }) => <NotificationView notification={item} />}
        empty={{ icon: 'bell', text: strings('home.notifications_empty_text') }}
      />
    </Screen>
  );
}
