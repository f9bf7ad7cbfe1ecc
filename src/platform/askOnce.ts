import type { AlertButton } from './alert';

type ShowAlert = (title: string, message: string | undefined, buttons: [AlertButton, ...AlertButton[]]) => void;

/** Within this time, the same alert is the second half of a double tap, or another request that failed with the first. */
const TOGETHER_MS = 1000;

/** The button that changes nothing, if there is one. */
export const harmlessOf = (buttons: readonly AlertButton[]): AlertButton | undefined =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');

/** Shows an alert that is asked for twice at once only once. Whoever came second gets the harmless answer. */
export function askOnce(show: ShowAlert): ShowAlert {
  const open = new Map<string, { since: number; others: AlertButton[] }>();

  return (title, message, buttons) => {
    // The same words with other buttons ask for something else.
    const key = [title, message, ...buttons.map(({ text }) => text)].join('\n');
    const harmless = harmlessOf(buttons);
    const held = open.get(key);
    if (held && harmless && Date.now() - held.since < TOGETHER_MS) {
      held.others.push(harmless);
      return;
    }
    const shown = { since: Date.now(), others: [] as AlertButton[] };
    open.set(key, shown);
    const answering = (button: AlertButton): AlertButton => ({
      ...button,
      onPress() {
        if (open.get(key) === shown) open.delete(key);
        for (const pressed of [button, ...shown.others]) pressed.onPress?.();
      },
    });
    const [first, ...rest] = buttons;
    show(title, message, [answering(first), ...rest.map(answering)]);
  };
}
