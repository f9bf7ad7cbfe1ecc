import { AllChallengesTab } from '@/features/challenges/parts';
import { SocialStart, type SocialTab } from '@/features/social/components/SocialStart';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { MissionsTabScene } from '../components/missions/MissionsTabScene';
import { ZezoProfileImage } from '../components/ZezoProfileImage';

const tabs: SocialTab[] = [
  { name: 'Missions', label: 'gamification.challenges', component: MissionsTabScene },
  { name: 'AllChallenges', label: 'challenges.challenges', component: AllChallengesTab },
];

/** The gamification tab: challenges, streaks and leaderboards. */
export function GamificationHubScene() {
  return (
    <SocialStart
      title="tabbar.gamification_title"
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
