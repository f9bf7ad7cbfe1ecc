import { type Point, reach } from './moves';

export const direction = (from: Point, to: Point) => (Math.atan2(to[0] - from[0], from[1] - to[1]) * 180) / Math.PI;

/** Where a limb of two equal bones bends: to the one side or the other of the line between its ends. */
export function joint(from: Point, to: Point, bone: number, side: 1 | -1): Point {
  const half = Math.min(Math.hypot(to[0] - from[0], to[1] - from[1]) / 2, bone);
  return reach(from, direction(from, to) + (side * Math.acos(half / bone) * 180) / Math.PI, bone);
}

export const at = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
export const line = (color: string, width: number, ...points: Point[]) =>
  `<path d="M${points.map(at).join('L')}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;
export const disc = (color: string, radius: number, centre: Point) =>
  `<circle transform="translate(${at(centre)})" r="${radius}" fill="${color}"/>`;

/** Round at both ends, and as wide there as the two radii say. */
export function limb(color: string, from: Point, start: number, to: Point, end: number): string {
  const side = direction(from, to) + 90;
  const half = (radius: number) => `A${radius} ${radius} 0 0 1 `;
  return `<path d="M${at(reach(from, side, start))}${half(start)}${at(reach(from, side, -start))}L${at(reach(to, side, -end))}${half(end)}${at(reach(to, side, end))}z" fill="${color}"/>`;
}
