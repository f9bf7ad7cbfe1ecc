import type { IconNode, LucideProps } from 'lucide-react-native';
import { createElement } from 'react';

/**
 * In a browser, metro.config.js puts this in place of the icon set's own factory. That one passes every stroke
 * through react-native-svg and react-native-web, only to end at these same elements.
 */
export default function createIcon({ node }: { node: IconNode }) {
  return ({ size = 24, color = 'currentColor', ...rest }: LucideProps) =>
    createElement(
      'svg',
      {
        width: size,
        height: size,
        viewBox: '0 0 24 24',
        color,
        fill: 'none',
        stroke: color,
        strokeWidth: 2,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        'aria-hidden': true,
        ...rest,
      },
      node.map(([tag, attributes]) => createElement(tag, attributes)),
    );
}
