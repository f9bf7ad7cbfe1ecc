import { ASSETS } from './bundles';
import { type PhoneSystem, readInstalled } from './installed';
import { loadLayout } from './layout/layout';
import { readBundle } from './phone';
import { createTracer } from './sources';
import { tasks } from './tasks';

// Tries one task after another, as `checkBundles` names them, and answers what went wrong.

const [system, bundle] = process.argv.slice(2) as [PhoneSystem, string];
const trace = createTracer(bundle);
let faults: string[] = [];
const report = (error: unknown) => void faults.push(trace(error));
process.on('uncaughtException', report).on('unhandledRejection', report);

const app = { script: readBundle(bundle), assets: ASSETS, installed: readInstalled(system), report };
const isReady = loadLayout();

process.on('message', async (name: string) => {
  faults = [];
  await isReady;
  await tasks[name]?.(app).catch(report);
  process.send?.(faults);
});
