/*
 * Sets a visible label above a framed stepper, passing the stepper's own props through.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Stepper } from '@/ui/fields/Stepper';
import { Text } from '@/ui/text/Text';

type Props = ComponentProps<typeof Stepper> & { onDark?: boolean };

/** A stepper under its label. */
export function NamedStepper({ onDark, ...stepper }: Props) {
  // The visible label is hidden from screen readers because Stepper gets the same label. The look
  // comes after the spread, so it overrides a caller's.
  return (
    <View style={styles.box}>
      <Text aria-hidden variant="subTitle" align="center" color={onDark ? brand.colors.white : brand.colors.light_text}>
        {stepper.label}
      </Text>
      <Stepper {...stepper} look="framed" />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, gap: 4 } });
