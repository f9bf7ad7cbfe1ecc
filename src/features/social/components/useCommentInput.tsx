import { useState } from 'react';
import { CommentInput } from './CommentInput';

/** Sends a comment, reports a failure, and tells whether it worked. */
type SendComment = (text: string) => Promise<boolean>;

/** A screen's comment input and its unsent text. Spread `keyboard` on the `KeyboardWrapper` around the screen. */
export function useCommentInput(sendComment: SendComment | undefined, startsOpen = false, kept = '') {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const [unsent, setUnsent] = useState(kept);
  const close = () => setIsOpen(false);

  async function send(text: string) {
    setUnsent('');
    if (await sendComment?.(text)) return;
    // The member may have begun the next comment meanwhile. Both are kept.
    setUnsent((begun) => (begun ? `${text}\n${begun}` : text));
    close();
  }

  const keyboard = {
    displayKeyboard: isOpen,
    ignoreInsets: true,
    // Every key is followed here, so no text is needed back at a tap outside.
    renderInput: () => <CommentInput startComment={unsent} inputCB={setUnsent} sendTextCB={send} onHide={close} />,
    discardKeyboard: close,
  };
  return { keyboard, unsent, open: () => setIsOpen(true) };
}

/** Asks a screen for its comment input, and says where the text goes. */
export interface KeyboardRequest {
  sendTextCB: SendComment;
}

/** The same for a screen whose parts ask for the input, each for an item of its own. */
export function useRequestedCommentInput() {
  const [request, setRequest] = useState<KeyboardRequest>();
  const { keyboard, unsent, open } = useCommentInput(request?.sendTextCB);

  function onRenderKeyboard(asked: KeyboardRequest) {
    setRequest(asked);
    open();
  }
  return { keyboard, unsentComment: unsent, onRenderKeyboard };
}
