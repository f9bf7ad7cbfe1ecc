/*
 * Draws the answers' pictures for the questionnaire: three places and a collection of training
 * gear. `place` paints a wall and a floor and then lets a callback add things in the edition's
 * colours, so whatever the callback draws lies on top. The gear has its own size and no floor.
 * Small helpers for windows, plants, trees and gloves take a position or colours and return shapes
 * to be spread into a list.
 */
import { mix } from '@/lib/color';
import type { Colors } from '../colors';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, moved, oval, type Shape, soft, sparkle, times, WHITE } from './drawing';

/**
 * Serves as the lawn, the hills, the trees and the house plant, so a change here shifts them
 * together.
 */
const LEAF = '#3F8F68';
const WOOD = '#D9A877';
/**
 * Outdoors it fills the wall from the top to y 92, where the floor starts, and so hides the
 * `primary` wall of `place`.
 */
const SKY = { from: '#8EC5EC', to: '#FCE4C4' };

/** A place to train: a wall or sky, a floor, and what stands there. Cards show its middle, and write over its floor. */
const place =
  (floor: string, things: (colors: Colors) => Shape[]): Artist =>
  ({ colors }) => ({
    size: [306, 129],
    fit: 'cover',
    shapes: [
      fill(box(0, 0, 306, 129), { from: mix(colors.primary, WHITE, 0.62), to: mix(colors.primary, WHITE, 0.88) }),
      fill(box(0, 92, 306, 37), floor),
      ...things(colors),
    ],
  });

/** Two panes of evening sky. */
const window = (x: number): Shape[] => [
  fill(box(x, 34, 74, 38, 3), WHITE),
  fill(box(x + 4, 38, 31, 30) + box(x + 39, 38, 31, 30), SKY),
];

/**
 * `x` is the middle of the pot. The pot comes second to cover the stems, and ends at y 96, just
 * below the floor's edge at 92, so that it stands on the floor.
 */
const plant = (x: number): Shape[] => [
  fill(`M${x} 78q-18-8-16-30 16 6 16 30 0-28 6-40 12 18-6 40 4-18 20-22 0 18-20 22z`, LEAF),
  fill(`M${x - 10} 76h20l-3 20h-14z`, WHITE),
];

/**
 * `x` is the trunk. The crown's lower end is at y 84 whatever the height, and the trunk runs on to
 * 96. With a height of 54 the crown spans y 30 to 84 and the trunk starts at 72, hidden inside it;
 * heights of 18 or less would leave a gap between the two. The lighter oval is shifted to the
 * right but stays within the crown's width.
 */
const tree = (x: number, height: number): Shape[] => [
  line(`M${x} 96V${90 - height / 3}`, '#7A5238', 4),
  fill(oval(x, 84 - height / 2, height / 3, height / 2), LEAF),
  fill(oval(x + height / 10, 84 - height / 2, height / 5, height / 2.6), mix(LEAF, WHITE, 0.15)),
];

/** Hanging from its cuff. */
const glove = (color: string, cuff: string): Shape[] => [
  fill('M-10 8h20q5 8 5 18a15 15 0 0 1-30 0q0-10 5-18z', color),
  soft('M-10 13q-7 4-8 11 1 5 5 3 5-4 6-12z', mix(color, WHITE, 0.22), 2),
  fill(box(-10, 0, 20, 11, 3), cuff),
];

/**
 * The strings from the first hook end near 38, 44 and 66, 50, where the gloves' cuffs are moved
 * to. The second glove is mirrored before it is moved, so it flips about its own middle and stays
 * on its string. The wheels come before the bike's frame, which has to cross them, and the pedal
 * disc is a line given a fill, so that one shape has both.
 */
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
    ...moved('translate(38 43)', glove(highlight, muted_primary)),
    ...moved('translate(66 49) scale(-1 1)', glove(highlight, muted_primary)),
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

/**
 * The `Record` type demands an entry for every questionnaire illustration, so a new name fails to
 * compile until it is drawn here.
 */
export const questionnaire: Record<IllustrationName<'questionnaire'>, Artist> = {
  location_home: place(WOOD, ({ primary, accent, dark_background }) => [
    ...window(116),
    fill(box(22, 46, 72, 34, 10), primary),
    fill(box(12, 62, 16, 30, 7) + box(88, 62, 16, 30, 7) + box(20, 72, 76, 18, 4), mix(primary, dark_background, 0.4)),
    fill(box(32, 56, 19, 17, 5), accent),
    ...plant(222),
    line('M262 92V52', dark_background, 3),
    fill('M249 54l5-18h16l5 18z', accent),
    fill('M128 98h92l12 10H116z', accent),
  ]),
  location_outside: place(LEAF, ({ primary }) => [
    fill(box(0, 0, 306, 92), SKY),
    fill(disc(214, 48, 12), '#FFE9B8'),
    fill('M0 94V62l46-32 54 44 46-26 58 32 56-26 46 24v16z', mix(mix(primary, '#6E86B8', 0.6), WHITE, 0.45)),
    fill('M0 94V82q70-24 150-2t156-6v20z', mix(LEAF, WHITE, 0.3)),
    ...tree(38, 54),
    ...tree(74, 40),
    ...tree(270, 58),
  ]),
  location_gym: place(mix('#5A6175', WHITE, 0.1), ({ primary, accent, dark_background }) => [
    ...window(122),
    line('M34 94V37M88 94V37M34 37h54', dark_background, 5),
    line('M4 54h114', '#C9CEDA', 3.5),
    fill(box(13, 37, 9, 34, 3) + box(100, 37, 9, 34, 3), primary),
    fill(box(6, 43, 6, 22, 3) + box(110, 43, 6, 22, 3), accent),
    line('M134 82h52M144 84v10M176 84v10', dark_background, 6),
    line('M222 94V52M288 94V52M222 68h66M222 88h66', dark_background, 4),
    fill(times(3, (i) => disc(235 + i * 20, 59, 7.5)).join(''), accent),
    fill(times(3, (i) => disc(235 + i * 20, 79, 7.5)).join(''), primary),
  ]),
  training_gear: trainingGear,
};
