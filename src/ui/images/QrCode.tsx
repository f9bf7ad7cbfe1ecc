import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { toQR } from 'toqr';

/** The white edge that scanners need, in squares. */
const MARGIN = 2;

export function QrCode({ text, label, size }: { text: string; label: string; size: number }) {
  const squares = toQR(text);
  const across = Math.sqrt(squares.length);
  const outline = Array.from(squares, (isDark, index) =>
    isDark ? `M${(index % across) + MARGIN} ${Math.floor(index / across) + MARGIN}h1v1h-1z` : '',
  ).join('');
  const side = across + 2 * MARGIN;

  return (
    // A phone passes over a drawing's own name.
    <View accessible role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Rect width={side} height={side} fill="white" />
        <Path d={outline} fill="black" />
      </Svg>
    </View>
  );
}
