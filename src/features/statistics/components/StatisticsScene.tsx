/*
 * Draws the cards that the store's selector lists, in the order of that list, above a button that
 * opens their settings. One thunk loads what most of the screen reads, when the scene is first
 * shown, on a return and on a pull, and its outcome decides whether the failure notice appears.
 * The cards get just a loading flag from here, not their figures. The streaks card stands apart:
 * it does its own loading, so the scene makes it load again by changing its key.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MORVANTA, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { StatisticKey } from '@/resources/__base/config';
import { loadTests } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHealthStats, getTrainingStats } from '@/store/statistics/actions';
import { loadExercisePerActivity, loadLearningExercisePerActivity } from '@/store/statistics/breakdowns';
import { getStepsOverTimeWithStartDate } from '@/store/statistics/series';
import type { Thunk } from '@/store/types';
import { loadUser } from '@/store/user/actions';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { FailedState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { selectCardList } from '../cardList';
import { getCurrentPeriod } from '../periods';
import { ActivitiesCard } from './overview/ActivitiesCard';
import { CheckInsCard, StepsCard, WeeksCard } from './overview/BarCards';
import { FormCard, WeightCard } from './overview/BodyCards';
import { MeasurementsCard, TestsCard } from './overview/ListCards';
import { NumberCard } from './overview/NumberCard';
import type { CardProps } from './overview/StatisticCard';
import { StreaksCard } from './overview/StreaksCard';

/** All that the cards show. Tells whether everything came. */
const loadStatistics = (): Thunk<boolean> => async (dispatch) => {
  // The dates are worked out at each call, so a screen left open past midnight asks for the new
  // range at its next load.
  const { fromDate, toDate } = getCurrentPeriod('7d', today());
  // Every thunk is dispatched while this array is built, so they run side by side and none may
  // count on another's result. In the other editions a plain `true` takes the place of the
  // learning load, so that it counts as done.
  const loads = [
    dispatch(loadUser()),
    dispatch(getStepsOverTimeWithStartDate('day', fromDate, toDate, '7d')),
    dispatch(loadExercisePerActivity('4w')),
    isWL(TORVANE) || isWL(MORVANTA) ? dispatch(loadLearningExercisePerActivity('4w')) : true,
    dispatch(getTrainingStats()),
    dispatch(getHealthStats()),
    dispatch(loadTests()),
  ];
  // This waits for the slowest load even when an earlier one gave false. Results of true, false
  // and true give false. A load that rejects is not caught here, so the whole thunk rejects with
  // it.
  return (await Promise.all(loads)).every(Boolean);
};

/** One or two cards of half the width. */
const numbers = (left: 'distance' | 'weight_lifted', right?: 'distance') => (props: CardProps) => (
  <View style={styles.row}>
    <NumberCard of={left} {...props} />
    {right ? <NumberCard of={right} {...props} /> : <View style={styles.fill} />}
  </View>
);

/**
 * `numbers` is called here, once for each entry as the module loads, so these component types stay
 * the same between renders. Calling it while rendering would give a new type each time, and React
 * would mount those cards afresh.
 */
const cards: Record<StatisticKey, ComponentType<CardProps>> = {
  minutes_trained: (props) => <WeeksCard of="minutes" {...props} />,
  workouts: (props) => <WeeksCard of="workouts" {...props} />,
  distance: numbers('distance'),
  weight_lifted: numbers('weight_lifted'),
  'weight_lifted&distance': numbers('weight_lifted', 'distance'),
  steps: StepsCard,
  top_activities: (props) => <ActivitiesCard of="top_activities" {...props} />,
  top_learning_activities: (props) => <ActivitiesCard of="top_learning_activities" {...props} />,
  form: FormCard,
  measurements: MeasurementsCard,
  weight: WeightCard,
  check_ins: CheckInsCard,
  zezo_streaks: StreaksCard,
  tests: TestsCard,
};

/** The Statistics tab of my training: the cards that the member has chosen. */
export function StatisticsScene() {
  const dispatch = useAppDispatch();
  const { items } = useAppSelector(selectCardList);
  // Counts the pulls for the key of the streaks card. From `zezo_streaks 0` to `zezo_streaks 1`
  // React mounts a new card, while the other cards keep their key and their state.
  const [pulls, setPulls] = useState(0);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadStatistics()));
  // A return takes `onRefresh` itself and not `refresh`, so it leaves the count alone and the
  // streaks card stays mounted.
  useReturn(onRefresh);
  // Serves both the pull and the retry button, and hands back what `onRefresh` gives.
  const refresh = () => {
    setPulls(pulls + 1);
    return onRefresh();
  };

  // The failure notice stands above the cards and does not replace them, so they are drawn after a
  // failed load too.
  return (
    <RefreshableScrollView onRefresh={refresh} style={styles.ground} contentContainerStyle={styles.page}>
      {failed ? <FailedState compact onRetry={refresh} /> : null}
      {items.map((key) => {
        // A list may name cards that this app does not know.
        const Card: ComponentType<CardProps> | undefined = cards[key];
        // The streaks load by themselves, whenever they are first drawn.
        return Card ? <Card key={key === 'zezo_streaks' ? `${key} ${pulls}` : key} loading={loading} /> : null;
      })}
      <OutlineButton
        large
        text={strings('statistics.edit_statistics')}
        color={brand.colors.primary}
        onPress={() => ReactNavigationActions.statistics_settings()}
        style={styles.edit}
      />
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: brand.colors.page_background },
  page: { gap: 12, padding: 16, paddingBottom: 32 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  edit: { alignSelf: 'center', marginTop: 8, backgroundColor: brand.colors.white },
});
