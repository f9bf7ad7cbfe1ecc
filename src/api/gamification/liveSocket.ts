import { settings } from '@/config/settings';
import { assertSecure } from '../apiConfig';
import { encode } from '../encoding';
import { askBriefly } from '../graphql/endpoints';
import { ReconnectingSocket } from '../ReconnectingSocket';
import type { Shape } from '../shape';

const TICKET = 'query WebsocketTicket { websocketTicket { websocketTicket } }';

const ticketShape: Shape<{ websocketTicket: { websocketTicket: string } }> = {
  websocketTicket: { websocketTicket: 'text' },
};

/** What lets a member into the live socket. Nothing after a failure. */
export const getSocketTicket = async (): Promise<string | undefined> =>
  (await askBriefly('zezo', TICKET, ticketShape))?.websocketTicket.websocketTicket;

/** Opens the live socket, which connects again by itself when it breaks. Returns how to close it. */
export function openLiveSocket(ticket: string, onMessage: (message: string) => void): () => void {
  const address = `${settings.zezoSocketUrl}/websocket?ticket=${encode(ticket)}`;
  assertSecure(address);
  const socket = new ReconnectingSocket(address, [], { connectionTimeout: 1000, maxRetries: 10 });
  socket.onmessage = ({ data }) => onMessage(String(data));
  return () => socket.close();
}
