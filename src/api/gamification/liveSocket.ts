import { gql, type TypedDocumentNode } from '@apollo/client';
import ReconnectingWebSocket from 'partysocket/ws';
import { settings } from '@/config/settings';
import { assertSecure } from '../apiConfig';
import { encode } from '../encoding';
import { initApollo } from '../graphql/apollo';

// This module brings the GraphQL client with it: import it only from lazily loaded code.

// The library hands on a message as one of these after `onmessage`, and React Native has none.
if (!('MessageEvent' in globalThis)) Object.assign(globalThis, { MessageEvent: Event });

const GET_SOCKET_TICKET: TypedDocumentNode<{ websocketTicket: { websocketTicket: string } | null }> = gql`
  query WebsocketTicket { websocketTicket { websocketTicket } }
`;

/** What lets a member into the live socket. Nothing after a failure. */
export async function getSocketTicket(): Promise<string | undefined> {
  const reply = await initApollo()
    .query({ query: GET_SOCKET_TICKET, context: { clientName: 'zezo' }, fetchPolicy: 'network-only' })
    .catch(() => undefined);
  return reply?.data?.websocketTicket?.websocketTicket;
}

/** Opens the live socket, which connects again by itself when it breaks. Returns how to close it. */
export function openLiveSocket(ticket: string, onMessage: (message: string) => void): () => void {
  const address = `${settings.zezoSocketUrl}/websocket?ticket=${encode(ticket)}`;
  assertSecure(address);
  const socket = new ReconnectingWebSocket(address, [], { connectionTimeout: 1000, maxRetries: 10 });
  socket.onmessage = ({ data }) => onMessage(String(data));
  return () => socket.close();
}
