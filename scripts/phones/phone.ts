import { readFileSync } from 'node:fs';
import { constants, createContext, runInContext, Script } from 'node:vm';
import { type Device, devices } from './devices';
import { createExpo } from './expoModules';
import type { Installed } from './installed';
import { createFonts, type Fonts } from './layout/fonts';
import { createLayout } from './layout/layout';
import { createMember } from './member';
import { createNativeModules, OLD_VIEWS } from './modules';
import { createViews, type ViewNode, type Views } from './views';

// A phone that runs one app: the bundle in a context of its own, around it the native side, and a member's finger.

/** Those of the bundle, by their numbers. */
export type Modules = Map<number, { isInitialized: boolean }>;

/** What outlives the app. With the memory of an earlier phone, a start is a restart. */
export interface Memory {
  storage: Map<string, string>;
  secrets: Map<string, string>;
}

export const readBundle = (filename: string) =>
  new Script(readFileSync(filename, 'utf8').replace('modules = new Map()', 'modules = watchModules(new Map())'), {
    filename,
  });

export interface App {
  script: Script;
  /** The folder with the bundle's fonts and pictures. With it the phone lays out what it draws. */
  assets?: string;
  installed: Installed;
  /** Gets whatever goes wrong, also what the app only logs. */
  report(error: unknown): void;
}

export interface Options extends App {
  /** Where the sandbox listens. Without it, the phone has no connection. */
  port?: number;
  edition: string;
  memory?: Memory;
  /** The old native modules that this phone's build was made without. */
  lacks?: RegExp;
  globals?: object;
  onFrame?(roots: ViewNode[]): void;
  /** Gets the table in which the bundle keeps its modules, before there are any. */
  watchModules?(modules: Modules): Modules;
  /** In place of `fetch`, to see or to change what the service answers. */
  send?(address: string, request: RequestInit): Promise<Response>;
}

export interface Phone extends Pick<Options, 'installed' | 'lacks' | 'assets'> {
  device: Device;
  fonts: Fonts;
  views: Views;
  memory: Memory;
  bundleId: string;
  timeZone: string;
  /** How often the app has asked to be started anew. */
  restarts: number;
  fetch: typeof fetch;
  soon(run: () => void): void;
  after(ms: number, run: () => void): void;
}

/** Node has these and the phone's engine has not. `engine.grit` refuses them in the code. */
const NOT_ON_PHONES = `
  Array.fromAsync Array.prototype.toSorted Object.getPrototypeOf(Int8Array.prototype).toSorted RegExp.escape
  Intl.DateTimeFormat.prototype.formatRange Intl.DisplayNames Intl.DurationFormat Intl.ListFormat Intl.Locale
  Intl.PluralRules Intl.RelativeTimeFormat Intl.Segmenter Intl.supportedValuesOf WebAssembly`;

/** What the host throws comes from outside the context, where React Native would not take it for an error. */
function shareErrors(context: object): void {
  const AppError: ErrorConstructor = runInContext('Error', context);
  const isInstance = AppError[Symbol.hasInstance as never] as (value: unknown) => boolean;
  Object.defineProperty(AppError, Symbol.hasInstance, {
    value(this: unknown, error: unknown) {
      return isInstance.call(this, error) || (this === AppError && error instanceof Error);
    },
  });
}

export function startPhone({
  script,
  report,
  port,
  edition,
  globals,
  onFrame,
  watchModules,
  send = fetch,
  ...build
}: Options) {
  let isOn = true;
  /** Whatever is still to come dies with the phone. */
  const whileOn =
    <Args extends unknown[]>(run: (...args: Args) => void) =>
    (...args: Args) => {
      if (isOn) run(...args);
    };
  const timers: NodeJS.Timeout[] = [];
  /** Left running, it would keep all that the phone holds in memory. */
  const untilOff = (timer: NodeJS.Timeout) => {
    timers.push(timer);
    return Number(timer);
  };
  const soon = (run: () => void) => void setImmediate(whileOn(run));
  let moving = 0;
  const after = (ms: number, run: () => void) => {
    moving += 1;
    const end = () => {
      moving -= 1;
      run();
    };
    untilOff(setTimeout(whileOn(end), ms));
  };
  const device = devices[build.installed.system];
  const fonts = createFonts();
  const layout = build.assets ? createLayout(device, fonts) : undefined;
  const callable = new Map<string, () => { emit(event: string, payload: object): void }>();
  const emit = (event: string, payload: object) => callable.get('RCTDeviceEventEmitter')?.().emit(event, payload);
  const views = createViews({ device, layout, soon, emit, report, onFrame });
  const memory = build.memory ?? { storage: new Map(), secrets: new Map() };
  const phone: Phone = {
    ...build,
    device,
    fonts,
    views,
    memory,
    soon,
    after,
    timeZone: 'Europe/London',
    restarts: 0,
    bundleId: `com.${edition.replace('-', '')}.example`,
    fetch: async (url, request = {}) => {
      if (!port) throw new TypeError('Network request failed');
      const headers = new Headers(request.headers);
      // The sandbox tells editions apart by their hosts.
      headers.set('Origin', `http://${edition}.localhost`);
      const address = String(url).replace(/^http:\/\/([\w-]+\.)?localhost(:\d+)?/, `http://127.0.0.1:${port}`);
      return send(address, { ...request, headers });
    },
  };
  const takesAnything = new Proxy({}, { get: () => () => [] });

  /** What the engine and React Native's C++ give to a bundle. Globals are plain, or each use would go through Node. */
  const context = Object.assign(createContext(constants.DONT_CONTEXTIFY), {
    setTimeout: (run: () => void, delay?: number) => untilOff(setTimeout(whileOn(run), delay)),
    clearTimeout,
    setInterval: (run: () => void, delay?: number) => untilOff(setInterval(whileOn(run), delay)),
    clearInterval,
    requestAnimationFrame: (run: (time: number) => void) =>
      Number(
        setTimeout(
          whileOn(() => run(performance.now())),
          16,
        ),
      ),
    cancelAnimationFrame: clearTimeout,
    // The sandbox's, so that both live on the same day.
    Date,
    TextEncoder,
    TextDecoder,
    atob,
    btoa,
    // Without it React Native brings a Promise of its own.
    HermesInternal: { hasPromise: () => true },
    nativeFabricUIManager: views.fabric,
    nativeModuleProxy: createNativeModules(phone),
    expo: createExpo(phone),
    RN$Bridgeless: true,
    RN$registerCallableModule: callable.set.bind(callable),
    // Gets what the app throws, and what it gives to console.error.
    RN$handleException(error: unknown) {
      report(error);
      return true;
    },
    // An iPhone shows Apple's maps, and so lacks Google's.
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'AIRGoogleMap',
    // Views without specs: Android asks for each, iOS wants them all at once.
    RN$LegacyInterop_UIManager_getConstants: () => Object.fromEntries(OLD_VIEWS.map((name) => [name, {}])),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    // The second engine, for gestures and animations, is told everything and does nothing.
    __workletsModuleProxy: takesAnything,
    __reanimatedModuleProxy: takesAnything,
    watchModules: watchModules ?? ((modules: Modules) => modules),
    ...globals,
  });
  runInContext(NOT_ON_PHONES.replace(/\S+/g, 'delete $&;'), context);
  shareErrors(context);
  script.runInContext(context);
  runInContext('RN$AppRegistry', context).runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, 0);

  const leave = () => emit('appStateDidChange', { app_state: 'background' });
  /** The member leaves the app, and looks at it again elsewhere. */
  const travel = (timeZone: string) => {
    leave();
    phone.timeZone = timeZone;
    emit('appStateDidChange', { app_state: 'active' });
  };
  const stop = () => {
    // The member leaves the app before it ends.
    leave();
    isOn = false;
    for (const timer of timers) clearTimeout(timer);
  };
  return {
    ...createMember(views),
    views,
    device,
    fonts,
    memory,
    isMoving: () => moving > 0,
    restarts: () => phone.restarts,
    travel,
    stop,
  };
}
