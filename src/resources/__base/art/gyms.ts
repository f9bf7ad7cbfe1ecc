import type { EditionId } from '@/config/editions';
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import { type Artist, box, disc, fill, line, moved, oval, type Shape, times, WHITE } from './drawing';

// Everyone is drawn against the light, standing on their own zero.
type Figure = (color: string) => Shape[];

const lifter: Figure = (color) => [
  fill(disc(0, -104, 9.5), color),
  line('M0-86v34', color, 19),
  line('M-4-48l-13 46M4-48l13 46', color, 10),
  line('M-7-88l-19-18 2-34M7-88l19-18-2-34', color, 8),
  line('M-86-142H86', color, 4),
  fill(times(2, (i) => box(-78 + i * 148, -168, 8, 52, 3) + box(-66 + i * 126, -160, 6, 36, 3)).join(''), color),
];

const runner: Figure = (color) => [
  fill(disc(11, -76, 8), color),
  line('M0-34l6-26', color, 15),
  line('M0-32l20 10-6 22M0-32l-9 19-23 1', color, 8.5),
  line('M5-60l-16 12 7 12M5-60l14 15 12-9', color, 6),
];

const warrior: Figure = (color) => [
  fill(disc(3, -88, 8), color),
  line('M0-70v28', color, 14),
  line('M-48-68H48', color, 6),
  line('M0-40l31 4 2 35M0-40L-46-2', color, 9),
];

const jumper: Figure = (color) => [
  fill(disc(0, -88, 9), color),
  line('M0-68v24', color, 16),
  line('M-4-68l-24-28M4-68l24-28', color, 7),
  line('M-4-42l-20 42M4-42l20 42', color, 9),
];

const player: Figure = (color) => [
  fill(disc(3, -84, 8), color),
  line('M-1-66l-7 26', color, 14),
  line('M-8-38l16 16-3 21M-8-38l-17 16-11 20', color, 8.5),
  line('M0-68l15-15 8-18M-2-68l-20 5-8-16', color, 6),
  ...moved('translate(30 -116) rotate(22)', [fill(oval(0, 0, 10, 13), color), line('M0 12v9', color, 4)]),
];

const standing = (figure: Figure, x: number, y: number, color: string, size = 1) =>
  moved(`translate(${x} ${y}) scale(${size})`, figure(color));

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
  return hall(colors, [
    ...standing(lifter, 212, 206, dark),
    line('M18 206v-84M70 206v-84M18 132h52', dark, 6),
    fill(times(3, (i) => disc(334 + i * 27, 196, 11)).join(''), dark),
    line(times(3, (i) => `M${327 + i * 27} 189v-8a7 7 0 0 1 14 0v8`).join(''), dark, 4),
  ]);
};

const fitnessClass = (colors: Colors) =>
  hall(
    colors,
    [70, 330, 135, 265, 200].flatMap((x, i) =>
      standing(jumper, x, 190 + (i >> 1) * 12, colors.dark_background, 0.85 + (i >> 1) * 0.15),
    ),
  );

const treadmills = (colors: Colors) =>
  hall(
    colors,
    [76, 200, 324].flatMap((x) => [
      ...standing(runner, x, 196, colors.dark_background),
      line(`M${x - 34} 204h78l10-62h-14`, colors.dark_background, 7),
    ]),
  );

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
  ...standing(runner, 180, 203, dark),
  ...standing(runner, 232, 202, dark, 0.92),
  ...standing(runner, 322, 204, dark, 0.8),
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
  ...standing(warrior, 150, 202, dark),
  ...standing(warrior, 318, 202, dark, 0.9),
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
  fill(disc(252, 66, 7), accent),
  ...standing(player, 178, 214, dark),
  ...moved('translate(400 0) scale(-1 1)', standing(player, 78, 200, dark, 0.8)),
];

const track = ({ primary, accent, dark_background: dark }: Colors) => [
  fill(box(0, 0, 400, 260), { from: dark, to: mix(primary, accent, 0.4) }),
  fill(disc(120, 140, 130), { glow: accent }, 0.55),
  fill('M0 128q100-16 200-8t200-10v60H0z', dark, 0.55),
  fill('M0 158h400v102H0z', mix(primary, dark, 0.15)),
  line('M0 172L400 160M0 196L400 174M0 226l400-34M0 262l400-46', WHITE, 2.5, 0.4),
  ...standing(runner, 150, 212, dark, 1.1),
  ...standing(runner, 236, 196, dark, 0.9),
];

const own: Partial<Record<EditionId, typeof weights>> = {
  brekko: fitnessClass,
  kelstad: treadmills,
  marvo: hills,
  ostavo: shore,
  vollaro: court,
  kovanta: track,
};

/** Where an edition's members train, behind a white title. */
export const gym: Artist = ({ colors, edition }) => ({
  size: [400, 260],
  fit: 'cover',
  shapes: [fill(box(0, 0, 400, 260), colors.dark_background), ...(own[edition] ?? weights)(colors)],
});
