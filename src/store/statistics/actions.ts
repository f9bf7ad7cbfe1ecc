import { StatisticsService } from '@/api/statistics/StatisticsService';
import { addDays, type Day, mondayOf, today } from '@/lib/days';
import { load } from '../work';
import { SUMMARY_SET } from './reducer';

/** Seven weeks back, to the Monday. Weeks count from Sunday here, so a Sunday moves on to the next day. */
const firstStatsDay = () => mondayOf(addDays(today(), 1 - 7 * 7));

export const getTrainingStats = () =>
  load({
    request: StatisticsService.getStats(firstStatsDay(), today()),
    loaded: (trainingStats) => SUMMARY_SET({ trainingStats }),
  });

export const getHealthStats = () =>
  load({
    request: StatisticsService.getHealthStats(),
    loaded: (healthStats) => SUMMARY_SET({ healthStats }),
  });

/** The last eight weeks. */
export const getWeightStats = () =>
  load({
    request: StatisticsService.getWeightStats(),
    loaded: (weightStats) => SUMMARY_SET({ weightStats }),
  });

/** The eight weeks up to a day, for the page of a weighing. */
export const loadWeightStats = (end: Day) => load({ request: StatisticsService.getWeightStats(end) });

/** The service wants dates. These ask for all there is. */
const ALL_TIME = ['2002-04-23', '2042-04-23'] as const;

export const loadStatHistory = (valueIds: readonly number[]) =>
  load({
    place: ['statHistory'],
    request: StatisticsService.getStatHistory(valueIds, ...ALL_TIME),
    loaded: (statHistory) => SUMMARY_SET({ statHistory }),
  });

/** Resolves to a list of one, or of none where the service knows nothing of the value. */
export const loadSingleStatHistory = (valueId: number, start: Day, end: Day) =>
  load({ request: StatisticsService.getStatHistory([valueId], start, end) });
