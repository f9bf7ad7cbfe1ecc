/*
 * Counts what a running rest timer costs beyond its own button: storage writes, and redraws of
 * elements outside it. The redraw watcher is installed before the page loads, the write watcher
 * just before the count.
 */
import { button } from '../../e2e/support/controls';
import type { Reading } from '../measure';
import type { Lab } from '../support/Lab';
import { watchRedraws } from '../support/redraws';
import { watchWrites } from '../support/writes';

/**
 * The awaited label shows between 0:54 and 0:20, so ten seconds of watching end before the rest
 * does.
 */
const SECONDS = 10;

/** Runs in the page. */
async function watch(timer: Element, seconds: number) {
  redrawn.length = 0;
  await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
  const inside = redrawn.filter((element) => element && timer.contains(element)).length;
  // A redraw without an element counts as outside.
  return { writes: globalThis.writes, inside, outside: redrawn.length - inside };
}

export async function countdownEvents(lab: Lab): Promise<Reading> {
  const { page } = await lab.open('player-rest', (page) => page.addInitScript(watchRedraws));
  // By then the screen has finished opening.
  await button(page, /^Rest, 0:(5[0-4]|[2-4]\d), Stop timer$/).waitFor();
  await page.evaluate(watchWrites);
  const { writes, inside, outside } = await button(page, /Stop timer$/).evaluate(watch, SECONDS);
  return {
    value: writes + outside,
    detail: `in ${SECONDS} s: ${writes} writes, ${outside} redraws outside, ${inside} inside`,
    faults: inside ? [] : ['the timer itself was never seen to redraw'],
  };
}
