/*
 * Holds the translated tables and the editions' own wording to the English texts. The folders on
 * disk decide which languages and editions are checked. Tables are flattened to maps from dotted
 * keys to values, and where maps are merged the later one wins, just as an edition's wording lies
 * over the base texts. Most checks collect complaints or keys and expect an empty list, so that a
 * failure names the texts at fault.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import dayjs from 'dayjs';
import { type Edition, editions, lineOf } from '@/config/editions';
import type { Language } from '@/config/languages';
import { isRecord } from '@/lib/records';
import { setDateLocale } from './dates';

type Leaves = Map<string, unknown>;

/** Keys that only an edition's own screens read. A name that ends in a dot stands for a whole section. */
const editionKeys = `
  articles. brekko_id. diary. doorValidation. letter. lifo. menu. ostavo. profile. rank. letters_home. start.onboarding. support.
  calendar checked_in empty_courses find_gyms_link function_not_available my_fendra_pages_link
  my_membership no_active_membership no_planned_text welcome whats_new
  booking.cancel booking.failed_to_open_desc booking.failed_to_open_title booking.install
  social.workout_feed
  home.about_insurance home.book_title home.button_padelcompetition home.button_padelworkout home.button_rank
  home.button_rest home.chat home.faq home.help_guide home.hi home.letters home.my_letters home.no_tasks home.other
  home.rank_notation_title home.step home.tab_types.diary home.tasks home.to_my_letters home.toolbox home.week
  home.settings.find_gym home.settings.my_pages home.settings.my_training_profile
  start.already_member start.choose_association start.login_message start.login_message_brp start.member_info
  start.member_title start.new_member start.new_member_create_account start.no_member start.no_member_create_account
  start.no_member_login start.no_member_title start.not_member
  tabbar.articles tabbar.gamification_title tabbar.home tabbar.store
`
  .trim()
  .split(/\s+/);

/** Torvane's error screen names no support address, and Fendra's English member pages take no token. */
const ownParameters = ['torvane error_catcher_text', 'fendra my_fendra_pages_link'];

/**
 * `menu.` covers every key that starts with it, while `welcome` matches that one key alone.
 */
const isEditionKey = (key: string) =>
  editionKeys.some((name) => (name.endsWith('.') ? key.startsWith(name) : key === name));
/**
 * These keys contain the month and weekday names of the language itself, so they differ from table
 * to table. The comparison with English leaves them out, and a test of their own checks them
 * against dayjs.
 */
const isDateName = (key: string) => /^statistics\.short_(days|months)\./.test(key);

/**
 * The tests rely on the order of this line: originals come first and the edition itself last, so
 * that later wording wins in `wordingOf`.
 */
const originalsOf = (name: string) => lineOf(editions.find(({ id }) => id === name));

const folders = (path: string) =>
  readdirSync(join(__dirname, path), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

/**
 * Having `other` is not enough: a section that holds a text by that name beside ordinary keys is
 * still walked into, because its remaining keys are no plural forms.
 */
const isPlural = (value: Record<string, unknown>) =>
  'other' in value && Object.keys(value).every((form) => ['zero', 'one', 'few', 'other'].includes(form));

/** Texts, lists and plural records by dotted key. */
function leavesOf(tree: unknown, prefix = ''): [string, unknown][] {
  if (!isRecord(tree) || isPlural(tree)) return [[prefix, tree]];
  return Object.entries(tree).flatMap(([key, value]) => leavesOf(value, prefix ? `${prefix}.${key}` : key));
}

/**
 * The table is recognised by the name of its export, such as `translationsEn`, `extra` or
 * `override`. A file without one throws, since an empty table would pass most checks unnoticed.
 */
function load(path: string): Leaves {
  const exported = Object.entries(require(join(__dirname, path)));
  const [, table] = exported.find(([name]) => /^(translations\w\w|extra|override)$/.test(name)) ?? [];
  if (!table) throw new Error(`${path} exports no table`);
  return new Map(leavesOf(table));
}

/**
 * Duplicates are removed and the rest sorted, so a translation may reorder or repeat its
 * parameters. "{{day}} of {{count}}" and "{{count}}: {{day}}" give the same result.
 */
const markers = (text: string) => [...new Set(text.match(/\{\{.*?\}\}|>username<|<\/?b>/g))].sort().join(' ');

function textFaults(text: string, source: string, sameParameters: boolean): string[] {
  // An empty text blanks its place on purpose.
  if (text === '') return [];
  // Each pair holds a condition and the complaint for when it fails. Bold markers are counted
  // separately because `markers` drops duplicates and would miss a second unclosed one. Blanks are
  // checked in one direction: a text may have an outer blank that English lacks, but not the
  // reverse.
  const checks: [boolean, string][] = [
    [!sameParameters || markers(text) === markers(source), `has "${markers(text)}" for "${markers(source)}"`],
    [text.split('<b>').length === text.split('</b>').length, 'has an unpaired bold marker'],
    [!source.startsWith(' ') || text.startsWith(' '), 'lacks its leading blank'],
    [!source.endsWith(' ') || text.endsWith(' '), 'lacks its trailing blank'],
  ];
  return checks.filter(([holds]) => !holds).map(([, fault]) => fault);
}

/** How a value departs from the English one. Lists and plural records are compared entry by entry. */
function faults(key: string, value: unknown, source: unknown, sameParameters = true): string[] {
  if (source === undefined) return [`${key} is unknown to English`];
  if (typeof value === 'string' && typeof source === 'string') {
    return textFaults(value, source, sameParameters).map((fault) => `${key} ${fault}`);
  }
  // Lists and records are both "object" to `typeof`, hence the extra comparison by
  // `Array.isArray`.
  if (typeof value !== typeof source || Array.isArray(value) !== Array.isArray(source)) {
    return [`${key} is another kind of value`];
  }
  // For a list the entries are keyed by index, so a translation with two items for three in
  // English is reported as lacking 2.
  const entries = new Map(Object.entries(value as object));
  const sources = new Map(Object.entries(source as object));
  // A language may need plural forms that English does not have. Croatian `few` has no English
  // counterpart and is measured against `other`, whereas an unexpected key of another name is
  // reported as unknown.
  const isForm = (step: string) => sources.has('other') && /^(one|few)$/.test(step);
  return [
    ...[...sources.keys()].filter((step) => !entries.has(step)).map((step) => `${key} lacks ${step}`),
    ...[...entries].flatMap(([step, entry]) =>
      faults(`${key}.${step}`, entry, sources.get(step) ?? (isForm(step) ? sources.get('other') : undefined)),
    ),
  ];
}

const languages = folders('tables') as Language[];
const translated = languages.filter((language) => language !== 'en');
const [extraEnglish, baseEnglish] = [load('extra/en/table'), load('tables/en/table')];
/**
 * The base table lies over the extra one, in the same order as in the assembled table. A test
 * below makes sure that no key stands in both.
 */
const english: Leaves = new Map([...extraEnglish, ...baseEnglish]);

/**
 * An edition need not have wording in every language; only the files that exist are loaded.
 */
const overrides = folders('overrides').flatMap((edition) =>
  languages
    .filter((language) => readdirSync(join(__dirname, 'overrides', edition)).includes(`${language}.ts`))
    .map((language) => ({ edition, language, table: load(`overrides/${edition}/${language}`) })),
);

/** What editions say in their own words, each over those before it. */
const wordingOf = (ids: string[], language: Language): Leaves =>
  new Map(
    ids.flatMap((id) => [...(overrides.find((own) => own.edition === id && own.language === language)?.table ?? [])]),
  );

/** The texts in which an edition's members would read the name of another, which it takes after. */
function borrowedNames(name: string, originals: readonly Edition[], own: string[] = []): string[] {
  // Pelno is also the platform's name, which all editions give.
  const names = originals.map((original) => original.name).filter((other) => other !== 'Pelno');
  // `own` adds wording but no names to look for. An edition's own texts can thus replace a
  // borrowed one before the search.
  const line = [...originals.map(({ id }) => id), ...own];
  return languages.flatMap((language) => {
    const layers = [english, wordingOf(line, 'en')];
    if (language !== 'en')
      layers.push(load(`extra/${language}/table`), load(`tables/${language}/table`), wordingOf(line, language));
    // Merging first means that only the topmost text of a key is searched, so a name that has been
    // overridden is not reported. The edition's own name is cut out beforehand, as it may contain
    // that of an original. Stringifying reaches into lists and plural records too.
    return [...new Map(layers.flatMap((layer) => [...layer]))]
      .filter(([, value]) => names.some((other) => JSON.stringify(value).replaceAll(name, '').includes(other)))
      .map(([key]) => `${language}: ${key}`);
  });
}

// An override folder without a file for a known language would add nothing to `overrides` and go
// unchecked in silence. Comparing the folder names brings it to light.
test('the audit finds the tables', () => {
  expect(languages).toEqual(folders('extra'));
  expect(new Set(overrides.map(({ edition }) => edition))).toEqual(new Set(folders('overrides')));
});

test('no English text stands in both tables, where only one would show', () => {
  expect([...extraEnglish.keys()].filter((key) => baseEnglish.has(key))).toEqual([]);
});

// The walk goes over the translated keys, so this finds unknown and ill-fitting texts but does not
// report a missing one.
test.each(translated)('the %s table fits the English one', (language) => {
  const texts = [...load(`tables/${language}/table`)].filter(([key]) => !isDateName(key));
  expect(texts.flatMap(([key, value]) => faults(key, value, english.get(key)))).toEqual([]);
});

// Both tables are passed as one record each, which makes `faults` report keys that the translation
// lacks as well.
test.each(translated)('the %s extra table is complete and fits the English one', (language) => {
  const [table, source] = [load(`extra/${language}/table`), extraEnglish];
  expect(faults('extra', Object.fromEntries(table), Object.fromEntries(source))).toEqual([]);
});

test.each(overrides)("$edition's $language wording fits the English one", ({ edition, language, table }) => {
  const line = originalsOf(edition).map(({ id }) => id);
  // The English of the whole line is gathered, so a translation can answer to wording that its
  // edition inherits. A key that only editions read has no base text: in English it is compared
  // with itself, and in another language it is unknown unless the line words it in English.
  const ownEnglish = wordingOf(line, 'en');
  const found = [...table].flatMap(([key, value]) => {
    if (!english.has(key) && !isEditionKey(key)) return [`${key} is read by no screen`];
    // The English wording answers to the base text, the other languages to the edition's English.
    const source = language === 'en' ? (english.get(key) ?? value) : (ownEnglish.get(key) ?? english.get(key));
    return faults(key, value, source, !line.some((id) => ownParameters.includes(`${id} ${key}`)));
  });
  expect(found).toEqual([]);
});

test('a Croatian wording has a form for "few" where the text below it would lend its own', () => {
  const below = new Map([...load('extra/hr/table'), ...load('tables/hr/table')]);
  // Only a record over a record counts. Wording with `one` and `other` above a text that also has
  // `few` is reported; a plain text in its place is not.
  const lacksFew = (value: unknown, other: unknown) =>
    isRecord(value) && isRecord(other) && 'few' in other && !('few' in value);
  const found = overrides
    .filter(({ language }) => language === 'hr')
    .flatMap(({ edition, table }) =>
      [...table].filter(([key, value]) => lacksFew(value, below.get(key))).map(([key]) => `${edition} ${key}`),
    );
  expect(found).toEqual([]);
});

test.each(languages)('what all editions say in %s names none of them but Pelno', (language) => {
  const names = editions.map(({ name }) => name).filter((name) => name !== 'Pelno');
  const texts = [...load(`extra/${language}/table`), ...load(`tables/${language}/table`)];
  expect(texts.filter(([, value]) => names.some((name) => JSON.stringify(value).includes(name)))).toEqual([]);
});

// The last entry is the edition itself. It is cut from the names to look for, but passed on as
// `own` so that its wording still applies.
test.each(editions)('$name speaks of no edition that it takes after', ({ id, name }) => {
  expect(borrowedNames(name, originalsOf(id).slice(0, -1), [id])).toEqual([]);
});

// Fendra stays among the originals here and the copy has no wording of its own, so its inherited
// texts must be found. This also proves that the search can report something.
test('a new copy is told which texts name its original', () => {
  expect(borrowedNames('Copy', originalsOf('fendra'))).toEqual(
    expect.arrayContaining(['en: home.sort_types.store_workouts', 'de: start.member_info']),
  );
});

// The date locale is global to dayjs and must be set before the names are formatted. The sorted
// lists must be equal, so a surplus name fails just as a missing one does.
test.each(languages)('every month and weekday that dates are written with in %s has a short name', async (language) => {
  await setDateLocale(language);
  const table = load(`tables/${language}/table`);
  const months = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2024, month, 1)).format('MMMM'));
  // 1 January 2024 was a Monday, so these seven days run from Monday to Sunday.
  const days = Array.from({ length: 7 }, (_, day) => dayjs(new Date(2024, 0, day + 1)).format('dddd'));
  const keys = [
    ...months.map((name) => `statistics.short_months.${name.toLowerCase()}`),
    ...days.map((name) => `statistics.short_days.${name.toLowerCase()}`),
  ];
  expect([...table.keys()].filter(isDateName).sort()).toEqual(keys.sort());
});

// The statistics screen finds a period's tab by its label.
test.each(languages)('the statistics periods have distinct labels in %s', (language) => {
  // Equal labels collapse in the set and leave it smaller than the list of periods.
  const table = load(`tables/${language}/table`);
  const periods = ['7d', '14d', '30d', '1m', '3m', '6m', '12m', 'custom'];
  expect(new Set(periods.map((period) => table.get(`statistics.${period}`))).size).toBe(periods.length);
});
