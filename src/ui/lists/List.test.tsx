/*
 * Renders `List` with small sets of props and checks what a member would see or be able to do.
 * `draw` fills in the required props, so the table-driven cases pass only what they vary: the
 * states shown, their order on screen and the request that a retry makes. The keyboard cases
 * render the list themselves, since they need the view and keyboard-room providers around it, and
 * read the result from the prop that reaches the native list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { HasKeyboardRoom } from '../layout/useKeyboardInsets';
import { Text } from '../text/Text';
import { List } from './List';
import { TabInView } from './useReturn';

type Props = Partial<ComponentProps<typeof List<number>>>;

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);
/**
 * The given props are spread last, so a case can replace any default; without `data` the list is
 * empty.
 */
const draw = (props: Props) =>
  render(
    <List
      testID="list"
      data={[]}
      keyExtractor={String}
      renderItem={({ item }) => <Text>Row {item}</Text>}
      {...props}
    />,
  );

// Each row gives the props and the parts expected on screen. Loading wins over failure when both
// are set, and `empty: null` leaves a list without rows showing nothing at all.
test.each<[Props, string[]]>([
  [{}, ['empty']],
  [{ loading: true }, ['spinner']],
  [{ failed: true }, ['failed']],
  [{ failed: true, loading: true }, ['spinner']],
  [{ data: [1], loading: true }, ['rows', 'spinner']],
  [{ data: [1], failed: true }, ['rows', 'failed']],
  [{ empty: null }, []],
])('a list with %j shows %j', async (props, expected) => {
  await draw(props);
  // The key order here is the order that the expected arrays must use; it says nothing about where
  // the parts stand on the screen.
  const shown = {
    rows: screen.queryByText(/^Row/),
    empty: screen.queryByText('Nothing here yet'),
    spinner: screen.queryByLabelText('Loading'),
    failed: screen.queryByText('Could not load'),
  };
  // A part that was not found becomes an empty array, which `flatMap` drops, so only the names of
  // the parts found remain.
  expect(Object.entries(shown).flatMap(([name, element]) => (element ? name : []))).toEqual(expected);
});

test.each([
  ['a refresh', true, ['Could not load', 'Retry', 'Row 1']],
  ['a later page', false, ['Row 1', 'Could not load', 'Retry']],
])('a failure of %s is told where the member looks', async (_what, refreshFailed, expected) => {
  await draw({ data: [1], failed: true, refreshFailed, onRefresh: jest.fn() });
  // Matches come in tree order, so this compares positions as well as texts. The children of a row
  // are the array `['Row ', 1]`, which is flattened and joined to `Row 1`; a single string passes
  // through unchanged.
  expect(screen.getAllByText(/./).map((text) => [text.props.children].flat().join(''))).toEqual(expected);
});

test.each([
  [0, 'refresh'],
  [3, 'next page'],
])('with %i rows, trying again asks for the %s', async (count, expected) => {
  const asked: string[] = [];
  // Both callbacks are given in both cases, so the row count alone decides which one is asked.
  // Comparing the whole array also catches a retry that calls both, or one of them twice.
  await draw({
    data: rows(count),
    failed: true,
    onRefresh: () => asked.push('refresh'),
    onEndReached: () => asked.push('next page'),
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(asked).toEqual([expected]);
});

test('a thousand rows mount no more than twenty do', async () => {
  await draw({ data: rows(1000) });
  // The limit is on mounted rows, not visible ones: with 1000 items, at most 20 may exist after
  // the first render.
  expect(screen.getAllByText(/^Row/).length).toBeLessThanOrEqual(20);
});

// The columns are whether the tab is in view, whether the page already makes room, and whether the
// list should adjust. Only the first case, in view and without room made elsewhere, expects true.
test.each([
  ['in view', true, false, true],
  ['beneath a popup', false, false, false],
  ['in a page that makes room itself', true, true, false],
])('a list %s moves for the keyboard, or not', async (_where, isInView, hasRoom, moves) => {
  await render(
    <TabInView value={isInView}>
      <HasKeyboardRoom value={hasRoom}>
        <List testID="list" data={[1]} keyExtractor={String} renderItem={() => null} />
      </HasKeyboardRoom>
    </TabInView>,
  );
  expect(screen.getByTestId('list').props.automaticallyAdjustKeyboardInsets).toBe(moves);
});

test("a list that is left for a page while a search's keyboard is up gives back its room when that goes", async () => {
  // The spy has to be in place before the first render, or the listeners added while mounting
  // would not be recorded for the later step.
  const listen = jest.spyOn(Keyboard, 'addListener');
  const isVisible = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const page = (isInView: boolean) => (
    <TabInView value={isInView}>
      <List testID="list" data={[1]} keyExtractor={String} renderItem={() => null} />
    </TabInView>
  );
  const moves = () => screen.getByTestId('list').props.automaticallyAdjustKeyboardInsets;
  const { rerender } = await render(page(true));
  await rerender(page(false));
  // The list is out of view by now, but the keyboard is still up, so the room must stay until it
  // closes.
  expect(moves()).toBe(true);

  // The state changes before the event is sent, so a listener that asks whether the keyboard is
  // visible already gets false.
  isVisible.mockReturnValue(false);
  await act(async () => {
    // No real keyboard exists here, so the recorded handlers are called by hand. Other keyboard
    // events are skipped, and `act` lets the state updates finish before the next check.
    for (const [event, tell] of listen.mock.calls) if (event === 'keyboardDidHide') (tell as () => void)();
  });
  expect(moves()).toBe(false);
  // A popup's keyboard does not move it.
  isVisible.mockReturnValue(true);
  // The same page is drawn again, still out of view. Unlike before, the keyboard came up after the
  // list was left, so the result must stay false.
  await rerender(page(false));
  expect(moves()).toBe(false);
});
