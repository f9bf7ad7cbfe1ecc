/*
 * Shows the history of one measured value as a list of changes, with a period picker and a summary
 * on top. The period decides which days are asked for; the answer becomes rows through
 * `changesOf`, and rows and summary share one scale. The answer is kept by `useLoad`, not selected
 * from the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { loadSingleStatHistory } from '@/store/statistics/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { FormInput } from '@/ui/fields/FormInput';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { HistoryHeadings, HistoryRow, HistorySummary } from '../components/HistoryRows';
import { changesOf, daysOf, type HistoryPeriod, historyPeriods } from '../measureHistory';
import { useScale } from '../useScale';

/** One measured value over time. */
export function MeasurementDetailScene({ route }: ScreenProps<'measurementDetails'>) {
  const { measurement } = route.params;
  const dispatch = useAppDispatch();
  const scale = useScale(measurement);
  const [period, setPeriod] = useState<HistoryPeriod>('statistics.last_three_months');
  // `period` is passed along so that another choice loads anew. The result defaults to an empty
  // list until there is an answer, and the remaining states go straight to the list.
  const { result = [], ...states } = useLoad(
    () => dispatch(loadSingleStatHistory(measurement.id, ...daysOf(period))),
    period,
  );
  useReturn(states.onRefresh);
  // One id was asked for, so just the first series counts. `slice` with `flatMap` turns an empty
  // answer into no rows, where reading the first element would need a check.
  const changes = result.slice(0, 1).flatMap(changesOf);

  // Two values may share a date, so the row keys add the index. The summary and the headings are
  // left out when there are no rows; the picker stays, so that another period can be chosen.
  return (
    <Screen edges={['top']}>
      <TopBar title={measurement.name} />
      <List
        {...states}
        data={changes}
        keyExtractor={({ date }, index) => `${date} ${index}`}
        renderItem={({ item }) => <HistoryRow {...item} scale={scale} />}
        empty={{ icon: 'statistic_calendar', text: strings('statistics.empty_period') }}
        ListHeaderComponent={
          <>
            <View style={styles.header}>
              <FormInput
                mode="picker"
                icon="statistic_calendar"
                placeholder={strings('statistics.period_placeholder')}
                value={period}
                pickerValues={historyPeriods.map((value) => ({ id: value, value, title: strings(value) }))}
                onChangeText={setPeriod}
                closeOnBackdrop
              />
              {changes.length > 0 ? <HistorySummary name={measurement.name} changes={changes} scale={scale} /> : null}
            </View>
            {changes.length > 0 ? <HistoryHeadings /> : null}
          </>
        }
        contentContainerStyle={styles.page}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  header: { gap: 16, padding: 16, paddingBottom: 4 },
});
