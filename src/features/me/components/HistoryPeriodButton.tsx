/*
 * Shows the current period on a button and lets the member turn through the others in a sheet. The
 * turned row is held here until it is confirmed, so the parent hears of a new period through
 * onChoose alone, and cancelling drops the row.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';
import { type HistoryPeriod, historyPeriods } from '../measureHistory';

interface Props {
  period: HistoryPeriod;
  onChoose: (period: HistoryPeriod) => void;
}

/** Names the period that is shown, and asks for another. */
export function HistoryPeriodButton({ period, onChoose }: Props) {
  // Null means that the sheet is closed, so this one value holds both its visibility and the row
  // under the wheel.
  const [turnedTo, setTurnedTo] = useState<number | null>(null);
  const index = turnedTo ?? historyPeriods.indexOf(period);
  const select = () => {
    setTurnedTo(null);
    // A period outside the list gives index -1, which finds no entry, so the current period is
    // passed back.
    onChoose(historyPeriods[index] ?? period);
  };
  return (
    <>
      <OutlineButton
        text={strings(period)}
        size="medium"
        color={brand.colors.text.dark}
        onPress={() => setTurnedTo(index)}
        style={styles.button}
      />
      <ChoiceSheet
        visible={turnedTo !== null}
        label={strings('statistics.period_placeholder')}
        choices={historyPeriods.map((value) => ({ value, title: strings(value) }))}
        index={index}
        // A wheel may still be turning after the sheet has been closed.
        onIndexChange={(row) => setTurnedTo((current) => (current === null ? null : row))}
        closeOnBackdrop
        onSelect={select}
        onCancel={() => setTurnedTo(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
