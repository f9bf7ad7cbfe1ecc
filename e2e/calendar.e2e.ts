/*
 * Runs the training overview in a browser on a fixed clock, where today is Wednesday 20 May 2026
 * unless a test moves it. The clock is installed before each test opens the app, since the dates
 * in tabs, cards and requests are written out in full. The tests choose days, use the cards' menus
 * and leave and return, while sandbox rules or routes delay, change or fail the answers. What
 * counts is that the right day and cards are shown, that a missing answer does not pass for an
 * empty day, and that the layout stays put while lists load.
 */
import { readFile } from 'node:fs/promises';
import { expect, type Locator, type Page } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack, reword } from './support/page';

/** The last of that name: what is planned also stands among the upcoming activities. */
const card = (page: Page, title: string) => button(page, new RegExp(`^${title},`)).last();
const expectSelected = (locator: Locator) => expect(locator).toHaveAttribute('aria-selected', 'true');

/**
 * A right click opens the card's menu. The row is looked for inside the dialog, so that a button
 * of the same name elsewhere on the page is not pressed.
 */
async function chooseFromMenu(page: Page, title: string, row: string | RegExp) {
  await card(page, title).click({ button: 'right' });
  await press(page.getByRole('dialog'), row);
}

/**
 * Moves by x and y pixels from the middle of the element. With a box at x 100 that is 40 wide, a
 * drag of 200 ends at 100 + 20 + 200 = 320.
 */
async function drag(page: Page, from: Locator, x: number, y: number) {
  await from.hover();
  // Measured after the hover, because hovering may scroll the element into view and so change its
  // place.
  const box = await from.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  await page.mouse.down();
  // Several steps, since a gesture is recognised from a series of moves and a single jump might
  // not count as one.
  await page.mouse.move(box.x + box.width / 2 + x, box.y + box.height / 2 + y, { steps: 8 });
  await page.mouse.up();
}

test.beforeEach(({ app }) => app.installClock());

test('picking days shows their cards, and the dots follow what the menu removes', async ({ app, page, sandbox }) => {
  await app.open('training');
  await expect(card(page, 'Morning run')).toBeVisible();

  const tuesday = tab(page, 'Tuesday 19 May');
  await tuesday.click();
  await expect(card(page, 'Morning run')).toBeHidden();
  // The dot under a day is also part of the tab's accessible name, which is how these tests read
  // it.
  await expect(tuesday).toHaveAccessibleName(/training done/);

  // Fails one deletion. The card must survive that, as the same menu is opened on it again and the
  // second deletion succeeds.
  await sandbox.rule({ method: 'DELETE', path: '.*', status: 500 });
  await chooseFromMenu(page, 'Leg day', 'Delete workout');
  await app.answerAlert(/delete|remove/i);
  await chooseFromMenu(page, 'Leg day', 'Delete workout');
  await expect(card(page, 'Leg day')).toBeHidden();
  // The only workout of the day is gone, so its dot has to go without the counts being loaded by a
  // restart.
  await expect(tuesday).not.toHaveAccessibleName(/training done/);

  await tab(page, 'Friday 22 May').click();
  // Once on the day itself and once among the upcoming activities. Skipping it in one place must
  // remove it from both.
  await expect(button(page, /^A walk without your phone/)).toHaveCount(2);
  await chooseFromMenu(page, 'A walk without your phone', /skip/i);
  await expect(button(page, /^A walk without your phone/)).toHaveCount(0);

  await press(page, 'Show today');
  await expect(card(page, 'Morning run')).toBeVisible();
});

test('the days are in sight on the first screen, below all that may stand over them', async ({ app, page }) => {
  await app.open('training');
  const cards = [/^Six weeks of sweat/, /^Across Europe,/, /^Strong in eight weeks,/, /^Evening stretch,/];
  for (const name of cards) await expect(button(page, name).first()).toBeVisible();
  // A ratio of 1 asks for the whole tab to be on the screen without scrolling, with all four cards
  // above already loaded.
  await expect(tab(page, 'Wednesday 20 May')).toBeInViewport({ ratio: 1 });
});

test('after a sign-in the activity log shows where it stays, below the programs', async ({ app, page, sandbox }) => {
  // Holds the programs back for a second, so there is time in which the log could appear too early
  // and be pushed down afterwards.
  await sandbox.rule({ path: 'inventory/product', delayMs: 1000 });
  await app.open('training');
  await expect(page.getByRole('heading', { name: 'Activity log' })).toBeVisible();
  // Deliberately a look at this very moment: isVisible does not wait, whereas an expectation on
  // the locator would, and would hide that the section came later.
  expect(await page.getByRole('heading', { name: 'Connected to' }).isVisible()).toBe(true);
});

test('behind a popup that opens with the app, the day does not pass for empty', async ({ app, page }) => {
  await app.open('info-lightbox');
  // Asks whether the card exists and not whether it is visible, since the popup lies over it.
  await expect(page.getByText('Morning run')).not.toHaveCount(0);
});

test('after a restart nothing moves when the challenges come', async ({ app, page }) => {
  const placeOf = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.y;
  const challenge = button(page, /^Across Europe,/);
  await app.open('training-white-label');
  await expect(challenge).toBeVisible();
  // The restart can keep room for the challenge only if the count has been saved, so the reload
  // must not come before that.
  await page.waitForFunction(() => localStorage.getItem('root/home')?.includes('"challengeCount":1'));

  // Meets /challenge and /challenge?x=1 but not /campaignchallenge, as the slash has to stand
  // right before the word.
  const release = await holdBack(page, /\/challenge(\?|$)/);
  await page.reload();
  await tab(page, 'My training').click();
  await expect(page.getByText('Loading challenges...')).toBeVisible();
  const before = await placeOf('Activity log');
  release();
  await expect(challenge).toBeVisible();
  // The heading below must have the same height on the page with the loading text as with the
  // finished card.
  expect(await placeOf('Activity log')).toBe(before);
});

test("after a restart nothing moves when a campaign's title takes two lines", async ({ app, page }) => {
  const placeOf = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.y;
  const campaign = button(page, /^Six weeks of sweat for everyone/);
  const address = /campaignchallenge/;
  await app.open('training');
  await expect(button(page, /^Six weeks of sweat/)).toBeVisible();
  await page.waitForFunction(() => localStorage.getItem('root/home')?.includes('"hasCampaign":true'));

  // The replaced piece runs from the end of the title into the tagline. The title grows to two
  // lines while the tagline shrinks, so the text differs from what the first visit has shown.
  await reword(page, address, 'sweat","tagline":"Train, collect points and win', 'sweat for everyone","tagline":"Win');
  const { promise, resolve: release } = Promise.withResolvers<void>();
  // The route registered last is asked first. It waits for the release and then falls back to the
  // earlier handlers, so the changed answer is also a late one.
  await page.route(address, (route) => promise.then(() => route.fallback()));
  await page.reload();
  await expect(button(page, /^Across Europe,/)).toBeVisible();
  const before = await placeOf('Connected to');
  // Confirms that the height was measured before the campaign arrived. Otherwise the two
  // measurements would compare the same state.
  await expect(campaign).toHaveCount(0);
  release();
  await expect(campaign).toBeVisible();
  expect(await placeOf('Connected to')).toBe(before);
});

test('programs and challenges that could not be loaded can be asked for again', async ({ app, page, sandbox }) => {
  // One failure for each list, so the next request for it succeeds.
  for (const path of ['/challenge$', 'inventory/product']) await sandbox.rule({ path, status: 500 });
  await app.open('training-white-label');
  await expect(button(page, 'Retry')).toHaveCount(2);
  // Each list has its own button. The first press brings the programs, the second the challenges.
  await press(page, 'Retry');
  await expect(button(page, /^Strong in eight weeks/)).toBeVisible();
  await press(page, 'Retry');
  await expect(button(page, /^Across Europe,/)).toBeVisible();
  await expect(button(page, 'Retry')).toHaveCount(0);
});

for (const list of ['training-fendra', 'training-white-label']) {
  test(`${list} does not claim that nobody coaches the member while it loads`, async ({ app, page }) => {
    // Up to nine requests are held, because both the programs and several diary lists match the
    // pattern.
    const release = await holdBack(page, /inventory\/product|diarynotation/, 9);
    // Not awaited yet: opening may depend on the answers that are held, and the page has to be
    // looked at while they are still missing.
    const opened = app.open(list);
    await expect(page.getByRole('progressbar').first()).toBeVisible();
    await expect(page.getByText(/^You (do not )?have (no coaching|a Coach)/)).toHaveCount(0);
    release();
    await opened;
    await expect(button(page, /^Strong in eight weeks/)).toBeVisible();
  });
}

test('a day that cannot be loaded does not pass for an empty one', async ({ app, page }) => {
  const tuesday = /diarynotation.*2026-05-19/;
  await app.open('training');
  await expect(card(page, 'Morning run')).toBeVisible();
  // Aborting acts like a lost connection, and just for Tuesday, as the date is part of the
  // address. Today has been loaded before, so the failure belongs to the chosen day alone.
  await page.route(tuesday, (route) => route.abort());
  await tab(page, 'Tuesday 19 May').click();
  await expect(page.getByText('Could not load')).toBeVisible();
  await expect(page.getByText('Nothing logged or planned on this day.')).toBeHidden();

  // Lifted before Retry, which would otherwise fail in the same way.
  await page.unroute(tuesday);
  await press(page, 'Retry');
  await expect(card(page, 'Leg day')).toBeVisible();
  await expect(page.getByText('Could not load')).toBeHidden();
});

test('the sheet adds to the chosen day, but to today from another tab', async ({ app, page }) => {
  const sheet = page.getByRole('dialog');
  await app.open('training');
  await expect(card(page, 'Morning run')).toBeVisible();
  await tab(page, 'Monday 18 May').click();
  await press(page, 'Add to diary');
  await expect(sheet).toContainText('Monday 18 May');
  // The drag begins on a button of the sheet. It must close the sheet and not count as a press on
  // Weight.
  await drag(page, button(sheet, 'Weight'), 0, 150);
  await expect(sheet).toBeHidden();

  await tab(page, 'Statistics').click();
  await press(page, 'Add to diary');
  // Monday was chosen on the overview, but that choice does not carry over to a sheet opened from
  // Statistics.
  await expect(sheet).toContainText('Wednesday 20 May');
  await press(page, 'Cancel');

  // Any press on a bottom tab leads back to the overview, on today.
  for (let round = 0; round < 2; round += 1) {
    await tab(page, 'Statistics').click();
    await expectSelected(tab(page, 'Statistics'));
    await tab(page, 'Challenges').click();
    await expectSelected(tab(page, 'Challenges'));
    await tab(page, 'My training').click();
    await expectSelected(tab(page, 'Overview'));
  }
  await expectSelected(tab(page, 'Wednesday 20 May'));
});

test('a day chosen while the counts load stays chosen, until a new day starts with today', async ({
  app,
  page,
  sandbox,
}) => {
  // Two seconds in which the member can choose a day before the counts arrive. Their arrival must
  // not put the selection back on today.
  await sandbox.rule({ path: 'diary/days', delayMs: 2000 });
  await app.open('training');
  const monday = tab(page, 'Monday 18 May');
  await monday.click();
  await expect(monday).toHaveAccessibleName(/training done/);
  await expectSelected(monday);
  const sheet = page.getByRole('dialog');
  await press(page, 'Add to diary');
  await expect(sheet).toContainText('Monday 18 May');
  await press(page, 'Cancel');

  // Moves the clock from Wednesday to Thursday. The choice of Monday ends with the day, so the
  // sheet now offers the new today.
  await page.clock.fastForward('24:00:00');
  await press(page, 'Add to diary');
  await expect(sheet).toContainText('Thursday 21 May');
});

test('a restart without a connection shows the saved day', async ({ app, page, sandbox }) => {
  await app.open('training');
  await expect(card(page, 'Morning run')).toBeVisible();
  // Waits until the day with its evening entry has been written to storage, as the restart has
  // nothing else to show.
  await page.waitForFunction(() =>
    Object.values(localStorage).some((saved) => /calendarNotations.*Evening/.test(saved)),
  );
  // Every request is answered a minute late, which for this test is the same as not at all. The
  // number of times is high enough to cover all that the start asks for.
  await sandbox.rule({ path: '.*', delayMs: 60_000, times: 1000 });
  await app.start();
  await expect(card(page, 'Morning run')).toBeVisible();
});

test('Marvo switches to the month, loads the one swiped to, and returns to today', async ({ app, page, sandbox }) => {
  await app.open('training-marvo');
  await expect(card(page, 'Morning run')).toBeVisible();
  await press(page, 'Show calendar');
  await tab(page, 'Sunday 17 May').click();
  await expect(card(page, 'Yoga')).toHaveAccessibleName(/Missed/);

  // Dragging to the right brings the earlier month, April in place of May.
  await drag(page, tab(page, 'Tuesday 12 May'), 200, 0);
  await expect(page.getByRole('heading', { name: /^April/ })).toBeVisible();
  // The latest request must cover April and a month on either side, from 1 March to 31 May, so a
  // further swipe finds its days loaded.
  await expect
    .poll(async () => (await sandbox.requests('diary/days')).at(-1)?.query)
    .toMatchObject({ start_date: '2026-03-01', end_date: '2026-05-31' });
  await tab(page, 'Tuesday 14 April').click();
  await expectSelected(tab(page, 'Tuesday 14 April'));

  await press(page, 'Show today');
  await expectSelected(tab(page, 'Wednesday 20 May'));
  await tab(page, 'Friday 1 May').click();
  await press(page, 'Show week');
  // The first of May was chosen in the month, yet the week opens on today and not on the week of
  // that day.
  await expectSelected(tab(page, 'Wednesday 20 May'));
  await expect(tab(page, 'Monday 18 May')).toBeInViewport();
  await expect(card(page, 'Morning run')).toBeVisible();

  await app.stayAway(7);
  await expect
    .poll(async () => (await sandbox.requests('diary/days')).at(-1)?.query)
    .toMatchObject({ start_date: '2025-07-28' });
});

test("Fendra's calendar is that of the member's next look", async ({ app, page, sandbox }) => {
  await app.open('training-fendra-calendar');
  await expect(card(page, 'Morning run')).toBeVisible();
  const deletedElsewhere = { body: { status: 'ok', result: { diarynotations: [], total: 0 } } };
  // The empty list is put in place while the member is away, as if the run had been deleted on
  // another device. The return has to replace the saved cards.
  await app.comeBack(() => sandbox.rule({ path: 'v7/diarynotation', times: 9, ...deletedElsewhere }));
  await expect(card(page, 'Morning run')).toBeHidden();
});

test('Fendra loads its lists once, and again after a pull or a delete', async ({ app, page, sandbox }) => {
  // Counts just the diary requests with a limit of 3, which tells these lists from other requests
  // to the same address. The template turns the value into text, whether it is a number or a
  // string.
  const loads = async () =>
    (await sandbox.requests('GET .*v7/diarynotation$')).filter(({ query }) => `${query.limit}` === '3').length;
  await app.open('training-fendra');
  await expect(card(page, 'Morning run')).toBeVisible();
  const atFirst = await loads();
  await button(page, 'Refresh').press('Enter');
  // Compared with the count from before, so it does not matter how many requests the first load
  // took.
  await expect.poll(loads).toBe(atFirst + 1);

  await chooseFromMenu(page, 'Morning run', 'Delete');
  await expect(card(page, 'Steps')).toBeVisible();
  await expect(card(page, 'Morning run')).toBeHidden();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test("Fendra's overview waits for all of its first lists, also when its code comes after one of them", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('kit-buttons', { edition: 'fendra' });
  await app.start('fendra');
  await page.waitForLoadState('networkidle');
  // Holds the code of the overview itself, so the lists can be asked for and answered before there
  // is anything to draw them.
  const sendCode = await holdBack(page, /FendraOverview-/);
  await sandbox.rule({ path: 'inventory/product', delayMs: 3000 });
  const plans = page.waitForResponse(/v7\/diarynotation/);
  await tab(page, 'My training').click();
  await plans;
  // Released once a diary list is there, while the programs are still delayed by three seconds.
  // The code therefore starts with one list present and one missing.
  sendCode();
  await expect(button(page, 'Refresh')).toBeVisible();
  // Must hold before the next line does: first nothing, although some lists have arrived, and then
  // the section once the last has come.
  await expect(page.getByText('Upcoming activities')).toBeHidden();
  await expect(page.getByText('Upcoming activities')).toBeVisible();
});

test('a Fendra booking opens itself, not the one with the same id at another centre', async ({ app, page }) => {
  await app.open('training-fendra-bookings');
  await press(page, /Jonas Berg, Fendra Old Town/);
  await expect(page.getByText('Personal training with Jonas Berg')).toBeVisible();
  // Goes back and opens the other booking. Both names include their centre, which the app must
  // take into account along with the id.
  await press(page, 'Back', /^Indoor cycling.*Fendra Harbour/);
  await expect(page.getByText('Class 1p40')).toBeVisible();
});

test('earned achievements show in one card, until its button or a tap beside it', async ({ app, page }) => {
  const popup = page.getByRole('dialog');
  await app.open('earned-achievements');
  await press(page, 'Earn two');
  // Given a list, this checks number and order as well, so both achievements have to stand in the
  // same popup.
  await expect(popup.getByRole('heading')).toHaveText(['First steps', 'Early bird']);
  // A tap on the card itself must leave it open. If it did not, the button on the next line could
  // not be pressed.
  await popup.getByText('Early bird').click();
  await popup.getByRole('button').click();
  await expect(popup).toBeHidden();

  await press(page, 'Earn two');
  // The dialog reaches beyond the card, so a point ten pixels from its corner lies beside the
  // card.
  await popup.click({ position: { x: 10, y: 10 } });
  await expect(popup).toBeHidden();
});

test.describe('in Los Angeles, in pounds and miles', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('the evening is still Wednesday, on the cards and in the calendar file', async ({ app, page }) => {
    // Three at night on 21 May in UTC is eight in the evening of 20 May in Los Angeles. A day
    // taken from UTC would select Thursday.
    await page.clock.setSystemTime(new Date('2026-05-21T03:00:00Z'));
    await app.open('training-imperial');
    await expectSelected(tab(page, 'Wednesday 20 May'));
    await expect(card(page, 'Morning run')).toContainText('4 mi');
    await expect(button(page, /^Evening stretch.*today/i)).toBeVisible();
    await expect(card(page, 'Evening stretch')).toHaveAccessibleName(/Planned/);

    // Waiting begins before the menu is used, since the download may start as soon as the row is
    // pressed.
    const download = page.waitForEvent('download');
    await chooseFromMenu(page, 'Evening stretch', /calendar/);
    expect((await download).suggestedFilename()).toBe('Evening stretch.ics');
    const file = await readFile(await (await download).path(), 'utf8');
    // The times are in UTC: 19:00 is noon in Los Angeles, and the entry lasts an hour. Lines end
    // in CR and LF, as the iCalendar format requires.
    expect(file).toContain('DTSTART:20260520T190000Z\r\nDTEND:20260520T200000Z\r\nSUMMARY:Evening stretch\r\n');
    expect(file).toContain('DESCRIPTION:Ten calm minutes');

    await tab(page, 'Tuesday 19 May').click();
    await expect(card(page, 'Weight')).toContainText(/150\.8 .*lb/);
  });
});

test('a day with thousands of entries draws those that are near, and the others as the member comes to them', async ({
  app,
  page,
  sandbox,
}) => {
  const date = '2026-05-20';
  const diarynotations = Array.from({ length: 2000 }, (_, id) => ({
    type: 'workout',
    data: {
      id: id + 1,
      date,
      type: 'cardio',
      activity: `Run ${id + 1}`,
      icon_id: 4,
      duration: 60,
      duration_unit: 'minutes',
    },
  }));
  // Answers each diary request with the same 2000 entries, whatever day it asks for.
  await sandbox.rule({
    path: 'v7/diarynotation',
    times: 100,
    body: { status: 'ok', result: { diarynotations, total: 2000 } },
  });
  await app.open('training');
  const runs = page.getByRole('button', { name: /^Run / });
  // Attached means drawn, not in sight. The comma ends the number, so Run 300 is not taken for Run
  // 30.
  await expect(button(page, /^Run 30,/)).toBeAttached();
  expect(await runs.count()).toBeLessThan(100);
  await button(page, /^Run 30,/).scrollIntoViewIfNeeded();
  await expect(button(page, /^Run 60,/)).toBeAttached();
  // Scrolling to entry 30 has drawn the next ones, but the number of cards stays far below 2000.
  expect(await runs.count()).toBeLessThan(200);
});

test('a workout that was just logged is in view', async ({ app, page }) => {
  await app.open('training');
  await press(page, 'Add to diary');
  await press(page.getByRole('dialog'), 'Log workout');
  await press(page, /^Walking \(/, 'Save workout');
  // The new card has to be brought into view by the app, as the test does not scroll. A tenth of
  // it may be cut off.
  await expect(card(page, 'Walking')).toBeInViewport({ ratio: 0.9 });
});

test('upcoming activities that could not be loaded come at the next look', async ({ app, page }) => {
  const upcoming = page.getByRole('heading', { name: 'Upcoming activities' });
  const request = /selection=planned.*limit=10/;
  let failures = 0;
  await page.route(request, (route) => {
    failures += 1;
    return route.abort();
  });
  await app.open('training');
  // Proves that the list was asked for and failed. Without this, the missing heading could just
  // mean that the request had not been sent yet.
  await expect.poll(() => failures).toBeGreaterThan(0);
  await expect(card(page, 'Morning run')).toBeVisible();
  await expect(upcoming).toHaveCount(0);
  // Taken away before the return, so that the next look can succeed.
  await page.unroute(request);
  await app.comeBack();
  await expect(upcoming).toBeVisible();
});

test('what an open overview could not load comes once the connection is back', async ({ app, page, context }) => {
  const lists = [/v3\/campaignchallenge/, /v7\/inventory\/product/, /diary\/days/];
  // One counter for each list, in the same order, so it is certain that all three have failed
  // before the connection returns.
  const failures = lists.map(() => 0);
  await app.open('training');
  await expect(card(page, 'Morning run')).toBeVisible();
  for (const [index, list] of lists.entries()) {
    await page.route(list, (route) => {
      failures[index] = Number(failures[index]) + 1;
      return route.abort();
    });
  }
  // A longer absence makes the open overview ask for its lists again, which now meet the failing
  // routes.
  await app.stayAway(1);
  // The counts of the days are tried four times by themselves.
  await expect.poll(() => failures.map((count, index) => count >= (index === 2 ? 4 : 1))).toEqual([true, true, true]);
  await page.unrouteAll();
  // Listening starts before the connection changes, since the answers may follow at once.
  const answers = Promise.all(lists.map((list) => page.waitForResponse(list, { timeout: 10_000 })));
  // Going offline and back makes the browser announce a restored connection. The lists must be
  // loaded on that alone, as nothing on the page is pressed.
  await context.setOffline(true);
  await context.setOffline(false);
  await answers;
});
