/*
 * Builds the art behind full screens and page headers as functions from a Paint to a Drawing,
 * looked up by illustration name. One wrapper for screens and one for headers set the size and put
 * a gradient ground first, so that later shapes lie on it. Screens show a motif, with or without
 * its bright spot. Headers get a drawing of their own or the shared pattern, which reframes the
 * motif, drops the spot and caps opacity at 0.3, except for the night motif and shapes filled with
 * the dark background.
 */
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import {
  type Artist,
  box,
  disc,
  fill,
  line,
  moved,
  type Paint,
  type Shape,
  scatter,
  sparkle,
  times,
  WHITE,
} from './drawing';
import { type Motif, motifs } from './motifs';

/**
 * The lower end is the plain dark background whatever the lift, so lift changes how the top looks
 * but not the colour at the bottom edge.
 */
const ground = (colors: Colors, height: number, lift: number): Shape =>
  fill(box(0, 0, 400, height), { from: mix(colors.dark_background, colors.primary, lift), to: colors.dark_background });

/** A motif's spot of bright colour would be a smudge where anything dark lies over it. */
const withoutSpot = ({ opacity }: Shape) => opacity !== 1;

/**
 * The filter sees the motif's shapes but not the ground. With withoutSpot it drops those whose
 * opacity is exactly 1; a shape with no opacity set is kept, so a motif has to write the 1 out for
 * its spot to be found.
 */
const screen =
  (lift: number, isShown = (_: Shape) => true): Artist =>
  ({ colors, motif }) => ({
    size: [400, 800],
    fit: 'cover',
    shapes: [ground(colors, 800, lift), ...motifs[motif](colors).filter(isShown)],
  });

const header =
  (draw: (paint: Paint) => Shape[]): Artist =>
  (paint) => ({ size: [400, 240], fit: 'cover', shapes: [ground(paint.colors, 240, 0.7), ...draw(paint)] });

/** What a header shows of a motif. */
const views: Partial<Record<Motif, string>> = {
  discs: 'translate(-132 -130) scale(1.25)',
  confetti: 'translate(-115 -46) scale(1.25)',
  arches: 'translate(62 -6) scale(0.7)',
  blocks: 'translate(0 -100)',
  dunes: 'translate(50 -30) scale(0.8)',
  night: 'translate(0 -10)',
  slashes: 'translate(-400 -20) scale(2)',
  peaks: 'translate(0 -310)',
};

/** Behind a bar and texts, which a few stars and a moon leave free. */
const pattern = header(({ colors, motif }) =>
  moved(
    views[motif] ?? 'translate(-100 -64) scale(1.25)',
    motifs[motif](colors)
      .filter(withoutSpot)
      .map((shape) =>
        motif === 'night' || shape.fill === colors.dark_background
          ? shape
          : { ...shape, opacity: Math.min(shape.opacity ?? 1, 0.3) },
      ),
  ),
);

/**
 * The centre sits on the header's bottom edge, so the upper half shows. Each tick is drawn at
 * twelve o'clock and then turned about that centre: i = 0 gives -60 degrees, i = 12 gives 0 and i
 * = 24 gives 60. Every fourth tick is longer and brighter, which makes seven of them, 20 degrees
 * apart.
 */
const dial = ({ colors: { accent, dark_background } }: Paint) => [
  fill(disc(200, 240, 206), { from: WHITE, to: dark_background }, 0.07),
  ...times(25, (i) =>
    moved(`rotate(${i * 5 - 60} 200 240)`, [line(`M200 44v${i % 4 ? 12 : 26}`, WHITE, 3, i % 4 ? 0.3 : 0.6)]),
  ).flat(),
  ...moved('rotate(14 200 240)', [line('M200 42v66', accent, 7)]),
];

/**
 * Transforms work from right to left: a print is mirrored for even steps, turned so its toes point
 * right, put in its place and then tilted with the whole row, which climbs to the right. Opacity
 * grows from 0.12 to 0.36 over five steps before the last one takes the accent.
 */
const footprints = ({ colors: { accent } }: Paint) =>
  times(6, (i) =>
    moved(
      `rotate(-18 200 90) translate(${18 + i * 54} ${84 + (i % 2) * 28}) rotate(90) scale(${i % 2 ? 1.2 : -1.2} 1.2)`,
      [
        fill(
          'M-10-20C-10-40 12-40 12-20 12-8 6-2 6 6H-8C-8-4-10-10-10-20zM-8 12H6V20A7 7 0 0 1-8 20z',
          i === 5 ? accent : WHITE,
          i === 5 ? 1 : 0.12 + i * 0.06,
        ),
      ],
    ),
  ).flat();

/** Up to the member's own level. */
const bars = ({ colors: { accent, dark_background } }: Paint) =>
  times(6, (i) =>
    fill(
      box(40 + i * 52, 150 - i * 20, 40, 220, 8),
      { from: i === 5 ? accent : WHITE, to: dark_background },
      i === 5 ? 1 : 0.12 + i * 0.03,
    ),
  );

/** Clear of a phone's camera. */
const lower = (art: (paint: Paint) => Shape[]) => (paint: Paint) => moved('translate(0 26)', art(paint));

/** From bad to good. */
const faces = ({ colors: { accent } }: Paint) =>
  [-13, 0, 13].flatMap((bend, i) => [
    fill(disc(120 + i * 80, 98, 33), WHITE, 0.12 + i * 0.05),
    fill(disc(110 + i * 80, 91, 4) + disc(130 + i * 80, 91, 4), WHITE, 0.8),
    line(`M${107 + i * 80} ${109 - bend / 2}q13 ${bend} 26 0`, accent, 5),
  ]);

/**
 * Seeds 40 apart give each star unrelated values for x, y and size without reusing a seed among
 * the twelve. Sizes run from 3 to 8, and the sky looks the same on each render.
 */
const moon = ({ colors: { accent } }: Paint) => [
  fill(disc(200, 74, 120), { glow: accent }, 0.2),
  fill('M196 40a32 32 0 1 0 38 48 31 31 0 0 1-38-48z', accent),
  ...times(12, (i) => fill(sparkle(scatter(i) * 400, scatter(i + 40) * 120, 3 + scatter(i + 80) * 5), WHITE, 0.5)),
];

/** Below a bar, whose dots would look like marks. */
const tape = ({ colors: { accent } }: Paint) =>
  moved('translate(0 72) rotate(-5 200 86)', [
    fill(box(-20, 54, 440, 62), WHITE, 0.1),
    ...times(27, (i) => line(`M${5 + i * 15} 54v16`, WHITE, 3, 0.3)),
    line('M80 54v30M155 54v30M230 54v30M305 54v30', WHITE, 3, 0.6),
    line('M252 46v76', accent, 7),
  ]);

/** A class with its arms up, seen from behind; the instructor stands out. */
const group = ({ colors: { accent } }: Paint) =>
  [70, 330, 135, 265, 200].flatMap((x, i) => {
    // Halving the index pairs the people up: rows 0, 0, 1, 1, 2 give y 96, 96, 118, 118 and 140.
    // The list therefore runs from the outer pair to the one in the middle, who overlaps the
    // others.
    const y = 96 + (i >> 1) * 22;
    const color = i === 4 ? accent : WHITE;
    const opacity = i === 4 ? 0.9 : 0.1 + (i >> 1) * 0.08;
    return [
      fill(disc(x, y, 17), color, opacity),
      line(`M${x - 40} ${y - 44}L${x - 20} ${y + 34}M${x + 40} ${y - 44}L${x + 20} ${y + 34}`, color, 13, opacity),
      fill(box(x - 27, y + 25, 54, 190, 22), color, opacity),
    ];
  });

/** A tint and texts lie over them all. */
const crowd = () =>
  times(9, (i) => {
    const [x, y] = [10 + i * 48, 120 + (i % 2) * 36];
    // Head and shoulders share one path and so one opacity. The shoulders end at y + 130, at least
    // 250, so the header's lower edge at 240 hides their flat base.
    return fill(`${disc(x, y, 24)}M${x - 42} ${y + 130}v-52a42 42 0 0 1 84 0v52z`, WHITE, i % 2 ? 0.3 : 0.15);
  });

export const backdrops: Record<IllustrationName<'backdrop'>, Artist> = {
  splash_bg: screen(0.3),
  login_bg: screen(0.2),
  onboarding_background: screen(0.8, withoutSpot),
  weight_background: header(lower(dial)),
  steps_background: header(footprints),
  edit_ranks_background: header(bars),
  feeling_background: header(lower(faces)),
  rest_background: header(lower(moon)),
  measure_background: header(tape),
  class_background: pattern,
  group_background: header(crowd),
  ptOnline_background: pattern,
  lifestyletest_background: pattern,
  book_grouptraining: header(group),
  mission_bg: pattern,
  mission_bg_landscape: pattern,
};
