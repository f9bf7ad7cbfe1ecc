/*
 * Two strips share one store here, and each must report a chosen date once for every request to
 * return to today. The second round proves that the strips also reset the flag after answering.
 */
import { NavigationContainer } from '@react-navigation/native';
import { signedInStore } from '@test/store';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { shouldSetCurrentDate, updateCalendar } from '@/store/calendar/calendar';
import { DayStrip } from './DayStrip';

test('two strips both answer every request to return to today', async () => {
  const store = await signedInStore();
  await store.dispatch(updateCalendar());
  const { dates, todayIndex = 0 } = store.getState().training;
  const [first, second] = [jest.fn(), jest.fn()];
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <DayStrip calendarDates={dates} todayIndex={todayIndex} selectedDate={undefined} onDateSelected={first} />
        <DayStrip calendarDates={dates} todayIndex={todayIndex} selectedDate={undefined} onDateSelected={second} />
      </NavigationContainer>
    </Provider>,
  );

  for (let request = 0; request < 2; request += 1) {
    // The request only flips this flag, so one still raised from the round before would be lowered
    // by the next dispatch instead of asking anew.
    expect(store.getState().training.setToToday).toBe(false);
    // Drops the calls made on mounting and in the round before.
    jest.clearAllMocks();
    await act(() => void store.dispatch(shouldSetCurrentDate()));
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1]);
  }
});
