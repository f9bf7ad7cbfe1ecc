import { isWL } from '@/config/isWL';
import type { Language } from '@/config/languages';
import { extra } from './extra/en/table';
import { layTables, type Table, type Texts } from './lookup';
import { overrideLoaders } from './overrides/loaders';
import { translationsEn } from './tables/en/table';

export const english = layTables([extra, translationsEn]);

/** Each language is a chunk of its own, fetched only by members who speak it. */
const languageLoaders: Record<Exclude<Language, 'en'>, () => Promise<{ layers: Texts[] }>> = {
  sv: () => import('./languages/sv'),
  da: () => import('./languages/da'),
  nb: () => import('./languages/nb'),
  de: () => import('./languages/de'),
  hr: () => import('./languages/hr'),
  fi: () => import('./languages/fi'),
};

async function loadOverride(language: Language): Promise<Texts[]> {
  const loaders = overrideLoaders.find(([brand]) => isWL(brand))?.[1];
  const loaded = await loaders?.[language]?.();
  return loaded ? [loaded.override] : [];
}

/** From the bottom: English, the edition's English, the language, the edition's wording in that language. */
export async function assembleTable(language: Language): Promise<Table> {
  const layers = [loadOverride('en')];
  if (language !== 'en')
    layers.push(
      languageLoaders[language]().then((loaded) => loaded.layers),
      loadOverride(language),
    );
  return layTables([extra, translationsEn, ...(await Promise.all(layers)).flat()]);
}
