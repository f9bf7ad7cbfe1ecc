import * as Apple from 'expo-apple-authentication';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { device } from './device';

export interface AppleButtonProps {
  type: 'signIn' | 'signUp';
  cornerRadius: number;
  onPress: () => void;
  /** Must give it a width and a height. */
  style: StyleProp<ViewStyle>;
}

/** Apple's own black button. Draws nothing on a device without Sign in with Apple. */
export function AppleButton({ type, ...props }: AppleButtonProps) {
  // Nearly every iPhone has it, so the button is there from the first drawing and the form does not jump.
  const [available, setAvailable] = useState(device.os === 'ios');
  useEffect(() => {
    if (device.os === 'ios') Apple.isAvailableAsync().then(setAvailable, () => setAvailable(false));
  }, []);

  if (!available) return null;
  const { SIGN_IN, SIGN_UP } = Apple.AppleAuthenticationButtonType;
  return (
    <Apple.AppleAuthenticationButton
      buttonType={type === 'signIn' ? SIGN_IN : SIGN_UP}
      buttonStyle={Apple.AppleAuthenticationButtonStyle.BLACK}
      {...props}
    />
  );
}
