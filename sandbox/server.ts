import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { areas as appAreas } from './areas';
import type { Area } from './core/area';
import { isLocalCaller, isLocalOrigin } from './core/callers';
import { addGraphql } from './core/graphql';
import { Refusal, refuse } from './core/refusal';
import { restApi } from './core/rest';
import { addSite, type Site } from './core/site';
import { acceptSockets, push } from './core/socket';
import { loadDb, saveDb, seedDb } from './core/state';
import { isServicePath, type Rule, type Traffic, watchTraffic } from './core/traffic';
import { expireZezoTokens } from './gamification/zezoTokens';
import { expireAccessTokens } from './signIn/tokens';

interface SandboxOptions {
  /** Any free one by default. */
  port?: number;
  /** Without a file, the state lasts as long as the process. */
  stateFile?: string;
  /** Without a site, only the services are served. */
  site?: Site;
  /** Instead of the app's own, for tests of the sandbox. */
  areas?: readonly Area[];
}

export interface Sandbox {
  port: number;
  close(): void;
}

function createApp({ stateFile, site, areas = appAreas }: SandboxOptions) {
  let db = stateFile ? loadDb(stateFile, seedDb(areas)) : seedDb(areas);
  let traffic: Traffic = { requests: [], rules: [] };
  const getDb = () => db;
  const sockets = acceptSockets(areas, getDb, () => traffic);

  const app = new Hono();
  app.use(({ req }, next) =>
    isLocalCaller(req.path, req.header()) ? next() : refuse(403, 403, 'The sandbox answers only to this machine'),
  );
  // With fast refresh the app comes from the bundler's port.
  app.use(cors({ origin: (origin) => (isLocalOrigin(origin) ? origin : null) }));
  // These pages stand on the app's own host, and must not reach what it keeps there.
  app.use('/web/*', async (context, next) => {
    await next();
    context.header('Content-Security-Policy', 'sandbox allow-scripts allow-forms');
  });
  app.use(watchTraffic(() => traffic));
  app.use(async ({ req }, next) => {
    await next();
    if (stateFile && req.method !== 'GET') saveDb(stateFile, db);
  });

  app.get('/_sandbox/screens', (context) => context.json(site?.screens ?? []));
  app.get('/_sandbox/requests', (context) => context.json(traffic.requests));
  app.post('/_sandbox/reset', async (context) => {
    const { now } = JSON.parse((await context.req.text()) || '{}');
    if (now && Number.isNaN(Date.parse(now))) refuse(400, 1, '"now" is not an ISO time');
    sockets.hangUp();
    db = seedDb(areas, now ? Date.parse(now) : undefined);
    traffic = { requests: [], rules: [] };
    return context.json({});
  });
  app.post('/_sandbox/rules', async (context) => {
    const rule = await context.req.json<Rule>();
    if (typeof (rule.path ?? rule.operation) !== 'string') refuse(400, 1, '"path" or "operation" is missing');
    traffic.rules.push({ ...rule, path: new RegExp(rule.path ?? '').source });
    return context.json({});
  });
  app.post('/_sandbox/sockets', async (context) => {
    const { path, message } = await context.req.json<{ path?: string; message?: unknown }>();
    if (!path || message === undefined) refuse(400, 1, '"path" or "message" is missing');
    return context.json({ sent: push(db, path, message) });
  });
  app.post('/_sandbox/expire-tokens', (context) => {
    expireAccessTokens(db);
    expireZezoTokens(db);
    return context.json({});
  });

  const api = restApi(app, getDb, site?.editions);
  for (const area of areas) {
    area.api?.(api);
    area.web?.(app, getDb);
  }
  addGraphql(app, areas, getDb);
  app.use(({ req }, next) =>
    isServicePath(req.path) ? refuse(501, 501, `No ${req.method} ${req.path} here`) : next(),
  );
  if (site)
    addSite(
      app,
      site,
      areas.flatMap((area) => area.hints ?? []),
    );

  app.onError((error) =>
    (error instanceof Refusal ? error : new Refusal(500, 500, error.stack ?? error.message)).toResponse(),
  );
  return { fetch: app.fetch, sockets };
}

/** The stand-in for every service of the app. It listens on loopback only. */
export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { fetch, sockets } = createApp(options);
  const server = serve({
    fetch,
    port: options.port ?? 0,
    hostname: '127.0.0.1',
    overrideGlobalObjects: false,
  }) as Server;
  // Closing an idle connection could meet a request that is just setting out on it. The callers close theirs.
  server.keepAliveTimeout = 0;
  server.on('upgrade', sockets.upgrade);
  await once(server, 'listening');
  return {
    port: (server.address() as AddressInfo).port,
    close() {
      sockets.hangUp();
      server.close();
      server.closeAllConnections();
    },
  };
}
