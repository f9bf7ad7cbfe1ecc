import { useEffect, useEffectEvent, useRef } from 'react';
import { setMainStreakDialogDisplayed, setMainStreakInfo } from '@/store/home/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMainStreak } from './streakActions';
import { mainStreakOf, type useStreaks } from './streaks';

/**
 * After a sign-in or an update the app does not know the main streak. It takes the one that the member has chosen;
 * only for who has none it chooses the platform's own.
 */
export function useMainStreak({ streaks, hasMain }: ReturnType<typeof useStreaks>): void {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => state.home.mainStreakInitiated);
  const isChoosing = useRef(false);

  const find = useEffectEvent(async () => {
    if (!streaks || isKnown || isChoosing.current) return;
    const held = streaks.ongoing.find(({ master }) => master);
    const proposed = hasMain ? undefined : streaks.all.find(({ customFields }) => customFields?.main_streak);
    if (held) dispatch(setMainStreakInfo(mainStreakOf(held)));
    if (held || proposed) dispatch(setMainStreakDialogDisplayed(true));
    if (!proposed) return;
    isChoosing.current = true;
    await dispatch(setMainStreak(proposed));
    isChoosing.current = false;
  });
  useEffect(() => void find(), [streaks, isKnown]);
}
