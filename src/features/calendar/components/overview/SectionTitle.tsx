import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { ROOM, TITLE_LINE } from './sizes';

export function SectionTitle({ text }: { text: string }) {
  return (
    <Text role="heading" variant="h5" style={styles.title}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingVertical: ROOM, lineHeight: TITLE_LINE },
});
