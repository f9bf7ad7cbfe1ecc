/*
 * Checks that a number and two spellings of one week give the same short label and accessible
 * name.
 */
import { render, screen } from '@testing-library/react-native';
import { WeekBars } from './WeekBars';

test.each([44, 'w.44', '44_2026'])('the week that a service calls %s reads as week 44', async (week) => {
  await render(<WeekBars weeks={[{ week, value: 90 }]} max_week={90} />);
  expect(screen.getByText('w.44')).toBeTruthy();
  expect(screen.getByLabelText('Week 44: 90 min')).toBeTruthy();
});
