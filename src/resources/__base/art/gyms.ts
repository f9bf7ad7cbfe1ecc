import type { EditionId } from '@/config/editions';
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import { type Artist, box, disc, fill, line, moved, type Paint, type Shape, times, WHITE } from './drawing';

// People's outlines, some 400 high, standing on their own zero.
const lifter =
  'M-82-429q0-5 3-7t7-2 7 3 3 6-2 3-1 18-1 34 9 27 21 26 12 13 7-8 5-13-2-7-7-17-4-19 2-6 5-8 10-6 11-2 10 4 8 9 4 8-4 20-7 17-2 7 5 13 6 8 12-13 22-26 9-27-1-34-1-18-2-3 2-5 5-3 6 0 5 4 0 4 2 28 6 36-8 27-20 39-11 19-5 14-10 29 2 26 9 38 0 48 2 32 0 39-1 25 4 5 9 12 10 6-25 6-24-17 6-14-2-16-5-34-10-49-18 0-10 49-5 34-2 16 6 14-25 16-25-6 11-5 9-12 4-5-1-25 0-39 2-32 0-48 9-38 2-26-10-29-5-14-11-18-20-39-8-28 6-37 2-25-2-2z';
const jumper =
  'M-126-418q0-4 2-6t6-2 7 1 3 5 8 20 14 31 19 25 27 24 16 12 7-8 5-13-2-7-7-15-3-21 3-10 6-7 4-7 0-7 5-5 8-1 7 4 1 8 5 9 8 10 2 9-6 21-7 22 5 10 7 8 16-12 27-24 19-25 14-31 7-19 5-6 10 0 4 8-2 5-9 19-11 35-16 29-24 28-14 18-6 18-9 29-2 21 9 21 10 25 10 35 12 35 9 23 6 28 6 13 5 7 9 12 10 6-25 6-22-13-5-32-18-35-18-33-21-39-20 0-21 39-18 33-18 35-5 32-23 13-25-6 11-6 9-12 5-7 6-13 6-28 9-23 12-35 10-35 10-25 9-21-2-21-9-29-6-19-14-18-24-27-16-29-11-35-9-20-2-5z';
const runner =
  'M-82-87q20-25 31-27t11-18 6-47 8-30 8-21 8-35 5-11-22-1-15 31 11 33 0 4-6 7-10-3-3-6-4-19-11-36-4-19 2-4 20-7 37-7 28-13 15-23-3-16-9-12-6-9-24 7-18 4-2-1 14-16 32-14 20 0 11-3 10 4 13 22 3 17-8 8-7 8-11 19-2 23 14 25 35 5 25-19 6 0 8 6-1 9-5 2-20 13-28 20-12 6-16-16-17-4-7 26 12 18 38 19 21 17-6 16-9 39 1 29 18 4 18 7-13 7-36 5-17-5 2-17 5-3-1-28 3-34-25-12-36 10-10 39-22 22-41 24-20 19 0 5-1 19 1 20-12-10-18-31 0-18 14-1 24-22z';
const warrior =
  'M-123-37q-23 19-20 19t17 3 15 8 3 6-16 0-35 1-15-7 4-17 6-5 15-10 19-25 21-18 29-25 25-26 20-15 12-23 1-37-16-20-29-1-28-3-32-1-20 0-6 0-4-4-1-6 2-5 5-3 3 1 24-1 45-3 48 0 25-3 1-18-6-20-9-9 0-9-4-7-6-5 0-9 7-8 8-1 5 4 9 1 13 1 9 5 6 12 8 14-1 6-7 10-6 9-5 11-3 13 23 3 47 0 45 3 23 0 4-1 6 8-3 10-6 1-20-1-33 2-28 3-28 1-18 20-3 36 21 21 40 18 19 12 2 4-1 17-3 46 2 27 4 3 16 10 17 9-15 5-35 0-15-8 6-13-4-34-3-38-14-10-36-7-20-4-23 14-35 22-30 15-38 26z';
const player =
  'M-105-74q9-12 16-23t21-16 16-23 12-47 11-28 5-15 11-44-5-36-23-21-12-15 10-19 21-35 9-20 2-1 21-26 9-34-8-12 2-8 8-15 10-14 10-4 13-2 11 4 8 8 4 11 1 11-8 17-11 14-9 5-12-2-22 24-13 31 0 2-9 17-17 29 13 31 21 15 1-5 8-16-2-16-8-6-3-8 0-9 4-11 10-9 12-2 6 0 17 15 9 17-6 7-1 10-4 6-7 1-7 12-6 17 25 0 35-15 18-21 13-13 6-4 8 2 2 9-3 5-13 13-20 26-22 16-26 5-22 31-12 36 16 29 33 42 7 40-7 35-2 31 3 23 18 8 17 8-14 5-36 1-16-8 6-15 2-23-5-33 3-29-8-23-25-23-20 5-18 34-25 23-25 16-20 17-13 17 5 19 4 18-13-7-23-26-4-17 16-6 16-13z';

/** Someone against the light, which leaves a rim on them. */
const standing = (outline: string, x: number, y: number, dark: string, light: string, size = 0.25) =>
  moved(`translate(${x} ${y}) scale(${size})`, [
    ...moved('translate(4 -4)', [fill(outline, mix(light, WHITE, 0.4), 0.8)]),
    fill(outline, dark),
  ]);

/** A hall with tall windows, early in the morning. */
const hall = ({ primary, accent, dark_background: dark }: Colors, inside: Shape[]) => [
  ...times(5, (i) =>
    fill(box(10 + i * 80, 14, 62, 168, 3), { from: mix(primary, WHITE, 0.35), to: mix(accent, WHITE, 0.25) }, 0.6),
  ),
  fill(disc(212, 130, 170), { glow: accent }, 0.4),
  line('M0 70h400M41 14v168M121 14v168M201 14v168M281 14v168M361 14v168', dark, 2, 0.5),
  fill('M0 182h400v78H0z', { from: mix(dark, primary, 0.35), to: dark }),
  ...inside,
];

const weights = (colors: Colors) => {
  const dark = colors.dark_background;
  const x = 280;
  return hall(colors, [
    ...standing(lifter, x, 206, dark, colors.accent, 0.23),
    line(`M${x - 54} 107h108`, dark, 3),
    fill(times(2, (i) => box(x - 50 + i * 94, 90, 6, 34, 2) + box(x - 42 + i * 79, 95, 5, 24, 2)).join(''), dark),
    line('M18 206v-84M70 206v-84M18 132h52', dark, 6),
    fill(times(3, (i) => disc(334 + i * 27, 196, 11)).join(''), dark),
    line(times(3, (i) => `M${327 + i * 27} 189v-8a7 7 0 0 1 14 0v8`).join(''), dark, 4),
  ]);
};

const fitnessClass = (colors: Colors) =>
  hall(
    colors,
    [221, 349, 285].flatMap((x, i) =>
      standing(jumper, x, 194 + (i >> 1) * 14, colors.dark_background, colors.accent, 0.23 + (i >> 1) * 0.05),
    ),
  );

/** Nobody is there yet, since texts and buttons cover the whole of the chains' header. */
const morning = (colors: Colors) => hall(colors, []);

/** Hills behind the village, and those who are out already. */
const hills = ({ primary, accent, dark_background: dark }: Colors) => [
  fill(box(0, 0, 400, 260), { from: mix(primary, dark, 0.3), to: mix(accent, primary, 0.25) }),
  fill(disc(292, 118, 110), { glow: accent }, 0.7),
  fill(disc(292, 118, 30), mix(accent, WHITE, 0.5)),
  fill('M0 150q60-60 120-18t110-10 90 6 80-22v154H0z', mix(primary, accent, 0.2)),
  fill('M0 186q90-46 190-14t210-18v106H0z', mix(primary, dark, 0.6)),
  fill('M34 168v-26l24-18 24 18v26zM86 170v-18l16-12 16 12v18z', dark),
  fill(box(52, 146, 12, 12) + box(98, 156, 8, 8), accent),
  fill('M0 210q140-26 400-6v56H0z', dark),
  ...standing(runner, 226, 196, dark, accent),
  ...standing(runner, 281, 196, dark, accent, 0.22),
  ...standing(runner, 330, 197, dark, accent, 0.19),
];

/** A jetty at sunrise. */
const shore = ({ primary, accent, dark_background: dark }: Colors) => [
  fill(box(0, 0, 400, 260), { from: mix(primary, dark, 0.5), to: mix(accent, primary, 0.35) }),
  fill(disc(250, 150, 130), { glow: accent }, 0.6),
  fill(disc(250, 150, 36), mix(accent, WHITE, 0.6)),
  fill('M0 152q70-22 130-2 60-14 110 2z', mix(primary, dark, 0.5), 0.8),
  fill('M0 152h400v108H0z', { from: mix(primary, accent, 0.25), to: dark }),
  line('M214 164h72M226 174h52M200 184h96M232 196h40', WHITE, 2.5, 0.45),
  fill('M60 202h340v10H60zM92 212h8v48h-8zM222 212h8v48h-8zM352 212h8v48h-8z', dark),
  ...standing(warrior, 238, 203, dark, accent, 0.24),
  ...standing(warrior, 322, 203, dark, accent, 0.21),
];

const court = ({ primary, accent, dark_background: dark }: Colors) => [
  fill(box(0, 0, 400, 260), { from: dark, to: mix(primary, WHITE, 0.15) }),
  // Between the header's buttons, and below an iPhone's camera.
  ...[130, 270].flatMap((x) => [
    fill(disc(x, 40, 70), { glow: WHITE }, 0.3),
    fill(box(x - 20, 36, 40, 8, 3), WHITE, 0.9),
  ]),
  line('M40 60v116M120 60v116M200 60v116M280 60v116M360 60v116M0 60h400M0 116h400', WHITE, 1.5, 0.28),
  fill('M0 176h400v84H0z', mix(primary, dark, 0.25)),
  line('M0 212h400M200 176v84', WHITE, 3, 0.55),
  fill(disc(292, 102, 5), accent),
  ...standing(player, 240, 214, dark, accent, 0.23),
  ...moved('translate(400 0) scale(-1 1)', standing(player, 62, 200, dark, accent, 0.18)),
];

const track = ({ primary, accent, dark_background: dark }: Colors) => [
  fill(box(0, 0, 400, 260), { from: dark, to: mix(primary, accent, 0.4) }),
  fill(disc(280, 140, 130), { glow: accent }, 0.55),
  fill('M0 128q100-16 200-8t200-10v60H0z', dark, 0.55),
  fill('M0 158h400v102H0z', mix(primary, dark, 0.15)),
  line('M0 172L400 160M0 196L400 174M0 226l400-34M0 262l400-46', WHITE, 2.5, 0.4),
  ...standing(runner, 250, 214, dark, accent, 0.28),
  ...standing(runner, 326, 196, dark, accent, 0.22),
];

const own: Partial<Record<EditionId, typeof weights>> = {
  brekko: fitnessClass,
  fendra: morning,
  kelstad: morning,
  marvo: hills,
  ostavo: shore,
  vollaro: court,
  kovanta: track,
};

/** Brekko's lime would turn its violet windows olive. */
const lit = ({ colors, edition }: Paint): Colors =>
  edition === 'brekko' ? { ...colors, accent: mix(colors.highlight, WHITE, 0.3) } : colors;

/** Where an edition's members train, behind a white title. */
export const gym: Artist = (paint) => ({
  size: [400, 260],
  fit: 'cover',
  shapes: [fill(box(0, 0, 400, 260), paint.colors.dark_background), ...(own[paint.edition] ?? weights)(lit(paint))],
});

/** Above a card's title, whose ground would hide the feet of figures that stood lower. */
const card =
  (draw: (colors: Colors) => Shape[]): Artist =>
  (paint) => ({
    size: [400, 300],
    fit: 'cover',
    shapes: [fill(box(0, 0, 400, 300), paint.colors.dark_background), ...draw(lit(paint))],
  });

export const workouts = card(fitnessClass);
export const plans = card(hills);
