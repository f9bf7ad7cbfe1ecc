/*
 * Sets up the hub as four tabs inside `SocialStart`, with the member's picture on the left leading
 * to the profile. The tab list is fixed at module level, and its labels are translation keys,
 * whereas the picture's label is already translated text.
 */
import { AllChallengesTab } from '@/features/challenges/parts';
import { openProfile } from '@/features/common/openProfile';
import { SocialStart, type SocialTab } from '@/features/social/components/SocialStart';
import { strings } from '@/i18n/strings';
import { LeaderboardScene } from '../components/leaderboard/LeaderboardScene';
import { MissionsTabScene } from '../components/missions/MissionsTabScene';
import { StreaksView } from '../components/streaks/StreaksView';
import { ZezoProfileImage } from '../components/ZezoProfileImage';

/**
 * Wrapped because a tab takes a component without props of its own. Defined outside the render so
 * its identity stays the same; a new function each time would make React remount the tab.
 */
const StreakTab = () => <StreaksView withDialog />;

const tabs: SocialTab[] = [
  { name: 'Missions', label: 'gamification.challenges', component: MissionsTabScene },
  { name: 'Streak', label: 'gamification.streak', component: StreakTab, options: { lazy: true } },
  { name: 'Leaderboard', label: 'gamification.leaderboard', component: LeaderboardScene, options: { lazy: true } },
  { name: 'AllChallenges', label: 'challenges.yours', component: AllChallengesTab },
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
        action: openProfile,
      }}
    />
  );
}
