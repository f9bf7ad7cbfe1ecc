/*
 * Draws a rest between exercises as a draggable row, its duration between two lines. A press opens
 * the rest prompt with the present seconds, and the answer goes straight to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { restText } from '@/i18n/times';
import { Hairline } from '@/ui/layout/Hairline';
import { DraggableRow } from '@/ui/lists/DraggableRow';
import type { MenuItem } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { askRest } from '../../prompts';

interface Props {
  seconds: number;
  moves: readonly MenuItem[];
  /**
   * Gets the new total and not a difference: 1 minute and 30 seconds in the prompt arrive as 90.
   */
  onChange: (seconds: number) => void;
  onDelete: () => void;
}

export function LogExercisesRest({ seconds, moves, onChange, onDelete }: Props) {
  // One text for the row's label and for what is drawn, so the two cannot differ.
  const text = restText(seconds);
  return (
    <DraggableRow
      label={text}
      moves={moves}
      onPress={() => askRest(strings('workout.rest'), seconds, onChange, onDelete)}
    >
      <View style={styles.row}>
        <Hairline style={styles.line} />
        <Text variant="subTitle" color={brand.colors.light_text}>
          {text}
        </Text>
        <Hairline style={styles.line} />
      </View>
    </DraggableRow>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  line: { flex: 1 },
});
