/*
 * Opens one statistic, either as a plain list or as tabs of periods. For some statistics the day
 * of the latest entry is loaded first, and it decides which tab opens and where the custom period
 * starts. A tab that the route names or the member presses takes precedence over that choice.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import type { ScreenProps } from '@/navigation/types';
import type { StatisticKey } from '@/resources/__base/config';
import { loadLatestDateActivityByType } from '@/store/diary/lists';
import { useAppDispatch } from '@/store/hooks';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { MeasurementList } from '../components/details/MeasurementList';
import { StatisticDetails } from '../components/details/StatisticDetails';
import { TestList } from '../components/details/TestList';
import { fittingSpan, spansOf } from '../spans';

/** The entries whose latest day decides which tab opens. */
const datedBy: Partial<Record<StatisticKey, string>> = {
  minutes_trained: 'workout',
  workouts: 'workout',
  steps: 'steps',
  weight: 'weight',
};

/** Those that show everything at once, without periods. */
const lists: Partial<Record<StatisticKey, ComponentType>> = {
  measurements: MeasurementList,
  tests: TestList,
};

type Props = ScreenProps<'statisticDetailsScene'>;

/** One statistic, with a tab for each length of time. */
export function StatisticDetailsScene(props: Props) {
  const { title, key } = props.route.params;
  const List = lists[key];
  // The `key` on the tabs mounts them afresh for another statistic, so its latest day and the
  // member's choice are not carried over.
  return (
    <Screen edges={['top']}>
      <TopBar title={title} />
      {List ? <List /> : <PeriodTabs {...props} key={key} />}
    </Screen>
  );
}

function PeriodTabs({ route, navigation }: Props) {
  const dispatch = useAppDispatch();
  const statistic = route.params.key;
  const kind = datedBy[statistic];
  const spans = spansOf(statistic);
  // Null means the latest day is still awaited. An object without a day means there is none to
  // wait for, or none was found.
  const [latest, setLatest] = useState<{ day?: Day } | null>(kind ? null : {});
  const [hasChosen, setHasChosen] = useState(!!route.params.screen);

  // As an effect event it reads the current `hasChosen`, so a tab pressed during loading is
  // respected, and neither that nor `spans` makes the effect load again.
  const opened = useEffectEvent((day?: Day) => {
    setLatest({ day });
    const screen = day && fittingSpan(day, spans);
    if (screen && !hasChosen) navigation.setParams({ screen });
  });
  useEffect(() => {
    if (kind) void dispatch(loadLatestDateActivityByType(kind)).then((day) => opened(day));
  }, [dispatch, kind]);

  return (
    <TabNavigator
      screens={spans.map((type) => ({
        name: type,
        options: { title: strings(`statistics.${type}`) },
        // Only the custom tab waits, because its range begins at the latest day; the others count
        // from today.
        children: () =>
          type === 'custom' && !latest ? (
            <LoadingState />
          ) : (
            <StatisticDetails statistic={statistic} type={type} customStart={latest?.day} />
          ),
      }))}
      screenOptions={{ lazy: true, lazyPlaceholder: () => <LoadingState /> }}
      screenListeners={{ tabPress: () => setHasChosen(true) }}
    />
  );
}
