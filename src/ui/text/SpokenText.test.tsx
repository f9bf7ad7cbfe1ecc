/*
 * Renders a selector and an input in one form and spies on the phone's announcements, to check
 * which changes of their texts are spoken, in which order and how often.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { HorizontalSelector } from '../buttons/HorizontalSelector';
import { SimpleInput } from '../fields/SimpleInput';

test('phones say what is wrong once for each text, and of a page that opens only what changes', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const form = (month: string, errorText?: string) => (
    <>
      <HorizontalSelector value={month} onLeft={jest.fn()} onRight={jest.fn()} />
      <SimpleInput placeholder="Email" touched errorText={errorText} />
    </>
  );
  await render(form('May'));
  expect(say).not.toHaveBeenCalled();

  // The first round adds only the error, the second changes only the month, so the error that
  // stays is not said again.
  for (const month of ['May', 'June']) await screen.rerender(form(month, 'Write your address'));
  // Once the error has gone, the same words count as new when they come back.
  await screen.rerender(form('June'));
  await screen.rerender(form('June', 'Write your address'));
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Write your address', 'June', 'Write your address']);
  expect(say).toHaveBeenCalledWith('June', { queue: true });
});
