/*
 * Each time the streaks or the known flag change, the pictures are brought up to date first, and
 * only then is it settled whether a main streak must be chosen. Nothing happens until the streaks
 * have come, and nothing is chosen once mainStreakInitiated is set.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { setMainStreakDialogDisplayed } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMainStreak, showMainStreak } from './streakActions';
import type { useStreaks } from './streaks';

/** Shows the main streak on the member's pictures. Only for who has never had one it chooses the platform's own. */
export function useMainStreak(held: ReturnType<typeof useStreaks>): void {
  const { streaks, hasMain } = held;
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => state.home.mainStreakInitiated);
  const isChoosing = useRef(false);

  const find = useEffectEvent(async () => {
    if (!streaks) return;
    dispatch(showMainStreak(held));
    if (isKnown || isChoosing.current) return;
    const proposed = hasMain ? undefined : streaks.all.find(({ customFields }) => customFields?.main_streak);
    if (hasMain || proposed) dispatch(setMainStreakDialogDisplayed(true));
    if (!proposed) return;
    // A ref, since the effect can run again during the wait, when the streaks are refreshed, and
    // would send the choice twice.
    isChoosing.current = true;
    await dispatch(setMainStreak(proposed));
    isChoosing.current = false;
  });
  // held is a new object at each render, so only these two start a run.
  useEffect(() => void find(), [streaks, isKnown]);
}
