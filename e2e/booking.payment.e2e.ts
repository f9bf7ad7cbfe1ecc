/*
 * Drives the booking checkout in a real browser and checks that a member neither pays twice nor
 * loses what they paid, however late, lost or misleading the news of a payment is. A test opens a
 * checkout, usually goes on to the payment page in its iframe, and then disturbs the course: it
 * pays past the browser, drops or holds back answers through the sandbox, or leaves at an awkward
 * moment. It judges the outcome by what the member sees and by the requests that the sandbox
 * recorded, above all whether an order was deleted or made twice. Rules and held requests have to
 * be in place before the press that sets off the request they are meant for.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { button, field, idleButton, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack, reword } from './support/page';

/**
 * Ends with the Pay button in sight inside the iframe, so a caller can read the iframe's address
 * or press in it straight away. The click toggles the checkbox, so it has to be unticked
 * beforehand.
 */
const openPaymentPage = async (page: Page) => {
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await press(page, 'Book');
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pay' })).toBeVisible();
};

/** The member pays on the page that is open, but the one that leads back to the app never comes. */
async function silentPayment(page: Page, { port }: SandboxClient) {
  // The address is read now and not when the payment is made, so the returned function still works
  // after the member has left the page. Without a src, the empty string makes the URL constructor
  // throw and the test stops here.
  const address = new URL((await page.locator('iframe').getAttribute('src')) ?? '');
  return (body = '') => fetch(`http://127.0.0.1:${port}${address.pathname}${address.search}`, { method: 'POST', body });
}

/**
 * Reads the address and pays in one go, for tests where the payment happens while its page is
 * still open.
 */
const payWithoutAnswer = async (page: Page, sandbox: SandboxClient) => (await silentPayment(page, sandbox))();

/** Goes to the address that ends a payment, as any page could. */
const claimPaid = (page: Page) =>
  page
    .frameLocator('iframe')
    .locator('body')
    .evaluate(() => parent.postMessage({ type: 'wants', url: 'http://pelno.example/paymentresult?orderid=1' }, '*'));

/**
 * The text is a pattern for method and path. The digits and the closing $ keep it to deletions of
 * a whole order, so the removal of something below an order does not count.
 */
const deletions = (sandbox: SandboxClient) => sandbox.requests('DELETE /brp/orders/\\d+$');

test('a value card is asked for before it can be paid again, also when that takes two tries', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout-valuecard');
  await openPaymentPage(page);
  await payWithoutAnswer(page, sandbox);
  // Has to be set before Back, because leaving the payment page is what makes the app ask for the
  // order.
  await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
  await press(page, 'Back');
  await expect(page.getByText("can't see yet whether your payment went through")).toBeVisible();
  // Without a Book button the member cannot start a second payment while the outcome of the first
  // is unknown.
  await expect(button(page, 'Book')).toHaveCount(0);
  await pressTwice(page, 'Retry');
  await app.answerAlert('Thank you for your purchase');
  // Deleting the order would throw away what was paid for. A single look is enough here, since the
  // thanks have already shown that the app knows the outcome.
  expect(await deletions(sandbox)).toEqual([]);
});

test('a paid service stays, and the member hears of it, when they leave both pages at once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  await openPaymentPage(page);
  await payWithoutAnswer(page, sandbox);
  // Held before the two presses, so that the member is out of both pages before the app can learn
  // that the order is paid. The thanks must then appear outside the checkout.
  const release = await holdBack(page, /brp\/orders\/\d+$/);
  await press(page, 'Back', 'Back');
  release();
  await app.answerAlert('Thank you for your purchase');
  expect(await deletions(sandbox)).toEqual([]);
});

test('Swish is told who pays, however the member writes their number', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  await page.getByRole('checkbox', { name: 'Pay with Swish' }).click();
  await press(page, 'Book');
  await field(page, 'Phone Number').fill('+46 70-123 45 67');
  await press(page, 'OK');
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pay' })).toBeVisible();
  // Takes the first request for a payment link. If there was none, parsing the empty string
  // throws, so a missing request fails the test as well.
  const [asked] = await sandbox.requests('generatelink/payment');
  // The country code, the leading zero, spaces and hyphens are all gone: +46 70-123 45 67 is sent
  // as 701234567. Other fields of the body are not compared.
  expect(JSON.parse(asked?.body ?? '')).toMatchObject({ payerAlias: { number: '701234567' } });
});

test('a number that was typed for Swish says nothing of a payment by card', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  await page.getByRole('checkbox', { name: 'Pay with Swish' }).click();
  await press(page, 'Book');
  await field(page, 'Phone Number').fill('0701234567');
  // Closes the question for the number without going on to Swish, so the order has a typed number
  // but no Swish payment page.
  await page.keyboard.press('Escape');
  await openPaymentPage(page);
  await press(page, 'Back');
  // Waits until the app has finished looking at the order after the first Back. A second Back
  // before that would test leaving in the middle of the check, which is another case.
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await press(page, 'Back');
  // Polled, since the deletion is sent after the member has left. One deletion shows that the
  // typed number did not make the app keep the order as perhaps paid.
  await expect.poll(() => deletions(sandbox)).toHaveLength(1);
});

test('a service that is booked some time after its payment is waited for', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  await openPaymentPage(page);
  await press(page.frameLocator('iframe'), 'Let it be booked late');
  await expect(page.getByText('payment is being checked')).toBeVisible();
  // Gets a longer limit than the line above, because the booking follows some time after the
  // payment.
  await expect(page.getByText('Booked')).toBeVisible({ timeout: 10_000 });
  expect(await deletions(sandbox)).toEqual([]);
});

// Each entry gives one test: the key completes its title and the function is the way the member
// leaves. Both ways must end in the same thanks with the order kept.
for (const [way, leave] of Object.entries({
  'leaves both pages': async (page: Page) => {
    await press(page, 'Back');
    await expect(page.getByText('payment is being checked')).toBeVisible();
    await press(page, 'Back');
  },
  'closes the app': async (page: Page) => {
    // A reload wipes the memory of the page, so the app can only pick up the unfinished payment
    // from what outlives it.
    await page.reload();
    await press(page, 'OK');
    await tab(page, 'Book').click();
  },
})) {
  test(`what was paid in the bank's app, and is booked late, stays when the member ${way}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open('booking-checkout');
    await openPaymentPage(page);
    const pay = await silentPayment(page, sandbox);
    // The payment is made inside the callback, while the member is away from the app, and the body
    // 'late' asks the sandbox to book it with a delay. The void drops the response, so the
    // callback hands nothing back.
    await app.comeBack(async () => void (await pay('late')));
    await leave(page);
    await app.answerAlert('Thank you for your purchase');
    expect(await deletions(sandbox)).toEqual([]);
  });
}

for (const [when, isWorking] of Object.entries({
  'after the payment page': false,
  'while the payment page works': true,
})) {
  test(`whoever opens another tab ${when} is thanked there, and finds no checkout left`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open('booking-checkout');
    await openPaymentPage(page);
    // When the page is to be still working, its answer is held until the member is on the other
    // tab. In the other case nothing is held and release stays undefined.
    const release = isWorking ? await holdBack(page, /web\/brp-payment/) : undefined;
    // Listening starts before the click, as a request that goes out at once could otherwise be
    // missed.
    const sent = page.waitForRequest(/web\/brp-payment/);
    // The click must not wait for the navigation it starts, because in one of the two cases that
    // answer is held until later in the test.
    await page
      .frameLocator('iframe')
      .getByRole('button', { name: 'Let it be booked late' })
      .click({ noWaitAfter: true });
    // The tab may change only once the payment is on its way, or there would be nothing to be
    // thanked for.
    await sent;
    if (!isWorking) await expect(page.getByText('payment is being checked')).toBeVisible();
    await tab(page, 'Home').click();
    release?.();
    await app.answerAlert('Thank you for your purchase');
    await tab(page, 'Book').click();
    await expect(page.getByText('Pay with Card')).toHaveCount(0);
    expect(await deletions(sandbox)).toEqual([]);
  });
}

test('a payment that is declined after a look at another app leaves the checkout free at once, and the time too', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  await openPaymentPage(page);
  // Comes back without having paid. The look this causes must not leave the order marked as one
  // that may still be paid, or Book would stay busy and the time would stay taken.
  await app.comeBack();
  await press(page.frameLocator('iframe'), 'Let it fail');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await press(page, 'Back');
  await expect.poll(() => deletions(sandbox)).toHaveLength(1);
});

test('who has ticked a value card after a payment page, and leaves before the price comes, has bought nothing', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  await openPaymentPage(page);
  await press(page, 'Back');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  // Keeps back the order with its new price, so the member can leave while the card is already
  // reserved but the price is still unknown.
  const release = await holdBack(page, /brp\/orders\/\d+$/);
  await page.getByRole('checkbox', { name: /^Five personal trainings/ }).click();
  // Leaving before the reservation was sent would test nothing, so the test waits for it to reach
  // the sandbox.
  await expect.poll(() => sandbox.requests('valuecardreservations')).toHaveLength(1);
  await press(page, 'Back');
  release();
  await expect.poll(() => deletions(sandbox)).toHaveLength(1);
  // An alert here would mean that the amount covered by the value card had been taken for money
  // received. It is checked after the deletion, when the app has settled what becomes of the
  // order.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a payment page waits for a look that has begun before it', async ({ app, page }) => {
  await app.open('booking-checkout');
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  // The two answers are held separately so that the test can decide their order: first the address
  // of the payment page, then the result of the look at the order.
  const sendAddress = await holdBack(page, /generatelink/);
  const wanted = page.waitForRequest(/generatelink/);
  await press(page, 'Book');
  // Makes sure that the address has been asked for before the member goes away and comes back.
  await wanted;
  // Twice, since a browser lets go of all that it holds back once there is nothing more to wait for.
  const answer = await holdBack(page, /brp\/orders\/\d+$/, 2);
  // Goes on once the look is under way. Its answer is still held, so the look is unfinished when
  // the address arrives.
  await Promise.all([page.waitForRequest(/brp\/orders\/\d+$/), app.comeBack()]);
  const sent = page.waitForResponse(/generatelink/);
  sendAddress();
  await sent;
  // There is no event for a page that does not open, so the test gives the app half a second in
  // which it could wrongly show it.
  await page.waitForTimeout(500);
  await expect(page.locator('iframe')).toHaveCount(0);
  answer();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pay' })).toBeVisible();
});

test('an order that cannot be made is not tried again behind the message, which closes the page', async ({
  app,
  page,
  sandbox,
}) => {
  // Set before opening, because the checkout makes its order by itself. The $ confines the rule to
  // making orders and leaves requests for a single order alone.
  await sandbox.rule({ method: 'POST', path: 'brp/orders$', drop: true });
  await app.open('booking-checkout');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // Returning to the app is an occasion to load again. The message is still open, and the single
  // POST counted at the end shows that no new attempt was made behind it.
  await app.comeBack();
  await app.answerAlert('Could not connect');
  await expect(page.getByText('Pay with Card')).toHaveCount(0);
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(1);
});

test('an order that has run out is made anew, which the member hears before they pay', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout-valuecard');
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  // Some systems say so of an order that they no longer know.
  await sandbox.rule({ method: 'GET', path: 'brp/orders', status: 400, times: 2 });
  await press(page, 'Book');
  await app.answerAlert('Your order has changed');
  // The first press found the old order gone and led to the message. This second one pays for the
  // new order, so the member has had a chance to see it.
  await press(page, 'Book');
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Pay' })).toBeVisible();
  // One for the order that ran out and one for its replacement.
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(2);
});

test('an address that only looks like a payment books nothing, but may be one that is booked much later', async ({
  app,
  page,
  sandbox,
}) => {
  // Comes before opening the app, so that the timers the app sets run on the clock that the test
  // moves.
  await app.installClock();
  await app.open('booking-checkout-valuecard');
  await openPaymentPage(page);
  // Fetched while the real payment page is still in the iframe, since the claim on the next line
  // moves the app on to its checking page. The payment itself is made much later.
  const pay = await silentPayment(page, sandbox);
  await claimPaid(page);
  await expect(page.getByText('payment is being checked')).toBeVisible();
  // In steps, since a request that gets no answer for half a minute has failed.
  await expect(async () => {
    // Each try moves the page's clock by ten seconds and gives the alert half a second of real
    // time. The tries go on until the app gives up waiting.
    await page.clock.fastForward(10_000);
    await expect(page.getByRole('alertdialog')).toBeVisible({ timeout: 500 });
  }).toPass();
  // The member looks for the payment in their bank's app, and hears no second time that it isn't there.
  await app.comeBack();
  await app.answerAlert("hasn't confirmed your payment yet");
  await expect(page.getByText('payment is being checked')).toHaveCount(0);
  // Four steps are forty seconds on the page's clock. The short real pauses let requests be sent
  // and answered in between, so that a second message would have its chance to appear.
  for (let wait = 0; wait < 4; wait++) {
    await page.clock.fastForward(10_000);
    await page.waitForTimeout(200);
  }

  await tab(page, 'Home').click();
  // Whoever comes back while the app still asks is not asked for again.
  await Promise.all([page.waitForResponse(/brp\/orders\/\d+$/), app.comeBack()]);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // Now the order is really paid, long after the app said that it was not confirmed. The thanks
  // prove that the app had kept the order in mind.
  await app.comeBack(async () => void (await pay()));
  await app.answerAlert('Thank you for your purchase');
  expect(await deletions(sandbox)).toEqual([]);
});

test('a value card whose answer was lost pays all the same, and can be taken back', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  // Until the order is there, a press does nothing.
  await expect(page.getByText('SEK 695.00')).toHaveCount(2);
  const card = page.getByRole('checkbox', { name: /^Five personal trainings/ });
  // With afterwards, the sandbox carries out the reservation and then loses the answer. The app
  // has to find out from the order itself that the card was taken.
  await sandbox.rule({ path: 'valuecardreservations', drop: true, afterwards: true });
  await card.click();
  await expect(card).toBeChecked();
  await expect(page.getByText('SEK 0.00')).toBeVisible();
  await card.click();
  await expect(card).not.toBeChecked();
  await expect(page.getByText('SEK 695.00').last()).toBeVisible();

  await sandbox.rule({ path: 'valuecardreservations', drop: true, afterwards: true });
  // This time the order cannot be read either, so the app cannot tell that the reservation
  // succeeded and has to report the failure.
  await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
  await card.click();
  await app.answerAlert('Could not connect');
  // The card is already reserved on the server by the lost request, so this press must end in a
  // ticked box and not in a refusal.
  await card.click();
  await expect(card).toBeChecked();
  await press(page, 'Book');
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByRole('heading', { name: 'Personal training' })).toBeVisible();
  await expect(page.getByText('Booked')).toBeVisible();
});

test('a value card that is not ticked pays nothing: it is, with the new price, before the member goes on', async ({
  app,
  page,
  sandbox,
}) => {
  await page.route(/graphql/, async (route) => {
    const response = await route.fetch({
      url: route
        .request()
        .url()
        .replace(/\w+\.localhost/, '127.0.0.1'),
    });
    // The gift card pays for any service.
    await route.fulfill({ response, body: (await response.text()).replaceAll('"id":602', '"id":601') });
  });
  await app.open('booking-checkout');
  await expect(page.getByText('SEK 695.00')).toHaveCount(2);
  const card = page.getByRole('checkbox', { name: /^Five personal trainings/ });
  const giftCard = page.getByRole('checkbox', { name: /^Massage card/ });
  await giftCard.click();
  // The gift card pays 300 of the 695, which leaves 395 for the other card to cover.
  await expect(page.getByText('SEK 395.00')).toBeVisible();
  await sandbox.rule({ path: 'valuecardreservations', drop: true, afterwards: true });
  await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
  await card.click();
  await app.answerAlert('Could not connect');
  await expect(card).not.toBeChecked();
  // The app still shows the card as unticked, although the server has reserved it. Booking must
  // first bring the box and the price up to date instead of opening a payment page for 395.
  await press(page, 'Book');
  await expect(page.getByText('SEK 0.00')).toBeVisible();
  await expect(card).toBeChecked();
  await expect(giftCard).toBeChecked();
  expect(await sandbox.requests('generatelink')).toEqual([]);
});

test('a value card whose answers were lost shows what it pays before a coupon is sent', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  await expect(page.getByText('SEK 695.00')).toHaveCount(2);
  const card = page.getByRole('checkbox', { name: /^Five personal trainings/ });
  await sandbox.rule({ path: 'valuecardreservations', drop: true, afterwards: true });
  await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
  await card.click();
  await app.answerAlert('Could not connect');
  await field(page, 'Add Discount Code').fill('10% & more');
  await press(page, 'Add');
  await expect(page.getByText('SEK 0.00')).toBeVisible();
  await expect(card).toBeChecked();
  // The press on Add was used to show what the card pays. The code itself was not sent, so the
  // member can decide with the right price in view.
  expect(await sandbox.requests('coupons')).toEqual([]);
});

test('an order that has run out leaves its discount code valid, and the next order takes it', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout-valuecard');
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await field(page, 'Add Discount Code').fill('10% & more');
  // The error code says that the order is missing, not the coupon. The app has to tell this 404
  // from one for a code that does not exist.
  await sandbox.rule({ path: 'coupons', status: 404, body: { errorCode: 'ORDER_NOT_FOUND' } });
  await sandbox.rule({ method: 'GET', path: 'brp/orders', status: 404, times: 2 });
  await press(page, 'Add');
  await app.answerAlert('Your order has changed');
  await expect(page.getByText('Invalid Discount Code')).toHaveCount(0);
  // Pressed without typing again, so the code must have stayed in its field while the new order
  // was made.
  await press(page, 'Add');
  await expect(button(page, 'Remove')).toBeVisible();
});

test('a price that has changed is shown before it is paid', async ({ app, page }) => {
  await app.open('booking-checkout');
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  // Changes the price in the order's answers after the checkout has shown the old one. Amounts are
  // in hundredths, so 79500 is shown as SEK 795.00.
  await reword(page, /brp\/orders\/\d+$/, '69500', '79500');
  await press(page, 'Book');
  await app.answerAlert('Your order has changed');
  await expect(page.getByText('SEK 795.00')).toBeVisible();
  await press(page, 'Book');
  await expect(page.locator('iframe')).toBeVisible();
});

test('a price that a value card has covered is not taken for a payment', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  await openPaymentPage(page);
  await press(page, 'Back');
  // Loses the answer that would have told the app of the new price, so the drop to zero is
  // discovered later and could look like a payment.
  await sandbox.rule({ method: 'GET', path: 'brp/orders', drop: true });
  await page.getByRole('checkbox', { name: /^Five personal trainings/ }).click();
  await press(page, 'Book');
  // Exact, because a plain search for 0 kr would also be met by an amount such as 10 kr.
  await expect(page.frameLocator('iframe').getByText('0 kr', { exact: true })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('SEK 0.00')).toBeVisible();
  await expect(idleButton(page, 'Book')).toBeEnabled();
});

test('what may yet be paid is kept, however late it is booked, and not paid again unasked', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-valuecards');
  const product = button(page, 'Buy').first();
  await product.click();
  await openPaymentPage(page);
  // A press on the amount pays nothing but counts as use of the payment page. Where a test leaves
  // that page untouched, the order is deleted on leaving; here it has to be kept.
  await page.frameLocator('iframe').getByText('kr').click();
  const pay = await silentPayment(page, sandbox);
  await press(page, 'Back');
  await press(page, 'Book');
  // Cancel turns down a second payment, so the first stays the one that may still arrive.
  await app.answerAlert('may still be on its way', 'Cancel');
  await press(page, 'Back');

  // Whoever buys the same again goes on with the same order.
  await product.click();
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await press(page, 'Book');
  await app.answerAlert('may still be on its way', 'Cancel');
  // The second purchase went on with the kept order. A second POST would mean two orders for the
  // same card, each of which could be paid.
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(1);
  await press(page, 'Back');
  await app.comeBack(async () => void (await pay()));
  await app.answerAlert('Thank you for your purchase');
  expect(await deletions(sandbox)).toEqual([]);
});

test('who goes on with an order that was paid meanwhile is thanked, also once it is gone', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-valuecards');
  const product = button(page, 'Buy').first();
  await product.click();
  await openPaymentPage(page);
  await page.frameLocator('iframe').getByText('kr').click();
  const pay = await silentPayment(page, sandbox);
  await press(page, 'Back');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  // Whoever leaves the checkout is thanked for what is found to be paid just then.
  await Promise.all([page.waitForResponse(/brp\/orders\/\d+$/), press(page, 'Back')]);
  // Paid after the look on leaving has been answered, so that look still found the order unpaid
  // and no thanks have been given yet.
  await pay();
  // From here on the order can no longer be read. The app must work out from something else that
  // the purchase succeeded.
  await sandbox.rule({ method: 'GET', path: 'brp/orders', status: 404, times: 9 });
  await product.click();
  await app.answerAlert('Thank you for your purchase');
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(1);
});

test('another value card that was bought does not make an order that ran out look paid', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-valuecards');
  await button(page, 'Buy').first().click();
  await openPaymentPage(page);
  // Takes the order number from the iframe's path: brp-payment/1234 gives 1234. It is needed later
  // to let just this order run out, and the iframe is gone by then.
  const [, left] = /brp-payment\/(\d+)/.exec((await page.locator('iframe').getAttribute('src')) ?? '') ?? [];
  await page.frameLocator('iframe').getByText('kr').click();
  await press(page, 'Back');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await press(page, 'Back');
  await button(page, 'Buy').last().click();
  await openPaymentPage(page);
  await press(page.frameLocator('iframe'), 'Pay');
  await app.answerAlert('Thank you for your purchase');
  await sandbox.rule({ method: 'GET', path: `brp/orders/${left}`, status: 404 });
  await Promise.all([page.waitForResponse(/brp\/orders\/\d+$/), app.comeBack()]);
  // Gives a wrong message of thanks a full second to appear, as its absence cannot be waited for.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('who buys a value card again whose payment is not confirmed is asked first', async ({ app, page, sandbox }) => {
  await app.installClock();
  await app.open('booking-valuecards');
  const product = button(page, 'Buy').first();
  await product.click();
  await openPaymentPage(page);
  await claimPaid(page);
  await expect(async () => {
    await page.clock.fastForward(10_000);
    await expect(page.getByRole('alertdialog')).toBeVisible({ timeout: 500 });
  }).toPass();
  await app.answerAlert("hasn't confirmed your payment yet");
  await product.click();
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await press(page, 'Book');
  await app.answerAlert('may still be on its way', 'Cancel');
  // One payment link, from the first purchase: cancelling the question has kept a second payment
  // page from being opened.
  expect(await sandbox.requests('generatelink')).toHaveLength(1);
});

test('a time that an order still holds is offered to its own member, who goes on with it', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-times');
  // The label is remembered as text, because the same time has to be found again once the order
  // holds it.
  const name = await button(page, /, \d+:\d\d$/)
    .first()
    .getAttribute('aria-label');
  const pick = async () => {
    await button(page, name ?? '').click();
    const staff = button(page, /Lund|Falk|Strand/).first();
    // After a time is chosen, either the checkout or a choice of staff follows. Waiting for
    // whichever comes first makes the visibility check on the next line dependable, as that check
    // does not wait.
    await page.getByRole('checkbox', { name: 'Pay with Card' }).or(staff).first().waitFor();
    if (await staff.isVisible()) await staff.click();
  };
  await pick();
  await openPaymentPage(page);
  await page.frameLocator('iframe').getByText('kr').click();
  await press(page, 'Back');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  await press(page, 'Back');
  await app.comeBack();
  await pick();
  await expect(page.getByText('SEK 695.00').first()).toBeVisible();
  // The time was held by the member's own order, and picking it again led back to that order
  // instead of making another.
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(1);
});

test('who has been on a payment page is asked before they pay for the same time with another trainer', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-times');
  const times = button(page, /, \d+:\d\d$/);
  await press(page, /Anyone$/, 'Marcus Wik');
  // Read before the press that leaves the list, so that the same time can be picked with the other
  // trainer.
  const time = await times.first().getAttribute('aria-label');
  await times.first().click();
  await openPaymentPage(page);
  await page.frameLocator('iframe').getByText('kr').click();
  await press(page, 'Back');
  await expect(idleButton(page, 'Book')).toBeEnabled();
  // She works all day.
  await press(page, 'Back', /Marcus Wik$/, 'Ebba Holm', time ?? '');
  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await press(page, 'Book');
  await app.answerAlert('may still be on its way', 'Cancel');
  // His order is kept, and not taken for hers.
  expect(await sandbox.requests('POST /brp/orders$')).toHaveLength(2);
});
