import type { TextKey } from '@/i18n/types';

/** What a member's text replaces may be held otherwise, or not at all. */
export type FormValues = Record<string, string | number | boolean | null | undefined>;

export const textOf = (value: FormValues[string]): string => String(value ?? '');

/** Gives the message when the text breaks the rule. */
export type Rule<Values = FormValues> = (text: string, values: Values) => TextKey | undefined;

/** A field shows the message of the first rule that it breaks. */
export type Rules<Values> = { [Name in keyof Values]?: readonly Rule<Values>[] };

const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export const required =
  (message: TextKey): Rule<unknown> =>
  (text) =>
    text === '' ? message : undefined;

/** A rule for what has been filled in: an empty field is `required`'s business. */
export const ifGiven =
  <Values = unknown>(holds: (text: string, values: Values) => boolean, message: TextKey): Rule<Values> =>
  (text, values) =>
    text === '' || holds(text, values) ? undefined : message;

export const emailAddress = (message: TextKey, { trim = false } = {}) =>
  ifGiven((text) => EMAIL.test(trim ? text.trim() : text), message);

export const minLength = (length: number, message: TextKey) => ifGiven((text) => text.length >= length, message);

/** White space is ignored, as in the zip code "114 55". */
export const numeric = (message: TextKey) =>
  ifGiven((text) => /^(\d+\.?\d*|\.\d+)$/.test(text.replace(/\s/g, '')), message);

export function errorsOf<Values extends FormValues>(values: Values, rules: Rules<Values>) {
  const errors: { [Name in keyof Values]?: TextKey } = {};
  for (const name in rules) {
    const message = rules[name]?.map((rule) => rule(textOf(values[name]), values)).find(Boolean);
    if (message) errors[name] = message;
  }
  return errors;
}
