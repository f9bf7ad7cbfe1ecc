import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { showMainStreak } from '../streakActions';
import { useStreaks } from '../streaks';

/** Keeps the count on the member's pictures as it is now, and draws nothing itself. */
export function MainStreakKeeper() {
  const dispatch = useAppDispatch();
  const held = useStreaks();
  const onStreaks = useEffectEvent(() => dispatch(showMainStreak(held)));
  useEffect(() => onStreaks(), [held.streaks]);
  return null;
}
