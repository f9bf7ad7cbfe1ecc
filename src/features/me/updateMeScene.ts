import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { loadTests } from '@/store/diary/lists';
import { loadAchievements } from '@/store/gamification/actions';
import { getTrainingStats, getWeightStats } from '@/store/statistics/actions';
import { loadExercisePerActivity } from '@/store/statistics/breakdowns';
import type { Thunk } from '@/store/types';
import { loadUser } from '@/store/user/actions';

/** Loads all that the Me page shows, at once. Tells whether everything has come. */
export const updateMeScene = (): Thunk<boolean> => async (dispatch) => {
  const loaded = await Promise.all([
    // In the other editions the page shows what other screens have loaded.
    !isWL(PELNO) || dispatch(loadAchievements()),
    dispatch(loadUser()).then(({ id }) => id !== undefined),
    dispatch(getTrainingStats()),
    dispatch(getWeightStats()),
    dispatch(loadExercisePerActivity()),
    dispatch(loadTests()),
  ]);
  return loaded.every(Boolean);
};
