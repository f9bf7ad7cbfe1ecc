import { device } from '@/platform/device';
import { preferredLocales } from '@/platform/locale';
import { FENDRA } from './editions';
import { getWL, isWL } from './isWL';
import { bestLanguage, type Language } from './languages';
import { settings } from './settings';

export const getUserLanguage = (): Language => bestLanguage(preferredLocales());

const countryLanguages: Partial<Record<string, Language>> = {
  SE: 'sv',
  DK: 'da',
  NO: 'nb',
  DE: 'de',
  AT: 'de',
  HR: 'hr',
  FI: 'fi',
};

/** @public For screens that know a member’s country but not their language. */
export const getLanguageFromCountryCode = (country: string): Language =>
  countryLanguages[country.toUpperCase()] ?? 'en';

/** An amount in major units as the device writes prices; the empty text when the currency is unknown. */
export function getPriceString(amount: number, currency: string | undefined): string {
  try {
    return new Intl.NumberFormat(preferredLocales()[0], { style: 'currency', currency }).format(amount);
  } catch {
    return '';
  }
}

/** Fendra has an address for each language. */
export function getAppsupportEmail(language = getUserLanguage()): string {
  const byLanguage: Partial<Record<Language, string>> = { de: settings.supportEmailDe, nb: settings.supportEmailNb };
  const own = (isWL(FENDRA) && byLanguage[language]) || settings.supportEmail;
  const tag = device.os === 'android' ? getWL() : getWL().split('.')[1];
  return own || `support+${tag}@${settings.supportMailDomain}`;
}
