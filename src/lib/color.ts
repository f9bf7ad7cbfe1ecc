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
