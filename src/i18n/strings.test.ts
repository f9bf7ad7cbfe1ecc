/*
 * Checks how a text is found and filled in, how changes of language settle, and how an edition's
 * overrides are laid over the base tables.
 */
import { playEdition } from '@test/device';
import type { Language } from '@/config/languages';
import { layTables, lookup } from './lookup';
import { currentLocale, findString, setLocale, strings } from './strings';
import type { TextKey } from './types';

const table = {
  swap: 'From {{from}} to {{to}}',
  reps: { one: '{{count}} rep', other: '{{count}} reps' },
  images: { zero: '', one: 'an image', other: '{{count}} images' },
};

// Values go in literally: "$&" and "{{to}}" inside a value are not expanded again. Without a zero
// form, 0 takes other; without a count, the whole group comes back.
test.each([
  ['swap', { from: '$& {{to}}', to: '$1' }, 'From $& {{to}} to $1'],
  ['swap', { from: 0 }, 'From 0 to [missing "to"]'],
  ['reps', { count: 0 }, '0 reps'],
  ['reps', { count: 1 }, '1 rep'],
  ['reps.other', { count: 1 }, '1 reps'],
  ['reps', {}, table.reps],
  ['images', { count: 0 }, ''],
])('%s with %j reads %j', (key, params, text) => expect(lookup(layTables([table]), key, params)).toEqual(text));

// Names inherited from Object.prototype, or the length of a string, must not pass for texts.
test.each(['constructor', 'news.type.__proto__', 'ok.length', ''])('the outside key %j is just missing', (key) => {
  expect(strings(key as TextKey)).toBe(`[missing "${key}"]`);
  expect(findString(key)).toBeUndefined();
});

// When the German table arrives, `wanted` is already "en", so that call returns without switching.
test('of two changes of language the later one holds', async () => {
  await Promise.all([setLocale('de'), setLocale('en')]);
  expect([currentLocale(), strings('cancel')]).toEqual(['en', 'Cancel']);
});

/**
 * The edition is set before assemble is imported, so the table is built for that edition.
 */
async function textIn(edition: string, language: Language, key: string) {
  playEdition(edition);
  return lookup(await (await import('./assemble')).assembleTable(language), key, {});
}

describe('assembly', () => {
  test('an empty override stays empty', async () => {
    expect(await textIn('pelno', 'en', 'onboarding.about_you_body')).toMatch(/\w/);
    expect(await textIn('brekko', 'en', 'onboarding.about_you_body')).toBe('');
  });

  // Finnish has its own boost_title, which beats the English override; it has no whats_new, so the
  // English text shows.
  test('an English override does not hide another language’s base text, but fills in for a missing one', async () => {
    expect(await textIn('fendra', 'en', 'boost_title')).toBe('High Five');
    expect(await textIn('fendra', 'fi', 'boost_title')).toBe(await textIn('pelno', 'fi', 'boost_title'));
    expect(await textIn('fendra', 'fi', 'whats_new')).toBe("What's new");
  });

  // Merging item by item could leave English options among the German ones.
  test('a list is replaced whole', async () => {
    const key = 'start.onboarding.options';
    const german = await textIn('fendra', 'de', key);
    expect(german).toEqual(lookup(layTables([(await import('./overrides/fendra/de')).override]), key, {}));
    expect(german).not.toEqual(await textIn('fendra', 'en', key));
  });
});
