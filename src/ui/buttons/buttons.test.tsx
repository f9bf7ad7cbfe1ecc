import { playEdition } from '@test/device';
import { render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { GradientButton } from './GradientButton';

test("a title cancels the system's font scale, and a preset's colour holds over the caller's", async () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3);
  await render(<GradientButton text="Save" colorPreset="primary" textStyle={{ color: 'red' }} />);
  expect(screen.getByText('Save')).toHaveStyle({ fontSize: 11 });
  expect(screen.getByText('Save')).not.toHaveStyle({ color: 'red' });
});

test.each([
  ['pelno', '#FFFFFF'],
  ['morvanta', '#000000'],
])("in %s a button without a preset has the edition's own title colour, %s", async (edition, title) => {
  playEdition(edition);
  const { buttonColors } = await import('./buttonColors');
  expect(buttonColors(undefined).title).toBe(title);
});
