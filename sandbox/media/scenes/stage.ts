import { drawPerson } from '../figure';
import { type Look, looks } from '../looks';
import { type Move, moves, type Pose } from '../moves';

/**
 * Draws on 1200 by 800. Heads stand below 225 and feet above 640: a phone's bar and a header's texts cover the rest.
 * Squares end at 200 and 1000, an iPhone's headers at 65 and 1135: what furnishes a room stands between the two.
 */
export type Draw = (random: () => number) => string;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');

export const pick = <T>(random: () => number, from: readonly T[]): T => from[Math.floor(random() * from.length)] as T;

/** A rectangle across the picture, from one colour down to another. */
export const wash = (top: number, height: number, from: string, to: string) =>
  `<linearGradient id="w${top}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
  <rect y="${top}" width="1200" height="${height}" fill="url(#w${top})"/>`;

export const glow = (x: number, y: number, radius: number, color: string) =>
  `<radialGradient id="g${x}"><stop stop-color="${color}" stop-opacity=".8"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#g${x})"/>`;

export const box = (x: number, y: number, width: number, height: number, color: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

export const pine = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-150L26-96H14L40-50H20L50 0H-50L-20-50H-40L-14-96H-26z" fill="${color}"/>`;

/** Of a plant whose pot stands at that point. */
export const leaves = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="#3f9a78">${[-44, -18, 14, 42]
    .map((turn) => `<path transform="rotate(${turn})" d="M0 0q-34-90 0-190 34 100 0 190"/>`)
    .join('')}</g>`;

/** Members in another order each time, so that nobody is seen twice in a picture. */
export function cast(random: () => number): (at: number) => Look {
  const first = Math.floor(random() * looks.length);
  return (at) => looks[(first + at * 3) % looks.length] ?? looks[0];
}

const SHADOW = '<ellipse cx="316" cy="311" rx="84" ry="7" fill="#10162c" opacity=".22"/>';

/** Someone on a floor at that point, with what lies behind them. A negative size looks to the left. */
export const person = (pose: Pose, look: Look, x: number, y: number, size: number, behind = SHADOW) =>
  `<g transform="translate(${x} ${y}) scale(${size} ${Math.abs(size)}) translate(-316 -310)">${behind}${drawPerson(pose, look)}</g>`;

/** Who is the subject: large, since a card shows it small, with head and hands below an iPhone's camera, and feet above the texts' ground. */
export function stand({ shoulder, hand }: Pose): { floor: number; size: number } {
  const height = 310 - Math.min(shoulder[1] - 60, hand[1] - 20);
  const size = Math.min(1.6, 346 / height);
  return { floor: Math.max(560, 226 + height * size), size };
}

/** A thumbnail comes closer to whoever is in the middle. */
export const focused =
  (draw: Draw): Draw =>
  (random) =>
    `<style>@media(max-width:140px){.focus{transform:translate(-360px,-246px) scale(1.6)}}</style><g class="focus">${draw(random)}</g>`;

/** Where an exercise shows best, if not close to its turning point. */
const best: Partial<Record<Move, number>> = { swing: 0.1, hinge: 0.35, clean: 1, raise: 1, jack: 1, stepup: 0.3 };

export const shownBest = (move: Move, random: () => number): Pose => moves[move](best[move] ?? 0.6 + random() * 0.4);

export const poses = {
  stand: { hip: [316, 174], shoulder: [316, 88], hand: [334, 176], foot: [322, 301], farFoot: [304, 301] },
  wave: { hip: [316, 174], shoulder: [316, 88], hand: [366, 12], foot: [322, 301], farFoot: [304, 301] },
  stretch: { isFront: true, hip: [316, 174], shoulder: [316, 88], hand: [326, 0], foot: [338, 301] },
  walk: {
    ...{ hip: [316, 178], shoulder: [324, 92], hand: [358, 168], farHand: [296, 172] },
    ...{ foot: [356, 301], farFoot: [268, 294] },
  },
  run: {
    ...{ hip: [312, 168], shoulder: [330, 84], hand: [384, 106], farHand: [300, 146] },
    ...{ foot: [236, 268], farFoot: [366, 270] },
  },
  sit: { hip: [290, 250], shoulder: [284, 164], hand: [338, 236], foot: [346, 301] },
  wheel: {
    ...{ hip: [290, 246], shoulder: [284, 160], hand: [314, 222], farHand: [352, 112] },
    ...{ foot: [354, 292], farFoot: [346, 292], holds: 'wheelchair' },
  },
  warrior: {
    ...{ hip: [316, 216], shoulder: [316, 130], hand: [409, 130], farHand: [223, 130] },
    ...{ foot: [392, 301], farFoot: [224, 301] },
  },
  ride: {
    ...{ hip: [262, 150], shoulder: [318, 84], hand: [398, 128], farHand: [392, 128], neck: 20 },
    ...{ foot: [306, 262], farFoot: [330, 214] },
  },
  smash: {
    ...{ hip: [308, 178], shoulder: [320, 93], hand: [376, 20], farHand: [384, 84], holds: 'racket' },
    ...{ foot: [360, 301], farFoot: [258, 294] },
  },
  volley: {
    ...{ hip: [304, 196], shoulder: [330, 114], hand: [414, 96], farHand: [378, 176], holds: 'racket' },
    ...{ foot: [366, 301], farFoot: [252, 296] },
  },
} as const satisfies Record<string, Pose>;
