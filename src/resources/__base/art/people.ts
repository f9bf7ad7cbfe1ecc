/*
 * Draws small figures from a position, a shirt colour and a set of looks. The paths are laid out
 * around a face at the origin and then moved into place. Their order matters: long hair goes
 * behind the shoulders, the face covers the top of the neck, and the fringe comes last.
 */
import { mix } from '@/lib/color';
import { disc, fill, line, moved, oval, type Shape } from './drawing';

type Looks = { skin: string; hair: string; isLong?: boolean };

/**
 * Also colours eyes and mouths, not just the hair below.
 */
const INK = '#2B2430';

export const FAIR: Looks = { skin: '#F3CBA8', hair: '#9A4F2C', isLong: true };
export const TAN: Looks = { skin: '#D79B6B', hair: INK };
export const DARK: Looks = { skin: '#8F5B3A', hair: INK };

/** Head and shoulders, 48 wide, with the middle of the face at `x` and `y`. */
export const person = (x: number, y: number, shirt: string, { skin, hair, isLong }: Looks): Shape[] =>
  moved(`translate(${x} ${y})`, [
    ...(isLong ? [fill('M-14 19C-21-25 21-25 14 19q-14 5-28 0z', hair)] : []),
    fill('M-24 42a24 22 0 0 1 48 0q0 4-4 4h-40q-4 0-4-4z', shirt),
    fill('M-4.5 8h9v11a4.5 4 0 0 1-9 0z', mix(skin, '#5A3000', 0.18)),
    fill(oval(0, 0, 11.5, 13.5), skin),
    fill(disc(-4, 1.5, 1.3) + disc(4, 1.5, 1.3), INK),
    line('M-3.5 6.5q3.5 3 7 0', INK, 1.3),
    fill(
      isLong
        ? 'M-12.5 3C-15-20 15-20 12.5 3 11-4 5-7-2-9-6-7-11-4-12.5 3z'
        : 'M-12.5 1C-16-20 16-20 12.5 1 11-5 8-7.5 0-7.5S-11-5-12.5 1z',
      hair,
    ),
  ]);
