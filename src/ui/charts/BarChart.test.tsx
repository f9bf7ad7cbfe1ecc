import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { BarChart } from './BarChart';

test('bars in thousands write a small value out, and a day without any as 0', async () => {
  const points = [0, 950, 12_345].map((y, index) => ({ x: index + 1, y }));
  await render(<BarChart figures kilo series={[points]} marks={[{}, {}, {}]} />);
  await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const text of ['0', '950', '12.3k'])
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
});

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

test.each([
  ['moves over the days to come', { 10: 90, 19: 60, 20: 36 }, ['90', '36']],
  ['has no room at the end', { 10: 900, 30: 600, 31: 360 }, ['900']],
  ['takes the place of the highest', { 19: 90, 20: 85 }, ['85']],
])(
  'the figure of the latest of many bars, beside a higher one, %s',
  async (_, heights: Record<number, number>, shown) => {
    const points = Array.from({ length: 31 }, (_day, index) => ({ x: index + 1, y: heights[index + 1] ?? 0 }));
    await render(<BarChart figures series={[points]} marks={points.map(() => ({}))} />);
    await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
    const figures = screen.getAllByText(/./, { includeHiddenElements: true });
    expect(figures.map(({ props }) => props.children)).toEqual(shown);
    const { left, width } = StyleSheet.flatten(figures.at(-1)?.parent?.props.style);
    // Two digits of 7. The bar of the 19th ends at 181.
    if (heights[19]) expect(left + width / 2 - 7).toBeGreaterThan(181);
  },
);
