/*
 * Shows named choices as a column of radio rows, with the one that matches value tinted and
 * ticked. The selection lives with the caller, so a press changes no row until a new value comes
 * back in.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { Text } from '@/ui/text/Text';

interface Props<Id> {
  choices: readonly { id: Id; name: string }[];
  /**
   * Undefined as long as nothing is chosen, which leaves every row unchecked.
   */
  value: Id | undefined;
  onChange: (id: Id) => void;
}

/**
 * Id is inferred from the props, so onChange hands back the same type. The ids are also the React
 * keys and have to be unique, or two rows would show as chosen.
 */
export function ChoiceList<Id extends string | number>({ choices, value, onChange }: Props<Id>) {
  return (
    <View role="radiogroup" style={styles.list}>
      {choices.map(({ id, name }) => (
        <Touchable
          key={id}
          role="radio"
          label={name}
          aria-checked={id === value}
          onPress={() => onChange(id)}
          style={[styles.row, id === value && styles.chosen]}
        >
          <Text variant="subTitle" size={16} style={styles.name}>
            {name}
          </Text>
          <CheckMark round checked={id === value} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  row: {
    ...brand.styles.field,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  chosen: { backgroundColor: brand.colors.tint },
  name: { flex: 1 },
});
