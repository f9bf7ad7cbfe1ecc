/*
 * Tries the building blocks of the interface on pages made for them, and header scrolling on real
 * screens too. Most blocks write what they have done into a status line, so a test acts by mouse,
 * key or wheel and reads that line; silence is checked by the line staying hidden or unchanged.
 * Headers have no such line and are judged by where their name or tabs lie, measured before and
 * after. Those positions are polled after a scroll, because the page may need a few frames to
 * settle.
 */
import { expect, type Page } from '@playwright/test';
import { expectAccessible } from './support/accessibility';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';

/**
 * The status line keeps the last report, so a test that expects silence must know what stood there
 * before.
 */
const report = (page: Page) => page.getByRole('status');
const sheet = (page: Page) => page.getByRole('dialog');

test('buttons answer the mouse and the keyboard, unless they are disabled or busy', async ({ app, page }) => {
  await app.open('kit-buttons');
  await press(page, 'Medium');
  await expect(report(page)).toHaveText('Medium');
  await button(page, 'Follow').press('Enter');
  await expect(report(page)).toHaveText('Follow');
  // Holding the mouse down for 700 ms counts as a long press, and so does the right button below;
  // both report "Held" and not "Share".
  await button(page, 'Share').click({ delay: 700 });
  await expect(report(page)).toHaveText('Held');
  await button(page, 'Share').press('Space');
  await expect(report(page)).toHaveText('Share');
  await button(page, 'Share').click({ button: 'right' });
  // Without force, Playwright would wait for the buttons to be enabled. "Held" from the right
  // click must survive all three clicks.
  for (const name of ['Disabled', 'Saving', 'Waiting']) await button(page, name).click({ force: true });
  await expect(report(page)).toHaveText('Held');
});

test('a menu runs its action and reports its closing once, however it closes', async ({ app, page }) => {
  await app.open('kit-bars');
  // Each entry pairs what a way of closing adds to the status line with the act itself. The first
  // two choose a row, so they report the action and then the closing.
  const ways: [string, () => Promise<void>][] = [
    ['Copy, closed', () => button(page, 'Make a copy').click()],
    ['Edit, closed', () => page.keyboard.press('Enter')],
    ['closed', () => button(page, 'Cancel').click()],
    ['closed', () => page.keyboard.press('Escape')],
    ['closed', () => page.getByTestId('backdrop').click({ position: { x: 50, y: 50 } })],
  ];
  const told: string[] = [];
  for (const [tells, close] of ways) {
    await press(page, 'Open menu');
    // Enter in the second round goes to whatever has the focus, so the first row must have it
    // before the menu is closed.
    await expect(button(sheet(page), 'Edit')).toBeFocused();
    if (told.length === 0) await expectAccessible(page);
    await close();
    told.push(tells);
    await expect(button(page, 'Open menu')).toBeFocused();
    // The line grows with each round: after two it reads "Copy, closed, Edit, closed". The match
    // is exact, so a closing reported twice would fail here.
    await expect(report(page)).toHaveText(told.join(', '));
  }
});

for (const os of ['android', 'ios'] as const) {
  test(`a picker reports only a confirmed choice on ${os}`, async ({ app, page }) => {
    await app.open('kit-fields', { os });
    await press(page, 'Level, Regular');
    await sheet(page).getByRole('radio', { name: 'Advanced' }).click();
    await expectAccessible(page);
    await press(page, 'Cancel');
    await expect(report(page)).toBeHidden();

    await press(page, 'Level, Regular');
    // "Advanced" was chosen but cancelled, so the picker must start from the old value again.
    await expect(sheet(page).getByRole('radio', { name: 'Regular' })).toBeChecked();
    await sheet(page).getByRole('radio', { name: 'Athlete' }).press('Space');
    await press(page, 'Select');
    await expect(report(page)).toHaveText('level: athlete');
    await expect(button(page, 'Experience, Athlete')).toBeVisible();
  });
}

test.describe('west of Greenwich', () => {
  // Midnight UTC on 1 April 1990 is still the afternoon of 31 March in Los Angeles. A date that
  // went through UTC on its way would come out a day early here.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a date is a local day within its limits, clicked or typed', async ({ app, page }) => {
    await app.open('kit-fields');
    await press(page, /^Birthday/);
    await expect(button(page, 'March 14, 1990')).toHaveAttribute('aria-pressed', 'true');
    await expectAccessible(page);
    await press(sheet(page), 'Next');
    // A day beyond the limit is shown but cannot be chosen, while 1 April can.
    await expect(button(page, 'April 11, 1990')).toBeDisabled();
    await press(page, 'April 1, 1990', 'Select');
    await expect(report(page)).toHaveText('born: 1990-04-01');

    await press(page, /^Birthday/);
    await sheet(page).getByLabel('Date', { exact: true }).fill('1984-02-29');
    // This date lies beyond the limit and is not taken over, so Select reports the leap day that
    // was typed before it.
    await sheet(page).getByLabel('Date', { exact: true }).fill('2001-01-01');
    await press(page, 'Select');
    await expect(report(page)).toHaveText('born: 1984-02-29');
  });
});

test('the search field offers to clear only what has been typed', async ({ app, page }) => {
  await app.open('kit-fields');
  await expect(button(page, 'Clear search')).toBeHidden();
  await page.getByPlaceholder('Find a class').pressSequentially('spin');
  await expect(report(page)).toHaveText('search: spin');
  await press(page, 'Clear search');
  await expect(page.getByPlaceholder('Find a class')).toHaveValue('');
});

test('switches, check boxes and radio buttons work by mouse and space bar', async ({ app, page }) => {
  await app.open('kit-rows');
  for (const control of [
    page.getByRole('switch', { name: 'Sounds' }),
    page.getByRole('checkbox', { name: 'I accept' }),
  ]) {
    await control.press('Space');
    await expect(control).toBeChecked();
    await control.click();
    await expect(control).not.toBeChecked();
  }
  await page.getByRole('radio', { name: 'Get stronger' }).click();
  // Clicking the first radio button reports nothing; only the move to the other one does.
  await expect(report(page)).toBeHidden();
  await page.getByRole('radio', { name: 'Feel better' }).press('Space');
  await expect(report(page)).toHaveText('Feel better');
});

test('a list is pulled to refresh, pages, and keeps its rows when a page fails', async ({ app, page }) => {
  await app.open('kit-lists');
  const list = page.getByTestId('paged');
  await list.getByText('Place 1', { exact: true }).hover();
  await page.mouse.down();
  // The pull is made in five steps, so that the list sees the finger travel and not just arrive.
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('Refreshes: 1')).toBeVisible();
  await button(page, 'Refresh').first().press('Enter');
  await expect(page.getByText('Refreshes: 2')).toBeVisible();

  // Rows arrive only after the end has been reached, so one scroll is not enough. Each try scrolls
  // 2000 px further and looks for just 300 ms, which keeps the next scroll close behind.
  const scrollUntil = (text: string) =>
    expect(async () => {
      await list.evaluate((element) => element.scrollBy(0, 2000));
      await expect(list.getByText(text)).toBeInViewport({ timeout: 300 });
    }).toPass();
  // The next page fails here. The rows loaded before must remain, and Retry must bring the list on
  // to place 60.
  await scrollUntil('Could not load');
  await expect(list.getByText('Place 30')).toBeVisible();
  await press(list, 'Retry');
  await scrollUntil('Place 60');

  await tab(page, 'empty').click();
  await expect(page.getByText('No friends yet')).toBeInViewport();
});

for (const [entry, name] of [
  ['about-channel', 'Harbour Studio'],
  ['coach', 'Nora Falk'],
  ['group-outsider', 'Padel after work'],
  ['online-training-fendra', 'PT online'],
  ['profile', 'Alex Berg'],
  ['store-channel', 'Run Further'],
  ['store-featured', 'DISCOVER'],
] as const) {
  test(`${entry} scrolls also from the name in its header`, async ({ app, page }) => {
    // A low window leaves the page something to scroll.
    await page.setViewportSize({ width: 390, height: 480 });
    await app.open(entry);
    // The store explains itself first.
    if (entry === 'store-featured') await press(page, 'OK');
    const title = page.getByText(name).filter({ visible: true }).first();
    const top = async () => (await title.boundingBox())?.y ?? 0;
    // The wheel acts on what lies under the mouse, so the mouse is put on the name. It is forced,
    // as another layer may lie over the text.
    await title.hover({ force: true });
    const opened = await top();
    await page.mouse.wheel(0, 300);
    await expect.poll(top).toBeLessThan(opened - 20);
  });
}

test('a header collapses to its bar, and a tab opens it again', async ({ app, page }) => {
  await app.open('kit-header');
  const reviews = tab(page, 'Reviews');
  const tabTop = async () => (await reviews.boundingBox())?.y ?? 0;
  const expanded = await tabTop();
  await page.getByTestId('page').evaluate((element) => element.scrollBy(0, 600));
  // The page scrolls 600 px, but the tabs rise only 260 - 44 = 216 px and then stay put.
  await expect.poll(tabTop).toBe(expanded - (260 - 44));
  await reviews.click();
  await expect.poll(tabTop).toBe(expanded);
  await expect(page.getByText('Review 1', { exact: true })).toBeInViewport();
});

// The second value is how far the tabs rise until the header is collapsed: 280 - 44 = 236 px and
// 200 - 60 = 140 px. The scroll of 1200 px below exceeds both.
for (const [entry, rise] of [
  ['kit-header-tabs', 280 - 44],
  ['kit-front-page', 200 - 60],
] as const) {
  test(`the tabs of ${entry} scroll each by itself, and leave the header as it is`, async ({ app, page }) => {
    await app.open(entry);
    const bookings = tab(page, 'Bookings');
    const tabTop = async () => (await bookings.boundingBox())?.y ?? 0;
    const expanded = await tabTop();
    const scroll = async (distance: number) => {
      // Puts the mouse over the list, below the header, since that is what the wheel then scrolls.
      await page.mouse.move(200, 600);
      await page.mouse.wheel(0, distance);
    };

    await scroll(1200);
    await expect.poll(tabTop).toBe(expanded - rise);
    const seen = button(page, 'Class 18');
    // The whole box is remembered. Finding it equal after a visit to another tab shows that the
    // list has kept its own scroll position.
    const place = await seen.boundingBox();
    await bookings.click();
    await expect(page.getByText('Nothing here yet')).toBeInViewport();
    expect(await tabTop()).toBe(expanded - rise);
    await tab(page, 'Classes').click();
    expect(await seen.boundingBox()).toEqual(place);

    await scroll(-1200);
    await expect.poll(tabTop).toBe(expanded);
    await tab(page, 'Trainers').click();
    await expect(button(page, 'Trainer 1')).toBeInViewport();

    // A list may still glide once its tab has been left.
    await page.getByText('Class 1', { exact: true }).evaluate(async (row) => {
      // Climbs from the row to the nearest ancestor that scrolls. That list is out of view, so the
      // wheel cannot reach it; it is scrolled directly, and the header must not follow.
      let list = row;
      while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      list.scrollBy(0, 600);
      await new Promise((resolve) => setTimeout(resolve, 200));
    });
    expect(await tabTop()).toBe(expanded);
  });
}

test('a chart says what the mouse, a finger or an arrow key points at', async ({ app, page }) => {
  await app.open('kit-charts');
  await expectAccessible(page);
  const minutes = page.getByRole('slider', { name: 'Minutes per day' });
  await expect(minutes).toHaveAttribute('aria-valuetext', '31 May, 40 min');
  await minutes.hover({ position: { x: 12, y: 50 } });
  // The day and its value are separate pieces of text that are read as one, hence no space between
  // "May" and "20".
  await expect(minutes).toHaveText('1 May20 min');
  await page.getByText('Stacked').hover();
  await expect(minutes).toHaveText('');

  const stacked = page.getByRole('slider', { name: 'Check-ins' });
  await stacked.press('ArrowLeft');
  await stacked.press('ArrowLeft');
  await expect(stacked).toHaveText('Week 54 3');
  // Pointing at one chart clears what the other was telling.
  await minutes.click({ position: { x: 300, y: 50 } });
  await expect(stacked).toHaveText('');
});

test('the way back and the tabs come before what a page holds, though they lie on top', async ({ app, page }) => {
  for (const [entry, above, first] of [
    ['kit-header', 'Back', 'Exercise 1'],
    ['kit-header-slots', 'Back', 'Class 1'],
    ['kit-header-tabs', 'Back', 'Class 1'],
    ['kit-front-page', 'Classes', 'Class 1'],
  ] as const) {
    await app.open(entry);
    await expect(page.getByText(first, { exact: true })).toBeVisible();
    // The labels come in document order, which is the order that the Tab key and screen readers
    // follow, whatever is drawn on top.
    const order = await page.locator('[aria-label]').evaluateAll((all) => all.map((one) => one.ariaLabel));
    // Only the labels ahead of the first row are kept, and the way back or the tab must be among
    // them. The entry is passed along to name the page in a failure.
    expect(order.slice(0, order.indexOf(first)), entry).toContain(above);
  }
});
