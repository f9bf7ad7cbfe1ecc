/** Fields as a service hands them over. Absent and null ones are left out; lists and records travel as JSON. */
export type Fields = Readonly<Record<string, string | number | boolean | object | null | undefined>>;

/** A path whose variable segments have been encoded. Only the `path` tag makes one. */
export type Path = string & { readonly encoded: unique symbol };

/** Half an emoji, as a length limit can leave one, would make `encodeURIComponent` throw. */
const wellFormed = (text: string) =>
  text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g, (match) => (match.length === 2 ? match : '\uFFFD'));

export const encode = (text: string): string => encodeURIComponent(wellFormed(text));

/** "." and ".." would climb the path even when written as "%2E". */
const encodeSegment = (text: string) => (/^\.\.?$/.test(text) ? text.replaceAll('.', '%252E') : encode(text));

export const path = (fixed: TemplateStringsArray, ...segments: (string | number)[]): Path =>
  String.raw(fixed, ...segments.map((segment) => encodeSegment(String(segment)))) as Path;

export const fieldTexts = (fields: Fields): [name: string, text: string][] =>
  Object.entries(fields)
    .filter(([, value]) => value != null)
    .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : String(value)]);

export const encodeForm = (fields: Fields): string =>
  fieldTexts(fields)
    .map(([name, text]) => `${encode(name)}=${encode(text)}`)
    .join('&');

export const encodeQuery = (fields: Fields): string => encodeForm(fields).replaceAll('%20', '+');
