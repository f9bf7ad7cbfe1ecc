/*
 * Draws a rounded button with a text, which acts as a check box when `chosen` is given. It keeps
 * no state, so the owner has to change `chosen` in answer to a press.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';

interface Props {
  text: string;
  /** Given only for a chip that can be switched on and off. */
  chosen?: boolean;
  onPress: () => void;
}

export function Chip({ text, chosen, onPress }: Props) {
  // False is not the same as undefined: both look alike, but false is announced as an unchecked
  // box and undefined as a plain button.
  return (
    <Touchable
      role={chosen === undefined ? 'button' : 'checkbox'}
      label={text}
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.chip, chosen && styles.chosen]}
    >
      <Text variant="subTitle" color={chosen ? brand.colors.onPrimary : undefined}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: brand.colors.input_background,
  },
  chosen: { backgroundColor: brand.colors.primary },
});
