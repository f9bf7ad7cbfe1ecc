import { createSelector } from '@reduxjs/toolkit';
import type { UserPreferences } from '@/api/user/records';
import { statisticsConfig } from '@/config/config';
import { baseStatisticsConfig, type StatisticKey, type StatisticsCardList } from '@/resources/__base/config';
import type { RootState } from '@/store/types';
import { selectPreferences } from '@/store/user/selectors';

/** Each once. A list may hold keys that this app does not know, and keeps them. */
const keysOf = (list: readonly StatisticKey[] | undefined): StatisticKey[] =>
  [...new Set(Array.isArray(list) ? (list as StatisticKey[]) : [])].filter((key) => typeof key === 'string');

/** For an edition without cards of its own: none shows, until the member chooses some. */
const noCards: StatisticsCardList = {
  items: [],
  hidden: [...baseStatisticsConfig.items, ...baseStatisticsConfig.hidden],
};

/** The member's own cards. Those of the edition that their list lacks are hidden among them. */
export function cardListOf(
  own: UserPreferences['stats_json'] | undefined,
  edition: StatisticsCardList | null,
): StatisticsCardList {
  const offered = edition ?? noCards;
  if (typeof own !== 'object' || !Array.isArray(own?.items)) return offered;
  const [items, hidden] = [keysOf(own.items), keysOf(own.hidden)];
  const missing = [...offered.items, ...offered.hidden].filter((key) => !items.includes(key) && !hidden.includes(key));
  return { items, hidden: [...hidden, ...missing] };
}

/** The cards of the overview, and those that the settings offer. */
export const selectCardList = createSelector(
  (state: RootState) => selectPreferences(state)?.stats_json,
  (own) => cardListOf(own, statisticsConfig),
);
