/** A number as a member types it, with a point or a comma. Null when the text is not one. */
export function parseDecimal(text: string): number | null {
  const typed = text.trim().replace(',', '.');
  return /^(\d+\.?\d*|\.\d+)$/.test(typed) && Number.isFinite(Number(typed)) ? Number(typed) : null;
}

/** The number that a service meant, also when it came as a text. Nothing for what is none. */
export function numberOf(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** What stays in a number field after a change: digits and a point, for which a comma may be typed. */
export function keepDecimal(typed: string): string {
  const [whole = '', ...decimals] = typed
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

/** The same for a whole number, in which a point or a comma only parts the thousands. */
export const keepWhole = (typed: string): string => typed.replace(/\D/g, '');

export const roundTo = (value: number, decimals: number): number => Math.round(value * 10 ** decimals) / 10 ** decimals;

export const clamp = (value: number, min: number, max: number): number => Math.min(Math.max(value, min), max);
