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
export function lighten(hex: string, amount: number): string {
  const values = channels(hex).map((value) => value / 255);
  const from = (Math.max(...values) + Math.min(...values)) / 2;
  const to = Math.min(1, from + amount);
  // How far a channel can lie from the middle at each lightness.
  const room = (lightness: number) => Math.min(lightness, 1 - lightness);
  const scale = room(from) && room(to) / room(from);
  return `#${values.map((value) => pair((to + (value - from) * scale) * 255)).join('')}`;
}
