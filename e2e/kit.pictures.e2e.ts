/*
 * Looks at photos and what is written on or below them. For the contrast tests, each photo is
 * swapped for one bright picture on its way to the page, and the white texts are measured once it
 * has been served. The other tests block photos to see what stands in, and compare the positions
 * of card titles.
 */
import { expect } from '@playwright/test';
import { photo } from '../sandbox/media/addresses';
import { whiteTexts } from './support/contrast';
import { test } from './support/fixtures';

/** One screen for each way to write on a photo, and a text on it. */
const screens = {
  'diary-run': 'Morning run',
  'diary-planned': 'Evening stretch',
  'training-fendra': 'Strong in eight weeks',
  program: 'Strong in eight weeks',
  'program-accepted': 'Back on your feet',
  challenges: 'Six weeks of sweat',
  'booking-start': 'Group classes',
  'shop-cards': 'Twenty-minute burn',
  'store-channel': 'Run Further',
  'store-channels': 'Harbour Studio',
  'news-item': 'The new strength floor is open',
};

for (const [name, caption] of Object.entries(screens)) {
  test(`the white texts of "${name}" can be read on a bright photo`, async ({ app, page, sandbox }) => {
    const bright = `http://localhost:${sandbox.port}${photo('hall', 1)}`;
    const pictures: string[] = [];
    await page.route(/\/(media\/photo|images\/hero)\//, async (route) => {
      await route.fulfill({ response: await route.fetch({ url: bright }) });
      // Noted only after the answer was given, so the poll below waits for a picture that was
      // really served.
      pictures.push(route.request().url());
    });
    await app.open(name);
    await expect(page.getByText(caption).filter({ visible: true }).first()).toBeVisible();
    await expect.poll(() => pictures.length).toBeGreaterThan(0);
    await page.waitForLoadState('networkidle');

    const texts = await whiteTexts(page);
    // Without this, a screen on which no white text was found would pass. 4.5 is the contrast that
    // WCAG asks of normal text.
    expect(texts.map(({ text }) => text)).toContain(caption);
    expect(texts.filter(({ contrast }) => contrast < 4.5)).toEqual([]);
  });
}

test('a pattern stands in for a photo that could not be loaded, until it comes', async ({ app, page }) => {
  const photos = /\/media\/photo\//;
  const pattern = page.locator('svg[preserveAspectRatio$="slice"]').filter({ visible: true });
  await page.route(photos, (route) => route.abort());
  await app.open('news-item');
  await expect(pattern).toHaveCount(1);
  await page.unroute(photos);
  // The photo is asked for again on coming back, so the block must be lifted first.
  await app.comeBack();
  await expect(pattern).toHaveCount(0);
});

test('the pictures of a row of cards end at one height, whatever is said below them', async ({ app, page }) => {
  await app.open('store-channel');
  const topOf = async (name: string) => (await page.getByText(name, { exact: true }).boundingBox())?.y;
  const first = await topOf('Six times three minutes');
  // Fails for a missing title, too; otherwise two missing ones would count as equal heights.
  expect(first).toBeGreaterThan(0);
  expect(await topOf('Strides and drills')).toBe(first);
});
