import { useEffect, useEffectEvent, useState } from 'react';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isPlanOver } from '@/store/player/saves';
import { selectActiveWorkout } from '@/store/player/selectors';
import { templateKeyOf } from '@/store/player/state';
import { useReturn } from '@/ui/lists/useReturn';

/**
 * Closes a workout's page once the player has saved that workout, while the player still covers it: so no way out of the
 * player leads back here. A plan's page also closes when the plan has been performed or deleted without its list, or this
 * phone, having heard of it.
 */
export function useEndOfPlan(workout: WorkoutTemplate, leave: () => void): void {
  const dispatch = useAppDispatch();
  const performed = useAppSelector((state) => {
    const active = selectActiveWorkout(state, templateKeyOf(workout) ?? '');
    return active?.saved ? active.begunAt : undefined;
  });
  const [leftOver] = useState(performed);
  const [isOver, setIsOver] = useState(false);
  const hasEnded = isOver || (performed !== undefined && performed !== leftOver);
  const close = useEffectEvent(leave);

  useEffect(() => {
    if (hasEnded) close();
  }, [hasEnded]);

  const look = async () => {
    if (!(await dispatch(isPlanOver(workout)))) return;
    setIsOver(true);
    dispatch(updateNotations());
  };
  const onOpen = useEffectEvent(look);
  useEffect(() => void onOpen(), []);
  useReturn(look);
}
