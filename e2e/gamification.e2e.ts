/*
 * Runs the app in a browser against a sandbox platform and checks challenges, streaks and the
 * leaderboard. A test opens a named starting point, acts as a member would, and compares what is
 * on screen with the requests that the sandbox has recorded. Sandbox rules and page routes make
 * answers fail, get lost or come short, so they have to be set before the tap or the opening that
 * sends the request.
 */
import { expect } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import { streakId } from '../sandbox/gamification/demoIds';
import { button, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

test('a challenge is joined once, completed by what it asks for, and then among the badges', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('gamification-hub');
  await press(page, /^Two to get going/);
  await sandbox.rule({ path: 'zezo/gqlevent', status: 500 });
  await press(page, 'Join the challenge');
  await app.answerAlert('Failed to join the challenge');
  // Joining works, and only its answer is lost.
  await sandbox.rule({ path: 'zezo/gqlevent', drop: true, afterwards: true });
  await press(page, 'Join the challenge');
  await expect(button(page, /^Two to get going, 0 of 1/)).toBeVisible();

  await tab(page, 'My training').click();
  // The challenge counts as completed after two workouts. The names of the days are never typed
  // in; they only tell the first round from the second.
  for (const day of ['first', 'second']) {
    await press(page, 'Add to diary');
    await press(page.getByRole('dialog'), 'Log workout');
    await press(page, /^Walking \(/, 'Save workout');
    // The form has to be gone before the next round taps "Add to diary". After the second save,
    // the popup below is what is waited for.
    if (day === 'first') await expect(button(page, 'Save workout')).toHaveCount(0);
  }
  await expect(page.getByRole('heading', { name: 'Your challenge is completed!' })).toBeVisible();
  await press(page, 'Woohoo!');

  await tab(page, 'Activate').click();
  await press(page, 'Completed challenges');
  await expect(button(page, /^Two to get going, 1 of 1/)).toBeVisible();
  await press(page, 'Back', 'My profile', 'My badges and rewards');
  await expect(button(page, 'Two to get going')).toBeVisible();
});

test('a challenge that is joined after the member has moved on is not offered again', async ({ app, page }) => {
  await app.open('gamification-hub');
  await press(page, /^Two to get going/);
  const release = await holdBack(page, /gqlevent/);
  await press(page, 'Join the challenge');
  await tab(page, 'My training').click();
  release();
  // A fixed pause, because there is nothing to wait for: the late answer gets time to change the
  // screen before the next tap.
  await page.waitForTimeout(1000);
  await tab(page, 'Activate').click();
  await expect(button(page, /^Two to get going, 0 of 1/)).toBeVisible();
});

test('a challenge that is left is gone from the list that it was opened from', async ({ app, page, sandbox }) => {
  await app.open('missions-ongoing');
  await sandbox.rule({ path: 'mission/reset', drop: true, afterwards: true });
  await press(page, /^Forty before summer/, 'More actions', 'Leave challenge');
  await app.answerAlert('Are you sure you want to leave', 'Leave challenge');
  // The other challenge is awaited first. On a list that is still loading, the count of zero below
  // would hold for the wrong reason.
  await expect(button(page, /^Train with a friend/)).toBeVisible();
  await expect(button(page, /^Forty before summer/)).toHaveCount(0);
});

/**
 * GraphQL operations share one path, so the body tells them apart: a request that holds only
 * "ListZezoStreaks" is not counted.
 */
const countAdded = async (sandbox: SandboxClient) =>
  (await sandbox.requests('graphql/pelno')).filter(({ body }) => body.includes('AddZezoStreak')).length;

test("who has no main streak gets the platform's, once", async ({ app, page, sandbox }) => {
  await app.open('gamification-hub-new');
  await tab(page, 'Streaks').click();
  await expect(button(page, 'Something every day, 0 days, Your master streak')).toBeVisible();
  // This count is read once and not polled. The visible master streak above is the sign that the
  // request has already been made.
  expect(await countAdded(sandbox)).toBe(1);
});

test('another streak becomes the main one only when the service agrees', async ({ app, page, sandbox }) => {
  await app.open('gamification-streaks');
  const picture = button(page, 'My profile');
  await expect(picture).toContainText('9');
  expect(await countAdded(sandbox)).toBe(0);

  // Stops at the confirmation, because the two calls end differently: the first is refused, the
  // second goes through.
  const makeMain = async () => {
    await press(page, 'More actions', 'Set master streak');
    await app.answerAlert('Do you want this to be', 'Set master streak');
  };
  await press(page, /^Something every day, 4 days/);
  // The refusal sits in the data and the rule sets no error status, so the app has to read
  // `success` to notice it.
  const refused = { data: { addZezoStreak: { success: false, errorMessage: 'No' } } };
  await sandbox.rule({ operation: 'AddZezoStreak', body: refused });
  await makeMain();
  await app.answerAlert('Failed');
  await makeMain();
  await expect(button(page, 'Something every day, 4 days, Your master streak')).toBeVisible();
  // The picture went from 9 to 4, the days of the streak that is now the main one. A locator is
  // looked up anew at each check, so `picture` can be reused.
  await expect(picture).toContainText('4');

  // It is left, and only the answer is lost. Without a main streak, the tab asks for another.
  await sandbox.rule({ operation: 'RemoveZezoStreak', drop: true, afterwards: true });
  await press(page, /^Something every day/, 'More actions', 'Stop tracking streak');
  await app.answerAlert('Are you sure you want to leave', 'Stop tracking streak');
  await page.getByRole('radio', { name: 'Never miss a Monday' }).click();
  await press(page, 'Set streak');
  await expect(button(page, 'Never miss a Monday, 1 week, Your master streak')).toBeVisible();
  await expect(picture).toContainText('1');
});

test('the picture follows a main streak that was chosen, and then left, on another phone', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('gamification-streaks');
  const picture = button(page, 'My profile');
  await expect(picture).toContainText('9');
  // Without `as const`, both values would be typed as string or boolean, and `toHaveText` would
  // not accept the count.
  for (const [master, count] of [
    [true, '4'],
    [false, ''],
  ] as const) {
    const listZezoStreaks = [{ id: streakId(1), master }];
    await sandbox.rule({ operation: 'ListZezoStreaks', body: { data: { listZezoStreaks } } });
    // Going to another tab and back makes the app look at the streaks again, now with the answer
    // from the rule above.
    await tab(page, 'Top lists').click();
    await tab(page, 'Streaks').click();
    // Compares the whole text. `toContainText('4')` would also accept 14.
    await expect(picture).toHaveText(count);
  }
});

test('250 places come page by page, and a double tap joins the leaderboard once', async ({ app, page, sandbox }) => {
  await app.open('gamification-leaderboard');
  await pressTwice(page, 'Join');
  const leave = button(page, 'Leave the leaderboard?');
  await expect(leave).toBeVisible();
  expect(await sandbox.requests('toggleleaderboardoptin')).toHaveLength(1);

  // The wheel scrolls whatever is under the pointer, so the pointer has to be over the list first.
  await page.getByText('Maja Lindqvist').hover();
  // Scrolls again until the last place shows. The short timeout keeps each failed try brief, and
  // the exact match keeps 250 from being found inside a longer number.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('250', { exact: true })).toBeVisible({ timeout: 100 });
  }).toPass();
  const offsets = (await sandbox.requests('gqlleaderboard')).map(({ query }) => query.offset);
  // Pages hold 100 places, so 250 need the offsets 0, 100 and 200. The first page is expected
  // twice, and a repeat of a later one would fail.
  expect(offsets).toEqual(['0', '0', '100', '200']);

  // Leaving works, and only its answer is lost.
  await sandbox.rule({ path: 'toggleleaderboardoptin', drop: true, afterwards: true });
  await leave.click();
  await app.answerAlert('Your name will no longer be shown', 'Yes');
  await expect(page.getByText('Do you want to join the leaderboard?')).toBeVisible();
});

test('no place is skipped when the platform sends fewer than asked for, and one that is unreadable', async ({
  app,
  page,
  sandbox,
}) => {
  await page.route(/gqlleaderboard/, async (route) => {
    const { port, pathname, search } = new URL(route.request().url());
    const url = `http://127.0.0.1:${port}${pathname}${search.replace('limit=100', 'limit=40')}`;
    const response = await route.fetch({ url });
    const reply = await response.json();
    // Index 1 is the second place of each page: place 2 on the first, place 42 on the next.
    reply.result.data.leaderboard.currentSeason.topUserStates.items[1].progress = null;
    await route.fulfill({ response, json: reply });
  });
  await app.open('gamification-leaderboard');
  await press(page, 'Join');
  const place = (number: string) => page.getByText(number, { exact: true });
  await expect(place('3')).toBeVisible();
  await expect(place('2')).toHaveCount(0);
  await place('3').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(place('250')).toBeVisible({ timeout: 100 });
  }).toPass();
  const offsets = (await sandbox.requests('gqlleaderboard')).map(({ query }) => Number(query.offset));
  // The next offset has to grow by the 40 places that came, not by the 100 that were asked for.
  // The unreadable place still counts, or the second page would start at 39. `filter(Boolean)`
  // drops the zeros, so it doesn't matter how often the first page is loaded.
  expect(offsets.filter(Boolean)).toEqual([40, 80, 120, 160, 200, 240]);
});

test('no challenge is skipped when the platform sends fewer than asked for', async ({ app, page }) => {
  await page.route(/graphql\/zezo/, async (route) => {
    const question = route.request().postDataJSON();
    // Other operations on the same path go through unchanged.
    if (question.operationName !== 'GetMissionPaths') return route.continue();
    // With one challenge per answer, the second can only show if the app asks for another page.
    await route.continue({ postData: { ...question, variables: { ...question.variables, take: 1 } } });
  });
  await app.open('missions-ongoing');
  await expect(button(page, /^Forty before summer/)).toBeVisible();
  await expect(button(page, /^Train with a friend/)).toBeVisible();
});

test('"Retry" also brings the places when it was the list of leaderboards that failed', async ({ app, page }) => {
  const platform = /graphql\/zezo/;
  // Only the list of leaderboards fails; `fallback` leaves other requests to their usual handling.
  // The pattern has a name because `unroute` below needs the same one.
  await page.route(platform, (route) =>
    route.request().postData()?.includes('GetLeaderboards') ? route.fulfill({ status: 500 }) : route.fallback(),
  );
  await app.open('gamification-leaderboard');
  await expect(button(page, 'Retry')).toBeVisible();
  await page.unroute(platform);
  await press(page, 'Retry');
  await expect(page.getByText('Maja Lindqvist')).toBeVisible();
});
