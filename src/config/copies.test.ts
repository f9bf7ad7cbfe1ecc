import { playEdition } from '@test/device';
import { type Edition, editions } from './editions';
import type { Language } from './languages';

/** Adds a row to the list, as an owner does who starts from another edition. */
function addCopyOf({ brand }: Edition): void {
  jest.doMock('./editions', () => {
    const actual = jest.requireActual('./editions');
    actual.editions.push({ id: 'copy', brand: 'copy', name: 'Copy', takesAfter: brand });
    return actual;
  });
}

/** What hangs on the edition that runs: the code's questions, switches, texts, and what a phone and the stores are told. */
async function traitsOf(id: string, original: Edition): Promise<string> {
  playEdition(id);
  process.env.BUNDLE_IDENTIFIER = `com.${id.replace('-', '')}.example`;
  const { isWL } = await import('./isWL');
  const { config, statisticsConfig } = await import('./config');
  const { assembleTable } = await import('@/i18n/assemble');
  const { overrideLoaders } = await import('@/i18n/overrides/loaders');
  const { releaseFaults } = await import('./releaseSettings');
  const { default: app } = await import('../../app.config');

  const texts = Object.entries(overrideLoaders[original.id] ?? {}).map(async ([language, load]) => {
    const table = await assembleTable(language as Language);
    return Object.keys((await load()).override).map(table);
  });
  const traits = {
    brands: editions.filter(({ brand }) => isWL(brand)),
    config,
    statisticsConfig,
    texts: await Promise.all(texts),
    needs: releaseFaults(process.env, 'ios'),
    app,
  };
  // Its names are its own.
  const names = new RegExp(`${original.name}|${original.id}|${original.brand}|copy`, 'gi');
  return JSON.stringify(traits, null, 1).replace(names, '…');
}

test.each(editions)('a copy of $name is whole', async (original) => {
  jest.dontMock('./editions');
  const traits = await traitsOf(original.id, original);
  addCopyOf(original);
  expect(await traitsOf('copy', original)).toBe(traits);
});
