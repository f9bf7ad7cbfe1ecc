import { Fragment, type Ref, useId } from 'react';
import { TextInput as NativeInput, type TextInputProps as NativeInputProps, Platform, StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { useFocusIsFree } from '@/platform/overlays';
import { selectOnFocus } from '@/platform/selectOnFocus';
import { DoneBar, type DoneBarAction } from './DoneBar';

export interface TextInputProps extends Omit<NativeInputProps, 'aria-label' | 'inputAccessoryViewID'> {
  /** What a screen reader calls the field. */
  label: string;
  /**
   * Puts a "Done" bar above the iOS keyboard, whose number pads and multi-line fields have no way out. It can hold the
   * form's own button too, for a field that opens with the keyboard over that.
   */
  doneBar?: boolean | DoneBarAction;
  ref?: Ref<NativeInput>;
}

/** A bare input in the edition's typeface and colours, for fields that draw their own box. */
export function TextInput(props: TextInputProps) {
  const { label, doneBar, cursorColor = brand.colors.primary, selectTextOnFocus, style, ...rest } = props;
  const id = useId();
  const isFree = useFocusIsFree(rest.autoFocus);
  const onIos = Platform.OS === 'ios';
  const barId = doneBar && onIos ? id : undefined;
  return (
    // An input asks for the focus only when it is created, and its bar only then looks for it.
    <Fragment key={String(isFree)}>
      <NativeInput
        aria-label={label}
        placeholderTextColor={brand.colors.light_text}
        cursorColor={cursorColor}
        // iOS draws its cursor in the selection's colour.
        selectionColor={(onIos && cursorColor) || undefined}
        underlineColorAndroid="transparent"
        inputAccessoryViewID={barId}
        {...rest}
        autoFocus={rest.autoFocus && isFree}
        {...(selectTextOnFocus && selectOnFocus(rest))}
        style={[styles.input, style]}
      />
      {barId ? <DoneBar id={barId} action={typeof doneBar === 'object' ? doneBar : undefined} /> : null}
    </Fragment>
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
