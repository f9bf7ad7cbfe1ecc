/*
 * Checks that WeekBar still renders the weeks before the one it begins at, here the last of four.
 */
import { render } from '@testing-library/react-native';
import { WeekBar } from './WeekBar';

test('a short course shows all its weeks, also in its last one', async () => {
  const view = { weeks: [[], [], [], []], week: 3, opening: 3, isOpen: () => true, choose() {} };
  const { findAllByRole } = await render(<WeekBar {...view} />);
  expect(await findAllByRole('tab')).toHaveLength(4);
});
