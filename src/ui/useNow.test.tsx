/*
 * Runs both hooks on a fake clock, to show that they follow the minute timer and the app's return,
 * and share one subscription.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useNow, useToday } from './useNow';

const at = (time: string) => new Date(`2026-05-20T${time}`).getTime();

test('the minute and the day move on by themselves, and when the app comes back', async () => {
  jest.useFakeTimers({ now: at('23:58:40') });
  let report = (_state: AppStateStatus) => {};
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    report = listener as typeof report;
    return { remove };
  });
  const { result, unmount } = await renderHook(() => [useToday(), useNow()]);
  expect(result.current).toEqual(['2026-05-20', at('23:58')]);
  await act(() => jest.advanceTimersByTime(20_000));
  expect(result.current).toEqual(['2026-05-20', at('23:59')]);
  await act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toEqual(['2026-05-21', at('24:00')]);

  // No timer runs while the phone sleeps.
  jest.setSystemTime(at('24:00') + 90_000_000);
  // The clock has jumped 25 hours, to 01:00 on the 22nd. Setting the time fires no timer, so only
  // this report can wake the hooks.
  await act(() => report('active'));
  expect(result.current).toEqual(['2026-05-22', at('24:00') + 90_000_000]);
  await unmount();
  // Two hooks listened, but one clock served both.
  expect(remove).toHaveBeenCalledTimes(1);
});
