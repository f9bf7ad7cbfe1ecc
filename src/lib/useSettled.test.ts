/*
 * Steps the hook through fake time, from a settled text over an emptied field to a new one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSettled } from './useSettled';

test('what is typed after the field was emptied does not bring back the old text', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const { result, rerender } = await renderHook(({ text }: { text: string }) => useSettled(text, 1000), {
    initialProps: { text: 'yoga' },
  });
  await rerender({ text: '' });
  expect(result.current).toBe('');
  // Lets the 0 ms timer of the emptied field run, which clears 'yoga' from the state.
  await pass(100);
  await rerender({ text: 'run' });
  expect(result.current).toBe('');
  await pass(1000);
  expect(result.current).toBe('run');
});
