import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { ROOM, TITLE_LINE } from './sizes';

export function SectionTitle({ text }: { text: string }) {
  return (
    <Text role="heading" variant="h4" style={styles.title}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  // It belongs to the cards below. The card above adds its own room.
  title: { paddingHorizontal: 16, paddingTop: 2 * ROOM - 7, paddingBottom: 5, lineHeight: TITLE_LINE },
});
