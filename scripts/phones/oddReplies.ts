import { pick, pickOddField } from '../../e2e/soak/oddFields';
import { seededRandom } from '../../sandbox/core/db';

// A service may answer anything, and a phone's own views forgive less of it than a browser's do: a picture whose
// address is no text throws.

/** More would hide each other. */
const AT_ONCE = 5;

type Field = NonNullable<ReturnType<typeof pickOddField>>;

/** The reply to each call, by its path or its GraphQL operation. */
export type Replies = Record<string, unknown>;

export interface Oddity {
  call: string;
  fields: Field[];
}

export function pickOddity(replies: Replies, seed: string): Oddity | undefined {
  const random = seededRandom(seed);
  // They arrive in any order, and a seed must find the same one.
  const call = pick(Object.keys(replies).sort(), random);
  if (!call) return undefined;
  // A GraphQL server checks the types of its replies itself.
  const oddities = call.startsWith('GraphQL') ? [null] : undefined;
  return {
    call,
    fields: Array.from({ length: AT_ONCE }, () => pickOddField(replies[call], random, oddities) ?? []).flat(),
  };
}

export const textOf = ({ call, fields }: Oddity): string =>
  `${call} with ${fields.map(({ path, value }) => `${path.join('.')} ${JSON.stringify(value) ?? 'missing'}`).join(', ')}`;

function change(reply: unknown, { path, value }: Field): void {
  const parent = Object(path.slice(0, -1).reduce((part, key) => Object(part)[key], reply));
  const last = path.at(-1) ?? '';
  // An earlier change may have taken its place away.
  if (!Object.hasOwn(parent, last)) return;
  if (value === undefined) Reflect.deleteProperty(parent, last);
  else parent[last] = value;
}

function nameOf(address: string, { method = 'GET', body }: RequestInit): string {
  const operation = /"operationName":"(\w+)"/.exec(String(body))?.[1];
  return operation ? `GraphQL ${operation}` : `${method} ${new URL(address).pathname}`;
}

/** A phone's line to the service, which keeps the replies that come once `isDrawn`, and makes one of them odd. */
export function createLine(isDrawn: () => boolean, oddity?: Oddity) {
  const replies: Replies = {};
  let pending = 0;
  async function send(address: string, request: RequestInit): Promise<Response> {
    pending += 1;
    try {
      const response = await fetch(address, request);
      // Before that, the tour signs in and loads what it needs.
      if (!isDrawn() || !response.headers.get('content-type')?.includes('json')) return response;
      const reply = await response.json();
      const call = nameOf(address, request);
      replies[call] = structuredClone(reply);
      if (call === oddity?.call) for (const field of oddity.fields) change(reply, field);
      return Response.json(reply, { status: response.status });
    } finally {
      pending -= 1;
    }
  }
  return { send, replies, isQuiet: () => pending === 0 };
}
