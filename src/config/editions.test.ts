/*
 * Checks how a bundle identifier picks an edition, its brands and switches, and how language tags
 * and prices are read.
 */
import { playEdition } from '@test/device';
import { editionOf, editions, othersNamedIn, TELMARK, TELMARK_GLOBAL } from './editions';
import { bestLanguage } from './languages';

test('every identifier finds its own edition, and a foreign one none', () => {
  // Only `telmark-global` has a hyphen to drop; its identifier also contains `telmark`, so this
  // holds only while the last match wins.
  const found = editions.map(({ id }) => editionOf(`com.${id.replace('-', '')}.Example`)?.id);
  expect(found).toEqual(editions.map(({ id }) => id));
  expect(editionOf('com.vindrill.example')).toBeUndefined();
});

// `com.pelno.marvo` belongs to Marvo, the later match, which leaves Pelno as the foreign name.
test.each([
  ['com.marvo.app', []],
  ['com.telmarkglobal.app', []],
  ['com.pelno.marvo', ['pelno']],
])('besides its own line, %s names %j', (identifier, others) =>
  expect(othersNamedIn(identifier).map(({ id }) => id)).toEqual(others),
);

test('Telmark Global is Telmark too, with its own name and Telmark’s tabs', async () => {
  // Must come before the imports, since isWL.ts reads the bundle identifier as it loads.
  playEdition('telmark-global');
  const [{ isWL }, { config }] = await Promise.all([import('./isWL'), import('./config')]);
  expect([isWL(TELMARK), isWL(TELMARK_GLOBAL), isWL(''), isWL(undefined)]).toEqual([true, true, false, false]);
  expect(config.appName).toBe('Telmark Global');
  expect(config.tabs.map(({ key }) => key)).toEqual(['training', 'shop', 'social', 'challenges']);
});

// French is not spoken, so the first row falls to `de-AT`, ahead of `sv`.
test.each([
  [['fr-FR', 'de-AT', 'sv'], 'de'],
  [['no-NO'], 'nb'],
  [['ja-JP'], 'en'],
  [[], 'en'],
])('the device languages %j give %s', (tags, language) => expect(bestLanguage(tags)).toBe(language));

test('prices and the support address', async () => {
  playEdition('marvo');
  const { getAppsupportEmail, getPriceString } = await import('./locale');
  expect([getPriceString(12.5, 'EUR'), getPriceString(1, 'nonsense'), getPriceString(1, undefined)]).toEqual([
    '€12.50',
    '',
    '',
  ]);
  expect(getAppsupportEmail()).toBe('support+marvo@example.com');
});
