import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';

export interface StatusText {
  text: string;
  color: string;
  /** For what is no news to the member. It is thin in a list. */
  quiet?: boolean;
  /** For the news that a page is about. */
  large?: boolean;
}

/** How a class or booking stands: one text, or two at the ends of the line. */
export function StatusLine({ status, centered }: { status: readonly StatusText[]; centered?: boolean }) {
  if (status.length === 0) return null;
  return (
    <View style={styles.line}>
      {status.map(({ text, color, quiet, large }) => (
        <Text
          key={text}
          variant={large ? 'h3' : centered ? 'h5' : quiet ? 'body' : 'h7'}
          color={color}
          align={centered ? 'center' : undefined}
          numberOfLines={status.length > 1 ? 1 : 2}
          style={styles.text}
        >
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1 },
});
