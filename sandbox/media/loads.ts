/*
 * Draws what a figure holds, sits on or leans against, in the same coordinates as the pose. `load`
 * chooses by `holds` for the side view and adds the fist on top where a hand grips something. The
 * front view skips `load` and uses the barbell, dumbbell, kettlebell and posts directly. Small
 * pieces are drawn around zero and then moved to the hand and turned by `turned`.
 */
import { at, direction, disc, joint, line } from './limbs';
import { type Point, type Pose, reach } from './moves';

const IRON = '#2a3040';

/** Around a pose that sits. */
const wheelchair = `<g fill="none" stroke="${IRON}" stroke-linecap="round" stroke-linejoin="round"><path d="M246 168l14 4 6 98h66l16 34h20" stroke-width="7"/>
  <circle cx="282" cy="260" r="47" stroke-width="7"/><circle cx="282" cy="260" r="38" stroke="#f2b544" stroke-width="3"/><path d="M282 222v76M244 260h76M255 233l54 54M309 233l-54 54" stroke-width="1.5"/></g>
  <circle cx="338" cy="300" r="8" fill="${IRON}"/>`;

/**
 * The turn is in degrees clockwise, as `direction` gives them, and happens about the hand because
 * the shapes have it at zero.
 */
const turned = (point: Point, turn: number, shapes: string) =>
  `<g transform="translate(${at(point)}) rotate(${turn.toFixed(1)})">${shapes}</g>`;

/** Across the forearm, with both ends in sight. */
export const dumbbell = (hand: Point, forearm: number) =>
  turned(
    hand,
    forearm,
    `<path d="M-16 0h32" stroke="#dfe4ee" stroke-width="5"/><path d="M-24-7v14M24-7v14" stroke="${IRON}" stroke-width="7" stroke-linecap="round"/>
    <path d="M-16-10v20M16-10v20" stroke="#e8553f" stroke-width="9" stroke-linecap="round"/>`,
  );

/**
 * Drawn for an arm that points straight up, with the bell out to y = -54. A hanging arm has
 * direction 180, which turns the bell to 54 below the hand.
 */
export const kettlebell = (hand: Point, arm: number) =>
  turned(
    hand,
    arm,
    `<path d="M-13-20L-17-3Q-17 1-12 1H12Q17 1 17-3L13-20" fill="none" stroke="#8e99ad" stroke-width="6.5"/><path d="M-12-54H12Q22-46 22-34A22 20 0 0 1-22-34Q-22-46-12-54z" fill="#f2b544"/>`,
  );

/**
 * A disc seen at a slant: a `size` of 28 is 28 from middle to top but only about 10 to the side.
 */
const plate = (x: number, y: number, size: number, color: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size * 0.36}" ry="${size}" fill="${color}"/>`;

/** Over a bench, from the far side to the near one. */
const slantedBarbell = (hand: Point) =>
  `<g transform="translate(${at(hand)})"><path d="M-68-20L68 20" stroke="#8e99ad" stroke-width="6" stroke-linecap="round"/>
  ${plate(-52, -15, 24, '#b8402e')}${plate(-47, -14, 24, '#e8553f')}${plate(47, 14, 28, '#b8402e')}${plate(53, 16, 28, '#e8553f')}${plate(53, 16, 9, IRON)}</g>`;

/** Lengthwise, as whoever faces us holds it. */
export const barbell = (y: number) =>
  `<g transform="translate(316 ${y.toFixed(1)})"><path d="M-122 0h244" stroke="#8e99ad" stroke-width="6" stroke-linecap="round"/><path d="M-108-22v44M108-22v44" stroke="#f2b544" stroke-width="9" stroke-linecap="round"/>
  <path d="M-95-30v60M95-30v60" stroke="#e8553f" stroke-width="12" stroke-linecap="round"/><path d="M-84-6v12M84-6v12" stroke="${IRON}" stroke-width="6" stroke-linecap="round"/></g>`;

/** With a bar to hang from. */
export const posts = `<path d="M226 306V0H406V306" fill="none" stroke="${IRON}" stroke-width="8" stroke-linejoin="round"/>`;

export function load({ holds, hand, farHand = hand, shoulder }: Pose, skin: string): string {
  if (holds === 'bar') {
    // Slanted by 7 over 28, so that a bar running across the view shows some length. The line
    // above it goes up to y = -60, past the top.
    const grip = line(IRON, 8, [hand[0] - 28, hand[1] - 7], [hand[0] + 28, hand[1] + 7]);
    return line('#8e99ad', 4, hand, [hand[0], -60]) + grip + disc(skin, 5.5, hand);
  }
  if (holds === 'cable') return line('#8e99ad', 4, hand, [700, 150]) + disc(IRON, 9, hand);
  if (holds === 'kettlebell') return kettlebell(hand, direction(shoulder, hand)) + disc(skin, 5, hand);
  if (holds === 'wheelchair') return wheelchair;
  // The near glove is drawn last and is a little larger. Without a far hand both fall on one point
  // and the near one covers the other.
  if (holds === 'gloves') return disc('#a83a2c', 12, farHand) + disc('#e8553f', 13, hand);
  if (holds === 'racket') {
    // The middle of the blade lies 36 beyond the hand, on the line from the shoulder through it.
    const blade = reach(hand, direction(shoulder, hand), 36);
    return line(IRON, 6, hand, blade) + disc('#f2b544', 20, blade) + disc('#c98424', 13, blade);
  }
  if (!holds) return '';
  // What is left here is a barbell or a dumbbell, so a new kind in `holds` needs its own branch
  // above or it is drawn as a dumbbell. The 47 and 1 repeat those of `arm` in the side view; with
  // others the dumbbell would no longer sit square to the drawn forearm.
  const drawn =
    holds === 'barbell' ? slantedBarbell(hand) : dumbbell(hand, direction(joint(shoulder, hand, 47, 1), hand));
  return drawn + disc(skin, 5.5, hand);
}

/** From the side, up to the ceiling. */
export const wall = (x: number) =>
  `<path d="M${x - 34}-60h34V306h-34z" fill="#fbf7f0"/><path d="M${x - 7}-60h7V306h-7z" fill="${IRON}" opacity=".14"/>`;

/**
 * The back is hinged 32 right of the middle. For a bench at [282, 262] the seat starts at 314 and
 * ends at 348, and a flat back, -90 degrees, runs left to 216. Its leg stands 76 along the back,
 * at 238, and moves in to about 256 when the back is raised to -50. Both legs come first so that
 * the pad covers their tops.
 */
export function bench([x, y]: Point, backrest = -90): string {
  const seat: Point = [x + 32, y];
  const prop = reach(seat, backrest, 76);
  return [
    line(IRON, 9, prop, [prop[0], 305]) + line(IRON, 9, [x + 44, y], [x + 44, 305]),
    line('#596178', 18, reach(seat, backrest, 98), seat, [x + 66, y]),
  ].join('');
}
