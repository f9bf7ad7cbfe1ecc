/*
 * Loads how exercise divides over activities and stores it by name and place. `breakdownLoader`
 * turns a table of service calls into a thunk creator, and the exported loaders differ in their
 * name and table. BREAKDOWN_LOADED carries the finished lists, with their days, to the reducer.
 */
import { StatisticsService } from '@/api/statistics/StatisticsService';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { addDays, today } from '@/lib/days';
import type { Thunk } from '../types';
import { claim, load } from '../work';
import { BREAKDOWN_LOADED, type BreakdownName, SUMMARY_SET } from './reducer';
import type { Breakdown, BreakdownPlace, Dated } from './state';

type Sources = Partial<Record<keyof Breakdown, typeof StatisticsService.getExerciseMinutes>>;

/**
 * Asks for the lists one after the other, and stores them only when all have come. Tells whether they have. A span
 * comes with its days; the others end today.
 */
const breakdownLoader =
  (name: BreakdownName, sources: Sources) =>
  (
    place: BreakdownPlace = '8w',
    fromDate = addDays(today(), -7 * Number.parseInt(place, 10)),
    toDate = today(),
  ): Thunk<boolean> =>
  async (dispatch) => {
    // Claimed before the first request, so a later call for the same name and place makes this one
    // stale.
    const isNewest = claim([name, place]);
    // Without dates the place gives the length: '4w' is read as 4, so the start lies 28 days back.
    const breakdown: Dated<Breakdown> = { fromDate, toDate };
    for (const [list, source] of Object.entries(sources)) {
      const loaded = await dispatch(load({ request: source(fromDate, toDate) }));
      if (!loaded) return false;
      breakdown[list as keyof Breakdown] = loaded.activities;
    }
    // An overtaken run stores nothing but still resolves to true, as its lists did come.
    if (isNewest()) dispatch(BREAKDOWN_LOADED({ name, place, breakdown }));
    return true;
  };

export const loadExercisePerActivity = breakdownLoader('exercisePerActivity', {
  minutes: StatisticsService.getExerciseMinutes,
  kilometers: StatisticsService.getExerciseKilometers,
  workouts: StatisticsService.getExerciseWorkouts,
  ...(isWL(FENDRA) && { gym: StatisticsService.getCenterWorkouts }),
});

export const loadLearningExercisePerActivity = breakdownLoader('learningExercisePerActivity', {
  minutes: StatisticsService.getLearningExerciseMinutes,
  workouts: StatisticsService.getLearningExerciseWorkouts,
});

export const setTopActivityFilter = (topActivitiesFilter: keyof Breakdown) => SUMMARY_SET({ topActivitiesFilter });
