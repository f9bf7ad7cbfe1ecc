/*
 * Builds the rows of the menus from the edition, the member's record and the tabs. useMenuRows
 * gives rows by name, with false for those that do not apply, which RowGroup later drops.
 * useTabRows turns the tabs from an index on into rows of the same type. Navigation and dispatches
 * sit in the press handlers, so building the rows sets nothing off.
 */
import Building from 'lucide-react-native/icons/building';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import LogOut from 'lucide-react-native/icons/log-out';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Watch from 'lucide-react-native/icons/watch';
import { config } from '@/config/config';
import { FENDRA, MARVO, PELNO, SORVIK } from '@/config/editions';
import { hasChainBookings } from '@/config/hasChainBookings';
import { isWL } from '@/config/isWL';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions as go } from '@/navigation/ReactNavigationActions';
import type { TabStart } from '@/navigation/route';
import { openLink } from '@/platform/links';
import type { TabKey } from '@/resources/__base/config';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { startOnboarding } from '@/store/signIn/actions';
import { selectUser } from '@/store/user/selectors';
import { NumberBadge } from '@/ui/feedback/NumberBadge';
import type { Row } from '@/ui/lists/RowGroup';
import { Picture } from '@/ui/Picture';
import { confirmLogout, openBookingApp, withSignOnToken } from './actions';

/** Every row that a menu may hold; false where this edition or member does not have it. Each menu picks its own. */
export function useMenuRows() {
  const dispatch = useAppDispatch();
  // Only decides whether the booking row exists. The address is not handed to openBookingApp.
  const bookingUrl = useAppSelector((state) => selectUser(state).external_connections?.marvo?.booking_url);
  const isExperimental = useAppSelector((state) => state.auth.experimentalFeatures);
  // The token is asked for at the press, and the link is opened in the callback, once the token is
  // there.
  const openMemberPages = () =>
    dispatch(withSignOnToken((token) => openLink(strings('my_fendra_pages_link', { token }))));

  return {
    account: {
      title: strings('home.account.title'),
      icon: 'account_name',
      // In FENDRA this leads to the screen that the chain row opens elsewhere, and that row is
      // left out there.
      onPress: () => (isWL(FENDRA) ? go.profile_settings() : go.editAccount()),
    },
    booking: isWL(MARVO) &&
      !!bookingUrl && {
        title: strings('menu.booking'),
        icon: CalendarCheck,
        onPress: () => dispatch(openBookingApp()),
      },
    connections: { title: strings('home.settings.connections'), icon: Watch, onPress: () => go.connections() },
    gym: isWL(SORVIK) && {
      title: strings('home.profile.connect_to_gym_title'),
      icon: Building,
      onPress: () => go.gym_connection({ gymId: config.gymId }),
    },
    payments: (isWL(PELNO) || isWL(MARVO)) && {
      title: strings('receipts.payments'),
      icon: ReceiptText,
      onPress: () => go.receipts(),
    },
    chain: hasChainBookings &&
      !isWL(FENDRA) && {
        title: strings('home.settings.gym&membership'),
        icon: 'membership',
        onPress: () => go.profile_settings(),
      },
    myPages: isWL(FENDRA) && { title: strings('home.settings.my_pages'), icon: 'my_pages', onPress: openMemberPages },
    findGym: isWL(FENDRA) && {
      title: strings('home.settings.find_gym'),
      icon: 'tabbar_gym',
      onPress: () => openLink(strings('find_gyms_link')),
    },
    onboarding: isWL(PELNO) &&
      isExperimental && { title: 'User onboarding', icon: Sparkles, onPress: () => dispatch(startOnboarding()) },
    help: { title: strings('home.settings.help'), icon: LifeBuoy, onPress: () => go.helpcenter() },
    logout: {
      title: strings('home.settings.logout'),
      icon: LogOut,
      right: null,
      onPress: () => dispatch(confirmLogout()),
    },
  } satisfies Record<string, Row | false>;
}

/**
 * A tab that is not listed here gets the icon 'tabbar_me'.
 */
const tabIcons: Partial<Record<TabKey, ImageName>> = {
  notifications: 'tabbar_notifications',
  challenges: 'wl_tabbar_challenges',
  social: 'tabbar_social',
  fendramytraining: 'tabbar_training',
};

/**
 * Fills the whole right side of a row, so it draws the small arrow itself, next to the number.
 */
const UnreadCount = (count: { number: number }) => (
  <>
    <NumberBadge {...count} />
    <Picture name="disclosure_small" size={18} color={brand.colors.grey} />
  </>
);

/** A row for each of the edition's tabs from an index on. */
export function useTabRows(from: number): Row[] {
  const unread = useAppSelector((state) => state.home.unreadNotificationsCount);
  // A title is either a text key, which is translated, or an object whose plain text is shown as
  // it is.
  return config.tabs.slice(from).map(({ key, title, params }) => ({
    title: typeof title === 'string' ? strings(title) : title.plain,
    icon: tabIcons[key] ?? 'tabbar_me',
    right: key === 'notifications' && unread > 0 ? <UnreadCount number={unread} /> : undefined,
    // Each tab's key must also be the name of a navigation action. The cast gives these actions
    // one common signature, since they cannot be called as a union with these params, so the
    // compiler does not check that the params fit.
    onPress: () => (go[key] as (params?: TabStart) => void)(params),
  }));
}
