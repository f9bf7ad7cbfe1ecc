/*
 * Drives the search hook with fake timers through a typed text, its full pause and the same text
 * again, then checks what has settled.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSearchText } from './useSearchText';

test('a suggestion that the field holds already leaves its search as it is', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(useSearchText);
  const choose = () => act(() => result.current.change('yoga'));
  await choose();
  await act(() => jest.advanceTimersByTime(1000));
  await choose();
  expect(result.current.settled).toBe('yoga');
});
