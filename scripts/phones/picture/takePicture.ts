/*
 * Visits an entry on a phone, loads the page painted from its views into a browser and stores a
 * screenshot. Routes answer for the bundle's files and for localhost; they must stand before the
 * content is set, as the content asks for both at once.
 */
import type { Browser } from '@playwright/test';
import type { App } from '../phone';
import { type Entry, visit } from '../visit';
import { serveBundle } from './bundleFiles';
import { pageOf } from './page';

/** Saves a picture of what a played phone shows of an entry. */
export const takePicture = (browser: Browser, app: App, entry: Entry, path: string): Promise<void> =>
  visit(app, entry, async ({ views, device, fonts, port }) => {
    const { window, density } = device;
    // The page is zoomed by the density, so the viewport grows with it: 400 wide at 2.5 gives 1000
    // pixels.
    const [width, height] = [Math.round(window.width * density), Math.round(window.height * density)];
    const page = await browser.newPage({ viewport: { width, height } });
    await serveBundle(page);
    // The app believes that the sandbox listens where its settings say.
    await page.route(/^http:\/\/([\w-]+\.)?localhost/, async (route) => {
      const answer = await fetch(
        route
          .request()
          .url()
          .replace(/^http:\/\/([\w-]+\.)?localhost(:\d+)?/, `http://127.0.0.1:${port}`),
      );
      const body = Buffer.from(await answer.arrayBuffer());
      return route.fulfill({ contentType: answer.headers.get('content-type') ?? undefined, body });
    });
    await page.setContent(pageOf(views, device, fonts), { waitUntil: 'load' });
    // Until the fonts are there, text could be drawn in a fallback font.
    await page.evaluate('document.fonts.ready');
    await page.screenshot({ path });
    await page.close();
  });
