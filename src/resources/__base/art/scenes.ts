/*
 * Composes the larger illustrations for empty pages, introductions and tutorials. `scene` takes a
 * function from colours to shapes, moves its drawing to the middle of a tinted disc and returns an
 * `Artist`. Subjects come from the functions here or straight from the prizes, which have the same
 * signature. `step` adds an icon on top of a scene, and the two star pictures skip `scene` because
 * they have a wider canvas.
 */
import type { LucideIcon } from 'lucide-react-native';
import ClipboardListIcon from 'lucide-react-native/icons/clipboard-list';
import DumbbellIcon from 'lucide-react-native/icons/dumbbell';
import MessageCircleIcon from 'lucide-react-native/icons/message-circle';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, moved, type Shape, sparkle, times, WHITE } from './drawing';
import { DARK, FAIR, person, TAN } from './people';
import { coin, goldStar, shield, target, trophy } from './prizes';

/** A subject, drawn on 100 by 100, before a soft disc with a few sparks around it. */
const scene =
  (subject: (colors: Colors) => Shape[]): Artist =>
  ({ colors }) => ({
    size: [160, 140],
    shapes: [
      fill(disc(80, 70, 66), colors.tint),
      fill(sparkle(146, 24, 10) + sparkle(13, 104, 7), colors.accent),
      fill(disc(17, 30, 4) + disc(147, 112, 3), colors.muted_primary),
      ...moved('translate(30 20)', subject(colors)),
    ],
  });

/**
 * Adds a white fill to an outline, so that paper hides what was drawn before it.
 */
const sheet = (d: string, { muted_primary }: Colors): Shape => ({ ...line(d, muted_primary, 1.2), fill: WHITE });

/**
 * The grid has four columns and three rows. Day 6 is marked: column 2, row 1, at x 18 + 34 = 52
 * and y 44 + 14 = 58.
 */
const calendar = (colors: Colors) => [
  sheet(box(8, 14, 84, 76, 10), colors),
  fill('M8 36V24a10 10 0 0 1 10-10h64a10 10 0 0 1 10 10v12z', colors.primary),
  line('M30 8v12M70 8v12', colors.dark_background, 5),
  ...times(12, (i) =>
    fill(box(18 + (i % 4) * 17, 44 + Math.floor(i / 4) * 14, 13, 10, 3), i === 6 ? colors.accent : colors.tint),
  ),
];

/**
 * The rows are 21 apart and their lines shrink from 27 to 22 and 17. Only the first is in strong
 * colours, as if ticked. A row yields two shapes, hence the `flat`.
 */
const clipboard = (colors: Colors) => [
  sheet(box(16, 8, 68, 86, 9), colors),
  fill(box(35, 2, 30, 13, 5), colors.primary),
  ...times(3, (i) => [
    fill(disc(32, 34 + i * 21, 6), i ? colors.tint : colors.accent),
    line(`M45 ${34 + i * 21}h${27 - i * 5}`, i ? colors.tint : colors.muted_primary, 5),
  ]).flat(),
];

/**
 * The figures overlap between x 48 and 58, so the second one stands in front.
 */
const friends = (colors: Colors) => [
  ...person(72, 42, colors.muted_primary, DARK),
  ...person(34, 46, colors.primary, FAIR),
  fill(`${box(42, 2, 40, 21, 9)}M50 22h9l-9 8z`, colors.accent),
  fill(times(3, (i) => disc(53 + i * 9, 12.5, 2.3)).join(''), colors.dark_background),
];

const circle = (colors: Colors) => [
  ...person(50, 28, colors.muted_primary, TAN),
  ...person(22, 48, colors.primary, FAIR),
  ...person(78, 48, colors.primary, DARK),
  fill(disc(50, 80, 17), colors.accent),
  line('M50 71v18M41 80h18', colors.dark_background, 4.5),
];

/**
 * Enlarged about the middle, since 50 × 1.3 - 15 = 50. The cap has to follow `person` to cover the
 * hair.
 */
const coach = (colors: Colors) =>
  moved('translate(-15 -15) scale(1.3)', [
    ...person(50, 36, colors.primary, TAN),
    fill('M37 31c-1-20 27-20 26 0z', colors.primary),
    line('M38 31.5q12-5 24 0', colors.dark_background, 4.5),
    line('M42 56l8 13 8-13', WHITE, 1.8),
    fill(disc(50, 71, 4.5), colors.accent),
  ]);

/**
 * Drawn upright and then tilted as a whole. Flame and fins come first, so that the hull covers
 * where they join it.
 */
const rocket = (colors: Colors) =>
  moved('rotate(40 50 50)', [
    fill('M41 74h18q0 16-9 28-9-12-9-28z', colors.accent),
    fill('M36 48Q20 60 22 80l16-9h24l16 9q2-20-14-32z', colors.primary),
    sheet('M50-2C68 14 70 46 62 74H38C30 46 32 14 50-2z', colors),
    fill('M50-2q9 8 13 21H37q4-13 13-21z', colors.primary),
    { ...line(disc(50, 38, 7), colors.dark_background, 3), fill: colors.accent },
  ]);

/**
 * The handle's ends reach y 34, below the bag's upper edge at 28, and are hidden because the bag
 * is drawn after them.
 */
const bag = (colors: Colors) => [
  line('M32 34V22a14 14 0 0 1 28 0v12', colors.dark_background, 4),
  fill('M18 28h56l5 54q0 8-8 8H21q-8 0-8-8z', colors.primary),
  ...moved('translate(48 48) scale(.5)', coin()),
];

/**
 * The centres lie at x 27.5, 100 and 172.5, symmetrical on a canvas 200 wide. The large star is
 * last, to be in front.
 */
const threeStars = [
  ...moved('translate(0 34) scale(.55)', goldStar()),
  ...moved('translate(145 34) scale(.55)', goldStar()),
  ...moved('translate(52 0) scale(.96)', goldStar()),
];

/**
 * The glyph's position is the middle of the plate after the scene has moved it: 50 + 30 = 80 and
 * 50 + 20 = 70. Change it along with that translation.
 */
const step =
  (icon: LucideIcon): Artist =>
  (paint) => ({
    ...scene(({ primary }) => [fill(box(12, 12, 76, 76, 22), primary)])(paint),
    glyph: { icon, x: 80, y: 70, size: 42, color: WHITE },
  });

export const scenes: Record<IllustrationName<'scene'>, Artist> = {
  // Goes behind an icon.
  empty_ground: scene(() => []),
  home_empty: scene(calendar),
  notation_placeholder: scene(clipboard),
  friend_stream_empty: scene(friends),
  groups_empty: scene(circle),
  challenges_empty: scene(trophy),
  coach_placeholder: scene(coach),
  tutorial_icon: scene(coach),
  crewlift_rocket: scene(rocket),
  credit_shop_teaser: scene(bag),
  gamification_intro_achievements: scene(trophy),
  gamification_intro_credits: scene(() => moved('translate(8 8) scale(.84)', coin())),
  gamification_intro_milestones: scene(target),
  gamification_intro_xp: scene(shield),
  pt_online_1: step(ClipboardListIcon),
  pt_online_2: step(MessageCircleIcon),
  pt_online_3: step(DumbbellIcon),
  stars: () => ({ size: [200, 100], shapes: threeStars }),
  // The rocket is drawn on 100 by 100, so moving it by 52 puts its middle at x 102, between the
  // two small stars.
  rockets_and_stars: ({ colors }) => ({
    size: [200, 100],
    shapes: [
      ...moved('translate(52 2)', rocket(colors)),
      ...moved('translate(14 22) scale(.34)', goldStar()),
      ...moved('translate(150 50) scale(.3)', goldStar()),
      fill(sparkle(170, 22, 9) + sparkle(30, 80, 6), colors.muted_primary),
    ],
  }),
};
