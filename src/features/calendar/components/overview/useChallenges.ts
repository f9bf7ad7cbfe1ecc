import type { ChallengeEntry } from '@/api/challenges/records';
import { isBusy } from '@/store/busy';
import { favouriteChallengesLoading } from '@/store/challenges/overview';
import { useAppSelector } from '@/store/hooks';

const NONE: readonly ChallengeEntry[] = [];

/** The member's favourites among the running challenges, and the campaign, unless its card has been closed. */
export const useChallenges = () => ({
  favourites: useAppSelector(({ challenges }) => (challenges.lists.activeFavorites?.rows ?? NONE) as typeof NONE),
  loading: useAppSelector((state) => isBusy(state, favouriteChallengesLoading)),
  campaign: useAppSelector(({ challenges }) =>
    challenges.hideCampaignChallenge ? null : challenges.campaignChallenge,
  ),
});
