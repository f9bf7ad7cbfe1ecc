import { config } from '@/config/config';
import { TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import { fetchText } from '../fetchText';
import { refreshOauthToken, refreshOauthTokenIfNeeded } from '../refresh';
import { inSession } from '../session';
import { readShape, type Shape } from '../shape';
import { heldAccessToken } from '../tokens';
import { operationBody } from './operationBody';

/** Without a name, an operation goes to the chain's own endpoint. */
export type ClientName = 'pelno' | 'zezo' | 'lifo' | undefined;

async function bearer(): Promise<string> {
  await refreshOauthTokenIfNeeded();
  const token = heldAccessToken();
  return token ? `Bearer ${token}` : '';
}

function endpointOf(clientName: ClientName): { uri: string; authorize(): Promise<string> } {
  if (isWL(TORVANE)) {
    return { uri: clientName === 'lifo' ? settings.lifoGraphqlUrl : settings.pelnoGraphqlUrl, authorize: bearer };
  }
  if (clientName === 'zezo') return { uri: settings.zezoGraphqlUrl, authorize: () => apiHost().getZezoToken() };
  return { uri: clientName === 'pelno' ? settings.pelnoGraphqlUrl : config.fendraAppSyncDomain, authorize: bearer };
}

/** Where an operation goes, and what lets it in. */
export async function accessTo(clientName: ClientName): Promise<{ uri: string; authorization: string }> {
  const { uri, authorize } = endpointOf(clientName);
  return { uri, authorization: await inSession(authorize()) };
}

/** The refused operation still fails; the ones after it carry a fresh token. */
export function renewAfter(errors: unknown): void {
  for (const { errorType, extensions } of (Array.isArray(errors) ? errors : []).filter(isRecord)) {
    const { code, serviceName } = isRecord(extensions) ? extensions : {};
    if (code === 'UNAUTHORIZED' && String(serviceName).includes('zezo')) void apiHost().getZezoToken(true);
    if (errorType === 'UnauthorizedException') void refreshOauthToken();
  }
}

/** Asks without the GraphQL client, which is too heavy for the app's start. Resolves to nothing after a failure. */
export async function askBriefly<Data>(
  clientName: ClientName,
  query: string,
  shape: Shape<Data>,
  variables?: object,
): Promise<Data | undefined> {
  const send = async () => {
    const { uri, authorization } = await accessTo(clientName);
    const headers = { 'Content-Type': 'application/json', authorization };
    return inSession(fetchText(uri, { method: 'POST', headers, body: operationBody(query, variables) }));
  };
  const reply = await send().catch(() => undefined);
  const body = parseJson(reply?.text ?? '');
  if (!isRecord(body)) return undefined;
  renewAfter(body.errors);
  return readShape(body.data, shape);
}
