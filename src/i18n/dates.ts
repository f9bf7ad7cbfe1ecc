import dayjs from 'dayjs';
import type { Language } from '@/config/languages';

/** They write the day of a month with a point: "24. Dezember". */
const pointedDays = new Set(['da', 'de', 'nb', 'hr', 'fi']);

function localPattern(pattern: string): string {
  if (!pointedDays.has(dayjs.locale())) return pattern;
  const pointed = pattern.replace(/\bDD?(?= M)/, '$&[.]');
  if (dayjs.locale() !== 'fi') return pointed;
  // Finnish bends the month behind a day, "24. joulukuuta", and its short form is a number: "24.12.".
  return pointed.replace(/(Do|\]) MMMM/, '$&[ta]').replace(/\] MMM\b( (?=Y))?/, ']M[.]');
}

/** A day or a moment, by one of dayjs's patterns. What is no date gives the empty text, and not today. */
export function dateText(moment: string | number | Date | null | undefined, pattern: string): string {
  const date = dayjs(moment || null);
  if (!date.isValid()) return '';
  return date.format(localPattern(pattern));
}

const dateLocales: Partial<Record<Language, () => Promise<unknown>>> = {
  sv: () => import('dayjs/locale/sv'),
  da: () => import('dayjs/locale/da'),
  nb: () => import('dayjs/locale/nb'),
  de: () => import('dayjs/locale/de'),
  hr: () => import('dayjs/locale/hr'),
  fi: () => import('dayjs/locale/fi'),
};

/** Sets the language of month and weekday names, and the first day of the week, for every use of dayjs. */
export async function setDateLocale(language: Language): Promise<void> {
  const load = dateLocales[language];
  await load?.();
  dayjs.locale(load ? language : 'en');
}
