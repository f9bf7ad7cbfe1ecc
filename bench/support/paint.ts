import type { Page } from '@playwright/test';

declare global {
  var paintedAt: Promise<number>;
}

interface Sight {
  selector: string;
  text?: string;
  /** How many must match. */
  count?: number;
}

/** Runs in the page: `paintedAt` becomes the time at which the first frame with this sight was done. */
export function watchForPaint({ selector, text = '', count = 1 }: Sight): void {
  globalThis.paintedAt = new Promise((resolve, reject) => {
    const observer = new MutationObserver(() => {
      const matches = [...document.querySelectorAll(selector)].filter((node) => node.textContent?.includes(text));
      if (matches.length < count) return;
      observer.disconnect();
      // A message from a frame's callback arrives once that frame is laid out and painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => resolve(performance.now());
      requestAnimationFrame(() => port2.postMessage(null));
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
    setTimeout(() => reject(new Error(`Never saw ${selector} ${text}`)), 60_000);
  });
}

export const timeOfPaint = (page: Page): Promise<number> => page.evaluate(() => globalThis.paintedAt);
