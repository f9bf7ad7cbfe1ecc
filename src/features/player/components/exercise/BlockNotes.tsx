/*
 * Shows a block's rules beside a notice icon and its comment below, where an empty string counts
 * as absent.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** A block's rules and its comment, each only when there is one. */
export function BlockNotes({ rules, comment }: { rules?: string; comment?: string }) {
  return (
    <>
      {rules ? (
        <View style={styles.rules}>
          <Picture name="notice_icon" size={18} color={brand.colors.highlight} />
          <Text style={styles.text}>{rules}</Text>
        </View>
      ) : null}
      {comment ? <Text color={brand.colors.light_text}>{comment}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  rules: { flexDirection: 'row', gap: 6 },
  text: { flex: 1 },
});
