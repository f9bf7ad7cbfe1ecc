/** What a service sent where a text belongs. Records, lists and numbers that are none give the empty text. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || (typeof value === 'number' && Number.isFinite(value)) ? String(value) : '';

/** Puts together those parts that say something. A number is written first: each language does so in its own way. */
export const joinTexts = (parts: readonly (string | boolean | 0 | null | undefined)[], separator = ', '): string =>
  parts
    .map((part) => (part ? textOf(part) : ''))
    .filter(Boolean)
    .join(separator);

/** The text of a change: a gain gets a plus sign. */
export const signed = (change: number, text: string): string => (change > 0 ? '+' : '') + text;

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

const REFERENCES: Partial<Record<string, string>> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&aring;': 'å',
  '&Aring;': 'Å',
  '&auml;': 'ä',
  '&Auml;': 'Ä',
  '&ouml;': 'ö',
  '&Ouml;': 'Ö',
};

/** Resolves the character references that the server leaves in names. One pass, so "&amp;lt;" stays a reference. */
export const unescapeString = (text: string | null | undefined): string =>
  textOf(text).replace(/&#?\w+;/g, (reference) => REFERENCES[reference] ?? reference);

/** The first web address in a text. One with a scheme is read to its end, and one without to its query. */
export const findUrlInTheText = (text: string | null | undefined): string | null =>
  unescapeString(textOf(text).match(/https?:\/\/[^\s"'<>]+|[\da-z.-]+\.[a-z.]{2,6}[/\w.-]*/i)?.[0]) || null;

/** The query of an address as a record. Names and values are not decoded. */
export const getSearchParamsFromUrl = (address: string): Record<string, string> =>
  Object.fromEntries([...address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** The text of the last paragraph, without tags. Null when there is no paragraph. */
export function getDescriptionFromHtml(html: string | null | undefined): string | null {
  const paragraph = [...(html ?? '').matchAll(/<p(?:\s[^>]*)?>(.*?)<\/p>/gis)].at(-1)?.[1];
  if (paragraph === undefined) return null;
  const text = paragraph.replace(/<br\s*\/?>/gi, '\n').replace(/<[^>]*>/g, '');
  return unescapeString(text.replaceAll('&nbsp;', ' '));
}
