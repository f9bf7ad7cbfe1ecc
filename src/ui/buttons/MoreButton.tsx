import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { TextButton } from './TextButton';

interface Props {
  text: string;
  onPress: () => void;
}

/** Below a shortened text, for the rest of it in place. */
export const MoreButton = (props: Props) => (
  <TextButton {...props} color={brand.colors.primary} showArrow={false} style={styles.button} />
);

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', marginBottom: -8 } });
