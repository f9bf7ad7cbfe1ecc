/*
 * Drives `Stepper` from outside, as a reader of the screen would, and checks both what the field
 * shows and what its owner is told. In the typing test a small owner holds the number in state, so
 * a change goes through `onChange` and comes back as `value`. The keystrokes of a case share one
 * rendered field and must run in order: 'x' is expected to leave '20' because '60' came before it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Stepper } from './Stepper';

/**
 * Empty text gives null, while '.' gives an object whose value is NaN. The second case expects '.'
 * to be shown and the owner to stay at 2.5.
 */
const typed = (text: string) => (text ? { text, value: Number.parseFloat(text) } : null);

type Keystroke = [typed: string, shown: string, value: number];

test.each<[string, object, Keystroke[]]>([
  [
    'whole numbers within the bounds',
    {},
    [
      ['', '', 1],
      ['0', '1', 1],
      ['7x', '7', 7],
      ['60', '20', 20],
      ['x', '20', 20],
      ['2,', '2,', 2],
      ['2,5', '2,5', 3],
    ],
  ],
  [
    'what its owner reads',
    { read: typed },
    [
      ['2.', '2.', 2],
      ['2.50', '2.50', 2.5],
      ['', '2.50', 2.5],
      ['.', '.', 2.5],
      ['.5', '.5', 0.5],
    ],
  ],
])('a stepper keeps what is typed and tells %s', async (_, props, keystrokes) => {
  const told = jest.fn();
  // `told` runs on each render of the owner, so its last call holds the number the owner has now.
  function Owner() {
    const [value, setValue] = useState(5);
    told(value);
    return <Stepper label="Laps" value={value} min={1} max={20} onChange={setValue} {...props} />;
  }
  await render(<Owner />);
  const field = () => screen.getByLabelText('Laps');
  for (const [text, shown, value] of keystrokes) {
    await fireEvent.changeText(field(), text);
    expect([field().props.value, told.mock.lastCall[0]]).toEqual([shown, value]);
  }
});

test('its buttons stop at the bounds', async () => {
  const onChange = jest.fn();
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  const { rerender } = await render(<Stepper label="Laps" value={1} min={1} max={2} onChange={onChange} />);
  await press('Decrease: Laps');
  await press('Increase: Laps');
  await rerender(<Stepper label="Laps" value={2} min={1} max={2} onChange={onChange} />);
  await press('Increase: Laps');
  // Stepping down from 1 and up from 2 both clamp to the value already held, which is not
  // reported. The mock stores nothing, so the new value has to come from `rerender`.
  expect(onChange.mock.calls).toEqual([[2]]);
});
