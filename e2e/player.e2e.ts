/*
 * Plays workouts through in a browser and follows what was ticked, typed or timed into the saved
 * workout and the diary. A test opens a prepared player or plan and works on its sets; where the
 * result matters, it hands the expected lines to `expectSaved`, which compares them with the last
 * post and with what the service then returns. `summaryOf` turns a workout into the short lines
 * that both comparisons share. Some tests install a clock before the app opens and move it
 * forward, and the rest run in real time. Failed and late answers come from `sandbox.rule`,
 * `page.route` or `holdBack`.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { findExercise } from '../sandbox/logging/exercises';
import { button, field, idleButton, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * The `$` leaves out requests whose address goes on after `v5/workout`, so that counts and
 * `at(-1)` see saves alone.
 */
const SAVE = 'POST .*v5/workout$';

/**
 * `nth` counts from 0 through the sets that share a name, so `tick(page, 'Squat', 1)` is the
 * second Squat.
 */
const tick = (page: Page, name: string, nth = 0) => page.getByRole('checkbox', { name: `Done: ${name}` }).nth(nth);
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Turns each item of a workout into one line. A lap is told by its `lap_order` and gives its
 * completed laps, an item without an exercise gives its type, and an exercise gives its seconds or
 * its reps and weight. Eleven reps of Squat at half a kilo become "Squat: 11 x 0.5", a timed plank
 * "Plank: 6 s". A workout without `workout_order` gives an empty list.
 */
const summaryOf = ({ workout_order = [] }: WorkoutTemplate) =>
  workout_order.map(({ type, data }) => {
    if ('lap_order' in data) return `${data.title}: ${data.done_iterations_completed} laps`;
    if (!('exercise_id' in data)) return type;
    return `${findExercise(data.exercise_id)?.name}: ${data.execution_type === 'time' ? `${data.duration} s` : `${data.reps} x ${data.weight}`}`;
  });

/** A resumed workout scrolls to where it was left, and takes the button at its foot from under the pointer. */
async function saveFromMenu(page: Page) {
  await press(page, 'More actions');
  await press(page.getByRole('dialog'), 'Save workout');
}

/** Expects these items in the last save, and in the diary as the service now tells it. */
async function expectSaved(page: Page, sandbox: SandboxClient, items: string[]) {
  // The last post is read after this heading shows, since before that the save might not have been
  // sent.
  await expect(heading(page, 'Nice work!')).toBeVisible();
  const request = (await sandbox.requests(SAVE)).at(-1);
  const sent: WorkoutTemplate = JSON.parse(request?.form.object ?? '');
  expect(summaryOf(sent)).toEqual(items);

  // Asks for one day, with the credentials of the save itself, so the diary is that of the same
  // member.
  const day = `min_date=${sent.date}&max_date=${sent.date}`;
  const address = `http://127.0.0.1:${sandbox.port}/api/v7/diarynotation?types=workout&selection=performed&${day}`;
  const reply = await fetch(address, { headers: { authorization: request?.headers.authorization ?? '' } });
  const entries: { data: WorkoutTemplate }[] = (await reply.json()).result.diarynotations;
  // The expected value is a list with one entry, so a workout that was stored twice under its
  // title fails here.
  expect(entries.filter(({ data }) => data.title === sent.title).map(({ data }) => summaryOf(data))).toEqual([items]);
}

test('a workout goes from the library through the player into the diary', async ({ app, page, sandbox }) => {
  await app.installClock();
  await app.open('training');
  await press(page, 'Saved workouts', 'Quick start', 'Start workout', 'OK');

  await press(page, 'Increase: reps');
  await field(page, 'kg').fill('');
  // Types key by key, so that the field handles the comma as it comes; it has to end up as 0.5.
  await field(page, 'kg').pressSequentially('0,5');
  await expect(field(page, 'kg')).toHaveValue('0.5');
  await tick(page, 'Squat').click();
  await expect(page.getByText('11 reps ∙ 0.5 kg')).toBeVisible();

  await press(page, 'Rest, 0:05, Start timer');
  await page.clock.fastForward(5000);
  await expect(tick(page, 'Rest')).toBeChecked();

  // An emptied field goes back to 8 when it is left, and the set is then saved with 8 reps.
  await field(page, 'reps').fill('');
  await field(page, 'reps').blur();
  await expect(field(page, 'reps')).toHaveValue('8');
  await tick(page, 'Push-up').click();

  // The plank is left out.
  await press(page, 'Sprint');
  await button(page, 'Increase: Laps').click({ clickCount: 3 });
  await press(page, 'Start timer');
  await page.clock.fastForward(8000);
  await expect(tick(page, 'Sprint')).toBeChecked();

  await press(page, 'Save workout');
  // The rest was ticked as well but has no line here, as the save doesn't hold it. The plank was
  // not ticked, so it is missing too.
  await expectSaved(page, sandbox, ['Squat: 11 x 0.5', 'Push-up: 8 x 0', 'Sprint: 3 laps']);
  await press(page, 'Done');

  // The workout's page has closed with the player, and the diary has reloaded by itself.
  await expect(button(page, 'Start workout')).toBeHidden();
  await press(page, 'Back', /Quick start/, /Legs/);
  for (const text of ['11 reps x 0.5 kg', '8 reps x 0 kg', 'Sprint', 'Mountain climber']) {
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  }
  await expect(page.getByText('Plank')).toBeHidden();
});

/** Runs in the page: notes each sound that really starts, and counts the locks that keep the screen on. */
const WATCH_SOUNDS_AND_LOCKS = `
  window.heard = [];
  const { play } = HTMLAudioElement.prototype;
  HTMLAudioElement.prototype.play = function () {
    return play.call(this).then(() => heard.push(this.src.match(/last_three|start_stop/)?.[0]));
  };
  window.locks = 0;
  navigator.wakeLock.request = async () => (locks++, { release: () => locks-- });`;

test('a rest sounds its last seconds and its end, and the screen stays on until the player closes', async ({
  app,
  page,
}) => {
  // Runs before the app's own scripts, so the app already meets the replaced `play` and wake lock.
  // `play` notes a sound once its promise is fulfilled, which leaves out one that the browser
  // refused.
  await page.addInitScript(WATCH_SOUNDS_AND_LOCKS);
  await app.open('player-quick');
  await tick(page, 'Squat').click();
  await press(page, 'Rest, 0:05, Start timer');
  // A busy machine may skip a second, so the cues are not counted here.
  await expect.poll(() => page.evaluate('heard.slice(-2)'), { timeout: 20_000 }).toEqual(['last_three', 'start_stop']);
  // Exactly one lock is held while the player is open, and the count has to be back at 0 after it
  // closes, so a second request or a forgotten release would show.
  expect(await page.evaluate('locks')).toBe(1);

  await press(page, 'Back');
  await app.answerAlert(/save/i, /later/);
  await expect.poll(() => page.evaluate('locks')).toBe(0);
});

test('the video mode plays the videos and leads through the workout', async ({ app, page, sandbox }) => {
  await app.installClock();
  await app.open('player-quick');
  await press(page, 'Full-screen mode');
  const position = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(position).toBeGreaterThan(0.3);

  await field(page, 'kg').fill('22.5');
  await press(page, 'Next Exercise');
  await expect(heading(page, 'Rest')).toBeVisible();
  await page.clock.fastForward(5000);

  await expect(heading(page, 'Exercise 2 of 4')).toBeVisible();
  await press(page, 'Decrease: reps', 'Next Exercise');

  // The plank counts down by itself, and the lap waits to be started.
  await button(page, '0:08, Start timer').click({ timeout: 30_000 });
  await page.clock.fastForward(8000);
  await expect(page.getByText('Good work!')).toBeVisible();
  await field(page, 'Laps').fill('4');
  await press(page, 'Next Exercise', 'Save workout');
  await expectSaved(page, sandbox, ['Squat: 10 x 22.5', 'Push-up: 7 x 0', 'Plank: 6 s', 'Sprint: 4 laps']);
});

test('a timed exercise runs without its video, and keeps its time when the phone is turned', async ({ app, page }) => {
  await page.route(/\.(mp4|webm|m3u8)(\?|$)/, (route) => route.abort());
  await app.open('player-marvo');
  await press(page, /^0:2\d, Stop timer$/);
  // The first four characters of a name such as "0:27, Start timer" are the time left, which the
  // timer has to show unchanged after the turn.
  const left = (await button(page, /Start timer$/).getAttribute('aria-label'))?.slice(0, 4) ?? '';

  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByRole('timer')).toHaveText(left);
  await expect(heading(page, 'Exercise 1 of 13')).toBeHidden();
});

for (const [entry, start] of [
  ['player-video-rounds', '1:00, Start timer'],
  ['player-rounds', 'Start timer'],
] as const) {
  test(`the rounds of a timed lap follow one another and are all saved (${entry})`, async ({ app, page, sandbox }) => {
    await app.installClock();
    await app.open(entry);
    await press(page, start);
    for (let round = 1; round <= 6; round++) {
      await expect(page.getByText(`Lap ${round} of 6`).last()).toBeVisible();
      // One jump of a minute ends the round, and the next `Lap` text shows that the following one
      // began without a press.
      await page.clock.fastForward(60_000);
    }
    await expect(page.getByText(/Lap \d of 6/)).toHaveCount(0);
    await press(page, 'More actions');
    await press(page.getByRole('dialog'), /(Save|Finish) workout/);
    if (entry.includes('video')) await app.answerAlert(/save/i, 'Yes');
    await expectSaved(page, sandbox, [
      ...['Squat: 30 s', 'Glute bridge: 30 s', 'Squat: 30 s', 'Glute bridge: 30 s'],
      'Every minute: 6 laps',
    ]);
  });
}

test('a double press in the video mode completes one set', async ({ app, page }) => {
  await app.open('player-fendra');
  // The second click must not complete the next set as well, which would lead on to exercise 3.
  await button(page, 'Next Exercise').dblclick();
  await expect(heading(page, 'Exercise 2 of 8')).toBeVisible();
});

test('a failed save loses nothing, and a double press saves once', async ({ app, page, sandbox }) => {
  await app.open('player-quick');
  await field(page, 'kg').fill('0');
  await tick(page, 'Squat').click();
  // Fails the first save. The tick has to be there afterwards, so that the second save can post
  // the same set.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', status: 500 });
  await press(page, 'Back');
  await app.answerAlert(/save/i, 'Yes');
  await app.answerAlert('Failed to save workout');
  await expect(tick(page, 'Squat')).toBeChecked();

  // Keeps the save under way for half a second, so the second press falls into it. Two posts in
  // all are expected: the failed one and this.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', delayMs: 500 });
  await button(page, 'Save workout').dblclick();
  await expectSaved(page, sandbox, ['Squat: 10 x 0']);
  expect(await sandbox.requests(SAVE)).toHaveLength(2);
});

test('while a workout is being saved, neither the member nor a countdown completes more of it', async ({
  app,
  page,
}) => {
  await app.installClock();
  await app.open('player-quick');
  // `includeHidden` also finds checkboxes that are taken out of the accessibility tree, so the
  // ticks can be counted whatever covers them during the save.
  const ticks = (state: object) => page.getByRole('checkbox', { includeHidden: true, ...state });
  await tick(page, 'Squat').click();
  await press(page, 'Sprint', 'Start timer');

  // Holds the save open. During it, a forced click on Push-up and nine seconds of the Sprint's
  // countdown have to leave the one tick, on Squat.
  const answer = await holdBack(page, /v5\/workout(\?|$)/);
  await press(page, 'Save workout');
  await ticks({ name: 'Done: Push-up' }).click({ force: true });
  await page.clock.fastForward(9000);
  await expect(ticks({ checked: true })).toHaveCount(1);
  answer();
  await expect(heading(page, 'Nice work!')).toBeVisible();
});

test('a countdown writes nothing to storage', async ({ app, page }) => {
  await app.open('player-rest');
  // By then, what the start has loaded is written.
  await expect(button(page, /^Rest, 0:5[0-3], Stop timer$/)).toBeVisible();
  // From here on, a write to storage raises an uncaught error in the page. A plain throw could be
  // caught by the code that called `setItem` and go unnoticed.
  await page.evaluate(() => {
    Storage.prototype.setItem = (key) => reportError(new Error(`Wrote ${key}`));
  });
  await expect(button(page, /^Rest, 0:4\d, Stop timer$/)).toBeVisible();
});

test('a favourite is confirmed only once it is saved, and then closes the player', async ({ app, page, sandbox }) => {
  await app.open('player-complete');
  // The request itself succeeds and its body says that the favourite was refused, so the app can't
  // go by the status alone.
  await sandbox.rule({
    path: 'graphql/pelno',
    body: { data: { addFavorite: { success: false, errorMessage: 'No' } } },
  });
  const asked = async () => (await sandbox.requests('graphql/pelno')).map(({ body }) => JSON.parse(body).operationName);
  await press(page, 'Save as favorite');
  await expect.poll(asked).toEqual(['AddFavorite']);
  await expect(idleButton(page, 'Save as favorite')).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();

  await press(page, 'Save as favorite');
  await expect(page.getByRole('alert')).toContainText('favorites');
  await expect(heading(page, 'Nice work!')).toBeHidden();
  // The favourites are loaded anew after the success and not after the refusal.
  expect(await asked()).toEqual(['AddFavorite', 'AddFavorite', 'ListFavourites']);
});

test("Fendra's members rate a coach's workout", async ({ app, page, sandbox }) => {
  await app.open('player-rating');
  await page.getByRole('radio', { name: '3 of 5 stars' }).click();
  await press(page, 'Done');
  const ratings = async () => (await sandbox.requests('rating/workout/708')).map(({ query }) => query.rating);
  await expect.poll(ratings).toEqual(['3']);
});

test("the hint gives way to the list, and an exercise's popup closes only by its button", async ({ app, page }) => {
  await app.open('player-hint');
  await press(page, 'OK', /info: Squat/i);
  const popup = page.getByRole('dialog', { name: 'Squat' });
  await expect(popup).toContainText('Stand with your feet');
  // A click in the corner of the backdrop must leave the popup open; the press on Close would find
  // nothing otherwise.
  await page.getByTestId('popup-backdrop').click({ position: { x: 5, y: 5 } });
  await press(popup, 'Close');
  await expect(popup).toBeHidden();
});

test('after a reload, a workout resumes with every tick and value', async ({ app, page, sandbox }) => {
  await app.open('player');
  await field(page, 'reps').fill('12');
  await field(page, 'kg').fill('42.5');
  await tick(page, 'Squat').click();
  await tick(page, 'Rest').click();
  // This set is planned with more weight than the first, and keeps that.
  await field(page, 'reps').fill('6');

  await app.start();
  await button(page, /Full body strength/)
    .first()
    .click();
  await press(page, 'Start workout');
  await app.answerAlert(/workout/, 'Resume');
  // Squat and Rest were ticked before the reload. The 6 was typed into a set that isn't ticked
  // yet, and has to survive too.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await expect(field(page, 'reps')).toHaveValue('6');
  await tick(page, 'Squat', 1).click();

  await saveFromMenu(page);
  await expectSaved(page, sandbox, ['Squat: 12 x 42.5', 'Squat: 6 x 55']);
  // The workout's page closes with the player.
  await press(page, 'Done');
  await expect(tab(page, 'My training')).toBeVisible();
  await expect(button(page, 'Start workout')).toBeHidden();
});

test('what was done after a save whose answer was lost can be resumed, from the plan and from the diary', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('workout-planned');
  await press(page, 'Start workout', 'OK');
  await tick(page, 'Squat').click();
  // With `afterwards`, the service handles the save and the connection is dropped after that. It
  // then holds one set while the app reports that the save failed.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
  await press(page, 'Save workout');
  await app.answerAlert('Failed to save workout');
  await tick(page, 'Squat', 1).click();
  await press(page, 'Back');
  await app.answerAlert(/save/i, /later/);

  await press(page, 'Start workout');
  await app.answerAlert(/ongoing/, 'Resume');
  await tick(page, 'Romanian deadlift').click();
  await page.goBack();
  await press(page, 'Back');
  await button(page, /Full body strength/)
    .first()
    .click();
  await press(page, 'Resume');
  await app.answerAlert(/ongoing/, 'Resume');
  await saveFromMenu(page);
  await expectSaved(page, sandbox, ['Squat: 10 x 40', 'Squat: 8 x 55', 'Romanian deadlift: 10 x 47.5']);
  await press(page, 'Done');
  await expect(heading(page, 'Full body strength')).toBeVisible();
  await expect(button(page, 'Resume')).toBeHidden();
});

test('a workout that is resumed from what another phone has performed takes nothing of that over', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('workout-planned');
  await press(page, 'Start workout', 'OK');
  await tick(page, 'Squat').click();
  await press(page, 'Back');
  await app.answerAlert(/save/i, /later/);

  // Takes the path and credentials from the app's own last request for the workout, so the calls
  // below act as the same member.
  const { headers: { authorization = '' } = {}, path = '' } = (await sandbox.requests('GET .*v6/workout')).at(-1) ?? {};
  const call = async (address: string, object?: object) => {
    const body = object && new URLSearchParams({ object: JSON.stringify(object) });
    const method = body ? 'POST' : 'GET';
    const reply = await fetch(`http://127.0.0.1:${sandbox.port}${address}`, {
      method,
      body,
      headers: { authorization },
    });
    return (await reply.json()).result;
  };
  // Reads the plan and posts it back as performed, as a second phone would. `status` and `comment`
  // come after the spread so that they win over the loaded values.
  await call('/api/v5/workout', { ...(await call(path)), status: 'performed', comment: 'On my tablet' });

  await press(page, 'Back');
  await button(page, /Full body strength/)
    .first()
    .click();
  await press(page, 'Resume');
  await app.answerAlert(/ongoing/, 'Resume');
  await saveFromMenu(page);
  await expect(heading(page, 'Nice work!')).toBeVisible();
  const sent = JSON.parse((await sandbox.requests(SAVE)).at(-1)?.form.object ?? '');
  expect(sent.comment ?? '').toBe('');
});

test('a finished plan stays finished, and a night in between is no training', async ({ app, page, sandbox }) => {
  await app.installClock();
  await app.open('workout-planned');
  await press(page, 'Start workout', 'OK');
  await tick(page, 'Squat').click();
  await app.stayAway(1);
  await page.clock.fastForward(60_000);
  await press(page, 'Save workout');
  await expectSaved(page, sandbox, ['Squat: 10 x 40']);
  const sent = JSON.parse((await sandbox.requests(SAVE)).at(-1)?.form.object ?? '');
  // Fails as soon as the time away is counted in with the training.
  expect(sent.duration).toBeLessThan(300);

  // The way out on Android, by a swipe on iOS and in a browser.
  await page.goBack();
  await expect(heading(page, 'Nice work!')).toBeHidden();
  await expect(tab(page, 'My training')).toBeVisible();
  await expect(button(page, 'Start workout')).toBeHidden();
});

test('Fendra: a performed plan is no longer offered, also when its list could not be loaded after the save', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training-fendra');
  // The lookahead leaves out a plan whose name goes on with ", Performed". As the locator is
  // looked up anew each time, it stops matching the plan once that is shown as performed.
  const plan = button(page, /^Upper body(?!, Performed)/).first();
  await plan.click();
  await press(page, 'Start workout', 'OK', 'Next Exercise');
  // Lets the save through and cuts off the diary, so the list on the training page is still the
  // old one after Done.
  await page.route(/v7\/diarynotation/, (route) => route.abort());
  await press(page, 'More actions', 'Finish workout');
  await app.answerAlert('', 'Yes');
  await expect(heading(page, 'Nice work!')).toBeVisible();
  await press(page, 'Done');
  await expect(plan).toBeVisible();

  // The page that it still leads to finds out.
  await plan.click();
  await expect(button(page, 'Start workout')).toBeHidden();
  await page.unroute(/v7\/diarynotation/);
  await tab(page, 'Home').click();
  await tab(page, 'My training').click();
  await expect(plan).toBeHidden();
  expect(await sandbox.requests(SAVE)).toHaveLength(1);
});

test('the countdown waits while another exercise is chosen, which then has all its time', async ({ app, page }) => {
  await app.installClock();
  await app.open('player-marvo');
  const stop = button(page, /^0:\d\d, Stop timer$/);
  // The button has to keep its place and size between Stop and Start, which the comparison of the
  // two boxes checks.
  const place = await stop.boundingBox();
  await stop.click();
  const start = button(page, /^0:\d\d, Start timer$/);
  expect(await start.boundingBox()).toEqual(place);
  await start.click();
  await page.clock.fastForward(20_000);
  await press(page, 'Replace exercise');
  await press(page, 'Leg press');
  // A minute would use up the countdown if it went on while an exercise is chosen.
  await page.clock.fastForward(60_000);
  await page.getByRole('radio', { name: 'Time' }).click();
  await field(page, 'Seconds').fill('30');
  await press(page, 'Done');
  await app.answerAlert('Squat with Leg press', 'Just this one');
  await expect(heading(page, 'Exercise 1 of 13')).toBeVisible();
  await expect(button(page, '0:30, Start timer')).toBeVisible();
});

test('an exercise is replaced in all its open sets', async ({ app, page, sandbox }) => {
  await app.open('player');
  await press(page, 'Replace exercise');
  await field(page, 'Search').or(page.getByRole('searchbox')).fill('Leg press');
  await press(page, 'Leg press');
  await field(page, 'Reps').fill('9');
  await press(page, 'Done');
  await app.answerAlert('Squat with Leg press', 'All');

  // The second set can be ticked under the new name, so it was replaced along with the first. It
  // is the one ticked set, and the save holds a single line.
  await tick(page, 'Leg press', 1).click();
  await expect(tick(page, 'Squat')).toBeHidden();
  await press(page, 'Back');
  await app.answerAlert(/save/i, 'Yes');
  await expectSaved(page, sandbox, ['Leg press: 9 x 0']);
});
