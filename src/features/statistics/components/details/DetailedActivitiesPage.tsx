/*
 * Shows the full list of activities for a period, with chips that choose what the list is ranked
 * by. The choice lives in the store and is shared by the general and the learning page, which
 * differ in their source and their filters. A chip dispatches the new choice, and the list follows
 * from the store.
 */
import { StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setTopActivityFilter } from '@/store/statistics/breakdowns';
import type { Breakdown } from '@/store/statistics/state';
import { FilterChips } from '@/ui/fields/FilterChips';
import type { Shown } from './shown';
import { TopActivities } from './TopActivities';

/**
 * The first part names a list of the breakdown and is what the store keeps; the second only picks
 * the text. They can differ: `kilometers` is shown as `distance`.
 */
type Filter = readonly [list: keyof Breakdown, title: 'minutes' | 'workouts' | 'distance' | 'at_the_center'];

const learningFilters: Filter[] = [
  ['minutes', 'minutes'],
  ['workouts', 'workouts'],
];

/**
 * Built once as the module loads, so the edition settles there whether the `gym` list is offered.
 */
const pages = {
  top_activities: {
    source: 'exercisePerActivity',
    filters: [
      ...learningFilters,
      ['kilometers', 'distance'],
      ...(isWL(FENDRA) ? [['gym', 'at_the_center'] as const] : []),
    ] satisfies Filter[],
  },
  top_learning_activities: { source: 'learningExercisePerActivity', filters: learningFilters },
} as const;

/** All activities of a period, by time, number or distance. */
export function DetailedActivitiesPage({ statistic, shown }: { statistic: keyof typeof pages; shown: Shown }) {
  const dispatch = useAppDispatch();
  const { source, filters } = pages[statistic];
  // The two pages share the choice, and one lacks some of the lists.
  const chosen = useAppSelector(({ home }) => home.topActivitiesFilter);
  // The fallback changes only what is drawn, not the store. With `kilometers` chosen, the learning
  // page shows `minutes`, and the general page still has `kilometers` afterwards.
  const list = filters.some(([value]) => value === chosen) ? chosen : 'minutes';
  return (
    <>
      <View style={styles.filters}>
        <FilterChips
          filters={filters.map(([value, title]) => ({ value, title: capitalize(strings(`statistics.${title}`)) }))}
          value={list}
          onChange={(value) => dispatch(setTopActivityFilter(value))}
        />
      </View>
      <TopActivities title={strings(`statistics.${statistic}`)} source={source} list={list} shown={shown} fullList />
    </>
  );
}

// A row that is swiped sideways reaches the screen's edges.
const styles = StyleSheet.create({ filters: { marginHorizontal: -16, marginVertical: -12 } });
