import { usePlayer, useWorkout } from '../../PlayerContext';
import { useTimer } from '../../timer/useTimer';
import { useItemActions } from '../../useItemActions';

/** The countdown of a rest or a timed exercise in the list, as the properties of its bar. */
export function useRowTimer(index: number, duration: number | null | undefined, selected: boolean, shown: boolean) {
  const { held } = usePlayer();
  const { select, setCompleted, setPlaying } = useItemActions(index);
  const running = Boolean(useWorkout((now) => selected && !held && now.isPlaying && !now.videoModeActive));
  const timer = useTimer({
    initialTime: duration,
    running,
    cuesWhenShown: shown,
    onTimeOver({ reset }) {
      reset();
      setCompleted(true);
    },
  });

  if (!selected) return { timer, state: 'idle', onPress: select } as const;
  return { timer, state: running ? 'playing' : 'paused', onPress: () => setPlaying(!running) } as const;
}
