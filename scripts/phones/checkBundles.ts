import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { launchOptions } from '../support/chromium';
import { fail } from '../support/run';
import { bundleOf } from './bundles';
import type { PhoneSystem } from './installed';
import { tasks } from './tasks';

/** No phone lives long enough to gain from what the optimising compilers do. */
const execArgv = [...process.execArgv, '--no-opt', '--no-maglev'];

/** Works through the names in a process of its own, and tells what went wrong. */
async function tryOut(system: PhoneSystem, bundle: string, names: string[]): Promise<string[]> {
  const worker = fork(join(__dirname, 'worker.ts'), [system, bundle], { execArgv });
  const ended = once(worker, 'exit').then(() => [[`The phone itself crashed.`]]);
  const failures: string[] = [];
  for (let name = names.shift(); name; name = names.shift()) {
    worker.send(name);
    const [faults]: string[][] = await Promise.race([once(worker, 'message'), ended]);
    if (faults?.length) failures.push(`✗ ${name}, on ${system}\n${faults.join('\n')}\n`);
    if (!worker.connected) break;
  }
  worker.kill();
  return failures;
}

/** The names of all tasks, or of those that hold one of the words. */
export function tasksWith(words: string[]): string[] {
  const names = Object.keys(tasks);
  for (const word of words) if (!names.some((name) => name.includes(word))) fail(`The tour has no entry "${word}".`);
  return names.filter((name) => !words.length || words.some((word) => name.includes(word)));
}

/** Starts the bundles on played phones, once for each of the tasks. */
export async function checkBundles(chosen: string[]): Promise<void> {
  // One for all workers, which ask it what a browser would lay out otherwise. With its own way to take the signal, a run
  // that is told to end would only close its browser.
  const browser = await chromium.launchServer({ ...launchOptions(), handleSIGTERM: false });
  process.env.PHONES_BROWSER = browser.wsEndpoint();
  const runs = (['android', 'ios'] as const).flatMap((system) => {
    const names = [...chosen];
    // Most of the time a phone waits for something.
    const workers = Math.min(names.length, Math.ceil(availableParallelism() * 0.75));
    return Array.from({ length: workers }, () => tryOut(system, bundleOf(system), names));
  });
  const failures = (await Promise.all(runs)).flat();
  await browser.close();
  if (failures.length) fail(`\n${failures.join('\n')}\n${failures.length} of ${2 * chosen.length} failed.`);
  console.log(`${chosen.length} screens and journeys work on both phones.`);
}
