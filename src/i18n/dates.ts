import dayjs from 'dayjs';
import type { Language } from '@/config/languages';
import { joinTexts } from '@/lib/text';

/** What a language writes behind the day of a month, between a weekday or a date and what follows, and behind a year. */
interface DateMarks {
  day?: '.';
  comma?: ',';
  year?: '.';
}

const marks: Partial<Record<string, DateMarks>> = {
  sv: {},
  da: { day: '.' },
  nb: { day: '.' },
  fi: { day: '.' },
  de: { day: '.', comma: ',' },
  hr: { day: '.', comma: ',', year: '.' },
};

const literal = (mark = '') => mark && `[${mark}]`;

/** Patterns are written as English has them: "dddd D MMMM". "YYYY-MM-DD" is the same in all languages. */
function localPattern(pattern: string): string {
  const own = marks[dayjs.locale()];
  if (!own || pattern.includes('-')) return pattern;
  const comma = literal(own.comma);
  const local = pattern
    .replace(/(MMMM?) (Do|DD?)\b/, '$2 $1')
    .replace(/^D$|\b(Do|DD?)(?= M)/, `D${literal(own.day)}`)
    .replace(/(dddd?)(\[, \]| )(?=D)/, `$1${comma} `)
    .replace(/(dddd|MMM|YYYY) (?=HH)/, `$1${comma} `)
    .replace(/YYYY/, `$&${literal(own.year)}`);
  if (dayjs.locale() !== 'fi') return local;
  // Finnish bends the month behind a day, "24. joulukuuta", and its short form is a number: "24.12.".
  return local.replace(/\] MMMM/, '$&[ta]').replace(/\] MMM\b( (?=Y))?/, ']M[.]');
}

/** A day or a moment, by one of dayjs's patterns. What is no date gives the empty text, and not today. */
export function dateText(moment: string | number | Date | null | undefined, pattern: string): string {
  const date = dayjs(moment || null);
  if (!date.isValid()) return '';
  return date.format(localPattern(pattern));
}

/** What stands between two texts: a hyphen in English, and a dash in the other languages. */
export const spacedDash = (): string => (marks[dayjs.locale()] ? ' – ' : ' - ');

/** "3 May - 14 Jun" from two texts, and "21.–27. Dez." */
export function rangeText(first = '', last = ''): string {
  const isClose = marks[dayjs.locale()] && !first.includes(' ');
  return joinTexts([first, last], isClose ? '–' : spacedDash());
}

const dateLocales: Partial<Record<Language, () => Promise<unknown>>> = {
  sv: () => import('dayjs/locale/sv'),
  da: () => import('dayjs/locale/da'),
  nb: () => import('dayjs/locale/nb'),
  de: () => import('dayjs/locale/de'),
  hr: () => import('./croatianDates'),
  fi: () => import('dayjs/locale/fi'),
};

/** Sets the language of month and weekday names, and the first day of the week, for every use of dayjs. */
export async function setDateLocale(language: Language): Promise<void> {
  const load = dateLocales[language];
  await load?.();
  dayjs.locale(load ? language : 'en');
}
