/*
 * Draws a boxing ring, a mirrored dance room and two scenes with people, dance and boulder. A Draw
 * returns SVG markup whose parts are joined back to front, so the order of the array decides what
 * covers what. ring and mirrors take no random numbers; dance passes its generator to mirrors only
 * because the type asks for it, and its people vary through cast alone.
 */
import type { Pose } from '../moves';
import { box, cast, type Draw, glow, person, poses, times, wash } from './stage';

/**
 * Everything hangs from x: 46 on either side makes the body 92 wide. length moves the lower band
 * and the highlight too; at 300 the body ends at y 456, the band starts at 420 and the highlight
 * is 180 long. It has to stay above 120, or the highlight turns upwards.
 */
const bag = (x: number, length: number, color: string) =>
  `<path d="M${x} 0v150M${x} 118l-34 42M${x} 118l34 42" stroke="#27304a" stroke-width="7"/>${box(x - 46, 156, 92, length, color, 22)}${box(x - 46, 196, 92, 16, '#fff')}${box(x - 46, 120 + length, 92, 16, '#27304a')}<path d="M${x - 28} 224v${length - 120}" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".3"/>`;

/** Bags to hit, and the ring behind them. */
const ring: Draw = () =>
  [
    wash(0, 500, '#5f70b8', '#a9b4ea') + glow(600, 250, 380, '#fff3d0'),
    '<path d="M500 0h200l150 500H350z" fill="#fff3d0" opacity=".22"/><path d="M520 0h160v18H520z" fill="#fff3d0"/>',
    box(0, 430, 1200, 76, '#e9edfb') + box(0, 430, 1200, 12, '#fff'),
    '<path d="M0 338h1200" stroke="#fff" stroke-width="9"/><path d="M0 372h1200" stroke="#f2b544" stroke-width="9"/><path d="M0 406h1200" stroke="#fff" stroke-width="9"/>',
    box(374, 312, 30, 134, '#2f9aa0', 8) + box(796, 312, 30, 134, '#2f9aa0', 8),
    `${wash(500, 300, '#4f9aa4', '#2c6a7c')}<path d="M270 530h660l110 130H160z" fill="#f3e3c3"/>`,
    bag(118, 300, '#f2b544') + bag(286, 250, '#c9445c') + bag(914, 270, '#c9445c') + bag(1082, 310, '#27304a'),
  ].join('');

/** Where everyone sees their own steps. */
const mirrors: Draw = () =>
  [
    wash(0, 500, '#f7a8c4', '#ee86a8'),
    times(
      3,
      (at) =>
        `${box(12 + at * 396, 60, 384, 400, '#d9f1f4')}<path d="M${40 + at * 396} 460L${180 + at * 396} 60h60L${100 + at * 396} 460zM${130 + at * 396} 460L${270 + at * 396} 60h20L${150 + at * 396} 460z" fill="#fff" opacity=".6"/><path d="M${12 + at * 396} 60h384v400h-384z" fill="none" stroke="#fff6e4" stroke-width="14"/>`,
    ),
    '<path d="M0 380h1200" stroke="#c98f5a" stroke-width="13"/>',
    wash(490, 310, '#f3cf9c', '#d79f63') +
      '<path d="M0 556h1200M0 640h1200M0 740h1200" stroke="#a9713f" stroke-width="4" opacity=".3"/>',
    times(
      9,
      (at) =>
        `<ellipse cx="${(at * 263) % 1200}" cy="${530 + ((at * 97) % 240)}" rx="52" ry="14" fill="${['#fff', '#f7a8c4', '#7fd6dc'][at % 3]}" opacity=".6"/>`,
    ),
    '<g transform="translate(900 0)"><path d="M0 0v60" stroke="#27304a" stroke-width="5"/><circle cy="112" r="56" fill="#8f9fe0"/><path d="M-54 98H54M-54 128H54M0 56q-44 56 0 112M0 56q44 56 0 112" fill="none" stroke="#fff" stroke-width="5"/></g>',
  ].join('');

/**
 * The hands come after the spread, so they replace those of walk and the rest of the pose stays.
 */
const step: Pose = { ...poses.walk, hand: [388, 22], farHand: [268, 40] };

/** Nobody counts the mistakes. */
const dance: Draw = (random) => {
  const who = cast(random);
  return [
    mirrors(random),
    person(poses.wave, who(1), 300, 546, 1) + person(step, who(2), 900, 546, -1),
    person(step, who(0), 600, 576, 1.22),
  ].join('');
};

/**
 * Down the body, hand, farHand, foot and farFoot are 70, 132 and 56 apart. At the size 1.3 used
 * below that is 91, 172 and 73, close to the 96, 186 and 72 between the four single holds in
 * boulder, so pose and holds have to be changed together.
 */
const climb: Pose = {
  ...{ hip: [296, 184], shoulder: [306, 100], hand: [376, 42], farHand: [382, 112], neck: 14 },
  ...{ foot: [372, 244], farFoot: [366, 300] },
};

/** One more hold, over a thick mat. */
const boulder: Draw = (random) => {
  const hold = (x: number, y: number, at: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="24" ry="17" fill="${['#e8553f', '#2f9aa0', '#f2b544', '#7f6fc8'][at % 4]}"/>`;
  // The right-hand holds stand in four columns 112 apart, odd ones 58 lower, with a sideways shift
  // of 0, 14 or 28. Number 5 lands at x 916, y 240.
  return [
    wash(0, 800, '#c8ecdf', '#7fc7b4') + glow(330, 160, 360, '#fffbe6'),
    '<path d="M0 0h230l120 300-110 340H0z" fill="#5fae9c"/><path d="M230 0l120 300-110 340-90-330z" fill="#4a9686"/>',
    times(9, (at) => hold(40 + ((at * 83) % 170), 70 + at * 58, at)),
    '<path d="M700 0h500v660H690l-20-330z" fill="#fdf1dc"/><path d="M700 0l260 250-270 410-20-330zM960 250l240-120v330z" fill="#e9d9f2"/>',
    times(17, (at) =>
      hold(790 + (at % 4) * 112 + ((at * 5) % 3) * 14, 50 + Math.floor(at / 4) * 132 + (at % 2) * 58, at),
    ),
    hold(700, 246, 0) + hold(706, 342, 1) + hold(706, 528, 2) + hold(704, 600, 3),
    box(0, 620, 1200, 180, '#d9a06c'),
    person(climb, cast(random)(0), 600, 600, 1.3, ''),
  ].join('');
};

export const halls = { ring, mirrors };
export const inHalls = { dance, boulder };
