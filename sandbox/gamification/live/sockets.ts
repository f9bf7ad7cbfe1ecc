/*
 * Runs two live channels to a member's app, a current one and an older one that speaks the
 * Socket.IO protocol. tell and tellOld push events to one member by user id, while liveSockets
 * decides who may connect and what may come in. The current channel admits by the ticket that the
 * GraphQL query hands out, the older one by a token.
 */
import { randomUUID } from 'node:crypto';
import type { ZezoLiveEvent } from '@/api/gamification/live';
import type { Area, Call, GraphqlPart } from '../../core/area';
import type { Db } from '../../core/db';
import { refuse } from '../../core/refusal';
import { push } from '../../core/socket';
import { findMember, type Member } from '../../user/members';
import { playerOf } from '../players';
import { memberOfZezoToken } from '../zezoTokens';

const LIVE = '/websocket';
const OLD = '/socket.io/';

/** Tells the member's app at once what has happened. */
export const tell = (db: Db, { user }: Member, event: ZezoLiveEvent) => push(db, LIVE, event, user.id);

/** The same for those that listen to the platform's older socket, where an event is its name and its data. */
export const tellOld = (db: Db, { user }: Member, name: string, data: object) => push(db, OLD, [name, data], user.id);

/**
 * Made at the first request and kept on the player, so later calls return the same ticket.
 */
function ticketOf(call: Pick<Call, 'db' | 'me'>): string {
  const player = playerOf(call);
  player.ticket ??= randomUUID();
  return player.ticket;
}

/**
 * Searches the players, whose keys are member ids as strings, hence the Number.
 */
function holderOf(db: Db, ticket: string): Member | undefined {
  const [id] = Object.entries(db.players).find(([, player]) => player.ticket === ticket) ?? [];
  return id ? findMember(db, Number(id)) : undefined;
}

export const liveSockets: Area['sockets'] = {
  [LIVE]: {
    admit: ({ db, query }) => holderOf(db, query.text('ticket')) ?? refuse(401, 401, 'Unknown ticket'),
    onMessage: () => refuse(400, 1, 'Nothing is expected here'),
  },
  [OLD]: {
    prefix: '42',
    admit: ({ db, query }) => {
      if (query.text('EIO') !== '3' || query.text('transport') !== 'websocket') refuse(400, 1, 'Unknown protocol');
      const token = query.text('authentication');
      return memberOfZezoToken(db, token) ?? refuse(401, 401, 'The token is not valid');
    },
    // Engine.IO 3 expects an open packet, type 0, with the session's settings, and then 40, the
    // message that says connected. The prefix 42 marks a message that carries an event.
    onOpen(socket) {
      socket.send('0{"sid":"sandbox","upgrades":[],"pingInterval":2000,"pingTimeout":5000}');
      socket.send('40');
    },
    // In this protocol version the client pings with 2 and the server answers with 3.
    onMessage(socket, message) {
      if (message !== '2') refuse(400, 1, 'Only pings are expected here');
      socket.send('3');
    },
  },
};

export const ticketGraphql: GraphqlPart = {
  typeDefs: `
    type WebsocketTicket { websocketTicket: String! }
    extend type Query { websocketTicket: WebsocketTicket! }
  `,
  resolvers: {
    Query: { websocketTicket: (_parent, _args, context) => ({ websocketTicket: ticketOf(context) }) },
  },
};
