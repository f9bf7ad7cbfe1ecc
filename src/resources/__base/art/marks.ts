/*
 * Holds the editions' symbols as functions of two colours, so one drawing serves any ground. The
 * logotype sets a mark beside the name and the emblem enlarges it on a coloured tile; both ask
 * drawMark and turn to the name alone when it returns nothing.
 */
import type { EditionId } from '@/config/editions';
import { box, disc, fill, hexagon, line, moved, oval, type Shape } from './drawing';

/** Each edition's symbol, on 48 by 48, in an ink and an accent. One that needs none is known by its name. */
const marks: Partial<Record<EditionId, (ink: string, accent: string) => Shape[]>> = {
  // The bowl and the dot share the centre 24, 20. The stroke's inner edge is at 10.5 and the dot
  // ends at 5.5, which leaves a ring of 5.
  pelno: (ink, accent) => [line('M10 42V20a14 14 0 1 1 14 14h-2', ink, 7), fill(disc(24, 20, 5.5), accent)],
  marvo: (ink, accent) => [
    line('M7 41V30a8.5 8.5 0 0 1 17 0v11m0-11a8.5 8.5 0 0 1 17 0v11', ink, 7),
    fill(disc(24, 10, 6), accent),
  ],
  // The bars are 13 apart and lean 3.3 in 10, so each starts 4.3 farther left and their edges stay
  // on one slant.
  fendra: (ink, accent) => [
    fill('M15 6h32l-3.3 10h-32zM10.7 19h24l-3.3 10h-24z', ink),
    fill('M6.4 32h12l-3.3 10h-12z', accent),
  ],
  // The stroke takes the corners to about 23.3 from the middle, just within the square's 24.
  sorvik: (ink, accent) => [line(hexagon(24, 24, 21), ink, 4), fill('M27 10 14 27h8l-1 11 13-17h-8z', accent)],
  kelstad: (ink, accent) => [
    fill(`${box(5, 5, 12, 38)}M20 22.5 31 5h13L33 22.5z`, ink),
    fill('M20 25.5h13L44 43H31z', accent),
  ],
  brekko: (ink, accent) => [
    fill(`${box(7, 4, 11, 40, 2)}M21 22h9a11 11 0 0 1 0 22h-9z`, ink),
    fill('M21 4h7a7.5 7.5 0 0 1 0 15h-7z', accent),
  ],
  vollaro: (ink, accent) => [line('M6 14l18 28 18-28', ink, 8), fill(disc(24, 11, 7.5), accent)],
  torvane: (ink, accent) => [fill('M1 41 19 8l18 33h-9l-9-16-9 16z', ink), fill('M29.5 21 34 14l14 27h-7.5z', accent)],
  morvanta: (ink, accent) => [line('M24 3l21 21-21 21L3 24z', accent, 2), line('M15 29V19l9 10 9-10v10', ink, 2.6)],
  ostavo: (ink, accent) => [line(disc(24, 24, 19), ink, 5.5), line('M14 25q5-8 10-1t10-1', accent, 4.5)],
  telmark: (ink, accent) => [fill('M2 6h44l-5 10H7z', accent), fill('M18 20h12v17l-6 7-6-7z', ink)],
  'telmark-global': (ink, accent) => [
    line(disc(24, 24, 22), ink, 2),
    fill('M11 14h26l-3 6H14z', accent),
    fill('M20.5 23h7v11L24 38l-3.5-4z', ink),
  ],
  zenvik: (ink, accent) => [fill(oval(24, 37, 20, 7) + oval(25, 22, 14, 6), ink), fill(oval(23, 9, 8, 5), accent)],
  yolmi: (ink, accent) => [line('M7 13q3 16 17 16t17-16M24 29v13', ink, 8), fill(disc(24, 11, 7), accent)],
  olvika: (ink, accent) => [
    fill('M22 44C18 20 26 7 45 4c2 20-5 34-23 40z', ink),
    fill('M18 44C6 41 2 32 3 20c11 2 15 11 15 24z', accent),
  ],
  // One petal in the upper left makes the other three by quarter turns; the turn of 90 puts the
  // accent in the upper right. PETAL is declared further down, which works because it is read when
  // a mark is drawn, after the module has loaded.
  kovanta: (ink, accent) => [
    ...[0, 180, 270].flatMap((turn) => moved(`rotate(${turn} 24 24)`, [fill(PETAL, ink)])),
    ...moved('rotate(90 24 24)', [fill(PETAL, accent)]),
  ],
  quillon: (ink, accent) => [
    fill('M43 3C24 5 12 16 12 34 18 24 24 19 31 14c-6 6-11 12-15 20 8 0 14-3 18-8l-5-1 9-4c3-5 4-11 5-18z', ink),
    line('M13 36l-5 9h22', accent, 2.2),
  ],
};

/**
 * Stops 1.5 short of the middle on both sides, so turned copies are 3 apart.
 */
const PETAL = 'M22.5 22.5h-9.5a9.5 9.5 0 1 1 9.5-9.5z';

/**
 * Gives undefined, not an empty list, for an edition without a mark. Callers test for that, and an
 * empty list would pass as a mark and leave a blank space.
 */
export const drawMark = (edition: EditionId, ink: string, accent: string): Shape[] | undefined =>
  marks[edition]?.(ink, accent);
