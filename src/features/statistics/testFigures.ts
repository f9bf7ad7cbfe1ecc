import type { TestValue } from '@/api/diary/records';
import { testValueText } from '@/features/diary/testValues';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { numberOf } from '@/lib/numbers';
import { signed } from '@/lib/text';

/** "Strength-Push-ups" is the push-ups of a group that its own page need not name. */
export const valueName = (name: string) => name.replace(/^.*?-(?=\p{Lu})/u, '');

/** A result, and for what is measured how it differs from the test before, in whole numbers. */
export function testFigures(test: TestValue) {
  const current = { text: testValueText(test), caption: strings('statistics.current') };
  if (test.type !== 'value') return [current];
  const change = numberOf(test.change) ?? 0;
  const text = signed(change, amountText(Math.round(change), test.unit));
  return [current, { text, caption: strings('statistics.last_change'), change }];
}
