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

const app = { script: readBundle(bundle), installed: readInstalled(system), report };

process.on('message', async (name: string) => {
  faults = [];
  await tasks[name]?.(app).catch(report);
  process.send?.(faults);
});
