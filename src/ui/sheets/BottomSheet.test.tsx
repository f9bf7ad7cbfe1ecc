/*
 * Drives the sheet's touch handlers directly, since a pull is a matter of where a finger starts,
 * moves and lets go. The first case ties the pull to the scroll position of the text inside; the
 * second checks a sheet whose pulling is switched off.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { SwipedScrollView } from './SwipeDown';

const at = (pageY: number) => ({ nativeEvent: { pageY } });

test('a sheet that can be pulled down closes when it is pulled far enough, and not while its text is scrolled', async () => {
  const onClose = jest.fn();
  await render(
    <BottomSheet visible canBePulled title="Info" onClose={onClose}>
      <SwipedScrollView testID="text">
        <Text>Who has the most points comes first.</Text>
      </SwipedScrollView>
    </BottomSheet>,
  );
  const sheet = () => {
    // Finds the view by the handler it carries, as it has no role or test id to ask for.
    const [found] = screen.container.queryAll(({ props }) => props.onMoveShouldSetResponderCapture);
    if (!found) throw new Error('Nothing follows the finger.');
    return found;
  };
  // Asks whether the sheet would claim a move to this height. The last start sent was at 400, so
  // 500 means 100 points down.
  const takes = (pageY: number) => sheet().props.onMoveShouldSetResponderCapture(at(pageY));
  // Each pull starts at 400: one to 440 covers 40 points and must not close the sheet, one to 500
  // covers 100 and must.
  const pull = async (pageY: number) => {
    sheet().props.onStartShouldSetResponderCapture(at(400));
    await fireEvent(sheet(), 'responderRelease', at(pageY));
  };

  // An iPhone scrolls nothing while a view around it holds the touch.
  const holdsTouch = screen.getByTestId('text').queryAll(({ props }) => props.onStartShouldSetResponder?.());
  expect(holdsTouch).toHaveLength(1);

  await pull(440);
  expect(onClose).not.toHaveBeenCalled();
  await fireEvent.scroll(screen.getByTestId('text'), { nativeEvent: { contentOffset: { y: 50 } } });
  // With the text scrolled down by 50, the same move belongs to the text; back at 0 it belongs to
  // the sheet.
  expect(takes(500)).toBe(false);
  await fireEvent.scroll(screen.getByTestId('text'), { nativeEvent: { contentOffset: { y: 0 } } });
  expect(takes(500)).toBe(true);
  await pull(500);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a touch on what lies over a sheet that can not be pulled now moves nothing', async () => {
  await render(
    <BottomSheet visible canBePulled={false} title="Period" onClose={() => {}}>
      <Text>From</Text>
    </BottomSheet>,
  );
  const [sheet] = screen.container.queryAll(({ props }) => props.onMoveShouldSetResponderCapture);
  expect(sheet?.props.onStartShouldSetResponder()).toBe(false);
});
