import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Picture } from '../Picture';
import { Touchable } from './Touchable';

/** Closes what lies under it: a picture or a video. Its touch area reaches 10 points beyond the disc. */
export function CloseButton({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) {
  return (
    <Touchable label={strings('kit.close')} onPress={onPress} style={[styles.button, style]}>
      <CloseDisc />
    </Touchable>
  );
}

/** The disc alone, for a picture that is itself the button. */
export const CloseDisc = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.disc, style]}>
    <Picture name="close" size={16} />
  </View>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', padding: 10 },
  disc: { ...brand.styles.shadow, padding: 8, borderRadius: 16, backgroundColor: brand.colors.white },
});
