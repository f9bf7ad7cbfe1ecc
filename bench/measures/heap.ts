/*
 * Compares the heap after 50 visits to a workout's player with the heap after 5, in one page that
 * stays open throughout. Garbage is collected before each reading, so that objects merely awaiting
 * collection don't count as growth.
 */
import type { Page } from '@playwright/test';
import { button, press } from '../../e2e/support/controls';
import type { Reading } from '../measure';
import { ratio } from '../support/compare';
import type { Lab } from '../support/Lab';

/** From the diary to a workout's page and its player, and back. */
async function visitPlayer(page: Page, isFirst: boolean): Promise<void> {
  await button(page, /Full body strength/)
    .first()
    .click();
  await press(page, 'Start workout');
  // The hint about the video mode.
  if (isFirst) await press(page, 'OK');
  await page.getByRole('checkbox').first().waitFor();
  await button(page, 'Back').last().click();
  await press(page, /later/i);
  await page.getByRole('checkbox').first().waitFor({ state: 'detached' });
  await press(page, 'Back');
}

export async function heapGrowth(lab: Lab): Promise<Reading> {
  const { page } = await lab.open('training');
  const devTools = await page.context().newCDPSession(page);
  let visits = 0;

  // The total counts from the page's opening: after a call with 5, a call with 50 makes 45 more
  // visits. The smaller total must therefore be read first.
  async function kilobytesAfter(total: number): Promise<number> {
    for (; visits < total; visits++) await visitPlayer(page, visits === 0);
    await page.waitForTimeout(1000);
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1000;
  }

  const early = await kilobytesAfter(5);
  return ratio(await kilobytesAfter(50), early, 'KB');
}
