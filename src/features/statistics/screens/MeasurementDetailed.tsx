/*
 * Draws a page titled by its route with a single picker of periods. The choice is held in local
 * state as a position in PERIOD, which also serves as the id of each picker entry.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { FormInput } from '@/ui/fields/FormInput';
import { Screen } from '@/ui/layout/Screen';
import { PERIOD } from '../periods';

/** Chooses a period, and shows nothing for it. */
export function MeasurementDetailed({ route }: ScreenProps<'measurementDetailed'>) {
  // Found by its key, so reordering PERIOD keeps the same default, now position 1.
  const [period, setPeriod] = useState<number>(PERIOD.indexOf('statistics.last_three_months'));
  return (
    <Screen>
      <TopBar title={route.params.title} />
      <FormInput
        mode="picker"
        icon="statistic_calendar"
        placeholder={strings('statistics.period_placeholder')}
        value={period}
        pickerValues={PERIOD.map((text, value) => ({ id: value, value, title: strings(text) }))}
        onChangeText={setPeriod}
        containerStyle={styles.field}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ field: { margin: 16 } });
