import { createAnimations } from './animations';
import type { ModuleSpec, TypeNote } from './installed';
import type { Phone } from './phone';

// React Native's native modules. The installed packages tell which there are; here stands what they answer.

/** Each module is made when the app first asks for it. */
export const lazily = <Module>(make: (name: string) => Module): Record<string, Module> =>
  new Proxy<Record<string, Module>>({}, { get: (made, name) => (made[String(name)] ??= make(String(name))) });

const EMPTY: Record<string, unknown> = {
  Boolean: false,
  String: '',
  Number: 0,
  Double: 0,
  Float: 0,
  Int32: 0,
  Array: [],
  GenericObject: {},
};

/** A sane value of the type that a method's spec promises. */
function defaultOf(note: TypeNote | undefined, module: ModuleSpec): unknown {
  const kind = note?.type.replace('TypeAnnotation', '') ?? '';
  if (kind === 'Promise') return Promise.resolve(defaultOf(note?.elementType, module));
  if (kind === 'TypeAlias') return defaultOf(module.aliasMap[note?.name ?? ''], module);
  if (kind !== 'Object') return EMPTY[kind];
  const required = (note?.properties ?? []).filter(({ optional }) => !optional);
  return Object.fromEntries(required.map(({ name, typeAnnotation }) => [name, defaultOf(typeAnnotation, module)]));
}

/** Where the app believes to have come from, so that it names its own files by their hashes. */
const ASSETS = 'http://bundle/index.js';

type Done = (error: null, found?: unknown) => void;

/** What methods answer where such a value will not do: by a function, or always the same. Those with null are missing. */
function answersOf({
  installed,
  assets,
  device,
  views,
  soon,
  after,
  memory: { storage },
}: Phone): Record<string, Record<string, unknown>> {
  const animations = createAnimations(after);
  const { window, density } = device;
  const pixels = {
    width: window.width * density,
    height: window.height * density,
    scale: density,
    fontScale: 1,
    densityDpi: 160 * density,
  };
  return {
    NativeReactNativeFeatureFlagsCxx: installed.flags,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: views.dom,
    // Were this clock to stand still, every list would believe that it is scrolling, and swallow the touches.
    NativePerformanceCxx: { now: () => performance.now() },
    PlatformConstants: { getConstants: { Version: 35, osVersion: '18.0' } },
    DeviceInfo: { getConstants: { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } } },
    SourceCode: { getConstants: { scriptURL: ASSETS } },
    // Without it nothing would be drawn until the window has been measured.
    RNCSafeAreaContext: { getConstants: { initialWindowMetrics: { frame: window, insets: device.insets } } },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    AppState: { getConstants: { initialAppState: 'active' } },
    // What is looked at stands as it will in the end: bars that grow would be caught half way.
    AccessibilityInfo: { isReduceMotionEnabled: (answer: (isOn: boolean) => void) => answer(Boolean(assets)) },
    AccessibilityManager: { getCurrentReduceMotionState: (answer: (isOn: boolean) => void) => answer(Boolean(assets)) },
    // An alert waits for an answer: here it gets its last button.
    DialogManagerAndroid: {
      getConstants: { buttonClicked: 'clicked', buttonPositive: -1 },
      showAlert: (_alert: object, _fail: unknown, answer: (action: string, button: number) => void) =>
        soon(() => answer('clicked', -1)),
    },
    AlertManager: {
      alertWithArgs: ({ buttons }: { buttons: object[] }, answer: (button: number) => void) =>
        soon(() => answer(buttons.length - 1)),
    },
    RNCAsyncStorage: {
      getAllKeys(done: Done) {
        const keys = [...storage.keys()];
        soon(() => done(null, keys));
      },
      multiGet(keys: string[], done: Done) {
        const pairs = keys.map((key) => [key, storage.get(key) ?? null]);
        soon(() => done(null, pairs));
      },
      multiSet(pairs: [string, string][], done: Done) {
        for (const [key, value] of pairs) storage.set(key, value);
        soon(() => done(null));
      },
      multiRemove(keys: string[], done: Done) {
        for (const key of keys) storage.delete(key);
        soon(() => done(null));
      },
    },
  };
}

/** Packages without specs, which live on React Native's interop for old modules. They take any call. */
const OLD_MODULES = /^(RNGC|FB)/;
export const OLD_VIEWS = ['RNGoogleCastButton', 'RCTFBLoginButton', 'RCTFBSendButton', 'RCTFBShareButton'];
const oldModule = new Proxy(
  {},
  { get: (_, name) => (/^[A-Z_]+$/.test(String(name)) ? name : () => Promise.resolve(null)) },
);

export function createNativeModules(phone: Phone) {
  const answers = answersOf(phone);
  return lazily((name) => {
    const module = phone.installed.specs[name];
    // What no package offers is missing, as on a phone.
    if (!module) return OLD_MODULES.test(name) && !phone.lacks?.test(name) ? oldModule : null;
    const ofModule = answers[name] ?? {};
    const methods = module.spec.methods.filter((method) => ofModule[method.name] !== null);
    return Object.fromEntries(
      methods.map(({ name: method, typeAnnotation }) => {
        const { returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
        const answer = ofModule[method];
        if (answer === undefined) return [method, () => defaultOf(returnTypeAnnotation, module)];
        return [method, typeof answer === 'function' ? answer : () => answer];
      }),
    );
  });
}
