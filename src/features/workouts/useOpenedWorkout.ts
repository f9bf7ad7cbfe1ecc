import { useEffect, useEffectEvent, useState } from 'react';
import type { WorkoutTemplate } from '@/api/workouts/records';
import type { WorkoutRouteParams } from '@/navigation/params/workouts';
import { loadWorkoutTemplate, putWorkoutTemplateInState } from '@/store/home/workouts/actions';
import { selectWorkoutTemplate } from '@/store/home/workouts/selectors';
import { isPlan } from '@/store/home/workouts/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The workout that a page was opened for: the record that came along, or else the template, which is loaded. */
export function useOpenedWorkout({ templateId = '', workoutTemplate }: WorkoutRouteParams) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => selectWorkoutTemplate(state, templateId));
  const [outcome, setOutcome] = useState<{ loaded?: WorkoutTemplate }>();

  const load = async () => {
    setOutcome(undefined);
    setOutcome({ loaded: await dispatch(loadWorkoutTemplate(templateId)) });
  };
  const open = useEffectEvent(() => {
    if (workoutTemplate) dispatch(putWorkoutTemplateInState(workoutTemplate));
    else void load();
  });
  useEffect(() => open(), []);

  // A held plan never stands in for its template: the page would offer to skip that day.
  const workout = workoutTemplate ?? (held && !isPlan(held) ? held : outcome?.loaded);
  return { workout, failed: !!outcome && !workout, retry: load };
}
