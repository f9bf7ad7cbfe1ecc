import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { TextInput } from '@/ui/fields/TextInput';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';
import { ValuePopup } from '../components/ValuePopup';

/** The font size times the number of digits that fit the field on the narrowest phone. */
const DIGITS_WIDTH = 200;

/** The text goes back as it was typed: what counts as a number is the caller's business. */
export function ValueInputPopup({ route }: ScreenProps<'value_input'>) {
  const { title, unit = '', startValue = '0', callback } = route.params;
  const popup = usePopup();
  const [value, setValue] = useState(startValue);
  const answer = () => callback({ value });
  const fontSize = Math.min(60, Math.max(24, DIGITS_WIDTH / value.length));
  // As large as designed, like the number. A text inside another would grow by itself.
  const unitLook = { size: unit.length > 3 ? 16 : 24, allowFontScaling: false };

  return (
    <ValuePopup popup={popup} title={title} onDone={answer}>
      <View>
        <TextInput
          label={joinTexts([title || strings('value'), unit])}
          value={value}
          autoFocus
          selectTextOnFocus
          inputMode="decimal"
          returnKeyType="done"
          allowFontScaling={false}
          style={[styles.input, { fontSize }]}
          onChangeText={setValue}
          onSubmitEditing={() => popup.close({ before: answer })}
        />
        {/* Beside the number and on its line, for which it is written once more, unseen, with a unit on both sides. */}
        <View aria-hidden style={styles.units}>
          <Text align="center" numberOfLines={1} allowFontScaling={false} size={fontSize} color="transparent">
            <Text {...unitLook} color="transparent">{`${unit} `}</Text>
            {value}
            <Text {...unitLook} color={brand.colors.light_text}>{` ${unit}`}</Text>
          </Text>
        </View>
      </View>
    </ValuePopup>
  );
}

const styles = StyleSheet.create({
  units: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  input: {
    height: 80,
    fontFamily: brand.fonts.body.fontFamily,
    textAlign: 'center',
    borderBottomWidth: 2,
    borderBottomColor: brand.colors.primary,
  },
});
