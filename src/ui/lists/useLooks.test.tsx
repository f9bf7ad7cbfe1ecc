/*
 * Runs `useLooks` on fake timers inside a hand-made navigation object, whose focus and blur
 * listeners the test calls itself, and counts the looks.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useLooks } from './useLooks';

test('nothing is looked for in a tab that is not open', async () => {
  jest.useFakeTimers();
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => false,
    addListener: (event: string, listener: () => void) => {
      listeners[event] = listener;
      return () => delete listeners[event];
    },
  } as unknown as NavigationProp<ParamListBase>;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const look = jest.fn();
  const { unmount } = await renderHook(() => useLooks(look, 100), { wrapper });

  const looksIn = (ms: number) => {
    look.mockClear();
    jest.advanceTimersByTime(ms);
    return look.mock.calls.length;
  };
  expect(looksIn(1000)).toBe(0);
  listeners.focus?.();
  // One look every 100 ms makes 10 in 1000 ms.
  expect(looksIn(1000)).toBe(10);
  listeners.blur?.();
  expect(looksIn(1000)).toBe(0);
  // In focus again before the unmount, so that a timer is running for the cleanup to stop.
  listeners.focus?.();
  await unmount();
  expect(looksIn(1000)).toBe(0);
  // Unsubscribing deletes a listener's entry, so an empty record shows that both are gone.
  expect(listeners).toEqual({});
});
