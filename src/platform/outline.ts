import type { IconNode } from 'lucide-react-native';

type Numbers = Record<'cx' | 'cy' | 'r' | 'rx' | 'ry' | 'x' | 'y' | 'width' | 'height', number>;

const oval = (cx: number, cy: number, rx: number, ry: number) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`;

function box({ x = 0, y = 0, width, height, rx, ry }: Numbers): string {
  const [across = 0, down = 0] = [rx ?? ry, ry ?? rx];
  const [w, h] = [width - 2 * across, height - 2 * down];
  const corner = (dx: number, dy: number) => (across ? `a${across} ${down} 0 0 1 ${dx} ${dy}` : '');
  return [
    `M${x + across} ${y}h${w}${corner(across, down)}v${h}${corner(-across, down)}`,
    `h${-w}${corner(-across, -down)}v${-h}${corner(across, -down)}z`,
  ].join('');
}

function outlineOfShape([tag, attributes]: IconNode[number]): string {
  const numbers = Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [name, Number(value)]),
  ) as Numbers;
  const { cx, cy, r, rx, ry } = numbers;
  const { x1, y1, x2, y2, points, d } = attributes;
  switch (tag) {
    case 'circle':
      // A dot is smaller than the pen, whose line would leave a hole in it.
      return oval(cx, cy, r, r) + (attributes.fill ? `M${cx} ${cy}h.01` : '');
    case 'ellipse':
      return oval(cx, cy, rx, ry);
    case 'rect':
      return box(numbers);
    case 'line':
      return `M${x1} ${y1}L${x2} ${y2}`;
    case 'polyline':
      return `M${points}`;
    case 'polygon':
      return `M${points}z`;
    default:
      // A path may begin with a step from where it stands, which is then the corner.
      return `M0 0${d}`;
  }
}

/** All shapes of an icon as one path. */
export const outlineOf = (node: IconNode): string => node.map(outlineOfShape).join('');
