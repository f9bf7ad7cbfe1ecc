import { isGone } from '@/api/ResponseError';
import { inSession, onSessionEnd } from '@/api/session';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { showAlert } from '@/platform/alert';

/** An alert with one button, "ok". */
export const showMessage = (title: string, message?: string, onClose?: () => void): void =>
  showAlert(title, message, [{ text: strings('ok'), onPress: onClose }]);

interface Answers {
  /** The button that goes ahead: "yes" unless given, but better the name of what it does. */
  yes?: string;
  /** "Cancel" unless given. */
  no?: string;
  /** Draws the first in red. */
  destructive?: boolean;
  /** Neither answer is a way out, so that Escape gives none. */
  mustChoose?: boolean;
}

/** Asks a question, and resolves to the answer. If the member signs out first, it never ends, like all their work. */
export const confirm = (
  title: string,
  message?: string,
  { yes, no, destructive, mustChoose }: Answers = {},
): Promise<boolean> =>
  inSession(
    new Promise((resolve) =>
      showAlert(title, message, [
        { text: no ?? strings('cancel'), style: mustChoose ? 'default' : 'cancel', onPress: () => resolve(false) },
        {
          text: yes ?? strings('yes'),
          style: destructive ? 'destructive' : 'default',
          onPress: () => resolve(true),
        },
      ]),
    ),
  );

/** The reason for a failure, in place of the usual `text`. What is gone is no matter of the connection. */
export const reasonOf = (failure: Error | undefined, text = strings('connection_error')): string =>
  failure && isGone(failure) ? strings('errors.14') : text;

/** "Failed", with the usual advice to check the connection. */
export const showFailure = (failure?: Error): void => showMessage(strings('failed'), reasonOf(failure));

const connectionErrors = new Set<string>();

/** Many requests fail together when the connection goes, so only one of these with the same text is open at a time. */
export function showConnectionError(message: string): void {
  if (connectionErrors.has(message)) return;
  connectionErrors.add(message);
  showMessage(strings('home.errors.title'), message, () => connectionErrors.delete(message));
}

const openRetries = new Map<string, Promise<boolean>>();
onSessionEnd(() => openRetries.clear());

/**
 * Tells of a failure, and ends with whether the member chose "retry". What fails with the same words while that waits for
 * an answer gets the same one.
 */
export function wantsRetry(message: string, title = strings('failed')): Promise<boolean> {
  const key = `${title}\n${message}`;
  const open = openRetries.get(key);
  if (open) return open;
  const asked = confirm(title, message, { yes: strings('retry') }).finally(() => openRetries.delete(key));
  openRetries.set(key, asked);
  return asked;
}

/** How a save or load tells of its failure. One that can offer "retry" resolves to whether the member chose it. */
export type Tell = (failure: Error, offersRetry?: boolean) => unknown;

interface Teller extends Tell {
  (): void;
}

/** What a save or load does to `tell` of its failure: this text under a title. */
export const tellFailed =
  (message: TextKey, title: TextKey = 'failed'): Teller =>
  (failure?: Error, offersRetry?: boolean) =>
    offersRetry
      ? wantsRetry(strings(message), strings(title))
      : showMessage(strings(title), reasonOf(failure, strings(message)));

/** The same for what fails in numbers when the connection goes. */
export const tellDisconnected =
  (message: TextKey): Teller =>
  (failure?: Error, offersRetry?: boolean) =>
    offersRetry
      ? wantsRetry(strings(message), strings('home.errors.title'))
      : showConnectionError(reasonOf(failure, strings(message)));
