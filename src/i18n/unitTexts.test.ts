/*
 * Checks how numbers get their unit, decimals and grouping in different languages. The locale is
 * shared state that setLocale changes, so the order of setting it and formatting matters.
 */
import { setLocale, strings } from './strings';
import { amountText, distanceText, moneyText, numberText, paceText, speedText, weightText } from './unitTexts';

test('values read in the unit of the member', () => {
  expect([distanceText(10, 'miles'), distanceText('5.26', 'km')]).toEqual(['6.2 mi', '5.3 km']);
  // The pace is 3600 seconds over 6.2 miles, about 580.6 seconds or 09:41; the unrounded 6.214
  // miles would give 09:39.
  expect([speedText(20, 'miles'), paceText(10, 3600, 'miles')]).toEqual(['12.4 mi/h', '09:41 min/mi']);
  // Zero is a real weight and is written out, unlike a missing value.
  expect([weightText(22.5, 'kg'), weightText(0, 'lbs')]).toEqual(['22.5 kg', '0 lb']);
});

test.each([undefined, null, '', 'soon', Number.NaN, Infinity, {}, []])('%j gives no text', (value) => {
  const odd = value as number;
  // Joining the five results lets one check prove that all are empty, with the pace tried with a
  // bad distance and a bad time.
  expect([distanceText(odd), weightText(odd), speedText(odd), paceText(odd, 60), paceText(5, odd)].join('')).toBe('');
});

test.each([
  ['en', '12,345.6'],
  ['de', '12.345,6'],
  ['sv', '12\u00A0345,6'],
] as const)('long numbers are grouped as the language does it: %s', async (language, written) => {
  await setLocale(language);
  // 2026 stays ungrouped in all three languages. The [0] takes the first character, which must be
  // the plain hyphen even where the language's own number format uses another minus sign.
  expect([numberText(12345.6), numberText(2026), amountText('-100000')[0]]).toEqual([written, '2026', '-']);
  // A count placed in a text must be written just as numberText writes it, for whole and decimal
  // numbers.
  for (const count of [68670, 7.5]) expect(strings('diary.x_steps', { count })).toContain(numberText(count));
  // The locale outlasts the test, so English is put back before the next row starts.
  await setLocale('en');
});

// Decimals are two or none: 499.5 gains a zero, while "99.00" loses both. 12499.999 shows that
// rounding comes first, since it becomes 12500 and then needs no decimals.
test.each([
  [499.5, '499,50 SEK'],
  [2000 / 3, '666,67 SEK'],
  ['99.00', '99 SEK'],
  [12499.999, '12\u00A0500 SEK'],
  ['soon', ''],
])('a price of %j is written "%s"', async (amount, written) => {
  await setLocale('sv');
  expect(moneyText(amount, 'SEK')).toBe(written);
  await setLocale('en');
});

test('all languages but English write a comma in a number', async () => {
  await setLocale('de');
  // Without a unit, distance is in km and weight in kg. The text "4.0" keeps its final zero, which
  // the number 4 could not carry.
  expect([distanceText(7.5), weightText(80), amountText('24.3'), numberText('4.0')]).toEqual([
    '7,5 km',
    '80 kg',
    '24,3',
    '4,0',
  ]);
});
