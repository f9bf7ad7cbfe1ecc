import { render, screen } from '@testing-library/react-native';
import { Figures, StatsCard } from './StatsCard';

test.each(['22.5 kg', '22,5 kg'])('the unit of %s is set apart from its number', async (value) => {
  await render(<Figures figures={[{ title: 'Weight', value }]} columns={2} />);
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
