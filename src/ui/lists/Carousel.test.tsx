/*
 * Runs the carousel on fake time inside a navigation context that is always focused, since its
 * timer runs only on a focused screen. Which page is in sight is read from the texts that are not
 * hidden. The tests cover turning, dragging, listening with a screen reader, and the swipe back.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform, Text } from 'react-native';
import { Carousel } from './Carousel';

const setOptions = jest.fn();
const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  getParent: () => undefined,
  setOptions,
} as unknown as NavigationProp<ParamListBase>;
const carousel = (...data: string[]) => (
  <NavigationContext value={navigation}>
    <Carousel data={data} keyExtractor={(item) => item} renderPage={(item) => <Text>{item}</Text>} />
  </NavigationContext>
);

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
/**
 * The queries pass over what is `aria-hidden`, as all pages but the current one are.
 */
const shown = () => screen.getAllByText(/./).map(({ children }) => children.join());

test('a carousel turns by itself, but not under a finger, and shows a page also when a reload brings fewer', async () => {
  jest.useFakeTimers();
  await render(carousel('Run', 'Swim', 'Row'));
  // Two turns of 7 seconds: from Run to Swim to Row.
  await pass(14);
  expect(shown()).toEqual(['Row']);

  await screen.rerender(carousel('Run', 'Swim'));
  // The count of turns stays at 2, and 2 modulo 2 pages is 0, the first.
  expect(shown()).toEqual(['Run']);

  // From the text to its page, and from there to the frame that holds the responder.
  const frame = screen.getByText('Run').parent?.parent;
  if (!frame) throw new Error('The page has no frame.');
  const touchHistory = { touchBank: [], numberActiveTouches: 1, indexOfSingleActiveTouch: 0, mostRecentTimeStamp: 1 };
  // The grant marks the carousel as dragged, which clears its timer, so even a minute turns
  // nothing.
  await fireEvent(frame, 'responderGrant', { touchHistory });
  await pass(60);
  expect(shown()).toEqual(['Run']);
  await fireEvent(frame, 'responderTerminate', { touchHistory });
  // Letting go settles on the same page and starts a fresh interval. After its 7 seconds the count
  // is 3, and 3 modulo 2 is 1: Swim.
  await pass(7);
  expect(shown()).toEqual(['Swim']);
});

test('who listens reaches every page of a carousel, and none goes away', async () => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  await render(carousel('Run', 'Swim', 'Row'));
  await pass(14);
  // Nothing is hidden in the strip for listeners, and the timer never starts.
  expect(shown()).toEqual(['Run', 'Swim', 'Row']);
});

test("an iPhone's page isn't swiped away by who turns a carousel back", async () => {
  setOptions.mockClear();
  await render(carousel('Run'));
  // A single page can't be turned, so the screen's own gesture is left as it is.
  expect(setOptions).not.toHaveBeenCalled();
  await screen.rerender(carousel('Run', 'Swim'));
  const fromEdge = { gestureResponseDistance: { end: expect.any(Number) } };
  expect(setOptions.mock.calls).toEqual(Platform.OS === 'ios' ? [[fromEdge]] : []);
});
