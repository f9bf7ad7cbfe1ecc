/*
 * Plays a member's bookings in the chain's app, in a browser against a sandbox server. A test
 * opens an entry of the tour through `app`, works the screen by the names that a member sees, and
 * uses `sandbox` to make answers fail or to read which requests arrived. A rule without `times` is
 * counted on to fail one request, as the retry after it has to succeed. Rules, held answers and a
 * played clock therefore come before the step that they are meant for.
 */
import { expect } from '@playwright/test';
import { chainMember, lastPlaceOn } from '@test/chainMember';
import { button, idleButton, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * Jonas books by this date while the page moves on by a key, so it has to be the day after the one
 * that the app opens on.
 */
const TOMORROW = '2026-05-21';

test('a place that another member gives up becomes that of the first in line, and the notification leads to it', async ({
  app,
  page,
  sandbox,
}) => {
  // Jonas acts on the sandbox directly, so the open page has no part in what he does.
  const jonas = await chainMember(sandbox.port, 'jonas@example.com', 4);
  await app.open('chain-home');
  await tab(page, 'Book class').click();
  await page.getByRole('tab', { name: /may/i, selected: true }).press('ArrowRight');
  await button(page, /, 07:00, .*1 vacancy$/).click();
  // The page must know the class with its one vacancy before Jonas takes that. Otherwise there
  // might be no Book to press, and nothing to refuse.
  await expect(idleButton(page, 'Book')).toBeEnabled();
  expect(await jonas.book(lastPlaceOn(TOMORROW))).toBe(true);

  await press(page, 'Book');
  await app.answerAlert('Someone else has just taken the last place.');
  await press(page, 'Line up');
  await expect(page.getByText('Queue position 1').last()).toBeVisible();

  expect(await jonas.cancel(lastPlaceOn(TOMORROW))).toBe(true);
  // Nothing is pressed or reloaded after the cancellation: the open page has to find out by
  // itself.
  await expect(page.getByText('Booked', { exact: true }).last()).toBeVisible();

  await tab(page, 'Home').click();
  await press(page, /notifications/i, /has moved you up/);
  await expect(tab(page, 'My reservations')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /07:00, .*Booked$/)).toBeVisible();
});

test('the kept filter and the current bookings are asked for again after a failure', async ({ app, page, sandbox }) => {
  const kept = { attribute_value: '{"workoutType":["Yoga"]}' };
  await sandbox.rule({ path: 'user/attribute', times: 9, body: { result: kept } });
  // This answers in the browser, so the requests do not reach the sandbox and do not use up its
  // rule. Once the route is lifted, Retry gets the kept filter from there.
  await page.route(/user\/attribute/, (route) => route.fulfill({ status: 500 }));
  await app.open('chain-classes');
  await press(page, 'Filter');
  // Nothing can be chosen in place of what is not known.
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(button(page, /^Workout type/)).toHaveCount(0);
  await page.unrouteAll();
  await press(page, 'Retry');
  await expect(button(page, /^Workout type.*Yoga/)).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, 'Filter, 1')).toBeVisible();

  // This visit has to succeed, or there would be no saved bookings to show when the query fails
  // after the reload.
  await app.open('chain-home');
  await expect(button(page, 'My bookings (5), See all')).toBeVisible();
  await sandbox.rule({ operation: 'ParticipationsQuery', status: 500 });
  await page.reload();
  // The queries share one path, so they are told apart by their body.
  const looks = async () =>
    (await sandbox.requests('graphql')).filter(({ body }) => body.includes('ParticipationsQuery'));
  // Without this wait, the check below could pass before the query had failed.
  await expect.poll(async () => (await looks()).at(-1)?.status).toBe(500);
  // The saved ones.
  await expect(button(page, 'My bookings (5), See all')).toBeVisible();
  // Losing and regaining the connection is all that makes the app ask again here; the rule is
  // spent by then.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect.poll(async () => (await looks()).at(-1)?.status).toBe(200);
});

test('a day is not called empty before the chain has told of its classes', async ({ app, page, sandbox }) => {
  await sandbox.rule({ operation: 'ParticipationsQuery', status: 500 });
  await app.open('chain-home');
  await tab(page, 'My training').click();
  await tab(page, 'Calendar').click();
  await tab(page, 'Saturday 30 May').click();
  const empty = page.getByText('Nothing logged or planned');
  await expect(button(page, 'Retry').last()).toBeVisible();
  // Retry is in sight by now, so the text is not missing merely because the day has yet to be
  // drawn.
  await expect(empty).toHaveCount(0);
  await button(page, 'Retry').last().click();
  await expect(empty).toBeVisible();
});

test('a check-in that is known late pushes nothing, also where the name leaves it no room', async ({ app, page }) => {
  await page.setViewportSize({ width: 300, height: 568 });
  const release = await holdBack(page, /checkedin/);
  await app.open('chain-home');
  const bookings = button(page, 'My bookings (5), See all');
  await expect(bookings).toBeVisible();
  const before = await bookings.boundingBox();
  release();
  await expect(page.getByText('Checked in', { exact: true })).toBeVisible();
  // The badge is in sight, so this compares place and size from before and after the late answer.
  expect(await bookings.boundingBox()).toEqual(before);
});

test('a booking shows before its time is known, which then moves nothing', async ({ app, page }) => {
  // Only the query for the details waits for this promise. The list itself gets through, and can
  // be measured without its times.
  const { promise, resolve: release } = Promise.withResolvers<void>();
  await page.route(/graphql\/chain$/, async (route) => {
    if (route.request().postData()?.includes('BookingDetailsQuery')) await promise;
    await route.continue();
  });
  await app.open('chain-home');
  await press(page, 'My bookings (5), See all');
  const last = button(page, /^Learn to lift/).last();
  const before = await last.boundingBox();
  release();
  // The time has to be there before the second measurement, or the two would be equal for no
  // reason.
  await expect(last).toHaveAccessibleName(/18:00/);
  expect(await last.boundingBox()).toEqual(before);
});

test('the home tab brings the bookings at a second try, and says "Checked in" until the gym checks the member out', async ({
  app,
  page,
  sandbox,
}) => {
  // The clock goes in before the app opens, so that the app lives by the time that is moved
  // forward below.
  await app.installClock();
  await sandbox.rule({ operation: 'ParticipationsQuery', status: 500 });
  await app.open('chain-home');
  await press(page, 'Retry');
  await press(page, 'My bookings (5), See all');
  await expect(button(page, /^Personal Training, Sat 23 May, 12:00, .*Booked$/)).toBeVisible();
  await expect(button(page, /^Filter/)).toHaveCount(0);

  await sandbox.rule({ path: 'checkedin', status: 500 });
  await tab(page, 'Home').click();
  // The badge is judged after the failed look, which must not count as a check-out.
  await expect.poll(async () => (await sandbox.requests('checkedin')).at(-1)?.status).toBe(500);
  const badge = page.getByText('Checked in', { exact: true });
  await expect(badge).toBeVisible();
  await page.clock.fastForward('02:01:00');
  await expect(badge).toHaveCount(0);
});
