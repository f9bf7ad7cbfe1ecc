/*
 * Drives the coaching pages in a browser: a program's weeks, meet-up, add-ons, payment, linked
 * challenge and plan. Each test opens a named entry through `app`, finds controls by their
 * accessible names and checks what is on show. `sandbox` is told beforehand which requests shall
 * fail, and lists afterwards which ones arrived. Tests about timing hold a request back, change
 * the page meanwhile and then release it, so the order of those calls is what they test. Locators
 * are looked up anew at each use, which lets one serve before and after a page change.
 */
import { expect, type Page } from '@playwright/test';
import { demoChallengeIds } from '../sandbox/challenges/demoIds';
import { demoSocialIds } from '../sandbox/social/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * The total is fixed at nine, so this fits nine-week programs alone. The exact match wants the
 * whole text of the element.
 */
const expectWeek = (page: Page, week: number) =>
  expect(page.getByText(`Week ${week} of 9`, { exact: true })).toBeVisible();

/** One at a time: a press while a week is on its way does nothing. */
async function stepTo(page: Page, last: number, from = 3) {
  // Confirms the starting week first: pressing before it is on show could lose the press, and the
  // count would be off from there.
  await expectWeek(page, from);
  // From 3 to 5 this presses twice and sees weeks 4 and 5 in turn. With `last` equal to `from`
  // nothing is pressed and the starting week alone is checked.
  for (let week = from + 1; week <= last; week += 1) {
    await press(page, 'Next');
    await expectWeek(page, week);
  }
}

test('a program is opened from the overview, and a task of a later week is done in plan and diary', async ({
  app,
  page,
}) => {
  await app.open('training-marvo');
  await button(page, /^Strong in eight weeks, Nora Falk, Active/).click();
  await button(page, /^Workout schedule/).click();
  await stepTo(page, 5);
  // The accessible name ends in the task's state, so "Planned" here and "Performed" after the save
  // show that the state changed.
  await button(page, /^Sleep eight hours, three nights running, Task, Planned/).click();
  await press(page, 'Save as performed');
  // It opens at this week again.
  await stepTo(page, 5);
  await expect(button(page, /^Sleep eight hours.*, Performed/)).toBeVisible();
  // Starts at 5, where the page already stands: four presses reach week 9, the last, where "Next"
  // has nowhere to go.
  await stepTo(page, 9, 5);
  await expect(button(page, 'Next')).toBeDisabled();
  // The diary is another entry on the same sandbox, so the task has to come from what was saved in
  // the plan.
  await app.open('diary-logged');
  await expect(button(page, /^Sleep eight hours/)).toBeVisible();
});

test('a week that does not come leaves the one on show', async ({ app, page, sandbox }) => {
  await app.open('program-week');
  await sandbox.rule({ path: 'coachproduct/.*diarynotation', status: 500 });
  await press(page, 'Next');
  await app.answerAlert('Failed');
  await expectWeek(page, 3);
  await expect(button(page, /^Evening stretch/)).toBeVisible();
  // The first rule was used up by the failed "Next". Without a second one "Today" would succeed
  // and no alert would come.
  await sandbox.rule({ path: 'coachproduct/.*diarynotation', status: 500 });
  await press(page, 'Today');
  await app.answerAlert('Failed');
  // Begins by checking week 3 again, then shows that two failures have not blocked the way to week
  // 4.
  await stepTo(page, 4);
  await expect(button(page, 'Retry')).toHaveCount(0);
});

test('a post in the meet-up stays with its group, whatever else was open', async ({ app, page }) => {
  await app.open('program-meet-up');
  await tab(page, 'Meet up').click();
  await field(page, 'Write something...').fill('Who runs on Sunday?');
  await press(page, 'Share');
  // Takes a visible `div` alone, so neither a hidden copy nor the same words in another kind of
  // element can pass for the post.
  const post = page.getByText('Who runs on Sunday?').filter({ visible: true }).and(page.locator('div'));
  await expect(post).toBeVisible();

  await tab(page, 'Social').click();
  await press(page, 'OK');
  await tab(page, 'Groups').click();
  await button(page, /^Barbell club/).click();
  // The other group has to be empty here; the post showing up in it would mean that the two groups
  // share their state.
  await expect(page.getByText('No one has posted yet')).toBeVisible();
  await tab(page, 'My training').click();
  await expect(post).toBeVisible();
});

test('without a connection, a program that was seen before can be read', async ({ app, page, sandbox }) => {
  await app.open('training');
  await button(page, /^Strong in eight weeks/)
    .first()
    .click();
  await expect(page.getByText('Latest instruction')).toBeVisible();
  await press(page, 'Back');
  // Set after the first visit, which needs its answers to have something to show later. The high
  // count keeps repeated requests failing to the end of the test.
  await sandbox.rule({ path: 'coachproduct', drop: true, times: 99 });
  await button(page, /^Strong in eight weeks/)
    .first()
    .click();
  await app.answerAlert('Failed to load program');
  await button(page, /^Latest instruction/).click();
  await expect(page.getByText('Keep the weights from last week, and add a round.')).toBeVisible();
  await press(page, 'Back', 'Back');
  // This program was not opened while there was a connection, so there is nothing to fall back on
  // and the member ends up at the list.
  await button(page, /^Couch to 5 km/).click();
  await app.answerAlert('Failed to load program');
  await expect(page.getByRole('heading', { name: 'My training' })).toBeVisible();
});

test('a program that failed while the member was elsewhere is asked for again at their return', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  const program = button(page, /^Couch to 5 km/).first();
  await expect(program).toBeVisible();
  await sandbox.rule({ path: 'coachproduct/\\d+$', status: 500 });
  const release = await holdBack(page, /coachproduct\/\d+/);
  // Both waits start before the click, because Playwright reports just those requests and
  // responses that come after the wait began.
  const asked = page.waitForRequest(/coachproduct\/\d+/);
  const failure = page.waitForResponse((response) => response.status() === 500);
  await program.click();
  // The request must be under way before the tab changes; otherwise the program might be left
  // before it was ever asked for.
  await asked;
  await tab(page, 'Social').click();
  release();
  // The failure has to arrive while "Social" is open. The return then asks again, and as the rule
  // is used up by now, the program loads without an alert.
  await failure;
  await tab(page, 'My training').click();
  await expect(page.getByRole('heading', { name: 'Couch to 5 km' }).first()).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a program that was left on another phone closes its page, which a lost connection does not', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  await button(page, /^Strong in eight weeks/)
    .first()
    .click();
  const instruction = button(page, /^Latest instruction/);
  await expect(instruction).toBeVisible();
  // The pattern ends in digits, so requests for parts of a program, with more path after the
  // number, are not counted.
  const looks = async () => (await sandbox.requests('GET .*coachproduct/[0-9]+$')).length;
  const before = await looks();
  await sandbox.rule({ path: 'coachproduct', drop: true });
  await app.comeBack();
  // Waits for the dropped request itself. The instruction is on show all along, so checking it
  // straight away would pass before anything was lost.
  await expect.poll(looks).toBe(before + 1);
  await expect(instruction).toBeVisible();

  // An answer that refuses the program, unlike a dropped connection, ends in an alert and takes
  // the member back to the list.
  await sandbox.rule({ path: 'coachproduct', status: 404, body: { status: 'error', error: { code: 14 } } });
  await app.comeBack();
  await app.answerAlert('Failed to load program');
  await expect(page.getByRole('heading', { name: 'My training' })).toBeVisible();
});

test('an article and a test are read from the add-ons', async ({ app, page, sandbox }) => {
  await app.open('program-add-ons');
  await press(page, 'How heavy is heavy enough?');
  await expect(page.getByText('add the smallest step')).toBeVisible();
  await press(page, 'Back', 'Fitness check');
  await expect(page.getByText('Warm up for ten minutes, and rest between the tests.').last()).toBeVisible();
  await expect(button(page, 'More actions')).toHaveCount(0);
  // Exactly one request: opening the test must load its template, and must not load it twice.
  expect(await sandbox.requests('GET .*v6/template/test/811')).toHaveLength(1);
  await press(page, 'Back', 'Pack your gym bag');
  await expect(page.getByText('Do it the evening before').last()).toBeVisible();
  await expect(page.getByText('Performed')).toHaveCount(0);
});

test('an application waits while its payment page is left, and moves on when it is paid', async ({ app, page }) => {
  await app.open('home-program-accepted');
  // Leaving the payment page untouched brings no question, and the status stays as it was. The
  // same way back after a click in the page does ask.
  await press(page, 'Pay now', 'Back');
  await expect(page.getByText('Status: Accepted - awaiting payment')).toBeVisible();
  await press(page, 'Pay now');
  const paid = page.frameLocator('iframe').getByRole('button', { name: 'Paid' });
  // Whoever has used the page may have paid.
  await page.frameLocator('iframe').locator('body').click();
  await press(page, 'Back', 'Pay now');
  await app.answerAlert('may still be on its way', 'Pay now');
  await expect(paid).toBeVisible();
  // The service hears of it only after the member is back, who must not pay twice.
  const address = await page.locator('iframe').getAttribute('src');
  // Answers the next payment request in the browser, so the sandbox does not learn of it while the
  // payment page believes it is done. `times: 1` lets the later request through.
  await page.route(/web\/program-payment\/\d+$/, (route) => route.fulfill(), { times: 1 });
  await paid.click();
  await press(page, 'Pay now');
  await app.answerAlert('could not be checked yet');
  // Delivers the late payment to the address read from the frame earlier. The empty `then` keeps
  // the response from being handed back out of the page, as it could not be serialised.
  await page.evaluate((url) => fetch(url, { method: 'POST' }).then(() => {}), address ?? '');
  await press(page, 'Pay now');
  await expect(page.getByText('Status: Starting soon')).toBeVisible();
  await expect(button(page, 'Pay now')).toHaveCount(0);
});

test('an accepted application is paid where its member finds it, and once', async ({ app, page }) => {
  await app.open('training');
  await button(page, /^Back on your feet/).click();
  await expect(page.getByText('Trouble paying?')).toBeVisible();
  await press(page, 'Pay now');
  // Held back from before the payment on, so that the next "Pay now" is pressed while the app does
  // not yet know the outcome. It must not open the payment page a second time.
  const release = await holdBack(page, /coachproduct/, 9);
  await page.frameLocator('iframe').getByRole('button', { name: 'Paid' }).click();
  await press(page, 'Pay now');
  release();
  await expect(page.getByText('Starts in')).toBeVisible();
  await expect(button(page, 'Pay now')).toHaveCount(0);
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a program that is paid while another tab is open waits on its own', async ({ app, page }) => {
  await app.open('training');
  await button(page, /^Back on your feet/).click();
  await press(page, 'Pay now');
  const paid = page.frameLocator('iframe').getByRole('button', { name: 'Paid' });
  await expect(paid).toBeVisible();
  // Delays the payment until "Social" is open, so that it completes behind another tab.
  const release = await holdBack(page, /program-payment/);
  await paid.click();
  await tab(page, 'Social').click();
  // Listens before the release, since the response could otherwise pass unnoticed. Once it has
  // come, the program must show as paid with its frame gone.
  const done = page.waitForResponse(/payment_done/);
  release();
  await done;
  await tab(page, 'My training').click();
  await expect(page.getByText('Starts in')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('"Today" leads back while another week is on its way', async ({ app, page }) => {
  await app.open('program-week');
  await expectWeek(page, 3);
  const release = await holdBack(page, /diarynotation/);
  // Both presses fall into the time in which week 4 is held back, so "Today" has to overrule a
  // week that is still to arrive.
  await press(page, 'Next', 'Today');
  release();
  // Week 3 is on show already, so the check after this would pass at once. Waiting for a quiet
  // network gives the late week its chance to take over wrongly.
  await page.waitForLoadState('networkidle');
  await expectWeek(page, 3);
  await stepTo(page, 4);
});

test("a challenge's program and its challenge are each loaded once", async ({ app, page, sandbox }) => {
  await app.open('program-challenge');
  await expect(page.getByText('Workout schedule')).toBeVisible();
  // A second load might start late, and the counts below look once without waiting, so they need
  // this pause to mean anything.
  await page.waitForTimeout(2000);
  expect(await sandbox.requests('GET .*v5/user/me/coachproduct')).toHaveLength(1);
  expect(await sandbox.requests('GET .*v6/challenge/651$')).toHaveLength(1);
  await expect(page.getByText('From your coach')).toHaveCount(0);
  await press(page, 'More actions', 'Rules');
  await expect(page.getByRole('dialog')).toContainText('log');
});

test('a program whose challenge was left opens without an alert, and says there that it is gone', async ({
  app,
  page,
  sandbox,
}) => {
  const noAccess = { status: 'error', error: { code: 31 } };
  // Refuses the challenge alone, several times over, so that another attempt by the app does not
  // get through. The program itself still loads.
  await sandbox.rule({ path: `v6/challenge/${demoChallengeIds.journey}$`, status: 400, times: 9, body: noAccess });
  await app.open('program-challenge');
  await expect(page.getByText('This is no longer available').first()).toBeVisible();
  // One count for alert and "Retry" together. It comes after the message above because on a page
  // still loading it would be zero anyway.
  await expect(page.getByRole('alertdialog').or(button(page, 'Retry'))).toHaveCount(0);
});

test('a pull brings earlier days into the plan, also after an entry was open', async ({ app, page }) => {
  await app.open('home-program');
  await button(page, 'Show plan').click();
  const earlier = button(page, /^Set a goal for the eight weeks/);
  await expect(button(page, /^Evening stretch/)).toBeVisible();
  // Enter on the "Refresh" button stands for the pull.
  await button(page, 'Refresh').last().press('Enter');
  await expect(earlier).toHaveCount(1);
  await button(page, /^Evening stretch/).click();
  await press(page, 'Back');
  // Opening an entry and coming back folds the earlier days away, so the second refresh has to
  // fetch them anew. A count of exactly one also rules out doubled days.
  await expect(earlier).toHaveCount(0);
  await button(page, 'Refresh').last().press('Enter');
  await expect(earlier).toHaveCount(1);
});

test("a company challenge shows its coach's program once, and leads to the plan", async ({ app, page, sandbox }) => {
  await app.open('challenge-company');
  await expect(page.getByText('From your coach')).toHaveCount(1);
  await button(page, /^Challenge tasks/).click();
  await expect(page.getByRole('heading', { name: 'Plan' })).toBeVisible();
  // Counts the requests of both pages together: the plan must make do with the program that the
  // challenge has loaded.
  expect(await sandbox.requests('GET .*v5/user/me/coachproduct')).toHaveLength(1);
});

test("a post to a program's group is still there when another group has been open over it, and after a failure", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training', { os: 'ios' });
  const program = button(page, /^Couch to 5 km/).first();
  await program.click();
  await tab(page, 'Meet up').click();
  const post = page.getByRole('textbox').first();
  await post.fill('Who runs on Sunday?');
  // Imitates a tapped notification by sending the page a `push` event. The id goes in as an
  // argument because the function runs in the browser, where this module's imports do not exist.
  const openOther = async () => {
    await page.evaluate((ref_id) => {
      const detail = { data: { ref_type: 'socialgroup_message', ref_id }, userInteraction: true };
      window.dispatchEvent(new CustomEvent('push', { detail }));
    }, demoSocialIds.lifters);
    await expect(page.getByRole('heading', { name: 'Barbell club' })).toBeVisible();
  };
  await openOther();
  await tab(page, 'My training').click();
  // "No" keeps the draft and the other group open; "Back" then uncovers the program with the text
  // still in its field.
  await app.answerAlert('Discard changes?', 'No');
  await press(page, 'Back');
  await expect(post).toHaveValue('Who runs on Sunday?');

  await sandbox.rule({ method: 'POST', path: '/post$', status: 500 });
  // Keeps the post on its way while the other group opens over it, so that the failure arrives
  // when its field is out of sight.
  const refuse = await holdBack(page, /group\/.*\/post/);
  await press(page, 'Share');
  await openOther();
  // Nothing is asked about what is being sent.
  await tab(page, 'My training').click();
  await expect(post).toBeHidden();
  refuse();
  await app.answerAlert('Unable to send message', 'Cancel');
  // Whoever looks at the first tab only has not seen it.
  await program.click();
  await expect(tab(page, 'Meet up')).toBeVisible();
  // Leaving from the first tab must not throw the unsent text away. It is looked for at the next
  // opening, on "Meet up".
  await press(page, 'Back');
  await program.click();
  await tab(page, 'Meet up').click();
  await expect(post).toHaveValue('Who runs on Sunday?');
});
