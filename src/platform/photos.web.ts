/*
 * Picks a photo through a hidden file input, then crops and scales it on a canvas into a JPEG.
 * photoFit decides both the area to take from the picture and the size of the result.
 */
import { photoFit } from '@/lib/photoFit';
import type * as Phone from './photos';

function chooseFile(source: Phone.PhotoSource): Promise<File | undefined> {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', hidden: true });
  if (source === 'camera') input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    // Serves both events: after a cancel the input holds no file, so the promise resolves to
    // undefined and pickPhoto returns null.
    const finish = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // It stays in the page only until either event has come, when finish removes it.
    document.body.append(input);
    input.click();
  });
}

export const pickPhoto: typeof Phone.pickPhoto = async (source, wish) => {
  const file = await chooseFile(source);
  if (!file) return null;

  // Rejects when the browser can't decode the file, and pickPhoto rejects with it.
  const picture = await createImageBitmap(file);
  const { area, size } = photoFit(picture, wish);
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be saved.');
  // A JPEG has no transparency, and what is left unpainted would come out black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, size.width, size.height);
  // The first four numbers are the area in the picture's own pixels, the last four the whole
  // canvas, so this one call both crops and scales.
  context.drawImage(picture, area.originX, area.originY, area.width, area.height, 0, 0, size.width, size.height);
  // Frees the decoded pixels at once instead of leaving them to the garbage collector.
  picture.close();
  // Cuts off "data:image/jpeg;base64," since Photo holds the bare base64, which itself contains no
  // comma.
  return { data: canvas.toDataURL('image/jpeg', 0.8).replace(/^.*,/, ''), ...size };
};
