import { expect } from '@playwright/test';
import type { EditionId } from '@/config/editions';
import { press, tab } from './support/controls';
import { test } from './support/fixtures';

/** Runs in the page: notes each heading that has been in sight and leaves its place. */
const NOTE_MOVES = `{
  const places = new Map();
  window.moves = [];
  const look = () => {
    for (const heading of document.querySelectorAll('h1, h2, h3, h4, [role="heading"]')) {
      const { top, height } = heading.getBoundingClientRect();
      const isHidden = !heading.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      const name = heading.textContent + ', ' + Math.round(height) + ' high';
      if (!height || (top > innerHeight && !places.has(name)) || isHidden || heading.closest('[aria-hidden="true"]')) continue;
      if (Math.abs((places.get(name) ?? top) - top) > 1) moves.push(name + ': ' + places.get(name) + ' > ' + top);
      places.set(name, top);
    }
    requestAnimationFrame(look);
  };
  look();
}`;

/**
 * Runs in the page: lets nothing there give up waiting. After five seconds a start page shows what it has, and on a busy
 * machine the slow answers take longer than that.
 */
const WAIT_ON = `{
  const wait = setTimeout;
  window.setTimeout = (task, delay, ...rest) => wait(task, delay >= 5000 ? 60_000 : delay, ...rest);
}`;

const screens: [EditionId, opens?: string, width?: number][] = [
  ['pelno'],
  ['pelno', 'My profile'],
  ['pelno', 'Challenges'],
  ['fendra'],
  ['fendra', undefined, 320],
  ['fendra', 'My profile'],
  ['fendra', 'My training'],
  ['fendra', 'Activate'],
  ['brekko'],
  ['kovanta'],
  ['marvo'],
  ['sorvik'],
  ['ostavo'],
  ['zenvik', 'Me'],
  ['quillon'],
];

for (const [edition, opens, width = 390] of screens) {
  const where = `${edition}${opens ? ` under "${opens}"` : ''}${width < 390 ? ` at ${width} points` : ''}`;
  test(`no heading moves in ${where} while slow answers come`, async ({ app, page, sandbox }) => {
    await page.setViewportSize({ width, height: 844 });
    // With a day known, but on a busy machine not yet the lists, a start page would neither wait nor remember.
    const days = /diarynotation/;
    await page.route(days, (route) => route.abort());
    await app.open('kit-buttons', { edition });
    // All else is known: for a second, the app has asked for nothing more.
    const asked = async () => (await sandbox.requests('.')).length;
    await expect(async () => {
      const before = await asked();
      await page.waitForTimeout(1000);
      expect(await asked()).toBe(before);
    }).toPass();
    await page.goto('about:blank');
    await page.unroute(days);
    await page.addInitScript(NOTE_MOVES);
    await page.addInitScript(WAIT_ON);
    // After a sign-in nothing is known yet. The next start remembers what was there.
    for (const visit of ['first', 'second']) {
      for (let call = 0; call < 40; call += 1)
        await sandbox.rule({ path: '', delayMs: [20, 160, 60, 200, 110][call % 5] });
      await app.start(edition);
      if (opens === 'My profile') await press(page, opens);
      else if (opens) await tab(page, opens).click();
      await page.waitForLoadState('networkidle');
      expect(await page.evaluate('moves'), `at the ${visit} visit`).toEqual([]);
    }
  });
}
