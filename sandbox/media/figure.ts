/*
 * Draws a move at a time `t` as an SVG picture. The pose comes from `moves`, `drawPerson` turns it
 * into layered shapes with a look, and `drawMove` scales the result into a studio. Elbows and
 * knees are worked out here from the ends of each limb, so a pose holds neither. `closeUp`
 * measures the whole repetition and not the one frame, which keeps size and floor still while `t`
 * runs.
 */
import { drawFront } from './front';
import { at, direction, joint, limb } from './limbs';
import { bench, dumbbell, load, wall } from './loads';
import { type Look, looks } from './looks';
import { type Move, moves, type Point, type Pose, reach } from './moves';
import { quietHue } from './quietHue';

/** In the shade of the body, where skin turns warmer and not grey. */
const far = (shapes: string) =>
  shapes.replace(/#([\da-f]{2})([\da-f]{2})([\da-f]{2})/g, (_, ...parts: string[]) => {
    // `replace` also passes the offset and the whole text after the three groups; taking the first
    // three drops them.
    const [red = 0, green = 0, blue = 0] = parts.map((part) => Number.parseInt(part, 16));
    // Red is kept more than green and blue, which warms the shade: #e3a77c, or 227, 167, 124,
    // becomes rgb(186,124,92). The pattern wants six lower-case hex digits, so a colour written in
    // another way stays unshaded.
    return `rgb(${Math.round(red * 0.82)},${Math.round(green * 0.74)},${Math.round(blue * 0.74)})`;
  });

function leg({ skin, legs, shorts, build = 1 }: Look, hip: Point, foot: Point): string {
  // Two bones of 64 reach 128 at most. Side -1 bends the knee forward, to the right: a hip at
  // [316, 174] over a foot at [316, 301] puts it near [324, 237.5]. If the foot is further off,
  // the knee lies on the straight line and the lower leg is drawn longer.
  const knee = joint(hip, foot, 64, -1);
  // A foot at y = 300 or lower on the picture lies flat. A lifted one turns with the shin, where
  // an upright shin, direction 180, gives no turn.
  const turn = foot[1] < 300 ? direction(knee, foot) - 180 : 0;
  return [
    limb(shorts ? skin : legs, knee, 10 * build, foot, 6),
    limb(shorts ? skin : legs, hip, 15 * build, knee, 10 * build),
    shorts ? limb(legs, hip, 16 * build, reach(hip, direction(hip, knee), 40), 14 * build) : '',
    `<g transform="translate(${at(foot)}) rotate(${turn.toFixed(1)})"><path d="M-7-8H5q4 8 11 9 6 1 6 7H-9q-2-8 2-16z" fill="#f7f5f0"/>`,
    `<path d="M-9 5.5h31V9h-31z" fill="#e8553f"/></g>`,
  ].join('');
}

function arm({ skin, top, sleeves }: Look, shoulder: Point, hand: Point): string {
  const elbow = joint(shoulder, hand, 47, 1);
  // Drawn twice, the second time in faint white, because the sleeve has the colour of the trunk
  // behind it and would otherwise melt into it.
  const sleeve = (color: string) => limb(color, shoulder, 10.5, reach(shoulder, direction(shoulder, elbow), 20), 9);
  // Flat on the floor, or in line with the arm.
  const fingers = hand[1] > 290 ? 92 : direction(elbow, hand);
  return [
    limb(skin, hand, 5.5, reach(hand, fingers, 7), 4) + limb(skin, hand, 3, reach(hand, fingers - 52, 8.5), 2.2),
    limb(sleeves ? top : skin, shoulder, 8, elbow, 6.5) + limb(sleeves ? top : skin, elbow, 6.5, hand, 4.5),
    `${sleeve(top)}<g opacity=".14">${sleeve('#ffffff')}</g>`,
  ].join('');
}

/** From the side: an ear, an eye under its brow, a cheek and a smile. */
const face = `<ellipse cx="-4" cy="2.5" rx="2.8" ry="4" fill="#7a2a1c" opacity=".3"/><circle cx="5.5" cy="6" r="3.4" fill="#e8553f" opacity=".28"/>
  <ellipse cx="8" cy="-.6" rx="1.4" ry="2" fill="#1d1512"/><path d="M5.5-5q2.5-2 5.5-.8M12 9.5q-3 2-5-.4" fill="none" stroke="#1d1512" stroke-width="1.3" stroke-linecap="round" opacity=".7"/>`;

const head = ({ skin, hair, cut }: Look, centre: Point, neck: number) =>
  `<g transform="translate(${at(centre)}) rotate(${neck.toFixed(1)})"><path d="M-13-4C-13-22 13-22 13-4l4 6-4 2C12 14 6 18 0 17-8 16-13 8-13-4z" fill="${skin}"/>
  ${face}<path d="${cut}" fill="${hair}"/></g>`;

/**
 * The far dumbbell has to go through `far` together with its arm, so it is drawn here and not in
 * `load`, which draws the near one.
 */
const farLoad = ({ holds, farHand }: Pose) => (holds === 'dumbbell' && farHand ? dumbbell(farHand, -10) : '');

/** Someone on a floor at y = 310. */
export function drawPerson(pose: Pose, look: Look): string {
  if (pose.isFront) return drawFront(pose, look);
  const { hip, shoulder, hand, foot, farFoot = [foot[0] - 9, foot[1]], farHand } = pose;
  const lean = direction(hip, shoulder);
  const neck = pose.neck ?? lean + 6;
  // Later shapes cover earlier ones, so this order is the depth: bench and wall, far limbs, near
  // leg, neck, trunk, near arm, head, load. The trunk hides the foot of the neck, and the load
  // brings its own fist to lie over the grip.
  return [
    pose.bench ? bench(pose.bench, pose.backrest) : '',
    pose.wall ? wall(pose.wall) : '',
    far((farHand ? arm(look, shoulder, farHand) + farLoad(pose) : '') + leg(look, hip, farFoot)),
    leg(look, hip, foot),
    limb(look.skin, shoulder, 8, reach(shoulder, neck, 24), 6.5),
    `<path transform="translate(${at(hip)}) rotate(${lean.toFixed(1)}) scale(${look.build ?? 1} 1)" d="M-15.5 4C-15-24-19-48-17-83a17 17 0 0 1 34 0C19-58 14-30 15.5 4z" fill="${look.top}"/>`,
    // A raised arm leaves the face free.
    arm(look, shoulder, hand),
    head(look, reach(shoulder, neck, 37), neck),
    load(pose, look.skin),
  ].join('');
}

/** Whoever shows the move. */
export const drawFigure = (move: Move, t: number): string =>
  drawPerson(moves[move](t), looks[Object.keys(moves).indexOf(move) % looks.length] ?? looks[0]);

/** All that has to stay in sight of a pose, as points with 20 around them. */
function outline({ isFront, hip, shoulder, hand, foot, farFoot = foot, farHand = hand, neck, holds }: Pose): Point[] {
  const head = reach(shoulder, neck ?? direction(hip, shoulder) + 6, 38);
  const points = [hip, head, hand, farHand, foot, farFoot];
  if (!isFront) return points;
  // The barbell reaches beyond the hands, to 316 + 122 = 438, which 420 and the margin of 20 about
  // cover. Without one, 316 is the centre line and widens nothing. Below, 632 - x mirrors each
  // point about that line.
  const end: Point = [holds === 'barbell' ? 420 : 316, hand[1]];
  return [...points, end].flatMap(([x, y]): Point[] => [
    [x, y],
    [632 - x, y],
  ]);
}

/** As large as the square in a picture's middle holds a whole repetition: its size, its middle, and the floor's height. */
function closeUp(move: Move): { size: number; middle: number; floor: number } {
  // Five samples and not just the two ends, since some paths peak between them, such as the feet
  // in `boxjump`.
  const points = [0, 0.25, 0.5, 0.75, 1].flatMap((t) => outline(moves[move](t)));
  const across = points.map(([x]) => x);
  const [left, right] = [Math.min(...across) - 20, Math.max(...across) + 20];
  const height = 336 - Math.min(...points.map(([, y]) => y));
  // The tightest limit wins. A squat is about 286 high and 182 wide, so height decides: 306 / 286
  // = 1.07. A plank is about 88 high and 296 wide, so width does: 332 / 296 = 1.12. The 1.25 keeps
  // small poses from growing further.
  const size = Math.min(306 / height, 332 / (right - left), 1.25);
  // Centres the figure's height on y = 230, but lets the floor sink no lower than 328: the plank's
  // floor comes to about 279, while the squat would reach 383 and is held at 328.
  return { size, middle: (left + right) / 2, floor: Math.min(328, 230 + (height * size) / 2) };
}

/** One frame of a move, 640 by 360, in a studio of the move's own colour. */
export function drawMove(move: Move, t: number): string {
  // A move's place in `moves` sets its hue here and its look in `drawFigure`, so putting a new
  // move before others can recolour and recast those after it.
  const hue = quietHue(Object.keys(moves).indexOf(move));
  const tint = (saturation: number, lightness: number) => `hsl(${hue},${saturation}%,${lightness}%)`;
  const { size, middle, floor } = closeUp(move);
  // The last group's transforms work from right to left: the figure's middle and floor go to zero,
  // are scaled there, and then move to x = 320 and the floor's height. The room's floor, mat and
  // plant shift by the same height but are not scaled.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 0 640 360">
    <rect width="640" height="360" fill="${tint(26, 84)}"/><circle cx="320" cy="188" r="172" fill="${tint(34, 92)}"/>
    <path d="M40 70h84v150H40zM82 70v150M40 145h84" fill="${tint(36, 95)}" stroke="${tint(20, 74)}" stroke-width="5"/>
    <g transform="translate(0 ${(floor - 317).toFixed(1)})"><rect y="304" width="640" height="160" fill="${tint(18, 68)}"/>
    <path d="M566 272q-40-30-30-78 30 24 30 78 0-70 22-104 14 56-22 104 22-44 50-46-10 38-50 46" fill="#4f9a78"/>
    <path d="M544 270h44l-7 44h-30z" fill="#fbf7f0"/><rect x="150" y="316" width="340" height="10" rx="5" fill="${tint(26, 42)}"/></g>
    <g transform="translate(320 ${floor.toFixed(1)}) scale(${size.toFixed(3)}) translate(${(-middle).toFixed(1)} -310)">${drawFigure(move, t)}</g></svg>`;
}
