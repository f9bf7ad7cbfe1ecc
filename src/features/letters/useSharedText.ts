import { useRef, useState } from 'react';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { showMessage } from '@/store/dialogs';

/** A text that the member may also be editing on another phone, so that a save must not simply take its place. */
export function useSharedText(opened: string) {
  const [text, setText] = useState(opened);
  // What is stored unless another phone has changed it. A save that seemed to fail may have arrived.
  const known = useRef([opened]);

  /** The text to store in place of `stored`. Nothing when the member has first to settle what to keep of both. */
  function settle(stored: string): string | undefined {
    const isUntouched = text === opened && known.current.length === 1;
    if (isUntouched) return stored;
    const isKnown = stored === text || known.current.includes(stored);
    known.current.push(isKnown ? text : stored);
    if (isKnown) return text;
    setText(joinTexts([text, stored], '\n\n'));
    showMessage(strings('letters.changed_title'), strings('letters.changed_text'));
    return undefined;
  }

  return { text, setText, settle };
}
