import { useEffect, useEffectEvent } from 'react';
import type { WorkoutRouteParams } from '@/navigation/params/workouts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadWorkoutTemplate, putWorkoutTemplateInState } from '@/store/player/actions';
import { selectWorkoutTemplate } from '@/store/player/selectors';
import { isPlan } from '@/store/player/state';
import { useLoad } from '@/ui/lists/useLoad';

/** The workout that a page was opened for: the record that came along, or else the template, which is loaded. */
export function useOpenedWorkout({ templateId = '', workoutTemplate }: WorkoutRouteParams) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => selectWorkoutTemplate(state, templateId));
  const template = useLoad(workoutTemplate ? null : () => dispatch(loadWorkoutTemplate(templateId)));

  const keep = useEffectEvent(() => workoutTemplate && dispatch(putWorkoutTemplateInState(workoutTemplate)));
  useEffect(() => void keep(), []);

  // A held plan never stands in for its template: the page would offer to skip that day.
  const workout = workoutTemplate ?? (held && !isPlan(held) ? held : template.result);
  return { workout, failed: template.failed, gone: template.gone, retry: template.onRefresh };
}
