import type { WorkoutTemplate } from '@/api/workouts/records';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { putWorkoutTemplateInState } from '@/store/player/actions';
import { templateKeyOf } from '@/store/player/state';
import type { SyncThunk } from '@/store/types';

export const openPlayer =
  (workout: WorkoutTemplate): SyncThunk =>
  (dispatch) => {
    const templateId = templateKeyOf(workout);
    if (templateId === undefined) return;
    // A page in another tab may since have put its own record under the same key.
    dispatch(putWorkoutTemplateInState(workout));
    const fallbackImage = workout.header_url;
    ReactNavigationActions.performWorkoutList({ templateId, fallbackImage, isVideoModeAvailable: true });
  };
