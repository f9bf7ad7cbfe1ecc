/*
 * Checks when `LongText` offers its button, with layout events fired by hand, as nothing is really
 * laid out in a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { prose } from '../layout/Section';
import { LongText } from './LongText';

const { fontScale } = Dimensions.get('window');

/**
 * Reports a height worth this many lines at the window's font scale, by which `LongText` divides
 * it again.
 */
const lay = (text: string, lines: number) =>
  fireEvent(screen.getByText(text), 'layout', {
    nativeEvent: { layout: { height: lines * prose.lineHeight * fontScale } },
  });

test('a short text in place of a long one offers no more of it', async () => {
  await render(<LongText text="Long" />);
  await lay('Long', 5);
  expect(screen.getByRole('button', { name: 'Show more' })).toBeVisible();
  await screen.rerender(<LongText text="Short" />);
  await lay('Short', 1);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a phone that enlarges high lines less than low ones offers the rest of a long text', async () => {
  await render(<LongText text="Long" />);
  // Below the limit of 4.5 lines, so the height alone brings no button; the five lines counted
  // next do.
  await lay('Long', 4.4);
  await fireEvent(screen.getByText('Long'), 'textLayout', { nativeEvent: { lines: Array(5).fill({}) } });
  expect(screen.getByRole('button', { name: 'Show more' })).toBeVisible();
});
