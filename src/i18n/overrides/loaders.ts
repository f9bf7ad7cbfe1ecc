import {
  BREKKO,
  type Brand,
  FENDRA,
  KELSTAD,
  KOVANTA,
  MARVO,
  MORVANTA,
  OLVIKA,
  OSTAVO,
  QN,
  TORVANE,
  VOLLARO,
} from '@/config/editions';
import type { Language } from '@/config/languages';
import type { Override } from '@/i18n/types';

type Loaders = Partial<Record<Language, () => Promise<{ override: Override }>>>;

/** The editions that word things their own way. The first brand that matches wins. */
export const overrideLoaders: ReadonlyArray<readonly [Brand, Loaders]> = [
  [TORVANE, { en: () => import('./torvane/en'), sv: () => import('./torvane/sv'), hr: () => import('./torvane/hr') }],
  [MARVO, { en: () => import('./marvo/en'), sv: () => import('./marvo/sv'), nb: () => import('./marvo/nb') }],
  [KOVANTA, { en: () => import('./kovanta/en'), sv: () => import('./kovanta/sv'), de: () => import('./kovanta/de') }],
  [
    FENDRA,
    {
      en: () => import('./fendra/en'),
      sv: () => import('./fendra/sv'),
      nb: () => import('./fendra/nb'),
      de: () => import('./fendra/de'),
    },
  ],
  [KELSTAD, { en: () => import('./kelstad/en'), sv: () => import('./kelstad/sv'), nb: () => import('./kelstad/nb') }],
  [BREKKO, { en: () => import('./brekko/en'), sv: () => import('./brekko/sv') }],
  [VOLLARO, { en: () => import('./vollaro/en'), sv: () => import('./vollaro/sv') }],
  [OLVIKA, { sv: () => import('./olvika/sv') }],
  [OSTAVO, { en: () => import('./ostavo/en'), sv: () => import('./ostavo/sv') }],
  [QN, { en: () => import('./quillon/en') }],
  [MORVANTA, { sv: () => import('./morvanta/sv') }],
];
