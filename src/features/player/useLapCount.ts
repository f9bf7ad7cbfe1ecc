import { useState } from 'react';
import { strings } from '@/i18n/strings';
import type { TimedLapItem } from '@/store/player/items';
import { useItemActions } from './useItemActions';

/**
 * The laps done of a lap against the clock. Of several rounds the clock counts them; otherwise the member does,
 * and that count is kept in the workout like any other entered value.
 */
export function useLapCount({ data, completed }: TimedLapItem, index: number) {
  const { enter } = useItemActions(index);
  const { iterations = 0, done_iterations_completed: stored } = data;
  const counted = Number(stored) || 0;
  const hasRounds = iterations > 1;
  const [roundsDone, setRoundsDone] = useState(completed ? counted : 0);
  const lapsDone = hasRounds ? roundsDone : counted;
  const round = Math.min(lapsDone + 1, iterations);

  return {
    lapsDone,
    /** "Lap 2 of 3", or nothing when the member counts. */
    roundText: hasRounds ? strings('workout.lap_x_of_y', { x: round, y: iterations }) : undefined,
    setLapsDone: (laps: number) => enter('done_iterations', laps),
    /** A lap that is completed was done at least once. */
    storeLaps: (laps = lapsDone) => enter('done_iterations', Math.max(laps, 1)),
    /** Counts the round that has just run out. */
    endRound() {
      const laps = hasRounds ? round : lapsDone + 1;
      if (hasRounds) setRoundsDone(laps);
      return { laps, isLast: laps >= iterations };
    },
  };
}

export type LapCount = ReturnType<typeof useLapCount>;
