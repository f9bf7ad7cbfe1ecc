/*
 * Checks what buttons pass on to the platform: font scaling, fading, accessibility state and
 * edition colours. Most cases render a button and inspect the resulting elements, while the last
 * calls `buttonColors` directly.
 */
import { playEdition } from '@test/device';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { GradientButton } from './GradientButton';
import { Touchable } from './Touchable';

test("a title cancels the system's font scale, also once that changes, and a preset's colour holds over the caller's", async () => {
  await render(<GradientButton text="Save" colorPreset="primary" textStyle={{ color: 'red', lineHeight: 26 }} />);
  const window = Dimensions.get('window');
  // The line height given is 26, and 26 / 1.3 = 20, which the system's scaling brings back to 26
  // on screen.
  await act(() => Dimensions.set({ window: { ...window, fontScale: 1.3 } }));
  expect(screen.getByText('Save')).toHaveStyle({ fontSize: 11, lineHeight: 20 });
  // The window is global to these tests, so the original scale is put back.
  await act(() => Dimensions.set({ window }));
  expect(screen.getByText('Save')).not.toHaveStyle({ color: 'red' });
});

test('Android fades a disabled button as one picture, in which its title can be read', async () => {
  await render(<GradientButton text="Save" disabled />);
  const faded = screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.opacity === 0.5);
  // Comparing with a list of one checks two things: a single element carries the 0.5 opacity, and
  // it is the one with the compositing flag. A second faded element would lengthen the list.
  expect(faded.map(({ props }) => props.needsOffscreenAlphaCompositing)).toEqual([true]);
});

test('phones are told which button is the chosen one, and what a long press does', async () => {
  const onLongPress = jest.fn();
  await render(
    <>
      <Touchable label="From" aria-pressed onLongPress={onLongPress} longPressLabel="Remove" />
      <Touchable label="Oslo" aria-current />
      <Touchable label="Bergen" aria-current={false} />
    </>,
  );
  // "From" counts through `aria-pressed` and "Oslo" through `aria-current`. "Bergen" passes false
  // and must stay out.
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);
  const held = screen.getByRole('button', { name: 'From' });
  expect(held.props.accessibilityActions).toEqual([{ name: 'longpress', label: 'Remove' }]);
  await fireEvent(held, 'accessibilityAction', { nativeEvent: { actionName: 'longpress' } });
  expect(onLongPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['pelno', '#FFFFFF'],
  ['morvanta', '#000000'],
])("in %s a button without a preset has the edition's own title colour, %s", async (edition, title) => {
  playEdition(edition);
  // Imported only after `playEdition`, since the module reads the brand's colours as it loads.
  const { buttonColors } = await import('./buttonColors');
  expect(buttonColors(undefined).title).toBe(title);
});
