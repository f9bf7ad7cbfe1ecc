import { PELNO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { loadTests } from '@/store/home/diary/lists';
import { loadAchievements } from '@/store/home/gamification/actions';
import { getTrainingStats, getWeightStats } from '@/store/home/statistics/actions';
import { loadExercisePerActivity } from '@/store/home/statistics/breakdowns';
import { loadUser } from '@/store/home/user/actions';
import type { Thunk } from '@/store/types';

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
