import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { Language } from '@/config/languages';
import { dateText, rangeText, setDateLocale } from './dates';
import { setLocale, strings } from './strings';
import { percentText, weekText } from './unitTexts';

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);

const day = (pattern: string) => dateText('2026-05-03 14:30', pattern);
const range = (first: string, last: string) =>
  rangeText(dateText(first, first.slice(0, 7) === last.slice(0, 7) ? 'D' : 'D MMM'), dateText(last, 'D MMM'));
const ago = (count: number, unit: 'minute' | 'month') => dayjs().subtract(count, unit).fromNow();

const kinds = {
  day: () => [day('DD MMM'), day('ddd[, ]D MMMM'), day('dddd DD MMMM[, ]HH:mm'), day('MMMM Do YYYY')].join(' | '),
  month: () => [day('MMMM YYYY'), day('YYYY'), day('YYYY-MM-DD')].join(' | '),
  range: () => [range('2026-12-21', '2026-12-27'), range('2026-12-28', '2027-01-03')].join(' | '),
  ago: () => [ago(1, 'minute'), ago(2, 'month'), ...[3, 21].map((count) => strings('days_ago', { count }))].join(' | '),
  unit: () => [percentText(45), weekText(53)].join(' | ').replaceAll('\u00a0', ' '),
};

// What members read, by the rules of each language. Read it anew when you add a kind.
const written: Record<Language, Record<keyof typeof kinds, string>> = {
  en: {
    day: '03 May | Sun, 3 May | Sunday 03 May, 14:30 | May 3rd 2026',
    month: 'May 2026 | 2026 | 2026-05-03',
    range: '21 - 27 Dec | 28 Dec - 3 Jan',
    ago: 'a minute ago | 2 months ago | 3 days ago | 21 days ago',
    unit: '45% | w.53',
  },
  sv: {
    day: '3 maj | sön 3 maj | söndag 3 maj, 14:30 | 3 maj 2026',
    month: 'maj 2026 | 2026 | 2026-05-03',
    range: '21–27 dec | 28 dec – 3 jan',
    ago: 'för en minut sedan | för 2 månader sedan | 3 dagar sedan | 21 dagar sedan',
    unit: '45 % | v. 53',
  },
  nb: {
    day: '3. mai | sø. 3. mai | søndag 3. mai, 14:30 | 3. mai 2026',
    month: 'mai 2026 | 2026 | 2026-05-03',
    range: '21.–27. des. | 28. des. – 3. jan.',
    ago: 'ett minutt siden | 2 måneder siden | 3 dager siden | 21 dager siden',
    unit: '45 % | u. 53',
  },
  da: {
    day: '3. maj | søn. 3. maj | søndag 3. maj, 14:30 | 3. maj 2026',
    month: 'maj 2026 | 2026 | 2026-05-03',
    range: '21.–27. dec. | 28. dec. – 3. jan.',
    ago: 'et minut siden | 2 måneder siden | 3 dage siden | 21 dage siden',
    unit: '45 % | u. 53',
  },
  fi: {
    day: '3.5. | su 3. toukokuuta | sunnuntai 3. toukokuuta, 14:30 | 3. toukokuuta 2026',
    month: 'toukokuu 2026 | 2026 | 2026-05-03',
    range: '21.–27.12. | 28.12.–3.1.',
    ago: 'minuutti sitten | kaksi kuukautta sitten | 3 päivää sitten | 21 päivää sitten',
    unit: '45 % | vk 53',
  },
  de: {
    day: '3. Mai | So., 3. Mai | Sonntag, 3. Mai, 14:30 | 3. Mai 2026',
    month: 'Mai 2026 | 2026 | 2026-05-03',
    range: '21.–27. Dez. | 28. Dez. – 3. Jan.',
    ago: 'vor einer Minute | vor 2 Monaten | vor 3 Tagen | vor 21 Tagen',
    unit: '45 % | KW 53',
  },
  hr: {
    day: '3. svi. | ned., 3. svibnja | nedjelja, 3. svibnja, 14:30 | 3. svibnja 2026.',
    month: 'svibanj 2026. | 2026. | 2026-05-03',
    range: '21.–27. pro. | 28. pro. – 3. sij.',
    ago: 'prije minutu | prije 2 mjeseca | prije 3 dana | prije 21 dan',
    unit: '45 % | tj. 53',
  },
};

test.each(Object.entries(written))('%s is written by its own rules', async (language, texts) => {
  await Promise.all([setLocale(language as Language), setDateLocale(language as Language)]);
  expect(Object.fromEntries(Object.entries(kinds).map(([kind, write]) => [kind, write()]))).toEqual(texts);
});
