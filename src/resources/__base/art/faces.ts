/*
 * Draws the mood faces and the tab icons of the avatar editor. A face is worked out from one
 * level, which sets its skin, eyes, mouth and brows, and it ignores the paint, so it looks the
 * same in each edition. The avatar icons do follow the paint: they take the caller's tint, or the
 * primary colour without one, and put a single feature on a faint outline of a head.
 */
import { mix } from '@/lib/color';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, disc, fill, line, oval, type Shape, sparkle, WHITE } from './drawing';

const INK = '#33261A';

function mouth(level: number): Shape {
  // The chord is 20 wide and the arc's vertical radius is the level itself, so an open mouth is 8,
  // 9 or 10 deep.
  if (level >= 8) return fill(`M14 28h20a10 ${level} 0 0 1-20 0z`, INK);
  // Level 5 gives 0 and a straight mouth, level 1 gives -12.8 and a frown, and level 7 gives 6.4
  // and a smile.
  const bend = (level - 5) * 3.2;
  // A quadratic curve reaches half its bend, so starting a quarter of it higher keeps the mouth
  // centred on y 32. At level 1 the ends are at 35.2 and the middle at 28.8.
  return line(`M16 ${32 - bend / 4}q8 ${bend} 16 0`, INK, 2.6);
}

function eyes(level: number): Shape {
  if (level === 10) return fill(sparkle(16, 19, 6.5) + sparkle(32, 19, 6.5), INK);
  if (level === 9) return line('M13 21q4-6 8 0M27 21q4-6 8 0', INK, 2.6);
  if (level === 1) return line('M14 17l6 3-6 3M34 17l-6 3 6 3', INK, 2.4);
  return fill(oval(17, 20, 2.3, 3) + oval(31, 20, 2.3, 3), INK);
}

/** From 1, the worst, to 10. */
const face =
  (level: number): Artist =>
  () => {
    // Both ramps meet in the yellow: level 5 ends the first with a share of 1, and level 6 starts
    // the second at 0.2. Level 10 reaches 1.
    const skin = level < 6 ? mix('#F4806F', '#FFD054', (level - 1) / 4) : mix('#FFD054', '#6FD394', (level - 5) / 5);
    const brows = level === 2 ? [line('M13 15l6-2M35 15l-6-2', INK, 2)] : [];
    return {
      size: [48, 48],
      shapes: [fill(disc(24, 24, 23), { from: mix(skin, WHITE, 0.25), to: skin }), eyes(level), mouth(level), ...brows],
    };
  };

/**
 * Used for the faint outline and for the filled head tab, so the two coincide.
 */
const HEAD = oval(24, 22, 14, 16);

/** A head in outline, with the part that a tab of the avatar editor changes picked out. */
const part =
  (draw: (color: string) => Shape): Artist =>
  ({ colors, color = colors.primary }) => ({
    size: [48, 48],
    shapes: [line(`${HEAD}M8 46q3-6 10-8M40 46q-3-6-10-8`, color, 2, 0.45), draw(color)],
  });

/**
 * A mood's level is 11 minus its number, so mood_3 and form_excellent share level 8.
 */
export const faces: Record<IllustrationName<'face'>, Artist> = {
  // Numbered like the diary's feelings, where the lowest is the best.
  mood_1: face(10),
  mood_2: face(9),
  mood_3: face(8),
  mood_4: face(7),
  mood_5: face(6),
  mood_6: face(5),
  mood_7: face(4),
  mood_8: face(3),
  mood_9: face(2),
  mood_10: face(1),
  form_depressingly_bad: face(1),
  form_bad: face(2),
  form_going_down: face(3),
  form_slow: face(4),
  form_been_better: face(5),
  form_normal: face(6),
  form_good: face(7),
  form_excellent: face(8),
  form_never_been_better: face(9),
  form_nirvana: face(10),
  avatar_background: part((color) => line(box(2, 2, 44, 44, 8), color, 3)),
  avatar_clothes: part((color) => fill('M6 47q2-8 11-10 7 7 14 0 9 2 11 10z', color)),
  avatar_eyes: part((color) => fill(disc(18, 21, 3) + disc(30, 21, 3), color)),
  avatar_hair: part((color) => fill('M9 23C6-2 42-2 39 23q-7-3-10-10-8 8-20 10z', color)),
  avatar_head: part((color) => fill(HEAD, color)),
  avatar_misc: part((color) => line(`${disc(17, 21, 5)}${disc(31, 21, 5)}M22 20h4`, color, 2.4)),
  avatar_mouth: part((color) => fill('M17 27h14a7 6 0 0 1-14 0z', color)),
  avatar_nose: part((color) => line('M24 18l-4 9h6', color, 2.8)),
};
