import { mix } from '@/lib/color';
import { type Artist, fill, moved, WHITE } from './drawing';

// The right half of a body, on 480 by 960: head, shoulder and arm, hand, and from the armpit to the foot and back.
const MAN = [
  'M238 12c24 0 44 22 44 46c0 18 0 31-7 48c-9 21-14 34-37 34z',
  'M238 104h28c0 17-3 28 2 44c4 15 17 20 32 26c16 5 27 8 42 16c18 12 27 28 29 50c5 49 9 80 21 128c11 45 20 74 29 120c4 23 13 37 15 60c2 22 12 56-10 56c-10 0-12-14-12-24c0-16-3-29-6-42',
  'c-1 10-2 20-11 20c-12 0-8-18-8-30c0-15 5-25 3-40c-7-45-25-71-34-116c-8-38-15-69-21-100',
  'c-10 36-19 71-19 116c0 41 8 67 8 108c2 64-14 104-14 168c0 30 3 50 3 80c0 52-17 84-17 136c0 19 16 29 16 48c0 8-4 18-12 18c-7 0-12 0-20 0c-7 0-10-9-10-16c0-19 2-31 2-50c0-50-14-82-14-132c0-30 2-50 2-80c0-57-9-102-18-148l-6-2z',
].join('');
const WOMAN = [
  'M238 12c24 0 42 22 42 46c0 18 0 31-8 48c-8 21-12 34-34 34z',
  'M238 104h22c0 17-3 29 2 46c4 13 14 20 28 25c14 6 24 8 37 17c18 11 25 27 27 48c4 49 7 80 19 128c11 45 19 74 28 120c4 23 12 37 13 60c2 21 13 54-8 54c-10 0-12-12-12-22c0-16-3-29-5-42',
  'c-1 10-2 20-11 20c-11 0-7-18-7-30c0-15 6-25 3-40c-7-45-23-71-32-116c-7-38-13-69-18-100',
  'c-1 11-2 22-4 36c-4 29-16 46-16 76c0 46 23 74 23 120c0 61-17 99-17 160c0 30 1 50 1 80c0 52-18 84-18 136c0 19 14 29 14 48c0 8-3 18-11 18c-7 0-11 0-18 0c-7 0-10-9-10-16c0-19 2-31 2-50c0-50-12-82-12-132c0-30 1-50 1-80c0-55-7-100-15-144l-6-2z',
].join('');

/** Someone standing, in a pale tint of the scanner's own colour, on which readings are written. */
const figure =
  (half: string): Artist =>
  ({ colors }) => {
    const side = fill(half, mix(colors.inbody_red, WHITE, 0.82));
    return { size: [480, 960], shapes: [side, ...moved('translate(480 0) scale(-1 1)', [side])] };
  };

export const man = figure(MAN);
export const woman = figure(WOMAN);
