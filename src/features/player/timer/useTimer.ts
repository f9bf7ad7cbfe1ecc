import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { playLastThree, playStartStop } from '@/features/media/sounds';
import { onAppStateChange } from '@/platform/appState';
import { createTimer, type Timer } from './timer';

interface Options {
  /** Seconds; 1 when it is missing or 0. */
  initialTime: number | null | undefined;
  running: boolean;
  /** Each second from this one down sounds a cue. */
  cuesFrom?: number;
  /** Also sounds the cue when the timer comes into view within those seconds. */
  cuesWhenShown?: boolean;
  /** By default the time stands still while the app is in the background. */
  countsInBackground?: boolean;
  /** The timer stands at 0 until it is reset or restarted. */
  onTimeOver: (timer: Timer) => void;
}

/** A countdown with its cue sounds. Its steps do not redraw the caller, only what reads it with `useTime`. */
export function useTimer(options: Options): Timer {
  const { initialTime, running, cuesFrom = 5, cuesWhenShown = false, countsInBackground = false, onTimeOver } = options;
  const length = Math.max(1, Math.round(Number(initialTime)) || 0);
  const [timer, setTimer] = useState(() => createTimer(length));
  if (timer.length !== length) setTimer(createTimer(length));

  const cue = useEffectEvent((time: number) => {
    if (time > 0 && time <= cuesFrom) playLastThree();
  });
  const onStep = useEffectEvent((time: number) => {
    if (time > 0) return cue(time);
    playStartStop();
    onTimeOver(timer);
  });

  useEffect(() => {
    if (cuesWhenShown) cue(timer.time());
  }, [timer, cuesWhenShown]);

  useEffect(() => {
    if (!running) return;
    const start = () => timer.start((time) => onStep(time));
    start();
    const stopWatching = onAppStateChange((state) => {
      if (state === 'active') start();
      if (state === 'background' && !countsInBackground) timer.pause();
    });
    return () => {
      stopWatching();
      timer.pause();
    };
  }, [timer, running, countsInBackground]);

  return timer;
}

/** The seconds that are left. */
export const useTime = (timer: Timer): number => useSyncExternalStore(timer.subscribe, timer.time);
