import { endSession } from '@/api/session';
import { clearTokens } from '@/api/tokens';
import { connectApi } from '@/app/connectApi';
import { restoreStore } from '@/store/persistence';
import { login } from '@/store/signIn/signIn';
import { type AppStore, createStore } from '@/store/store';
import { onTestEnd } from './cleanup';

const nothingToSave = async () => {};
let stopSaving = nothingToSave;

async function stopStore(): Promise<void> {
  const saved = stopSaving();
  stopSaving = nothingToSave;
  endSession();
  await saved;
}

/** The real store as a start of the app makes it. Call it again to play a restart: the last one is stopped first. */
export async function startStore(): Promise<AppStore> {
  await stopStore();
  const store = createStore();
  connectApi(store);
  stopSaving = await restoreStore(store);
  onTestEnd(async () => {
    await stopStore();
    await clearTokens();
  });
  return store;
}

export async function signedInStore(email = 'demo@example.com'): Promise<AppStore> {
  const store = await startStore();
  const association = { id: 1, value: 1, title: 'Marvo Björkvik', type: 'pelno' };
  if (!(await store.dispatch(login(email, 'demo-password', association))))
    throw new Error(`${email} could not sign in`);
  return store;
}

/** Waits for something that happens by itself, such as a follow-up request. */
export async function eventually(check: () => unknown, timeoutMs = 4000): Promise<void> {
  for (let waited = 0; ; waited += 20) {
    try {
      await check();
      return;
    } catch (error) {
      if (waited >= timeoutMs) throw error;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }
}
