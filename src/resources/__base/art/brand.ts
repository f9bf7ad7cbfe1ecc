import type { EditionId } from '@/config/editions';
import { mix } from '@/lib/color';
import type { IllustrationName } from '../illustrations';
import { type Artist, box, type Drawing, fill, moved, type Paint, WHITE } from './drawing';
import { drawMark } from './marks';
import wordmarks from './wordmarks.json';

function logotype(edition: EditionId, ink: string, accent: string): Drawing {
  const { d, width } = wordmarks[edition];
  return {
    size: [60 + width, 48],
    shapes: [...drawMark(edition, ink, accent), ...moved('translate(58 0)', [fill(d, ink)])],
  };
}

/** The mark on the brand's colours, on 100 by 100; also the app's icon. */
export const emblem = ({ colors, edition }: Pick<Paint, 'colors' | 'edition'>, radius: number): Drawing => ({
  size: [100, 100],
  shapes: [
    fill(box(0, 0, 100, 100, radius), colors.primary),
    ...moved('translate(21.2 21.2) scale(1.2)', drawMark(edition, WHITE, mix(colors.accent, WHITE, 0.2))),
  ],
});

export const brand: Record<IllustrationName<'brand'>, Artist> = {
  // White for the dark sign-in backgrounds; on a light ground the caller gives a colour.
  logotype: ({ edition, colors, color }) => logotype(edition, color ?? WHITE, color ?? colors.accent),
  logotype_orange: ({ edition, colors, color }) => logotype(edition, color ?? colors.accent, color ?? WHITE),
  // Stands on both light and dark grounds, so it brings its own.
  logotype_red: (paint) => emblem(paint, 26),
  pelno_logo: ({ colors, color = colors.light_text }) => logotype('pelno', color, color),
};
