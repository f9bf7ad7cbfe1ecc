import { config } from '@/config/config';
import { TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { settings } from '@/config/settings';
import { isRecord, parseJson } from '@/lib/records';
import { apiHost } from '../apiHost';
import { fetchText } from '../fetchText';
import { refreshOauthTokenIfNeeded, renewAccessToken } from '../refresh';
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

/** The gamification platform's token comes with the member's record. */
async function renewZezoToken(refused: string): Promise<boolean> {
  const isNewer = (token: string) => token !== '' && token !== refused;
  return isNewer(await apiHost().getZezoToken()) || isNewer(await apiHost().getZezoToken(true));
}

const isZezoRefusal = ({ extensions }: Record<string, unknown>): boolean =>
  isRecord(extensions) && extensions.code === 'UNAUTHORIZED' && String(extensions.serviceName).includes('zezo');

/** Renews a token that was refused. Resolves to whether there is a new one, with which to send the operation once more. */
export function renewAfter(errors: unknown, authorization: string): Promise<boolean> | undefined {
  const records = (Array.isArray(errors) ? errors : []).filter(isRecord);
  if (records.some(isZezoRefusal)) return inSession(renewZezoToken(authorization));
  if (!records.some(({ errorType }) => errorType === 'UnauthorizedException')) return undefined;
  return renewAccessToken(authorization.replace('Bearer ', ''));
}

/** Asks without the GraphQL client, which is too heavy for the app's start. Resolves to nothing after a failure. */
export async function askBriefly<Data>(
  clientName: ClientName,
  query: string,
  shape: Shape<Data>,
  variables?: object,
): Promise<Data | undefined> {
  const send = async (isLastTry = false): Promise<unknown> => {
    const { uri, authorization } = await accessTo(clientName);
    const headers = { 'Content-Type': 'application/json', authorization };
    const { text } = await inSession(
      fetchText(uri, { method: 'POST', headers, body: operationBody(query, variables) }),
    );
    const body = parseJson(text);
    if (!isRecord(body)) return undefined;
    const isRenewed = await renewAfter(body.errors, authorization);
    if (isRenewed && !isLastTry) return send(true);
    // Beside errors, null does not mean that there is nothing.
    const hasFailed = body.errors && Object.values(body.data ?? {}).includes(null);
    return hasFailed ? undefined : body.data;
  };
  return readShape(await send().catch(() => undefined), shape);
}
