/*
 * Renders `usePlan` against a signed-in store, waits until the plan has loaded, then empties the
 * store's notations under the mounted hook. It must go back to loading, since undefined `entries`
 * would otherwise pass for a plan without days.
 */
import { signedInStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { clearCoachProductNotations } from '@/store/coaching/coachProductNotations';
import { DEMO_PROGRAM_ID } from '../../../sandbox/workouts/demoIds';
import { usePlan } from './usePlan';

test("a plan does not pass for empty when another program's has taken its place in the store", async () => {
  const store = await signedInStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => usePlan({ id: DEMO_PROGRAM_ID, programStatus: 'active' }), { wrapper });
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current.entries).toBeDefined());
  expect(result.current.loading).toBe(false);
  // The hook does not load again by itself here, as its id is the same.
  await act(async () => store.dispatch(clearCoachProductNotations()));
  expect(result.current).toMatchObject({ entries: undefined, loading: true, failed: false });
});
