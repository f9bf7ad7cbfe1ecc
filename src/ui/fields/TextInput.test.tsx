/*
 * Checks what `TextInput` adds to the native input: a "Done" bar on iOS, the selection on focus,
 * and, through `CommentBox`, the look of a focused field. Expectations that depend on the platform
 * read `Platform.OS`, so the same tests hold on each one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { CommentBox } from './CommentBox';
import { TextInput } from './TextInput';

test('on iOS each field that asks for a "Done" bar gets one of its own', async () => {
  await render(
    <>
      <TextInput label="Height" doneBar />
      <TextInput label="Weight" doneBar />
      <TextInput label="Name" />
    </>,
  );
  // A field without a bar has no ID and drops out here, which leaves the IDs of "Height" and
  // "Weight" on iOS and an empty list elsewhere.
  const named = screen.getAllByLabelText(/Height|Weight|Name/).flatMap(({ props }) => props.inputAccessoryViewID ?? []);
  const bars = screen.container.queryAll(({ props }) => props.nativeID).map(({ props }) => props.nativeID);
  expect(bars).toEqual(named);
  // Equal lists alone would also pass if both fields shared one ID. The set shows that they
  // differ.
  expect(new Set(bars).size).toBe(Platform.OS === 'ios' ? 2 : 0);
});

test('a field that opens with the keyboard selects what a number typed now shall replace', async () => {
  const setSelection = jest.fn();
  await render(<TextInput label="Weight" value="72" autoFocus selectTextOnFocus />);
  // The event brings its own target, so the call can be seen without a native input. "72" has two
  // characters, hence 0 to 2.
  await fireEvent(screen.getByLabelText('Weight'), 'focus', { target: { setSelection } });
  expect(setSelection).toHaveBeenCalledWith(0, 2);
});

test('a field that is typed in gets a ring, which on Android only takes on a colour', async () => {
  await render(<CommentBox value="" onChange={() => {}} />);
  const look = () => StyleSheet.flatten(screen.getByLabelText('Comment').props.style);
  const before = look();
  await fireEvent(screen.getByLabelText('Comment'), 'focus');
  // Keeps the names of the style keys whose value differs after the focus, so a second changed key
  // would fail the test too.
  const changed = Object.entries(look()).flatMap(([key, value]) => (before[key] === value ? [] : key));
  expect(changed).toEqual([Platform.OS === 'android' ? 'outlineColor' : 'boxShadow']);
});
