import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '../text/Text';

/** A few words in the corner of a picture. */
export const PictureBadge = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <Text variant="h8">{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    // Above the shade of the texts below it.
    zIndex: 1,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.white,
    // On a white photo.
    boxShadow: '0 0 4px #00000059',
  },
});
