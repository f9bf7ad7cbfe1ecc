/*
 * Records the order in which the menu's action and its closing callback run, with the test playing
 * the owner that sets and clears display. Together the cases check that an opening is reported as
 * closed once, whoever closes it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BottomMenu } from './BottomMenu';

function setUp() {
  const calls: string[] = [];
  const menu = (display: boolean) => (
    <BottomMenu
      display={display}
      menu={[{ title: 'Delete', action: () => calls.push('action') }]}
      onCloseCB={() => calls.push('closed')}
    />
  );
  return { calls, menu };
}

beforeEach(() => jest.useFakeTimers());

test('a double tap runs the action once, and the menu can be opened again', async () => {
  const { calls, menu } = setUp();
  await render(menu(true));
  const row = screen.getByRole('button', { name: 'Delete' });
  await fireEvent.press(row);
  // The same row is pressed again before display is cleared, so the menu itself has to ignore it.
  await fireEvent.press(row);
  await screen.rerender(menu(false));
  expect(calls).toEqual(['action', 'closed']);

  await screen.rerender(menu(true));
  await fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // Just one more "closed": Cancel runs no action, and the reopened menu accepts a press again.
  expect(calls).toEqual(['action', 'closed', 'closed']);
});

test('a closing by the owner is reported, but not a menu that never opened', async () => {
  const { calls, menu } = setUp();
  await render(menu(false));
  // Opening first matters: the menu drawn closed has called nothing so far, and only the closing
  // after this one may be reported.
  await screen.rerender(menu(true));
  expect(calls).toEqual([]);
  await screen.rerender(menu(false));
  expect(calls).toEqual(['closed']);
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});
