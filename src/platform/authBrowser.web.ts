/*
 * Plays the phone's sign-in browser in a modal dialog as large as the body, with a React root of
 * its own for PlayedBrowser. The promise settles through finish: as 'returned' when shouldLoad is
 * given the return address, as 'closed' on Escape or cancel.
 */
import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import type * as Phone from './authBrowser';
import { PlayedBrowser } from './PlayedBrowser.web';

/**
 * Browsers keep a dialog smaller than the window by default, which would cut the size set below.
 */
const css = { boxSizing: 'border-box', maxWidth: 'none', maxHeight: 'none', padding: '0', border: '0', outline: '0' };

export const openAuthPage: typeof Phone.openAuthPage = (address, returnAddress) =>
  new Promise((resolve) => {
    const { clientWidth, clientHeight } = document.body;
    const dialog = Object.assign(document.createElement('dialog'), { ariaLabel: 'Browser' });
    Object.assign(dialog.style, css, { width: `${clientWidth}px`, height: `${clientHeight}px` });
    const root = createRoot(dialog);

    const finish = (outcome: Phone.AuthOutcome) => {
      dialog.close();
      dialog.remove();
      // The page may be asking just now, and must not be taken away while it is being answered.
      setTimeout(() => root.unmount());
      resolve(outcome);
    };
    const shouldLoad = (wanted: string) => {
      const isBack = wanted.startsWith(returnAddress);
      if (isBack) finish('returned');
      return !isBack;
    };

    dialog.onkeydown = (event) => {
      event.stopPropagation();
      if (event.key === 'Escape') finish('closed');
    };
    dialog.oncancel = (event) => event.preventDefault();
    root.render(createElement(PlayedBrowser, { address, shouldLoad, onCancel: () => finish('closed') }));
    document.body.append(dialog);
    dialog.showModal();
  });
