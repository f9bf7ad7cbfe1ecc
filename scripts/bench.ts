/*
 * Takes the measures named on the command line, or the whole list, and compares each value with
 * the measure's limit. Chromium and both builds are made ready first, then one browser serves the
 * measures in turn, each through a Lab of its own. The results go to the console as a table and to
 * a JSON file, together with what is known of the machine. A limit that is missed shows as NO and
 * does not stop the run.
 */
import { writeFileSync } from 'node:fs';
import { availableParallelism, loadavg } from 'node:os';
import { type Browser, chromium } from '@playwright/test';
import type { Measure } from '../bench/measure';
import { measures } from '../bench/measures';
import { buildBoth, Lab } from '../bench/support/Lab';
import { ensureChromium, launchOptions } from './support/chromium';
import { fail } from './support/run';

const RESULTS = 'bench/results.json';

const measureNamed = (name: string) =>
  measures.find((measure) => measure.name === name) ??
  fail(`There is no measure "${name}". Choose from: ${measures.map((measure) => measure.name).join(', ')}.`);

async function resultOf(browser: Browser, { take, ...measure }: Measure) {
  console.log(`Measuring: ${measure.name}`);
  const lab = new Lab(browser);
  // The lab is closed even where a measure throws. The error then goes on to the caller, so no
  // table and no results are written.
  const { value, detail, faults = [] } = await take(lab).finally(() => lab.close());
  // A value equal to the limit still reaches it: 200 of 200 is true, but one fault makes it false.
  return { ...measure, value, detail, faults, reached: value <= measure.limit && faults.length === 0 };
}

function printTable(results: Awaited<ReturnType<typeof resultOf>>[]): void {
  // Only the printed value is rounded. With a limit of 200, a measured 200.4 prints as 200 and
  // still says NO.
  const rows = results.map(({ title, value, unit, limit, reached, detail }) => [
    title,
    `${value.toFixed(unit === 'times' ? 2 : 0)} ${unit}`,
    String(limit),
    reached ? 'yes' : 'NO',
    detail,
  ]);
  const table = [['Measure', 'Measured', 'Limit', 'Reached', 'From'], ...rows];
  const widthOf = (column: number) => Math.max(...table.map((row) => row[column]?.length ?? 0));
  console.log();
  for (const row of table) console.log(row.map((cell, column) => cell.padEnd(widthOf(column))).join('  '));
  for (const { name, faults } of results) for (const fault of faults) console.log(`${name}: ${fault}`);
}

// npm run bench -- [name]...
async function bench(names: string[]) {
  // Names are looked up before the builds, so that a misspelt one does not cost that wait.
  const chosen = names.length ? names.map(measureNamed) : measures;
  ensureChromium();
  buildBoth();

  const browser = await chromium.launch(launchOptions());
  const results = [];
  // One after another, for measures running side by side would slow each other down.
  for (const measure of chosen) results.push(await resultOf(browser, measure));
  const machine = { chromium: browser.version(), cores: availableParallelism(), load: loadavg()[0]?.toFixed(1) };
  await browser.close();

  printTable(results);
  writeFileSync(RESULTS, `${JSON.stringify({ takenAt: new Date(), machine, results }, null, 2)}\n`);
  console.log(`\nLoad ${machine.load} on ${machine.cores} cores; times mean little on a busy machine. See ${RESULTS}.`);
}

void bench(process.argv.slice(2));
