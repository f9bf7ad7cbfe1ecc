import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { useIsTabStart } from '../useIsTabStart';

/** For the `TopBar` of a screen that may be a tab's first: there, the way to the profile menu. */
export function useProfileButton(): BarButton[] {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const isTabStart = useIsTabStart();
  if (!isLoggedIn || !isTabStart) return [];
  return [
    { icon: 'my_profile', label: strings('home.my_profile'), action: () => ReactNavigationActions.profileScene() },
  ];
}
