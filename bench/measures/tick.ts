import type { Reading } from '../measure';
import { compareTimes } from '../support/compare';
import { type Lab, slowDown } from '../support/Lab';
import { timeOfPaint, watchForPaint } from '../support/paint';

declare global {
  var releasedAt: number;
}

/** Long enough for the list to have drawn its further rows, and for the store to have been saved. */
const SETTLE_MS = 700;

/** Gives a function that ticks the next set, and tells the time from the finger's release to the painted tick. */
async function ticker(lab: Lab, entry: string) {
  const { page } = await lab.open(entry);
  await page.evaluate(() =>
    addEventListener('pointerup', ({ timeStamp }) => Object.assign(globalThis, { releasedAt: timeStamp }), true),
  );
  await slowDown(page);
  let ticked = 0;

  return async () => {
    const box = page.getByRole('checkbox').nth(ticked++);
    await box.scrollIntoViewIfNeeded();
    await page.waitForTimeout(SETTLE_MS);
    await page.evaluate(watchForPaint, { selector: '[role=checkbox][aria-checked=true]', count: ticked });
    await box.click({ delay: 100 });
    return (await timeOfPaint(page)) - (await page.evaluate(() => globalThis.releasedAt));
  };
}

export const tickGrowth = async (lab: Lab): Promise<Reading> =>
  compareTimes(await ticker(lab, 'player-200-sets'), await ticker(lab, 'player-10-sets'));
