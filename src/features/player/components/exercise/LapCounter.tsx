import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';
import type { LapCount } from '../../useLapCount';
import { Stepper } from './Stepper';

function readLaps(text: string) {
  const laps = text === '' ? 0 : Number.parseInt(text, 10);
  if (Number.isNaN(laps)) return null;
  const value = Math.max(0, laps);
  return { value, text: text && String(value) };
}

/** The round that runs, or the field in which the member counts the laps. */
export function LapCounter({ count, onDark }: { count: LapCount; onDark?: boolean }) {
  if (count.roundText) {
    return onDark ? null : (
      <Text variant="h5" align="center">
        {count.roundText}
      </Text>
    );
  }
  return (
    <View style={styles.row}>
      <Stepper
        label={strings('workout.laps')}
        value={count.lapsDone}
        text={String(count.lapsDone)}
        read={readLaps}
        onChange={count.setLapsDone}
        inputMode="numeric"
        onDark={onDark}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { width: 190, flexDirection: 'row', alignSelf: 'center' } });
