/*
 * Checks how key figures are split, folded and laid out, by drawing them and looking for what a
 * reader would find.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Figures, StatsCard } from './StatsCard';

test.each(['22.5 kg', '22,5 kg'])('the unit of %s is set apart from its number', async (value) => {
  await render(<Figures figures={[{ title: 'Weight', value }]} columns={2} />);
  // The unit keeps its leading space and is a text of its own, so it can be found alone.
  expect(screen.getByText(' kg')).toBeVisible();
});

test.each([
  [false, 1],
  [true, 0],
])('of four figures, the last is folded away unless all are wanted (%s)', async (whole, folds) => {
  const figures = ['1', '2', '3', '4'].map((value) => ({ title: `Figure ${value}`, value }));
  await render(<StatsCard figures={figures} whole={whole} />);
  expect(screen.queryAllByRole('button', { name: 'Show all figures' })).toHaveLength(folds);
});

// A width of 320 with a text scale of 1.3 has room for floor(320 / 1.3 / 75) = 3 columns. Four are
// asked for, so it falls back to two, at 50% each.
test.each<[number, number, number, `${number}%`]>([
  [390, 1, 4, '25%'],
  [320, 1, 3, '33%'],
  [390, 1.3, 3, '33%'],
  [320, 1.6, 3, '50%'],
  [320, 1.3, 4, '50%'],
])('on a phone %d wide with a text of %d, a column of %d takes %s', async (width, fontScale, columns, share) => {
  const window = Dimensions.get('window');
  await act(() => Dimensions.set({ window: { ...window, width, fontScale } }));
  await render(<Figures figures={[{ title: 'Weight', value: '68.4 kg' }]} columns={columns} />);
  expect(screen.getByText('Weight').parent).toHaveStyle({ width: share });
  // Dimensions are shared by all tests, so the former window is put back.
  await act(() => Dimensions.set({ window }));
});
