/*
 * Pairs single shapes with the path text expected of them, then converts all of them as one icon.
 */
import type { IconNode } from 'lucide-react-native';
import { outlineOf } from './outline';

/**
 * The circle starts at its left edge, 12 - 4 = 8, and closes with two half turns. The rounded
 * rect's top side is 18 - 2 * 2 = 14 long.
 */
const shapes: [shape: IconNode[number], outline: string][] = [
  // Each begins at a place of its own, whatever was drawn before it.
  [['path', { d: 'm9 18 6-6' }], 'M0 0m9 18 6-6'],
  [['line', { x1: '2', y1: '4', x2: '22', y2: '4' }], 'M2 4L22 4'],
  [['circle', { cx: '12', cy: '7', r: '4' }], 'M8 7a4 4 0 1 1 8 0a4 4 0 1 1 -8 0z'],
  [['rect', { width: '8', height: '6' }], 'M0 0h8v6h-8v-6z'],
  [
    ['rect', { x: '3', y: '4', width: '18', height: '16', rx: '2' }],
    'M5 4h14a2 2 0 0 1 2 2v12a2 2 0 0 1 -2 2h-14a2 2 0 0 1 -2 -2v-12a2 2 0 0 1 2 -2z',
  ],
];

test('the shapes of an icon become one path', () => {
  expect(outlineOf(shapes.map(([shape]) => shape))).toBe(shapes.map(([, outline]) => outline).join(''));
});
