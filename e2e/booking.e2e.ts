/*
 * Plays bookings of classes, services and queues in a browser against a sandbox server, mostly
 * around what goes wrong: lost answers, lapsed credentials, late photos, and time that passes
 * while the app is open. A test opens an entry of the tour, sets rules or routes just before the
 * step that they should hit, and then reads the screen. Where the screen cannot tell, such as
 * whether a booking was sent twice, it counts the requests that the sandbox received. Some tests
 * run once for each kind of class, as the same promise holds for several booking systems.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { units } from '../sandbox/booking/classIds';
import { serviceIds } from '../sandbox/booking/shop';
import { button, idleButton, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { NOON } from './support/today';

/**
 * Any class will do, as long as it starts at 06:30; its name is read from the row when it is
 * needed.
 */
const FIRST_OF_THE_DAY = /^.*, 06:30, /;

/** From today, which is a Wednesday. */
async function goOn(page: Page, days: number) {
  // The selected tab is looked up anew for each step, so every press starts from the day that the
  // last one reached. The pattern takes the Swedish "maj" and the English "may", and so works
  // within that month only: five steps from Wednesday 20 May lead to Monday 25 May.
  for (let step = 0; step < days; step += 1)
    await page.getByRole('tab', { name: /ma[jy]/i, selected: true }).press('ArrowRight');
}

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });

  test('a class of next week is booked, shows everywhere, and stays when it cannot be cancelled', async ({
    app,
    page,
    context,
    sandbox,
  }) => {
    await app.open('booking-start');
    await expect(page.locator('html')).toHaveAttribute('lang', 'sv');
    await press(page, 'Group classes');
    await goOn(page, 5);
    const row = button(page, FIRST_OF_THE_DAY);
    await expect(row).toContainText('lediga platser');
    await row.click();
    await pressTwice(page, 'Boka');
    await expect(button(page, 'Avboka')).toBeVisible();
    await press(page, 'Tillbaka');
    await expect(row).toContainText('Bokad');
    // The name is taken from the label while the row is on the screen. The list of reservations is
    // then searched for it together with the date, 25 May.
    const name = (await row.getAttribute('aria-label'))?.split(',')[0] ?? '';
    await press(page, 'Tillbaka');
    await tab(page, 'Mina bokningar').click();
    await button(page, new RegExp(`^${name}, 25 maj, 06:30, .*Bokad$`)).click();

    await context.setOffline(true);
    await press(page, 'Avboka');
    await app.answerAlert('avboka passet', 'Ja');
    await app.answerAlert('Det gick inte');
    // The cancellation failed, so the class must still count as booked, and the next try must be
    // possible.
    await expect(button(page, 'Avboka')).toBeVisible();
    await context.setOffline(false);
    await press(page, 'Avboka');
    await app.answerAlert('avboka passet', 'Ja');
    await expect(button(page, 'Boka')).toBeVisible();
    await press(page, 'Tillbaka');
    await expect(button(page, new RegExp(`^${name}, 25 maj`))).toHaveCount(0);

    const sent = (await sandbox.requests('brp_graphql')).map(({ body }) => JSON.parse(body).operationName);
    // Book was pressed twice in a row, but only one booking may have been sent.
    expect(sent.filter((operation) => operation === 'BookActivity')).toHaveLength(1);
  });
});

test('a new member accepts the terms on the way, and a booking whose answer was lost shows all the same', async ({
  app,
  page,
  context,
  sandbox,
}) => {
  await app.open('booking-class-new');
  // The connection goes before the first press, so that this try never reaches the sandbox. The
  // count at the end relies on it.
  await context.setOffline(true);
  await press(page, 'Book');
  await app.answerAlert('Could not connect');
  await context.setOffline(false);

  await press(page, 'Book');
  await app.answerAlert('approve the terms', 'Booking terms');
  await expect(page.getByText('These terms hold for classes & services')).toBeVisible();
  await expect(page).not.toHaveTitle(/script/);
  // Set once the terms are on the screen, so that it is the accepting that fails and not the way
  // there.
  await sandbox.rule({ path: 'brp/customers', status: 500 });
  await press(page, 'Accept');
  await app.answerAlert('Could not connect');

  // With `afterwards`, the sandbox makes the booking and then drops the answer. The page hears of
  // a failure, and has to look up that the place is the member's.
  await sandbox.rule({ operation: 'BookActivity', drop: true, afterwards: true });
  await press(page, 'Accept');
  await expect(button(page, 'Cancel')).toBeVisible();
  // The one without a connection was not sent later.
  const sent = (await sandbox.requests('brp_graphql')).map(({ body }) => JSON.parse(body).operationName);
  // One was refused for want of the terms, and one was sent after they were accepted. The try
  // without a connection would make it three.
  expect(sent.filter((operation) => operation === 'BookActivity')).toHaveLength(2);
});

// Each entry tells how to recognise the request that books: two by their GraphQL operation, the
// third by its method and path.
for (const [name, rule] of Object.entries({
  'booking-class': { operation: 'BookActivity' },
  'chain-class': { operation: 'BookClass' },
  'studio-class': { method: 'POST', path: 'zdm/classes' },
})) {
  test(`whoever leaves ${name} too early can try again, and hears of a place whose answer was lost`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.open(name);
    // The order of these two rules matters. The first try is lost before it books anything, which
    // leads to "Could not connect"; the retry does book and only its answer is lost, which must
    // end in "Booked".
    await sandbox.rule({ ...rule, drop: true });
    await sandbox.rule({ ...rule, drop: true, afterwards: true });
    // Answers are held before Book is pressed, so that the member has left the page by the time
    // the outcome is known.
    const release = await holdBack(page, /graphql|zdm\/classes/, 9);
    await press(page, 'Book', 'Back');
    release();
    await app.answerAlert('Could not connect', 'Retry');
    await app.answerAlert('Booked');
  });
}

for (const [name, operation] of [
  ['booking-class', 'BookActivity'],
  ['chain-class', 'BookClass'],
] as const) {
  test(`whoever leaves ${name} after a failure hears of their place once there is a connection`, async ({
    app,
    context,
    page,
    sandbox,
  }) => {
    await app.open(name);
    // The class has to be loaded first: the route below cuts off every GraphQL request but the
    // booking itself.
    await expect(idleButton(page, 'Book')).toBeEnabled();
    await sandbox.rule({ operation, drop: true, afterwards: true });
    // The answer is lost, and so is every look at what came of it.
    await page.route(/graphql/, (route) =>
      route.request().postData()?.includes(operation) ? route.continue() : route.abort(),
    );
    await press(page, 'Book');
    await app.answerAlert('Could not connect');
    await press(page, 'Back');
    // The routes are lifted before the connection comes back, since its return is what makes the
    // app look again, and that look has to get through.
    await page.unrouteAll();
    await context.setOffline(true);
    await context.setOffline(false);
    await app.answerAlert('Booked');
  });
}

test('nobody books or pays before it is said that their bookings, or their value cards, could not be loaded', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.rule({ operation: 'BookingsQuery', status: 500 });
  await app.open('booking-class-new');
  await expect(page.getByText("can't see yet whether you have a place")).toBeVisible();
  // Until the bookings are known the button is absent, not just disabled.
  await expect(button(page, 'Book')).toHaveCount(0);
  await press(page, 'Retry');
  await expect(button(page, 'Book')).toBeVisible();

  await sandbox.rule({ path: 'brp_graphql', operation: 'ValuecardsQuery', status: 500 });
  await app.open('booking-checkout');
  await expect(page.getByText('Value cards could not load')).toBeVisible();
  await press(page, 'Retry');
  await expect(page.getByRole('checkbox', { name: /^Five personal trainings/ })).toBeVisible();
});

test('what lies over a class stays in place when its photo comes late, and its name is higher where none can', async ({
  app,
  page,
}) => {
  // Only the query for the product waits for this. The class itself loads, so its page can be
  // measured before the photo and the description arrive.
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route(/graphql/, async (route) => {
    if (route.request().postData()?.includes('GroupActivityProductQuery')) await promise;
    await route.continue();
  });
  const name = page.getByRole('heading').first();
  await app.open('booking-class');
  await expect(idleButton(page, 'Book')).toBeVisible();
  const back = page.getByRole('button', { name: 'Back' });
  const places = async () => [await name.boundingBox(), await back.boundingBox()];
  const before = await places();
  resolve();
  // The description comes with the answer that was held, so it shows that the page has dealt with
  // that answer before the second measurement.
  await expect(page.getByText(/^Twelve stations/)).toBeVisible();
  expect(await places()).toEqual(before);

  await app.open('chain-class');
  expect((await name.boundingBox())?.y).toBeLessThan(60);
});

test('a member joins a queue and leaves it', async ({ app, page }) => {
  await app.open('booking-calendar');
  await goOn(page, 2);
  await button(page, /3 in line$/).click();
  await expect(page.getByText('3 in line', { exact: true }).filter({ visible: true })).toBeVisible();
  await press(page, 'Line up');
  await expect(button(page, 'Leave the queue')).toBeVisible();
  await press(page, 'Back');
  // The three who were in line and the member make four, and whoever joins last stands fourth.
  await button(page, /4 in line, Queue position 4$/).click();
  await press(page, 'Leave the queue');
  await app.answerAlert('cancel this workout', 'Yes');
  await expect(button(page, 'Line up')).toBeVisible();
});

test('two chosen gyms show the classes of both, and Brekko has no gyms to choose', async ({ app, page }) => {
  await app.open('booking-calendar-gyms');
  await press(page, 'Filter', /^Gym, Home gym/);
  await expect(page.getByRole('checkbox', { name: 'Granholm' })).toBeChecked();
  await page.getByRole('checkbox', { name: 'Björkvik' }).click();
  await press(page, 'Back', /^Workout type/);
  await page.getByRole('checkbox').first().click();
  await press(page, 'Back', 'Done');
  // The gyms and the workout type count as one each, although two gyms are ticked.
  await expect(button(page, 'Filter, 2')).toBeVisible();
  await goOn(page, 1);
  await press(page, 'Filter, 2', 'Clear filter', /^Gym/);
  // Clearing the filter also undid the choice of gyms, so the second one is ticked again. Without
  // the workout type, both gyms are sure to have classes to show.
  await page.getByRole('checkbox', { name: 'Björkvik' }).click();
  await press(page, 'Back', 'Done');
  for (const gym of ['Granholm', 'Björkvik']) await expect(button(page, new RegExp(gym)).first()).toBeVisible();

  await app.open('booking-filter');
  // Waits for the filter to be drawn, so that the missing gyms below mean something.
  await expect(button(page, /^Instructors/)).toBeVisible();
  await expect(button(page, /^Gym/)).toHaveCount(0);
});

test('credentials that lapse while the app is open are renewed once, at the next tap', async ({
  app,
  page,
  sandbox,
}) => {
  // The first credentials lapse eight seconds after the time at which the tests start: late enough
  // for the app to open with them, and soon enough to wait for.
  const end = Date.parse(NOON) + 8000;
  const isBrpToken = /brptoken/;
  await page.route(isBrpToken, async (route) => {
    const address = route.request().url().replace('brekko.localhost', '127.0.0.1');
    // The request goes on to the sandbox with its own headers, so the credentials are real ones
    // for this member. Only their end is changed.
    const { result } = await (await fetch(address, { headers: route.request().headers() })).json();
    await route.fulfill({ json: { result: { ...result, expire_date: new Date(end).toISOString() } } });
  });
  await app.open('booking-start');
  await expect(button(page, 'Group classes')).toBeVisible();
  // The wait goes by the page's clock, which is the one that the app compares the end with.
  await page.waitForFunction((time) => Date.now() > time, end);
  // The renewed credentials must keep their ordinary end. With the route in place they would have
  // lapsed on arrival, and each request could ask for new ones.
  await page.unroute(isBrpToken);

  const before = (await sandbox.requests('brptoken')).length;
  await press(page, 'Group classes');
  await expect(button(page, /Granholm/).first()).toBeVisible();
  // Loading the list may take several requests, but they have to share one renewal.
  expect(await sandbox.requests('brptoken')).toHaveLength(before + 1);
});

test('the list of a day opens at the next class', async ({ app, page }) => {
  await app.open('booking-calendar');
  const rows = button(page, /, \d\d:\d\d, .*Granholm/);
  // The day's first class is over, so a list that simply opened at its top would show it and fail
  // the next check.
  await expect(rows.first()).toHaveAccessibleName(/Ended$/);
  await expect(rows.first()).not.toBeInViewport();
  await expect(rows.filter({ hasNotText: 'Ended' }).first()).toBeInViewport();
});

for (const name of ['booking-class', 'chain-class', 'studio-class']) {
  test(`on the open page of ${name} nobody can book once it has ended`, async ({ app, page }) => {
    // The clock has to be in place before the app starts, or moving it forward would not reach the
    // app's timers.
    await app.installClock();
    await app.open(name);
    // Seen before the time moves, so that its absence afterwards is due to the class having ended.
    await expect(button(page, 'Book')).toBeVisible();
    await page.clock.fastForward('48:00:00');
    await expect(page.getByText('Ended').last()).toBeVisible();
    await expect(button(page, 'Book')).toHaveCount(0);
  });
}

test('nobody cancels a class that has ended', async ({ app, page }) => {
  await app.installClock();
  await app.open('booking-class');
  await press(page, 'Book');
  await expect(button(page, 'Cancel')).toBeVisible();
  await page.clock.fastForward('48:00:00');
  await expect(button(page, 'Cancel')).toHaveCount(0);
});

for (const name of ['booking-calendar', 'chain-classes', 'studio-classes']) {
  test(`the days of ${name} go on when the app has been left open`, async ({ app, page }) => {
    await app.installClock();
    await app.open(name);
    await expect(tab(page, 'Wednesday 20 May').last()).toHaveAttribute('aria-selected', 'true');
    await app.stayAway(1);
    await expect(tab(page, 'Thursday 21 May').last()).toHaveAttribute('aria-selected', 'true');
    // A new day that is merely selected is not enough: a class that starts between 10:00 and 19:59
    // must have been loaded for it.
    await expect(button(page, /, 1\d:\d\d, /).first()).toBeVisible();
  });
}

test('free times begin with the current week, also in an app that was left open', async ({ app, page }) => {
  await app.installClock();
  await app.open('booking-times');
  // The week of Wednesday 20 May runs from Monday 18 to Sunday 24; seven days later it is the one
  // from 25 to 31.
  await expect(page.getByText('18 - 24 May')).toBeVisible();
  await app.stayAway(7);
  await expect(page.getByText('25 - 31 May')).toBeVisible();
});

/** The one who gives all massages. */
const MASSEUR = 205;

/**
 * The frame is looked up at each use, so this also finds the one that opens at a later try.
 */
const payment = (page: Page) => page.frameLocator('iframe');

test('a service is paid by card after a failed try, and its new booking is cancelled', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  const book = button(page, 'Book');
  await expect(page.getByText('SEK 695.00').first()).toBeVisible();
  await expect(book).toBeDisabled();
  // The codes hold a percent sign, spaces and an ampersand, which would break an address if they
  // were put into it as they are.
  await page.getByRole('textbox', { name: 'Add Discount Code' }).fill('10% & less');
  await press(page, 'Add');
  await expect(page.getByText('Invalid Discount Code')).toBeVisible();
  await page.getByRole('textbox', { name: 'Add Discount Code' }).fill('10% & more');
  await press(page, 'Add');
  // Ten percent of 695.00 is 69.50, which leaves 625.50.
  await expect(page.getByText('SEK 625.50')).toBeVisible();
  await press(page, 'Remove');
  await expect(button(page, 'Add')).toBeVisible();

  await page.getByRole('checkbox', { name: 'Pay with Card' }).click();
  await book.click();
  await payment(page).getByRole('button', { name: 'Let it fail' }).click();
  await book.click();
  await expect(payment(page).getByRole('button', { name: 'Pay' })).toBeVisible();
  // The member leaves the payment without paying. The order has to survive that, so that the next
  // press of Book can open the payment again.
  await press(page, 'Back');
  await book.click();
  await payment(page).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByRole('heading', { name: 'Personal training' })).toBeVisible();
  await expect(button(page, 'Cancel')).toHaveCount(0);
  await press(page, 'Back');

  await tab(page, 'My reservations').click();
  const bookings = button(page, /^Personal training, /);
  // One was there before and one was just paid for. The last is the new one, and cancelling it
  // leaves one.
  await expect(bookings).toHaveCount(2);
  await bookings.last().click();
  await press(page, 'Cancel');
  await app.answerAlert('cancel this activity', 'Yes');
  await expect(bookings).toHaveCount(1);

  const coupons = (await sandbox.requests('brp/orders/.*coupons')).map(
    ({ path, body }) => path.split('/').at(-1) + body,
  );
  // The code is the last part of the path, in its escaped form: "%25" for the percent sign, "%20"
  // for a space and "%26" for the ampersand.
  expect(coupons.at(-1)).toBe('10%25%20%26%20more');
  // The end of the pattern keeps it to whole orders, and leaves out what is deleted below one,
  // such as its coupon.
  expect(await sandbox.requests('DELETE /brp/orders/\\d+$')).toHaveLength(0);
});

test('a value card that has been used up is refused as such', async ({ app, page, sandbox }) => {
  await app.open('booking-checkout');
  // The refusal has a code of its own, and the member must be told about the card instead of a
  // general failure.
  await sandbox.rule({ path: 'valuecardreservations', status: 409, body: { errorCode: 'VALUE_CARD_EMPTY' } });
  await page.getByRole('checkbox', { name: /^Five personal trainings/ }).click();
  await app.answerAlert('This card cannot be used for this purchase.');
});

test('a double tap reserves a value card once, and an order that is left is deleted', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-checkout');
  const card = page.getByRole('checkbox', { name: /^Five personal trainings/ });
  // Both clicks happen within one call in the page, so no answer can arrive between them. Two
  // clicks from the test would leave the app time to disable the box.
  await card.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expect(card).toBeChecked();
  await expect(page.getByText('SEK 0.00')).toBeVisible();
  await expect(idleButton(page, 'Book')).toBeEnabled();
  expect(await sandbox.requests('valuecardreservations')).toHaveLength(1);

  const release = await holdBack(page, /generatelink/);
  // The wait begins before the answer is let go, as it would miss one that had already come.
  const answered = page.waitForResponse(/generatelink/);
  await press(page, 'Book', 'Back');
  await expect.poll(() => sandbox.requests('DELETE /brp/orders/\\d+$')).toHaveLength(1);
  // The payment page that was on its way does not open any more.
  release();
  await answered;
  // That something does not open cannot be waited for, so the page gets half a second to act on
  // the late answer.
  await page.waitForTimeout(500);
  await expect(page.locator('iframe')).toHaveCount(0);
});

/** Puts a sports massage into an order of the other demo member's. */
async function takeMassage({ port }: SandboxClient, start: Date) {
  // Sends JSON with POST if there is a body, and otherwise a plain GET. It does not look at the
  // status, so a refusal comes back as an ordinary result.
  const call = async (path: string, authorization: string, body?: object) => {
    const init = { method: body ? 'POST' : 'GET', body: body && JSON.stringify(body) };
    return (await fetch(`http://127.0.0.1:${port}${path}`, { ...init, headers: { authorization } })).json();
  };
  const signIn = new URLSearchParams({
    grant_type: 'password',
    username: 'new@example.com',
    password: 'demo-password',
    client_id: 'sandbox-ios',
    client_secret: 'sandbox-secret',
  });
  const grant = await fetch(`http://127.0.0.1:${port}/api/v3/oauth/token?${signIn}`, { method: 'POST' });
  const { access_token } = await grant.json();
  // Signing in gives a token for the app's own service, which is exchanged here for the one that
  // orders need. The same answer names the customer.
  const { result } = await call('/api/v3/brekkoid/brptoken', `Bearer ${access_token}`);
  const token = `Bearer ${result.access_token}`;
  const { id } = await call('/brp/orders', token, { businessUnit: units.granholm, customer: result.customer_id });
  const time = { serviceProduct: serviceIds.massage, start: start.toISOString(), resource: MASSEUR };
  // The answer must be the order that was just made. If the time was not taken, the test stops
  // here and not at a puzzling point in the page.
  expect(await call(`/brp/orders/${id}/items/services`, token, time)).toMatchObject({ id });
}

test('a time that another member has taken meanwhile cannot be paid, and is gone from the week', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('booking-services');
  // This has to be the massage that `takeMassage` orders, or the two members would not be after
  // the same time.
  await button(page, 'Find a slot').nth(1).click();
  await press(page, 'Next week');
  const time = button(page, 'Monday 25 May, 8:00');
  // The week must be on the screen before the time is taken, so that the member taps one that only
  // looks free.
  await expect(time).toBeVisible();
  // Without a zone, the text is read in the time zone of the test's process, which has to agree
  // with the 8:00 on the screen.
  await takeMassage(sandbox, new Date('2026-05-25T08:00'));
  await time.click();
  await app.answerAlert('no longer bookable');
  // A neighbouring time in sight shows that the week has been drawn, so the missing one is really
  // gone.
  await expect(button(page, 'Monday 25 May, 9:00')).toBeVisible();
  await expect(time).toHaveCount(0);
  expect(await sandbox.requests('generatelink')).toEqual([]);
});
