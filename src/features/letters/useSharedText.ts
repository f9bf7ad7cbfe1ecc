import { useRef, useState } from 'react';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { showMessage } from '@/store/dialogs';

/**
 * A text that the member may also be editing on another phone, so that a save must not simply take its place. `name`
 * tells what it is written for, under which `leave` keeps what could not be saved once its page has gone.
 */
export function useSharedText(opened: string, name: string) {
  const { typed, leave } = useLeftBehind<string>(name);
  const [text, setText] = useState(typed ?? opened);
  // What is stored unless another phone has changed it. A save that seemed to fail may have arrived.
  const known = useRef([opened]);

  /** The text to store in place of `stored`. Nothing when the member has first to settle what to keep of both. */
  function settle(stored: string): string | undefined {
    const isUntouched = text === opened && known.current.length === 1;
    if (isUntouched) return stored;
    const isKnown = stored === text || known.current.includes(stored);
    known.current.push(isKnown ? text : stored);
    if (isKnown) return text;
    const both = joinTexts([text, stored], '\n\n');
    setText(both);
    leave(both);
    showMessage(strings('letters.changed_title'), strings('letters.changed_text'));
    return undefined;
  }

  return { text, setText, settle, leave: () => leave(text) };
}
