/*
 * Draws a single point with no dots asked for, after the layout event without which the frame
 * stays empty.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CurveChart } from './CurveChart';

test('a value that was entered before a period of one day shows as a dot', async () => {
  await render(<CurveChart points={[{ x: 1, y: 3 }]} dots={[]} marks={[{}]} />);
  await fireEvent(screen.root as never, 'layout', { nativeEvent: { layout: { width: 300 } } });
  expect(JSON.stringify(screen.toJSON())).toMatch(/M[\d.]+ [\d.]+h0\.01/);
});
