import type { Look } from '../looks';

/** Someone on a cushion, with crossed legs, seen from the front. */
export function drawSitter({ skin, hair, top, legs }: Look): string {
  const half = `<path d="M0-44C50-48 118-34 112-6 70 18 26 4 0-4z" fill="${legs}"/><path d="M0-140Q26-138 42-122C48-104 36-84 31-36H0z" fill="${top}"/>
    <path d="M40-112Q70-70 62-58T84-30" fill="none" stroke="${skin}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/><path d="M38-116l14 28" stroke="${top}" stroke-width="20" stroke-linecap="round"/>`;
  return `<ellipse cy="4" rx="128" ry="15" fill="#10162c" opacity=".18"/><path d="M-70-8h140q12 12 0 22H-70q-12-10 0-22z" fill="#e8553f"/>${half}<g transform="scale(-1 1)">${half}</g>
    <path d="M-8-160H8v24q-8 8-16 0z" fill="${skin}"/><ellipse cy="-172" rx="16" ry="20" fill="${skin}"/><path d="M-18-168C-22-204 22-204 18-168 14-182 4-186-4-186-12-184-16-178-18-168z" fill="${hair}"/><circle cy="-200" r="9" fill="${hair}"/>`;
}
