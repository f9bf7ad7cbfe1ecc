import dayjs from 'dayjs';
import type { Language } from '@/config/languages';

/** Croatian and Finnish members read their dates in English. */
const dateLocales: Partial<Record<Language, () => Promise<unknown>>> = {
  sv: () => import('dayjs/locale/sv'),
  da: () => import('dayjs/locale/da'),
  nb: () => import('dayjs/locale/nb'),
  de: () => import('dayjs/locale/de'),
};

/** Sets the language of month and weekday names, and the first day of the week, for every use of dayjs. */
export async function setDateLocale(language: Language): Promise<void> {
  const load = dateLocales[language];
  await load?.();
  dayjs.locale(load ? language : 'en');
}
