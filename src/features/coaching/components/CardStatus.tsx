/*
 * Shows a program's status as a small coloured label, laid over the top right corner of the view
 * that holds it. Words and both colours come from `chipOf` together, so a status is given its
 * looks there and not here.
 */
import { StyleSheet, View } from 'react-native';
import type { ProgramStatus } from '@/api/workouts/hubRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ScalingText } from '@/ui/text/ScalingText';
import { chipOf } from '../statuses';

/** The chip in the corner of a program's card, in the shape of a `PictureBadge`. */
export function CardStatus({ status }: { status: ProgramStatus }) {
  // `text` is a key, which is translated only when it is drawn.
  const { text, ground, ink } = chipOf(status);
  return (
    <View style={[styles.chip, { backgroundColor: ground }]}>
      <ScalingText variant="h8" color={ink} style={styles.text}>
        {strings(text)}
      </ScalingText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: 8,
    right: 8,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    boxShadow: '0 0 4px #00000059',
  },
  text: { fontSize: 12, textTransform: 'uppercase' },
});
