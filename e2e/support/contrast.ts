import type { Page } from '@playwright/test';

export interface WhiteText {
  text: string;
  contrast: number;
}

/** Runs in the page. The second picture lacks the letters of the first, but has their shadows. */
async function measure(screenshots: string[]): Promise<WhiteText[]> {
  const [shown, bare] = await Promise.all(
    screenshots.map(async (png) => {
      const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
      const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d');
      context?.drawImage(bitmap, 0, 0);
      return context?.getImageData(0, 0, bitmap.width, bitmap.height);
    }),
  );
  if (!shown || !bare) throw new Error('The screenshots could not be read');
  const { width, height } = bare;

  const colorAt = ({ data }: ImageData, x: number, y: number) => [...data.subarray((y * width + x) * 4).subarray(0, 3)];
  // Dark letters belong to what covers a white text.
  const isLetter = (x: number, y: number) => {
    const ground = colorAt(bare, x, y);
    return colorAt(shown, x, y).some((part, at) => part - (ground[at] ?? 0) > 24);
  };
  const luminance = (x: number, y: number) => {
    const [red = 0, green = 0, blue = 0] = colorAt(bare, x, y).map((part) =>
      part <= 10 ? part / 255 / 12.92 : ((part / 255 + 0.055) / 1.055) ** 2.4,
    );
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  };

  return [...document.querySelectorAll('[dir]')].flatMap((element) => {
    const text = element.textContent ?? '';
    if (!text || getComputedStyle(element).color !== 'rgb(255, 255, 255)') return [];
    const box = element.getBoundingClientRect();
    const beside: number[] = [];
    for (let y = Math.max(1, Math.floor(box.top)); y < Math.min(height - 1, box.bottom); y++) {
      for (let x = Math.max(1, Math.floor(box.left)); x < Math.min(width - 1, box.right); x++) {
        const touches = isLetter(x - 1, y) || isLetter(x + 1, y) || isLetter(x, y - 1) || isLetter(x, y + 1);
        if (touches && !isLetter(x, y)) beside.push(luminance(x, y));
      }
    }
    // A text without letters is covered, or out of view.
    const mean = beside.reduce((sum, value) => sum + value, 0) / beside.length;
    return beside.length < 40 ? [] : [{ text, contrast: 1.05 / (mean + 0.05) }];
  });
}

/** How far the white texts in view stand out from what lies around their letters: a picture, its veil, their shadow. */
export async function whiteTexts(page: Page): Promise<WhiteText[]> {
  const shown = await page.screenshot();
  const style = await page.addStyleTag({ content: '* { -webkit-text-fill-color: transparent !important }' });
  const bare = await page.screenshot();
  await style.evaluate((element) => (element as Element).remove());
  return page.evaluate(measure, [shown.toString('base64'), bare.toString('base64')]);
}
