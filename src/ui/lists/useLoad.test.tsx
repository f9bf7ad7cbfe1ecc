/*
 * Starts `useLoad` with null in place of a loader, then hands it one, and checks that it loads
 * once.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { useLoad } from './useLoad';

test('what there was nothing to ask for at first is loaded once there is', async () => {
  const load = jest.fn(async () => 'All');
  const { result, rerender } = await renderHook(({ isKnown }: { isKnown: boolean }) => useLoad(isKnown ? load : null), {
    initialProps: { isKnown: false },
  });
  expect(result.current.loading).toBe(false);
  await rerender({ isKnown: true });
  await waitFor(() => expect(result.current).toMatchObject({ result: 'All', loading: false }));
  // Neither the key nor the presence of a loader has changed, so the effect must not run again.
  await rerender({ isKnown: true });
  expect(load).toHaveBeenCalledTimes(1);
});
