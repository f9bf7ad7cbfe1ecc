import type { Page } from '@playwright/test';

declare global {
  var paintedAt: Promise<number>;
}

interface Sight {
  selector: string;
  /** How many must match. */
  count: number;
}

/** Runs in the page: `paintedAt` becomes the time at which the first frame with this sight was done. */
export function watchForPaint({ selector, count }: Sight): void {
  globalThis.paintedAt = new Promise((resolve, reject) => {
    const observer = new MutationObserver(() => {
      if (document.querySelectorAll(selector).length < count) return;
      observer.disconnect();
      // A message from a frame's callback arrives once that frame is laid out and painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => resolve(performance.now());
      requestAnimationFrame(() => port2.postMessage(null));
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
    setTimeout(() => reject(new Error(`Never saw ${selector}`)), 60_000);
  });
}

/**
 * Runs in the page: `paintedAt` becomes the browser's own time for the frame that put the text on the screen.
 * A page that is still loading would keep a message waiting until well after that frame.
 */
export function watchForText(text: string): void {
  globalThis.paintedAt = new Promise((resolve, reject) => {
    new PerformanceObserver((list) => resolve(list.getEntries()[0]?.startTime ?? Number.NaN)).observe({
      type: 'element',
    });
    const observer = new MutationObserver(() => {
      const found = document.evaluate(`//*[@id="root"]//*[text()="${text}"]`, document).iterateNext();
      if (!(found instanceof Element)) return;
      observer.disconnect();
      found.setAttribute('elementtiming', text);
    });
    observer.observe(document, { subtree: true, childList: true });
    setTimeout(() => reject(new Error(`Never saw ${text}`)), 60_000);
  });
}

export const timeOfPaint = (page: Page): Promise<number> => page.evaluate(() => globalThis.paintedAt);
