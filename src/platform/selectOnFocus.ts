import type { TextInputProps } from 'react-native';

type Field = Pick<TextInputProps, 'onFocus' | 'selectTextOnFocus' | 'value'>;

/** What focus events name as their target. */
interface Selectable {
  setSelection?(start: number, end: number): void;
}

/** The properties that make a field select its text when it gets the focus. */
export const selectOnFocus = ({ onFocus, value = '' }: Field): Field => ({
  selectTextOnFocus: true,
  onFocus(event) {
    // iOS heeds the property only after a tap, and not where a field takes the focus by itself.
    (event.target as Selectable).setSelection?.(0, value.length);
    onFocus?.(event);
  },
});
