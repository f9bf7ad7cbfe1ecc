/*
 * Opens busy screens with enlarged text in a narrow window and expects the search for unreadable
 * texts to find none. Each screen is paired with a text that must be visible before the search
 * starts, as a page that is still empty would pass.
 */
import { expect } from '@playwright/test';
import { field, press } from './support/controls';
import { test } from './support/fixtures';
import { unreadableTexts } from './support/texts';

// A small phone, but so high that all of a page is in view.
test.use({ viewport: { width: 320, height: 1800 } });

/** The busiest screens, each with a text that comes with its data. */
const screens = {
  'booking-calendar': 'Circuit training',
  'booking-times': '17:00',
  'chain-bookings': 'Strong Barbell',
  'chain-home': 'Yoga Flow',
  'studio-classes': '18:45',
  'home-program-denied': 'First powerlifting meet',
  'diary-run': 'Crisp air and light legs around the lake.',
  workout: 'Watch this before you start',
  training: 'Full body strength',
  group: 'Sunrise run on Saturday',
  social: 'Sunrise run on Saturday',
  me: 'Activity mix',
  category: 'Twenty-minute burn',
  comments: 'Remove',
};

for (const [name, text] of Object.entries(screens)) {
  test(`${name} can be read with a larger text`, async ({ app, page }) => {
    await app.open(name, { text: 1.3 });
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    expect(await unreadableTexts(page)).toEqual([]);
  });
}

// German words run longer than English ones, and the text is larger here, 1.6 times instead of
// 1.3. The awaited texts are German, so they also show that the language has taken effect.
test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  for (const [name, text] of Object.entries({
    'stream-item': 'Kommentieren',
    discover: 'Angehefteter Kanal',
    'diary-overview': 'Alle anzeigen',
  })) {
    test(`${name} can be read with a much larger text`, async ({ app, page }) => {
      await app.open(name, { text: 1.6 });
      await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
      expect(await unreadableTexts(page)).toEqual([]);
    });
  }
});

test('a heading in capitals grows only as far as its longest word fits', async ({ app, page }) => {
  await app.open('workout', { text: 2 });
  await expect(page.getByText('Full body strength').first()).toBeVisible();
  expect(await unreadableTexts(page)).toEqual([]);
});

test('a very long address stays on the page of a chat', async ({ app, page }) => {
  await app.open('chat');
  // Makes 12 + 5 × 20 = 112 characters without a space to break at.
  const address = `example.com/${'route'.repeat(20)}`;
  await field(page, 'Write a message...').fill(address);
  await press(page, 'Send');
  // A bubble that grew with its text would be pushed out past the left edge, where x is negative.
  expect((await page.getByText(address).boundingBox())?.x).toBeGreaterThan(0);
});
