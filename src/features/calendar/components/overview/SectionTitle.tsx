import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';

/** `tight` is for contents that bring their own room above. */
export function SectionTitle({ text, tight }: { text: string; tight?: boolean }) {
  return (
    <Text role="heading" variant="title" style={[styles.title, tight && styles.tight]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4 },
  tight: { paddingBottom: 0 },
});
