/*
 * Draws people in motion as filled SVG outlines. A pose lists the joints of the near and the far
 * side as pairs of x and y, with y negative above the floor; `draw` makes rounded limbs of them,
 * and `athlete` puts limbs, shirt, dark parts and front arms together as four shapes. Heads and
 * hair are relative paths, so one outline serves many poses.
 */
import { fill, type Shape } from './drawing';

/** Where shoulder, elbow, hand, hip, knee, ankle and toes are, on a floor at zero. */
type Joints = readonly number[];

/** Someone some 280 high. `head` moves to its middle, `rest` is the outline of longer hair and of what they hold. */
export type Pose = { near: Joints; far: Joints; head: string; rest?: string; skin?: string };

/** Between which joints it lies, how wide it is at each end, and how far it reaches. */
type Bone = readonly [start: number, from: number, end: number, to: number, share?: number];

const FAIR = '#EDBB94';
const BROWN = '#B47B52';

/**
 * The odd places number the joints, from 0 for the shoulder to 6 for the toes. The widths are
 * radii: an upper arm is 20 wide at the shoulder and 17 at the elbow, where the forearm starts
 * equally wide.
 */
const arm: Bone[] = [
  [0, 10, 1, 8.5],
  [1, 8.5, 2, 6.5],
];
const trunk: Bone[] = [[0, 17, 3, 13]];
const leg: Bone[] = [
  [3, 17, 4, 12],
  [4, 12, 5, 7.5],
];
/**
 * The shorts end at 55% of the thigh. Their radius there is 15 where the leg's is about 14.3, so
 * no skin shows beside them.
 */
const shortsAndShoe: Bone[] = [
  [3, 18, 4, 15, 0.55],
  [5, 8, 6, 6],
];

/** Bones are round at both ends. All outlines run clockwise, since others would cut holes where they overlap. */
const draw = (bones: Bone[], joints: Joints): string =>
  bones
    .map(([start, from, end, to, share = 1]) => {
      // Two numbers belong to a joint, so joint 3, the hip, starts at index 6.
      const [x = 0, y = 0] = joints.slice(2 * start);
      const [endX = 0, endY = 0] = joints.slice(2 * end);
      const [u, v] = [x + (endX - x) * share, y + (endY - y) * share];
      // The two joints must lie apart: a length of 0 would put NaN in the path.
      const length = Math.hypot(u - x, v - y);
      // A step of length 1 square to the bone. For a bone straight down it is (1, 0), so `-from`
      // lies on the left and `from` on the right.
      const [across, down] = [(v - y) / length, (x - u) / length];
      const beside = (a: number, b: number, by: number) =>
        `${(a + across * by).toFixed(1)} ${(b + down * by).toFixed(1)}`;
      // From the left over the round start to the right, along the side, and round the far end
      // back: clockwise on the screen.
      return `M${beside(x, y, -from)}A${from} ${from} 0 0 1 ${beside(x, y, from)}L${beside(u, v, to)}A${to} ${to} 0 0 1 ${beside(u, v, -to)}z`;
    })
    .join('');

export const athlete = ({ near, far, head, rest = '', skin = FAIR }: Pose, dark: string, shirt: string): Shape[] => {
  const farArm = draw(arm, far);
  // Whoever faces us has both arms before the shirt.
  const [face, hair, behind, before] = near[0] === far[0] ? [PROFILE, CROP, farArm, ''] : [FACE, FRINGE, '', farArm];
  // Later shapes cover earlier ones. Seen from the side, the far arm therefore lies under the
  // shirt, and the near arm comes last in any case.
  return [
    fill(behind + draw(leg, far) + draw(leg, near) + head + face, skin),
    fill(draw(trunk, far) + draw(trunk, near), shirt),
    fill(draw(shortsAndShoe, far) + draw(shortsAndShoe, near) + head + hair + rest, dark),
    fill(before + draw(arm, near), skin),
  ];
};

// Neck and head, and the hair on it, drawn from the head's middle. Longer hair follows.
const PROFILE = 'm-9 6l16 2-9 32-18-4zm23-13l5 9-5 2c-1 11-8 15-14 14q-8-1-11-9c-7-1-10-8-9-17 2-21 34-19 34 1z';
const CROP = 'm14-7q-3-4-9-4-1 9-5 11-4 1-4 6l-7 3c-8-1-11-9-10-19 2-23 38-20 35 3z';
const FACE = 'm-8 8h16v10l13 9v15h-42v-15l13-9zm-8-11c-1-26 33-26 32 0 0 13-7 23-16 23s-16-10-16-23z';
const FRINGE = 'm-16 0c-7-34 39-34 32 0-2-8-5-10-7-12-6 3-19 1-21 3q-3 4-4 9z';
/**
 * Closing a path returns to where it began, so longer hair is measured from the start of the short
 * hair and not from the head's middle. This one, `BUN` and `CURLS` continue `CROP`, which starts
 * at 14 -7; `KNOT` and `BOB` continue `FRINGE`, which starts at -16 0. Swapped, they would sit 30
 * too far to one side.
 */
const TAIL = 'm-27 5c-9 13-24 15-40 8 14-8 15-38 42-26z';
const BUN = 'm-44-12a10 10 0 1 1 20 0 10 10 0 1 1-20 0z';
const CURLS = 'm-46-8a20 20 0 1 1 40 0 20 20 0 1 1-40 0z';
const KNOT = 'm6-22a10 10 0 1 1 20 0 10 10 0 1 1-20 0z';
const BOB = 'm-4 15c-6-50 46-50 40 0h-7c2-20-1-26-13-28-12 2-15 8-13 28z';
/**
 * Begins with a line, so it needs an absolute move before it. The handle closes at its start, from
 * which two half ellipses, tilted by 20 degrees, make the head.
 */
const RACKET = 'l3 1-12 32-6-2zm0 0a14 18 20 1 1 12-34 14 18 20 1 1-12 34z';

/**
 * Near and far share shoulder and hip, which makes `athlete` choose the profile. The first runner
 * is off the floor, with toes at -26 and -46.
 */
export const runners: readonly [Pose, Pose, Pose] = [
  {
    near: [14, -226, 27, -181, 68, -204, -4, -142, -32, -85, -80, -42, -86, -26],
    far: [14, -226, -30, -209, -16, -164, -4, -142, 47, -110, 52, -46, 70, -46],
    head: 'M26-262',
    rest: TAIL,
  },
  {
    near: [18, -226, -27, -211, -14, -166, 0, -144, -14, -82, -40, -18, -24, -7],
    far: [18, -226, 27, -180, 70, -200, 0, -144, 58, -122, 48, -60, 65, -55],
    head: 'M30-262',
  },
  {
    near: [18, -220, 20, -173, 64, -190, 0, -136, 24, -78, 6, -14, 23, -7],
    far: [18, -220, -28, -210, -20, -164, 0, -136, -8, -74, -66, -92, -74, -78],
    head: 'M30-256',
    rest: CURLS,
    skin: BROWN,
  },
];

/**
 * Shoulders at different x make these face us. Toes at -7 with a shoe radius of 6 reach down to
 * -1, just above the floor.
 */
export const dancers: readonly [Pose, Pose, Pose] = [
  {
    near: [16, -218, 58, -222, 54, -268, 9, -134, 50, -116, 28, -60, 38, -48],
    far: [-16, -218, -58, -222, -54, -268, -9, -134, -12, -72, -10, -12, -20, -7],
    head: 'M0-258',
    skin: BROWN,
  },
  {
    near: [16, -216, 58, -232, 96, -262, 9, -128, 40, -70, 72, -12, 86, -7],
    far: [-16, -216, -54, -188, -22, -160, -9, -128, -48, -82, -44, -12, -58, -7],
    head: 'M2-256',
    rest: BOB,
  },
  {
    near: [16, -216, 46, -252, 62, -296, 9, -132, 34, -74, 54, -12, 68, -7],
    far: [-16, -216, -46, -252, -62, -296, -9, -132, -34, -74, -54, -12, -68, -7],
    head: 'M0-256',
    rest: KNOT,
  },
];

/**
 * The first has both shoulders at 0 and so gets a profile, though the arms reach 98 to either
 * side. The second faces us, with hands meeting at 3 and -3 overhead.
 */
export const yogis: readonly [Pose, Pose] = [
  {
    near: [0, -180, 47, -181, 98, -181, 0, -94, 62, -80, 66, -12, 84, -7],
    far: [0, -180, -46, -181, -98, -181, 0, -94, -46, -52, -94, -12, -80, -7],
    head: 'M4-217',
    rest: BUN,
  },
  {
    near: [16, -218, 36, -264, 3, -312, 9, -134, 62, -104, 10, -80, 4, -64],
    far: [-16, -218, -36, -264, -3, -312, -9, -134, -6, -72, -4, -12, -14, -7],
    head: 'M0-258',
    skin: BROWN,
  },
];

/**
 * The racket has a place of its own, close to the near hand: a pose with another hand position
 * needs another move before `RACKET`.
 */
export const players: readonly [Pose, Pose] = [
  {
    near: [4, -217, 40, -248, 58, -290, -8, -132, 20, -75, 44, -12, 62, -7],
    far: [4, -217, 44, -196, 78, -228, -8, -132, -24, -70, -62, -18, -52, -7],
    head: 'M16-254',
    rest: `${TAIL}M66-311${RACKET}`,
  },
  {
    near: [14, -196, 58, -182, 92, -214, -12, -114, 40, -74, 48, -12, 66, -7],
    far: [14, -196, 18, -149, 60, -140, -12, -114, -14, -52, -68, -18, -58, -7],
    head: 'M28-230',
    rest: `M100-235${RACKET}`,
    skin: BROWN,
  },
];

/**
 * The far side mirrors the near one, with each x negated.
 */
export const lifter: Pose = {
  near: [16, -218, 56, -246, 50, -298, 10, -132, 26, -72, 32, -12, 46, -7],
  far: [-16, -218, -56, -246, -50, -298, -10, -132, -26, -72, -32, -12, -46, -7],
  head: 'M0-256',
};
