import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import type { NavItem } from '@/ui/bars/NavBarItem';

/** The member's own picture, as the item at the left of a tab's `NavBar`. */
export function useProfileItem(action: () => void): NavItem {
  const image = useAppSelector((state) => selectUser(state).image);
  return { alignment: 'left', label: strings('home.my_profile'), icon: 'my_profile', image, action };
}
