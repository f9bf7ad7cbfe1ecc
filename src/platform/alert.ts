import { Alert } from 'react-native';
import { askOnce } from './askOnce';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertLook {
  accent: string;
  danger: string;
  fontFamily?: string;
}

/** Phones draw their own alerts; a browser takes the edition's look. */
export function setAlertLook(_look: AlertLook): void {}

/** The system's alert. It closes only by one of its buttons, so a caller can count on hearing back. */
export const showAlert = askOnce((title, message, buttons) =>
  Alert.alert(title, message?.trim(), buttons, { cancelable: false }),
);
