/**
 * Describes each exercise as a function from a time `t` to a pose, a handful of points from which
 * the drawing code works out the rest. The functions keep no state: they blend between two
 * positions with `mix` and `between`, and place one point from another with `reach`. `trunk`,
 * `board`, `benchPress` and `facing` supply common bodies, whose parts a move then replaces by
 * spreading them first and naming its own after. In a point, x grows to the right and y downwards.
 */
export type Point = readonly [x: number, y: number];

/** A figure from the side, facing right, on a floor at y = 310. Elbows and knees follow from the rest. */
export interface Pose {
  /** Facing us instead. The hand and the foot are those at the right, and the others mirror them, or the far foot. */
  isFront?: true;
  hip: Point;
  /**
   * From the side the trunk is drawn at a fixed length, so this should lie about 86 from the hip
   * or arms and neck come loose. From the front the trunk stretches to fit.
   */
  shoulder: Point;
  /**
   * Two arm bones span 94 from the side and 92 from the front. A hand further off straightens the
   * elbow and stretches the forearm.
   */
  hand: Point;
  /**
   * The ankle, 9 above the sole, so 301 stands on the floor at 310. Legs seen from the side span
   * 128 from the hip.
   */
  foot: Point;
  farFoot?: Point;
  /**
   * From the side, the far arm is drawn only if this is given.
   */
  farHand?: Point;
  /** The direction of the neck, when it is not that of the back. */
  neck?: number;
  /** A bar hangs from above, and stands on posts before who faces us. A cable comes from ahead, or two from both sides. */
  holds?: 'barbell' | 'dumbbell' | 'kettlebell' | 'bar' | 'cable' | 'racket' | 'gloves' | 'wheelchair';
  /** The middle of the bench that they lie or sit on. */
  bench?: Point;
  /** The direction of the bench's back, when it is not flat. */
  backrest?: number;
  /** Where the wall that they lean on ends. */
  wall?: number;
}

/**
 * `t` is not held to 0 and 1, so a value outside them goes past the ends.
 */
const mix = (from: number, to: number, t: number) => from + (to - from) * t;
const between = (from: Point, to: Point, t: number): Point => [mix(from[0], to[0], t), mix(from[1], to[1], t)];

/** The point at that distance, in a direction given in degrees clockwise from straight up. */
export function reach([x, y]: Point, degrees: number, distance: number): Point {
  // Straight up is 0, right is 90 and left is -90; the minus below is there because y grows
  // downwards. From [316, 174], 0 degrees and 86 lead to [316, 88]. A negative distance goes the
  // opposite way, which `limb` relies on.
  const angle = (degrees * Math.PI) / 180;
  return [x + Math.sin(angle) * distance, y - Math.cos(angle) * distance];
}

const TORSO = 86;
/**
 * Just short of the 94 that two bones of 47 span, so a stretched arm keeps a slight bend.
 */
const ARM = 93;
const foot: Point = [316, 301];
/**
 * A hip 127 above the ankle, 1 less than the leg can span, so the knees are almost straight.
 */
const upright: Point = [316, 174];

const trunk = (hip: Point, lean: number) => ({ hip, shoulder: reach(hip, lean, TORSO), foot });

/** The body as a straight line from the toes. */
function board(lean: number) {
  // Above y = 300, so the shoe turns with the shin and stands on its toes.
  const toes: Point = [196, 290];
  return { foot: toes, hip: reach(toes, lean, 127), shoulder: reach(toes, lean, 127 + TORSO) };
}

/** A press from the chest, on a bench that is flat at -90 degrees. */
function benchPress(t: number, lean: number, holds: Pose['holds']): Pose {
  const hip: Point = [330, 236];
  const shoulder = reach(hip, lean, TORSO);
  const [x, y] = shoulder;
  // From over the shoulder to a bent arm. Flat, the shoulder is [244, 236] and the hand goes from
  // [254, 144] to [284, 186]; the start is 92.5 away, within the arm's span.
  const hand = between([x + 10, y - 92], [x + 40, y - 50], t);
  return { hip, shoulder, hand, holds, foot: [396, 301], bench: [282, 262], backrest: lean };
}

/** Someone who faces us, by the heights of hip, shoulders and hands. */
const facing = (hip: number, shoulder: number, hands: number, holds?: Pose['holds']): Pose => ({
  ...{ isFront: true, hip: [316, hip], shoulder: [316, shoulder], hand: [352, hands], foot: [338, 301], holds },
});

/** Each move's pose as `t` goes from 0, its start, to 1, its turning point. */
export const moves = {
  squat(t) {
    // Hips go back as the trunk leans, which keeps the balance: at the bottom the shoulder is at
    // 268 + 86 * sin 36°, about 318.5, nearly over the foot at 316.
    const body = trunk(between(upright, [268, 244], t), mix(0, 36, t));
    return { ...body, hand: reach(body.shoulder, mix(165, 88, t), ARM - 2) };
  },
  lunge(t) {
    const body = trunk(between([318, 190], [312, 238], t), 4);
    return { ...body, foot: [376, 301], farFoot: [248, 293], hand: reach(body.shoulder, 178, ARM), holds: 'dumbbell' };
  },
  // Hip and shoulders come from 86 to 60 apart, and `drawFront` shows that as a bend towards us.
  hinge: (t) => facing(mix(174, 200, t), mix(88, 140, t), mix(180, 231, t), 'barbell'),
  swing(t) {
    // Starts at the top of the swing, with the arms ahead at 88 degrees; 212 is past straight down
    // and takes them back between the legs.
    const body = trunk(between(upright, [274, 198], t), mix(-2, 62, t));
    return { ...body, hand: reach(body.shoulder, mix(88, 212, t), ARM), holds: 'kettlebell' };
  },
  row(t) {
    const body = trunk([274, 194], 62);
    return { ...body, hand: between(reach(body.shoulder, 180, ARM), [322, 198], t), neck: 84, holds: 'dumbbell' };
  },
  // The 0 for the hands' height is a filler that the `hand` after it replaces, as in other moves
  // that spread `facing` first.
  press: (t) => ({ ...facing(174, 88, 0, 'dumbbell'), hand: between([366, 74], [350, 0], t) }),
  // The hand stays left of x = 362 and below the shoulder, so `drawFront` keeps the elbow fixed at
  // the side while the forearm moves.
  curl: (t) => ({ ...facing(174, 88, 0, 'dumbbell'), hand: between([354, 180], [360, 102], t) }),
  // The hand stays put while the body turns about the toes. At 68 degrees the shoulder is near
  // [393.5, 210], 91 above the hand; at 83 it sinks to about 264 and the elbow has to bend.
  pushup: (t) => ({ ...board(mix(68, 83, t)), hand: [392, 301] }),
  plank: (t) => ({ ...board(mix(79.5, 80.5, t)), hand: [452, 301] }),
  climber: (t) => ({
    ...trunk([314, 222], 83),
    hand: [400, 301],
    foot: between([208, 290], [300, 286], t),
    farFoot: between([300, 286], [208, 290], t),
  }),
  // Built from the shoulder, which stays on the floor, so the hip is what rises: from 291 to 291 -
  // 43 = 248.
  bridge(t) {
    const shoulder: Point = [250, 291];
    return { shoulder, hip: reach(shoulder, mix(90, 60, t), TORSO), neck: -84, hand: [342, 302], foot: [402, 301] };
  },
  bench: (t) => benchPress(t, -90, 'barbell'),
  // Hip and feet hang at fixed distances below the shoulders, so the whole body rises by 68 while
  // the hands stay at 0.
  pullup(t) {
    const shoulder = mix(92, 24, t);
    return { ...facing(shoulder + 86, shoulder, 0, 'bar'), foot: [332, shoulder + 204] };
  },
  pulldown(t) {
    const body = { ...trunk([290, 238], mix(0, -8, t)), foot: [356, 301], bench: [286, 262] } as const;
    return { ...body, hand: between([322, 62], [334, 126], t), holds: 'bar' };
  },
  raise: (t) => ({ ...facing(174, 88, 0, 'dumbbell'), hand: reach([336, 89], mix(168, 88, t), 92) }),
  kick: (t) => ({
    ...{ ...trunk([286, 238], -10), hand: [262, 236], bench: [280, 262] },
    foot: between([352, 294], [408, 222], t),
  }),
  // Hip and foot rise almost alike, by 14 and 15, which keeps the leg straight; the lifted foot
  // then tips onto its toes.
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
  dip(t) {
    // The hand is fixed on the bench and the feet keep their distance from the hip, so the knees
    // hold one bend all the way.
    const hip = between([312, 168], [306, 214], t);
    return { ...trunk(hip, mix(4, 22, t)), hand: [322, 176], foot: [hip[0] - 44, hip[1] + 104], bench: [322, 196] };
  },
  pushdown: (t) => ({ ...trunk(upright, 8), hand: between([374, 104], [357, 177], t), holds: 'bar' }),
  pull(t) {
    const body = { ...trunk([262, 238], mix(8, -6, t)), foot: [352, 290], bench: [258, 262] } as const;
    return { ...body, hand: between([356, 176], [286, 186], t), holds: 'cable' };
  },
  // The wall ends at 235, 17 left of the hip, which is the half-width of the trunk's back for a
  // build of 1.
  wallsit: (t) => ({
    ...{ ...trunk([252, mix(236, 240, t)], 0), hand: [312, mix(222, 226, t)], foot: [316, 301], wall: 235 },
  }),
  extension(t) {
    const body = { ...trunk([300, 214], mix(116, 62, t)), foot: [186, 262], bench: [292, 240] } as const;
    return { ...body, hand: reach(body.shoulder, mix(128, 74, t), 48) };
  },
  // The far hand and foot stay down as supports, and only the near ones stretch out.
  birddog: (t) => ({
    ...trunk([290, 230], 77),
    hand: between([376, 301], [462, 190], t),
    farHand: [376, 301],
    foot: between([228, 289], [164, 222], t),
    farFoot: [228, 289],
  }),
  jump(t) {
    const body = trunk(between([280, 232], [316, 132], t), mix(30, 0, t));
    return { ...body, hand: reach(body.shoulder, mix(200, 14, t), ARM), foot: between(foot, [314, 262], t) };
  },
  // The hand hangs from [304, 94] and [336, 36], which are the shoulder's two ends worked out from
  // hip and lean. Change either of those and these points have to follow.
  stepup: (t) => ({
    ...trunk(between([286, 178], [336, 122], t), mix(12, 0, t)),
    hand: reach(between([304, 94], [336, 36], t), 178, ARM),
    foot: [340, 240],
    farFoot: between([256, 297], [322, 240], t),
    holds: 'dumbbell',
    bench: [352, 262],
  }),
  shrug(t) {
    // Only the shoulder moves, from 84 to 96 above the hip, so arms, neck and head rise while the
    // trunk stays.
    const shoulder: Point = [316, mix(90, 78, t)];
    return { hip: upright, shoulder, foot, hand: reach(shoulder, 176, ARM), holds: 'dumbbell' };
  },
  // The power holds the bar back at first: halfway, 0.5 ** 1.5 is 0.35, so the hands are at about
  // 195 and not at 171.5.
  clean: (t) => facing(mix(224, 174, t), mix(160, 88, t), mix(251, 92, t ** 1.5), 'barbell'),
  legcurl: (t) => ({
    ...{ hip: [292, 236], shoulder: [378, 236], neck: 84, hand: [412, 282], bench: [336, 262] },
    foot: between([168, 240], [226, 146], t),
  }),
  incline: (t) => benchPress(t, -50, 'barbell'),
  chestpress: (t) => benchPress(t, -90, 'dumbbell'),
  barrow: (t) => facing(196, 132, mix(223, 176, t), 'barbell'),
  frontsquat: (t) => facing(mix(174, 232, t), mix(88, 150, t), mix(92, 154, t), 'barbell'),
  jack: (t) => ({
    ...facing(mix(174, 180, t), mix(88, 94, t), 0),
    ...{ hand: reach([336, mix(89, 95, t)], mix(168, 24, t), 92), foot: [mix(330, 368, t), 301] },
  }),
  fly(t) {
    const body = benchPress(t, -90, 'dumbbell');
    const [x, y] = body.shoulder;
    // Giving a far hand brings in the far arm and its dumbbell, so both arms are seen to open.
    const farHand = between([x + 4, y - 92], [x - 74, y - 48], t);
    return { ...body, hand: between([x + 14, y - 90], [x + 82, y - 34], t), farHand };
  },
  deadbug: (t) => ({
    ...{ hip: [322, 291], shoulder: [236, 291], neck: -84 },
    ...{ hand: [250, 200], farHand: reach([236, 291], mix(6, -50, t), ARM) },
    ...{ foot: between([392, 214], [444, 270], t), farFoot: [388, 216] },
  }),
  sideplank(t) {
    const body = board(mix(76, 68, t));
    // The supporting hand takes the shoulder's x, which keeps it straight below while the body
    // tilts.
    return { ...body, hand: [body.shoulder[0], 301], farHand: reach(body.shoulder, 0, ARM) };
  },
  // [313, 88] is the shoulder of a trunk leaning -2 degrees from the upright hip, rounded; the two
  // have to change together.
  frontraise: (t) => ({ ...trunk(upright, -2), hand: reach([313, 88], mix(172, 86, t), ARM), holds: 'dumbbell' }),
  reversefly: (t) => ({ ...facing(206, 156, 0, 'dumbbell'), hand: reach([336, 157], mix(176, 90, t), 90) }),
  goblet(t) {
    const shoulder = mix(88, 150, t);
    // With the hand 9 right of the centre line, its mirror image is 18 away and both fists fit on
    // the handle.
    return { ...facing(mix(174, 232, t), shoulder, 0, 'kettlebell'), hand: [325, shoulder + 26] };
  },
  twist(t) {
    const hand = between([320, 222], [304, 280], t);
    const farHand: Point = [hand[0] + 8, hand[1] - 4];
    return { ...trunk([296, 284], -28), hand, farHand, foot: [396, 258], farFoot: [404, 252] };
  },
  thruster: (t) => facing(mix(232, 174, t), mix(150, 88, t), mix(154, 2, t), 'barbell'),
  // The feet trade places, so the end of one step looks like the start of the next.
  carry: (t) => ({
    ...{ ...trunk([316, 177], 3), hand: [318, 184], holds: 'dumbbell' },
    ...{ foot: between([354, 300], [278, 296], t), farFoot: between([278, 296], [354, 300], t) },
  }),
  facepull: (t) => ({ ...trunk(upright, mix(2, -4, t)), hand: between([396, 108], [348, 66], t), holds: 'cable' }),
  crossover: (t) => ({ ...facing(174, 88, 0, 'cable'), hand: between([412, 62], [365, 170], t) }),
  abduction: (t) => ({
    ...facing(174, 88, 180),
    hand: [348, 168],
    foot: between([338, 301], [412, 276], t),
    farFoot: [326, 301],
  }),
  boxjump(t) {
    const body = trunk(between([236, 236], [334, 162], t), mix(40, 24, t));
    // The sine adds an arc that is zero at both ends and 60 high in the middle: halfway the foot
    // is at 270.5 - 60 = 210.5, clear of the 240 where it lands.
    const foot: Point = [mix(270, 350, t), mix(301, 240, t) - 60 * Math.sin(Math.PI * t)];
    return { ...body, foot, hand: reach(body.shoulder, mix(210, 80, t), ARM), bench: [356, 262] };
  },
} satisfies Record<string, (t: number) => Pose>;

export type Move = keyof typeof moves;

/**
 * Asks for own keys, so inherited names such as `toString` do not pass as moves.
 */
export const isMove = (name: string): name is Move => Object.hasOwn(moves, name);
