/*
 * Draws one tab for a week; StepBar and WeekBar both use it and pass their own width and text.
 * Whether the week is open decides the press, the background and the text colour. Whether it is
 * chosen decides the border and the selected state for screen readers.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScalingText } from '@/ui/text/ScalingText';
import { openGround } from '../../ground';

interface Props {
  text: string;
  label: string;
  isOpen: boolean;
  isChosen: boolean;
  /**
   * The width it asks for; `flexShrink` lets it end up narrower in a crowded row.
   */
  width: number;
  onPress: () => void;
}

/** A week of the schedule. One that is not open yet cannot be pressed. */
export function WeekButton({ text, label, isOpen, isChosen, width, onPress }: Props) {
  return (
    <Touchable
      role="tab"
      label={label}
      aria-selected={isChosen}
      disabled={!isOpen}
      onPress={onPress}
      hitSlop={4}
      style={[styles.button, { width }, isOpen && styles.open, isChosen && styles.chosen]}
    >
      <ScalingText variant="h7" color={isOpen ? undefined : brand.colors.light_text}>
        {text}
      </ScalingText>
    </Touchable>
  );
}

const { container_background, dark_background } = brand.colors;

/**
 * The border is there on each button, transparent until chosen, so choosing a week doesn't shift
 * its text.
 */
const styles = StyleSheet.create({
  button: {
    height: 40,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: brand.controlRadius,
    backgroundColor: container_background,
  },
  open: { backgroundColor: openGround },
  chosen: { borderColor: dark_background },
});
