/*
 * Turns a name such as "beach-run" into a picture: the part before the hyphen chooses the setting,
 * the part after it the pose. isStaged checks a name from outside, and staged relies on that check
 * when it splits the name again. The setting, member, pose and direction take their numbers from
 * one random function in turn, so another order of calls gives another picture from the same
 * numbers.
 */
import { warm } from '../looks';
import { type Move, moves, type Pose } from '../moves';
import { halls } from './halls';
import { paths } from './paths';
import { placesInside } from './placesInside';
import { placesOutside } from './placesOutside';
import { drawSitter } from './sitter';
import { cast, type Draw, focused, person, poses, shownBest, stand } from './stage';

const places = { ...halls, ...paths, ...placesInside, ...placesOutside };

/** What people do besides their exercises. */
const acts = {
  ...poses,
  balance: {
    ...{ hip: [316, 174], shoulder: [316, 88], hand: [328, -4], farHand: [304, -4] },
    ...{ foot: [344, 228], farFoot: [314, 301] },
  },
  lie: { hip: [336, 291], shoulder: [250, 291], neck: -84, hand: [336, 302], foot: [462, 294] },
  /** From the side, the arms hide the handle. */
  swing: {
    ...{ isFront: true, hip: [316, 200], shoulder: [316, 118], hand: [323, 208], foot: [360, 301] },
    holds: 'kettlebell',
  },
  punch: {
    ...{ hip: [310, 182], shoulder: [322, 98], hand: [412, 92], farHand: [356, 66], holds: 'gloves' },
    ...{ foot: [362, 301], farFoot: [262, 295] },
  },
  rowing: { hip: [270, 252], shoulder: [250, 168], hand: [322, 186], foot: [392, 276] },
} as const satisfies Record<string, Pose>;

type Place = keyof typeof places;
type Act = Move | keyof typeof acts | 'lotus';

const shade = '<ellipse cx="316" cy="311" rx="96" ry="8" fill="#3a1c2c" opacity=".28"/>';
const mat = '<path d="M150 304h350l16 14H134z" fill="#2f7f86"/>';
/**
 * Drawn in the pose's own coordinates: the handle's cord starts at 322 186, where the hand of
 * "rowing" is, so the two must move together.
 */
const rower =
  '<path d="M190 306V288H440V306M214 288H452M452 212l10-52h26" fill="none" stroke="#27304a" stroke-width="10" stroke-linejoin="round"/><path d="M240 272h60" stroke="#27304a" stroke-width="13" stroke-linecap="round"/><path d="M322 186L452 244" stroke="#27304a" stroke-width="4"/><circle cx="452" cy="250" r="42" fill="#27304a"/><circle cx="452" cy="250" r="26" fill="#f2b544"/>';

/**
 * Y grows downwards, so a shoulder below 190 means someone near the floor: "lie" at 291 gets the
 * mat, "sit" at 164 a shadow.
 */
function behind(act: Act, { shoulder, bench }: Pose): string {
  if (act === 'rowing') return shade + rower;
  return shoulder[1] > 190 && !bench ? mat : shade;
}

/**
 * Acts win over moves of the same name, which is how "swing" gets its view from the front.
 */
const poseOf = (act: Move | keyof typeof acts, random: () => number): Pose =>
  act in acts ? acts[act as keyof typeof acts] : shownBest(act as Move, random);

/** Someone who does something somewhere, as in "beach-run". */
export type Staged = `${Place}-${Act}`;

export function isStaged(name: string): name is Staged {
  // A second hyphen leaves something in rest and fails the check, so no key of a place or an act
  // may contain one.
  const [place = '', act = '', ...rest] = name.split('-');
  const isAct = act === 'lotus' || Object.hasOwn(acts, act) || Object.hasOwn(moves, act);
  return Object.hasOwn(places, place) && isAct && rest.length === 0;
}

export const staged = (name: Staged): Draw =>
  focused((random) => {
    const [place, act] = name.split('-') as [Place, Act];
    const setting = places[place](random);
    if (act === 'lotus') return `${setting}<g transform="translate(600 560) scale(1.45)">${drawSitter(random)}</g>`;
    const member = cast(random)(0);
    const look = place === 'snow' ? warm(member) : member;
    const pose = poseOf(act, random);
    // For "stand" the height is 310 - 28 = 282, which gives size 1.23 and floor 572; "lie" stops
    // at size 1.6 and floor 560.
    const { floor, size } = stand(pose);
    return setting + person(pose, look, 600, floor, random() < 0.5 ? size : -size, behind(act, pose));
  });
