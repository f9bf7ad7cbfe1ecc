/*
 * Draws a labelled row with a number field that takes focus on opening and selects its text, so
 * typing replaces the old value. Input is filtered before it reaches the caller, which owns the
 * text.
 */
import { StyleSheet } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { keepDecimal, keepWhole } from '@/lib/numbers';
import type { DoneBarAction } from '@/ui/fields/DoneBar';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { ControlRow } from '@/ui/fields/ValueRow';

interface Props {
  icon: ImageName;
  label: string;
  pad: 'number-pad' | 'decimal-pad';
  /**
   * Text and not a number, so unfinished input survives between keystrokes; ValueEditor parses it.
   */
  value: string;
  onChange: (value: string) => void;
  /** The editor's own button, which an iPhone's number pad covers from the start. */
  save: DoneBarAction;
}

/** The number that an entry is about. */
export function NumberRow({ icon, label, pad, value, onChange, save }: Props) {
  const { ring, handlers } = useFocusRing({});
  // The keyboard type is no guarantee, since pasted text or a hardware keyboard can bring other
  // characters, so each pad has its own filter.
  const keep = pad === 'number-pad' ? keepWhole : keepDecimal;
  return (
    <ControlRow icon={icon} label={label}>
      <TextInput
        {...handlers}
        label={label}
        value={value}
        onChangeText={(text) => onChange(keep(text))}
        keyboardType={pad}
        doneBar={save}
        autoFocus
        selectTextOnFocus
        style={[styles.number, ring]}
      />
    </ControlRow>
  );
}

const styles = StyleSheet.create({
  number: {
    ...brand.fonts.h3,
    width: 112,
    height: 40,
    borderRadius: 10,
    textAlign: 'center',
    backgroundColor: brand.colors.container_background,
  },
});
