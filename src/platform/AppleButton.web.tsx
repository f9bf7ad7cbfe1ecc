/*
 * Draws a lookalike of Apple's sign-in button in the browser, on iOS devices only. The phone's
 * module is imported as a type, so both share their props without its native code being loaded
 * here.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import type * as Phone from './AppleButton';
import { device } from './device';

/**
 * `style` comes last, so a caller's own `borderRadius` would win over `cornerRadius`.
 */
export const AppleButton: typeof Phone.AppleButton = ({ type, cornerRadius, onPress, style }) =>
  device.os === 'ios' ? (
    <Pressable role="button" onPress={onPress} style={[styles.button, { borderRadius: cornerRadius }, style]}>
      <Text style={styles.title}>{type === 'signIn' ? 'Sign in with Apple' : 'Sign up with Apple'}</Text>
    </Pressable>
  ) : null;

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  title: { color: 'white', fontSize: 17, fontWeight: '600' },
});
