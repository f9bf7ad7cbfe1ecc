import type { Language } from '@/config/languages';

const SPACE = '\u00A0';
const separators: Partial<Record<Language, string>> = { en: ',', de: '.', da: '.', hr: '.' };

/** All languages but English write a comma: "7,5". One that came as a text keeps its zeros. Long ones are grouped. */
export function writeNumber(value: number | string, language: Language): string {
  const [whole = '', ...decimals] = String(value).split('.');
  const grouped = /^-?\d{5,}$/.test(whole) ? whole.replace(/\B(?=(\d{3})+$)/g, separators[language] ?? SPACE) : whole;
  return [grouped, ...decimals].join(language === 'en' ? '.' : ',');
}
