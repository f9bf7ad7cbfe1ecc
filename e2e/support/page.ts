import type { Page } from '@playwright/test';

/** Runs in the page: a missing text is a fault even if it shows only for a moment, or only to a screen reader. */
const REPORT_MISSING_TEXTS = `new MutationObserver((changes) => {
  for (const { target, addedNodes, attributeName, type } of changes) {
    const texts = type === 'childList' ? [...addedNodes].map((node) => node.outerHTML ?? node.textContent)
      : [attributeName ? target.getAttribute(attributeName) : target.textContent];
    const missing = texts.join(' ').match(/\\[missing [^\\]]*\\]/);
    if (missing) console.error('Missing translation: ' + missing[0]);
  }
}).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: ['aria-label', 'placeholder'] })`;

/** Gathers what no page may ever do. The app reports a navigation that nobody handled as a console error. */
export async function watchForFaults(page: Page): Promise<string[]> {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(`Page error: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    // The browser's own line about a failed request: tests provoke those.
    const isNetworkError = /^(Failed to load resource|WebSocket connection to)/.test(message.text());
    if (message.type() === 'error' && !isNetworkError) faults.push(`Console error: ${message.text()}`);
  });
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    if (response.status() === 501) faults.push(`The sandbox has no ${response.request().method()} ${pathname}`);
  });
  await page.addInitScript(REPORT_MISSING_TEXTS);
  return faults;
}

/** Keeps the page's next request to an address, or more, waiting until the test calls the function that it gets. */
export async function holdBack(page: Page, address: RegExp, times = 1): Promise<() => void> {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route(address, (route) => promise.then(() => route.continue()), { times });
  return resolve;
}

/** Gives the page other words in the replies from an address, as from a service that is still at work. */
export const reword = (page: Page, address: RegExp, from: string, to: string) =>
  page.route(address, async (route) => {
    const url = route
      .request()
      .url()
      .replace(/\w+\.localhost/, '127.0.0.1');
    const response = await route.fetch({ url });
    await route.fulfill({ response, body: (await response.text()).replaceAll(from, to) });
  });

export const addressOf = (port: number, edition: string) => `http://${edition}.localhost:${port}/`;

/** `text` enlarges all texts, as a phone's setting does. */
export async function openTourEntry(page: Page, port: number, name: string, edition: string, os = 'android', text = 1) {
  await page.goto(`${addressOf(port, edition)}?${new URLSearchParams({ screen: name, os, text: `${text}` })}`);
  const outcome = await page.locator('html[data-tour]').getAttribute('data-tour', { timeout: 30_000 });
  if (outcome !== 'ready') throw new Error(`The tour could not open "${name}"; the console tells why`);
}
