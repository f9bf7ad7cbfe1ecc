import { showAlert } from './alert';

/** Stands in for another firm's sign-in dialog, which ends as the member chooses. */
export const playSignInDialog = (
  title: string,
  firm: string,
  failure = 'Fail',
): Promise<'cancelled' | 'failed' | 'done'> =>
  new Promise((resolve) =>
    showAlert(title, `On a phone, ${firm} asks here. Choose how it ends.`, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve('cancelled') },
      { text: failure, onPress: () => resolve('failed') },
      { text: 'Continue', onPress: () => resolve('done') },
    ]),
  );
