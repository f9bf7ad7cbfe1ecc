import type { IconNode, LucideProps } from 'lucide-react-native';
import Svg, { Path } from 'react-native-svg';
import { outlineOf } from './outline';

/** metro.config.js puts this in place of the icon set's own factory, which makes an element of each shape. */
export default function createIcon({ node }: { node: IconNode }) {
  let outline: string | undefined;
  return ({ size = 24, color = 'currentColor', fill = 'none', strokeWidth = 2, ...rest }: LucideProps) => {
    outline ??= outlineOf(node);
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden {...rest}>
        <Path
          d={outline}
          fill={fill}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };
}
