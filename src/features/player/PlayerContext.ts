import { createContext, use } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { ExerciseHistoryEntry } from '@/store/logging/exerciseHistory';
import type { ActiveWorkout } from '@/store/player/items';
import { selectActiveWorkout } from '@/store/player/selectors';
import type { TemplateKey } from '@/store/player/state';
import { selectPreferences } from '@/store/user/selectors';

/** What all parts of the player share. Nothing in it changes with a tick: each part selects its own share of the workout. */
export interface Player {
  templateId: TemplateKey;
  fallbackImage: string;
  previousExerciseData: readonly ExerciseHistoryEntry[];
  /** Nothing counts down while the member is asked whether to resume, or while the workout is being saved. */
  held: boolean;
}

export const PlayerContext = createContext<Player | null>(null);

export function usePlayer(): Player {
  const player = use(PlayerContext);
  if (!player) throw new Error('This part belongs inside the workout player.');
  return player;
}

/** A part of the workout in progress. The caller is redrawn only when that part changes. */
export function useWorkout<Part>(select: (workout: ActiveWorkout) => Part): Part | undefined {
  const { templateId } = usePlayer();
  return useAppSelector((state) => {
    const workout = selectActiveWorkout(state, templateId);
    return workout && select(workout);
  });
}

export const useWeightUnit = (): string => useAppSelector((state) => selectPreferences(state).unit_weight);
