/*
 * Builds the registrars with which areas add REST routes under /api/. For each request a route
 * works out the edition's address, reads the form, path and query into Fields, lets `admit` check
 * the caller, runs the handler and wraps what it returns. The signed-in and open routes differ
 * only in their `admit`.
 */
import type { Context, Hono } from 'hono';
import { memberOfBearer } from '../signIn/tokens';
import { type Api, Bare, type OpenCall, type Routes } from './area';
import type { Db } from './db';
import { Fields } from './Fields';
import { jsonReply } from './json';
import { refuse } from './refusal';
import type { Site } from './site';

async function formOf({ req }: Context): Promise<Fields> {
  const type = req.header('Content-Type') ?? '';
  if (type.startsWith('multipart/form-data')) {
    return new Fields(Object.entries(await req.parseBody()).map(([name, value]) => [name, String(value)]));
  }
  const body = await req.text();
  // An empty body passes whatever its type, so a POST without fields needs no Content-Type.
  if (body && !type.startsWith('application/x-www-form-urlencoded')) refuse(415, 1, 'The body is not a form');
  return new Fields(new URLSearchParams(body));
}

function checkClient({ query }: OpenCall): void {
  // `text` answers a missing credential with 400 before the comparison can lead to 403.
  const isKnown =
    /^sandbox-(ios|android)$/.test(query.text('client_id')) && query.text('client_secret') === 'sandbox-secret';
  if (!isKnown) refuse(403, 2, 'Unknown client');
}

/** By the edition's host. With fast refresh the app stands on that host, and calls the sandbox's own. */
function addressOf({ req }: Context): URL {
  const address = new URL(req.url);
  const caller = req.header('Origin');
  if (caller?.includes('.localhost')) address.hostname = new URL(caller).hostname;
  return address;
}

export function restApi(app: Hono, db: () => Db, known: Site['editions'] = []): Api {
  // A host that is not a known edition stands as a line of its own.
  const editionsOf = (host: string) => known.find(({ id }) => id === host)?.line ?? [host];

  function routes<C>(admit: (call: OpenCall, context: Context) => C): Routes<C> {
    const route = (method: string) => (path: string, handler: (call: C) => unknown) => {
      app.on(method, `/api/${path}`, async (context) => {
        const { origin, hostname, searchParams } = addressOf(context);
        const editions = editionsOf(hostname.replace(/\..*/, ''));
        const form = await formOf(context);
        const params = new Fields(Object.entries(context.req.param()));
        const reply = await handler(
          admit({ db: db(), params, query: new Fields(searchParams), form, origin, editions }, context),
        );
        // A handler that returns nothing yields an empty object as `result`; false and 0 are kept.
        return jsonReply(reply instanceof Bare ? reply.body : { status: 'ok', result: reply ?? {} }, origin);
      });
    };
    return { get: route('GET'), post: route('POST'), delete: route('DELETE') };
  }

  return {
    ...routes((call, { req }) => ({
      ...call,
      me: memberOfBearer(call.db, req.header('Authorization')) ?? refuse(401, 401, 'The access token is not valid'),
    })),
    open: routes<OpenCall>((call, { req }) => {
      checkClient(call);
      return { ...call, me: memberOfBearer(call.db, req.header('Authorization')) };
    }),
  };
}
