import type { IconNode } from 'lucide-react-native';
import { type ColorValue, type DimensionValue, Platform, processColor } from 'react-native';
import AndroidDrawing from 'react-native-svg/src/fabric/AndroidSvgViewNativeComponent';
import IosDrawing from 'react-native-svg/src/fabric/IOSSvgViewNativeComponent';
import Path from 'react-native-svg/src/fabric/PathNativeComponent';
import { outlineOf } from './outline';

interface Props {
  size: DimensionValue;
  color: string;
  fill?: string;
  strokeWidth: number;
  viewBox?: string;
}

const Drawing = Platform.OS === 'android' ? AndroidDrawing : IosDrawing;
const ROUND = 1;

/** The native side takes a colour as a number, though its type asks for the text. Without a number it would crash. */
function paint(color: string) {
  const payload = color === 'none' ? undefined : processColor(color);
  return typeof payload === 'number' ? { type: 0, payload: payload as unknown as ColorValue } : undefined;
}

/**
 * metro.config.js puts this in place of the icon set's own factory, which makes a view of each shape. Here they are
 * one, and it takes the drawing library's native views as they are: its components are for pictures that have parts.
 */
export default function createIcon({ node }: { node: IconNode }) {
  let outline: string | undefined;
  return ({ size, color, fill = 'none', strokeWidth, viewBox = '0 0 24 24' }: Props) => {
    outline ??= outlineOf(node);
    const [minX, minY, vbWidth, vbHeight] = viewBox.split(' ').map(Number);
    return (
      <Drawing {...{ minX, minY, vbWidth, vbHeight }} align="xMidYMid" style={{ width: size, height: size }}>
        <Path
          d={outline}
          fill={paint(fill)}
          stroke={paint(color)}
          strokeWidth={strokeWidth}
          strokeLinecap={ROUND}
          strokeLinejoin={ROUND}
        />
      </Drawing>
    );
  };
}
