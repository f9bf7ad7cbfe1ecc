/*
 * Drives the store, channel, shop and receipt pages in a browser and checks what a member can see
 * and press there. The tests open a page by name through `app`, act on controls by their
 * accessible names, and use `sandbox` to spoil an answer or to read what was sent. A rule has to
 * stand before the press whose request it is meant for, and after the requests that should pass
 * untouched.
 */
import { expect } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';

test("a member finds a channel, adds it at the second try, and has it in the store tab's menu", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('store', { edition: 'telmark-global' });
  await press(page, 'OK', 'Search');
  await field(page, 'Search by name or keyword').fill('trail');
  await expect(page.getByRole('heading', { name: 'Channels (1)' })).toBeVisible();
  await button(page, /^Trail Mates/).click();

  // The rule covers one request: the first press gets the 500 and its alert, the second goes
  // through.
  await sandbox.rule({ method: 'POST', path: 'me/shop', status: 500 });
  await press(page, 'Add to my channels');
  await app.answerAlert('try again later');
  await press(page, 'Add to my channels');
  await expect(page.getByText('You added your first channel!')).toBeVisible();
  await press(page, 'OK');

  const title = page.getByRole('heading', { name: 'Trail Mates' });
  await expect(title).toBeVisible();
  await expect(button(page, 'Add to my channels')).toBeHidden();
  // The reload discards what the page holds in memory, so the heading after it can't be left over
  // from the adding.
  await page.reload();
  await tab(page, 'News').click();
  await expect(title).toBeVisible();

  // The last channel leaves the window over all of them.
  await press(page, 'Channels', 'Remove Trail Mates');
  await expect(page.getByRole('heading', { name: 'DISCOVER' })).toBeVisible();
});

test('a shop is no channel to add in an edition that shows none', async ({ app, page }) => {
  await app.open('shop', { edition: 'sorvik' });
  await press(page, 'OK');
  await expect(button(page, 'About the channel')).toBeVisible();
  await expect(button(page, 'Add to my channels')).toBeHidden();
});

test('an own channel that cannot be loaded leaves the way to the others, and to its removal', async ({
  app,
  page,
  sandbox,
}) => {
  // `times: 99` keeps the failure up through the reload. The `$` ends the pattern after the 4, so
  // an id such as 40 is not matched.
  await sandbox.rule({ path: 'v7/shop/4$', times: 99, status: 500 });
  await app.open('store-channel');
  await expect(button(page, 'Retry')).toBeVisible();
  await page.reload();
  await tab(page, 'My channel').click();
  await press(page, 'Channels');
  await page.getByRole('radio', { name: 'Harbour Studio' }).click();
  await expect(page.getByRole('heading', { name: 'Harbour Studio' })).toBeVisible();
});

test("a channel's page that cannot be loaded offers another try and the way back", async ({ app, page, sandbox }) => {
  await app.open('store-channels');
  await sandbox.rule({ path: 'v7/shop/2$', drop: true });
  await button(page, /^Spring Reset/).click();
  await press(page, 'Retry', 'OK');
  await expect(page.getByRole('heading', { name: 'Spring Reset' })).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, /^Harbour Studio/)).toBeVisible();
});

test("a chain's shop keeps its ways on when its header has collapsed, and comes back on its first tab", async ({
  app,
  page,
}) => {
  await app.open('shop-fendra');
  await tab(page, 'Plans').click();
  // Wheel events go to what lies under the pointer, so the pointer has to be over the content
  // first.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 600);
  // What has faded with the open header can't be pressed.
  await expect(button(page, 'PT online')).toHaveCSS('pointer-events', 'none');
  await press(page, 'PT', 'Back');
  await expect(tab(page, 'Workouts')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', { name: 'Featured' })).toBeInViewport();
});

test("a channel's collapsed header leaves nothing to press where its buttons were", async ({ app, page }) => {
  await app.open('store-channel');
  const about = button(page, 'About the channel');
  await about.waitFor();
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 600);
  await expect(page.getByRole('heading', { name: 'All' })).not.toBeInViewport();
  // A locator's own click would wait until the button can receive it, so the test clicks the bare
  // place instead. With a box at x 20, y 40 and a height of 30, that is the point (24, 55).
  const { x, y, height } = (await about.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  await page.mouse.click(x + 4, y + height / 2);
  await tab(page, 'Program').click();
  await expect(tab(page, 'Program')).toHaveAttribute('aria-selected', 'true');
});

test('receipts are sent at the second try, and never with half a personal number', async ({ app, page, sandbox }) => {
  await app.open('receipts');
  await press(page, /^Is not included/);
  await expect(page.getByText('made via Android')).toBeVisible();
  await press(page, 'Send receipts');
  await page.getByRole('checkbox').click();
  const number = field(page, 'YYMMDD-XXXX');
  // Typing key by key runs the field's formatting at each digit: the seven digits of this number
  // become six, a hyphen and one more. The incomplete number blocks sending only while the box is
  // ticked, and it outlives the unticking, so the last three digits complete it.
  await number.pressSequentially('9104171');
  await expect(number).toHaveValue('910417-1');
  const send = button(page, 'Send receipts').last();
  await expect(send).toBeDisabled();
  await page.getByRole('checkbox').click();
  await expect(send).toBeEnabled();
  await page.getByRole('checkbox').click();
  await number.pressSequentially('234');

  await sandbox.rule({ path: 'receipt/send', status: 500 });
  await press(page, 'Send receipts');
  await app.answerAlert('Failed to send request.');
  await expect(number).toHaveValue('910417-1234');
  await press(page, 'Send receipts', 'OK');
  await expect(page.getByRole('heading', { name: 'Choose period' })).toBeVisible();
  // The first recorded request is the refused one, so it is skipped.
  const [, sent] = await sandbox.requests('receipt/send');
  expect(sent?.query).toMatchObject({ ssn: '910417-1234', end_date: '2026-05-20' });
});

test('payments are those up to today, also in an app that was left open, and begin no later', async ({
  app,
  page,
  sandbox,
}) => {
  // The clock must be in place before the app loads, or the app would start on the real time.
  await app.installClock();
  await app.open('receipts');
  await app.stayAway(1);
  // Read anew at each poll, because the request for the new day goes out some time after the
  // return. Before there is one, the result is undefined and the poll goes on.
  const days = async () => (await sandbox.requests('GET .*receipt')).at(-1)?.query;
  await expect.poll(days).toMatchObject({ end_date: '2026-05-21' });
  await press(page, /^From/);
  await expect(page.getByLabel('Date', { exact: true })).toHaveAttribute('max', '2026-05-21');
});

test('a new last day leaves the first one alone, unless that would come after it', async ({ app, page, sandbox }) => {
  await app.open('receipts');
  // The order matters, since each step starts from the dates the last one left. May 10 is after
  // April 20, so the start stays; March 31 is before it, so the start moves to February 28; April
  // 15 is after that and moves nothing.
  for (const [end_date, start_date] of [
    ['2026-05-10', '2026-04-20'],
    ['2026-03-31', '2026-02-28'],
    ['2026-04-15', '2026-02-28'],
  ] as const) {
    await press(page, /^To/);
    await page.getByLabel('Date', { exact: true }).fill(end_date);
    await press(page, 'Select');
    const days = async () => (await sandbox.requests('GET .*receipt')).at(-1)?.query;
    await expect.poll(days).toMatchObject({ start_date, end_date });
  }
});
