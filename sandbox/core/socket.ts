import { type IncomingMessage, STATUS_CODES } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Member } from '../user/members';
import type { Area, OpenCall } from './area';
import { isLocalCaller } from './callers';
import type { Db } from './db';
import { Fields } from './Fields';
import { toJson } from './json';
import { Refusal, refuse } from './refusal';
import { type LoggedRequest, noteCall, type Traffic } from './traffic';

export interface Socket {
  /** Who is at the other end. A route may learn it only from a message. */
  me?: Member;
  /** Those that the connection was asked for with. */
  headers: Record<string, string>;
  /** What a GraphQL client calls its subscription. */
  subscription?: string;
  /** A text is sent as it stands, anything else as JSON. */
  send(message: unknown): void;
}

/** Like the routes of the REST API, these may `refuse`. */
export interface SocketRoute {
  /** Goes before the JSON of each message. */
  prefix?: string;
  /** Names the member who connects. Without it, anyone may. */
  admit?(call: Pick<OpenCall, 'db' | 'query'>): Member;
  onOpen?(socket: Socket, db: Db): void;
  onMessage?(socket: Socket, message: string, db: Db): void;
}

interface Line {
  path: string;
  socket: Socket;
}

/** Who is connected belongs to the state that the members were found in. */
const connected = new WeakMap<Db, Map<WebSocket, Line>>();

function linesOf(db: Db): Map<WebSocket, Line> {
  const lines = connected.get(db) ?? new Map<WebSocket, Line>();
  connected.set(db, lines);
  return lines;
}

/**
 * Sends to every open socket of a path, or only to those of one member, and tells to how many. A message that differs
 * from socket to socket is a function.
 */
export function push(db: Db, path: string, message: unknown, memberId?: number): number {
  const reached = [...linesOf(db)].filter(
    ([ws, line]) =>
      ws.readyState === ws.OPEN &&
      line.path === path &&
      (memberId === undefined || line.socket.me?.user.id === memberId),
  );
  for (const [, { socket }] of reached) socket.send(typeof message === 'function' ? message(socket) : message);
  return reached.length;
}

const turnAway = (stream: Duplex, status: number) =>
  void stream.end(`HTTP/1.1 ${status} ${STATUS_CODES[status]}\r\nConnection: close\r\n\r\n`);

/** Once a socket is open, a refusal closes it, with the code that GraphQL clients know: 401 becomes 4401. */
const closingCode = (error: unknown) => (error instanceof Refusal ? 4000 + error.status : 1011);

/** Answers the requests for a websocket. Like other calls they obey the rules, and stand in the log. */
export function acceptSockets(areas: readonly Area[], getDb: () => Db, getTraffic: () => Traffic) {
  const routes = new Map(areas.flatMap(({ sockets = {} }) => Object.entries(sockets)));
  const server = new WebSocketServer({ noServer: true });

  function connect(ws: WebSocket, route: SocketRoute, { path, headers }: LoggedRequest, db: Db, me?: Member) {
    const wrap = (message: unknown) => `${route.prefix ?? ''}${toJson(message, `http://${headers.host}`)}`;
    const send = (message: unknown) => ws.send(typeof message === 'string' ? message : wrap(message));
    const socket: Socket = { me, headers, send };
    const attempt = (step: () => void) => {
      try {
        step();
      } catch (error) {
        ws.close(closingCode(error));
      }
    };
    linesOf(db).set(ws, { path, socket });
    ws.on('close', () => linesOf(db).delete(ws));
    ws.on('error', () => ws.terminate());
    ws.on('message', (data) => {
      const body = String(data);
      getTraffic().requests.push({ method: 'SEND', path, query: {}, headers: {}, body, status: 101 });
      attempt(() => route.onMessage?.(socket, body, db));
    });
    attempt(() => route.onOpen?.(socket, db));
  }

  async function upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): Promise<void> {
    const { pathname: path, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
    const query = Object.fromEntries(searchParams);
    const entry: LoggedRequest = { method: 'GET', path, query, headers, body: '', status: null };
    stream.on('error', () => stream.destroy());
    if (!isLocalCaller(path, headers)) return turnAway(stream, 403);

    const rule = await noteCall(getTraffic(), entry);
    if (rule?.drop) {
      entry.status = 0;
      stream.destroy();
      return;
    }
    try {
      if (rule?.status) refuse(rule.status, 0, 'Spoiled by a rule');
      const route = routes.get(path) ?? refuse(501, 501, `No websocket ${path} here`);
      const db = getDb();
      const me = route.admit?.({ db, query: new Fields(searchParams) });
      entry.status = 101;
      server.handleUpgrade(request, stream, head, (ws) => connect(ws, route, entry, db, me));
    } catch (error) {
      entry.status = error instanceof Refusal ? error.status : 500;
      turnAway(stream, entry.status);
    }
  }

  return {
    upgrade,
    hangUp() {
      for (const ws of server.clients) ws.terminate();
    },
  };
}
