import { config } from '@/config/config';
import { hostOf } from '@/lib/addresses';
import { isRecord, parseJson } from '@/lib/records';
import { assertSecure } from '../apiConfig';
import { ReconnectingSocket } from '../ReconnectingSocket';
import { renewAccessToken } from '../refresh';
import { accessTo } from './endpoints';

/** How long a new connection may stay silent. The service then says how often it will be heard. */
const GREETING_MS = 15_000;

/** AppSync takes subscriptions at a host of its own, and under an owner's domain at a path of its own. */
export function liveAddress(uri: string): string {
  const own = uri.replace('.appsync-api.', '.appsync-realtime-api.');
  return (own === uri ? `${uri}/realtime` : own).replace(/^http/, 'ws');
}

/** As a part of the protocol's name, which takes no other characters. */
const toBase64Url = (text: string) => btoa(text).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

function refusesToken(payload: unknown): boolean {
  const errors = isRecord(payload) && Array.isArray(payload.errors) ? payload.errors.filter(isRecord) : [];
  return errors.some(({ errorType, errorCode }) => errorCode === 401 || /Unauthorized/.test(String(errorType)));
}

/**
 * Follows a subscription of the chain's own endpoint, in AppSync's real-time protocol. Calls back with each of its events,
 * and after each reconnection, since one may have been missed. Returns how to end it.
 */
export function subscribe(query: string, variables: object, onEvent: () => void): () => void {
  const address = liveAddress(config.fendraAppSyncDomain);
  const host = hostOf(config.fendraAppSyncDomain);
  let access = { Authorization: '', host };
  let wasFollowing = false;
  let hasRenewed = false;
  let hasEnded = false;
  let patienceMs = GREETING_MS;
  let silence: ReturnType<typeof setTimeout> | undefined;

  // Asked for at each connection, so that its token is a fresh one. It stays out of the address, which others may log.
  async function protocols(): Promise<string[]> {
    assertSecure(address);
    access = { Authorization: (await accessTo(undefined)).authorization, host };
    return ['graphql-ws', `header-${toBase64Url(JSON.stringify(access))}`];
  }

  const socket = new ReconnectingSocket(address, protocols, { maxReconnectionDelay: 30_000 });
  const send = (message: object) => socket.send(JSON.stringify(message));

  function awaitNext(): void {
    clearTimeout(silence);
    silence = setTimeout(() => socket.reconnect(), patienceMs);
  }

  /** Once for each connection that worked: a service that refuses every token would be asked without end. */
  async function onRefusal({ payload }: Record<string, unknown>): Promise<void> {
    if (hasRenewed || !refusesToken(payload)) return;
    hasRenewed = await renewAccessToken(access.Authorization.replace('Bearer ', ''));
    if (hasRenewed && !hasEnded) socket.reconnect();
  }

  const answers: Partial<Record<string, (message: Record<string, unknown>) => void>> = {
    connection_ack({ payload }) {
      if (isRecord(payload) && Number(payload.connectionTimeoutMs) > 0)
        patienceMs = Number(payload.connectionTimeoutMs);
      const data = JSON.stringify({ query, variables });
      send({ id: 'events', type: 'start', payload: { data, extensions: { authorization: access } } });
    },
    start_ack() {
      if (wasFollowing) onEvent();
      wasFollowing = true;
      hasRenewed = false;
    },
    data: onEvent,
    error: onRefusal,
    connection_error: onRefusal,
  };

  socket.onopen = () => {
    patienceMs = GREETING_MS;
    awaitNext();
    send({ type: 'connection_init' });
  };
  socket.onmessage = ({ data }) => {
    const message = parseJson(String(data));
    if (isRecord(message)) answers[String(message.type)]?.(message);
    awaitNext();
  };
  socket.onclose = () => clearTimeout(silence);

  return () => {
    hasEnded = true;
    clearTimeout(silence);
    socket.close();
  };
}
