/*
 * Runs `useGraphql` against a sandbox that drops requests. One test holds back the device's saved
 * cache until the request has failed, and expects the saved letter to show all the same. The other
 * lets a request fail, then expects a single new one when the connection returns or the app event
 * comes.
 */
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { addNetworkStateListener } from 'expo-network';
import { LIST_LETTERS } from '@/api/letters/documents';
import { lettersShape } from '@/api/letters/records';
import { appEvents } from '@/lib/appEvents';
import { keyValueStore } from '@/platform/keyValueStore';
import '@/platform/network';

// Jest lifts this above the imports, so `@/platform/network` registers its listener with the mock
// as it loads.
jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn() }));

/**
 * The listener that was registered then; calling it plays a change of connection.
 */
const [reportConnection] = jest.mocked(addNetworkStateListener).mock.calls[0] ?? [];

const letter = { __typename: 'Letter', part1: 'Dear Alex', part2: null, part3: null, part4: null };

test('without a connection, what the device holds shows, also when the request fails before it has been read', async () => {
  // The read stays pending until `read` is called, which puts the failure first.
  const { promise: saved, resolve: read } = Promise.withResolvers<string>();
  jest.spyOn(keyValueStore, 'get').mockReturnValue(saved);
  await sandbox.rule({ path: 'graphql', drop: true, times: 10 });
  // The client reads as soon as it has loaded.
  const { useGraphql } = await import('./useGraphql');
  const { result } = await renderHook(() => useGraphql(LIST_LETTERS, { shape: lettersShape }));
  await waitFor(() => expect(result.current.failed).toBe(true));
  read(JSON.stringify({ ROOT_QUERY: { __typename: 'Query', listLetters: [letter] } }));
  await waitFor(() => expect(result.current.result?.listLetters).toMatchObject([{ part1: 'Dear Alex' }]));
});

test.each([
  ['once the connection is back, also where no page says so', () => reportConnection?.({ isConnected: true })],
  ['at the next look', () => appEvents.emit('leftWorkEnded')],
])('what has failed is asked for again %s, and only once', async (_, lookAgain) => {
  await sandbox.rule({ path: 'graphql', drop: true });
  await sandbox.rule({ path: 'graphql', body: { data: { listLetters: [letter] } }, times: 10 });
  const { useGraphql } = await import('./useGraphql');
  // Without the cache, only a new answer can fill `result`, not a letter left by the test before.
  const { result } = await renderHook(() => useGraphql(LIST_LETTERS, { shape: lettersShape, uncached: true }));
  await waitFor(() => expect(result.current.failed).toBe(true));
  // Counted after the failure, so that only what `lookAgain` sets off is measured.
  const asked = (await sandbox.requests('graphql')).length;
  await act(async () => lookAgain());
  await waitFor(() => expect(result.current.result).toBeDefined());
  expect(await sandbox.requests('graphql')).toHaveLength(asked + 1);
});
