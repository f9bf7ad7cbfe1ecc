import { StyleSheet, View } from 'react-native';
import { joinTexts } from '@/lib/text';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { partTitle } from '../letterParts';
import { PartMark } from './PartMark';

interface Props {
  number: number;
  text: string;
  /** Opens the part to rewrite it. Without it all of the text is shown, under its heading. */
  onPress?: () => void;
}

/** A part of the letter, as the member wrote it. */
export function WrittenPart({ number, text, onPress }: Props) {
  const title = partTitle(number);
  if (!onPress) {
    return (
      <View style={styles.page}>
        <Text role="heading" variant="header">
          {title}
        </Text>
        <Card>
          <Text variant="large_body" style={styles.text}>
            {text}
          </Text>
        </Card>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <PartMark number={number} written />
      <Card label={joinTexts([title, text])} onPress={onPress} style={styles.beside}>
        {/* Line breaks would waste some of the few lines. */}
        <Text numberOfLines={5} style={styles.excerpt}>
          {text.replace(/\s+/g, ' ')}
        </Text>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  beside: { flex: 1 },
  text: { lineHeight: 26 },
  excerpt: { lineHeight: 22 },
});
