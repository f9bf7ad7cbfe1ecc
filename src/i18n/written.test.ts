/*
 * Writes one sample of dates, ranges, relative times, counts and units in each language and
 * compares it with a table of what members should read. The language is shared state outside this
 * code, so each row first sets it for the texts and for the dates, and only then calls the
 * functions in `kinds`, which read it as they run.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { Language } from '@/config/languages';
import { dateText, rangeText, setDateLocale } from './dates';
import { setLocale, strings } from './strings';
import { formatDuration } from './times';
import { countText, percentText, weekText } from './unitTexts';

// Teaches dayjs the `Do` token, which the last pattern of `day` uses for "May 3rd 2026".
dayjs.extend(advancedFormat);
// Gives dayjs objects `fromNow`, without which `ago` would throw.
dayjs.extend(relativeTime);

/**
 * 3 May 2026 is a Sunday with a one-digit date, so the table shows what becomes of the zero in
 * `DD`: English keeps "03 May", Swedish has "3 maj".
 */
const day = (pattern: string) => dateText('2026-05-03 14:30', pattern);
/**
 * The first seven characters are year and month. When both ends share them, the month is written
 * once, as in "21 - 27 Dec"; otherwise both ends carry it. The year counts too, so December of two
 * years would not pass for one month.
 */
const range = (first: string, last: string) =>
  rangeText(dateText(first, first.slice(0, 7) === last.slice(0, 7) ? 'D' : 'D MMM'), dateText(last, 'D MMM'));
/**
 * Counted back from the present moment, so the expected text stays the same whatever day the test
 * runs.
 */
const ago = (count: number, unit: 'minute' | 'month') => dayjs().subtract(count, unit).fromNow();

/**
 * These are functions and not finished texts, because a text made while the module loads would not
 * follow the language set later. The keys also type the table below: a new kind does not compile
 * until every language has its text.
 */
const kinds = {
  day: () => [day('DD MMM'), day('ddd[, ]D MMMM'), day('dddd DD MMMM[, ]HH:mm'), day('MMMM Do YYYY')].join(' | '),
  month: () => [day('MMMM YYYY'), day('YYYY'), day('YYYY-MM-DD')].join(' | '),
  range: () => [range('2026-12-21', '2026-12-27'), range('2026-12-28', '2027-01-03')].join(' | '),
  ago: () => [ago(1, 'minute'), ago(2, 'month'), ...[3, 21].map((count) => strings('days_ago', { count }))].join(' | '),
  // Croatian needs this spread: 1 and 21 take "bod", 3 takes "boda", 0 and 12 take "bodova". 12345
  // is long enough to show the thousands mark, which is a comma, a point or a space.
  count: () => [0, 1, 3, 12, 21, 12345].map((count) => countText('gamification.x_points', count)).join(' | '),
  // The noun follows `count`, the length of the period, and not `day`, which stays 1.
  period: () => [1, 22].map((count) => strings('challenges.day_of_x_days', { day: 1, count })).join(' | '),
  // The text is the bare word without its number, and `count` only picks the form: "tjedna",
  // "tjedana" and "tjedan" in Croatian.
  streak: () => [3, 12, 21].map((count) => strings('gamification.weeks', { count })).join(' | '),
  unit: () => [percentText(45), weekText(53), formatDuration(90)].join(' | '),
};

// What members read, by the rules of each language. Read it anew when you add a kind.
const written: Record<Language, Record<keyof typeof kinds, string>> = {
  en: {
    day: '03 May | Sun, 3 May | Sunday 03 May, 14:30 | May 3rd 2026',
    month: 'May 2026 | 2026 | 2026-05-03',
    range: '21 - 27 Dec | 28 Dec - 3 Jan',
    ago: 'a minute ago | 2 months ago | 3 days ago | 21 days ago',
    count: '0 Points | 1 Point | 3 Points | 12 Points | 21 Points | 12,345 Points',
    period: '1 of 1 day | 1 of 22 days',
    streak: 'weeks | weeks | weeks',
    unit: '45% | w.53 | 1 min 30 sec',
  },
  sv: {
    day: '3 maj | sön 3 maj | söndag 3 maj, 14:30 | 3 maj 2026',
    month: 'maj 2026 | 2026 | 2026-05-03',
    range: '21–27 dec | 28 dec – 3 jan',
    ago: 'för en minut sedan | för 2 månader sedan | 3 dagar sedan | 21 dagar sedan',
    count: '0 poäng | 1 poäng | 3 poäng | 12 poäng | 21 poäng | 12 345 poäng',
    period: '1 av 1 dag | 1 av 22 dagar',
    streak: 'veckor | veckor | veckor',
    unit: '45 % | v. 53 | 1 min 30 sek',
  },
  nb: {
    day: '3. mai | sø. 3. mai | søndag 3. mai, 14:30 | 3. mai 2026',
    month: 'mai 2026 | 2026 | 2026-05-03',
    range: '21.–27. des. | 28. des. – 3. jan.',
    ago: 'ett minutt siden | 2 måneder siden | 3 dager siden | 21 dager siden',
    count: '0 poeng | 1 poeng | 3 poeng | 12 poeng | 21 poeng | 12 345 poeng',
    period: '1 av 1 dag | 1 av 22 dager',
    streak: 'uker | uker | uker',
    unit: '45 % | u. 53 | 1 min 30 sek',
  },
  da: {
    day: '3. maj | søn. 3. maj | søndag 3. maj, 14:30 | 3. maj 2026',
    month: 'maj 2026 | 2026 | 2026-05-03',
    range: '21.–27. dec. | 28. dec. – 3. jan.',
    ago: 'et minut siden | 2 måneder siden | 3 dage siden | 21 dage siden',
    count: '0 point | 1 point | 3 point | 12 point | 21 point | 12.345 point',
    period: '1 af 1 dag | 1 af 22 dage',
    streak: 'uger | uger | uger',
    unit: '45 % | u. 53 | 1 min 30 sek',
  },
  fi: {
    day: '3.5. | su 3. toukokuuta | sunnuntai 3. toukokuuta, 14:30 | 3. toukokuuta 2026',
    month: 'toukokuu 2026 | 2026 | 2026-05-03',
    range: '21.–27.12. | 28.12.–3.1.',
    ago: 'minuutti sitten | kaksi kuukautta sitten | 3 päivää sitten | 21 päivää sitten',
    count: '0 pistettä | 1 piste | 3 pistettä | 12 pistettä | 21 pistettä | 12 345 pistettä',
    period: 'Päivä 1/1 | Päivä 1/22',
    streak: 'viikkoa | viikkoa | viikkoa',
    unit: '45 % | vk 53 | 1 min 30 s',
  },
  de: {
    day: '3. Mai | So., 3. Mai | Sonntag, 3. Mai, 14:30 | 3. Mai 2026',
    month: 'Mai 2026 | 2026 | 2026-05-03',
    range: '21.–27. Dez. | 28. Dez. – 3. Jan.',
    ago: 'vor einer Minute | vor 2 Monaten | vor 3 Tagen | vor 21 Tagen',
    count: '0 Punkte | 1 Punkt | 3 Punkte | 12 Punkte | 21 Punkte | 12.345 Punkte',
    period: '1 von 1 Tag | 1 von 22 Tagen',
    streak: 'Wochen | Wochen | Wochen',
    unit: '45 % | KW 53 | 1 min 30 s',
  },
  hr: {
    day: '3. svi. | ned., 3. svibnja | nedjelja, 3. svibnja, 14:30 | 3. svibnja 2026.',
    month: 'svibanj 2026. | 2026. | 2026-05-03',
    range: '21.–27. pro. | 28. pro. – 3. sij.',
    ago: 'prije minutu | prije 2 mjeseca | prije 3 dana | prije 21 dan',
    count: '0 bodova | 1 bod | 3 boda | 12 bodova | 21 bod | 12.345 bodova',
    period: '1 od 1 dana | 1 od 22 dana',
    streak: 'tjedna | tjedana | tjedan',
    unit: '45 % | tj. 53 | 1 min 30 s',
  },
};

test.each(Object.entries(written))('%s is written by its own rules', async (language, texts) => {
  // Texts and dates keep their locale separately, so both must be set before anything is written.
  await Promise.all([setLocale(language as Language), setDateLocale(language as Language)]);
  // Non-breaking spaces become plain ones here, so the table can be typed with ordinary spaces.
  expect(
    Object.fromEntries(Object.entries(kinds).map(([kind, write]) => [kind, write().replaceAll('\u00a0', ' ')])),
  ).toEqual(texts);
});
