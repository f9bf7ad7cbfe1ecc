import { setTimeout as delay } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';

export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: string;
  /** Null while the call is under way, 0 when it was cut off. */
  status: number | null;
}

export interface Rule {
  method?: string;
  /** A regular expression, looked for in the path. */
  path?: string;
  /** The name of a GraphQL operation. */
  operation?: string;
  times?: number;
  delayMs?: number;
  status?: number;
  /** A text is sent as it stands, anything else as JSON. */
  body?: unknown;
  drop?: boolean;
  /** The service does its work first, so that only its answer is lost. */
  afterwards?: boolean;
  /** A GraphQL service answers as if it had no field but those that are known for certain. */
  certainOnly?: boolean;
}

declare module 'hono' {
  interface ContextVariableMap {
    certainOnly?: boolean;
  }
}

export interface Traffic {
  requests: LoggedRequest[];
  rules: Rule[];
}

export const isServicePath = (path: string) => /^\/(api|graphql|pelno_brp_graphql|brp|services)\//.test(path);

function operationIn(body: string): string | undefined {
  try {
    return JSON.parse(body).operationName;
  } catch {
    return undefined;
  }
}

function takeRule(rules: Rule[], { method, path, body }: LoggedRequest): Rule | undefined {
  const rule = rules.find(
    (rule) =>
      (rule.times ?? 1) > 0 &&
      (rule.method ?? method).toUpperCase() === method &&
      new RegExp(rule.path ?? '').test(path) &&
      (rule.operation === undefined || rule.operation === operationIn(body)),
  );
  if (rule) rule.times = (rule.times ?? 1) - 1;
  return rule;
}

/** Logs a call, and gives the rule that spoils it, after the delay that it asks for. */
export async function noteCall({ requests, rules }: Traffic, call: LoggedRequest): Promise<Rule | undefined> {
  requests.push(call);
  const rule = takeRule(rules, call);
  if (rule?.delayMs) await delay(rule.delayMs, undefined, { ref: false });
  return rule;
}

/** Breaks off in mid-reply. A connection that is closed before any reply, a browser would quietly try again. */
function cutOff(context: Context): Response {
  const { outgoing } = context.env as HttpBindings;
  outgoing.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 1000 });
  outgoing.write('{', () => outgoing.destroy());
  return RESPONSE_ALREADY_SENT;
}

function ruledReply({ status = 200, body }: Rule): Response {
  if (status === 204) return new Response(null, { status });
  if (typeof body === 'string') return new Response(body, { status });
  const usual = status < 400 ? {} : { status: 'error', error: { code: 0, message: 'Spoiled by a rule' } };
  return Response.json(body === undefined ? usual : body, { status });
}

/** Logs every service call, and spoils those that a rule asks for. */
export const watchTraffic =
  (traffic: () => Traffic): MiddlewareHandler =>
  async (context, next) => {
    const { req } = context;
    if (!isServicePath(req.path)) return next();

    const { pathname, searchParams } = new URL(req.url);
    const query = Object.fromEntries(searchParams);
    const body = Buffer.from(await req.arrayBuffer()).toString();
    const entry: LoggedRequest = {
      method: req.method,
      path: pathname,
      query,
      headers: req.header(),
      body,
      status: null,
    };

    const rule = await noteCall(traffic(), entry);
    context.set('certainOnly', rule?.certainOnly);
    if (rule?.afterwards) {
      await next();
      context.res = undefined;
    }
    if (rule?.drop) {
      entry.status = 0;
      context.res = cutOff(context);
      return;
    }
    if (rule && (rule.status !== undefined || rule.body !== undefined)) context.res = ruledReply(rule);
    else await next();
    entry.status = context.res.status;
  };
