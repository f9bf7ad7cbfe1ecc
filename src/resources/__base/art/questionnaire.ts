import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, oval, type Shape, sparkle, times, WHITE } from './drawing';

/** A place to train: a wall or sky, a floor, and what stands there. Cards show its middle. */
const place =
  (things: (colors: Colors) => Shape[]): Artist =>
  ({ colors }) => ({
    size: [306, 129],
    fit: 'cover',
    shapes: [
      fill(box(0, 0, 306, 129), mix(colors.primary, WHITE, 0.55)),
      fill(box(0, 104, 306, 25), colors.secondary),
      ...things(colors),
    ],
  });

const tree = (x: number, height: number) => `M${x} ${106 - height}l${height / 3} ${height}h${(-2 * height) / 3}z`;

const trainingGear: Artist = ({
  colors: { primary, accent, highlight, tint, muted_primary, dark_background: dark },
}) => ({
  size: [220, 226],
  shapes: [
    fill(disc(110, 112, 100), tint),
    fill(oval(110, 208, 102, 9), dark, 0.12),
    fill(sparkle(104, 24, 8) + sparkle(206, 120, 7) + disc(12, 120, 3) + disc(122, 66, 3), accent),
    // Boxing gloves and a skipping rope on their hooks.
    fill(disc(52, 18, 4) + disc(166, 18, 4), dark),
    line('M52 18L38 44M52 18l14 32', dark, 1.5),
    fill(box(24, 52, 27, 32, 12) + disc(22, 66, 6) + box(54, 58, 27, 32, 12) + disc(83, 72, 6), highlight),
    fill(box(29, 43, 18, 11, 2) + box(58, 49, 18, 11, 2), WHITE),
    line('M150 74C148 40 156 18 166 18s20 26 8 56q-8 14-12-8t4-48q18 6 20 50', primary, 2),
    line('M150 74v18M186 68v18', dark, 6),
    // The exercise bike.
    fill(disc(102, 176, 24), primary),
    fill(disc(102, 176, 8), WHITE),
    line('M24 204h104M36 204l20-30h46L92 116h18l6-10M64 174l-16-44', dark, 6),
    line('M34 126h26', highlight, 8),
    { ...line(disc(62, 175, 9), dark, 4), fill: muted_primary },
    // The kettlebell with its "KG", and the shaker.
    line('M150 176l-3-14q0-6 6-6h16q6 0 6 6l-3 14', dark, 5),
    fill(disc(161, 187, 20), dark),
    line('M152 181v12m7-12l-6 6 6 6M171 183a5 6 0 1 0 0 8v-4h-3', WHITE, 1.8),
    fill('M188 170h21l-3 37h-15z', accent),
    fill(box(186, 162, 25, 9, 3) + box(199, 156, 8, 7, 2), primary),
  ],
});

export const questionnaire: Record<IllustrationName<'questionnaire'>, Artist> = {
  location_home: place(({ primary, accent, dark_background }) => [
    fill(times(4, (i) => box(222 + (i % 2) * 28, 33 + Math.floor(i / 2) * 28, 25, 25, 2)).join(''), WHITE),
    fill(box(22, 54, 76, 40, 10), primary),
    fill(box(12, 74, 16, 32, 7) + box(92, 74, 16, 32, 7) + box(20, 86, 80, 20, 4), dark_background),
    fill('M140 110h110l14 12H126z', accent),
    fill(disc(280, 100, 17), primary),
  ]),
  location_outside: place(({ primary, accent, dark_background }) => [
    fill(disc(250, 50, 17), accent),
    fill('M0 104V70l50-40 60 54 60-30 70 32 66-22v40z', primary),
    fill(tree(30, 48) + tree(58, 34) + tree(278, 54), dark_background),
  ]),
  location_gym: place(({ primary, accent, dark_background }) => [
    line('M34 106V34M86 106V34M226 104V70h60v34M226 88h60', dark_background, 5),
    line('M8 48h104', WHITE, 3),
    fill(box(14, 30, 9, 36, 3) + box(97, 30, 9, 36, 3), primary),
    fill(times(3, (i) => disc(239 + i * 17, 61, 7) + disc(239 + i * 17, 80, 6)).join(''), accent),
    line('M124 96h64M134 96v14M178 96v14', dark_background, 6),
  ]),
  training_gear: trainingGear,
};
