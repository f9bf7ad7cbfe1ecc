import type { TestData, TestValue } from '@/api/diary/records';
import type { SurveyOption } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { numberOf, roundTo } from '@/lib/numbers';
import { joinTexts, textOf } from '@/lib/text';

const withUnit = (text: string, unit?: string) => joinTexts([text, unit], ' ');

/** What was asked in a test, without the titles between the questions. */
export const questionsOf = ({ values = [] }: TestData) => values.filter(({ type }) => type !== 'title');

/** What choosing an option answers. */
export const answerOf = ({ value, max_value }: SurveyOption) => (value === '' ? max_value : (value ?? max_value)) ?? '';

function chosenOptions({ value, range = [] }: TestValue): string {
  // As a text, "12" would also hold the options 1 and 2.
  const chosen = Array.isArray(value) ? value.map(String) : (String(value).match(/-?[\w.]+/g) ?? []);
  return range
    .filter((option) => chosen.includes(String(answerOf(option))))
    .map((option) => option.string)
    .join(', ');
}

/** The answer to one question of a test, or a dash when there is none. */
export function testValueText(test: TestValue): string {
  const { type, value, unit, range = [] } = test;
  if (value === null || value === undefined || value === '') return '-';
  if (type === 'text') return textOf(value);
  if (type === 'multiple_choice') return chosenOptions(test);

  const number = numberOf(value);
  if (number === undefined) return '-';
  const x = amountText(roundTo(number, 1));
  const option = range.find((each) => Number(each.value) === number)?.string;
  if (type === 'range') return option || strings('notations.x_of_y', { x, y: range.at(-1)?.max_value ?? 10 });
  return type === 'choice' ? option || x : withUnit(x, unit);
}

/** A difference with its sign: "+2.3 kg". */
export function changeText(change: number, unit?: string): string {
  const rounded = roundTo(change, 1);
  if (rounded === 0) return withUnit('±0', unit);
  return withUnit(rounded > 0 ? `+${amountText(rounded)}` : amountText(rounded), unit);
}

/** How a measured value differs from that of the test before. */
export function testChange({ type, change, unit }: TestValue) {
  const difference = numberOf(change);
  if (type !== 'value' || difference === undefined) return undefined;
  // More may be better or worse, so no colour judges it.
  return { text: changeText(difference, unit), color: brand.colors.text.dark };
}
