/*
 * Tests the requested comment input through a small page that wraps a button in the keyboard
 * wrapper. The first test follows one text through closing, a refused sending and a successful
 * one. The second checks where the field stands when the system takes up room at the bottom.
 */
import { signedInStore } from '@test/store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { KeyboardWrapper } from './KeyboardWrapper';
import { type KeyboardRequest, useRequestedCommentInput } from './useCommentInput';

/**
 * Its props are the request itself, so a test decides through `sendTextCB` how sending ends.
 */
function Page(request: KeyboardRequest) {
  const { keyboard, onRenderKeyboard } = useRequestedCommentInput();
  return (
    <KeyboardWrapper {...keyboard}>
      <Button title="Write" onPress={() => onRenderKeyboard(request)} />
    </KeyboardWrapper>
  );
}

test('the inline field keeps a text that was put aside or refused, and forgets one that was sent', async () => {
  // The first sending is refused and the second succeeds, and the loop below relies on that order.
  const sendTextCB = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await render(
    <Provider store={await signedInStore()}>
      <Page sendTextCB={sendTextCB} />
    </Provider>,
  );
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name}$`, 'i') }));
  // The pattern also matches an empty value, so null means that no field is rendered at all.
  const field = () => screen.queryByDisplayValue(/.*/);

  expect(field()).toBeNull();
  await press('Write');
  await fireEvent.changeText(screen.getByDisplayValue(''), 'Well run');
  await press('Close');
  expect(field()).toBeNull();

  // Nothing is typed here. Round 1 sends the text kept after closing, and round 2 sends the same
  // text, which came back after the refusal.
  for (const attempt of [1, 2]) {
    await press('Write');
    await press('Send');
    expect(sendTextCB).toHaveBeenNthCalledWith(attempt, 'Well run');
  }
  await press('Write');
  expect(field()?.props.value).toBe('');
}, 60_000);

test('without the keyboard, the field stands above the bar of the system', async () => {
  await render(
    <Provider store={await signedInStore()}>
      <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
        <Page sendTextCB={jest.fn()} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: /write/i }));
  // 48 is the bottom inset given above.
  expect(screen.getByRole('button', { name: 'Close' }).parent).toHaveStyle({ bottom: 48 });
});
