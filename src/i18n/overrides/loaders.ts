/*
 * Maps an edition and a language to a function that imports that pair's override module. Because
 * the imports sit inside functions, no wording is loaded until a caller picks a loader, calls it
 * and awaits the promise. Both levels of the map are partial, so a lookup must cope with a missing
 * edition as well as a missing language.
 */
import type { EditionId } from '@/config/editions';
import type { Language } from '@/config/languages';
import type { Override } from '@/i18n/types';

/**
 * A module fits only if it exports the name `override`; a default export would fail the type
 * check. For example, `olvika` lists only `sv`, so its `en` loader is undefined.
 */
type Loaders = Partial<Record<Language, () => Promise<{ override: Override }>>>;

/** The editions that word things their own way. */
export const overrideLoaders: Partial<Record<EditionId, Loaders>> = {
  torvane: { en: () => import('./torvane/en'), sv: () => import('./torvane/sv'), hr: () => import('./torvane/hr') },
  marvo: { en: () => import('./marvo/en'), sv: () => import('./marvo/sv'), nb: () => import('./marvo/nb') },
  kovanta: { en: () => import('./kovanta/en'), sv: () => import('./kovanta/sv'), de: () => import('./kovanta/de') },
  fendra: {
    // Fendra also lists `de`, which Kelstad does not, although the two share chain texts in the
    // other three languages.
    en: () => import('./fendra/en'),
    sv: () => import('./fendra/sv'),
    nb: () => import('./fendra/nb'),
    de: () => import('./fendra/de'),
  },
  kelstad: { en: () => import('./kelstad/en'), sv: () => import('./kelstad/sv'), nb: () => import('./kelstad/nb') },
  brekko: { en: () => import('./brekko/en'), sv: () => import('./brekko/sv') },
  vollaro: { en: () => import('./vollaro/en'), sv: () => import('./vollaro/sv') },
  olvika: { sv: () => import('./olvika/sv') },
  ostavo: { en: () => import('./ostavo/en'), sv: () => import('./ostavo/sv') },
  quillon: { en: () => import('./quillon/en') },
  morvanta: { sv: () => import('./morvanta/sv') },
};
