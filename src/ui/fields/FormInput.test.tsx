/*
 * Drives `FormInput` through its picker, date and plain text modes, and checks what the owner is
 * told, in which order, and when an error appears.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { FormInput } from './FormInput';

/**
 * Finds a control by its role and accessible name, which for the picker field joins the
 * placeholder and the shown option, as in 'Size, S'.
 */
const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

beforeEach(() => jest.useFakeTimers());

test('a picker reports the visit, the value and then the id, and follows its owner', async () => {
  // One array takes the calls of all three callbacks, so that their order is checked along with
  // their arguments.
  const calls: unknown[] = [];
  const picker = (value: string) => (
    <FormInput
      mode="picker"
      placeholder="Size"
      value={value}
      pickerValues={['S', 'M', 'L'].map((title, id) => ({ id, title, value: title.toLowerCase() }))}
      onBlur={() => calls.push('visited')}
      onChangeText={(chosen) => calls.push(chosen)}
      onConfirm={(id) => calls.push(id)}
    />
  );
  // No option has this value, and the field then shows the first one, S.
  await render(picker('unknown'));
  await press('Size, S');
  await press('L', 'radio');
  await press('Select');
  expect(calls).toEqual(['visited', 'l', 2]);
  expect(screen.getByLabelText('Size, L')).toBeTruthy();

  // A new value from the owner takes the place of what was chosen in the field.
  await screen.rerender(picker('m'));
  expect(screen.getByLabelText('Size, M')).toBeTruthy();
});

test('a date field reports the local day that was confirmed', async () => {
  const onChangeText = jest.fn();
  // Months count from 0, so this is 5 March, 23:30 local time. In a zone some hours west of
  // Greenwich it is already 6 March in UTC, and a day read from UTC would fail there.
  const lateEvening = new Date(2024, 2, 5, 23, 30);
  const event = { nativeEvent: { timestamp: lateEvening.getTime(), utcOffset: 0 } };
  await render(<FormInput mode="date" placeholder="Birthday" value="2024-03-01" onChangeText={onChangeText} />);
  await press(/Birthday/);

  // On Android the dialog is opened by a call, and its confirmed value is reported at once.
  // Otherwise the calendar is drawn in the tree, and its value waits for Select.
  if (Platform.OS === 'android') {
    const [dialog] = jest.mocked(DateTimePickerAndroid.open).mock.calls[0] ?? [];
    // The stored day has to open as local midnight, not as midnight in UTC.
    expect(dialog?.value).toEqual(new Date(2024, 2, 1));
    await act(async () => dialog?.onValueChange?.(event, lateEvening));
  } else {
    const [calendar] = screen.container.queryAll(({ type }) => type === 'DateTimePicker');
    await act(async () => calendar?.props.onValueChange(event, lateEvening));
    expect(onChangeText).not.toHaveBeenCalled();
    await press('Select');
  }
  expect(onChangeText.mock.calls).toEqual([['2024-03-05']]);
});

test('an error shows only once the field has been visited', async () => {
  await render(<FormInput placeholder="Name" errorText="Required" />);
  expect(screen.queryByText('Required')).toBeNull();
  await screen.rerender(<FormInput placeholder="Name" errorText="Required" touched />);
  expect(screen.getByText('Required')).toBeTruthy();
});
