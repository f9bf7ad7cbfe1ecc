const channels = (hex: string): number[] => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

const pair = (value: number): string => Math.round(value).toString(16).padStart(2, '0').toUpperCase();

/** Moves a "#RRGGBB" colour towards another; `amount` runs from 0 to 1. */
export function mix(from: string, to: string, amount: number): string {
  const target = channels(to);
  return `#${channels(from)
    .map((value, index) => pair(value + ((target[index] ?? value) - value) * amount))
    .join('')}`;
}

export const withOpacity = (hex: string, opacity: number): string => hex + pair(opacity * 255);

/** Raises the HSL lightness by `amount`, from 0 to 1, and keeps hue and saturation. */
function lighten(hex: string, amount: number): string {
  const values = channels(hex).map((value) => value / 255);
  const from = (Math.max(...values) + Math.min(...values)) / 2;
  const to = Math.min(1, from + amount);
  // How far a channel can lie from the middle at each lightness.
  const room = (lightness: number) => Math.min(lightness, 1 - lightness);
  const scale = room(from) && room(to) / room(from);
  return `#${values.map((value) => pair((to + (value - from) * scale) * 255)).join('')}`;
}

function contrastWithWhite(hex: string): number {
  const [red = 0, green = 0, blue = 0] = channels(hex)
    .map((value) => value / 255)
    .map((value) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}

/** Lightens by up to 0.1, for as long as white text on the colour keeps a contrast of 4.5:1. */
export function lightenUnderWhite(hex: string): string {
  const steps = Array.from({ length: 10 }, (_, index) => lighten(hex, (10 - index) / 100));
  return steps.find((tone) => contrastWithWhite(tone) >= 4.5) ?? hex;
}
