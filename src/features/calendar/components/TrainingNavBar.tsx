/*
 * Puts together the items of the training page's navigation bar from the variant, the edition and
 * whether the page starts its tab. An item that does not apply stands in the list as false. Adding
 * is left to the caller through `onAdd`, while the saved workouts open by navigation.
 */
import { BREKKO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useBellItem } from '@/features/common/components/useBellItem';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { openProfile } from '@/features/common/openProfile';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { ZezoProfileImage } from '@/features/gamification/parts';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { NavBar } from '@/ui/bars/NavBar';
import type { NavItem } from '@/ui/bars/NavBarItem';
import type { TrainingVariant } from './trainingTabs';

export function TrainingNavBar({ variant, onAdd }: { variant: TrainingVariant; onAdd: () => void }) {
  const fendra = variant === 'fendra';
  const profile = useProfileItem(openProfile);
  const bell = useBellItem('left');
  // In an edition with many tabs it is the profile menu that opens this page.
  const isTabStart = useIsTabStart();

  // White label has the bell in every case, generic has it except in the BREKKO edition, and
  // Fendra goes without.
  const withBell = variant === 'whiteLabel' || (variant === 'generic' && !isWL(BREKKO));

  // Fendra's profile item keeps all its other properties and only has its drawing replaced, by the
  // spread.
  const items: (NavItem | false)[] = [
    isTabStart && (fendra ? { ...profile, component: () => <ZezoProfileImage icon="streak_white" /> } : profile),
    withBell && bell,
    {
      alignment: 'right',
      label: strings('trainingCalendar.add'),
      icon: fendra ? 'add_activity_button' : 'add',
      iconColor: fendra ? undefined : brand.colors.primary,
      action: onAdd,
    },
    {
      alignment: 'right',
      label: strings('trainingCalendar.saved_workouts'),
      icon: fendra ? 'bookmark' : 'folder',
      action: () => ReactNavigationActions.bookmarks(),
    },
  ];
  // The back button gives way exactly where the profile item appears, so the bar offers one or the
  // other.
  return <NavBar items={items} hideBack={isTabStart} />;
}
