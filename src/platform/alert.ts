import { Alert, AppState, Platform } from 'react-native';
import { isInFront } from './appState';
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

const unanswered = new Set<() => void>();
/** How many have been put on the screen. */
let showings = 0;

/** The system's alert. It closes only by one of its buttons, so a caller can count on hearing back. */
export const showAlert = askOnce((title, message, buttons) => {
  const answering = (button: AlertButton): AlertButton => ({
    ...button,
    onPress() {
      unanswered.delete(show);
      // Android drops an open alert for a newer one.
      if (Platform.OS === 'android') [...unanswered].at(-1)?.();
      button.onPress?.();
    },
  });
  const show = () => {
    showings += 1;
    const showing = showings;
    // Android takes an alert away with its activity, as after a change of the font size, and tells of it. It also tells of
    // one that makes way for a newer, and comes back by itself, or has already: two that came at once lie over each other.
    const isNewest = () => showing === showings;
    const onDismiss = () => {
      if (isNewest()) void isInFront().then(() => isNewest() && show());
    };
    Alert.alert(title, message?.trim(), buttons.map(answering), { cancelable: false, onDismiss });
  };
  unanswered.add(show);
  // Android also loses one that comes while the member is in another app.
  if (Platform.OS === 'android' && AppState.currentState === 'background') void isInFront().then(show);
  else show();
});
