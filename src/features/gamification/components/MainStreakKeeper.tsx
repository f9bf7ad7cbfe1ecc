import { useEffect } from 'react';
import { setMainStreakInfo } from '@/store/home/gamification/actions';
import { useAppDispatch } from '@/store/hooks';
import { mainStreakOf, useStreaks } from '../streaks';

/** Keeps the count on the member's pictures as it is now, and draws nothing itself. */
export function MainStreakKeeper() {
  const dispatch = useAppDispatch();
  const { streaks } = useStreaks();
  useEffect(() => {
    const main = streaks?.ongoing.find(({ master }) => master);
    if (main) dispatch(setMainStreakInfo(mainStreakOf(main)));
  }, [streaks, dispatch]);
  return null;
}
