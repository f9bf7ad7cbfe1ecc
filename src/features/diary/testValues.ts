import type { TestValue } from '@/api/diary/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { roundTo } from '@/lib/numbers';

const withUnit = (text: string | number, unit?: string) => (unit ? `${text} ${unit}` : String(text));

function chosenOptions({ value, range = [] }: TestValue): string {
  // As a text, "12" would also hold the options 1 and 2.
  const chosen = Array.isArray(value) ? value.map(String) : (String(value).match(/-?[\w.]+/g) ?? []);
  return range
    .filter((option) =>
      chosen.some((one) => one === String(option.value === '' ? option.max_value : (option.value ?? option.max_value))),
    )
    .map((option) => option.string)
    .join(', ');
}

/** The answer to one question of a test, or a dash when there is none. */
export function testValueText(test: TestValue): string {
  const { type, value, unit, range = [] } = test;
  if (value === null || value === undefined || value === '') return '-';
  if (type === 'text') return String(value);
  if (type === 'multiple_choice') return chosenOptions(test);

  const x = roundTo(Number(value), 1);
  const option = range.find((each) => Number(each.value) === Number(value))?.string;
  if (type === 'range') return option || strings('notations.x_of_y', { x, y: range.at(-1)?.max_value ?? 10 });
  return type === 'choice' ? option || String(x) : withUnit(x, unit);
}

/** How a measured value differs from that of the test before. */
export function testChange({ type, change, unit }: TestValue): { text: string; color: string } | undefined {
  if (type !== 'value' || change === undefined || change === null) return undefined;
  const { highlight, primary, text } = brand.colors;
  const rounded = roundTo(change, 1);
  if (rounded > 0) return { text: withUnit(`+${rounded}`, unit), color: highlight };
  return rounded < 0
    ? { text: withUnit(rounded, unit), color: primary }
    : { text: withUnit('±0', unit), color: text.dark };
}
