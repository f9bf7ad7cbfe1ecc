import { mix } from '@/lib/color';
import { type Artist, fill, moved, WHITE } from './drawing';

const HAND = 'c2 11 6 18 7 30c1 10 6 27-4 27c-5 0-6-6-6-11c0-8-1-14-3-20c-1 5-1 9-5 9c-6 0-4-9-4-15c0-8 2-12 1-20';
/** From the knee round the foot and back. */
const LEG =
  'c0 15 1 25 1 40c0 26-8 42-8 68c0 10 7 15 7 24c0 4-2 9-6 9c-3 0-6 0-9 0c-4 0-5-4-5-8c0-10 1-15 1-25c0-25-7-41-7-66c0-15 1-25 1-40';

// The right half of a body, on 240 by 480: the head, then from the neck down the arm, up to the armpit and down the leg.
const MAN = [
  'M119 6c12 0 22 11 22 23c0 9 1 16-3 24c-5 11-7 17-19 17z',
  'M119 52h14c0 8-1 14 1 22c2 8 9 10 16 13c8 3 14 4 21 8c10 6 14 14 15 25c2 24 4 40 10 64c6 23 9 37 14 60',
  HAND,
  'c-4-23-12-35-17-58c-4-19-7-35-11-50c-4 18-9 36-9 58c0 21 4 33 4 54c1 32-7 52-7 84',
  LEG,
  'c0-28-4-51-9-74l-3-1z',
].join('');
const WOMAN = [
  'M119 6c12 0 21 11 21 23c0 9 0 15-4 24c-4 10-6 17-17 17z',
  'M119 52h11c0 9-2 15 1 23c2 7 7 10 14 13c7 3 12 4 19 8c9 6 12 14 13 24c2 24 4 40 10 64c6 23 9 37 14 60',
  HAND,
  'c-4-23-12-36-16-58c-4-19-6-34-9-50c-1 6-1 11-2 18c-2 15-8 23-8 38c0 23 12 37 12 60c0 31-9 49-9 80',
  LEG,
  'c0-28-4-50-8-72l-3-1z',
].join('');

/** Someone standing, in a pale tint of the scanner's own colour, on which readings are written. */
const figure =
  (half: string): Artist =>
  ({ colors }) => {
    const side = fill(half, mix(colors.inbody_red, WHITE, 0.82));
    return { size: [240, 480], shapes: [side, ...moved('translate(240 0) scale(-1 1)', [side])] };
  };

export const man = figure(MAN);
export const woman = figure(WOMAN);
