/*
 * Serves the sockets on which members of the chain hear that their bookings have changed. A client
 * first sends connection_init, which is answered on the strength of the access in the socket's
 * protocols, and then start, which brings a token of its own. A start that passes leaves the
 * member and the subscription's id on the socket, and tellChanged later reads that id to address
 * its message.
 */
import type { Db } from '../../core/db';
import { refuse } from '../../core/refusal';
import { push, type Socket, type SocketRoute } from '../../core/socket';
import { memberOfBearer } from '../../signIn/tokens';
import { externalIdOf } from '../../user/members';

/** The chain's service is an AppSync endpoint under a domain of its owner. */
export const LIVE_PATH = '/graphql/chain/realtime';

const unauthorized = {
  errors: [{ errorType: 'UnauthorizedException', message: 'Valid authorization header not provided.' }],
};

/** What a connection is allowed by comes as the second of its protocols: "graphql-ws, header-eyJ…". */
function accessOf({ headers }: Socket): { Authorization?: string; host?: string } {
  // The comma may come with or without a space. A missing protocol header gives an empty name,
  // which is refused just below.
  const [name, header = ''] = (headers['sec-websocket-protocol'] ?? '').split(/, ?/);
  if (name !== 'graphql-ws' || !/^header-[\w-]+$/.test(header)) refuse(400, 400, 'NoProtocolError');
  return JSON.parse(Buffer.from(header.slice('header-'.length), 'base64url').toString());
}

export const liveLine: SocketRoute = {
  onMessage(socket, text, db) {
    const { type, id, payload } = JSON.parse(text);
    if (type === 'connection_init') {
      const { Authorization, host } = accessOf(socket);
      if (!host || !memberOfBearer(db, Authorization)) {
        socket.send({ type: 'connection_error', payload: unauthorized });
        refuse(401, 401, 'The access token is not valid');
      }
      socket.send({ type: 'connection_ack', payload: { connectionTimeoutMs: 300_000 } });
    } else if (type === 'start') {
      const { variables } = JSON.parse(payload.data);
      const me = memberOfBearer(db, payload.extensions.authorization.Authorization);
      if (!me || variables.externalId !== externalIdOf(me.user.id)) {
        // The error carries the id of this start, and the socket is not refused as it is after a
        // bad connection_init.
        socket.send({ type: 'error', id, payload: unauthorized });
        return;
      }
      // A socket keeps one subscription: a second start overwrites the id that tellChanged sends
      // with.
      Object.assign(socket, { me, subscription: id });
      socket.send({ type: 'start_ack', id });
    }
  },
};

export const tellChanged = (db: Db, memberId: number) =>
  push(
    db,
    LIVE_PATH,
    ({ subscription }: Socket) => ({ id: subscription, type: 'data', payload: { data: { bookingsChanged: true } } }),
    memberId,
  );
