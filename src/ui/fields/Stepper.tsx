import type { ComponentProps } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { clamp, roundTo } from '@/lib/numbers';
import { StepButton } from '../buttons/StepButton';
import { Text } from '../text/Text';
import { TextInput } from './TextInput';
import { useFocusRing } from './useFocusRing';
import { type NumberField, useTypedNumber, wholeText } from './useTypedNumber';

interface Props extends Pick<NumberField, 'value' | 'onChange'>, Partial<Pick<NumberField, 'text' | 'read'>> {
  /** For screen readers. */
  label: string;
  /** 0 unless given. */
  min?: number;
  max?: number;
  /** Written under the number. */
  unit?: string;
  /** `plain` stands in a row, `large` fills a card, and `framed` has a ground of its own. */
  look?: 'plain' | 'large' | 'framed';
  /** False for a number that is only typed. */
  buttons?: boolean;
  /** In place of adding or subtracting one. */
  onStep?: (step: 1 | -1) => void;
}

/**
 * A number that is typed, or stepped with the buttons on either side of it. It reads whole numbers. Give `text` and
 * `read` for decimals, or for a value that is held in another unit than it is shown in.
 */
export function Stepper({ label, value, onChange, min = 0, max = Number.MAX_SAFE_INTEGER, ...props }: Props) {
  const { text = String(value), read = readWhole, unit, look = 'plain', buttons = true, onStep = add } = props;
  const { shown, onChangeText, settle } = useTypedNumber({ value, text, read, onChange });
  const { ring, handlers } = useFocusRing({ onBlur: settle });
  const { row, button, number, input, long } = looks[look];

  function readWhole(typed: string) {
    const whole = typed === '' ? 0 : Math.round(Number.parseFloat(typed.replace(',', '.')));
    if (Number.isNaN(whole)) return null;
    const held = clamp(whole, min, max);
    return { value: held, text: wholeText(typed, typed && String(held)) };
  }
  function add(step: 1 | -1) {
    const next = clamp(roundTo(value + step, 6), min, max);
    if (next !== value) onChange(next);
  }
  const press = (step: 1 | -1) => {
    settle();
    onStep(step);
  };

  return (
    <View style={[styles.row, row, look === 'framed' && ring]}>
      {buttons ? <StepButton {...button} name={label} step={-1} onStep={press} /> : null}
      <View style={number}>
        <TextInput
          {...handlers}
          label={label}
          value={shown}
          onChangeText={onChangeText}
          inputMode={props.read ? 'decimal' : 'numeric'}
          returnKeyType="done"
          selectTextOnFocus
          maxFontSizeMultiplier={1.2}
          doneBar
          style={[styles.input, input, long && shown.length > long.over && long.style, look !== 'framed' && ring]}
        />
        {unit ? (
          <Text aria-hidden variant="subTitle" align="center" color={brand.colors.light_text}>
            {unit}
          </Text>
        ) : null}
      </View>
      {buttons ? <StepButton {...button} name={label} step={1} onStep={press} /> : null}
    </View>
  );
}

/** Of a block in a workout. The player writes each of them out. */
export const MOST_LAPS = 99;

/** Of the framed look. */
export const STEPPER_HEIGHT = 52;

interface Look {
  row?: ViewStyle;
  button: Pick<ComponentProps<typeof StepButton>, 'size' | 'discStyle' | 'style'>;
  number?: ViewStyle;
  input: TextStyle;
  /** For a text of more letters than this. */
  long?: { over: number; style: TextStyle };
}

const raised = { ...brand.styles.shadow, backgroundColor: brand.colors.container_background };

const looks: Record<NonNullable<Props['look']>, Look> = {
  plain: { button: { size: 38, discStyle: raised }, input: { width: 40 } },
  large: {
    button: { size: 56, discStyle: raised },
    number: { flex: 1, marginHorizontal: 6 },
    input: { height: 52, fontSize: 38 },
    long: { over: 4, style: { fontSize: 30 } },
  },
  framed: {
    row: {
      height: STEPPER_HEIGHT,
      gap: 0,
      paddingHorizontal: 4,
      borderRadius: STEPPER_HEIGHT / 2,
      backgroundColor: brand.colors.container_background,
      boxShadow: `inset 0 0 0 1px ${brand.colors.border}`,
    },
    button: { style: { flexGrow: 1, maxWidth: 48 } },
    number: { width: 46, flexGrow: 1, flexShrink: 1 },
    input: { ...brand.fonts.h3, fontSize: 20 },
    long: { over: 3, style: { fontSize: 16 } },
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  input: { ...brand.fonts.h5, height: 44, borderRadius: 10, textAlign: 'center' },
});
