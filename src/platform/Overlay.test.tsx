/*
 * Checks that a field with autoFocus in an Overlay waits on Android until the dialog has been
 * shown, and asks at once elsewhere.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { TextInput } from '@/ui/fields/TextInput';
import { Overlay } from './Overlay';

test('a field in a sheet asks for the keyboard once the sheet can take it', async () => {
  await render(
    <Overlay label="Sheet" onRequestClose={() => {}}>
      <TextInput label="Phone" autoFocus />
    </Overlay>,
  );
  const asksForFocus = () => screen.getByLabelText('Phone').props.autoFocus;
  if (Platform.OS === 'android') {
    expect(asksForFocus()).toBe(false);
    // Triggers the Modal's onShow, which turns the overlay from 'opening' to 'shown'.
    await fireEvent(screen.getByLabelText('Sheet'), 'show');
  }
  expect(asksForFocus()).toBe(true);
});
