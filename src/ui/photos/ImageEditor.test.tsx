/*
 * Presses the first remove button once while the editor is locked and three times while it is
 * open, then checks the last report.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ImageEditor } from './ImageEditor';

test('removed pictures are reported by id, and the given list is left as it is', async () => {
  const images = Object.freeze([{ id: 11 }, { medium_url: 'https://example.com/a.jpg' }, { id: 12 }, { id: 13 }]);
  const onUpdate = jest.fn();
  const editor = (editable: boolean) => <ImageEditor images={images} editable={editable} onUpdate={onUpdate} />;
  const { rerender } = await render(editor(false));
  await fireEvent.press(screen.getByRole('button', { name: 'Remove picture 1' }));
  expect(onUpdate).not.toHaveBeenCalled();
  await rerender(editor(true));
  // The rest move up after each removal, so the first button takes 11, then the picture without an
  // id, then 12. That leaves 13, and two ids to report.
  for (const _ of [11, 'no id', 12]) await fireEvent.press(screen.getByRole('button', { name: 'Remove picture 1' }));
  expect(onUpdate).toHaveBeenLastCalledWith({
    existingImages: [{ id: 13 }],
    deletedImageIds: [11, 12],
    addedImages: [],
  });
});
