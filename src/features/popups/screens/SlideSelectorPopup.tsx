/*
 * Lets the user pick a number on a slider, with an optional text for each step. The number lives
 * in local state while the slider moves, and the callback gets it as `{ value }` through the
 * popup's `onDone`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { clamp } from '@/lib/numbers';
import type { ScreenProps } from '@/navigation/types';
import { Slider } from '@/platform/Slider';
import { usePopup } from '@/ui/popups/usePopup';
import { FadingText } from '@/ui/text/FadingText';
import { Text } from '@/ui/text/Text';
import { ValuePopup } from '../components/ValuePopup';

export function SlideSelectorPopup({ route }: ScreenProps<'value_slide_select'>) {
  // `startValue` falls back to `minValue`, so it has to be read after it.
  const { title, minValue = 0, maxValue = 10, startValue = minValue, labels, callback } = route.params;
  const popup = usePopup();
  // A start outside the range is pulled to the nearest end: with the defaults, 14 becomes 10.
  const [value, setValue] = useState(clamp(startValue, minValue, maxValue));
  // The first label belongs to `minValue`, not to zero: from a minimum of 1, the value 3 reads
  // `labels[2]`. Without a label the text is empty, and the slider gets no `valueText`.
  const label = labels?.[value - minValue] ?? '';

  return (
    <ValuePopup popup={popup} title={title} onDone={() => callback({ value })}>
      <Text variant="largeHeader" align="center" color={brand.colors.highlight}>
        {value}
      </Text>
      {labels ? (
        <FadingText align="center" style={styles.label}>
          {label}
        </FadingText>
      ) : null}
      <Slider
        label={title || strings('value')}
        min={minValue}
        max={maxValue}
        value={value}
        valueText={label ? `${value}, ${label}` : undefined}
        color={brand.colors.highlight}
        restColor={brand.colors.border}
        onChange={setValue}
      />
    </ValuePopup>
  );
}

const styles = StyleSheet.create({
  // Room for two lines, so that the slider does not move under the finger.
  label: { minHeight: 40, marginTop: 4, lineHeight: 20 },
});
