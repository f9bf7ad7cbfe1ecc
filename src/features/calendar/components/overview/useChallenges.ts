import { notBuilt } from '@/lib/notBuilt';
import { useAppSelector } from '@/store/hooks';

interface Challenges {
  /** The member's favourites among the active challenges. */
  favourites: readonly { id: number }[];
  loading: boolean;
  /** The campaign's challenge, unless the member has hidden it. */
  campaign?: { id?: number };
}

const NONE: Challenges = { favourites: [], loading: false };

const selectOverviewChallenges: (state: unknown) => Challenges | null = notBuilt('selectOverviewChallenges');

export const useChallenges = (): Challenges => useAppSelector(selectOverviewChallenges) ?? NONE;
