import { useMemo } from 'react';
import { type FollowedStreak, followedStreaksShape, LIST_ZEZO_STREAKS } from '@/api/gamification/followedStreaks';
import type { MainStreak } from '@/api/gamification/records';
import { GET_STREAKS, type StreakRecord, streaksShape } from '@/api/gamification/streaks';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';

/** "day" or "week" as the count wants it: none is "0 days". Nothing for another unit. */
export function getUnitLabel(unit: unknown, count: number): string {
  if (unit === 'day') return strings(count === 1 ? 'gamification.day' : 'gamification.days', { count });
  if (unit === 'week') return strings(count === 1 ? 'gamification.week' : 'gamification.weeks', { count });
  return '';
}

/** The days or weeks in a row, such as "3 days". */
export function streakText({ contextRule, userState }: StreakRecord): string {
  const count = userState?.streak ?? 0;
  return amountText(count, getUnitLabel(contextRule?.unit, count));
}

/** What is kept of the main streak, for the member's pictures. */
export const mainStreakOf = ({ id, icon, amount, userState }: StreakRecord): MainStreak => ({
  id,
  icon,
  amount: amount ?? 0,
  streak: userState?.streak ?? 0,
});

/** A streak, and whether the member follows it and has it as the main one. */
export interface StreakEntry extends StreakRecord {
  optIn: boolean;
  master: boolean;
}

export function splitStreaks(streaks: readonly StreakRecord[], followed: readonly FollowedStreak[]) {
  const masters = new Map(followed.map(({ id, master }) => [id, !!master]));
  const entries = streaks.map((streak): StreakEntry => {
    return { ...streak, optIn: masters.has(streak.id), master: masters.get(streak.id) ?? false };
  });
  return {
    all: entries,
    ongoing: entries.filter(({ optIn }) => optIn),
    available: entries.filter(({ optIn }) => !optIn),
  };
}

/** The streaks there are, those that the member follows, and the states of a list. */
export function useStreaks() {
  const all = useGraphql(GET_STREAKS, {
    clientName: 'zezo',
    variables: { take: 100, skip: 0 },
    shape: streaksShape,
  });
  const followed = useGraphql(LIST_ZEZO_STREAKS, { clientName: 'pelno', shape: followedStreaksShape });
  const listed = all.result?.streaks.items;
  const held = followed.result?.listZezoStreaks;
  const streaks = useMemo(() => listed && held && splitStreaks(listed, held), [listed, held]);
  return {
    /** Undefined until both have come. */
    streaks,
    /** Whether the member has chosen a main streak, also one that is no longer listed. */
    hasMain: held?.some(({ master }) => master) ?? false,
    loading: !streaks && (all.loading || followed.loading),
    failed: all.failed || followed.failed,
    onRefresh: async () => void (await Promise.all([all.onRefresh(), followed.onRefresh()])),
  };
}
