import { createSchema, createYoga } from 'graphql-yoga';
import type { Hono } from 'hono';
import { memberOfBearer } from '../auth/tokens';
import type { Area, GraphqlContext, GraphqlEndpoint } from './area';
import type { Db } from './db';
import { jsonReply } from './json';

const ENDPOINTS: GraphqlEndpoint[] = ['pelno', 'zezo', 'chain', 'lifo'];

const refusals = {
  bearer: { message: 'The access token is not valid', errorType: 'UnauthorizedException' },
  zezo: { message: 'Unauthorized', extensions: { serviceName: 'zezo', code: 'UNAUTHORIZED' } },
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
    graphqlEndpoint: `/graphql/${endpoint}`,
    logging: false,
    maskedErrors: false,
  });
}

export function addGraphql(app: Hono, areas: readonly Area[], getDb: () => Db): void {
  for (const endpoint of ENDPOINTS) {
    let server: ReturnType<typeof serverOf> | undefined;
    app.post(`/graphql/${endpoint}`, async ({ req }) => {
      const db = getDb();
      const authorization = req.header('Authorization');
      const isZezo = endpoint === 'zezo';
      const me = isZezo
        ? db.members.find(({ user }) => authorization && user.zezo.token === authorization)
        : memberOfBearer(db, authorization);
      if (!me) return Response.json({ errors: [isZezo ? refusals.zezo : refusals.bearer] });

      server ??= serverOf(endpoint, areas);
      const init = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: await req.text() };
      const reply = await server.fetch(req.url, init, { db, me });
      return jsonReply(await reply.json(), new URL(req.url).origin);
    });
  }
}
