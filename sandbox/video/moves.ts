/**
 * Computes the poses of a figure for each exercise, as points on a plane where y grows downwards.
 * A move is a function of `t` that blends between a start and a turning point. Most moves place
 * the hip first, derive the shoulder from it by the lean of the back, and then set hand and foot.
 * They are pure functions that keep no state, so a caller can ask for any moment in any order. `t`
 * is not clamped: a value outside 0 to 1 carries the movement on past its ends.
 */
export type Point = readonly [x: number, y: number];

/** A figure from the side, facing right, on a floor at y = 310. Elbows and knees follow from the rest. */
export interface Pose {
  hip: Point;
  shoulder: Point;
  hand: Point;
  foot: Point;
  farFoot?: Point;
  /** The direction of the neck, when it is not that of the back. */
  neck?: number;
  holds?: 'barbell' | 'dumbbell' | 'kettlebell' | 'bar';
  /** The middle of the bench that they lie or sit on. */
  bench?: Point;
}

const mix = (from: number, to: number, t: number) => from + (to - from) * t;
const between = (from: Point, to: Point, t: number): Point => [mix(from[0], to[0], t), mix(from[1], to[1], t)];

/** The point at that distance, in a direction given in degrees clockwise from straight up. */
export function reach([x, y]: Point, degrees: number, distance: number): Point {
  // Sine goes with x and cosine with y because the angle starts from straight up, and the cosine
  // is subtracted because y grows downwards. From [100, 100], a distance of 10 leads to [100, 90]
  // at 0 degrees and to [110, 100] at 90.
  const angle = (degrees * Math.PI) / 180;
  return [x + Math.sin(angle) * distance, y - Math.cos(angle) * distance];
}

const TORSO = 86;
const ARM = 93;
const foot: Point = [316, 301];
/**
 * The hip stands 127 above the foot, the same length of leg that `board` uses. Change them
 * together.
 */
const upright: Point = [316, 174];

/**
 * Sets the standing foot as well. A move that needs another one must name it after spreading this.
 */
const trunk = (hip: Point, lean: number) => ({ hip, shoulder: reach(hip, lean, TORSO), foot });

/** The body as a straight line from the toes. */
function board(lean: number) {
  const toes: Point = [196, 290];
  // Both points are measured from the toes in one direction, which keeps the body straight: the
  // hip at 127 and the shoulder at 127 + 86 = 213.
  return { foot: toes, hip: reach(toes, lean, 127), shoulder: reach(toes, lean, 127 + TORSO) };
}

/** Each move's pose as `t` goes from 0, its start, to 1, its turning point. */
export const moves = {
  squat(t) {
    // At the turning point the hip is at [268, 244] and the lean is 36 degrees, which puts the
    // shoulder at about [318.5, 174.4]. The hand follows the shoulder and ends up almost level
    // with it.
    const body = trunk(between(upright, [268, 244], t), mix(0, 36, t));
    return { ...body, hand: reach(body.shoulder, mix(165, 88, t), ARM - 2) };
  },
  lunge(t) {
    const body = trunk(between([318, 190], [312, 238], t), 4);
    return { ...body, foot: [376, 301], farFoot: [248, 293], hand: reach(body.shoulder, 178, ARM), holds: 'dumbbell' };
  },
  hinge(t) {
    const body = trunk(between(upright, [270, 194], t), mix(0, 72, t));
    return { ...body, hand: reach(body.shoulder, mix(170, 186, t), ARM), holds: 'barbell' };
  },
  swing(t) {
    const body = trunk(between(upright, [274, 198], t), mix(-2, 62, t));
    return { ...body, hand: reach(body.shoulder, mix(88, 212, t), ARM), holds: 'kettlebell' };
  },
  row(t) {
    const body = trunk([274, 194], 62);
    // The hand starts straight below the shoulder and is pulled up to the hip, while the trunk
    // stays still.
    return { ...body, hand: between(reach(body.shoulder, 180, ARM), [322, 198], t), holds: 'dumbbell' };
  },
  press: (t) => ({ ...trunk(upright, 0), hand: between([346, 84], [320, -4], t), holds: 'dumbbell' }),
  curl: (t) => ({ ...trunk(upright, 0), hand: reach([318, 136], mix(172, 35, t), 45), holds: 'dumbbell' }),
  pushup: (t) => ({ ...board(mix(68, 83, t)), hand: [392, 301] }),
  plank: (t) => ({ ...board(mix(79.5, 80.5, t)), hand: [452, 301] }),
  // The feet trade places: each one's start is the other's end, and they pass at [254, 288] when
  // `t` is 0.5.
  climber: (t) => ({
    ...trunk([314, 222], 83),
    hand: [400, 301],
    foot: between([208, 290], [300, 286], t),
    farFoot: between([300, 286], [208, 290], t),
  }),
  bridge(t) {
    // The shoulder rests on the floor here, so the hip is derived from it, the other way round
    // from `trunk`.
    const shoulder: Point = [250, 291];
    return { shoulder, hip: reach(shoulder, mix(90, 60, t), TORSO), neck: -84, hand: [342, 302], foot: [402, 301] };
  },
  // Hip and shoulder are written out, and must stay 86 apart to match TORSO.
  bench: (t) => ({
    ...{ hip: [330, 236], shoulder: [244, 236], neck: -84, foot: [396, 301], bench: [282, 262] },
    hand: between([254, 144], [284, 186], t),
    holds: 'barbell',
  }),
  pullup(t) {
    // The hand stays on the bar while the hip rises by 48 and takes the shoulder with it.
    const hip = between([308, 172], [308, 124], t);
    return { ...trunk(hip, 2), hand: [322, -6], foot: between([288, 286], [270, 228], t), holds: 'bar' };
  },
  pulldown(t) {
    // `as const` keeps the points as pairs. Without it they would widen to lists of numbers, which
    // are no Point.
    const body = { ...trunk([290, 238], mix(0, -8, t)), foot: [356, 301], bench: [286, 262] } as const;
    return { ...body, hand: between([316, 62], [318, 122], t), holds: 'bar' };
  },
  raise(t) {
    const body = trunk(upright, 0);
    return { ...body, hand: reach(body.shoulder, mix(172, 88, t), ARM - 1), holds: 'dumbbell' };
  },
  kick: (t) => ({
    ...{ ...trunk([286, 238], -10), hand: [262, 236], bench: [280, 262] },
    foot: between([352, 294], [408, 222], t),
  }),
  calf: (t) => ({
    ...trunk(between(upright, [320, 160], t), 0),
    hand: between([320, 180], [324, 166], t),
    foot: between(foot, [316, 286], t),
    holds: 'dumbbell',
  }),
  crunch(t) {
    const [hip, lean] = [[316, 290] as const, mix(-88, -48, t)];
    const shoulder = reach(hip, lean, TORSO);
    return { hip, shoulder, neck: lean + 4, hand: reach(shoulder, lean + 62, 50), foot: [400, 301] };
  },
  legraise(t) {
    const hip: Point = [322, 291];
    return { hip, shoulder: [236, 291], neck: -84, hand: [326, 302], foot: reach(hip, mix(84, 14, t), 126) };
  },
} satisfies Record<string, (t: number) => Pose>;

/**
 * `satisfies` checks the moves without widening their type, so this is the union of their names
 * and grows with each new move.
 */
export type Move = keyof typeof moves;

/**
 * Looks at own keys only, so that an inherited name such as "toString" is no move.
 */
export const isMove = (name: string): name is Move => Object.hasOwn(moves, name);
