/*
 * Redraws the pictures inside a view onto a canvas of the view's size and returns that as a PNG. A
 * picture that fails to load fails the whole capture.
 */
import type * as Phone from './capture';

/** Loaded anew, so that the canvas may hand out what another host has sent. */
async function load(src: string): Promise<HTMLImageElement> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src });
  await image.decode();
  return image;
}

export const captureView: typeof Phone.captureView = async ({ current }) => {
  const view: unknown = current;
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d');
  if (!(view instanceof HTMLElement) || !context) throw new Error('The view could not be captured.');
  const { width, height } = view.getBoundingClientRect();
  Object.assign(canvas, { width, height });

  // Loaded one after the other, so that later pictures lie over earlier ones as in the document.
  for (const { src, style } of view.querySelectorAll('img')) {
    const image = await load(src);
    const [across, down] = [width / image.naturalWidth, height / image.naturalHeight];
    // In a view of 300×200, a picture of 600×600 gives 0.5 and 0.33. Cover takes 0.5 and draws
    // 300×300 from y = -50, cut above and below; otherwise it is 200×200 from x = 50.
    const scale = style.objectFit === 'cover' ? Math.max(across, down) : Math.min(across, down);
    const size = [image.naturalWidth * scale, image.naturalHeight * scale] as const;
    context.drawImage(image, (width - size[0]) / 2, (height - size[1]) / 2, ...size);
  }
  return canvas.toDataURL('image/png');
};
