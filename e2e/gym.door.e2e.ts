/*
 * Drives the door page and the member's QR code in a browser, and compares what the page shows
 * with the requests that the sandbox has recorded. Permissions, location, stubs and the fake clock
 * are set before the page that needs them is opened; only the first test scans without a location
 * first, to see the refusal. Where time matters, the clock is moved by hand, so a renewal or a
 * night away takes no real waiting.
 */
import { expect, type Page } from '@playwright/test';
import { button, fill, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { approveTerms } from './support/signIn';
import { NOON } from './support/today';

const OLD_TOWN = 'door-101-birch';

/** The browser of these tests has no camera, so the code is typed. */
async function scan(page: Page, code: string): Promise<void> {
  // Nothing is asserted here about the outcome, so each caller looks at the alert, the page or the
  // recorded requests itself.
  await fill(page, { 'Door code': code });
  await press(page, 'Scan');
}

test("a member is let in by the code at the gym's door, and is checked in", async ({ app, context, page, sandbox }) => {
  await app.start('fendra');
  await press(page, 'Log In');
  await fill(page, { 'E-mail/Member-ID': 'maja@example.com', Password: 'demo-password' });
  await approveTerms(page);
  await press(page, 'Log In', 'Your QR code');

  await scan(page, OLD_TOWN);
  await expect(page.getByRole('alert')).toContainText(/location services/i);
  // An empty list shows that the page refused by itself, before anything was sent to the door.
  expect(await sandbox.requests('opendoor')).toEqual([]);

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 59.325, longitude: 18.071 });
  await press(page, 'Try again');
  // A space and a percent sign are changed by faulty form encoding, so the request list below
  // expects this code back letter by letter.
  await scan(page, '100 % door');
  await expect(page.getByRole('alert')).toContainText('The QR code is not valid');
  await press(page, 'Try again');
  await scan(page, OLD_TOWN);
  await expect(page.getByRole('alert')).toHaveText('Welcome in!');
  // On an array, toMatchObject demands the same length and order but lets each item hold more
  // fields. So exactly two requests went out, and the scan without a location is not among them.
  expect(await sandbox.requests('opendoor')).toMatchObject([
    { form: { code: '100 % door' } },
    { form: { code: OLD_TOWN, latitude: '59.325', longitude: '18.071' } },
  ]);

  await press(page, 'Done');
  await expect(page.getByText('Checked in')).toBeVisible();
});

test('once the door has opened, the phone may sleep, and the next visit starts afresh', async ({
  app,
  context,
  page,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 59.325, longitude: 18.071 });
  // Must be added before the page opens, since init scripts run ahead of the page's own. The
  // counter goes from 0 to 1 on a request and back to 0 on release; a lock taken twice would show
  // as 2.
  await page.addInitScript(`window.locks = 0;
    navigator.wakeLock.request = async () => (locks++, { release: () => locks-- });`);
  await app.installClock();
  await app.open('door');
  await expect.poll(() => page.evaluate('locks')).toBe(1);
  await scan(page, OLD_TOWN);
  await expect(page.getByRole('alert')).toHaveText('Welcome in!');
  await expect.poll(() => page.evaluate('locks')).toBe(0);
  await app.stayAway(1);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(button(page, 'Your QR code')).toBeVisible();
});

test('a refusal that comes after the scanner was closed is told on the home tab', async ({ app, context, page }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 59.325, longitude: 18.071 });
  await app.open('door');
  // The answer is held before the scan, so that the scanner can be closed while the request is
  // still under way.
  const release = await holdBack(page, /opendoor/);
  await scan(page, 'door-of-another-gym');
  await expect(page.getByText('Validating your membership...')).toBeVisible();
  await press(page, 'Back');
  release();
  await app.answerAlert('The QR code is not valid');
});

test("the member's own code is renewed while it shows, and goes when that fails twice", async ({
  app,
  page,
  sandbox,
}) => {
  await app.installClock();
  await app.open('door');
  await tab(page, 'View QR-code').click();
  const code = page.getByRole('img', { name: 'Your QR code' });
  await expect(code).toBeVisible();
  const first = await code.innerHTML();
  // On a busy machine, the seconds that pass by themselves would renew it once more.
  await page.clock.pauseAt(new Date(Date.parse(NOON) + 300_000));
  await expect.poll(() => code.innerHTML()).not.toBe(first);

  // Both of the next two renewals fail. After the first 20 seconds the old code still shows, and
  // after the second 20 it is gone.
  await sandbox.rule({ path: 'passcode', times: 2, status: 500 });
  await page.clock.runFor(20_000);
  await expect(code).toBeVisible();
  await page.clock.runFor(20_000);
  await expect(code).toBeHidden();
  await page.clock.resume();
  await press(page, 'Retry');
  await expect(code).toBeVisible();

  // Counted while the code still shows; a minute on the other tab must add nothing to it.
  const asked = (await sandbox.requests('passcode')).length;
  await tab(page, 'Scan to open').click();
  await expect(button(page, 'Scan')).toBeVisible();
  await page.clock.runFor(60_000);
  expect(await sandbox.requests('passcode')).toHaveLength(asked);
});

test('a check-in that ends in a year goes on', async ({ app, page, sandbox }) => {
  const status = { fendra_checkedin: true, fendra_checkout_timestamp: '2027-05-20T12:00:00Z' };
  await sandbox.rule({ path: 'user/checkedin', body: status });
  await app.installClock();
  await app.open('chain-home');
  // A browser timer holds at most 2,147,483,647 ms, about 24.8 days. A longer delay overflows and
  // fires at once, so one second is enough to see whether the check-in is ended too early.
  await page.clock.fastForward(1000);
  await expect(page.getByText('Checked in')).toBeVisible();
});
