import { setTimeout as wait } from 'node:timers/promises';
import type { EditionTable } from '@/config/editions';
import { startSandbox } from '../../sandbox/server';
import { takeFirstFrame } from './firstFrame';
import { createLine } from './oddReplies';
import { type App, startPhone } from './phone';

// A start may not grow unnoticed: the first frame that a returning member sees draws what is in sight, and no more.

interface Limits {
  /** A text in that frame. */
  shows: string;
  views: number;
  modules: number;
}

const training = { shows: 'Evening stretch', views: 185, modules: 840 };
const news = 'The new strength floor is open';

const firstScreens: EditionTable<Limits> = {
  pelno: { ...training, views: 180 },
  marvo: { shows: news, views: 160, modules: 805 },
  fendra: { shows: news, views: 200, modules: 895 },
  sorvik: { shows: news, views: 160, modules: 805 },
  kelstad: { shows: news, views: 190, modules: 895 },
  brekko: { shows: news, views: 190, modules: 820 },
  vollaro: training,
  torvane: training,
  morvanta: training,
  ostavo: { shows: news, views: 155, modules: 805 },
  telmark: training,
  'telmark-global': training,
  zenvik: training,
  yolmi: training,
  olvika: training,
  kovanta: training,
  quillon: { shows: 'Journal', views: 230, modules: 840 },
};

/** A screen that asks for nothing, and has not changed for so long, has all that it will. */
const STILL_MS = 1000;

async function checkFirstFrame(app: App, edition: string, { shows, ...limits }: Limits): Promise<void> {
  const { port, close } = await startSandbox();
  const signIn = startPhone({ ...app, port, edition, globals: { tourEntry: 'kit-buttons' } });
  await signIn.see('Sizes and states');
  signIn.stop();
  let changedAt = 0;
  const onFrame = () => {
    changedAt = performance.now();
  };
  const { send, isQuiet } = createLine(() => false);
  const visit = startPhone({ ...app, port, edition, memory: signIn.memory, onFrame, send });
  await visit.see(shows);
  while (!isQuiet() || performance.now() < changedAt + STILL_MS) await wait(100);
  visit.stop();
  // What is saved on leaving.
  await wait(100);
  close();

  const { views, modules } = await takeFirstFrame(shows, { ...app, edition, memory: visit.memory });
  if (views > limits.views || modules > limits.modules)
    throw new Error(`Its first frame has ${views} views and runs ${modules} modules: see docs/speed.md`);
}

export const firstFrameTasks = Object.fromEntries(
  Object.entries(firstScreens).map(([edition, limits]) => [
    `the first screen of ${edition}`,
    (app: App) => checkFirstFrame(app, edition, limits),
  ]),
);
