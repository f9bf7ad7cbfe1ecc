/*
 * Closes a card with a hairline and a row of star, text and count, the count coming as finished
 * text so that each caller can choose its own notation.
 */
import { StyleSheet, View } from 'react-native';
import { Hairline } from '@/ui/layout/Hairline';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** The foot of a card: how many weekly goals were reached. */
export function GoalsReached({ text, count }: { text: string; count: string }) {
  return (
    <>
      <Hairline />
      <View style={styles.row}>
        <Picture name="star" size={30} />
        <Text style={styles.text}>{text}</Text>
        <Text variant="h5">{count}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
