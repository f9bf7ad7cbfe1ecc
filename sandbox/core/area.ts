import type { Hono } from 'hono';
import type { Member } from '../user/members';
import type { Db } from './db';
import type { Fields } from './Fields';
import type { SocketRoute } from './socket';

export interface OpenCall {
  db: Db;
  params: Fields;
  query: Fields;
  form: Fields;
  origin: string;
  /** The edition whose host was asked, after those that it takes after. */
  editions: readonly string[];
  /** The member who asks, when a call that needs no sign-in carries a valid token all the same. */
  me?: Member;
}

export interface Call extends OpenCall {
  me: Member;
}

/** What a handler returns is sent as `result`; wrap it in `bare` to send it as the whole body. */
type Route<C> = (path: string, handler: (call: C) => unknown) => void;
export type Routes<C> = Record<'get' | 'post' | 'delete', Route<C>>;

/** Routes for signed-in members; those under `open` ask for the edition's client credentials instead. */
export type Api = Routes<Call> & { open: Routes<OpenCall> };

export type GraphqlEndpoint = 'pelno' | 'zezo' | 'chain' | 'lifo' | 'brp';
export type GraphqlContext = Pick<Call, 'db' | 'me'>;
type Resolver = (parent: never, args: never, context: GraphqlContext) => unknown;

/** A part of an endpoint's schema. Use `extend type Query` and `extend type Mutation`. */
export interface GraphqlPart {
  typeDefs: string;
  /** Further types and fields, which the real service may lack. A rule with `certainOnly` leaves them out. */
  guessed?: string;
  resolvers: Record<string, Record<string, Resolver>>;
}

/** One folder of the sandbox. In replies, a text that starts with "/media/" or "/web/" gets the caller's origin. */
export interface Area {
  /** Adds the area's demo data. Areas are seeded in the order of `areas.ts`. */
  seed?(db: Db): void;
  api?(api: Api): void;
  /** Anything outside the REST API: pages under /web/, files under /media/, other firms' APIs under /services/. */
  web?(app: Hono, db: () => Db): void;
  graphql?: Partial<Record<GraphqlEndpoint, GraphqlPart | GraphqlPart[]>>;
  /** Websockets, by path. Send to them with `push`. */
  sockets?: Record<string, SocketRoute>;
  /** Lines for the start page: codes and the like that are worth trying. */
  hints?: readonly string[];
}

export class Bare {
  readonly body: unknown;

  constructor(body: unknown) {
    this.body = body;
  }
}

export const bare = (body: unknown) => new Bare(body);
