import type { ChallengeRecord } from '@/api/challenges/records';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { ChallengeLeaderboardView } from '@/features/challenges/components/toplists/ChallengeLeaderboardView';
import { GroupTab } from '@/features/groups/components/GroupTab';
import { strings } from '@/i18n/strings';
import { TabNavigator, type TabScreen } from '@/ui/bars/TabNavigator';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { IntegratedCoachProductScene } from './IntegratedCoachProductScene';

interface Props {
  program: ActiveProgramRecord;
  challenge?: ChallengeRecord;
  /** How many times the challenge has been brought up to date. */
  version: number;
  /** What became of the challenge's load. */
  failed: boolean;
  gone?: boolean;
  onRetry: () => void;
}

/** The program's page, beside the leaderboard of its challenge or the feed of its group. */
export function ProgramTabs({ program, challenge, version, failed, gone, onRetry }: Props) {
  const { challenge: hasChallenge, social_group: group } = program;
  const standIn = failed ? <FailedState gone={gone} onRetry={onRetry} /> : <LoadingState />;
  const page = (name: string, title: string): TabScreen => ({
    name,
    options: { title },
    children: () => (
      <IntegratedCoachProductScene {...{ program, challenge, version }} primary challengeStandIn={standIn} />
    ),
  });

  if (hasChallenge) {
    const leaderboard: TabScreen = {
      name: 'Leaderboard',
      options: { title: strings('campaign_challenge.leaderboard_title') },
      children: () => (challenge ? <ChallengeLeaderboardView challenge={challenge} /> : standIn),
    };
    return <TabNavigator screens={[page('Info', strings('challenges.info_tab')), leaderboard]} />;
  }
  if (!group) {
    // As wide as its title, which is a long one in some languages.
    const screenOptions = { tabBarItemStyle: { width: 'auto' } } as const;
    return <TabNavigator screens={[page('Info', strings('challenges.my_coaching'))]} screenOptions={screenOptions} />;
  }
  const meetUp: TabScreen = {
    name: 'meetUp',
    options: { title: strings('home.active_program.meet_up') },
    children: () => <GroupTab group={group} />,
  };
  return <TabNavigator screens={[page('myCoaching', strings('home.active_program.my_coaching')), meetUp]} />;
}
