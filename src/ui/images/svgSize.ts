const FALLBACK = 24;

function ownSize(xml: string) {
  const tag = /<svg\b[^>]*>/.exec(xml)?.[0] ?? '';
  const attribute = (name: string) => new RegExp(`\\s${name}=["']([^"']*)`).exec(tag)?.[1]?.trim() ?? '';
  const length = (name: string) => Number(attribute(name).replace(/px$/, ''));
  const [, , boxWidth, boxHeight] = attribute('viewBox')
    .split(/[\s,]+/)
    .map(Number);
  return { width: length('width') || boxWidth || FALLBACK, height: length('height') || boxHeight || FALLBACK };
}

/** The size to draw SVG markup at: a side that is not given follows from the drawing's own proportions. */
export function fitSvg(xml: string, width?: number, height?: number): { width: number; height: number } {
  const own = ownSize(xml);
  if (width) return { width, height: height || (width * own.height) / own.width };
  return height ? { width: (height * own.width) / own.height, height } : own;
}
