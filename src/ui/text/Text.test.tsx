/*
 * Checks what `Text` does to its children before they are drawn: it drops values that cannot be
 * shown, and ties the last two words of a centred text together with a non-breaking space.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Text, type TextProps } from './Text';

test('what is no text is left out, and the rest still reads', async () => {
  const odd = { id: 1 } as unknown as string;
  await render(
    <Text>
      {odd}Squat, {Number.NaN}
      {[3, odd]} x <Text>10</Text>
    </Text>,
  );
  expect(screen.getByText('Squat, 3 x 10')).toBeVisible();
});

test('a centred text does not end in a line of one short word', async () => {
  const window = Dimensions.get('window');
  const shown = async (text: string, props?: TextProps, fontScale = 1) => {
    // Has to come before the render, during which `Text` reads the font scale.
    Dimensions.set({ window: { ...window, fontScale } });
    const { toJSON, unmount } = await render(<Text {...props}>{text}</Text>);
    // The string as it was handed to the native text, so that the kind of space can be compared
    // exactly.
    const [child] = (toJSON() as { children?: unknown[] }).children ?? [];
    await unmount();
    return child;
  };
  const text = 'Create a challenge of your own and invite your friends.';
  // "your friends." has 13 characters, within the 15 that may move to the last line together.
  expect(await shown(text, { align: 'center' })).toBe('Create a challenge of your own and invite your\u00a0friends.');
  expect(await shown(text)).toBe(text);
  // What is too long to move along stays free, or it would be broken in two.
  const long = 'Schalte bitte die Benachrichtigungen ein.';
  // "Benachrichtigungen ein." has 23 characters, too many to be tied.
  expect(await shown(long, { align: 'center' })).toBe(long);
  expect(await shown(text, { align: 'center' }, 1.6)).toBe(text);
  // A shop may not know a code with other spaces.
  expect(await shown(text, { align: 'center', selectable: true })).toBe(text);
  // Gives back the window that `shown` changed, for whatever runs next.
  Dimensions.set({ window });
});
