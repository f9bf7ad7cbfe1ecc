import type { ChallengeEntry } from '@/api/challenges/records';
import { hasFailed } from '@/store/busy';
import { campaignLoading, favouriteChallengesLoading } from '@/store/challenges/overview';
import { useAppSelector } from '@/store/hooks';

const NONE: readonly ChallengeEntry[] = [];

/** The member's favourites among the running challenges, and the campaign, unless its card has been closed. */
export const useChallenges = () => ({
  favourites: useAppSelector(({ challenges }) => (challenges.lists.activeFavorites?.rows ?? NONE) as typeof NONE),
  /** Nothing has come yet, and nothing has failed. */
  awaited: useAppSelector(
    (state) => !state.challenges.lists.activeFavorites && !hasFailed(state, favouriteChallengesLoading),
  ),
  /** Nothing has come yet, since the last try has failed, and the last time there were some, if that is known. */
  missing: useAppSelector(
    (state) =>
      !state.challenges.lists.activeFavorites &&
      hasFailed(state, favouriteChallengesLoading) &&
      state.home.challengeCount !== 0,
  ),
  /** How many to expect, when it is known from the last time. */
  expected: useAppSelector(({ home }) => home.challengeCount),
  campaign: useAppSelector(({ challenges }) =>
    challenges.hideCampaignChallenge ? null : challenges.campaignChallenge,
  ),
  /** The last start had it, and this one does not know yet. */
  campaignAwaited: useAppSelector(
    (state) => state.home.hasCampaign && !state.challenges.campaignChallenge && !hasFailed(state, campaignLoading),
  ),
});
