import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type * as Phone from './useDialogKeys';

const tabStopsOf = (dialog: HTMLElement) =>
  [...dialog.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, iframe, [tabindex]')].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.offsetParent !== null,
  );

function keepTabInside(dialog: HTMLElement, event: KeyboardEvent) {
  const stops = tabStopsOf(dialog);
  const [edge, otherEdge] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  if (event.target !== edge && event.target !== dialog && event.target !== document.body) return;
  event.preventDefault();
  otherEdge?.focus();
}

export const useDialogKeys: typeof Phone.useDialogKeys = (ref, active, onEscape) => {
  // Read before the first drawing, in which a field of the dialog may take the focus.
  const [opener] = useState(() => document.activeElement);
  const dismiss = useEffectEvent(onEscape);

  // Before the paint, or a key pressed as the dialog appears would go to the screen below.
  useLayoutEffect(() => {
    const dialog: unknown = ref.current;
    if (!active || !(dialog instanceof HTMLElement)) return;
    dialog.tabIndex = -1;
    // The browser's back button closes it too.
    dialog.dataset.layer = 'true';
    dialog.style.outline = 'none';
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    const onKey = (event: KeyboardEvent) => {
      // An alert or a sheet above the dialog has keys of its own.
      if (event.target !== document.body && !dialog.contains(event.target as Node)) return;
      if (event.key === 'Escape') dismiss();
      if (event.key === 'Tab') keepTabInside(dialog, event);
    };
    // Captured, because text fields keep their keys to themselves.
    document.addEventListener('keydown', onKey, true);
    return () => {
      delete dialog.dataset.layer;
      document.removeEventListener('keydown', onKey, true);
    };
  }, [ref, active]);

  useEffect(
    () => () => {
      if (opener instanceof HTMLElement && document.activeElement === document.body) {
        opener.focus({ preventScroll: true });
      }
    },
    [opener],
  );
};
