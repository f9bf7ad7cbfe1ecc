/*
 * Renders an element and then rerenders it with changed props under the same key, so React updates
 * it in place; nothing is asserted, so a case fails when either step throws.
 */
import { render } from '@testing-library/react-native';
import { GradientButton } from '../buttons/GradientButton';
import { RoundCheckbox } from '../fields/RoundCheckbox';

test.each([
  [
    'a button that starts to work',
    <GradientButton key="1" text="Save" />,
    <GradientButton key="1" text="Save" loading />,
  ],
  ['a tick that is taken back', <RoundCheckbox key="1" label="Done" checked />, <RoundCheckbox key="1" label="Done" />],
])('%s does not animate a view that goes', async (_what, before, after) => {
  const { rerender } = await render(before);
  await rerender(after);
});
