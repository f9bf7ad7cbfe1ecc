/*
 * Sets up `TextInput` as a comment field of several lines, with a focus ring and a done bar. The
 * owner holds the value, and null or undefined shows as an empty field.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextInput } from './TextInput';
import { useFocusRing } from './useFocusRing';

/**
 * What an owner may pass through to the input. `placeholder` and `editable` are spread last, so a
 * given placeholder replaces the standard one, while `style` is taken out and placed before the
 * ring.
 */
type InputProps = Pick<ComponentProps<typeof TextInput>, 'placeholder' | 'editable' | 'style'>;

interface Props extends InputProps {
  /** "Comment" unless given. */
  label?: string;
  value: string | null | undefined;
  onChange: (text: string) => void;
  /** The return key leaves the field, and starts no new line. */
  returnCloses?: boolean;
}

/** A field of a few lines for the member's own words. */
export function CommentBox({ label, value, onChange, returnCloses, style, ...input }: Props) {
  // There are no focus callbacks of an owner to pass on here, so the handlers serve the ring
  // alone.
  const { ring, handlers } = useFocusRing({});
  return (
    <TextInput
      {...handlers}
      {...(returnCloses && { returnKeyType: 'done', submitBehavior: 'blurAndSubmit' })}
      label={label ?? strings('notations.comment')}
      placeholder={strings('home.comment_placeholder')}
      value={value ?? ''}
      onChangeText={onChange}
      multiline
      doneBar
      style={[styles.field, style, ring]}
      {...input}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    ...brand.styles.field,
    height: 100,
    paddingHorizontal: 14,
    paddingVertical: 12,
    fontSize: 14,
    textAlignVertical: 'top',
  },
});
