/*
 * Counts storage writes while a text is typed into a chat and into the product search, and adds
 * them up.
 */
import type { Reading } from '../measure';
import type { Lab } from '../support/Lab';
import { watchWrites } from '../support/writes';

/** Longer than the pause after which the store is saved. */
const SETTLE_MS = 2000;

async function writesIn(lab: Lab, entry: string): Promise<number> {
  const { page } = await lab.open(entry);
  await page.waitForTimeout(SETTLE_MS);
  // Counting starts after the saves that opening the screen causes. The wait after typing lets a
  // postponed save still be counted.
  await page.evaluate(watchWrites);
  await page.getByRole('textbox').last().pressSequentially('Run at the lake', { delay: 100 });
  await page.waitForTimeout(SETTLE_MS);
  return page.evaluate(() => globalThis.writes);
}

export async function typingWrites(lab: Lab): Promise<Reading> {
  const [message, search] = [await writesIn(lab, 'chat'), await writesIn(lab, 'search-products')];
  return { value: message + search, detail: `${message} in a message, ${search} in a search` };
}
