import { type Modules, type Options, startPhone } from './phone';
import { textOf, type ViewNode } from './views';

export interface FirstFrame {
  /** Native views in it. */
  views: number;
  /** Modules that had run by then. */
  modules: number;
  /** Processor time up to it, from the moment that the phone's engine is made. */
  ms: number;
}

const idle = new Int32Array(new SharedArrayBuffer(4));

/** The system brings a thread's time up to date when the thread rests, and otherwise only every few milliseconds. */
function processorTime(): number {
  Atomics.wait(idle, 0, 0, 0.01);
  const { user, system } = process.threadCpuUsage();
  return (user + system) / 1000;
}

/** The characters of a text are no view of their own. */
const countViews = (nodes: ViewNode[]): number =>
  nodes.reduce((count, { name, children }) => count + (name === 'RCTRawText' ? 0 : 1 + countViews(children)), 0);

/** Starts the app on a copy of the phone's memory, up to the first frame that shows the text. */
export function takeFirstFrame(shows: string, { memory, ...options }: Options): Promise<FirstFrame> {
  let modules: Modules = new Map();
  return new Promise((resolve, reject) => {
    const start = processorTime();
    const timer = setTimeout(() => reject(new Error(`No frame showed "${shows}".`)), 30_000);
    const phone = startPhone({
      ...options,
      memory: { storage: new Map(memory?.storage), secrets: new Map(memory?.secrets) },
      watchModules: (table) => (modules = table),
      onFrame(roots) {
        const ms = processorTime() - start;
        if (!roots.some((root) => textOf(root).includes(shows))) return;
        clearTimeout(timer);
        const haveRun = [...modules.values()].filter(({ isInitialized }) => isInitialized);
        const frame = { views: countViews(roots), modules: haveRun.length, ms };
        setImmediate(() => {
          phone.stop();
          resolve(frame);
        });
      },
    });
  });
}
