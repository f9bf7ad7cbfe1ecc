/*
 * Checks that adjustable controls answer a screen reader's increment and decrement, and that a
 * chart's tip can be tapped away. The slider and the wheel are wrapped in components that keep
 * their value in state, so that a change comes back to them as a prop; the chart pointer is
 * rendered without such state. One table lists the controls with the texts expected at first,
 * after a step up and after a step down.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Platform } from 'react-native';
import { Slider } from '@/platform/Slider';
import { ChartPointer } from './charts/ChartPointer';
import { layOut } from './charts/plot';
import { Wheel } from './sheets/Wheel';

const days = ['Monday', 'Tuesday', 'Wednesday'];

function Position() {
  const [value, setValue] = useState(300);
  return (
    <Slider label="Position" value={value} valueText={`${value} s`} min={0} max={600} color="red" onChange={setValue} />
  );
}

function Weekday() {
  const [index, setIndex] = useState(1);
  const choices = days.map((title, value) => ({ value, title }));
  return <Wheel label="Weekday" choices={choices} index={index} onIndexChange={setIndex} />;
}

const plot = layOut({ marks: days.map(() => ({})) }, [0, 10], 300, 200);
/**
 * Places count from 1 and distances from 0, so Wednesday is place 3 with `2 km`.
 */
const tips = days.map((day, index) => ({ place: index + 1, y: 5, lines: () => [day, `${index} km`] }));
const Distance = () => <ChartPointer label="Distance" plot={plot} tips={tips} />;

/**
 * The chart is expected to start at its last tip, so a step up changes nothing there.
 */
const parts: [string, ReactElement, string[]][] = [
  ['Weekday', <Weekday key="" />, ['Tuesday', 'Wednesday', 'Tuesday']],
  ['Distance', <Distance key="" />, ['Wednesday, 2 km', 'Wednesday, 2 km', 'Tuesday, 1 km']],
];
// Android's own slider is set without our help.
if (Platform.OS === 'ios') parts.push(['Position', <Position key="" />, ['300 s', '330 s', '300 s']]);

test.each(parts)('who listens to "%s" sets it by swipes', async (name, part, [first, raised, lowered]) => {
  await render(part);
  const swipe = async (actionName: string) =>
    fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', { nativeEvent: { actionName } });
  const expectValue = (text = '') =>
    expect(screen.getByRole('adjustable', { name })).toHaveAccessibilityValue({ text });
  expectValue(first);
  await swipe('increment');
  expectValue(raised);
  await swipe('decrement');
  expectValue(lowered);
});

test('a second tap at the same place of a chart takes away what it says', async () => {
  await render(<Distance />);
  const tap = async (locationX: number) => {
    const chart = screen.getByRole('adjustable');
    await fireEvent(chart, 'responderGrant', { nativeEvent: { locationX } });
    // A drift of 2 between touch and release must still count as a tap.
    await fireEvent(chart, 'responderMove', { nativeEvent: { locationX: locationX + 2 } });
    await fireEvent(chart, 'responderRelease', { nativeEvent: { locationX } });
  };
  const isSaid = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
  await tap(60);
  expect(isSaid('Monday')).toBe(true);
  await tap(280);
  expect(isSaid('Wednesday')).toBe(true);
  // The first tap at 280 moved the tip from Monday to Wednesday; this one clears it.
  await tap(280);
  expect(isSaid('Wednesday')).toBe(false);
});
