import { fireEvent, render, screen } from '@testing-library/react-native';
import { BarChart } from './BarChart';

test('bars in thousands write a small value out, and a day without any as 0', async () => {
  const points = [0, 950, 12_345].map((y, index) => ({ x: index + 1, y }));
  await render(<BarChart figures kilo series={[points]} marks={[{}, {}, {}]} />);
  await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const text of ['0', '950', '12.3k'])
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeTruthy();
});
