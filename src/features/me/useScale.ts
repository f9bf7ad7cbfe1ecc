import type { TestValue } from '@/api/diary/records';
import type { MeasureSummary } from '@/api/statistics/records';
import { useUnits } from '@/features/common/useUnits';
import { amountText, getMeasurementUnitName } from '@/i18n/unitTexts';
import { roundTo } from '@/lib/numbers';
import { getMeasurementInLocalUnit } from '@/lib/units';

export interface Scale {
  unit?: string;
  inUnit: (value: number) => number;
  text: (value: number) => string;
}

/** How a value is shown. A measure of the body follows the member's unit; a test has units of its own. */
export function useScale(measurement: MeasureSummary | TestValue): Scale {
  const own = useUnits().measures;
  const isTest = 'type' in measurement;
  const unit = isTest ? measurement.unit : getMeasurementUnitName(own);
  const inUnit = (value: number) => (isTest ? value : getMeasurementInLocalUnit(value, own));
  return { unit, inUnit, text: (value) => amountText(roundTo(inUnit(value), 1), unit) };
}
