/*
 * Draws a text button without its arrow, centred on its own and at least 44 points high for the
 * finger.
 */
import { StyleSheet } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';

export function LinkButton(props: { text: string; color?: string; onPress: () => void }) {
  return <TextButton {...props} showArrow={false} style={styles.button} />;
}

const styles = StyleSheet.create({
  button: { minHeight: 44, alignSelf: 'center', marginVertical: 8, paddingHorizontal: 12 },
});
