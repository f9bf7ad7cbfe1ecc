import { ChallengesTab } from '@/features/challenges/parts';
import { ZezoProfileImage } from '@/features/gamification/parts';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { flowTab, friendsTab, groupsTab, SocialStart, type SocialTab } from '../components/SocialStart';

const tabs: SocialTab[] = [
  flowTab,
  friendsTab,
  groupsTab,
  { name: 'Challenges', label: 'challenges.challenges', component: ChallengesTab },
];

export function FendraSocial() {
  return (
    <SocialStart
      tabs={tabs}
      picture={{
        alignment: 'left',
        label: strings('home.my_profile'),
        component: () => <ZezoProfileImage icon="streak_white" />,
        action: () => ReactNavigationActions.navbar({ screen: 'my_pages' }),
      }}
    />
  );
}
