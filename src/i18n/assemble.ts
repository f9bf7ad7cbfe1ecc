import { lineOf } from '@/config/editions';
import { edition } from '@/config/isWL';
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

/** The edition's own wording, over that of the editions that it takes after. */
const loadOverrides = (language: Language): Promise<Texts[]> =>
  Promise.all(lineOf(edition).map(async ({ id }) => (await overrideLoaders[id]?.[language]?.())?.override ?? {}));

/** From the bottom: English, the edition's English, the language, the edition's wording in that language. */
export async function assembleTable(language: Language): Promise<Table> {
  const layers = [loadOverrides('en')];
  if (language !== 'en')
    layers.push(
      languageLoaders[language]().then((loaded) => loaded.layers),
      loadOverrides(language),
    );
  return layTables([extra, translationsEn, ...(await Promise.all(layers)).flat()]);
}
