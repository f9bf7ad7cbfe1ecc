/*
 * Builds decorative backgrounds as lists of vector shapes, painted in list order, so a later shape
 * covers an earlier one. An entry takes the edition's colours and returns fresh shapes, keeping no
 * state between calls. Most patterns come from `times`, whose index moves, resizes and fades the
 * copies together. A count and its opacity step therefore belong together: raising the count alone
 * can push the last opacities below zero.
 */
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import { box, disc, fill, hexagon, line, moved, oval, type Shape, scatter, sparkle, times, WHITE } from './drawing';

// Drawn on 400 by 800, over a dark ground. Bright parts keep to the top corner, away from text and buttons.
// The brightest have an opacity of 1, and headers do without them.
export const motifs = {
  // The radii run from 90 to 400 while the opacity falls from 0.4 to 0.1. The dot sits exactly on
  // the innermost ring: it is 72 left of and 54 below the centre, a distance of 90.
  rings: ({ primary, accent }) => [
    ...times(6, (i) => line(disc(390, 40, 90 + i * 62), primary, 30, 0.4 - i * 0.06)),
    fill(disc(318, 94, 11), accent, 1),
  ],
  arches: ({ primary, accent }) => [
    fill(disc(330, 96, 44), accent, 1),
    ...times(4, (i) => line(disc(70, 800, 110 + i * 62), primary, 44, 0.34 - i * 0.06)),
    ...times(2, (i) => line(disc(330, 96, 72 + i * 30), accent, 2, 0.3 - i * 0.15)),
  ],
  slashes: ({ primary, highlight, accent, dark_background }) => [
    // A plain ground of its own: a warm primary blended into a cold dark turns brown.
    fill(box(0, 0, 400, 800), dark_background),
    fill('M250 0h150v120L170 800H-20z', highlight, 0.25),
    fill('M400 250v260l-98 290h-88z', highlight, 0.25),
    fill('M352 0h40l-58 170h-40z', primary),
    fill('M400 20v50l-22 64h-17z', accent),
  ],
  honeycomb: ({ primary }) => [
    ...times(30, (i) => {
      // Five cells to a row give rows 0 to 5, with opacities from 0.6 down to 0.05; a seventh row
      // would go below zero.
      const row = Math.floor(i / 5);
      // Odd rows shift by 52, half the spacing, so that the cells interlock. Cell 8 is in row 1,
      // column 3, at 312 + 52 - 20 = 344 and 90, which is where the filled hexagon below goes.
      const cell = hexagon((i % 5) * 104 + (row % 2) * 52 - 20, row * 90, 56);
      return line(cell, primary, 2, 0.6 - row * 0.11);
    }),
    fill(hexagon(344, 90, 46), primary, 0.85),
  ],
  // The accent triangle is the lower right half of cell 3, whose upper left half the loop has
  // drawn.
  blocks: ({ primary, accent }) => [
    ...times(32, (i) => fill(`M${(i % 4) * 100} ${Math.floor(i / 4) * 100}h100l-100 100z`, primary, scatter(i) * 0.3)),
    fill('M400 0v100H300z', accent),
  ],
  discs: ({ primary, highlight, accent }) => [
    fill(disc(20, 90, 170), primary, 0.45),
    fill(disc(410, 430, 190), highlight, 0.35),
    fill('M-20 800V680a150 150 0 0 1 300 0v120z', primary, 0.22),
    fill(disc(352, 172, 16), accent, 1),
  ],
  // Only the field is tilted, about the middle of the canvas; the ball stays outside `moved`, so
  // its coordinates are final.
  court: ({ primary, accent }) => [
    ...moved('rotate(-16 200 400)', [
      fill(box(30, 40, 340, 720), primary, 0.4),
      line(`${box(30, 40, 340, 720)}M30 160h340M30 640h340M200 160v480`, WHITE, 3, 0.14),
    ]),
    fill(disc(330, 100, 22), accent, 1),
    line('M314 85q16 15 0 30M346 85q-16 15 0 30', mix(accent, primary, 0.6), 2, 1),
  ],
  peaks: ({ primary, accent, dark_background }) => [
    fill(disc(320, 104, 34), accent, 0.9),
    fill('M0 470l90-110 60 62 100-132 150 190v320H0z', primary, 0.45),
    fill('M0 560l130-120 110 104 70-56 90 82v230H0z', dark_background, 0.55),
    fill('M0 640l80-50 130 70 110-60 80 40v160H0z', dark_background, 0.7),
  ],
  // The diamonds share the centre 200, 320 and reach 190 + 70i from it, so the first has its
  // corners at y 130 and 510.
  diamonds: ({ accent }) =>
    times(7, (i) =>
      line(
        `M200 ${130 - i * 70}l${190 + i * 70} ${190 + i * 70}L200 ${510 + i * 70} ${10 - i * 70} 320z`,
        accent,
        1,
        0.3 - i * 0.04,
      ),
    ),
  // The minus in the path both separates two numbers and makes the second negative, so `110 - i *
  // 9` must stay positive. It ends at 38 here; at i = 13 it would give "240--7", which is no valid
  // path.
  waves: ({ primary, accent }) => [
    ...times(9, (i) =>
      line(`M-10 ${40 + i * 13}c120 ${90 + i * 6} 240-${110 - i * 9} 420 ${i * 9}`, accent, 1.5, 0.5 - i * 0.05),
    ),
    ...times(3, (i) => fill(`M0 ${470 + i * 80}c130-80 240 90 400-20V800H0z`, primary, 0.16)),
  ],
  chevrons: () =>
    times(6, (i) => fill(`M0 ${200 + i * 130}l200-150 200 150v60l-200-150-200 150z`, WHITE, 0.05 - i * 0.007)),
  // The half widths 300, 283, 232, 147 and 28 narrow as on a globe. The dot at 183 lies on the
  // fourth oval: 330 - 147.
  meridians: ({ accent }) => [
    ...times(5, (i) => line(oval(330, 130, 300 - i * i * 17, 300), accent, 1.2, 0.2)),
    line('M30 130h600M70 280h520M70-20h520', accent, 1.2, 0.2),
    fill(disc(183, 130, 5), accent, 1),
  ],
  dunes: ({ primary, accent, dark_background }) => [
    fill(disc(300, 120, 170), { glow: accent }, 0.4),
    fill(disc(300, 120, 42), accent, 1),
    fill('M0 430c110-70 230 70 400-10v380H0z', primary, 0.35),
    fill('M0 560c150 30 250-110 400-70v310H0z', dark_background, 0.5),
  ],
  confetti: ({ primary, highlight, accent }) => [
    fill(disc(400, 380, 170), highlight, 0.35),
    fill(disc(-10, 560, 140), primary, 0.25),
    line('M-10 120q30-50 60-10t60-10 60-10', primary, 14),
    line(disc(330, 90, 24), accent, 11, 1),
    line('M232 56l18 24', highlight, 12),
    fill(sparkle(368, 170, 14), WHITE, 0.8),
  ],
  // Leaves 0 to 3 fan out from the top right corner, the other three from the bottom left. A leaf
  // grows from the origin, so it turns about its stem before it is moved.
  leaves: ({ primary, accent }) =>
    times(7, (i) =>
      moved(`translate(${i < 4 ? '420 -10' : '-20 760'}) rotate(${i < 4 ? 92 + i * 27 : i * 32 - 215})`, [
        fill('M0 0C70-50 170-50 250 0 170 50 70 50 0 0z', i === 1 ? accent : primary, i === 1 ? 0.22 : 0.4),
        line('M0 0h220', accent, 1.5, 0.2),
      ]),
    ).flat(),
  // The wide band covers x 75 to 225 on its left side, and the six thin lines divide it into five
  // lanes of 30. Their radius shrinks with them to stay half the width.
  lanes: ({ primary, accent }) => [
    line(box(150, -300, 600, 860, 300), primary, 150, 0.3),
    ...times(6, (i) =>
      line(box(75 + i * 30, -375 + i * 30, 750 - i * 60, 1010 - i * 60, 375 - i * 30), accent, 1.5, 0.2),
    ),
  ],
  night: ({ accent }) => [
    ...times(16, (i) => fill(sparkle(scatter(i) * 400, scatter(i + 40) * 150, 2 + scatter(i + 80) * 4), accent, 0.45)),
    fill('M325 62a34 34 0 1 0 30 50 30 30 0 0 1-30-50z', accent),
  ],
} satisfies Record<string, (colors: Colors) => Shape[]>;

export type Motif = keyof typeof motifs;
