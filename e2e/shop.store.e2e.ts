/*
 * Checks buying, planning, searching, filtering and saving in the store, above all when an answer
 * fails, comes late or arrives out of order. `sandbox` rules spoil answers, `holdBack` keeps one
 * waiting until its release is called, and `page.route` catches a payment so that its report can
 * be sent later. Such a hindrance is set before the press that it concerns, and the state in
 * between is checked before it is lifted. The recorded purchase requests then show whether
 * anything was handed out twice.
 */
import { expect } from '@playwright/test';
import { button, field, idleButton, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack, reword } from './support/page';
import { TODAY } from './support/today';

test('a free bootcamp is handed out once, however often it is asked for', async ({ app, page, sandbox }) => {
  await app.open('product-bootcamp', { edition: 'zenvik' });
  // With `afterwards` the purchase is carried out and only its answer is lost. The double click,
  // the lost answer and the retry together must leave a single purchase request.
  await sandbox.rule({ path: 'purchase', drop: true, afterwards: true });
  await button(page, 'Start').dblclick();
  await press(page, 'Retry');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Already activated')).toBeDisabled();
  expect(await sandbox.requests('POST .*purchase')).toHaveLength(1);
});

test('what a card has paid is thanked for and opens; after a failed payment it keeps its price', async ({
  app,
  page,
}) => {
  await app.open('product-text', { edition: 'zenvik' });
  const payment = page.frameLocator('iframe');
  await press(page, '49 SEK');
  await press(payment, 'Failed');
  await app.answerAlert('Payment failed');
  await press(page, '49 SEK');
  await expect(button(payment, 'Paid')).toBeVisible();
  // Held only now, so that the product's first loading is not caught but the one after the payment
  // is. The pattern takes `product/12` and `product/12?a=1`, but not `product/12/plan`.
  const release = await holdBack(page, /product\/\d+(\?|$)/);
  await press(payment, 'Paid');
  // Until the product has been loaded again the price is still shown, and the busy state is what
  // tells that the payment is being dealt with.
  await expect(button(page, '49 SEK')).toHaveAttribute('aria-busy', 'true');
  release();
  await expect(page.getByText('Thank you for your purchase!')).toBeVisible();
  await press(page.getByRole('dialog'), 'Open');
  await expect(page.getByText('A short read for a coffee break').last()).toBeVisible();
  await press(page, 'Back');
  await expect(idleButton(page, 'Open')).toBeEnabled();
});

test('a paid plan is not sold again before the service says that it is paid, and leads to its first workout', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('product', { edition: 'kovanta' });
  await press(page, '495 SEK');
  await expect(button(page.frameLocator('iframe'), 'Paid')).toBeVisible();
  // The service hears of it only after the member is back.
  const address = await page.locator('iframe').getAttribute('src');
  // Answers the payment request once with an empty response, so the service doesn't receive it. As
  // the route is then used up, the later `fetch` can't be caught by it.
  await page.route(/web\/payment/, (route) => route.fulfill(), { times: 1 });
  await press(page.frameLocator('iframe'), 'Paid');
  const doubt = page.getByText('could not be checked yet');
  await expect(doubt).toBeVisible();
  await expect(button(page, '495 SEK')).toHaveAttribute('aria-busy', 'true');
  // The page's end can be read above the notice and its edge.
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 3000);
    const [end, notice] = [await page.getByText('dumbbells').boundingBox(), await doubt.boundingBox()];
    expect((end?.y ?? 0) + (end?.height ?? 0)).toBeLessThan((notice?.y ?? 0) - 40);
  }).toPass({ timeout: 10_000 });
  // Reports the payment by posting to the frame's address. Sent from within the page, a relative
  // `src` resolves as it did for the frame; the empty `then` keeps the response object from being
  // passed back to the test.
  await page.evaluate((url) => fetch(url, { method: 'POST' }).then(() => {}), address ?? '');
  // The first Retry runs into this rule after the payment is known, and the second gets through. A
  // failure at this point must not lose the thanks.
  await sandbox.rule({ path: 'coachproduct/2006$', drop: true });
  await press(page, 'Retry', 'Retry');
  await expect(page.getByText('Thank you for your purchase!')).toBeVisible();
  await press(page, 'Go to workout');
  await expect(button(page, 'Start workout')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Already activated')).toBeDisabled();
  // The paid plan comes from the payment alone; the request that hands out free products must not
  // be sent for it.
  expect(await sandbox.requests('POST .*purchase')).toEqual([]);
});

test('a bootcamp is found to be paid though the payment page never led back', async ({ app, page }) => {
  await app.open('shop-cards');
  await button(page, /^Autumn trail camp, Time/).click();
  await press(page, '895 SEK');
  // The click waits for the frame to have a body, so the payment page has really been reached
  // before the member goes back.
  await page.frameLocator('iframe').locator('body').click();
  await press(page, 'Back', '895 SEK');
  await app.answerAlert('may still be on its way', 'Pay now');
  await expect(button(page.frameLocator('iframe'), 'Paid')).toBeVisible();
  // Read after the second payment page is shown, so it belongs to the payment begun with "Pay now"
  // and not to the one left before.
  const address = await page.locator('iframe').getAttribute('src');
  await page.evaluate((url) => fetch(url, { method: 'POST' }).then(() => {}), address ?? '');
  // The frame itself was never sent on, as the report was posted from outside it. Going back alone
  // must lead to the check that finds the payment.
  await press(page, 'Back');
  await expect(page.getByText('Thank you for your purchase!')).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Already activated')).toBeDisabled();
});

test('what a card has paid is not sold again on a page that is opened anew, nor doubted once it is included', async ({
  app,
  page,
}) => {
  await app.open('store-featured');
  await press(page, 'OK');
  // A locator is looked up at each use, so this one still works after the product's page has been
  // left.
  const camp = button(page, /^Dry-land camp/);
  await camp.click();
  await press(page, '1195 SEK');
  const paid = button(page.frameLocator('iframe'), 'Paid');
  await expect(paid).toBeVisible();
  const address = await page.locator('iframe').getAttribute('src');
  await page.route(/web\/payment/, (route) => route.fulfill(), { times: 1 });
  await paid.click();
  const doubt = page.getByText('could not be checked yet');
  await expect(doubt).toBeVisible();
  await press(page, 'Back');
  await camp.click();
  await press(page, '1195 SEK');
  await expect(doubt).toBeVisible();
  // The unsettled payment outlasts the closing of the product's page: pressing the price again
  // brings back the notice instead of a second payment page.
  await expect(page.locator('iframe')).toHaveCount(0);

  // The transaction comes first.
  await reword(page, /product\/\d+(\?|$)/, '"purchased":true', '"purchased":false');
  await page.evaluate((url) => fetch(url, { method: 'POST' }).then(() => {}), address ?? '');
  // The payment is settled now while the product still says that it isn't purchased. The settled
  // payment has to win, so neither the notice nor the price may remain.
  await press(page, 'Retry');
  await expect(doubt).toHaveCount(0);
  await expect(button(page, '1195 SEK')).toHaveCount(0);
});

test('a product that comes behind the message of its failure stays open', async ({ app, page, sandbox }) => {
  await app.open('shop-cards');
  await sandbox.rule({ path: 'product/\\d+$', status: 500 });
  await button(page, /^Autumn trail camp, Time/).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // The return makes the app load the product again while the alert is still up. The rule is used
  // up by then, so the price appears behind the message.
  await app.comeBack();
  const price = page.getByText('895 SEK', { exact: true }).last();
  await expect(price).toBeVisible();
  await app.answerAlert('Failed');
  // The price is visible already, so a check right away would pass before the alert's closing
  // could take the page with it.
  await page.waitForTimeout(500);
  await expect(price).toBeVisible();
});

test('a class is planned for next month, after a refusal', async ({ app, page, sandbox }) => {
  await app.open('product-class', { edition: 'sorvik' });
  const plan = async () => {
    await press(page, 'Plan workout');
    await page.getByLabel('Date', { exact: true }).fill('2031-05-06');
    await press(page, 'Select');
  };
  // Only the planning is refused, not the purchase before it. The second round must therefore plan
  // again without handing the class out again, which the single purchase request confirms.
  await sandbox.rule({ path: '/plan$', status: 400 });
  await plan();
  await app.answerAlert('Failed');
  await plan();
  await expect.poll(() => sandbox.requests('POST .*/plan$')).toMatchObject([{ status: 400 }, { status: 200 }]);
  expect(await sandbox.requests('POST .*purchase')).toHaveLength(1);
  await app.open('diary-planned');
  // The list has to be scrolled until the class comes up. The short inner timeout makes a failed
  // look give way quickly to the next scroll, and a count of exactly one also rules out a double
  // entry.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(button(page, /^Harbour circuit/)).toHaveCount(1, { timeout: 500 });
  }).toPass();
});

test('a workout that is slow to be handed out does not open over the page that the member has gone on to', async ({
  app,
  page,
}) => {
  await app.open('brand-store', { edition: 'zenvik' });
  const product = button(page, /^Wake up the legs/).first();
  await product.click();
  const release = await holdBack(page, /purchase/);
  // The waiting starts before the press so that the response can't be missed. It is not awaited
  // here, because the response is held until `release` is called.
  const delivered = page.waitForResponse(/purchase/);
  await press(page, 'Go to workout', 'Back');
  release();
  await (await delivered).finished();
  // The absence of a button is true at once, so the app first gets the whole response and half a
  // second to open the workout wrongly.
  await page.waitForTimeout(500);
  await expect(button(page, 'Start workout')).toHaveCount(0);
  await product.click();
  await press(page, 'Go to workout');
  await expect(button(page, 'Start workout')).toBeVisible();
});

test("the store's countdowns go on in an app that is left open", async ({ app, page }) => {
  await app.installClock(new Date(`${TODAY}T09:00:00Z`));
  await app.open('shop-cards');
  // The same name starts two buttons with different countdowns: one to the start of the course,
  // one to that of the item. Two days away must take both down by two, from 6 to 4 and from 5 to
  // 3.
  const [course, item] = ['Time until start: ', 'Starts in '];
  const reset = (text: string) => button(page, new RegExp(`^Reset together, ${text}`));
  await expect(reset(`${course}6 days`)).toBeVisible();
  await expect(reset(`${item}5 days`)).toBeVisible();
  await app.stayAway(2);
  await expect(reset(`${course}4 days`)).toBeVisible();
  await expect(reset(`${item}3 days`)).toBeVisible();
});

test('a heart tells whether it was kept', async ({ app, page, sandbox }) => {
  await app.open('product');
  // The refusal stands in the body and no error status is set, so the app has to read `success` to
  // notice it.
  await sandbox.rule({
    operation: 'AddFavorite',
    body: { data: { addFavorite: { success: false, errorMessage: 'No' } } },
  });
  await press(page, 'Add to favorites');
  await expect(page.getByRole('alert')).toContainText('Failed');
  await press(page, 'Add to favorites');
  await expect(page.getByRole('alert')).toContainText('Product saved to your favorites');
  await press(page, 'Remove from favorites');
  await expect(button(page, 'Add to favorites')).toBeVisible();
});

test('Kovanta keeps the shop that the member has chosen', async ({ app, page }) => {
  await app.open('brand-store-kovanta');
  await press(page, /Training selection/);
  // `nth` counts from zero, so this is the third choice. Its name is read before the click, as the
  // dialog may be gone after it.
  const third = page.getByRole('dialog').getByRole('button').nth(2);
  const name = (await third.getAttribute('aria-label')) ?? '';
  await third.click();
  await expect(button(page, `${name}, Training selection`)).toBeVisible();
  await expect(tab(page, 'Workouts')).toBeVisible();
  await app.start('kovanta');
  await tab(page, 'Training').last().click();
  await expect(button(page, `${name}, Training selection`)).toBeVisible();
});

test('a filter that was pressed too early finds what comes later', async ({ app, page }) => {
  // Held before the page opens, because the workouts are asked for while it loads. The filter is
  // thus pressed on a list that is still empty.
  const release = await holdBack(page, /coachproduct\/workout/);
  await app.open('brand-store-marvo');
  await page.getByRole('checkbox', { name: 'Home' }).click();
  release();
  await expect(button(page, /^Twenty-minute burn/)).toHaveCount(0);
  // Waiting for a workout that passes the filter makes sure that the list has filled; only then
  // does the absence of the next one mean that it was filtered out.
  await expect(button(page, /^Walk, jog, walk/).first()).toBeVisible();
  await expect(button(page, /^The first five lifts/)).toHaveCount(0);
});

test('a filter goes on through the pages of the category that is opened', async ({ app, page }) => {
  await app.open('brand-store-marvo');
  await page.getByRole('checkbox', { name: 'Home' }).click();
  await press(page, 'All, Show all');
  await expect(page.getByText('Home', { exact: true }).last()).toBeVisible();
  // Each scroll can bring in another page of the category. The workout looked for must turn up,
  // and afterwards the one that the filter excludes must still be missing from all that was
  // loaded.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 900);
    await expect(button(page, /^Steady on your feet/)).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(button(page, /^The first five lifts/)).toHaveCount(0);
});

test('a visitor may look around, and is asked to log in for the rest', async ({ app, page, sandbox }) => {
  await app.start('torvane', 'ios');
  await press(page, 'Later');
  await button(page, /^Body scan/).click();
  for (const control of ['Add to favorites', 'Go to workout', 'Plan workout']) {
    await press(page, control);
    await expect(button(page, 'Log in')).toBeVisible();
    // Closes the request to log in, which would otherwise cover the next control.
    await page.keyboard.press('Escape');
  }
  // The pattern `.` takes in every recorded request with a path. No 401 among them means that the
  // app asks for the login by itself, not after being refused.
  expect((await sandbox.requests('.')).filter(({ status }) => status === 401)).toEqual([]);
});

test('a code pins its channel on Discover at once', async ({ app, page }) => {
  await app.open('discover-new');
  await press(page, 'My profile');
  await page.getByRole('textbox', { name: 'Code' }).fill('STUDIO');
  await press(page, 'Send');
  await app.answerAlert(/./);
  await press(page, 'Close');
  await button(page, /^Pinned channel, Harbour Studio/).click();
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Harbour Studio' })).toBeVisible();
});

test('the last search wins on Discover, and clearing it brings the page back', async ({ app, page, sandbox }) => {
  await app.open('discover-browse');
  // The first search request is answered two seconds late, so that a later one can overtake it.
  await sandbox.rule({ path: 'ayce/products', delayMs: 2000 });
  await field(page, 'Search').fill('kettle');
  await field(page, 'Search').fill('squat');
  await expect(button(page, /^Living-room legs/)).toBeVisible();
  await press(page, 'Filter');
  await page.getByRole('checkbox', { name: 'Plans' }).click();
  await press(page, 'Done');
  await expect(button(page, /^Living-room legs/)).toHaveCount(0);
  // The button's name carries the number of chosen filters, so it has to be addressed by its new
  // name until the filter is cleared.
  await expect(button(page, 'Filter (1)')).toBeVisible();
  await press(page, 'Filter (1)', 'Clear', 'Done', 'Clear search');
  await expect(button(page, 'Workouts')).toBeVisible();
});

test('a favorite is taken out after a question, with its tab', async ({ app, page }) => {
  await app.open('favourites');
  await button(page, 'Twenty-minute burn').click({ button: 'right' });
  await press(page, 'Delete');
  await app.answerAlert('Remove favorite?', /yes/i);
  // The tab goes with its last favorite, while the plan that is left stays in view.
  await expect(tab(page, 'Workouts')).toHaveCount(0);
  await expect(button(page, 'Strong in twelve weeks')).toBeVisible();
});

test('a long list draws only the rows near those on the screen, wherever it rests', async ({ app, page, sandbox }) => {
  // Far more rows than a screen can hold, so drawing all of them would go well over the limit at
  // the end.
  const products = Array.from({ length: 300 }, (_, index) => ({ id: index + 1, name: `Workout ${index + 1}` }));
  await sandbox.rule({ path: 'storefront/category/', body: { status: 'ok', result: { products: { products } } } });
  await app.open('product-type');
  const rows = button(page, /^Workout/);
  await expect(rows.nth(5)).toBeVisible();

  // Keeps the highest count of all the places, so that a single bad one is enough to fail.
  let most = 0;
  // A row is about 120 high, so some of these places lie between two rows.
  for (let top = 3000; top < 3120; top += 8) {
    // The function runs in the page and can't see the test's variables, so `top` is handed in. It
    // climbs from the row to the nearest ancestor that scrolls. The first row is looked up anew in
    // each round, because scrolling replaces the rows that are drawn.
    await rows.first().evaluate((row, top) => {
      let list = row.parentElement;
      while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      list?.scrollTo(0, top);
    }, top);
    await page.waitForTimeout(200);
    most = Math.max(most, await rows.count());
  }
  expect(most).toBeLessThan(60);
});

test('a coach whose presentation could not be loaded does not pass for one without', async ({ app, page, sandbox }) => {
  await sandbox.rule({ path: 'v7/coach/\\d+', status: 500 });
  await app.open('coach');
  // Waiting for Retry first shows that the failure has arrived; before that, the missing sentence
  // would prove nothing.
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(page.getByText('There is currently no personal presentation')).toHaveCount(0);
  await press(page, 'Retry');
  await expect(page.getByText('I have coached beginners')).toBeVisible();
});
