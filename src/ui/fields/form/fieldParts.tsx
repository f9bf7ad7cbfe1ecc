/*
 * Holds what the form fields share, so that their boxes, colours, names and errors follow the same
 * rules. The helpers are plain functions of the field's props and keep no state. Two questions
 * decide most results: whether the field is underlined or filled, and whether it is locked, which
 * a disabled field is in the filled look alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { Icon } from '../../images/Icon';
import { MultiTypeImage } from '../../images/MultiTypeImage';
import { SpokenText } from '../../text/SpokenText';
import { Text } from '../../text/Text';
import type { FieldIcon, FieldProps } from './types';

/** Its text stays readable, and only its ground says that it can't be changed. */
const isLocked = ({ disabled, underlined }: FieldProps) => disabled && !underlined;

/**
 * The order matters: `locked` overrides the ground and border colour of `filled`, so it has to
 * come after it.
 */
export const boxStyle = (field: FieldProps) => [
  styles.box,
  field.underlined ? styles.underlined : styles.filled,
  isLocked(field) && styles.locked,
];

/** `styled` is what shows when the owner styles the text and sets no colour. */
export const inkOf = (field: FieldProps, styled: string = brand.colors.text.dark): string => {
  // Goes before any colour the caller passes in `styled`.
  if (isLocked(field)) return brand.colors.light_text;
  return field.textStyle ? styled : brand.colors.text.dark;
};

/**
 * An empty label falls through to the placeholder. Without either the result is '', which lets a
 * caller put its own word in with `||`.
 */
export const nameOf = ({ label, placeholder }: FieldProps): string => label || placeholder || '';

/**
 * An empty `errorText` gives undefined too, so callers can test the result alone.
 */
export const errorOf = ({ touched, errorText }: FieldProps): string | undefined => (touched && errorText) || undefined;

export function FieldPicture({
  icon,
  color,
  style,
}: {
  icon: FieldIcon;
  color?: string;
  style?: StyleProp<ViewStyle>;
}) {
  // The type is checked first because `in` throws on a string or a number. An object with neither
  // key is one of the app's own pictures and goes on to `Icon`.
  if (typeof icon === 'object' && ('uri' in icon || 'xml' in icon)) {
    // `color` is not passed on here, so a picture from an address or from markup does not turn red
    // on an error or light when locked.
    return <MultiTypeImage {...icon} width={20} height={20} style={style} />;
  }
  return <Icon icon={icon} size={20} color={color} style={style} />;
}

/** What stands before a field's contents: the icon and, in the underlined look, the label. */
export function Lead({ field, invalid = false }: { field: FieldProps; invalid?: boolean }) {
  // The width and height count in the underlined look alone; a filled field's icon keeps its size
  // of 20.
  const { icon, label, iconWidth = 20, iconHeight = 20 } = field;
  if (!field.underlined) {
    // A filled field draws no label, though `nameOf` still uses it as the field's name.
    return icon ? (
      <FieldPicture
        icon={icon}
        color={invalid ? brand.colors.error : isLocked(field) ? brand.colors.light_text : brand.colors.primary}
        style={[styles.icon, field.iconStyle]}
      />
    ) : null;
  }
  // An empty row would still push the contents aside by its margin of 10.
  if (!icon && !label) return null;
  return (
    <View style={styles.lead}>
      {icon ? <FieldPicture icon={icon} style={[{ width: iconWidth, height: iconHeight }, field.iconStyle]} /> : null}
      {label ? (
        <Text variant="tabTitle" color={brand.colors.label} style={[styles.label, field.labelStyle]}>
          {label}
        </Text>
      ) : null}
    </View>
  );
}

export function ErrorLine({ error }: { error?: string }) {
  // Leaves no gap under a field without an error, since the margin belongs to the line itself.
  if (!error) return null;
  return (
    <SpokenText role="alert" size={12} color={brand.colors.error} style={styles.error}>
      {error}
    </SpokenText>
  );
}

/**
 * `lead` and `label` may both shrink, so a long label wraps and leaves room for the contents.
 */
const styles = StyleSheet.create({
  box: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  filled: { ...brand.styles.field, paddingHorizontal: 16 },
  locked: { borderColor: brand.colors.border, backgroundColor: withOpacity(brand.colors.input_background, 0.5) },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: brand.colors.grey },
  icon: { marginRight: 15 },
  lead: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 10 },
  label: { flexShrink: 1 },
  error: { marginTop: 4, marginLeft: 18 },
});
