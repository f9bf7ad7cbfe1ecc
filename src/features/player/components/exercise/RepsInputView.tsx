/*
 * Shows a reps stepper and a weight stepper side by side for one set of an exercise. One helper
 * builds both: it turns the current value into text in the member's unit, reads typed text back
 * with the planned value at hand, and hands each change to the item's `enter` action. The numbers
 * come in through `values`, so no second copy is kept here that could drift from them.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getWeightUnitName } from '@/i18n/unitTexts';
import type { ExerciseItem } from '@/store/player/items';
import { STEPPER_HEIGHT } from '@/ui/fields/Stepper';
import { Text } from '@/ui/text/Text';
import { useWeightUnit } from '../../PlayerContext';
import { fieldText, plannedValues, readTyped, type SetField, type SetValues } from '../../setValues';
import { useItemActions } from '../../useItemActions';
import { NamedStepper } from './NamedStepper';
import { PreviousValues } from './PreviousValues';

interface Props {
  item: ExerciseItem;
  index: number;
  values: SetValues;
  /** Over a video: white labels, and no room for the last workout. */
  fullscreenMode?: boolean;
}

/** Where the member enters a set. The buttons step in whole kilograms, whatever the member's unit. */
export function RepsInputView({ item, index, values, fullscreenMode = false }: Props) {
  const { enter } = useItemActions(index);
  const unit = useWeightUnit();
  const planned = plannedValues(item.data);

  // A plain function that returns an element, not a component. A component type created inside the
  // render would be a new one each time, and React would remount the input and drop its focus
  // while the member types.
  const stepper = (field: SetField, label: string) => (
    <NamedStepper
      label={label}
      value={values[field]}
      text={fieldText(field, values[field], unit)}
      read={(text) => readTyped(field, text, planned[field], unit)}
      onChange={(value) => enter(field, value)}
      onDark={fullscreenMode}
    />
  );

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {stepper('reps', strings('workout.reps'))}
        <Text aria-hidden color={fullscreenMode ? brand.colors.white : brand.colors.light_text} style={styles.times}>
          x
        </Text>
        {stepper('weight', getWeightUnitName(unit))}
      </View>
      {fullscreenMode ? null : <PreviousValues item={item} index={index} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  times: { lineHeight: STEPPER_HEIGHT },
});
