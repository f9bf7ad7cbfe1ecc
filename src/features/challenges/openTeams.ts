import type { ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { navigationRef } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';

/** Opens the toplist of a challenge's teams, or of a division's. */
export function openTeams(challenge: ChallengeRecord, sectionId?: number): void {
  const params = { type: 'teams', title: strings('challenges.teams_tab'), challenge, sectionId } as const;
  const onTop = navigationRef.getCurrentRoute();
  // The list of all divisions has the same route, and stays beneath.
  if (onTop?.name === 'challengeToplist' && onTop.params.sectionId !== sectionId) {
    ReactNavigationActions.push('challengeToplist', params);
  } else {
    ReactNavigationActions.challengeToplist(params);
  }
}
