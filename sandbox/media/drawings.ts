/*
 * Builds a square SVG portrait out of a few fixed shapes and colours, chosen by numbers drawn from
 * a seed. `drawPortrait` picks the parts and stacks them from back to front, and `drawFace` adds
 * ears, head, front hair, eyes and mouth in a 200 by 200 space. The face and the cuts are exported
 * because the figures seen from the front wear them too, so a change to their coordinates shows
 * there as well.
 */
import { seededRandom } from '../core/db';

const parted = 'M104 58C84 62 70 74 65 94 54 50 78 34 100 34s46 16 35 60C132 74 120 62 104 58z';
const short = 'M65 90C52 46 84 34 104 36s44 14 31 54c-4-8-6-14-8-22-18 3-38 1-52-5-4 8-7 17-10 27z';
const curls =
  'M62 92a14 14 0 0 1 0-26 16 16 0 0 1 14-22 18 18 0 0 1 28-8 18 18 0 0 1 26 12 16 16 0 0 1 9 22 14 14 0 0 1-1 22C134 78 126 68 100 66S66 78 62 92z';
const beard = 'M66 92c0 32 14 46 34 46s34-14 34-46c-4 12-9 17-17 17-8-6-26-6-34 0-8 0-13-5-17-17z';

/** Hair behind the head, and before it. */
export const cuts = {
  female: [
    ['M55 92a45 50 0 0 1 90 0q2 44 10 84H45q8-40 10-84z', parted],
    ['M55 90a45 50 0 0 1 90 0v32q-4 10-14 8H69q-10 2-14-8z', short],
    ['M100 8a17 17 0 1 0 .1 0z', parted],
    ['M56 100a44 44 0 1 1 88 0q12 26-14 38H70q-26-12-14-38z', curls],
  ],
  male: [
    ['', short],
    ['', short + beard],
    ['', curls],
    ['', beard],
  ],
} as const;

/** Skin, and the colours of hair that go with it. */
const people = [
  ['#f6d3b8', '#7a4a24', '#c9963f', '#a8452a', '#a39a8f'],
  ['#eebf9b', '#2b2118', '#5a3820', '#b8834a', '#aaa49c'],
  ['#d9a074', '#2b2118', '#1d1512', '#4a2f1b', '#2b2118'],
  ['#a86c43', '#1d1512', '#2b2118', '#1d1512', '#8d8780'],
  ['#7d4b2e', '#17110f', '#17110f', '#2b2118', '#17110f'],
] as const;

const grounds = ['#cfe3ea', '#f4dccb', '#d5e6d6', '#dfdaec', '#f6e6c2', '#d3dff0'];
const tops = ['#e8553f', '#2f7f86', '#f2b544', '#4a6fa5', '#3d8c74', '#c95f80', '#fbf7f0', '#2b3556'];

/** Seen from the front, with its middle at 100 and 92. */
export const drawFace = (skin: string, hair: string, before: string) =>
  `<g fill="${skin}"><circle cx="65" cy="97" r="7"/><circle cx="135" cy="97" r="7"/><ellipse cx="100" cy="92" rx="35" ry="43"/></g><path d="${before}" fill="${hair}"/>
    <g fill="#2b2118"><circle cx="87" cy="95" r="3.4"/><circle cx="113" cy="95" r="3.4"/></g><path d="M89 114q11 10 22 0" fill="none" stroke="#8e3b32" stroke-width="3.4" stroke-linecap="round"/>`;

export function drawPortrait(seed: string, gender: 'female' | 'male'): string {
  // The picks share this one generator and run in the order person, cut, hair, ground, top. Adding
  // or moving a pick changes what the later ones get for the same seed.
  const random = seededRandom(seed);
  // Scales a draw to an index: 0.5 over the five people gives floor(2.5) = 2, the third. The draw
  // has to stay below 1, or the index runs past the end.
  const pick = <T>(from: readonly T[]) => from[Math.floor(random() * from.length)] as T;
  const [skin, ...hairs] = pick(people);
  const [behind, before] = pick<readonly [string, string]>(cuts[gender]);
  const hair = pick(hairs);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200"><rect width="200" height="200" fill="${pick(grounds)}"/>
    <path d="${behind}" fill="${hair}"/><path d="M22 200c4-36 34-48 78-48s74 12 78 48z" fill="${pick(tops)}"/>
    <path d="M84 118h32v34a16 14 0 0 1-32 0z" fill="${skin}"/><path d="M84 126q16 16 32 0v10q-16 14-32 0z" fill="#2a1230" opacity=".16"/>
    ${drawFace(skin, hair, before)}</svg>`;
}
