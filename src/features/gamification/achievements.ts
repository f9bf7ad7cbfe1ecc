import type { AchievementRecord, AchievementTier } from '@/api/gamification/records';

/** The tier that the member is working on, or the last once all are reached. */
export const currentTier = ({ tiers }: AchievementRecord): AchievementTier | undefined =>
  tiers?.find(({ progress, amount }) => progress < amount) ?? tiers?.at(-1);

export const isUnderWay = (tier: AchievementTier | undefined): boolean =>
  !!tier && tier.progress > 0 && tier.progress < tier.amount;

export const achievementsInProgress = (achievements: readonly AchievementRecord[]) =>
  achievements.filter((achievement) => isUnderWay(currentTier(achievement))).slice(0, 3);
