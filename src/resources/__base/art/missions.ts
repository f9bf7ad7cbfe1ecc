/*
 * Draws the strips of the mission map with their trees, and the banner and buttons that go with
 * it. A strip depends on its trail position and the palette, so it comes out the same each time.
 */
import { mix } from '@/lib/color';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, fill, moved, oval, scatter, soft, times, WHITE } from './drawing';

const [WIDTH, HEIGHT] = [400, 124];

/** A strip of the mission map. The map draws its trail, which passes `position` (a share of the width) half-way. */
const tile =
  (position: number): Artist =>
  ({ colors }) => {
    const ground = colors.gradients.missions.start;
    // Trees stand on the side that the trail leaves free.
    const trees = times(4, (i) => {
      // Positions are at least 0.05 apart, so the four seeds of one strip differ from those of the
      // next.
      const seed = position * 100 + i;
      // Trees start between 20 and 146 when the trail is right of the middle, and otherwise
      // between 255 and 381. A trail at exactly 0.5 counts as left.
      const at = (position > 0.5 ? 20 : 255) + (i + scatter(seed) * 0.6) * 35;
      // The origin is the tree's foot, so scaling keeps it on its shadow. Even the largest tree
      // stays inside the strip, and none is cut at a seam.
      return moved(`translate(${at} ${52 + scatter(seed + 9) * 60}) scale(${0.7 + scatter(seed + 5) * 0.5})`, [
        fill(oval(0, 0, 15, 4), colors.dark_background, 0.5),
        soft(
          'M0-38l10 17H5L14-3h-28l9-18h-5z',
          i % 2 ? mix(ground, colors.dark_background, 0.6) : mix(ground, WHITE, 0.16),
          3,
        ),
      ]);
    });
    return {
      size: [WIDTH, HEIGHT],
      fit: 'stretch',
      shapes: [fill(box(0, 0, WIDTH, HEIGHT), ground), ...trees.flat()],
    };
  };

export const missions: Record<IllustrationName<'mission'>, Artist> = {
  // The plate comes second and covers the inner 16 of each ribbon end.
  mission_banner: ({ colors }) => ({
    size: [240, 56],
    shapes: [
      fill('M0 14h40v42H0l12-21zM240 14h-40v42h40l-12-21z', colors.accent),
      fill(box(24, 2, 192, 46, 6), colors.primary),
    ],
  }),
  mission_glow_button: ({ colors }) => ({
    size: [88, 44],
    shapes: [fill(box(4, 4, 80, 36, 18), colors.primary)],
  }),
  // Same outline as the glowing button, so changing state does not shift it.
  mission_inactive_button: () => ({
    size: [88, 44],
    shapes: [fill(box(4, 4, 80, 36, 18), WHITE, 0.15)],
  }),
  mission_map_1: tile(0.25),
  mission_map_2: tile(0.6),
  mission_map_3: tile(0.65),
  mission_map_4: tile(0.7),
  mission_map_5: tile(0.3),
  mission_map_6: tile(0.2),
  mission_map_7: tile(0.85),
  mission_map_8: tile(0.45),
  mission_map_9: tile(0.35),
  mission_map_10: tile(0.4),
  mission_map_11: tile(0.5),
};
