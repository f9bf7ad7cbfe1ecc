import { strings } from '@/i18n/strings';
import { showAlert } from '@/platform/alert';

/** An alert with one button, "ok". */
export const showMessage = (title: string, message?: string, onClose?: () => void): void =>
  showAlert(title, message, [{ text: strings('ok'), onPress: onClose }]);

/** "Failed", with the usual advice to check the connection. */
export const showFailure = (): void => showMessage(strings('failed'), strings('connection_error'));

let connectionErrorIsOpen = false;

/** Many requests fail together when the connection goes, so only one of these is open at a time. */
export function showConnectionError(message: string, onClose?: () => void): void {
  if (connectionErrorIsOpen) return;
  connectionErrorIsOpen = true;
  showMessage(strings('home.errors.title'), message, () => {
    connectionErrorIsOpen = false;
    onClose?.();
  });
}
