/*
 * Draws a card with a name, a day and a row of figures. The first figure is written as the main
 * value, and those after it go through ChangeText with their change. The same name, day and
 * figures are joined into one label, which reaches the card only together with a press.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts, textOf } from '@/lib/text';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { ChangeText } from './ChangeText';

/**
 * Each caption also serves as the React key of its figure, so no two figures of one card may share
 * a caption.
 */
interface Props {
  name: string;
  /** As the service writes it, also with slashes. */
  date?: string;
  /** The value, then its changes. */
  figures: readonly { text: string; caption: string; change?: number }[];
  /**
   * Without it, the card gets neither a press nor a label, and shows no arrow.
   */
  onPress?: () => void;
}

/** A value and how it has changed. One that is measured opens its history. */
export function ValueCard({ name, date, figures, onPress }: Props) {
  // textOf comes first because the date may be absent and replaceAll needs a string. A date of
  // 2024/05/01 is shown as 2024-05-01.
  const day = textOf(date).replaceAll('/', '-');
  // The caption is put before its text, the other way round from the screen, so "82 kg" with the
  // caption "Now" is read as "Now 82 kg".
  const label = joinTexts([name, day, ...figures.map(({ text, caption }) => `${caption} ${text}`)]);
  const press = onPress ? { onPress, label } : {};
  return (
    <Card {...press} style={styles.card}>
      <View style={styles.row}>
        <Text variant="header" style={styles.fill}>
          {name}
        </Text>
        <Text size={12} color={brand.colors.light_text}>
          {day}
        </Text>
        {onPress ? <Picture name="arrow_right" size={18} color={brand.colors.grey} /> : null}
      </View>
      <View style={styles.figures}>
        {figures.map(({ text, caption, change }, index) => (
          <View key={caption} style={styles.figure}>
            {index === 0 ? <Text variant="h6">{text}</Text> : <ChangeText change={change} text={text} />}
            <Text size={12} color={brand.colors.light_text}>
              {caption}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  figures: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
  figure: { flex: 1, gap: 2 },
});
