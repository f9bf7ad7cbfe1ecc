import type { AchievementRecord, AchievementTier } from '@/api/gamification/records';
import { numberOf } from '@/lib/numbers';

type Standing = Pick<AchievementTier, 'progress' | 'amount'>;

const progressOf = ({ progress }: Standing): number => numberOf(progress) ?? 0;
const amountOf = ({ amount }: Standing): number => numberOf(amount) ?? 0;

const isAhead = (tier: Standing): boolean => progressOf(tier) < amountOf(tier);

export const isEarned = (tier: Standing): boolean => progressOf(tier) > 0 && !isAhead(tier);

/** Only what is earned is at 100 %, however little is missing. */
export const percentOf = (tier: Standing): number =>
  isEarned(tier) ? 100 : Math.min(99, Math.round((100 * progressOf(tier)) / Math.max(amountOf(tier), 1)));

/** The tier that the member is working on, or the last once all are reached. */
export const currentTier = ({ tiers }: AchievementRecord): AchievementTier | undefined =>
  tiers?.find(isAhead) ?? tiers?.at(-1);

export const isUnderWay = (tier: AchievementTier | undefined): boolean =>
  !!tier && progressOf(tier) > 0 && !isEarned(tier);

export const achievementsInProgress = (achievements: readonly AchievementRecord[]) =>
  achievements.filter((achievement) => isUnderWay(currentTier(achievement))).slice(0, 3);

/** At most nine: all of a short list, and of a longer one those whose last tier is still ahead. */
export const milestones = (achievements: readonly AchievementRecord[]) =>
  achievements.length <= 9
    ? achievements
    : achievements
        .filter(({ tiers }) => {
          const last = tiers.at(-1);
          return last && isAhead(last);
        })
        .slice(0, 9);

/** A tier as lists show it: with the achievement's picture when it has none of its own. */
export type AchievementTierEntry = AchievementTier;

/** Of each achievement the tiers that are reached, and the one that comes next. */
function tierEntries(achievements: readonly AchievementRecord[]): AchievementTierEntry[] {
  return achievements.flatMap(({ icon, tiers }) => {
    const next = tiers.findIndex(isAhead);
    return tiers.slice(0, next < 0 ? undefined : next + 1).map((tier) => ({ ...tier, icon: tier.icon || icon }));
  });
}

/** Those under way first, the furthest at the front, then those not begun, then the earned ones. */
export function sortedTiers(achievements: readonly AchievementRecord[]): AchievementTierEntry[] {
  const entries = tierEntries(achievements);
  return [
    ...entries.filter(isUnderWay).sort((one, other) => progressOf(other) - progressOf(one)),
    ...entries.filter((tier) => progressOf(tier) === 0),
    ...entries.filter(isEarned),
  ];
}

export const earnedBadges = (achievements: readonly AchievementRecord[]) => tierEntries(achievements).filter(isEarned);
