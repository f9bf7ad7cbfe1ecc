import type { EditionId } from '@/config/editions';
import { mix } from '@/lib/color';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, type Drawing, fill, moved, type Paint, type Shape, WHITE } from './drawing';
import { man, woman } from './figures';
import { gym, plans, workouts } from './gyms';
import { drawMark } from './marks';
import wordmarks from './wordmarks.json';

function logotype(edition: EditionId, ink: string, accent: string): Drawing {
  const { d, width } = wordmarks[edition];
  const mark = drawMark(edition, ink, accent);
  if (!mark) return { size: [width, 48], shapes: [fill(d, ink)] };
  return { size: [60 + width, 48], shapes: [...mark, ...moved('translate(58 0)', [fill(d, ink)])] };
}

/** The name, from edge to edge. */
function monogram(edition: EditionId): Shape[] {
  const { d, width } = wordmarks[edition];
  const scale = Math.min(72 / width, 1.2);
  return moved(`translate(${50 - (width * scale) / 2} ${50 - 24 * scale}) scale(${scale})`, [fill(d, WHITE)]);
}

/** The mark on the brand's colours, on 100 by 100; also the app's icon. */
export function emblem({ colors, edition }: Pick<Paint, 'colors' | 'edition'>, radius: number): Drawing {
  const mark = drawMark(edition, WHITE, mix(colors.accent, WHITE, 0.2));
  const ground = fill(box(0, 0, 100, 100, radius), colors.primary);
  return {
    size: [100, 100],
    shapes: [ground, ...(mark ? moved('translate(21.2 21.2) scale(1.2)', mark) : monogram(edition))],
  };
}

export const brand: Record<IllustrationName<'brand'>, Artist> = {
  // White for the dark sign-in backgrounds; on a light ground the caller gives a colour.
  logotype: ({ edition, colors, color }) => logotype(edition, color ?? WHITE, color ?? colors.accent),
  logotype_orange: ({ edition, colors, color }) => logotype(edition, color ?? colors.accent, color ?? WHITE),
  // Stands on both light and dark grounds, so it brings its own.
  logotype_red: (paint) => emblem(paint, 26),
  pelno_logo: ({ colors, color = colors.light_text }) => logotype('pelno', color, color),
  gym_background: gym,
  workouts_background: workouts,
  plans_background: plans,
  body_composition_analysis_man: man,
  body_composition_analysis_woman: woman,
};
