/*
 * Serves each GraphQL endpoint as a POST route of its own, with a schema put together from the
 * parts that the areas contribute. A request is first matched to a member by the endpoint's own
 * kind of token, then handed to a Yoga server with the database and that member as context. The
 * answer is parsed and written again on the way out, which is where stored addresses get the
 * caller's origin.
 */
import { setTimeout as delay } from 'node:timers/promises';
import { createSchema, createYoga } from 'graphql-yoga';
import type { Hono } from 'hono';
import { memberOfBrpToken } from '../booking/customers';
import { memberOfZezoToken } from '../gamification/zezoTokens';
import { memberOfBearer } from '../signIn/tokens';
import type { Member } from '../user/members';
import type { Area, GraphqlContext, GraphqlEndpoint } from './area';
import type { Db } from './db';
import { jsonReply } from './json';

interface Endpoint {
  path: string;
  memberOf(db: Db, authorization: string | undefined): Member | undefined;
  /**
   * Sent as the only entry of `errors`, with status 200, when no member matches the token.
   */
  refusal: object;
  /** Answers as a service far away does: a little late, and with null for a list without entries. */
  isRemote?: boolean;
}

const forBearers = (name: string): Endpoint => ({
  path: `/graphql/${name}`,
  memberOf: memberOfBearer,
  refusal: { message: 'The access token is not valid', errorType: 'UnauthorizedException' },
});

const endpoints: Record<GraphqlEndpoint, Endpoint> = {
  pelno: forBearers('pelno'),
  chain: { ...forBearers('chain'), isRemote: true },
  lifo: forBearers('lifo'),
  zezo: {
    path: '/graphql/zezo',
    memberOf: memberOfZezoToken,
    refusal: { message: 'Unauthorized', extensions: { serviceName: 'zezo', code: 'UNAUTHORIZED' } },
  },
  brp: { path: '/pelno_brp_graphql/graphql', memberOf: memberOfBrpToken, refusal: { message: 'Unauthorized' } },
};

const LATE_MS = 100;

/**
 * A reviver for JSON.parse, which works from the inside out: [] becomes null, while [[]] becomes
 * [null], as the outer list still has an entry.
 */
const emptyAsNull = (_name: string, value: unknown) => (Array.isArray(value) && value.length === 0 ? null : value);

/**
 * The bare Query and Mutation give the parts something to extend. With `certainOnly` the guessed
 * types are missing but their resolvers are still passed in, so the check that resolvers match the
 * schema has to be off.
 */
function serverOf(endpoint: GraphqlEndpoint, areas: readonly Area[], certainOnly: boolean) {
  const parts = areas.flatMap((area) => area.graphql?.[endpoint] ?? []);
  const schema = createSchema<GraphqlContext>({
    typeDefs: [
      'type Query { service: String! } type Mutation { service: String }',
      ...parts.map((part) => part.typeDefs),
      ...parts.flatMap((part) => (certainOnly ? [] : (part.guessed ?? []))),
    ],
    resolverValidationOptions: { requireResolversToMatchSchema: certainOnly ? 'ignore' : 'error' },
    resolvers: [{ Query: { service: () => endpoint } }, ...parts.map((part) => part.resolvers as never)],
  });
  return createYoga<GraphqlContext>({
    schema,
    graphqlEndpoint: endpoints[endpoint].path,
    logging: false,
    maskedErrors: false,
  });
}

export function addGraphql(app: Hono, areas: readonly Area[], getDb: () => Db): void {
  for (const endpoint of Object.keys(endpoints) as GraphqlEndpoint[]) {
    const { path, memberOf, refusal, isRemote } = endpoints[endpoint];
    const servers = new Map<boolean, ReturnType<typeof serverOf>>();
    app.post(path, async ({ req, get }) => {
      const db = getDb();
      const me = memberOf(db, req.header('Authorization'));
      if (!me) return Response.json({ errors: [refusal] });

      const certainOnly = get('certainOnly') ?? false;
      // Built on first use and then kept, since the schema depends only on the endpoint and this
      // flag. That makes at most two servers for each endpoint.
      const server = servers.get(certainOnly) ?? serverOf(endpoint, areas, certainOnly);
      servers.set(certainOnly, server);
      const init = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: await req.text() };
      const reply = await server.fetch(req.url, init, { db, me });
      // With `ref: false` the pending timer does not keep the process alive.
      if (isRemote) await delay(LATE_MS, undefined, { ref: false });
      const answer = JSON.parse(await reply.text(), isRemote ? emptyAsNull : undefined);
      return jsonReply(answer, new URL(req.url).origin);
    });
  }
}
