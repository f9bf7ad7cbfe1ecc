/*
 * Builds the store's navigation bar from items that each pair a label with an action, then picks
 * by edition and by whether a shop is known. Items that don't apply are passed to `NavBar` as
 * false, so the order of the list stays fixed.
 */
import type { ShopRecord } from '@/api/shop/records';
import { FENDRA, MARVO, OLVIKA, QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { openProfile } from '@/features/common/openProfile';
import { ZezoProfileImage } from '@/features/gamification/parts';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { NavBar } from '@/ui/bars/NavBar';
import type { NavItem } from '@/ui/bars/NavBarItem';

/** A chain with one shop needs no search and no word on who it is. */
const isPlain = isWL(FENDRA) || isWL(MARVO);

/** The member, and the ways into the store that are no tabs. */
export function StoreNavBar({ shop }: { shop: ShopRecord | undefined }) {
  // Called even where `streak` takes its place, because a hook must run on every render.
  const profile = useProfileItem(openProfile);
  const streak: NavItem = {
    alignment: 'left',
    label: strings('home.my_profile'),
    component: () => <ZezoProfileImage icon="streak_white" />,
    action: openProfile,
  };
  const info: NavItem = {
    alignment: 'left',
    label: strings('shop.about_channel_button'),
    icon: 'info',
    // The item is listed only with a shop; the check here also satisfies the type, which allows
    // undefined.
    action: () => shop && ReactNavigationActions.aboutShop({ shop }),
  };
  const search: NavItem = {
    alignment: 'right',
    label: strings('shop.search'),
    icon: 'search',
    action: () => ReactNavigationActions.search({ channelId: shop?.id }),
  };
  const favourites: NavItem = {
    alignment: 'right',
    label: strings('favorites.title'),
    icon: 'favourites',
    action: () => ReactNavigationActions.favorites(),
  };
  // Where `isWL(QN)` holds, the last three entries are all false and the first stands alone.
  return (
    <NavBar
      items={[
        isWL(FENDRA) ? streak : profile,
        !isPlain && !isWL(QN) && !!shop && info,
        !isPlain && !isWL(QN) && !!shop && search,
        !isWL(QN) && !isWL(OLVIKA) && favourites,
      ]}
    />
  );
}
