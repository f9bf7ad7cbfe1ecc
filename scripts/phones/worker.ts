import { NOON, shiftDate } from '../../e2e/support/today';
import { type PhoneSystem, readInstalled } from './installed';
import { readBundle } from './phone';
import { createTracer } from './sources';
import { tasks } from './tasks';

// Tries one task after another, as `checkBundles` names them, and answers what went wrong.

const [system, bundle] = process.argv.slice(2) as [PhoneSystem, string];
const trace = createTracer(bundle);
let faults: string[] = [];
const report = (error: unknown) => void faults.push(trace(error));
process.on('uncaughtException', report).on('unhandledRejection', report);

// The demo data lies around the present, and a check must find the same on each day.
shiftDate(Date.parse(NOON) - Date.now());

const app = { script: readBundle(bundle), installed: readInstalled(system), report };

process.on('message', async (name: string) => {
  faults = [];
  await tasks[name]?.(app).catch(report);
  process.send?.(faults);
});
