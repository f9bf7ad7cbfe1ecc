/*
 * Plays the system's settings as an alert whose two buttons resolve the promise, so that both
 * outcomes can be tried.
 */
import { showAlert } from './alert';
import type * as Phone from './appSettings';

export const openAppSettings: typeof Phone.openAppSettings = () =>
  new Promise((resolve) =>
    showAlert('Settings', "On a phone, the system's settings open here. Choose how it ends.", [
      { text: 'Fail', onPress: () => resolve(false) },
      { text: 'Open', onPress: () => resolve(true) },
    ]),
  );
