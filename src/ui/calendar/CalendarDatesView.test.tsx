/*
 * Runs the strip of days inside a stateful owner, with today on Wednesday 11 March 2026, at index
 * 9 of three weeks. The owner passes each choice back as the selected date and keeps the flag that
 * sends the strip to today, so a request makes its full round: flag up, today selected, flag down.
 * The tests read the outcome from the calls of the two mocks and from what is on screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { brand } from '@/config/style';
import { addDays } from '@/lib/days';
import { CalendarDatesView, type CalendarDatesViewProps } from './CalendarDatesView';

/**
 * The argument has to be a Monday, since the strip cuts its pages every seven days from index 0.
 */
const daysFrom = (monday: string) =>
  Array.from({ length: 21 }, (_, index) => {
    const key = addDays(monday, index);
    return { key, weekday: dayjs(key).format('ddd'), dayOfMonth: dayjs(key).format('D') };
  });

const days = daysFrom('2026-03-02');
const onDateSelected = jest.fn();
const updateCalendar = jest.fn();

/**
 * Mounting already raises the flag, so today is selected before a test presses anything. Props
 * passed in come last and win over the defaults.
 */
function Strip(props: Partial<CalendarDatesViewProps>) {
  const [setToToday, setFlag] = useState(false);
  const [day, setDay] = useState<string>();
  const choose = (chosen: string) => {
    setDay(chosen);
    onDateSelected(chosen);
  };
  const store = {
    setToToday,
    updateCalendar,
    requestToday: () => setFlag(true),
    acknowledgeToday: () => setFlag(false),
  };
  return (
    <NavigationContainer>
      <CalendarDatesView
        calendarDates={days}
        todayIndex={9}
        selectedDate={day}
        onDateSelected={choose}
        store={store}
        {...props}
      />
    </NavigationContainer>
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test.each([
  [59, '2026-03-13'],
  [61, '2026-03-11'],
])('back after %d seconds away, %s is selected', async (seconds, expected) => {
  // Every listener is kept, so that the test can send the app away and back by hand.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove() {} };
  });
  await render(<Strip />);
  await fireEvent.press(screen.getByRole('tab', { name: /Friday/ }));
  // The fake clock moves `Date.now()` too, which is what measures the absence. More than 60
  // seconds are needed: after 59 the pressed Friday stays, after 61 the selection returns to
  // today.
  await act(() => {
    for (const listener of listeners) listener('background');
    jest.advanceTimersByTime(seconds * 1000);
    for (const listener of listeners) listener('active');
  });
  expect(onDateSelected).toHaveBeenLastCalledWith(expected);
});

test('a list saved on another day and in another language is refreshed, and the new one starts on today', async () => {
  await render(<Strip calendarDates={days.map((day) => ({ ...day, weekday: 'mån' }))} daysPast={300} />);
  expect(updateCalendar.mock.calls).toEqual([[true, 300]]);

  // Today moves from 11 to 16 March. The 11th is in the new list too, at index 2, so it would stay
  // selected if a moved today didn't start the selection over.
  await screen.rerender(<Strip calendarDates={daysFrom('2026-03-09')} todayIndex={7} daysPast={300} />);
  expect(onDateSelected).toHaveBeenLastCalledWith('2026-03-16');
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Monday 16 March, Today');
});

test('planned training turns to the error colour once its day has passed', async () => {
  // The count of 0 draws no marker, while 1 and `true` draw one each, so exactly two are expected.
  await render(<Strip diaryOverview={{ '2026-03-10': { planned: 1, missed: 0 }, '2026-03-11': { planned: true } }} />);
  const [past, today, ...others] = screen.getAllByTestId(/marker/);
  expect(past).toHaveStyle({ backgroundColor: brand.colors.error });
  expect(today).toHaveStyle({ backgroundColor: '#BBB' });
  expect(others).toEqual([]);
});

// No day exists at index 0, so neither the mount nor the button has anything to report. The store
// is still asked to update, without a relabel.
test('an empty list selects nothing', async () => {
  await render(<Strip calendarDates={[]} todayIndex={0} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Show today' }));
  expect(onDateSelected).not.toHaveBeenCalled();
  expect(updateCalendar.mock.calls).toEqual([[false, undefined]]);
});
