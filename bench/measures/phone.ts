/*
 * Plays a phone's start in a separate Node process and reads its processor time, native views and
 * modules. The app and the empty app are bundled as plain JavaScript for Android, and the worker
 * gets both bundles and the screen to reach. It answers with one message, from which the exported
 * functions pick their figures.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { globSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { buildOnce } from '../../scripts/support/webBuild';
import type { Reading } from '../measure';
import { emptyApp } from '../support/Lab';
import type { PhoneStarts } from '../support/phoneStarts';

/** A phone's engine interprets the code, and gets it compiled: here the first round does that. */
const AS_ON_PHONES = ['--no-opt', '--no-maglev', '--no-sparkplug', '--no-flush-bytecode', '--expose-gc'];

function bundleOf(name: string, env?: Record<string, string>): string {
  const root = `dist/bench/phone-${name}`;
  const flags = '--platform android --no-bytecode --no-minify';
  buildOnce({ root, flags, env: { TOUR_ON_PHONES: '1', ...env } });
  return resolve(globSync(`${root}/_expo/static/js/android/*.js`)[0] ?? '');
}

async function take(screen: 'start' | 'diary'): Promise<PhoneStarts> {
  const bundles = [bundleOf('app'), bundleOf('empty', emptyApp)];
  // The parent's own flags stay, since the worker is a TypeScript file too and may need the same
  // loader.
  const execArgv = [...process.execArgv, ...AS_ON_PHONES];
  const worker = fork(join(__dirname, '../support/phoneStarts.ts'), [screen, ...bundles], { execArgv });
  // Without this, a worker that ends before it answers would leave the race waiting forever. An
  // exit after the message changes nothing, as the race is then settled.
  const ended = once(worker, 'exit').then(() => Promise.reject(new Error('The played phone crashed.')));
  const [starts] = await Promise.race([once(worker, 'message'), ended]);
  return starts;
}

/** Three rows come from the same starts. */
let diary: Promise<PhoneStarts> | undefined;
/**
 * Keeps the promise, not its result, so callers that overlap share one run too.
 */
const diaryStarts = () => (diary ??= take('diary'));

export const phoneStart = async (): Promise<Reading> => (await take('start')).time;
export const phoneDiary = async (): Promise<Reading> => (await diaryStarts()).time;
export const phoneViews = async (): Promise<Reading> => ({ value: (await diaryStarts()).views, detail: '' });
export const phoneModules = async (): Promise<Reading> => ({ value: (await diaryStarts()).modules, detail: '' });
