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
  refusal: object;
}

const forBearers = (name: string): Endpoint => ({
  path: `/graphql/${name}`,
  memberOf: memberOfBearer,
  refusal: { message: 'The access token is not valid', errorType: 'UnauthorizedException' },
});

const endpoints: Record<GraphqlEndpoint, Endpoint> = {
  pelno: forBearers('pelno'),
  chain: forBearers('chain'),
  lifo: forBearers('lifo'),
  zezo: {
    path: '/graphql/zezo',
    memberOf: memberOfZezoToken,
    refusal: { message: 'Unauthorized', extensions: { serviceName: 'zezo', code: 'UNAUTHORIZED' } },
  },
  brp: { path: '/pelno_brp_graphql/graphql', memberOf: memberOfBrpToken, refusal: { message: 'Unauthorized' } },
};

function serverOf(endpoint: GraphqlEndpoint, areas: readonly Area[]) {
  const parts = areas.flatMap((area) => area.graphql?.[endpoint] ?? []);
  const schema = createSchema<GraphqlContext>({
    typeDefs: [
      'type Query { service: String! } type Mutation { service: String }',
      ...parts.map((part) => part.typeDefs),
    ],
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
    const { path, memberOf, refusal } = endpoints[endpoint];
    let server: ReturnType<typeof serverOf> | undefined;
    app.post(path, async ({ req }) => {
      const db = getDb();
      const me = memberOf(db, req.header('Authorization'));
      if (!me) return Response.json({ errors: [refusal] });

      server ??= serverOf(endpoint, areas);
      const init = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: await req.text() };
      const reply = await server.fetch(req.url, init, { db, me });
      return jsonReply(await reply.json(), new URL(req.url).origin);
    });
  }
}
