/*
 * Compiles one bundle at the start and then runs a task for each name that arrives as a message.
 * Its faults collect in one list, which is emptied for each name and sent back as the answer, so
 * the sender has to wait for that before it sends another.
 */
import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { type PhoneSystem, readInstalled } from './installed';
import { createTracer } from './sources';
import { tasks } from './tasks';

// Tries one task after another, as `checkBundles` names them, and answers what went wrong.

const [system, bundle] = process.argv.slice(2) as [PhoneSystem, string];
const trace = createTracer(bundle);
let faults: string[] = [];
const report = (error: unknown) => void faults.push(trace(error));
// An error thrown outside the task's own promise would otherwise end the process.
process.on('uncaughtException', report).on('unhandledRejection', report);

const script = new Script(readFileSync(bundle, 'utf8'), { filename: bundle });
const app = { script, installed: readInstalled(system), report };

process.on('message', async (name: string) => {
  faults = [];
  await tasks[name]?.(app).catch(report);
  process.send?.(faults);
});
