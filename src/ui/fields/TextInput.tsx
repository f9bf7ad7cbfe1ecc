import type { Ref } from 'react';
import { TextInput as NativeInput, type TextInputProps as NativeInputProps, StyleSheet } from 'react-native';
import { style as brand } from '@/config/style';
import { selectOnFocus } from '@/platform/selectOnFocus';

export interface TextInputProps extends Omit<NativeInputProps, 'aria-label'> {
  /** What a screen reader calls the field. */
  label: string;
  ref?: Ref<NativeInput>;
}

/** A bare input in the edition's typeface and colours, for fields that draw their own box. */
export function TextInput({ label, style, selectTextOnFocus, ...rest }: TextInputProps) {
  return (
    <NativeInput
      aria-label={label}
      placeholderTextColor={brand.colors.light_text}
      cursorColor={brand.colors.primary}
      underlineColorAndroid="transparent"
      {...rest}
      {...(selectTextOnFocus && selectOnFocus(rest.onFocus))}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  // In a browser an input would not shrink below some 150 points, and its square focus ring fits no box.
  input: {
    ...brand.fonts.large_body,
    color: brand.colors.text.dark,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
