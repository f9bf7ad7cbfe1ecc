import { freeze } from '@reduxjs/toolkit';
import { canReadTokens, clearTokens, heldAccessToken } from '@/api/tokens';
import { isRecord, parseJson } from '@/lib/records';
import { isInFront, onAppStateChange } from '@/platform/appState';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { reportError } from '@/platform/reports';
import { runningUpdateLabel } from '@/platform/updates';
import { savedDays } from './calendar/savedDays';
import { savedNews } from './news/savedNews';
import { isOngoing } from './player/items';
import { readSecrets, withoutSecrets, withSecrets, writeSecrets } from './secrets';
import { savedSlices as slices } from './slices/all';
import type { HomeState } from './slices/home';
import { savedHome } from './slices/savedHome';
import { type AppStore, STATE_RESTORED } from './store';
import type { RootState, SavedSlice } from './types';

type SavedName = keyof typeof slices;
const savedSlices: Record<SavedName, SavedSlice> = slices;

// Android cannot read a long value back, so each slice has a key of its own. The sign-in stands with the version.
const ROOT_KEY = 'root';
const keyOf = (name: SavedName) => `${ROOT_KEY}/${name}`;
const ownKeyed = (Object.keys(savedSlices) as SavedName[]).filter((name) => name !== 'auth');

/** Long enough that typed text is written when the member pauses, and not with every letter. */
const PAUSE_MS = 1000;

/** Names the code that saved a slice: an update over the air may give it another form, just as a new build may. */
const version = () => [device.buildNumber, runningUpdateLabel()].filter(Boolean).join('+');

/** A list, record or flag that came back as something else is damaged, and keeps its initial value. So is a list with gaps. */
function fits(saved: unknown, initial: unknown): boolean {
  if (Array.isArray(initial)) return Array.isArray(saved) && !saved.includes(null);
  if (isRecord(initial)) return isRecord(saved);
  return typeof initial !== 'boolean' || typeof saved === 'boolean';
}

/**
 * A reducer freezes whatever is not frozen yet in the slice that it changes. So that the first change need not walk
 * through years of diary, each field is frozen, though what it holds is not: only a developer gains from that.
 */
function restoredSlice(name: SavedName, saved: unknown, initial: object): object {
  const initialFields = new Map(Object.entries(initial));
  const sound = Object.entries(isRecord(saved) ? saved : {})
    .filter(([key, value]) => fits(value, initialFields.get(key)))
    .map(([key, value]) => [key, freeze(value, __DEV__)]);
  return { ...initial, ...Object.fromEntries(sound), ...savedSlices[name].atRest };
}

/** Undefined when there is a text that cannot be read. */
const readText = (key: string) =>
  keyValueStore.get(key).catch((error) => void reportError('Could not read a part of the saved store', error));

interface Restored {
  state: RootState;
  /** The slices as they now stand on the device, for whoever writes the changes. */
  stored: Partial<RootState>;
}

/** Undefined while nobody can tell who is signed in. */
async function readState(initial: RootState): Promise<Restored | undefined> {
  const [text, secrets] = await Promise.all([readText(ROOT_KEY), readSecrets()]);
  const parsed = parseJson(text);
  const root = isRecord(parsed) ? parsed : {};
  // A member whose sign-in cannot be read is still signed in if there are tokens. Without a text, the app is new here.
  if (!isRecord(root.auth) && text !== null) {
    if (!(await canReadTokens())) return undefined;
    root.auth = { isLoggedIn: !!heldAccessToken() };
  }
  const auth = restoredSlice('auth', root.auth, initial.auth) as RootState['auth'];
  const state = { ...initial, auth };
  const stored: Partial<RootState> = {};

  const isSameCode = root.version === version();
  const texts = await Promise.all(ownKeyed.map((name) => readText(keyOf(name))));
  for (const [index, name] of ownKeyed.entries()) {
    // Earlier, the root held every slice.
    const saved = parseJson(texts[index]) ?? root[name];
    const usable = isSameCode ? saved : isRecord(saved) && savedSlices[name].outlives?.(saved);
    const slice = restoredSlice(name, usable, initial[name]);
    Object.assign(state, { [name]: slice });
    if (isSameCode && texts[index]) Object.assign(stored, { [name]: slice });
  }
  if (isSameCode && !('home' in root)) stored.auth = auth;

  const { brp, home } = withSecrets(state, auth.isLoggedIn ? secrets : {});
  return {
    state: { ...state, brp, home },
    stored: { ...stored, ...(stored.brp && { brp }), ...(stored.home && { home }) },
  };
}

/** Their addresses may hold the key of the member's web pages. The button that pays asks for them anew. */
const PAYMENT_PAGES = ['payment_url', 'payment_link'];

function textOf(slice: object): string {
  const text = JSON.stringify(slice);
  // Looking at each key takes a phone several times as long.
  if (!PAYMENT_PAGES.some((name) => text.includes(`"${name}"`))) return text;
  return JSON.stringify(slice, (key, value) => (PAYMENT_PAGES.includes(key) ? undefined : value));
}

/** In characters. Android can read back some two million. */
const LONGEST_HOME = 1_500_000;

/** The rest of the slice can be loaded again, and would take a workout in progress along. */
function shortestHome(home: HomeState): object {
  const ongoing = Object.entries(home.activeWorkouts).filter(([, active]) => isOngoing(active));
  const kept = savedSlices.home.outlives?.({ ...home, activeWorkouts: Object.fromEntries(ongoing) });
  return { ...kept, user: home.user };
}

function savedForm(state: RootState, name: SavedName): object {
  if (name === 'home') return savedHome(withoutSecrets(state).home);
  if (name === 'training') return savedDays(state.training);
  if (name === 'news') return savedNews(state.news);
  return name === 'brp' ? withoutSecrets(state).brp : state[name];
}

function savedText(state: RootState, name: SavedName): string {
  const text = textOf(savedForm(state, name));
  const isTooLong = name === 'home' && text.length > LONGEST_HOME;
  return isTooLong ? textOf(shortestHome(withoutSecrets(state).home)) : text;
}

/** Writes what has changed. The root comes last: until then, one that held every slice is still whole. */
async function writeState(state: RootState, stored: Partial<RootState>): Promise<void> {
  const changed = ownKeyed.filter((name) => state[name] !== stored[name]);
  await Promise.all([
    ...changed.map((name) => keyValueStore.set(keyOf(name), savedText(state, name))),
    writeSecrets(state, stored),
  ]);
  if (state.auth === stored.auth) return;
  await keyValueStore.set(ROOT_KEY, JSON.stringify({ auth: state.auth, version: version() }));
}

let saveNow = async () => {};

/** For whoever is about to end the app's run. */
export const storeIsSaved = (): Promise<void> => saveNow();

/**
 * Saves once the member pauses; at once when the sign-in changes or the app leaves the screen. What the device holds but
 * can't read, when `onDevice` is undefined, stays until someone signs in.
 */
function keepSaved(store: AppStore, onDevice?: Partial<RootState>): () => Promise<void> {
  let stored = onDevice;
  let lastWrite = Promise.resolve();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let seen = store.getState();

  function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    if (!stored && !state.auth.isLoggedIn) return lastWrite;
    // In turn, so that an older state never lands on a newer one. What failed is written again with the next change.
    lastWrite = lastWrite
      .then(() => writeState(state, stored ?? {}))
      .then(
        () => {
          stored = state;
        },
        (error) => reportError('Could not save the store', error),
      );
    return lastWrite;
  }

  function saveSoon() {
    clearTimeout(timer);
    timer = setTimeout(save, PAUSE_MS);
  }

  const stopWatchingStore = store.subscribe(() => {
    const before = seen;
    seen = store.getState();
    if (seen.auth !== before.auth) queueMicrotask(save);
    else if (ownKeyed.some((name) => seen[name] !== before[name])) saveSoon();
  });
  const stopWatchingApp = onAppStateChange((state) => state !== 'active' && timer && save());
  saveNow = save;

  return () => {
    stopWatchingStore();
    stopWatchingApp();
    return timer ? save() : lastWrite;
  };
}

/** Brings back what can be read of the saved store, and keeps it saved until the returned function is called. */
export async function restoreStore(store: AppStore): Promise<() => Promise<void>> {
  let onDevice: Partial<RootState> | undefined = {};
  try {
    const read = () => readState(store.getState());
    const first = await read();
    // Without its keys, a saved member would be written back without them.
    const restored = first && (await canReadTokens()) ? first : await isInFront().then(read);
    onDevice = restored?.stored;
    if (!restored) return keepSaved(store);
    const { state } = restored;
    store.dispatch(STATE_RESTORED(freeze(state, __DEV__)));
    // The keychain outlives an uninstall, so it may hold the tokens of someone who is not signed in.
    if (!state.auth.isLoggedIn) await Promise.all([clearTokens(), writeSecrets(withoutSecrets(state))]);
  } catch (error) {
    reportError('Could not restore the store', error);
  }
  return keepSaved(store, onDevice);
}
