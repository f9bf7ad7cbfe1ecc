/*
 * Runs a sandbox of its own with one extra area, whose socket lets tests see admission, pushes,
 * refusals and resets from the client's side. `start` hands out a client for the control calls, a
 * `connect` that signs in and opens a socket, and a `next` that waits for one message.
 */
import { once } from 'node:events';
import { onTestEnd } from '@test/cleanup';
import { SandboxClient } from '@test/SandboxClient';
import { WebSocket } from 'ws';
import { areas } from '../areas';
import { startSandbox } from '../server';
import { memberOfBearer } from '../signIn/tokens';
import { DEMO_ID } from '../user/members';
import type { Area } from './area';
import { refuse } from './refusal';
import { push } from './socket';

const live: Area = {
  sockets: {
    '/live': {
      admit: ({ db, query }) =>
        memberOfBearer(db, `Bearer ${query.text('token')}`) ?? refuse(401, 401, 'The token is not valid'),
      // Whoever sends "cheer", only the demo member's sockets get the badge. Its address is stored
      // without a host, and the receiving socket's origin is added on delivery.
      onMessage(_socket, message, db) {
        if (message !== 'cheer') refuse(400, 1, 'Unknown message');
        push(db, '/live', { badge: '/media/badge.png' }, DEMO_ID);
      },
    },
  },
};

async function start() {
  const { port, close } = await startSandbox({ areas: [...areas, live] });
  onTestEnd(close);
  const client = 'client_id=sandbox-ios&client_secret=sandbox-secret';

  async function connect(email: string) {
    const signIn = `grant_type=password&username=${email}&password=demo-password&${client}`;
    const reply = await fetch(`http://127.0.0.1:${port}/api/v3/oauth/token?${signIn}`, { method: 'POST' });
    // A failed sign-in is not caught here: the token is then undefined, and the handshake is what
    // refuses it.
    const { access_token: token } = await reply.json();
    const headers = { Host: 'pelno.localhost' };
    const socket = new WebSocket(`ws://127.0.0.1:${port}/live?token=${token}`, { headers });
    await once(socket, 'open');
    return socket;
  }
  const next = async (socket: WebSocket) => String((await once(socket, 'message'))[0]);
  return { sandbox: new SandboxClient(port), connect, next };
}

test('a websocket carries messages both ways, to all or to one member, until a reset', async () => {
  const { sandbox, connect, next } = await start();
  const [demo, other] = [await connect('demo@example.com'), await connect('new@example.com')];

  // The listeners must be in place before the push, or the messages could arrive unheard.
  const received = Promise.all([next(demo), next(other)]);
  // `push` reports how many sockets it reached, here both.
  expect(await sandbox.push('/live', 'no JSON')).toBe(2);
  expect(await received).toEqual(['no JSON', 'no JSON']);

  other.send('cheer');
  expect(await next(demo)).toBe('{"badge":"http://pelno.localhost/media/badge.png"}');
  expect(await sandbox.requests('SEND /live')).toMatchObject([{ body: 'cheer' }]);

  other.send('boo');
  // A refusal while handling a message closes that sender's socket, with the status 400 shown as
  // 4400, in the range that websockets leave to applications. The other socket stays open, so the
  // next push reaches one.
  expect((await once(other, 'close'))[0]).toBe(4400);
  expect(await sandbox.push('/live', {})).toBe(1);

  await Promise.all([sandbox.reset(), once(demo, 'close')]);
  expect(await sandbox.push('/live', {})).toBe(0);
});

test('a websocket is refused without a token, and by a rule', async () => {
  const { sandbox, connect } = await start();

  await expect(connect('nobody@example.com')).rejects.toThrow('401');
  await sandbox.rule({ path: '^/live', status: 503 });
  await expect(connect('demo@example.com')).rejects.toThrow('503');
  await sandbox.rule({ path: '^/live', drop: true });
  await expect(connect('demo@example.com')).rejects.toThrow('socket hang up');
  // A dropped connection never got a status, and is logged as 0.
  expect((await sandbox.requests('GET /live')).map(({ status }) => status)).toEqual([401, 503, 0]);
});
