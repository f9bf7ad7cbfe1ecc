/*
 * Draws a pose that faces the viewer, by making the right half and mirroring it about a fixed
 * centre line. Heights come from the pose and breadth from the look's `build`. The head is the
 * portrait's face shrunk to fit, with its hair split into a layer behind the body and one before
 * it. `drawPerson` hands over here as soon as a pose has `isFront`.
 */
import { drawFace } from './drawings';
import { direction, disc, joint, limb, line } from './limbs';
import { barbell, dumbbell, kettlebell, posts } from './loads';
import type { Look } from './looks';
import type { Point, Pose } from './moves';

/**
 * Has to agree with the 316 in `facing` and the 632 in `outline`, or hands and framing drift off
 * the body.
 */
const MIDDLE = 316;

/**
 * The knee is placed by rule and not solved from bone lengths. With build 1, a hip at 232 and a
 * foot at [338, 301], it lies at x = 332 + 1 + 52 * 0.35 = 351.2 and y = max(239, 244) = 244, so
 * it stays at least 12 below the hip.
 */
function leg({ skin, legs, shorts, build = 1 }: Look, hip: number, foot: Point): string {
  const top: Point = [MIDDLE + 10 * build, hip];
  // Whoever sinks lets the knees go out over the feet.
  const knee: Point = [(top[0] + foot[0]) / 2 + 1 + Math.max(0, hip - 180) * 0.35, Math.max(foot[1] - 62, hip + 12)];
  return [
    limb(shorts ? skin : legs, knee, 10 * build, [foot[0], foot[1] - 6], 6),
    limb(shorts ? skin : legs, top, 13 * build, knee, 10.5 * build),
    shorts ? limb(legs, top, 14 * build, [(top[0] + knee[0] * 2) / 3, (top[1] + knee[1] * 2) / 3], 13 * build) : '',
    `<g transform="translate(${foot[0]} ${foot[1]})"><path d="M-8-7q8-5 15 0 7 9 6 14H-9q-2-8 1-14z" fill="#f7f5f0"/><path d="M-9.5 5.5h23V9h-23z" fill="#e8553f"/></g>`,
  ].join('');
}

function arm({ skin, top, sleeves, build = 1 }: Look, height: number, { hand, holds }: Pose): string {
  // With build 1 this is [336, height + 1], the point about which `raise`, `jack` and `reversefly`
  // swing their hands. Two bones of 46 just span the 92 that the first two use.
  const shoulder: Point = [MIDDLE + 20 * build, height + 1];
  // Hands before the body leave the elbows at its sides.
  const isBefore = hand[0] < MIDDLE + 46 && hand[1] > height;
  const elbow: Point = isBefore ? [MIDDLE + 31 * build, height + 46] : joint(shoulder, hand, 46, 1);
  const sleeve: Point = [shoulder[0] + (elbow[0] - shoulder[0]) * 0.45, shoulder[1] + (elbow[1] - shoulder[1]) * 0.45];
  return [
    limb(sleeves ? top : skin, shoulder, 8.5, elbow, 6.5) + limb(sleeves ? top : skin, elbow, 6.5, hand, 5),
    `${limb(top, shoulder, 10.5, sleeve, 9.5)}<g opacity=".14">${limb('#ffffff', shoulder, 10.5, sleeve, 9.5)}</g>`,
    holds === 'dumbbell' ? dumbbell(hand, direction(elbow, hand)) + disc(skin, 5.5, hand) : '',
  ].join('');
}

/**
 * Maps x to 632 - x, so a foot at 338 gets its twin at 294. A far foot is also given on the right:
 * 326 ends up at 306.
 */
const mirror = (half: string) => `<g transform="matrix(-1 0 0 1 ${2 * MIDDLE} 0)">${half}</g>`;
const mirrored = (half: string) => half + mirror(half);

/** Someone who faces us. */
export function drawFront(pose: Pose, look: Look): string {
  const {
    hip: [, hip],
    shoulder: [, shoulder],
    hand,
    foot,
    farFoot,
    holds,
  } = pose;
  const { skin, hair, top, build = 1, front } = look;
  // The trunk's height against its upright 86. A hinge at its lowest has 200 - 140 = 60, so the
  // trunk shrinks to 0.70 and the head sinks by 0.30 * 24, about 7, which reads as a bend towards
  // us.
  const size = (hip - shoulder) / 86;
  // A bent back brings the head down before the chest.
  const head = `<g transform="translate(${MIDDLE} ${(shoulder - 36 + (1 - size) * 24).toFixed(1)}) scale(.41) translate(-100 -92)">`;
  // Back to front: the hair behind goes under the trunk, the face over the arms, and the fists
  // last so that they close over bar, handle or cable. Dumbbells come with the arms, fists
  // included.
  return [
    holds === 'bar' ? posts : '',
    `${head}<path d="${front[0]}" fill="${hair}"/></g>`,
    farFoot ? leg(look, hip, foot) + mirror(leg(look, hip, farFoot)) : mirrored(leg(look, hip, foot)),
    `<path transform="translate(${MIDDLE} ${hip}) scale(${build} ${size.toFixed(3)})" d="M-23 5C-22-14-16-34-17-52-19-66-24-74-25-84-22-95-10-97 0-97S22-95 25-84C24-74 19-66 17-52 16-34 22-14 23 5q-23 6-46 0z" fill="${top}"/>`,
    limb(skin, [MIDDLE, shoulder - 6], 8, [MIDDLE, shoulder - 20 + (1 - size) * 16], 7),
    mirrored(arm(look, shoulder, pose)),
    `${head}${drawFace(skin, hair, front[1])}</g>`,
    holds === 'barbell' ? barbell(hand[1]) : '',
    holds === 'kettlebell' ? kettlebell([MIDDLE, hand[1]], 180) : '',
    holds === 'cable' ? mirrored(line('#8e99ad', 4, hand, [MIDDLE + 260, -60])) : '',
    mirrored(disc(skin, 6.5, hand)),
  ].join('');
}
