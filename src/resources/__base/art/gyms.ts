/*
 * Paints the training scenes behind the gym header and the workouts and plans cards. Each scene
 * turns a palette into shapes laid out for 400 by 260, from the background forward, with people
 * placed by their feet. The gym header picks the scene by edition and falls back to the weights
 * room, while the cards use a fixed scene for all editions. Both first lay the dark background
 * over the whole area and pass the palette through lit, which may change the accent but leaves
 * that dark colour alone.
 */
import type { EditionId } from '@/config/editions';
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import { athlete, dancers, lifter, type Pose, players, runners, yogis } from './athletes';
import { type Artist, box, disc, fill, line, moved, type Paint, type Shape, times, WHITE } from './drawing';

/** Someone in a bright shirt. A negative size looks to the left. */
const standing = (pose: Pose, x: number, y: number, { accent, dark_background: dark }: Colors, size: number) =>
  moved(`translate(${x} ${y}) scale(${size} ${Math.abs(size)})`, athlete(pose, dark, mix(accent, WHITE, 0.7)));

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

/**
 * The default scene, and the type that scenes for single editions have to match: a palette in,
 * shapes out.
 */
const weights = (colors: Colors) => {
  const dark = colors.dark_background;
  // The middle of both lifter and barbell. The plates mirror each other about it: the outer ones
  // cover x - 50 to x - 44 and x + 44 to x + 50, the inner ones x - 42 to x - 37 and x + 37 to x +
  // 42. Move the lifter by changing this value, or the bar will no longer match.
  const x = 280;
  // The lifter comes before the bar, which therefore crosses in front. Plates of 34 and 24 high
  // start at 90 and 95, so both are centred on the bar's y of 107.
  return hall(colors, [
    ...standing(lifter, x, 206, colors, 0.335),
    line(`M${x - 54} 107h108`, dark, 3),
    fill(times(2, (i) => box(x - 50 + i * 94, 90, 6, 34, 2) + box(x - 42 + i * 79, 95, 5, 24, 2)).join(''), dark),
    line('M18 206v-84M70 206v-84M18 132h52', dark, 6),
    fill(times(3, (i) => disc(334 + i * 27, 196, 11)).join(''), dark),
    line(times(3, (i) => `M${327 + i * 27} 189v-8a7 7 0 0 1 14 0v8`).join(''), dark, 4),
  ]);
};

/**
 * The middle dancer is larger, stands lower and is drawn last, which brings her in front of the
 * other two. This scene also fills the workouts card, so a change here shows in every edition.
 */
const fitnessClass = (colors: Colors) =>
  hall(colors, [
    ...standing(dancers[0], 219, 194, colors, 0.34),
    ...standing(dancers[1], 349, 194, colors, 0.34),
    ...standing(dancers[2], 285, 208, colors, 0.4),
  ]);

/** Nobody is there yet, since texts and buttons cover the whole of the chains' header. */
const morning = (colors: Colors) => hall(colors, []);

/** Hills behind the village, and those who are out already. */
const hills = (colors: Colors, { primary, accent, dark_background: dark } = colors) => [
  fill(box(0, 0, 400, 260), { from: mix(primary, dark, 0.3), to: mix(accent, primary, 0.25) }),
  fill(disc(292, 118, 110), { glow: accent }, 0.7),
  fill(disc(292, 118, 30), mix(accent, WHITE, 0.5)),
  fill('M0 150q60-60 120-18t110-10 90 6 80-22v154H0z', mix(primary, accent, 0.2)),
  fill('M0 186q90-46 190-14t210-18v106H0z', mix(primary, dark, 0.6)),
  fill('M34 168v-26l24-18 24 18v26zM86 170v-18l16-12 16 12v18z', dark),
  fill(box(52, 146, 12, 12) + box(98, 156, 8, 8), accent),
  fill('M0 210q140-26 400-6v56H0z', dark),
  ...standing(runners[0], 216, 196, colors, 0.35),
  ...standing(runners[1], 273, 197, colors, 0.33),
  ...standing(runners[2], 328, 198, colors, 0.31),
];

/** A jetty at sunrise. */
const shore = (colors: Colors, { primary, accent, dark_background: dark } = colors) => [
  fill(box(0, 0, 400, 260), { from: mix(primary, dark, 0.5), to: mix(accent, primary, 0.35) }),
  fill(disc(250, 150, 130), { glow: accent }, 0.6),
  fill(disc(250, 150, 36), mix(accent, WHITE, 0.6)),
  fill('M0 152q70-22 130-2 60-14 110 2z', mix(primary, dark, 0.5), 0.8),
  fill('M0 152h400v108H0z', { from: mix(primary, accent, 0.25), to: dark }),
  line('M214 164h72M226 174h52M200 184h96M232 196h40', WHITE, 2.5, 0.45),
  fill('M60 202h340v10H60zM92 212h8v48h-8zM222 212h8v48h-8zM352 212h8v48h-8z', dark),
  ...standing(yogis[0], 238, 203, colors, 0.34),
  ...standing(yogis[1], 322, 203, colors, 0.3),
];

/**
 * The second parameter is a shorthand that unpacks the first, so callers pass the palette alone.
 * The player with the negative size is flipped sideways but not upside down, since standing uses
 * the absolute value for the height; at -0.28 the scale is -0.28 by 0.28. He is smaller and stands
 * higher than the other, at 200 against 214, so he seems farther off.
 */
const court = (colors: Colors, { primary, accent, dark_background: dark } = colors) => [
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
  ...standing(players[0], 240, 214, colors, 0.33),
  ...standing(players[1], 334, 200, colors, -0.28),
];

/**
 * The lanes narrow to the right, with gaps of 24, 30 and 36 on the left edge and 14, 18 and 24 on
 * the right, so that side looks farther away. The second runner is smaller and higher to fit. The
 * poses are shared with the hills.
 */
const track = (colors: Colors, { primary, accent, dark_background: dark } = colors) => [
  fill(box(0, 0, 400, 260), { from: dark, to: mix(primary, accent, 0.4) }),
  fill(disc(280, 140, 130), { glow: accent }, 0.55),
  fill('M0 128q100-16 200-8t200-10v60H0z', dark, 0.55),
  fill('M0 158h400v102H0z', mix(primary, dark, 0.15)),
  line('M0 172L400 160M0 196L400 174M0 226l400-34M0 262l400-46', WHITE, 2.5, 0.4),
  ...standing(runners[0], 240, 214, colors, 0.39),
  ...standing(runners[1], 320, 198, colors, 0.33),
];

/**
 * An edition without an entry trains in the weights room. Scenes that unpack the palette in a
 * second parameter still fit the type, because that parameter has a default.
 */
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

/**
 * The scene ends at 260 and the card at 300, so the last 40 are the plain dark background. The
 * hall's floor fades to that same colour, which hides the seam.
 */
export const workouts = card(fitnessClass);
/**
 * The hills end in a dark foreground, so they too run into the card's ground without an edge.
 */
export const plans = card(hills);
