/*
 * Documents are opened in the app's own viewer, which lives in a frame, and checked for what is
 * drawn, what is readable by name, and how failures are told. The files are made here: printed
 * from HTML by a second page, or put together byte by byte, and then served in answer to any
 * request for a PDF. Routes and init scripts have to be in place before the app opens, since the
 * viewer asks for its file at once. The last test takes the viewer's HTML out of the app and runs
 * it on an emulated phone.
 */
import { expect as expectSoon, type Page, type Route } from '@playwright/test';
import { button, press } from './support/controls';
import { test } from './support/fixtures';

// A document's page holds 2 MB of code, which a busy machine takes a while to read.
const expect = expectSoon.configure({ timeout: 40_000 });

// The page that the app has for documents. A desktop browser's own viewer would be used in its place.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // An own property on navigator hides the browser's getter. Init scripts run before the scripts
    // of each document, frames included, so the viewer sees the changed value from its start.
    Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false });
    // Nor has the web view of an Android 7.
    Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator);
  }),
);

/** A document as a browser prints it: with fonts of its own, links and texts for screen readers. */
async function print(page: Page, html: string, prepare: () => unknown = () => {}): Promise<Buffer> {
  // Printing happens in a separate page, so the one under test and its routes stay untouched. The
  // prepare function runs in that page and can't use variables of the test. If it returns a
  // promise, evaluate waits for it before the file is made.
  const printer = await page.context().newPage();
  await printer.setContent(html);
  await printer.evaluate(prepare);
  const file = await printer.pdf({ format: 'A4', printBackground: true });
  await printer.close();
  return file;
}

/**
 * Of several matching routes the one added last wins, so a second call replaces the served file
 * without removing the first route.
 */
const serve = (page: Page, body: Buffer | string) => page.route('**/*.pdf', (route) => route.fulfill({ body }));

const days = (count: number) =>
  Array.from(
    { length: count },
    (_, day) =>
      `<h1 style="break-after: page">Day ${day + 1}<br><a href="https://example.com/${day + 1}">Video</a></h1>`,
  ).join('');

const documentOf = (page: Page) => page.frameLocator('iframe[title="training-plan.pdf"]');

/** How dark a picture is in its middle, from 0 to 255. */
const darkness = (canvas: HTMLCanvasElement) =>
  255 - (canvas.getContext('2d')?.getImageData(canvas.width / 2, canvas.height / 2, 1, 1).data[0] ?? 255);

test('a document of 100 pages is read by eye and ear, holds a few of them, and opens its links outside', async ({
  app,
  page,
}) => {
  await serve(page, await print(page, days(100)));
  await app.open('pdf-viewer');
  const pages = documentOf(page).locator('section');
  await expect(pages).toHaveCount(100);
  // Near, far, last and back again: page 3 comes after page 100, so a page near the start must be
  // drawn after the reader has been far away.
  for (const day of [1, 2, 50, 100, 3]) {
    await pages.nth(day - 1).scrollIntoViewIfNeeded();
    await expect(pages.nth(day - 1).getByRole('img', { name: `Day ${day} Video` })).toBeVisible();
    await expect.poll(() => documentOf(page).locator('canvas').count()).toBeLessThan(7);
  }

  // The link opens in a new page, which a route on this page alone would not reach, so the whole
  // context gets it.
  await page.context().route('https://example.com/**', (route) => route.fulfill({ body: '' }));
  const opened = page.context().waitForEvent('page');
  await documentOf(page).getByRole('link', { name: 'https://example.com/3' }).click();
  await expect(await opened).toHaveURL('https://example.com/3');
  // The viewer's own frame has not followed the link.
  await expect(pages).toHaveCount(100);
});

/** Sixteen pages of noise, which can't be packed. */
function drawNoise(): Promise<unknown> {
  // A page has 700 x 700 = 490,000 pixels. The one canvas is used again for each picture, because
  // toDataURL has already taken a copy.
  const side = 700;
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
  for (let page = 0; page < 16; page += 1) {
    const picture = new ImageData(side, side);
    // One 32-bit write sets a whole pixel. With the low byte first, red and green take any value,
    // blue stays under 128, and the top byte 0xff makes the pixel opaque.
    new Uint32Array(picture.data.buffer).forEach((_, at, pixels) => {
      pixels[at] = 0xff000000 | (Math.random() * 0x7fffff);
    });
    canvas.getContext('2d')?.putImageData(picture, 0, 0);
    document.body.append(Object.assign(new Image(), { src: canvas.toDataURL('image/jpeg', 1) }));
  }
  // Printing must wait for the decoding, or pictures could be missing from the file.
  return Promise.all([...document.images].map((image) => image.decode()));
}

test('scans are shown, also 20 MB of them and one that is packed as fax machines do', async ({ app, page }) => {
  const large = await print(page, '<style>img { width: 100%; break-after: page }</style>', drawNoise);
  // Guards the premise: if the noise were compressed better than expected, the large case would no
  // longer be large.
  expect(large.length).toBeGreaterThan(20_000_000);
  for (const [file, name] of [
    [large, '1 / 16'],
    [scan(), '1 / 1'],
  ] as const) {
    await serve(page, file);
    await app.open('pdf-viewer');
    const picture = documentOf(page).getByRole('img', { name, exact: true });
    await expect(picture).toBeVisible();
    // A blank white page gives 0 and a black bar 255, so anything above 60 means that something
    // was really drawn in the middle.
    expect(await picture.evaluate(darkness)).toBeGreaterThan(60);
  }
});

/** A page with a black bar across its middle, in JBIG2: one row of codes, and 63 that say "as the one above". */
function scan(): Buffer {
  // 22 bits for the first row, 63 x 3 = 189 for the others and 24 to end make 235. Cut into
  // eights, that is 30 bytes, the last one filled up with zeros on the right.
  const bits = `0011010100000011010101${'111'.repeat(63)}000000000001000000000001`;
  const codes = bits.match(/.{1,8}/g)?.map((byte) => Number.parseInt(byte.padEnd(8, '0'), 2)) ?? [];
  const size = [0, 0, 0, 64, 0, 0, 0, 64];
  const zeros = (count: number) => Array<number>(count).fill(0);
  // The 19 is the length of what follows it: 8 bytes of size and 11 zeros. Both sides are written
  // as four bytes, highest first, so 0, 0, 0, 64 is 64.
  const information = [...zeros(4), 0x30, 0, 1, 0, 0, 0, 19, ...size, ...zeros(11)];
  // Again a length: 8 of size, 9 zeros and a 1 are 18, and with the 30 codes 48. It has a single
  // byte here, so the codes can't grow beyond 237.
  const region = [0, 0, 0, 1, 0x26, 0, 1, 0, 0, 0, 18 + codes.length, ...size, ...zeros(9), 1, ...codes];
  const image = Buffer.from([...information, ...region]);
  // An image in a PDF is one unit wide and high. The matrix stretches it to the 400 x 400 of the
  // page.
  const draw = '400 0 0 400 0 0 cm /Scan Do';
  // The picture is joined as raw bytes, because in a string those above 127 would be encoded as
  // two.
  return Buffer.concat([
    Buffer.from(`%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Kids [3 0 R] /Count 1 >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 400 400] /Contents 4 0 R /Resources << /XObject << /Scan 5 0 R >> >> >> endobj
4 0 obj << /Length ${draw.length} >> stream
${draw}
endstream endobj
5 0 obj << /Type /XObject /Subtype /Image /Width 64 /Height 64 /BitsPerComponent 1 /ColorSpace /DeviceGray
/Filter /JBIG2Decode /Length ${image.length} >> stream
`),
    image,
    Buffer.from('\nendstream endobj\ntrailer << /Root 1 0 R >>\n%%EOF'),
  ]);
}

test('a web view that is too old to read documents leads to the way outside', async ({ app, page, faults }) => {
  // A property with only a setter swallows the library's assignment, and reading it gives
  // undefined.
  await page.addInitScript(() => {
    // Much of the library is unknown to it, and some of what the page itself needs.
    Object.defineProperty(window, 'pdfjsLib', { set() {} });
    // Only frames lose the observer; the app around them keeps its own.
    if (window !== top) Reflect.deleteProperty(window, 'IntersectionObserver');
  });
  await app.open('pdf-viewer');
  await expect(button(page, 'Open document')).toBeVisible();
  // Taking the expected fault out also empties the list.
  expect(faults.splice(0)).toEqual([expect.stringContaining('IntersectionObserver')]);
});

test('a damaged document, and one that the service refuses, are told and can be tried again', async ({ app, page }) => {
  const answers: Parameters<Route['fulfill']>[0][] = [{ body: '%PDF-1.4\nnothing' }, { status: 403, body: '%PDF-1.4' }];
  // Each request uses up one answer. Once both are gone, requests go through to the real document.
  await page.route('**/*.pdf', (route) => (answers.length ? route.fulfill(answers.shift()) : route.continue()));
  await app.open('pdf-viewer');
  // After the opening has used the first answer, one is left, so there are 1 + 1 = 2 rounds: one
  // for the damaged file and one for the 403.
  for (let left = answers.length + 1; left > 0; left -= 1) {
    await app.answerAlert('Failed to display PDF');
    await press(page, 'Retry');
  }
  await expect(documentOf(page).getByRole('img', { name: 'Training plan Monday' })).toBeVisible();
  await expect(button(page, 'Retry')).toHaveCount(0);
});

test('what is pinched is sharp again once the fingers rest', async ({ app, page, browser }) => {
  await app.open('pdf-viewer');
  const html = await page.locator('iframe[title="training-plan.pdf"]').getAttribute('srcdoc');
  const file = await print(page, days(1));

  // A frame doesn't zoom by itself. On a phone, the page has a view of its own.
  const phone = await browser.newPage({
    viewport: { width: 390, height: 700 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  // This plays the app's side of the bridge. A request for "more" from 0 gets the whole file in
  // one piece, a later one an empty piece. The answer is sent without waiting, so the call from
  // the page can return.
  await phone.exposeFunction('tellApp', (text: string) => {
    const { name, value } = JSON.parse(text);
    const data = value === 0 ? file.toString('base64') : '';
    if (name === 'more')
      void phone.evaluate((piece) => dispatchEvent(new MessageEvent('message', { data: piece })), data);
  });
  // An init script takes effect at the next navigation, hence the visit to about:blank before the
  // content is set.
  await phone.addInitScript('window.ReactNativeWebView = { postMessage: (text) => tellApp(text) }');
  await phone.goto('about:blank');
  await phone.setContent(html ?? '');
  await expect(phone.getByRole('img')).toBeVisible();

  /** Pixels of the uppermost picture for each point of the screen. */
  const sharpness = () =>
    phone
      .locator('canvas')
      .last()
      .evaluate((canvas: HTMLCanvasElement) => canvas.width / canvas.getBoundingClientRect().width);
  // The phone has 2 pixels to a point, so the picture starts at 2. Pinched to three times its size
  // it needs 2 x 3 = 6 to be sharp.
  expect(await sharpness()).toBeCloseTo(2, 1);
  // Playwright has no pinch of its own, so the gesture goes through Chromium's debugging protocol.
  const touch = await phone.context().newCDPSession(phone);
  await touch.send('Input.synthesizePinchGesture', { x: 100, y: 100, scaleFactor: 3 });
  await expect.poll(sharpness).toBeCloseTo(6, 1);
  await phone.close();
});
