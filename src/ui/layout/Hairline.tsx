import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export function Hairline({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { height: 1 / PixelRatio.get(), backgroundColor: '#CCC' },
});
