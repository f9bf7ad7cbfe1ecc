import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { getDurationForExercise } from '@/store/logging/remembered';
import type { CurrentWorkout } from '@/store/logging/state';
import { getDuration } from './duration';
import { durationKeyOf } from './saveCurrentWorkout';
import { statusOf } from './statusOf';

const secondsSince = (time: number) => Math.round((Date.now() - time) / 1000);

/** The duration that the log screen shows. The measured time does not tick: it catches up when the member acts. */
export function useChosenDuration(workout: CurrentWorkout) {
  const [startTime] = useState(Date.now);
  // A stored entry or template that came without a time is not given one.
  const [cameWithout] = useState(!!(workout.id || workout.template_id) && !workout.duration);
  const [measured, setMeasured] = useState(0);
  const [remembered, setRemembered] = useState(0);
  const key = durationKeyOf(workout);

  useEffect(() => void getDurationForExercise(key).then(setRemembered), [key]);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setMeasured(secondsSince(startTime)));
    return () => listener.remove();
  }, [startTime]);

  // The time that it takes to write a plan or a template says nothing of the workout.
  const isAhead = ['planned', 'template'].includes(statusOf(workout) ?? '');
  return {
    /** It is also what a save stores. */
    shown:
      cameWithout && !workout.duration
        ? { seconds: 0 }
        : getDuration(workout.duration, isAhead ? 0 : measured, remembered),
    /** Brings the measured time up to date. */
    refresh: () => setMeasured(secondsSince(startTime)),
  };
}
