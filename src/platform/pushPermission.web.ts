/*
 * Plays the system's permission question with an alert in the browser, and keeps the answer in
 * memory for the other functions.
 */
import { showAlert } from './alert';
import type * as Phone from './pushPermission';

/**
 * Undefined until the member answers: the reminder then says off, but can ask. After a refusal it
 * can't.
 */
let allowed: boolean | undefined;

export const hasPushPermission: typeof Phone.hasPushPermission = async () => allowed === true;

export const pushReminder: typeof Phone.pushReminder = async () => ({ isOff: !allowed, canAsk: allowed === undefined });

export const requestPushPermission: typeof Phone.requestPushPermission = async () => {
  allowed = await new Promise((resolve) =>
    showAlert('Notifications', 'On a phone, the system asks here. Choose how it ends.', [
      { text: "Don't allow", style: 'cancel', onPress: () => resolve(false) },
      { text: 'Allow', onPress: () => resolve(true) },
    ]),
  );
};
