/*
 * Checks over real HTTP and websocket connections what a client of the running sandbox can count
 * on: which callers and credentials it takes, how editions and tokens behave, and how rules and
 * the request log work. The tests share one sandbox, whose port is read at each call. Most go
 * through `call`; where a test must choose its own Host header, it uses node's `request` instead.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { sandbox } from '@test/sandbox';
import { WebSocket } from 'ws';

const call = (path: string, init?: RequestInit) => fetch(`http://127.0.0.1:${sandbox.port}${path}`, init);
/**
 * Kept apart from `password`, so that a test can leave the client out or send a wrong one.
 */
const client = 'client_id=sandbox-ios&client_secret=sandbox-secret';
const token = (query: string) => call(`/api/v3/oauth/token?${query}`, { method: 'POST' });
const password = 'grant_type=password&username=demo@example.com&password=demo-password';

test('it is strict about clients, tokens and paths', async () => {
  // In order: no client at all, an unknown client, no access token, and a path that nothing
  // serves. A missing credential is a malformed request (400), while a wrong one is forbidden
  // (403).
  const replies = [
    token(password),
    token(`${password}&client_id=x&client_secret=y`),
    call('/api/v3/user/me'),
    call('/api/v1/nothing'),
  ];
  expect((await Promise.all(replies)).map(({ status }) => status)).toEqual([400, 403, 401, 501]);
});

test.each([
  ['a page of another site', { Origin: 'https://elsewhere.example' }, 403],
  ['a closed frame', { Origin: 'null' }, 403],
  ['another name that leads to this machine', { Host: 'elsewhere.example' }, 403],
  ['the app with fast refresh', { Origin: 'http://pelno.localhost:8081' }, 200],
  ['an emulator', { Host: '10.0.2.2:8080' }, 200],
])('it answers %s with %o by %i', async (_, headers, status) => {
  const options = { port: sandbox.port, host: '127.0.0.1', headers };
  const reset = request({ ...options, method: 'POST', path: '/_sandbox/reset' }).end();
  const [reply] = await once(reset, 'response');
  expect(reply.statusCode).toBe(status);

  // No socket lives at this path, so both outcomes are errors, and the status in the error's text
  // tells them apart: 501 means the caller was let through and only the path was unknown, 403 that
  // the caller was turned away first.
  const socket = new WebSocket(`ws://127.0.0.1:${sandbox.port}/nothing`, { headers });
  const [error] = await once(socket, 'error');
  expect(String(error)).toContain(status === 200 ? '501' : '403');
});

test('with fast refresh, an edition gets its own data', async () => {
  const headers = { Origin: 'http://kovanta.localhost:8081' };
  const { result } = await (await call(`/api/v7/shop?offset=0&${client}`, { headers })).json();
  expect(result.shops[0].name).toBe('Kovanta Strength');
});

test('a closed frame gets pictures and players, and nothing that knows a member', async () => {
  const paths = ['/media/video/lunge.mp4', '/services/youtube/iframe_api', '/api/v3/user/me', '/_sandbox/requests'];
  const status = (path: string) =>
    new Promise((answered) => {
      const options = { port: sandbox.port, host: '127.0.0.1', path, headers: { Origin: 'null' } };
      // `resume` discards the body, which nobody reads here, so that the response can finish and
      // free its connection.
      request(options, (reply) => answered(reply.resume().statusCode)).end();
    });
  expect(await Promise.all(paths.map(status))).toEqual([200, 200, 403, 403]);
});

test.each([
  ['http://pelno.example/paymentresult', 200],
  ['https://elsewhere.example/', 200],
  ['javascript:alert(localStorage.root)//', 400],
  [' JavaScript:alert(1)//', 400],
  ['data:text/html,<script>alert(1)</script>', 400],
  ['pelno://social', 400],
])('a page that any other can post to leads on to %s by %i, and runs no script as the app', async (address, status) => {
  // Only http and https addresses get through. The odd spellings, with a leading space or mixed
  // case, are there because browsers accept them as script addresses too.
  const path = `/web/brp-payment/1?returnUrl=${encodeURIComponent(address)}`;
  const reply = await call(path, { method: 'POST', headers: { Origin: 'null' } });
  expect(reply.status).toBe(status);
  expect(reply.headers.get('Content-Security-Policy')).toBe('sandbox allow-scripts allow-forms');
});

test('a refresh token works once, and tokens expire by the clock that a reset sets', async () => {
  await sandbox.reset('2030-01-01T00:00:00Z');
  const { refresh_token, expire_time } = await (await token(`${password}&${client}`)).json();
  expect(new Date(expire_time).getUTCFullYear()).toBe(2030);

  const refresh = async () => (await token(`grant_type=refresh_token&refresh_token=${refresh_token}&${client}`)).status;
  // The two calls run one after the other, as the first must have used up the token before the
  // second tries it.
  expect([await refresh(), await refresh()]).toEqual([200, 400]);
});

test('a rule may name a GraphQL operation', async () => {
  await sandbox.rule({ operation: 'BookClass', status: 503 });
  // No token is sent, yet the normal status is 200, since a GraphQL endpoint puts its refusal into
  // the body. The rule shows as 503 once, is not used up by CancelClass, and is gone by the second
  // BookClass.
  const send = async (operationName: string) => {
    const body = JSON.stringify({ operationName, query: `query ${operationName} { service }` });
    return (await call('/graphql/chain', { method: 'POST', body })).status;
  };
  expect([await send('CancelClass'), await send('BookClass'), await send('BookClass')]).toEqual([200, 503, 200]);
});

test('a rule takes the next calls of its method and path, and the log shows them as sent', async () => {
  await sandbox.rule({ method: 'post', path: 'user/m.$', times: 2, status: 418 });
  const post = () => call('/api/v3/user/me?q=a+%26b', { method: 'POST', body: 'x=%20' });
  // Sent one at a time to fix the order of the log. The GET gets its usual 401 without using up
  // the rule, two POSTs take the 418, and the third finds no such route: 501.
  for (const send of [() => call('/api/v3/user/me'), post, post, post]) await send();

  const log = await sandbox.requests();
  expect(log.map(({ status }) => status)).toEqual([401, 418, 418, 501]);
  // The log decodes the query but leaves the body raw: "a+%26b" turns into "a &b", and "x=%20"
  // stays.
  expect(log[1]).toMatchObject({ method: 'POST', path: '/api/v3/user/me', query: { q: 'a &b' }, body: 'x=%20' });
});
