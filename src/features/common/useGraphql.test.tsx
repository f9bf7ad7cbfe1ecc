import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { LIST_LETTERS } from '@/api/letters/documents';
import { lettersShape } from '@/api/letters/records';
import { keyValueStore } from '@/platform/keyValueStore';

const letter = { __typename: 'Letter', part1: 'Dear Alex', part2: null, part3: null, part4: null };

test('without a connection, what the device holds shows, also when the request fails before it has been read', async () => {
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
