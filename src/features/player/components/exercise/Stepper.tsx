import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { roundTo } from '@/lib/numbers';
import { Touchable } from '@/ui/buttons/Touchable';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

/** What a field shows, and the value that this stands for. */
interface Typed {
  text: string;
  value: number;
}

interface Props extends Typed {
  label: string;
  /** Null ignores the keystroke. */
  read: (text: string) => Typed | null;
  onChange: (value: number) => void;
  inputMode: 'decimal' | 'numeric';
  onDark?: boolean;
}

/** A number that is never below 0, between a minus and a plus button. */
export function Stepper({ label, text, value, read, onChange, inputMode, onDark }: Props) {
  // What is being typed stays as it is, "12." or nothing at all, until the field is left or the value set otherwise.
  const [typed, setTyped] = useState<Typed>();
  const { ring, handlers } = useFocusRing({ onBlur: () => setTyped(undefined) });
  const shown = typed?.value === value ? typed.text : text;

  const onChangeText = (input: string) => {
    const next = read(input);
    if (!next) return;
    setTyped(next);
    onChange(next.value);
  };

  const button = (step: 1 | -1) => (
    <Touchable
      label={strings(step > 0 ? 'kit.increase' : 'kit.decrease', { name: label })}
      hitSlop={8}
      onPress={() => {
        setTyped(undefined);
        if (step > 0 || value > 0) onChange(Math.max(0, roundTo(value + step, 6)));
      }}
      style={styles.button}
    >
      <View style={styles.disc}>
        <Icon icon={step > 0 ? 'plus' : 'minus'} size={20} color={brand.colors.primary} />
      </View>
    </Touchable>
  );

  return (
    <View style={styles.box}>
      <Text aria-hidden variant="subTitle" align="center" color={onDark ? brand.colors.white : brand.colors.light_text}>
        {label}
      </Text>
      <View style={[styles.frame, ring]}>
        {button(-1)}
        <TextInput
          {...handlers}
          label={label}
          value={shown}
          onChangeText={onChangeText}
          inputMode={inputMode}
          enterKeyHint="done"
          selectTextOnFocus
          maxFontSizeMultiplier={1.2}
          style={[styles.field, { fontSize: shown.length > 3 ? 16 : 20 }]}
        />
        {button(1)}
      </View>
    </View>
  );
}

export const STEPPER_HEIGHT = 52;

const styles = StyleSheet.create({
  box: { flex: 1, gap: 4 },
  frame: {
    height: STEPPER_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: 4,
    borderRadius: STEPPER_HEIGHT / 2,
    backgroundColor: brand.colors.container_background,
    boxShadow: `inset 0 0 0 1px ${brand.colors.border}`,
  },
  button: { flexGrow: 1, maxWidth: 48, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.colors.tint,
  },
  field: { ...brand.fonts.h3, width: 46, flexGrow: 1, flexShrink: 1, textAlign: 'center' },
});
