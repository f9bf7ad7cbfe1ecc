import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, moved, oval, type Shape, times, WHITE } from './drawing';
import { gym } from './gyms';
import { motifs } from './motifs';

const ground = (colors: Colors, height: number, lift: number): Shape =>
  fill(box(0, 0, 400, height), { from: mix(colors.dark_background, colors.primary, lift), to: colors.dark_background });

const screen =
  (lift: number): Artist =>
  ({ colors, motif }) => ({
    size: [400, 800],
    fit: 'cover',
    shapes: [ground(colors, 800, lift), ...motifs[motif](colors)],
  });

const dimmed = (shape: Shape): Shape => ({ ...shape, opacity: Math.min(shape.opacity ?? 1, 0.3) });

/** A picture behind a white title; the edition's motif unless it has a subject of its own. */
const header =
  (subject?: (colors: Colors) => Shape[]): Artist =>
  ({ colors, motif }) => ({
    size: [400, 240],
    fit: 'cover',
    shapes: [ground(colors, 240, 0.7), ...(subject ? subject(colors) : motifs[motif](colors).map(dimmed))],
  });

const dial = ({ accent }: Colors) => [
  fill(disc(200, 300, 250), WHITE, 0.06),
  ...times(25, (i) =>
    moved(`rotate(${i * 5 - 60} 200 300)`, [line(`M200 62v${i % 4 ? 10 : 22}`, WHITE, 2, 0.3)]),
  ).flat(),
  ...moved('rotate(35 200 300)', [line('M200 60v46', accent, 4)]),
];

/** The trail stays below the buttons of a bar that lies over it. */
const footprints = ({ accent }: Colors) =>
  times(7, (i) =>
    moved(`translate(${14 + i * 58} ${196 - i * 12 + (i % 2) * 34}) rotate(78)`, [
      fill(oval(0, -10, 11, 18) + oval(0, 21, 8, 9), i === 6 ? accent : WHITE, i === 6 ? 0.9 : 0.06 + i * 0.02),
    ]),
  ).flat();

const bars = ({ accent }: Colors) =>
  times(7, (i) => fill(box(22 + i * 52, 200 - i * 24, 40, 220, 8), i === 6 ? accent : WHITE, i === 6 ? 0.9 : 0.1));

/** Faint, since the white buttons of a bar lie over it. */
const barbell = ({ accent }: Colors) =>
  moved('rotate(-18 200 120)', [
    fill(box(-40, 113, 330, 14) + box(358, 113, 90, 14), WHITE, 0.12),
    fill(box(290, 30, 36, 180, 10), WHITE, 0.16),
    fill(box(330, 58, 28, 124, 9), accent, 0.4),
  ]);

const weeks = ({ accent }: Colors) =>
  times(28, (i) => {
    const day = box(18 + (i % 7) * 53, 18 + Math.floor(i / 7) * 53, 45, 45, 10);
    return i === 13 ? fill(day, accent, 0.85) : fill(day, WHITE, i % 3 ? 0.05 : 0.12);
  });

/** A class with its arms up, seen from behind; the instructor stands out. */
const group = ({ accent }: Colors) =>
  [70, 330, 135, 265, 200].flatMap((x, i) => {
    const y = 96 + (i >> 1) * 22;
    const color = i === 4 ? accent : WHITE;
    const opacity = i === 4 ? 0.9 : 0.1 + (i >> 1) * 0.08;
    return [
      fill(disc(x, y, 17), color, opacity),
      line(`M${x - 40} ${y - 44}L${x - 20} ${y + 34}M${x + 40} ${y - 44}L${x + 20} ${y + 34}`, color, 13, opacity),
      fill(box(x - 27, y + 25, 54, 190, 22), color, opacity),
    ];
  });

const crowd = ({ accent }: Colors) =>
  times(9, (i) => {
    const [x, y] = [10 + i * 48, 120 + (i % 2) * 36];
    const figure = `${disc(x, y, 24)}M${x - 42} ${y + 130}v-52a42 42 0 0 1 84 0v52z`;
    return i === 7 ? fill(figure, accent, 0.85) : fill(figure, WHITE, i % 2 ? 0.14 : 0.07);
  });

export const backdrops: Record<IllustrationName<'backdrop'>, Artist> = {
  splash_bg: screen(0.3),
  login_bg: screen(0.2),
  onboarding_background: screen(0.8),
  weight_background: header(dial),
  steps_background: header(footprints),
  edit_ranks_background: header(bars),
  workouts_background: header(barbell),
  gym_background: gym,
  class_background: header(),
  group_background: header(crowd),
  plans_background: header(weeks),
  ptOnline_background: header(),
  lifestyletest_background: header(),
  book_grouptraining: header(group),
  mission_bg: header(),
  mission_bg_landscape: header(),
};
