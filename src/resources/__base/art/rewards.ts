/*
 * Turns prizes, flames and medals into the artwork for rewards. `reward` wraps a drawing on 100 by
 * 100 as an `Artist`, and `place` and `wreath` build on it for ranks. `party` makes the larger
 * card head, with an optional subject on top of its confetti. Shapes that need no edition colours,
 * such as the flames, are built once and shared between entries.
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
  type Shape,
  scatter,
  soft,
  sparkle,
  star,
  times,
  WHITE,
} from './drawing';
import { BRONZE, coin, GOLD, goldStar, levelPlate, SILVER, shade, shine, target } from './prizes';

const reward =
  (draw: (colors: Colors) => Shape[]): Artist =>
  ({ colors }) => ({ size: [100, 100], shapes: draw(colors) });

const FIRE = '#F4581D';
/**
 * The lit and the inactive flame share this outline, so they match when one replaces the other.
 */
const FLAME = 'M48 4c4 20 38 32 38 58a36 34 0 0 1-72 0q0-15 12-27 2 10 9 12C32 30 38 14 48 4z';

const fire = fill(FLAME, { from: '#FF9A2E', to: FIRE });
const blaze = [fire, fill('M50 50c4 10 18 15 18 27a18 16 0 0 1-36 0c0-10 12-15 18-27z', '#FFDD70')];

const rays = (color: string): Shape[] => [
  fill(disc(50, 50, 50), { glow: color }, 0.7),
  fill(star(50, 50, 50, 12, 0.4), { glow: color }),
];

/**
 * Open paths for the digits 1 to 3, meant to be stroked and not filled.
 */
const DIGITS = [
  'M41 38l11-8v40',
  'M38 40c2-14 25-13 24 1-1 9-15 17-24 28h25',
  'M39 31h22L48 46c20-2 20 25 1 24q-7 0-11-6',
];

/**
 * `rank` counts from 1 and must stay within 1 to 3: rank 2 reads `DIGITS[1]`. The discs of 48 and
 * 42 leave a dark rim of 6.
 */
const place = (metal: string, rank: number) =>
  reward(() => [
    fill(disc(50, 50, 48), shade(metal)),
    fill(disc(50, 50, 42), shine(metal)),
    line(DIGITS[rank - 1] ?? '', '#402A0A', 8),
  ]);

/** A rim that shows around the participant's picture. */
const wreath = (metal: string) =>
  reward(() => [soft(star(50, 50, 48, 18, 0.92), metal, 3), fill(disc(50, 50, 41), mix(metal, WHITE, 0.5))]);

/** The head of a card that congratulates: rays and confetti on a ground with a round lower edge. */
const party =
  (subject: Shape[] = []): Artist =>
  ({ colors: { primary, accent, dark_background } }) => ({
    size: [320, 260],
    fit: 'stretch',
    shapes: [
      fill('M0 0H320V228Q160 272 0 228z', { from: primary, to: mix(primary, dark_background, 0.6) }),
      fill(star(160, 122, 118, 14, 0.45), { glow: WHITE }, 0.35),
      ...times(26, (i) => {
        // The offset of 60 keeps the indexes for y (60 to 85) apart from those for x (0 to 25), so
        // the two don't move in step. The factor 312 leaves room for a strip 8 wide within 320.
        const [x, y] = [scatter(i) * 312, scatter(i + 60) * 205];
        // Shape and colour both hang on `i % 3`: 0 gives an accent disc, 1 a gold strip, 2 a white
        // strip.
        const paper = i % 3 ? box(x, y, 8, 5, 1) : disc(x, y, 3.5);
        return moved(`rotate(${i * 47} ${x} ${y})`, [fill(paper, [accent, GOLD, WHITE][i % 3], 0.85)]);
      }).flat(),
      ...subject,
    ],
  });

/**
 * `coin` takes no arguments and can be passed as it is, but `goldStar` needs a wrapper, or it
 * would receive the colours as its `metal`. Scaled subjects are moved to stay centred: 16 + 50 ×
 * 0.68 = 50 for the glowing star, and 85 + 50 × 1.5 = 160 for the flame, half of the card's 320.
 */
export const rewards: Record<IllustrationName<'reward'>, Artist> = {
  coin: reward(coin),
  coin_big: reward(coin),
  credits_icon: reward(coin),
  star_big: reward(() => goldStar()),
  star_glow: reward(() => [
    fill(disc(50, 52, 48), { glow: GOLD }, 0.7),
    ...moved('translate(16 16) scale(.68)', goldStar()),
  ]),
  star_glow_inactive: reward(({ grey }) => moved('translate(16 16) scale(.68)', [line(star(50, 54, 45), grey, 6)])),
  particle: reward(() => [fill(sparkle(50, 50, 50), GOLD)]),
  big_objective: reward(target),
  level_big: reward(levelPlate),
  level_up: reward(levelPlate),
  rank_profile: reward(levelPlate),
  streak: reward(() => blaze),
  streak_popup: party(moved('translate(85 42) scale(1.5)', blaze)),
  mission_completed: party(),
  streak_white: reward(() => blaze),
  master_streak: reward(() => [fire, soft(star(50, 66, 19), '#FFDD70', 4)]),
  small_fire: reward(() => blaze),
  small_fire_inactive: reward(({ grey }) => [fill(FLAME, grey)]),
  big_coin_bg_glow: reward(() => rays(GOLD)),
  big_star_bg_glow: reward(() => rays(GOLD)),
  big_objective_bg_glow: reward(({ accent }) => rays(accent)),
  levelup_bg_glow: reward(({ accent }) => rays(accent)),
  first_place_indicator: place(GOLD, 1),
  second_place_indicator: place(SILVER, 2),
  third_place_indicator: place(BRONZE, 3),
  leaderboard_gold: wreath(GOLD),
  leaderboard_silver: wreath(SILVER),
  leaderboard_bronze: wreath(BRONZE),
  crewlift_medal: reward(({ primary, secondary }) => [
    ...times(2, (i) => fill(i ? 'M58 2h22L60 46H38z' : 'M20 2h22l20 44H40z', i ? primary : secondary)),
    ...moved('translate(19 37) scale(.62)', coin()),
  ]),
};
