/*
 * Draws the main button of a sign-in form and picks its text from the action and the busy state,
 * both of which the screen decides.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';

interface Props {
  action: 'log_in' | 'sign_up' | 'send';
  busy: boolean;
  enabled: boolean;
  onPress: () => void;
}

export function SubmitButton({ action, busy, enabled, onPress }: Props) {
  // The text key is built from the action: 'send' gives start.send_button, or
  // start.send_button_loading while busy. A new action needs both texts.
  return (
    <GradientButton
      size="large"
      text={strings(busy ? `start.${action}_button_loading` : `start.${action}_button`)}
      colorPreset="primary"
      busy={busy}
      disabled={!enabled}
      onPress={onPress}
      style={styles.button}
    />
  );
}

// Shaped like the fields above it.
const styles = StyleSheet.create({ button: { marginTop: 8, borderRadius: brand.signIn.radius } });
