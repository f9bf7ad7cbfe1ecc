import { useEffect, useEffectEvent, useRef } from 'react';
import { setMainStreakDialogDisplayed, setMainStreakInfo } from '@/store/home/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMainStreak } from './streakActions';
import { mainStreakOf, type useStreaks } from './streaks';

/**
 * Keeps the member's pictures at the main streak as it is now: it may have ended while the app was closed, or been
 * changed on another phone. Only for who has never had one it chooses the platform's own.
 */
export function useMainStreak({ streaks, hasMain }: ReturnType<typeof useStreaks>): void {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => state.home.mainStreakInitiated);
  const isChoosing = useRef(false);

  const find = useEffectEvent(async () => {
    if (!streaks) return;
    const held = streaks.ongoing.find(({ master }) => master);
    if (held) dispatch(setMainStreakInfo(mainStreakOf(held)));
    if (isKnown || isChoosing.current) return;
    const proposed = hasMain ? undefined : streaks.all.find(({ customFields }) => customFields?.main_streak);
    if (held || proposed) dispatch(setMainStreakDialogDisplayed(true));
    if (!proposed) return;
    isChoosing.current = true;
    await dispatch(setMainStreak(proposed));
    isChoosing.current = false;
  });
  useEffect(() => void find(), [streaks, isKnown]);
}
