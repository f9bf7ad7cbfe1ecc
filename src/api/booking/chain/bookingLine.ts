import { isRecord, parseJson } from '@/lib/records';
import { assertSecure } from '../../apiConfig';
import { accessTo } from '../../graphql/endpoints';
import { ReconnectingSocket } from '../../ReconnectingSocket';
import { renewAccessToken } from '../../refresh';

const query = 'subscription BookingsChanged($externalId: Int!) { bookingsChanged(externalId: $externalId) }';

/** What a server closes the line with when it does not take the token. */
const REFUSED = [4401, 4403];

/**
 * Calls back when an own booking has changed, and after each reconnection, since something may have changed meanwhile.
 * It speaks graphql-ws with the chain's own endpoint. Returns how to close it.
 */
export function openBookingLine(externalId: number, onChange: () => void): () => void {
  let authorization = '';
  let wasOpen = false;

  // Asked for at each connection, so that its token is a fresh one.
  async function address(): Promise<string> {
    const access = await accessTo(undefined);
    authorization = access.authorization;
    const uri = access.uri.replace(/^http/, 'ws');
    assertSecure(uri);
    return uri;
  }

  const socket = new ReconnectingSocket(address, 'graphql-transport-ws', { maxReconnectionDelay: 30_000 });
  const send = (message: object) => socket.send(JSON.stringify(message));

  const answers: Partial<Record<string, () => void>> = {
    connection_ack() {
      send({ id: 'bookings', type: 'subscribe', payload: { query, variables: { externalId } } });
      if (wasOpen) onChange();
      wasOpen = true;
    },
    ping: () => send({ type: 'pong' }),
    next: onChange,
  };

  socket.onopen = () => send({ type: 'connection_init', payload: { authorization } });
  socket.onmessage = ({ data }) => {
    const message = parseJson(String(data));
    if (isRecord(message)) answers[String(message.type)]?.();
  };
  socket.onclose = ({ code }) => {
    if (REFUSED.includes(code)) void renewAccessToken(authorization.replace('Bearer ', ''));
  };
  return () => socket.close();
}
