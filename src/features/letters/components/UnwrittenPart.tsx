/*
 * Shows a part of the letter that has no text yet: its number beside a card with the title, a hint
 * and the button to write it. Whether onWrite is given decides the whole state: without it the
 * button is disabled, and the card turns grey and loses its shadow.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { partTitle } from '../letterParts';
import { PartMark } from './PartMark';

interface Props {
  number: number;
  /** Absent while the part can't be written. */
  onWrite?: () => void;
}

/**
 * The group carries the title as its label because PartMark is hidden from screen readers.
 */
export const UnwrittenPart = ({ number, onWrite }: Props) => (
  <View role="group" aria-label={partTitle(number)} style={styles.row}>
    <PartMark number={number} />
    <Card style={[styles.card, !onWrite && styles.locked]}>
      <Text role="heading" variant="header">
        {partTitle(number)}
      </Text>
      <Text color={brand.colors.light_text}>{strings('letter.part_hint')}</Text>
      <GradientButton
        text={strings('letter.write')}
        colorPreset="primary"
        disabled={!onWrite}
        onPress={onWrite}
        style={styles.button}
      />
    </Card>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { flex: 1, gap: 4 },
  locked: { backgroundColor: brand.colors.grey_background, boxShadow: 'none' },
  button: { alignSelf: 'flex-start', minWidth: 125, marginTop: 8 },
});
