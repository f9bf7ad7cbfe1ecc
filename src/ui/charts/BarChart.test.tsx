/*
 * Renders bar charts with figures, gives them a width of 300 through a layout event, and checks
 * what the figures say and where the last one stands.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { BarChart } from './BarChart';

// Only values from 1000 up are shortened, so 950 keeps its digits.
test('bars in thousands write a small value out, and a day without any as 0', async () => {
  const points = [0, 950, 12_345].map((y, index) => ({ x: index + 1, y }));
  await render(<BarChart figures kilo series={[points]} marks={[{}, {}, {}]} />);
  await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const text of ['0', '950', '12.3k'])
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
});

// The last of 31 bars carries the long text, 333 minutes, close to the scale on the right. Its box
// is wider than the text, so the check goes from the middle of the box plus half the text, 21.
test('the time above the last of many bars stays clear of the scale', async () => {
  const points = Array.from({ length: 31 }, (_, index) => ({ x: index + 1, y: index === 30 ? 333 : 60 }));
  const levels = [{ value: 360, text: '6h' }];
  await render(<BarChart figures hours series={[points]} levels={levels} marks={points.map(() => ({}))} />);
  await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
  const figure = screen.getByText('5h\u00a033m', { includeHiddenElements: true });
  const { left, width } = StyleSheet.flatten(figure.parent?.props.style);
  // Six letters of 7, and the scale's text begins at 287.
  expect(left + width / 2 + 21).toBeLessThan(287);
});
