/*
 * Checks the rules behind the settings screens: account validation, stored preferences and
 * countries, chain links, sign-on tokens, ages, achievements and opening the booking app. Pure
 * functions are called directly, while the later cases run actions against a signed-in store with
 * replies set in the sandbox. Tests that depend on the edition call playEdition first and import
 * the modules afterwards, so that these load with the edition in place.
 */
import { phone, playEdition, pressAlertButton } from '@test/device';
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import type { AchievementRecord } from '@/api/gamification/records';
import { settings } from '@/config/settings';
import { completeUser } from '@/store/user/state';
import { errorsOf } from '@/ui/form/rules';
import { achievementsInProgress } from '../gamification/achievements';
import { type AccountValues, accountRules } from './accountForm';
import { withSignOnToken } from './actions';
import { chainLink, getMyPageLink } from './chainLinks';
import { shownValues } from './preferenceFields';
import { ageOn } from './profileFacts';

test.each([
  [{ length: '180.5' }, []],
  [{ length: '', gender: null }, []],
  [{ length: '18a' }, ['length']],
  [{ email: '' }, ['email']],
  [{ email: 'alex@example' }, ['email']],
  [{ gender: 'robot' }, ['gender']],
])('an account with %j fails on %j', (values, failing) => {
  // The case's values are spread last, so each one replaces a field of an otherwise valid account.
  // An emptied length and a null gender pass, but an emptied e-mail does not.
  const account = { email: 'alex@example.com', length: 172, country: 'SE', ...values } as AccountValues;
  expect(Object.keys(errorsOf(account, accountRules))).toEqual(failing);
});

test('a preference that was never stored is saved as its picker shows it, and not without one', () => {
  // Null and the empty text both count as never stored and take the picker's value, "no" and "kg".
  // Of the two hidden fields, show_age has no usable value and becomes null, while unit_distance
  // keeps its stored "miles".
  const stored = { reports: null, unit_weight: '', unit_distance: 'miles', show_name: false, show_age: false };
  const saved = { reports: 'no', unit_weight: 'kg', unit_distance: 'miles', show_name: 'none', show_age: null };
  expect(shownValues(stored, ['show_age', 'unit_distance'])).toEqual(saved);
});

test.each([
  ['pelno', '0', null],
  ['pelno', 'NO', 'NO'],
  ['marvo', '0', 'SE'],
] as const)('in %s, the stored country %j is saved as %j', async (edition, stored, saved) => {
  playEdition(edition);
  const { accountValuesOf } = await import('./accountForm');
  expect(accountValuesOf(completeUser({ country: stored })).country).toBe(saved);
});

test("Austria uses Germany's sites, and an unknown country only Sweden's member pages", () => {
  expect(chainLink('memberService', 'AT')).toBe(`${settings.chainSiteUrl.de}/about/imprint/?nomenu=1`);
  expect(chainLink('terms', 'FI')).toBe('');
  // The token holds "$&" on purpose: as a replacement text in String.replace it would stand for
  // the matched part, so this fails if the token is inserted that way.
  expect(getMyPageLink('FI', 'a$&b')).toBe(`${settings.chainMemberPagesUrl.se}/members/sso/a$&b?nomenu=1`);
});

test.each([
  ['a token', {}, [expect.any(String)]],
  ['no token, which opens the page without one', { body: { result: {} } }, ['']],
  ['a failure, which opens nothing', { status: 500 }, []],
])("the chain's member pages are asked for, with %s", async (_name, reply, opened) => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: 'fendra/user/sso', ...reply });
  // A list tells the two quiet outcomes apart: a call with an empty token leaves [''], and no call
  // at all leaves [].
  const tokens: string[] = [];
  await dispatch(withSignOnToken((token) => tokens.push(token)));
  expect(tokens).toEqual(opened);
});

test('an age counts from the birthday', () => {
  // The day before the fortieth birthday still gives 39, and the day itself gives 40.
  expect(['2026-04-16', '2026-04-17'].map((day) => ageOn(day, '1986-04-17'))).toEqual([39, 40]);
});

test('the first three achievements whose current tier is under way are shown', () => {
  // With 5 needed per tier, "done" has finished both, "untouched" has finished one and not begun
  // the next, and "empty" has no tiers. In "a" the second tier stands at 1 of 5, so it counts; "d"
  // counts as well but comes fourth and is cut off.
  const progress = { done: [5, 5], untouched: [5, 0], empty: [], a: [5, 1], b: [2, 0], c: [4], d: [1] };
  const all = Object.entries(progress).map(([title, tiers]) => ({
    title,
    tiers: tiers.map((progress) => ({ progress, amount: 5 })),
  }));
  expect(achievementsInProgress(all as AchievementRecord[]).map(({ title }) => title)).toEqual(['a', 'b', 'c']);
});

test.each([
  ['marvo-booking://classes', ['marvo-booking://classes', 'itms-apps://booking']],
  ['javascript:alert(1)', ['itms-apps://booking']],
])('when %s does not open, the booking app is offered from the store', async (booking_url, opened) => {
  playEdition('marvo');
  await (await import('@/i18n/strings')).setLocale('en');
  const { Linking, Platform } = await import('react-native');
  const { eventually, signedInStore } = await import('@test/store');
  const { dispatch } = await signedInStore();
  const marvo = { booking_url, [`${Platform.OS}_download_url`]: 'itms-apps://booking' };
  await sandbox.rule({ path: 'user/me$', body: { result: { user: { id: 1, external_connections: { marvo } } } } });
  await dispatch((await import('@/store/user/actions')).loadUser());
  // Every attempt to open a link is rejected, the store's included, so the action must also finish
  // without throwing after Install is pressed. The recorded calls show which links were tried: the
  // javascript: one never reaches openURL.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app takes it'));

  // The promise is kept and awaited only after the button is pressed, because the action has to
  // get as far as its alert first and the test must answer it.
  const opening = dispatch((await import('./actions')).openBookingApp());
  await eventually(() => expect(phone.alerts).toMatchObject([{ title: 'Install Marvo booking app' }]));
  pressAlertButton('Install');
  await opening;
  expect(openURL.mock.calls.flat()).toEqual(opened);
});
