import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/**
 * Makes room for the keyboard under a whole page that holds text fields: what it wraps must begin at the window's top. On
 * iOS the scroll view inside does so by itself, if it has `automaticallyAdjustKeyboardInsets`.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
);
