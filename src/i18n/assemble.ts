import { isWL } from '@/config/isWL';
import type { Language } from '@/config/languages';
import { mergeDeep } from '@/lib/records';
import { extra } from './extra/en/table';
import { overrideLoaders } from './overrides/loaders';
import { translationsEn } from './tables/en/table';

export const english: object = mergeDeep<object>(extra, translationsEn);

/** Each language is a chunk of its own, fetched only by members who speak it. */
const languageLoaders: Record<Exclude<Language, 'en'>, () => Promise<{ texts: object }>> = {
  sv: () => import('./languages/sv'),
  da: () => import('./languages/da'),
  nb: () => import('./languages/nb'),
  de: () => import('./languages/de'),
  hr: () => import('./languages/hr'),
  fi: () => import('./languages/fi'),
};

async function loadOverride(language: Language): Promise<object> {
  const loaders = overrideLoaders.find(([brand]) => isWL(brand))?.[1];
  return (await loaders?.[language]?.())?.override ?? {};
}

/** From the bottom: English, the edition's English, the language, the edition's wording in that language. */
export async function assembleTable(language: Language): Promise<object> {
  const layers = [loadOverride('en')];
  if (language !== 'en')
    layers.push(
      languageLoaders[language]().then(({ texts }) => texts),
      loadOverride(language),
    );
  return (await Promise.all(layers)).reduce((table, layer) => mergeDeep(table, layer), english);
}
