/*
 * Drives the popups and embedded viewers of the app in a browser and compares what they hand back
 * with the JSON shown under the test id answers. One table of popups goes through touch, mouse and
 * keyboard, then through a double press; the other tests each take a popup, viewer or strip of
 * their own. Answers pile up on the page within a test, so an expected list also holds the earlier
 * answers, in the order given.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { button, field, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';

/** Once no popup is left, the page beneath must still be there, with exactly these answers. */
async function expectAnswers(page: Page, answers: unknown[]) {
  // The CSS selector also counts a dialog that is hidden from the accessibility tree, which
  // getByRole would pass over. A popup left behind unseen therefore fails here.
  await expect(page.locator('[role=dialog]')).toHaveCount(0);
  await expect(page.getByTestId('answers')).toBeVisible();
  // The whole text is compared, so the order of keys counts as well: a duration reads
  // {"hours":0,"minutes":59,"seconds":0}. With no answers the text must be [].
  await expect(page.getByTestId('answers')).toHaveText(JSON.stringify(answers));
}

async function choosePhoto(page: Page, buffer: Buffer) {
  // The wait starts before the press and is awaited after it. Begun later, it could miss a chooser
  // that opens at once.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
}

const ANSWERING = [
  ['Distance', 'Done', { value: '5' }],
  ['Trainer', 'Jonas', 9],
  ['Effort', 'Done', { value: 2 }],
  ['Duration', 'Done', { hours: 0, minutes: 59, seconds: 0 }],
  ['Duration', 'Delete', 'action'],
  ['Information', 'OK', 'action'],
  ['Delivery', 'Retry', 'action'],
] as const;

/**
 * Playwright aims at the centre of an element unless told otherwise, and there the popup may lie
 * on top of the backdrop.
 */
const corner = { position: { x: 5, y: 5 } };
const HANDS = {
  touch: {
    activate: (target: Locator) => target.tap(),
    dismiss: (page: Page) => page.getByTestId('popup-backdrop').tap(corner),
  },
  mouse: {
    activate: (target: Locator) => target.click(),
    // The second click lands when the first may already be closing the popup, so it also tries
    // whether the page beneath stays unharmed.
    dismiss: (page: Page) => page.getByTestId('popup-backdrop').dblclick(corner),
  },
  keyboard: {
    activate: (target: Locator) => target.press('Enter'),
    dismiss: (page: Page) => page.keyboard.press('Escape'),
  },
};

// Without touch support in the browser context, tap() throws.
test.use({ hasTouch: true });

for (const [name, { activate, dismiss }] of Object.entries(HANDS)) {
  test(`by ${name}, each popup answers once, and not at all when dismissed`, async ({ app, page }) => {
    await app.allowMotion();
    await app.open('popups');
    const answers: unknown[] = [];
    for (const [title, choice, answer] of ANSWERING) {
      const dialog = page.getByRole('dialog', { name: title });
      await activate(button(page, title));
      // Escape goes to the page without waiting for any element. Sent before the dialog is up, it
      // would have no popup to close.
      await expect(dialog).toBeVisible();
      await dismiss(page);
      // The list is the same as before the popup opened, so a dismissal that added even a null
      // would fail.
      await expectAnswers(page, answers);

      await activate(button(page, title));
      await activate(button(dialog, choice));
      answers.push(answer);
      await expectAnswers(page, answers);
    }
  });
}

test('a second press during the fade neither answers again nor closes the screen below', async ({ app, page }) => {
  await app.allowMotion();
  await app.open('popups');
  for (const [title, choice] of ANSWERING) {
    await press(page, title);
    await pressTwice(page.getByRole('dialog'), choice);
    await expect(page.locator('[role=dialog]')).toHaveCount(0);
  }
  // Seven popups were pressed twice and seven answers are expected. A press that counted during
  // the fade would make an eighth.
  await expectAnswers(
    page,
    ANSWERING.map(([, , answer]) => answer),
  );
});

test('values are typed, slid and stepped by keyboard, whose focus stays in the popup', async ({ app, page }) => {
  await app.open('popups');
  await button(page, 'Distance').press('Enter');
  await expect(field(page, 'Distance, km')).toBeFocused();
  // The typed text becomes the whole value. It is not added to the 5 that Done alone returns in
  // ANSWERING, and the comma stays, as the value is a string.
  await page.keyboard.type('12,5');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  // Two Tabs end where they began: focus goes round inside the popup instead of moving on to the
  // page.
  await expect(field(page, 'Distance, km')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Distance')).toBeFocused();

  await button(page, 'Effort').press('Enter');
  // Done alone answers 2, so one step to the right makes the 3 expected at the end.
  await page.getByRole('slider').press('ArrowRight');
  await expect(page.getByText('Moderate')).toBeVisible();
  await button(page, 'Done').press('Space');

  await press(page, 'Duration');
  // The duration starts at 0:59:00. One step up turns the minutes from 59 to 0 without adding an
  // hour, and the 75 typed as seconds ends as 60.
  await button(page, 'Increase: Minutes').press('Enter');
  await field(page, 'Seconds').focus();
  await page.keyboard.type('75', { delay: 50 });
  await button(page, 'Done').press('Enter');
  await expectAnswers(page, [{ value: '12,5' }, { value: 3 }, { hours: 0, minutes: 0, seconds: 60 }]);
});

test('a photo comes back as a cropped JPEG, a broken file as an error, a cancel as nothing', async ({ app, page }) => {
  await app.open('popups');
  await press(page, 'Portrait', 'Cancel');
  await expectAnswers(page, []);

  const jpeg = { data: '/9j/', width: 40, height: 40 };
  await press(page, 'Portrait');
  // The screenshot is a PNG of the viewport, while the answer has to be 40 by 40, so a picture
  // handed back uncut would fail.
  await choosePhoto(page, await page.screenshot());
  await expectAnswers(page, [jpeg]);

  await press(page, 'Portrait');
  // choosePhoto still calls this photo.png of type image/png, so only reading the bytes can show
  // that it is no picture.
  await choosePhoto(page, Buffer.from('no picture'));
  await expectAnswers(page, [jpeg, 'error']);
});

test('the composer keeps text and pictures until the post has gone through', async ({ app, page }) => {
  await app.open('popups');
  await press(page, 'Composer');
  await page.getByRole('textbox').fill('  ');
  await expect(button(page, 'Post')).toBeDisabled();
  await page.getByRole('textbox').fill('New record!');
  for (const number of [1, 2]) {
    await press(page, 'Photo');
    await choosePhoto(page, await page.screenshot());
    await expect(button(page, `Remove picture ${number}`)).toBeVisible();
  }
  await press(page, 'Close');
  await app.answerAlert('Discard changes?', 'No');
  // The first Post reports two pictures and leaves text and pictures in place. That is why one can
  // be removed and the second Post reports the same text with one.
  await press(page, 'Post', 'Remove picture 1', 'Post');
  await expectAnswers(page, [
    ['New record!', 2],
    ['New record!', 1],
  ]);
});

test('a web page follows ordinary links, and is asked before the ones the app watches for', async ({ app, page }) => {
  // The frame is looked up anew at each use, so the helper works on after the frame has moved and
  // on the second page too.
  const link = (name: string) => page.frameLocator('iframe').getByRole('link', { name });
  await app.open('kit-web-links');
  await link('A profile with a bad id').click();
  await link('Terms of use').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Terms of use' })).toBeVisible();

  await app.open('web-page-modal');
  // Only the frame itself is listened to.
  await page.evaluate(() => postMessage({ type: 'wants', url: 'http://product_payment_ok/' }, '*'));
  await link('A failed payment').click();
  // The frame still shows the link while the alert is open. It is only after the answer that the
  // page closes.
  await expect(link('A failed payment')).toBeVisible();
  await app.answerAlert(/payment/i);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('the login lightbox leads out of browsing without an account', async ({ app, page }) => {
  await app.open('login-lightbox');
  await press(page.getByRole('dialog'), 'Log in');
  await expect(page.getByText('This feature requires an account.')).toHaveCount(0);
});

test('a PDF that cannot be loaded says so, and can be tried again', async ({ app, page }) => {
  // A fulfilled route has status 200 by default, so the failure has to be noticed from the content
  // and not from the status.
  await page.route('**/*.pdf', (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Moved</h1>' }));
  await app.open('pdf-viewer');
  await app.answerAlert('Failed to display PDF');
  await expect(page.getByRole('heading', { name: 'training-plan.pdf' })).toBeVisible();
  // The route must go before Retry, which would otherwise get the same HTML again.
  await page.unroute('**/*.pdf');
  await press(page, 'Retry');
  await expect(button(page, 'Retry')).toHaveCount(0);
});

test('Markdown and plain texts link only to the web and to mail', async ({ app, page }) => {
  await app.open('kit-content');
  await expect(page.getByText('Not a link and no HTML & no scripts.')).toBeVisible();
  await expect(page.getByText('Bronze', { exact: true })).toBeVisible();
  // A list of texts must match in number and order, so any fourth link on the page fails here.
  await expect(page.getByRole('link')).toHaveText(['example.com/timetable', 'desk@example.com', 'terms']);

  // The link opens a page of its own, which a route set on this page alone would not cover.
  await page.context().route('https://example.com/**', (route) => route.fulfill({ body: '' }));
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'terms' }).press('Enter');
  await expect(await opened).toHaveURL('https://example.com/terms');

  await press(page, 'A trail in the hills');
  await press(page.getByRole('dialog', { name: 'Picture' }), 'Close');
  await expect(page.locator('[role=dialog]')).toHaveCount(0);
});

test('the day strip turns by swipe, mouse and keyboard, and finds its way back to today', async ({ app, page }) => {
  await app.installClock(new Date(2026, 11, 23, 12));
  await app.open('kit-day-strip');
  // The upper of the page's two. The diary beneath has one as well.
  const strip = page.getByTestId('week-pager').nth(-2);
  const selected = strip.getByRole('tab', { selected: true });
  const expectDay = async (day: string, title: string) => {
    await expect(page.getByText(`Selected: ${day}`)).toBeVisible();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await expect(selected).toBeInViewport({ ratio: 1 });
  };
  const swipe = (weeks: number) => strip.evaluate((row, by) => row.scrollBy(by * row.clientWidth, 0), weeks);

  await expectDay('2026-12-23', 'December w.52');
  // At most five weeks of seven days are in the document, although the swipes below reach 30 weeks
  // back.
  expect(await strip.locator('[role=tab]').count()).toBeLessThanOrEqual(35);
  // Another week selects its Monday, here the 14th. The current week selects today instead, the
  // 23rd and not Monday the 21st.
  await swipe(-1);
  await expectDay('2026-12-14', 'December w.51');
  await swipe(1);
  await expectDay('2026-12-23', 'December w.52');
  // 30 weeks are 210 days, which lead from Monday 21 December to Monday 25 May. One arrow further
  // left crosses into week 21, and focus has to follow.
  await swipe(-30);
  await expectDay('2026-05-25', 'May w.22');
  await selected.press('ArrowLeft');
  await expectDay('2026-05-24', 'May w.21');
  await expect(selected).toBeFocused();

  // The request comes while the strip is hidden, as it does from the tab bar.
  await strip.evaluate((row) => row.style.setProperty('display', 'none'));
  // An element that is not displayed has no width and cannot scroll, so the turn to today must be
  // made up for when the strip shows again.
  await press(page, 'Show today');
  await strip.evaluate((row) => row.style.removeProperty('display'));
  await expectDay('2026-12-23', 'December w.52');
  await swipe(-3);
  await expectDay('2026-11-30', 'November w.49');
  await press(page, 'Show today');
  await expectDay('2026-12-23', 'December w.52');
  // Pulling the last day onto the first moves the row to the left, which brings the next week and
  // selects its Monday.
  await tab(strip, 'Sunday').dragTo(tab(strip, 'Monday'));
  await expectDay('2026-12-28', 'December w.53');
  await tab(strip, 'Friday').tap();
  await expectDay('2027-01-01', 'January w.53');
  await expect(page.getByTestId('week-pager').last().getByRole('tab', { disabled: true })).toHaveCount(2);
});

test('a large picture that could not be loaded comes when the member comes back to the app', async ({ app, page }) => {
  const picture = page.getByRole('dialog').locator('img');
  const photos = /\/media\/photo\//;
  await page.route(photos, (route) => route.abort());
  await app.open('image-lightbox');
  await expect(page.getByRole('dialog')).toBeVisible();
  // The dialog stays open without an img element, so no broken picture is shown in the meantime.
  await expect(picture).toHaveCount(0);
  await page.unroute(photos);
  await app.comeBack();
  await expect(picture).toBeVisible();
});
