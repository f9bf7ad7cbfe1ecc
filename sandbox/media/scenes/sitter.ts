/*
 * Draws a cross-legged figure as a string of SVG shapes around x 0, with its ground near y 0, so
 * that a caller places and scales it with a transform.
 */
import { looks } from '../looks';
import { pick } from './stage';

/** Whose hair can be seen from the front as it is from the side. */
const sitters = [looks[0], looks[1], looks[6], looks[7]] as const;

/** Someone on a cushion, with crossed legs, seen from the front. */
export function drawSitter(random: () => number): string {
  const { skin, hair, top, legs } = pick(random, sitters);
  // The right half, drawn a second time through scale(-1 1) for the left. Legs and top start at x
  // -1, so the halves overlap by two units and no seam shows down the middle.
  const half = `<path d="M-1-44H0C50-48 118-34 112-6 70 18 26 4 0-4H-1z" fill="${legs}"/><path d="M-1-140H0Q26-138 42-122C48-104 36-84 31-36H-1z" fill="${top}"/>
    <path d="M40-112Q70-70 62-58T84-30" fill="none" stroke="${skin}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/><path d="M38-116l14 28" stroke="${top}" stroke-width="20" stroke-linecap="round"/><ellipse cx="90" cy="-27" rx="12" ry="8" fill="${skin}"/>`;
  // Later shapes cover earlier ones: cushion, body, foot, neck, head, face, then hair.
  return `<ellipse cy="4" rx="128" ry="15" fill="#10162c" opacity=".18"/><path d="M-70-8h140q12 12 0 22H-70q-12-10 0-22z" fill="#e8553f"/>${half}<g transform="scale(-1 1)">${half}</g><path d="M-40 4Q-14-14 14-6q10 8-4 12-26 6-50-2z" fill="${skin}"/>
    <path d="M-8-160H8v24q-8 8-16 0z" fill="${skin}"/><ellipse cy="-172" rx="16" ry="20" fill="${skin}"/><path d="M-11-171q3.5 3 6 0M5-171q2.5 3 6 0M-5-162q5 4 10 0" fill="none" stroke="#1d1512" stroke-width="1.6" stroke-linecap="round" opacity=".8"/><g fill="#e8553f" opacity=".28"><circle cx="-9" cy="-165" r="3.4"/><circle cx="9" cy="-165" r="3.4"/></g><path d="M-18-168C-22-204 22-204 18-168 14-182 4-186-4-186-12-184-16-178-18-168z" fill="${hair}"/><circle cy="-200" r="9" fill="${hair}"/>`;
}
