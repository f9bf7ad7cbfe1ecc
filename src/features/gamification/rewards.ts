import type { Reward } from '@/api/gamification/records';

/** How much of one currency the rewards come to. */
export const sumOf = (rewards: readonly Reward[] | null | undefined, currency: string): number =>
  (rewards ?? []).reduce((sum, reward) => sum + (reward.currency === currency ? reward.amount : 0), 0);
