/*
 * Shows either the text of the running round or a stepper for counting laps, as the lap count it
 * is given decides.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { MOST_LAPS } from '@/ui/fields/Stepper';
import { Text } from '@/ui/text/Text';
import type { LapCount } from '../../useLapCount';
import { NamedStepper } from './NamedStepper';

/** The round that runs, or the field in which the member counts the laps. */
export function LapCounter({ count, onDark }: { count: LapCount; onDark?: boolean }) {
  // A round text rules out the stepper. On a dark ground even that text is left out, so nothing is
  // drawn.
  if (count.roundText) {
    return onDark ? null : (
      <Text variant="h5" align="center">
        {count.roundText}
      </Text>
    );
  }
  return (
    <View style={styles.row}>
      <NamedStepper
        label={strings('workout.laps')}
        value={count.lapsDone}
        max={MOST_LAPS}
        onChange={count.setLapsDone}
        onDark={onDark}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { width: 190, flexDirection: 'row', alignSelf: 'center' } });
