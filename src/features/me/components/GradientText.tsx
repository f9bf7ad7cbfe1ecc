import { useId } from 'react';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { brand } from '@/config/style';

interface Props {
  text: string;
  width?: number;
  fontSize?: number;
  bold?: boolean;
  topColor?: string;
  bottomColor?: string;
  topOpacity?: number;
  bottomOpacity?: number;
}

/** A centred line that changes colour from its top to its foot. */
export function GradientText(props: Props) {
  const { text, width = 100, fontSize = 12, bold, topOpacity = 1, bottomOpacity = 1 } = props;
  const { topColor = brand.colors.primary, bottomColor = brand.colors.highlight } = props;
  // In a browser all drawings share their ids, also those of screens that are hidden.
  const id = `gradient${useId().replace(/\W/g, '')}`;
  const height = fontSize + 2;

  return (
    <Svg width={width} height={height} role="img" aria-label={text}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={height}>
          <Stop offset="0%" stopColor={topColor} stopOpacity={topOpacity} />
          <Stop offset="100%" stopColor={bottomColor} stopOpacity={bottomOpacity} />
        </LinearGradient>
      </Defs>
      <Text
        x={width / 2}
        y={fontSize * 0.9}
        textAnchor="middle"
        fontSize={fontSize}
        fontFamily={brand.fonts[bold ? 'h1' : 'body'].fontFamily}
        fill={`url(#${id})`}
      >
        {text}
      </Text>
    </Svg>
  );
}
