import { render, screen } from '@testing-library/react-native';
import { Figures } from './StatsCard';

test.each(['22.5 kg', '22,5 kg'])('the unit of %s is set apart from its number', async (value) => {
  await render(<Figures figures={[{ title: 'Weight', value }]} columns={2} />);
  expect(screen.getByText(' kg')).toBeVisible();
});
