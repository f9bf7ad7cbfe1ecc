/*
 * Sets up the shared value editor for a body weight. Weights are stored in kilograms but shown and
 * typed in the member's unit, so the value is converted once for the field and once back. Only
 * pounds and stones need the way back; with any other unit the typed text is kept as it is.
 */
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import { getWeightInKg, getWeightInLocalUnit } from '@/lib/units';
import type { ScreenProps } from '@/navigation/types';
import { getWeight_noState, saveWeight_noState } from '@/store/diary/entry/notes';
import { ValueEditor } from '../components/editors/ValueEditor';

export function WeightNotationEditScene({ route }: ScreenProps<'weightNotation'>) {
  const unit = useUnits().weight;
  return (
    <ValueEditor
      // In another unit the field's number would mean another weight, so the editor starts over.
      key={unit}
      params={route.params}
      title={strings('edit_weight')}
      label={strings('edit_weight_input_title', { unit: getWeightUnitName(unit) })}
      saveText={strings('save_weight')}
      picture="weight_background"
      icon="scale"
      pad="decimal-pad"
      shown={(kg) => getWeightInLocalUnit(kg, unit)}
      kept={(text) => (unit === 'lbs' || unit === 'stones' ? getWeightInKg(Number(text), unit) : text)}
      load={getWeight_noState}
      save={(weight, entry) => saveWeight_noState({ ...entry, weight })}
    />
  );
}
