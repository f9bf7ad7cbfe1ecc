/*
 * Lists the member's body measures from the store, each as a card with its current value and two
 * changes. The list loads the health statistics on first show and again on a return, and the
 * hook's states go straight to the list component. A press on a card hands the whole measure to
 * the history screen. With nothing to list, a button leads to adding measurements.
 */
import Ruler from 'lucide-react-native/icons/ruler';
import { StyleSheet } from 'react-native';
import type { MeasureSummary } from '@/api/statistics/records';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { measurementText } from '@/i18n/unitTexts';
import { signed } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHealthStats } from '@/store/statistics/actions';
import { selectMeasures } from '@/store/statistics/selectors';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { ValueCard } from './ValueCard';

/** The member's body measures. Each opens its history. */
export function MeasurementList() {
  const dispatch = useAppDispatch();
  // Read once here and passed to each row, so that the rows need no units hook of their own.
  const unit = useUnits().measures;
  const measures = useAppSelector(selectMeasures);
  const states = useLoad(() => dispatch(getHealthStats()));
  useReturn(states.onRefresh);
  // Until the store has measures the list gets an empty array, and the spread states tell it how
  // the load stands. The index in the key keeps two rows apart even if they share an id.
  return (
    <List
      {...states}
      data={measures ?? []}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item }) => <Measure measure={item} unit={unit} />}
      empty={{
        icon: Ruler,
        title: strings('statistics.add_your_measurements'),
        text: strings('statistics.measurements_will_show'),
        action: { text: strings('statistics.add_measurement'), onPress: () => ReactNavigationActions.measurements() },
      }}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * All three texts use the same unit, and the two changes also get a sign. Only the last change is
 * passed on as a number as well as a text; the total change is text alone.
 */
function Measure({ measure, unit }: { measure: MeasureSummary; unit?: string }) {
  const { name, date, current_value, current_change, total_change } = measure;
  return (
    <ValueCard
      name={name}
      date={date}
      figures={[
        { text: measurementText(current_value, unit), caption: strings('statistics.current') },
        {
          text: signed(current_change, measurementText(current_change, unit)),
          caption: strings('statistics.last_change'),
          change: current_change,
        },
        {
          text: signed(total_change, measurementText(total_change, unit)),
          caption: strings('statistics.total_change'),
        },
      ]}
      onPress={() => ReactNavigationActions.measurementDetails({ measurement: measure })}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } });
