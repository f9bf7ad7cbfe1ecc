import { ChallengesTab } from '@/features/challenges/parts';
import { ZezoProfileImage } from '@/features/gamification/parts';
import { strings } from '@/i18n/strings';
import { isNotBuilt } from '@/lib/notBuilt';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { selectUser } from '@/store/home/user/selectors';
import { useAppSelector } from '@/store/hooks';
import { flowTab, friendsTab, groupsTab, SocialStart, type SocialTab } from '../components/SocialStart';

const tabs: SocialTab[] = [
  flowTab,
  friendsTab,
  groupsTab,
  { name: 'Challenges', label: 'challenges.challenges', component: ChallengesTab },
];

export function FendraSocial() {
  const image = useAppSelector((state) => selectUser(state).image);
  return (
    <SocialStart
      tabs={tabs}
      picture={{
        alignment: 'left',
        label: strings('home.my_profile'),
        component: isNotBuilt(ZezoProfileImage) ? undefined : () => <ZezoProfileImage />,
        image,
        icon: 'my_profile',
        action: () => ReactNavigationActions.navbar({ screen: 'my_pages' }),
      }}
    />
  );
}
