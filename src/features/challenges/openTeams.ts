import type { ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';

/** Opens the toplist of a challenge's teams, or of a division's. */
export const openTeams = (challenge: ChallengeRecord, sectionId?: number): void =>
  ReactNavigationActions.challengeToplist({
    type: 'teams',
    title: strings('challenges.teams_tab'),
    challenge,
    sectionId,
  });
