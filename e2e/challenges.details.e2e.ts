/*
 * Drives the app in a browser through the pages of a challenge: joining, logging, posting,
 * inviting, leaving, the map and the web page in an iframe. Each test opens a named starting point
 * with app.open and then acts as a member would. Where a failure or a race matters, sandbox.rule
 * sets the answer of a request and holdBack keeps one on its way, so that the state in between can
 * be looked at. Both have to stand before the step that sends the request.
 */
import { expect, type Page } from '@playwright/test';
import { demoChallengeIds } from '../sandbox/challenges/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/**
 * Takes a pattern rather than a text, so that a caller can fix the start of a label and leave its
 * end open, as /^Yoga/ does.
 */
const checkbox = (page: Page, name: RegExp) => page.getByRole('checkbox', { name });

test("a friend's challenge is joined, climbed with a swim, and talked about", async ({ app, page }) => {
  // Triples the time limit, since joining, logging a workout and posting all happen in this one
  // test.
  test.slow();
  await app.open('social');
  const card = button(page, /^Twelve workouts in four weeks\./).first();
  // Turns the wheel again at each attempt until the card is in view. The short inner timeout ends
  // a vain look after a second, and the pointer is placed first because the wheel scrolls what
  // lies beneath it.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await expect(card).toBeVisible({ timeout: 1000 });
  }).toPass();
  await card.click();
  await press(page, 'Join challenge');

  await tab(page, 'Participants').click();
  // A locator is looked up anew at each use, so this one reads the row before the workout and
  // again after it.
  const own = button(page, /Alex Berg/).last();
  await expect(own).toContainText('workouts');
  // innerText reads once and doesn't wait for a certain text, hence the check for "workouts"
  // above. From "3 workouts" this takes 3, and the row must say "4 workouts" later. Without a
  // match it becomes NaN, and that later check fails.
  const before = Number(/(\d+) workouts/.exec(await own.innerText())?.[1]);

  await tab(page, 'My training').click();
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), 'Log workout');
  await field(page, 'Search').fill('swim');
  await press(page, /^Swimming \(/);
  await press(page, /^Time/);
  // Found by the field it holds, so that another open dialog can't be taken for it.
  const popup = page.getByRole('dialog').filter({ has: field(page, 'Minutes') });
  await field(popup, 'Minutes').fill('40');
  await press(popup, 'Done');
  await press(page, 'Save workout');
  await expect(button(page, 'Save workout')).toBeHidden();

  await tab(page, 'Social').click();
  await expect(own).toContainText(`${before + 1} workouts`);

  await tab(page, 'Feed').last().click();
  // The ampersand shows whether the text comes back as it was typed, and not in an escaped form.
  await field(page, 'Write something...').fill('Forty lengths & a coffee');
  await press(page, 'Share');
  await expect(page.getByRole('article').getByText('Forty lengths & a coffee')).toBeVisible();
  await expect(field(page, 'Write something...')).toHaveValue('');
});

test("a post from a challenge's tab that could not be sent is there again, also when the page was left", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('challenge');
  await press(page, 'Join challenge');
  const write = field(page, 'Write something...');
  await tab(page, 'Feed').last().click();
  await write.fill('Forty lengths');
  await sandbox.rule({ method: 'POST', path: '/post$', status: 500 });
  // Keeps the post on its way while Back is pressed, so that its failure arrives when the page has
  // already been left.
  const refuse = await holdBack(page, /group\/.*\/post/);
  await press(page, 'Share', 'Back');
  await expect(write).toBeHidden();
  refuse();
  await app.answerAlert('Unable to send message', 'Cancel');
  await press(page, 'OK', /^Twelve workouts/);
  await tab(page, 'Feed').last().click();
  await expect(write).toHaveValue('Forty lengths');
  // The text that came back counts as a change: leaving asks first, and "No" stays on the page
  // with the text in place. The rule above has given its one answer by then, so this Share goes
  // through.
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'No');
  await press(page, 'Share');
  await expect(page.getByRole('article').getByText('Forty lengths')).toBeVisible();
});

test('a comment on a challenge waits for the one before it', async ({ app, page }) => {
  await app.open('challenge');
  await press(page, 'Join challenge');
  await tab(page, 'Comments').click();
  const write = page.getByRole('textbox').last();
  // While the first comment is held, Send must stay disabled although the field already holds the
  // next text.
  const release = await holdBack(page, /comment/);
  await write.fill('See you at the lake');
  await press(page, 'Send');
  await write.fill('At nine');
  await expect(button(page, 'Send')).toBeDisabled();
  release();
  // Sends the second text, which was typed before the first was answered. It must therefore
  // outlive the first one's success, and only its own success empties the field.
  await press(page, 'Send');
  await expect(page.getByText('At nine').filter({ visible: true })).toBeVisible();
  await expect(write).toHaveValue('');
});

test('a join that is refused keeps the choice of activities, and the next press joins once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('challenge-choice');
  await press(page, 'Join challenge', 'Select');
  await checkbox(page, /^Cycling/).click();
  await field(page, 'Search').fill('yoga');
  await checkbox(page, /^Yoga/).click();

  // Without "times" the rule answers one request: the first join gets 500, the second goes
  // through.
  await sandbox.rule({ method: 'POST', path: 'challenge/\\d+/join$', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Failed');
  await expect(checkbox(page, /^Yoga/)).toBeChecked();
  // Two clicks in quick succession must send one join. Another would add a third status to the
  // list checked below.
  await button(page, 'Save').dblclick();
  await expect(tab(page, 'Participants')).toBeVisible();

  const joins = await sandbox.requests(`POST .*challenge/${demoChallengeIds.outdoors}/join$`);
  expect(joins.map(({ status }) => status)).toEqual([500, 200]);
  // The activities travel as JSON text in the query. Equal texts show that the refusal lost
  // nothing of the choice, and the length of 2 stands for Cycling and Yoga.
  expect(joins[1]?.query.activities).toBe(joins[0]?.query.activities);
  expect(JSON.parse(joins[1]?.query.activities ?? '')).toHaveLength(2);
});

test('a challenge that was left on one tab is gone from another, which offers no retry', async ({ app, page }) => {
  await app.open('training');
  // The challenge stays open in this tab while it is left from the Challenges tab, so that this
  // page has to find out by itself.
  await press(page, /^Across Europe, /);
  await expect(tab(page, 'Leaderboard')).toBeVisible();

  await tab(page, 'Challenges').click();
  await press(page, 'OK', /^Across Europe, /, 'More actions', 'Leave challenge');
  // Matches "leave" only as the end of the path, with or without a query. The request is held so
  // that the progress bar stays long enough to be seen.
  const release = await holdBack(page, /\/leave(\?|$)/);
  await app.answerAlert('Leave challenge', 'Yes');
  await expect(page.getByRole('progressbar', { name: 'Saving...' })).toBeVisible();
  release();
  await expect(button(page, /^Across Europe, /)).toHaveCount(0);

  await tab(page, 'My training').click();
  await expect(page.getByText('This is no longer available')).toBeVisible();
  // Going away and coming back looks at the page a second time, which must neither raise an alert
  // nor offer a retry.
  await tab(page, 'Social').click();
  await tab(page, 'My training').click();
  await expect(page.getByText('This is no longer available')).toBeVisible();
  await expect(page.getByRole('alertdialog').or(button(page, 'Retry'))).toHaveCount(0);
});

// Makes one test for each pair of entry and name. The entry is part of the title because
// Playwright refuses two tests of the same title in a file.
for (const [entry, name] of [
  ['challenge-joined', 'A little every day'],
  ['challenge-company', 'Across Europe'],
] as const) {
  test(`the bar of "${entry}" shows the name only where the large one is out of sight`, async ({ app, page }) => {
    // So low that the name can scroll away.
    await page.setViewportSize({ width: 390, height: 600 });
    await app.open(entry);
    // A screen reader always hears both.
    const headings = page.getByRole('heading', { name, exact: true });
    const cover = headings.first().locator('~ div');
    // Tells whether the bar shows its name by the element that follows the heading: at opacity 1
    // it covers the name, at 0 the name can be seen. The heading itself passes toBeVisible either
    // way, as Playwright doesn't check whether something lies over it.
    const expectCover = async (opacity: '0' | '1') => {
      await expect(headings.first()).toBeVisible();
      await expect(cover).toHaveCSS('opacity', opacity);
    };
    await expect(headings).toHaveCount(2);
    await expectCover('1');
    await tab(page, 'Comments').click();
    await expectCover('0');
    await tab(page, 'Challenge').first().click();
    await expectCover('1');

    await page.mouse.move(200, 300);
    await expect(async () => {
      await page.mouse.wheel(0, 600);
      await expect(cover).toHaveCSS('opacity', '0', { timeout: 1000 });
    }).toPass();
    // The scroll position must outlast a change of tabs: the large name is still scrolled away on
    // return, so the bar goes on showing its own.
    await tab(page, 'Comments').click();
    await tab(page, 'Challenge').first().click();
    await expectCover('0');
    // The click on the tab took the pointer along, so it goes back over the content before the
    // wheel turns. Scrolling stops at the top, however large the distance.
    await page.mouse.move(200, 300);
    await page.mouse.wheel(0, -5000);
    await expectCover('1');
  });
}

test('that a position was not found is told on the map only', async ({ app, page, context }) => {
  await context.grantPermissions(['geolocation']);
  await app.open('challenge-map');
  // Replaces the browser's lookup with one that fails only when the "give-up" event is sent, so
  // that the failure can come after the map was left. The promise is kept and not awaited here, as
  // it can't resolve before that event.
  const failed = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        navigator.geolocation.getCurrentPosition = (_found, fail) => {
          document.addEventListener('give-up', () => resolve(fail?.({ code: 2 } as GeolocationPositionError)));
        };
      }),
  );
  await press(page, 'Show my position');
  await tab(page, 'Social').click();
  await page.evaluate(() => document.dispatchEvent(new Event('give-up')));
  await failed;
  // A count of zero would hold at once, so an alert first gets the time to appear.
  await page.waitForTimeout(300);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('the journey map moves by keyboard and by its list of stops', async ({ app, page }) => {
  await app.open('challenge-map');
  const map = page.getByRole('application');
  const stop = map.getByTitle('Stockholm');
  // boundingBox gives null for an element that isn't visible. The fallback keeps the comparisons
  // below working with numbers.
  const placeOf = async () => (await stop.boundingBox()) ?? { x: 0, y: 0 };
  const home = await placeOf();
  const [end, cards] = [map.getByTitle('Barcelona'), page.getByRole('heading', { name: 'Our journey' })];
  // The last stop must be clear of the cards: with their heading at 500 pixels, Barcelona has to
  // lie above 450.
  expect((await end.boundingBox())?.y).toBeLessThan(((await cards.boundingBox())?.y ?? 0) - 50);
  await map.press('ArrowRight');
  // Moving the view to the right shifts the stops to the left, so x has to shrink, by more than 50
  // pixels.
  await expect.poll(async () => (await placeOf()).x).toBeLessThan(home.x - 50);
  await map.press('+');
  await press(page, 'Copenhagen');
  // Choosing Copenhagen must undo both the shift and the zoom, since the whole box is compared,
  // size included.
  await expect.poll(placeOf).toEqual(home);
  await press(page, 'Barcelona');
  await expect(page.getByRole('heading', { name: 'Barcelona' })).toBeVisible();
  // Barcelona lies south of Stockholm, so centring on it pushes Stockholm up, to a smaller y.
  await expect.poll(async () => (await placeOf()).y).toBeLessThan(home.y);
});

test('a goal that is marked as achieved counts at once, also in the toplist that was looked at before', async ({
  app,
  page,
}) => {
  await app.open('challenge-goal');
  // Loads the toplist before the goal is reached, so that an old copy would show up at the second
  // look.
  await tab(page, 'Participants').click();
  await expect(button(page, /Alex Berg/)).toContainText('Not achieved');
  await tab(page, 'Challenge').first().click();
  await press(page, 'Mark as completed');
  await expect(page.getByRole('status')).toContainText('Goal achieved');
  // The comparison heeds upper and lower case, so "Not achieved" doesn't pass for "Achieved".
  await expect(page.frameLocator('iframe').getByRole('link', { name: /Alex Berg/ })).toContainText('Achieved');
  await tab(page, 'Participants').click();
  await expect(button(page, /Alex Berg/)).not.toContainText('Not achieved');
});

test('a challenge keeps its web page at a return without a connection', async ({ app, page, context }) => {
  await app.open('challenge-joined');
  const figures = page.locator('iframe');
  await expect(figures.contentFrame().getByRole('heading')).toBeVisible();
  // Marks this very element. An iframe that was made anew would lack the attribute, so the last
  // check tells a kept page from a reloaded one.
  await figures.evaluate((frame) => frame.setAttribute('data-first', ''));
  await context.setOffline(true);
  // Listens before the return, as an event that has already passed isn't caught. The failed
  // request proves that the app did try to load something.
  const failure = page.waitForEvent('requestfailed');
  await app.comeBack();
  await failure;
  await tab(page, 'Participants').click();
  await tab(page, 'Challenge').first().click();
  await expect(page.locator('iframe[data-first]')).toBeVisible();
});

test("a program's challenge gets its web page anew at a return", async ({ app, page, sandbox }) => {
  const program = { id: 809, product: 'Every day', status: 'active', challenge: { id: demoChallengeIds.daily } };
  // Has to stand before the app opens, and for several requests, because the program may be loaded
  // again at the return.
  await sandbox.rule({ path: 'coachproduct/809$', times: 9, body: { result: program } });
  await app.open('program-challenge');
  const figures = page.locator('iframe');
  await expect(figures.contentFrame().getByRole('heading')).toBeVisible();
  await figures.evaluate((frame) => frame.setAttribute('data-first', ''));
  await app.comeBack();
  // The reverse of the test before: only an iframe without the mark will do, so the old one must
  // have been replaced.
  await expect(page.locator('iframe:not([data-first])')).toBeVisible();
});

test("a company challenge's program that is gone isn't offered again", async ({ app, page, sandbox }) => {
  await sandbox.rule({ path: 'coachproduct', status: 404, times: 9, body: { status: 'error', error: { code: 14 } } });
  await app.open('challenge-company');
  await expect(page.getByText('This is no longer available')).toBeVisible();
  await expect(button(page, 'Retry')).toHaveCount(0);
});

test('other activities that count change the figures and the toplist at once', async ({ app, page }) => {
  await app.open('challenge-joined');
  const figures = page.frameLocator('iframe');
  // Waits for a figure such as "120 min", because innerText would otherwise take whatever the
  // heading holds at that moment.
  await expect(figures.getByRole('heading')).toHaveText(/^\d+ min$/);
  const before = await figures.getByRole('heading').innerText();
  await press(page, 'More actions', 'Customize activities');
  await checkbox(page, /^Running/).click();
  await press(page, 'Save');
  await expect(figures.getByRole('heading')).not.toHaveText(before);
  const after = await figures.getByRole('heading').innerText();

  await tab(page, 'Participants').click();
  await expect(button(page, /Alex Berg/)).toContainText(after);
  // Clicking Running again restores the first choice, so the toplist must return to the first
  // figure, this time without a look at the web page in between.
  await press(page, 'More actions', 'Customize activities');
  await checkbox(page, /^Running/).click();
  await press(page, 'Save');
  await expect(button(page, /Alex Berg/)).toContainText(before);
});

test("a challenge whose program can't be loaded says so in its place, and not at every return", async ({
  app,
  page,
  sandbox,
}) => {
  // A failure of the server leaves a Retry, unlike the 404 two tests earlier, which is told as
  // gone for good.
  await sandbox.rule({ path: 'me/coachproduct/\\d+$', status: 500, times: 20 });
  await app.open('challenge-company');
  await expect(button(page, 'Retry')).toBeVisible();
  const loads = async () => (await sandbox.requests('me/coachproduct/\\d+$')).length;
  const before = await loads();
  await tab(page, 'Leaderboard').click();
  // Exact, as a match by part of the name would also take a tab called "Challenges".
  await page.getByRole('tab', { name: 'Challenge', exact: true }).click();
  await tab(page, 'Leaderboard').click();
  // Proves that the return did load again. Without it, the missing alert would say nothing.
  await expect.poll(loads).toBeGreaterThan(before);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a friend who is ticked while an invitation is on its way is still to be invited', async ({ app, page }) => {
  await app.open('challenge-invite');
  const friends = page.getByRole('checkbox');
  await friends.nth(0).click();
  const release = await holdBack(page, /\/invite/);
  await press(page, /^Invite/);
  await friends.nth(1).click();
  release();
  // Only the friend who was in the request loses the tick. Clearing the whole choice on success
  // would drop the second one unseen.
  await expect(friends.nth(0)).not.toBeChecked();
  await expect(friends.nth(1)).toBeChecked();
});

test('a company challenge that was left on another phone is gone at the next look', async ({ app, page, sandbox }) => {
  await app.open('challenge-company');
  await expect(tab(page, 'Leaderboard')).toBeVisible();
  const noAccess = { status: 'error', error: { code: 31 } };
  // Set after the first load, so that the challenge has been on show before access is refused at
  // the return.
  await sandbox.rule({ path: 'v6/challenge/\\d+$', status: 403, times: 9, body: noAccess });
  await app.comeBack();
  await expect(page.getByText('This is no longer available')).toBeVisible();
  await expect(page.getByRole('alertdialog').or(button(page, 'Retry'))).toHaveCount(0);
});
