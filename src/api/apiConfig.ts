import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { hostOf, isLoopback, schemeOf } from '@/lib/addresses';

export const apiConfig = { api: { baseUrl: config.apiUrl } };

/** Tokens and passwords go out over an encrypted line, or stay on this machine. */
export function assertSecure(url: string): void {
  const isDevelopmentSandbox = __DEV__ && hostOf(url) === hostOf(settings.sandboxUrl);
  if (['https', 'wss'].includes(schemeOf(url)) || isLoopback(url) || isDevelopmentSandbox) return;
  throw new Error(`Refused to talk to ${hostOf(url)} without encryption`);
}
