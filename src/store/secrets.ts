import { secureStore } from '@/platform/secureStore';
import type { RootState } from './types';
import { completeUser } from './user/state';

/** The slices that hold tokens. Those are kept in the secure store, never with the saved slice. */
type Holders = Pick<RootState, 'brp' | 'home'>;

const KEYS = { zezo: 'ZEZO_TOKEN_KEY', webview: 'WEBVIEW_TOKEN_KEY', brp: 'BRP_TOKEN_KEY' } as const;

type SecretName = keyof typeof KEYS;
type Secrets = Partial<Record<SecretName, string | null>>;

const names = Object.keys(KEYS) as SecretName[];

const secretsOf = ({ brp, home: { user } }: Holders): Secrets => ({
  zezo: user.zezo.token,
  webview: user.preferences.webview_token,
  brp: brp.token,
});

export async function readSecrets(): Promise<Secrets> {
  const values = await Promise.all(names.map((name) => secureStore.get(KEYS[name]).catch(() => null)));
  return Object.fromEntries(names.map((name, index) => [name, values[index]]));
}

/** Writes those that differ from what is `stored` already. */
export async function writeSecrets(state: Holders, { brp, home }: Partial<Holders> = {}): Promise<void> {
  const secrets = secretsOf(state);
  const stored = brp && home && secretsOf({ brp, home });
  await Promise.all(
    names
      .filter((name) => !stored || secrets[name] !== stored[name])
      .map((name) => {
        const value = secrets[name];
        return value ? secureStore.set(KEYS[name], value) : secureStore.remove(KEYS[name]);
      }),
  );
}

export function withSecrets({ brp, home }: Holders, secrets: Secrets): Holders {
  const user = completeUser(home.user);
  const { zezo, preferences } = user;
  return {
    // A token is of no use without its customer, whom a new build forgets.
    brp: { ...brp, token: (brp.userId && secrets.brp) || null },
    home: {
      ...home,
      user: {
        ...user,
        zezo: { ...zezo, token: secrets.zezo ?? '' },
        preferences: { ...preferences, webview_token: secrets.webview ?? undefined },
      },
    },
  };
}

export const withoutSecrets = (state: Holders): Holders => withSecrets(state, {});
