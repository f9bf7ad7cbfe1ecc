import { freeze } from '@reduxjs/toolkit';
import { clearTokens } from '@/api/tokens';
import { isRecord, parseJson } from '@/lib/records';
import { onAppStateChange } from '@/platform/appState';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { reportError } from '@/platform/reports';
import { readSecrets, withoutSecrets, withSecrets, writeSecrets } from './home/user/secrets';
import { savedSlices } from './slices';
import { type AppStore, STATE_RESTORED } from './store';
import type { RootState } from './types';

const KEY = 'root';
const SAVE_DELAY_MS = 100;

const savedNames = () => Object.keys(savedSlices) as (keyof RootState)[];

/** A list, record or flag that came back as something else is damaged, and keeps its initial value. */
function fits(saved: unknown, initial: unknown): boolean {
  if (Array.isArray(initial)) return Array.isArray(saved);
  if (isRecord(initial)) return isRecord(saved);
  return typeof initial !== 'boolean' || typeof saved === 'boolean';
}

function restoredSlice(saved: unknown, initial: object, busy: object | undefined): object {
  const initialFields = new Map(Object.entries(initial));
  const sound = Object.entries(isRecord(saved) ? saved : {}).filter(([key, value]) =>
    fits(value, initialFields.get(key)),
  );
  return { ...initial, ...Object.fromEntries(sound), ...busy };
}

async function readState(initial: RootState): Promise<RootState> {
  const [text, secrets] = await Promise.all([keyValueStore.get(KEY), readSecrets()]);
  const parsed = parseJson(text);
  const saved = isRecord(parsed) ? parsed : {};
  // Another build may have given the other slices another form.
  const names = saved.version === device.buildNumber ? savedNames() : (['auth'] as const);
  const slices = names.map((name) => [name, restoredSlice(saved[name], initial[name], savedSlices[name])]);
  const state: RootState = { ...initial, ...Object.fromEntries(slices) };
  const user = withSecrets(state.home.user, state.auth.isLoggedIn ? secrets : {});
  return { ...state, home: { ...state.home, user } };
}

async function writeState(state: RootState, previous: RootState | undefined): Promise<void> {
  const slices = Object.fromEntries(savedNames().map((name) => [name, state[name]]));
  const home = { ...state.home, user: withoutSecrets(state.home.user) };
  await Promise.all([
    keyValueStore.set(KEY, JSON.stringify({ ...slices, home, version: device.buildNumber })),
    state.home.user !== previous?.home.user && writeSecrets(state.home.user),
  ]);
}

/** Saves shortly after a change; at once when the sign-in changes or the app leaves the screen. */
function keepSaved(store: AppStore): () => void {
  let written: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let seen = store.getState();

  function save() {
    clearTimeout(timer);
    timer = undefined;
    const previous = written;
    written = store.getState();
    writeState(written, previous).catch((error) => reportError('Could not save the store', error));
  }

  const stopWatchingStore = store.subscribe(() => {
    const before = seen;
    seen = store.getState();
    if (seen.auth !== before.auth) queueMicrotask(save);
    else if (savedNames().some((name) => seen[name] !== before[name])) timer ??= setTimeout(save, SAVE_DELAY_MS);
  });
  const stopWatchingApp = onAppStateChange((state) => state !== 'active' && timer && save());

  return () => {
    stopWatchingStore();
    stopWatchingApp();
    if (timer) save();
  };
}

/** Brings back what can be read of the saved store, and keeps it saved until the returned function is called. */
export async function restoreStore(store: AppStore): Promise<() => void> {
  try {
    const state = await readState(store.getState());
    // The reducers freeze a slice when they first change it. Only a developer gains from its being done sooner.
    store.dispatch(STATE_RESTORED(freeze(state, __DEV__)));
    // The keychain outlives an uninstall, so it may hold the tokens of someone who is not signed in.
    if (!state.auth.isLoggedIn) await Promise.all([clearTokens(), writeSecrets(withoutSecrets(state.home.user))]);
  } catch (error) {
    reportError('Could not restore the store', error);
  }
  return keepSaved(store);
}
