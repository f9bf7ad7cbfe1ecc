import type { TextInputProps } from 'react-native';

type Focus = Pick<TextInputProps, 'onFocus' | 'selectTextOnFocus'>;

/** The properties that make a field select its text when it gets the focus. */
export const selectOnFocus = (onFocus: Focus['onFocus']): Focus => ({ onFocus, selectTextOnFocus: true });
