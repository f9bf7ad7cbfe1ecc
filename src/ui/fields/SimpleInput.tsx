import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { ScalingText } from '../text/ScalingText';
import { SpokenText } from '../text/SpokenText';
import { TextInput, type TextInputProps } from './TextInput';
import { useFocusRing } from './useFocusRing';

/** Also takes what any input takes. `ref.focus()` moves on to the field. */
interface Props extends Omit<TextInputProps, 'label' | 'style' | 'onFocus' | 'onBlur'> {
  /** Also names the field. */
  placeholder: string;
  onFocus?: () => void;
  onBlur?: () => void;
  /** `errorText` shows only once the member has visited the field. */
  touched?: boolean;
  errorText?: string;
  /** For a form on a photo or a dark ground. */
  dark?: boolean;
  textColor?: string;
  /** For a light field on a dark ground. */
  errorColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const { clearField, light_text } = brand.colors;

/** The large centred field of the sign-in forms. */
export function SimpleInput(props: Props) {
  const { onFocus, onBlur, touched, errorText, errorColor, dark, textColor, textStyle, containerStyle, ...input } =
    props;
  const { ring, handlers } = useFocusRing({ onFocus, onBlur }, dark ? 'white' : undefined);
  const color = dark ? 'white' : (textColor ?? brand.colors.text.dark);
  const error = touched ? errorText : undefined;

  return (
    <View style={containerStyle}>
      <View style={[styles.box, dark && styles.dark, ring]}>
        <TextInput
          label={input.placeholder}
          autoCapitalize="none"
          returnKeyType="done"
          textContentType="none"
          placeholderTextColor={dark ? clearField.hint : light_text}
          cursorColor={color}
          aria-invalid={!!error}
          {...input}
          {...handlers}
          style={[styles.input, error ? styles.besideBadge : null, textStyle, { color }]}
        />
        {error ? (
          <View aria-hidden style={styles.badge}>
            <ScalingText variant="header" size={16} color={brand.colors.buttons.remove.title}>
              {'!'}
            </ScalingText>
          </View>
        ) : null}
      </View>
      {/* Always takes its room, so that the form does not jump when a message shows. */}
      <SpokenText
        size={12}
        align="center"
        color={errorColor ?? (dark ? 'white' : brand.colors.error)}
        style={styles.error}
      >
        {error}
      </SpokenText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...brand.styles.field,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: brand.signIn.radius,
  },
  dark: { backgroundColor: clearField.background },
  input: { flex: 1, height: '100%', paddingHorizontal: 20, textAlign: 'center' },
  besideBadge: { paddingHorizontal: 44 },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: brand.colors.buttons.remove.background,
    pointerEvents: 'none',
  },
  error: { marginTop: 4, minHeight: 17, lineHeight: 17 },
});
