import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export function Hairline({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const pixel = 1 / PixelRatio.get();

const styles = StyleSheet.create({
  // A pixel higher than it would be: phones round, and the next row may begin where the line stood.
  line: { height: pixel, marginTop: -pixel, marginBottom: pixel, backgroundColor: '#CCC' },
});
