/*
 * Builds the addresses of product pictures, and draws those pictures and the shop logos as SVG
 * text. A scene goes to drawScene, and other subjects get a coloured pattern.
 */
import { drawScene, isScene, type Scene } from '../media/scenes/scenes';

/** What a product's picture shows. A shop's own is only a pattern. */
export type Cover = 'plain' | Scene;

/**
 * Drops the # from the colour, as it would start a fragment in a URL: '#24508C' with seed 3 gives
 * /media/cover/plain/24508C/3.svg.
 */
export const cover = (subject: Cover, color: string, seed: string | number) =>
  `/media/cover/${subject}/${color.slice(1)}/${seed}.svg`;

const pattern = `<circle cx="1040" cy="140" r="240" fill="#fff" opacity=".12"/><circle cx="150" cy="700" r="330" fill="#000" opacity=".14"/>
  <path d="M-60 640L560-40M60 800L820-40M260 860L1080-40" stroke="#fff" stroke-width="22" opacity=".1"/>`;

export function drawCover(subject: string, color: string, seed: string): string {
  // A scene is drawn from its seed alone; the colour counts only for the pattern below.
  if (isScene(subject)) return drawScene(subject, seed);
  // Only six hex digits without # reach the markup; anything else becomes 24508c.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800">
    <defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".34"/><stop offset="1" stop-color="#000" stop-opacity=".2"/></linearGradient></defs>
    <rect width="1200" height="800" fill="#${/^[\da-f]{6}$/i.test(color) ? color : '24508c'}"/><rect width="1200" height="800" fill="url(#g)"/>
    ${pattern}</svg>`;
}

const marks = [
  'M20 50h14l8-22 12 40 8-18h14',
  'M24 60l16-28 10 16 6-8 16 20z',
  'M48 26a22 22 0 1 0 22 22M48 38a10 10 0 1 0 10 10',
  'M26 48h44M34 34v28M62 34v28',
  'M48 24l8 16 18 3-13 12 3 18-16-8-16 8 3-18-13-12 18-3z',
  'M26 58c0-30 44-30 44 0M36 58c0-16 24-16 24 0',
];

/** White strokes, for a disc in the channel's colour. */
export function drawShopLogo(seed: string): string {
  // The remainder wraps round the six marks: seed '7' gives index 1.
  const mark = marks[Number.parseInt(seed, 10) % marks.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="192" height="192"><path d="${mark}" fill="none" stroke="#fff" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/></svg>`;
}
