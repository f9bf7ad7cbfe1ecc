/*
 * Draws the title over a section of the program's page, marked as a heading for screen readers.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';

export const Heading = ({ text }: { text: string }) => (
  <Text role="heading" variant="h3" style={styles.heading}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ heading: { paddingTop: 12 } });
