/*
 * Drives the app through the life of a workout: opened from a list, planned, performed, skipped,
 * edited, copied, shared and deleted. The sandbox plays the server; a rule makes it fail, drop or
 * delay a request, and what it received is compared afterwards. Several tests hold a request back,
 * let the member move on and then release it, to see that a late answer doesn't disturb what the
 * member does by then. `choose` acts on an entry of a list, `chooseInMenu` on the page that is
 * open.
 */
import { expect, type Page } from '@playwright/test';
import { demoPlanIds, demoTemplateIds } from '../sandbox/workouts/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * The right click opens the entry's own menu, so the entry itself isn't opened.
 */
async function choose(page: Page, entry: string, choice: string) {
  await button(page, entry).click({ button: 'right' });
  await press(page, choice);
}

async function chooseInMenu(page: Page, choice: string) {
  await press(page, 'More actions', choice);
}

test('a workout is opened from the list, planned after a failure, and started', async ({ app, page, sandbox }) => {
  await app.open('templates');
  await press(page, 'Full body strength');
  await expect(page.getByRole('heading', { name: 'Block 1' })).toBeVisible();

  // Run twice, as the date has to be picked anew after the failure.
  const plan = async () => {
    await press(page, 'Plan workout');
    await page.getByLabel('Date', { exact: true }).fill('2031-05-06');
    await press(page, 'Select');
  };
  // The pattern is matched against the path without its query. Otherwise `$` would miss this
  // request, which carries the date there.
  await sandbox.rule({ path: '/plan$', status: 500 });
  await plan();
  await app.answerAlert('Failed');
  await plan();
  await expect(page.getByRole('alert')).toHaveText(/Planned\s*Tuesday 6 May/);
  // Matching an array also compares its length: one failed request, one successful, and no third.
  await expect
    .poll(() => sandbox.requests(`POST .*workout/${demoTemplateIds.fullBody}/plan`))
    .toMatchObject([{ status: 500 }, { status: 200, query: { date: '2031-05-06' } }]);

  await press(page, 'Start workout');
  await expect(page.getByRole('checkbox', { name: 'Done: Squat' }).first()).toBeVisible();
});

test('a workout without exercises is saved as performed, once', async ({ app, page, sandbox }) => {
  await app.open('workout-figures');
  await sandbox.rule({ method: 'POST', path: 'v5/workout', status: 500 });
  await press(page, 'Save as performed');
  await app.answerAlert('Failed to save workout');

  // The half second keeps the save on its way while the second click of the double one arrives.
  await sandbox.rule({ method: 'POST', path: 'v5/workout', delayMs: 500 });
  await button(page, 'Save as performed').dblclick();
  await expect(page.getByText('Nice work!')).toBeVisible();
  const saves = await sandbox.requests('POST .*v5/workout');
  expect(saves.map(({ status }) => status)).toEqual([500, 200]);
  expect(JSON.parse(saves[1]?.form.object ?? '')).toMatchObject({ title: 'Tempo run', status: 'performed' });
});

test('a workout that could not be saved as performed is offered again to who has left its page', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('workout-figures');
  await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true });
  // Held first and dropped later: the failure has to come when the page has already been left.
  const fail = await holdBack(page, /v5\/workout/);
  await press(page, 'Save as performed');
  await page.goBack();
  await expect(button(page, 'Save as performed')).toBeHidden();
  fail();
  await app.answerAlert('Failed to save workout', 'Retry');
  // A dropped connection is recorded with status 0, so this reads as one lost save and one that
  // the Retry of the alert brought through.
  await expect
    .poll(async () => (await sandbox.requests('POST .*v5/workout')).map(({ status }) => status))
    .toEqual([0, 200]);
});

for (const [edition, diary] of [
  ['marvo', 'My log'],
  ['fendra', 'My training'],
] as const) {
  test(`a workout that is saved again, once the diary has shown its first save, is another one: ${edition}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.installClock();
    await app.open('workout-figures', { edition });
    // With `afterwards` the workout is stored before the connection drops: the app reports a
    // failure, and yet the diary shows the workout.
    await sandbox.rule({ method: 'POST', path: 'v5/workout', drop: true, afterwards: true });
    await press(page, /^Save/);
    await app.answerAlert('Failed to save workout');
    await tab(page, diary).click();
    await expect(button(page, /^Tempo run/).first()).toBeVisible();
    await tab(page, 'Home').click();
    // One day away turns the date of the next save from 20 into 21 May.
    await app.stayAway(1);
    await press(page, /^Save/);
    await expect(page.getByText('Nice work!')).toBeVisible();
    const saves = await sandbox.requests('POST .*v5/workout');
    const sent = saves.map(({ form }) => JSON.parse(form.object ?? ''));
    // `toEqual` takes an undefined id for a missing one, so neither save may carry an id: the
    // second makes a workout of its own instead of overwriting the first.
    expect(sent.map(({ id, date }) => ({ id, date }))).toEqual([{ date: '2026-05-20' }, { date: '2026-05-21' }]);
  });
}

test('a planned workout is skipped', async ({ app, page, sandbox }) => {
  await app.open('workout-planned');
  await expect(button(page, 'Plan workout')).toHaveCount(0);
  await chooseInMenu(page, 'Skip workout');
  await expect(button(page, 'Start workout')).toHaveCount(0);
  await expect
    .poll(() => sandbox.requests(`DELETE .*workout/${demoPlanIds.fullBody}`))
    .toMatchObject([{ status: 200 }]);
});

test('a plan that another phone has performed can no longer be skipped or started', async ({ app, page, sandbox }) => {
  await app.open('workout-planned');
  // The page has to be loaded before the rule is set, or its first request could use the rule up.
  await expect(button(page, 'Start workout')).toBeVisible();
  await sandbox.rule({ path: `v6/workout/${demoPlanIds.fullBody}$`, body: { result: { status: 'performed' } } });
  await app.comeBack();
  await expect(tab(page, 'My training')).toBeVisible();
  await expect(button(page, 'Start workout')).toBeHidden();
});

test("a planned workout's page gives way to the editor", async ({ app, page }) => {
  await app.open('workout-planned');
  await chooseInMenu(page, 'Edit');
  await expect(page.getByRole('textbox').first()).toHaveValue('Full body strength');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('textbox')).toHaveCount(0);
  // The editor took the place of the workout's page, so closing it must not lead back there.
  await expect(button(page, 'Start workout')).toHaveCount(0);
});

test('a template is copied from its page and from the list, and deleted', async ({ app, page, sandbox }) => {
  await app.open('templates');
  await sandbox.rule({ method: 'POST', path: 'template/workout', status: 500 });
  await choose(page, 'Tempo run', 'Copy');
  await app.answerAlert('Failed to update');
  // The failure is told once: no second alert may follow the one that was answered.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await press(page, 'Tempo run');
  await chooseInMenu(page, 'Copy');
  await app.answerAlert('Your workout has been copied');
  await press(page, 'Show as grid');
  // The member's own copy goes without a question, unlike the bought workouts below.
  await choose(page, 'Tempo run(Copy)', 'Delete');
  await expect(button(page, 'Tempo run(Copy)')).toHaveCount(0);

  await page.getByRole('radio', { name: 'Bought workouts' }).click();
  await expect(button(page, 'Tempo run')).toHaveCount(0);
  await button(page, 'Morning circuit').click({ button: 'right' });
  // An array of texts asks for exactly these buttons in this order, so a bought workout offers
  // neither Edit nor Copy.
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Delete', 'Cancel']);
  await press(page, 'Delete');
  await app.answerAlert('This removes "Morning circuit"', 'Delete');
  await expect(button(page, 'Morning circuit')).toHaveCount(0);

  await choose(page, 'Legs and glutes', 'Delete');
  // The question names another title than that of the chosen entry, so the member can see what
  // would go with it. Cancel must leave the entry in place.
  await app.answerAlert('This removes "Strong in eight weeks"', 'Cancel');
  await expect(button(page, 'Legs and glutes')).toBeVisible();

  await tab(page, 'Knowledge').click();
  await choose(page, 'How heavy is heavy enough?', 'Delete');
  await expect(button(page, 'How heavy is heavy enough?')).toHaveCount(0);
  await expect(button(page, 'Winding down after training')).toBeVisible();
});

test('a template is edited from the list, and gets no time that it lacked', async ({ app, page, sandbox }) => {
  await app.open('templates');
  // There is no duration in here, so the update must not contain one either: a default such as 0
  // would be a change that nobody made.
  const stored = { template_id: demoTemplateIds.tempoRun, title: 'Tempo run', type: 'cardio', status: 'template' };
  await sandbox.rule({ method: 'GET', path: 'v5/template', times: 2, body: { result: stored } });
  const release = await holdBack(page, /v5\/template/);
  await choose(page, 'Tempo run', 'Edit');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  release();
  await page.getByRole('textbox').first().fill('Threshold run');
  await press(page, /^(Save|Update)/);

  await expect(page.getByRole('textbox')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'My templates' })).toHaveCount(0);
  // The editor can close before its update has arrived, so the requests are polled.
  const updates = () => sandbox.requests(`POST .*v5/template/workout/${demoTemplateIds.tempoRun}`);
  await expect.poll(updates).toHaveLength(1);
  const [update] = await updates();
  const sent = JSON.parse(update?.form.object ?? '');
  expect([sent.title, sent.duration]).toEqual(['Threshold run', undefined]);
});

test('the list of templates stays open for who is back there before an edit is saved', async ({ app, page }) => {
  await app.open('templates');
  await choose(page, 'Tempo run', 'Edit');
  await page.getByRole('textbox').first().fill('Threshold run');
  // Set up once the editor is filled, so that the loading of the template isn't held as well.
  const release = await holdBack(page, /template\/workout\/\d+/, 2);
  await press(page, /^(Save|Update)/);
  await page.goBack();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  release();
  await expect(button(page, 'Threshold run')).toBeVisible();
  // In the test above, saving leaves the list too. Here the member went back first, so the late
  // save must not close another page.
  await expect(page.getByRole('heading', { name: 'My templates' })).toBeVisible();
});

test('a template that comes once the member has moved on opens no editor', async ({ app, page }) => {
  await app.open('templates');
  const release = await holdBack(page, /template\/workout/);
  await choose(page, 'Tempo run', 'Edit');
  await press(page, 'Back');
  const answer = page.waitForResponse(/template\/workout/);
  release();
  await (await answer).finished();
  // That nothing opens can't be waited for, so a late editor gets half a second to show itself.
  await page.waitForTimeout(500);
  await expect(page.getByRole('textbox')).toHaveCount(0);
});

test('a workout is sent to the friend who was chosen when it left', async ({ app, page, sandbox }) => {
  await app.open('workout');
  await press(page, 'Share');
  await expect(button(page, 'Send')).toBeDisabled();
  // The capitals must find the friend as well: the search ignores case.
  await field(page, 'Search').fill('MAJ');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await page.getByRole('radio').click();
  await press(page, 'Clear search');
  const other = page.getByRole('radio').filter({ hasNotText: 'Maja' }).first();
  await expect(other).toBeVisible();

  const release = await holdBack(page, /copyrequest/);
  await press(page, 'Send');
  // The choice changes while the request is out. The message and the address of the request must
  // still be those of the friend chosen first.
  await other.click();
  release();
  await expect(page.getByText(/^Maja .* will soon receive a notification/)).toBeVisible();
  const [request] = await sandbox.requests('POST .*user/3/copyrequest');
  expect(request?.body).toContain(String(demoTemplateIds.fullBody));

  await press(page, 'Done', 'Share');
  await expect(button(page, 'Send')).toBeDisabled();
});

test('a plan that was made by hand has nothing to send', async ({ app, page }) => {
  await app.open('training');
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), 'Plan workout');
  await press(page, /^Running \(/, 'Save workout');
  // The comma tells the new plan in the diary from the choice above, whose name goes on with a
  // bracket.
  await press(page, /^Running, /);
  // Waiting for this button first gives the missing Share its meaning, as on a page still loading
  // it would be missing too.
  await expect(button(page, 'Save as performed')).toBeVisible();
  await expect(button(page, 'Share')).toHaveCount(0);
});

test('Fendra sends own templates from the list, but nothing that was bought', async ({ app, page }) => {
  await app.open('templates-fendra');
  await press(page, 'Share: Morning circuit');
  await expect(page.getByText("it can't be shared")).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Share: Tempo run');
  await expect(page.getByRole('radio', { name: /Maja/ })).toBeVisible();
});

test("a friend's workout is accepted and opened", async ({ app, page }) => {
  await app.open('accept-workout');
  await press(page, 'Accept', 'Go to workout');
  await expect(page.getByRole('heading', { name: "Maja's core circuit" })).toBeVisible();
  await expect(button(page, 'Start workout')).toBeVisible();
});

test('a video workout asks before it is left, and offers to save at its end', async ({ app, page, sandbox }) => {
  await app.open('video-workout');
  const video = page.locator('video');
  // A position above zero proves that the video runs; before that, the pause below would prove
  // nothing.
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime)).toBeGreaterThan(0);
  await page.keyboard.press('Escape');
  await expect(video).toHaveJSProperty('paused', true);
  await press(page, 'Cancel', 'Play video');
  await expect(video).toHaveJSProperty('paused', false);

  // Eight times the speed brings the end, where saving is offered, within the time that the next
  // press waits.
  await video.evaluate((element: HTMLVideoElement) => {
    element.playbackRate = 8;
  });
  await press(page, 'Save workout');
  await expect(video).toHaveCount(0);
  expect(await sandbox.requests('POST .*v5/workout')).toMatchObject([{ status: 200 }]);
});
