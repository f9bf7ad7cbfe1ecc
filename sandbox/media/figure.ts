import { type Move, moves, type Point, type Pose, reach } from './moves';
import { quietHue } from './quietHue';

const direction = (from: Point, to: Point) => (Math.atan2(to[0] - from[0], from[1] - to[1]) * 180) / Math.PI;

/** Where a limb of two equal bones bends: to the one side or the other of the line between its ends. */
function joint(from: Point, to: Point, bone: number, side: 1 | -1): Point {
  const half = Math.min(Math.hypot(to[0] - from[0], to[1] - from[1]) / 2, bone);
  return reach(from, direction(from, to) + (side * Math.acos(half / bone) * 180) / Math.PI, bone);
}

const at = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
const line = (color: string, width: number, ...points: Point[]) =>
  `<path d="M${points.map(at).join('L')}" stroke="${color}" stroke-width="${width}"/>`;
const disc = (color: string, radius: number, centre: Point) =>
  `<circle transform="translate(${at(centre)})" r="${radius}" fill="${color}"/>`;

const SKIN = '#e3a77c';
const IRON = '#2a3040';

function leg(hip: Point, foot: Point, color: string): string {
  const knee = joint(hip, foot, 64, -1);
  const toes: Point = foot[1] < 300 ? [foot[0] + 7, foot[1] + 13] : [foot[0] + 20, 304];
  return line(color, 27, hip, knee) + line(color, 20, knee, foot) + line('#fff', 13, foot, toes);
}

function load({ holds, hand, shoulder }: Pose): string {
  if (holds === 'bar') return line(IRON, 6, hand, [hand[0], -60]) + disc(IRON, 9, hand);
  if (holds === 'cable') return line(IRON, 6, hand, [700, 150]) + disc(IRON, 9, hand);
  if (holds === 'kettlebell') {
    const bell = reach(hand, direction(shoulder, hand), 24);
    return line(IRON, 7, hand, bell) + disc(IRON, 17, bell);
  }
  const radius = holds === 'barbell' ? 30 : 14;
  return holds ? disc(IRON, radius, hand) + disc('#596178', radius * 0.6, hand) + disc('#e7eaf2', 4, hand) : '';
}

const bench = ([x, y]: Point) =>
  line(IRON, 9, [x - 44, y], [x - 44, 305]) +
  line(IRON, 9, [x + 44, y], [x + 44, 305]) +
  line('#596178', 18, [x - 66, y], [x + 66, y]);

function figure(pose: Pose): string {
  const { hip, shoulder, hand, foot, farFoot = [foot[0] - 9, foot[1]] } = pose;
  const lean = direction(hip, shoulder);
  const neck = pose.neck ?? lean + 6;
  const head = reach(shoulder, neck, 37);
  const elbow = joint(shoulder, hand, 47, 1);
  return [
    pose.bench ? bench(pose.bench) : '',
    leg(hip, farFoot, '#1c2236'),
    leg(hip, foot, '#303a5c'),
    line(SKIN, 13, shoulder, head),
    line('#e8553f', 35, reach(hip, lean, 12), reach(shoulder, lean, -4)),
    disc('#3a2418', 9, reach(head, neck - (pose.neck ? 20 : 68), 25)),
    disc('#3a2418', 20, reach(head, neck - 56, 3)),
    disc(SKIN, 16.5, reach(head, neck + 109, 4)),
    line(SKIN, 15, shoulder, elbow, hand),
    load(pose),
  ].join('');
}

/** Whoever does the move, on a floor at y = 310. */
export const drawFigure = (move: Move, t: number): string =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${figure(moves[move](t))}</g>`;

/** One frame of a move, 640 by 360, in a studio of the move's own colour. */
export function drawMove(move: Move, t: number): string {
  const hue = quietHue(Object.keys(moves).indexOf(move));
  const tint = (saturation: number, lightness: number) => `hsl(${hue},${saturation}%,${lightness}%)`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 0 640 360">
    <rect width="640" height="360" fill="${tint(26, 84)}"/><circle cx="320" cy="196" r="158" fill="${tint(34, 92)}"/>
    <path d="M40 70h84v150H40zM82 70v150M40 145h84" fill="${tint(36, 95)}" stroke="${tint(20, 74)}" stroke-width="5"/>
    <rect y="304" width="640" height="56" fill="${tint(18, 68)}"/>
    <path d="M566 272q-40-30-30-78 30 24 30 78 0-70 22-104 14 56-22 104 22-44 50-46-10 38-50 46" fill="#4f9a78"/>
    <path d="M544 270h44l-7 44h-30z" fill="#fbf7f0"/><rect x="170" y="316" width="300" height="10" rx="5" fill="${tint(26, 42)}"/>
    <g transform="translate(38.4 44) scale(.88)">${drawFigure(move, t)}</g></svg>`;
}
