/*
 * Checks how a subscription derives its live address and how it recovers from a refused token or a
 * silent line. The sandbox records what the app sends and pushes messages down the open socket, so
 * each test counts connections and `start` messages and compares them with the calls of
 * `onChange`.
 */
import { onTestEnd } from '@test/cleanup';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { openBookingLine } from '../booking/chain/bookingLine';
import { liveAddress } from './subscribe';

const PATH = '/graphql/chain/realtime';

async function follow() {
  const onChange = jest.fn();
  onTestEnd(openBookingLine(9001, onChange));
  // A `start` goes out only after the service's `connection_ack`, so counting these tells when the
  // line is really following.
  const starts = async () => (await sandbox.requests(`SEND ${PATH}`)).filter(({ body }) => body.includes('"start"'));
  return { onChange, starts };
}

test.each([
  [
    'https://x1.appsync-api.eu-north-1.amazonaws.com/graphql',
    'wss://x1.appsync-realtime-api.eu-north-1.amazonaws.com/graphql',
  ],
  ['https://api.chain.example/graphql', 'wss://api.chain.example/graphql/realtime'],
])('the events of %s come from %s', (uri, address) => {
  expect(liveAddress(uri)).toBe(address);
});

test('a token that was ended is renewed, and stands in no address', async () => {
  await signedInStore();
  await sandbox.expireTokens();
  const { onChange, starts } = await follow();
  await eventually(async () => expect(await starts()).toHaveLength(1));
  expect(await sandbox.push(PATH, { type: 'data', id: 'events', payload: {} })).toBe(1);
  // The first `start_ack` calls nothing back, so this one call comes from the pushed event.
  await eventually(() => expect(onChange).toHaveBeenCalledTimes(1));
  // Two connections, one refused and one with the renewed token, both with an empty query.
  expect((await sandbox.requests(`GET ${PATH}`)).map(({ query }) => query)).toEqual([{}, {}]);
});

test('a line that has gone silent is opened anew, and what it may have missed is asked for', async () => {
  await signedInStore();
  const { onChange, starts } = await follow();
  await eventually(async () => expect(await starts()).toHaveLength(1));
  // Greeted once more, it asks once more, and then hears nothing.
  await sandbox.push(PATH, { type: 'connection_ack', payload: { connectionTimeoutMs: 100 } });
  await eventually(async () => expect(await sandbox.requests(`GET ${PATH}`)).toHaveLength(2));
  // The repeated greeting brings a second `start_ack`, which is the first call; the reconnection
  // brings the other.
  await eventually(() => expect(onChange).toHaveBeenCalledTimes(2));
});
