/**
 * Draws a shop's logo as an SVG, with one of a few marks chosen by the number in the seed.
 */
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
  // Seed 101 leaves 5 when divided by 6 and gets the last mark, while 108 leaves 0 and gets the
  // first.
  const mark = marks[Number.parseInt(seed, 10) % marks.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="192" height="192"><path d="${mark}" fill="none" stroke="#fff" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/></svg>`;
}
