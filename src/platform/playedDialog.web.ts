import { showAlert } from './alert';

/** Stands in for another firm's sign-in dialog. True when it is played as a success. */
export const playSignInDialog = (title: string, firm: string): Promise<boolean> =>
  new Promise((resolve) =>
    showAlert(title, `On a phone, ${firm} asks here. Choose how it ends.`, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Fail', onPress: () => resolve(false) },
      { text: 'Continue', onPress: () => resolve(true) },
    ]),
  );
