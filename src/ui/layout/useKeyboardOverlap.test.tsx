/*
 * Plays a keyboard of 300 in a window of 800 to a frame whose measured height the test sets, and
 * reads the covered height from the text it draws. The listeners are caught as the hook adds them
 * and then called by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Keyboard, type KeyboardEvent, Platform, Text, type View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { useKeyboardOverlap } from './useKeyboardOverlap';

const WINDOW = 800;
const keyboard = { endCoordinates: { screenY: 500, height: WINDOW - 500 } } as KeyboardEvent;

/** A frame that begins at the top of its page or sheet. */
function Frame({ place }: { place: { height: number } }) {
  const { frame, covered } = useKeyboardOverlap();
  // Reads the height at each call, so a test can change `place` after drawing and the next
  // measurement sees it.
  const measureInWindow: View['measureInWindow'] = (tell) => tell(0, 0, 390, place.height);
  useImperativeHandle(frame.ref, () => ({ measureInWindow }) as View);
  return <Text onLayout={frame.onLayout}>{covered}</Text>;
}

async function openKeyboard(place: { height: number }, pageHeight = WINDOW) {
  // Must come before the render, whose effects add the listeners.
  const listen = jest.spyOn(Keyboard, 'addListener');
  await render(
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: 390, height: pageHeight }}>
      <Frame place={place} />
    </SafeAreaFrameContext>,
  );
  await act(async () => {
    // Fits both `keyboardWillShow` on iOS and `keyboardDidShow` elsewhere.
    for (const [event, tell] of listen.mock.calls) if (event.endsWith('Show')) tell(keyboard);
  });
}

test('the frame is measured again when the tab bar has made way for the keyboard', async () => {
  const place = { height: WINDOW - 90 };
  await openKeyboard(place);
  // The frame ends at 710 and the keyboard begins at 500.
  expect(screen.getByText('210')).toBeVisible();
  place.height = WINDOW;
  // Only a layout event makes the hook measure again. The frame now ends at 800, so 300 is
  // covered.
  await fireEvent(screen.getByText('210'), 'layout');
  expect(screen.getByText('300')).toBeVisible();
});

if (Platform.OS === 'ios') {
  test('in a sheet, which begins lower than the window, the keyboard covers as much', async () => {
    // Frame and page both end at 740, and 740 - (740 - 300) = 300. Reckoned from `screenY` it
    // would be 240.
    await openKeyboard({ height: WINDOW - 60 }, WINDOW - 60);
    expect(screen.getByText('300')).toBeVisible();
  });
}
