import type { ChallengeRecord } from '@/api/challenges/records';
import { ChallengeLeaderboardView } from '@/features/challenges/components/toplists/ChallengeLeaderboardView';
import { DiaryScene } from '@/features/letters/components/journal/DiaryScene';
import { Screen } from '@/ui/layout/Screen';

/** The journal, which the letters edition shows as a tab. */
export const JournalPage = () => (
  <Screen edges={['top']}>
    <DiaryScene />
  </Screen>
);

/** The first of all toplists, which a company challenge shows as a tab. */
export const LeaderboardPage = ({ challenge }: { challenge: ChallengeRecord }) => (
  <Screen edges={['top']}>
    <ChallengeLeaderboardView challenge={challenge} />
  </Screen>
);
