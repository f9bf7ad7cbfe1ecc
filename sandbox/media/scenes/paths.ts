/*
 * Draws a riverside and a snowy path as SVG markup, and a version of the snow with two walkers.
 * quay and snow take no random numbers: the scattered trees and flakes of snow come from
 * multiplying the index and taking a remainder, so they stand in the same place every time. winter
 * lays two people over snow, and only they depend on the generator.
 */
import { warm } from '../looks';
import { box, cast, type Draw, glow, person, poses, times, wash } from './stage';

/**
 * The foot is at y 520, below the pavement's edge at 496, so the post stands on the pavement. The
 * two calls, 150 and 1050, lie evenly about x 600.
 */
const lamp = (x: number) =>
  `<path d="M${x} 520V160" stroke="#27505f" stroke-width="11"/><path d="M${x - 24} 160l8-50h32l8 50z" fill="#ffe9b0"/><path d="M${x - 30} 110h60l-30-24z" fill="#27505f"/>`;

/** Along the river, before the town is up. */
const quay: Draw = () =>
  [
    `${wash(0, 400, '#6fb9e0', '#fff0cf') + glow(860, 250, 300, '#fffbe6')}<circle cx="860" cy="250" r="52" fill="#fffbe6"/>`,
    '<path d="M0 380V290h90v-40h90v60h50v-90l30-60 30 60v90h70v-50h90v30h90v-60h70v70h100v-40h90v50h90v-80h80v60h80v-40h90v80h70v50z" fill="#7fa9c4" opacity=".6"/>',
    wash(370, 140, '#5fb6cc', '#2f8aa8'),
    `${box(0, 336, 1200, 104, '#fdf3e0')}${box(0, 336, 1200, 12, '#dcbf95')}`,
    times(6, (at) => `<path d="M${at * 220 - 40} 441v-14a80 58 0 0 1 160 0v14z" fill="#4fa6c0"/>`),
    '<path d="M90 452h130M330 470h90M700 456h150M980 474h110" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6"/>',
    wash(496, 304, '#d9cfe6', '#a79cc4') +
      '<path d="M0 496h1200v16H0z" fill="#fff"/><path d="M0 690h1200M200 690l-60 110M560 690l-20 110M920 690l40 110" stroke="#fff" stroke-width="5" opacity=".4"/>',
    lamp(150) + lamp(1050),
  ].join('');

/**
 * y is the foot. The tiers are drawn from the bottom up, each smaller and over the last; the top
 * one peaks at 84 + 92 × 0.62, about 141, so at size 2.1 and y 600 the tip is near y 304.
 */
const snowy = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[
    [0, 1],
    [-44, 0.82],
    [-84, 0.62],
  ]
    .map(
      ([up, width]) =>
        `<g transform="translate(0 ${up}) scale(${width})"><path d="M0-92L50 0H-50z" fill="#3f7f93"/><path d="M0-92L37-24 22-32 8-18-8-32-22-18-37-24z" fill="#fff"/></g>`,
    )
    .join('')}</g>`;

/** The first tracks after a night of snow. */
const snow: Draw = () =>
  [
    wash(0, 500, '#7fb4e6', '#fbdfe6') + glow(380, 190, 280, '#fffbe6'),
    '<path d="M0 400L210 190 330 300 560 130 740 310 880 220 1200 400v100H0z" fill="#a9c3e6"/><path d="M560 130l82 82-50-8-26 30-34-34-44 6zM210 190l56 52-46-4-24 18-34-18z" fill="#fff"/>',
    '<path d="M0 400Q300 320 620 380T1200 350V540H0z" fill="#6f9cc4"/>',
    times(9, (at) => snowy(40 + at * 140, 470 - ((at * 29) % 26), 0.7 + ((at * 5) % 4) * 0.1)),
    '<linearGradient id="snow" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#c3d6ee"/></linearGradient><path d="M0 480Q400 440 800 474T1200 470V800H0z" fill="url(#snow)"/>',
    '<path d="M0 530Q600 490 1200 530V640Q600 600 0 650z" fill="#b3cbe8"/><path d="M0 566Q600 526 1200 566M0 584Q600 544 1200 584" fill="none" stroke="#8fb0d8" stroke-width="6" opacity=".6"/>',
    snowy(100, 590, 1.9) + snowy(1090, 600, 2.1),
    times(
      16,
      (at) =>
        `<circle cx="${(at * 233) % 1200}" cy="${40 + ((at * 131) % 420)}" r="${4 + (at % 3) * 2}" fill="#fff" opacity=".8"/>`,
    ),
  ].join('');

/** Two far off, for a low and wide picture. */
const winter: Draw = (random) => {
  const who = cast(random);
  // snow ignores the generator it is given; the Draw type asks for the argument.
  return `${snow(random)}${person(poses.walk, warm(who(0)), 540, 500, 0.86)}${person(poses.walk, warm(who(1)), 680, 504, 0.86)}`;
};

export const paths = { quay, snow };
export const onPaths = { winter };
