import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { getDurationForExercise } from '@/store/training/remembered';
import type { CurrentWorkout } from '@/store/training/state';
import { getDuration } from './duration';
import { durationKeyOf } from './saveCurrentWorkout';

const secondsSince = (time: number) => Math.round((Date.now() - time) / 1000);

/** The duration that the log screen shows. The measured time does not tick: it catches up when the member acts. */
export function useChosenDuration(workout: CurrentWorkout) {
  const [startTime] = useState(Date.now);
  const [measured, setMeasured] = useState(0);
  const [remembered, setRemembered] = useState(0);
  const key = durationKeyOf(workout);

  useEffect(() => void getDurationForExercise(key).then(setRemembered), [key]);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setMeasured(secondsSince(startTime)));
    return () => listener.remove();
  }, [startTime]);

  return {
    shown: getDuration(workout.duration, measured, remembered),
    /** Brings the measured time up to date, and gives the seconds that then apply. */
    refresh(): number {
      const now = secondsSince(startTime);
      setMeasured(now);
      return getDuration(workout.duration, now, remembered).seconds;
    },
  };
}
