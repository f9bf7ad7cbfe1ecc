/*
 * Drives the social part of the app through a browser: feeds, cards, comments, boosts, follow
 * requests and profiles. A test opens an entry, acts through the helpers at the top and checks the
 * page, often along with the requests that the sandbox recorded. Rules added to the sandbox make
 * chosen requests fail, wait or give a made-up answer, and `holdBack` keeps requests under way
 * until the test lets them go. Rules and waits have to be in place before the action that causes
 * the request, or the answer could come first.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { switchTo } from './support/signIn';

/**
 * Quotes, an ampersand, a percent sign and a letter outside ASCII have to come through form
 * encoding unchanged.
 */
const TEXT = '50% "ok" & ö';

const card = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });
const removeLink = (page: Page) => button(page, 'Remove');

/**
 * The input has to be open already, since this doesn't open it.
 */
async function write(page: Page, text: string) {
  await field(page, 'Comment').fill(text);
  await press(page, 'Send');
}

/** Scrolls the list that holds the cards by most of a screen, and gives the cards that are mounted then. */
const scrollOn = (page: Page) =>
  page.evaluate(async () => {
    // The list is found as the nearest ancestor of a card that scrolls. With no card mounted there
    // is nothing to start from, and nothing is scrolled.
    let list = document.querySelector('article')?.parentElement;
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    // Nine tenths leave an overlap: a list 800 pixels high moves by 720, so a card at its edge
    // isn't skipped.
    list?.scrollBy(0, list.clientHeight * 0.9);
    // A list that mounts cards as it scrolls needs a frame before they can be read.
    await new Promise(requestAnimationFrame);
    return [...document.querySelectorAll('article')].map((article) => article.textContent ?? '');
  });

/**
 * The title goes into a regular expression as it stands, so it mustn't hold special characters.
 * With the hours at 0, '30' minutes show as '30 min' on the card.
 */
async function logRun(page: Page, title: string, minutes: string) {
  const popup = page.getByRole('dialog');
  await press(page, 'Add to diary');
  await press(popup, 'Log workout');
  await field(page, 'Search').fill('trail running');
  await button(page, /^Trail running \(/).click();
  await field(page, /^Name your workout/).fill(title);
  await press(page, /^Time/);
  await field(popup, 'Hours').fill('0');
  await field(popup, 'Minutes').fill(minutes);
  await press(popup, 'Done');
  await press(page, 'Save workout');
  await expect(button(page, new RegExp(`^${title},`))).toBeVisible();
}

test("a member finds and follows another, and boosts and comments that one's workout", async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  await app.open('training-empty');
  // Samir's workout is logged before he is followed, so that the feed has something to boost.
  await switchTo(app, page, 'samir@example.com');
  await logRun(page, 'Harbour loop', '30');
  await app.open('social-empty');
  await tab(page, 'Friends').click();
  await field(page, 'Find and add friends').pressSequentially('sami');
  await press(page, 'Samir Rahimi', 'Follow');
  await expect(button(page, 'Following')).toBeVisible();
  await press(page, 'Back', 'Clear search');
  await expect(button(page, 'Samir Rahimi')).toBeVisible();

  // A press on a bottom tab brings the first top tab back.
  await tab(page, 'Social').click();
  await button(page, 'Refresh').press('Enter');
  const workout = card(page, 'Harbour loop');
  await expect(workout).toContainText('30 min');
  await workout.getByRole('switch', { name: 'Boost' }).click();
  await press(workout, 'Boosts: 1');
  await expect(button(page, 'Kim Dahl')).toBeVisible();
  await press(page, 'Back');

  await press(workout, 'Comment');
  await write(page, TEXT);
  await expect(button(page, `Kim Dahl: ${TEXT}`)).toBeVisible();
  await press(page, 'Write an encouraging comment...');
  await expect(field(page, 'Comment')).toHaveValue('');
  // Though it is off without a text, a tap on it closes the input.
  await expect(button(page, 'Send')).toBeDisabled();
  // Without `force`, the click would wait for the button to be enabled until the test ran out of
  // time.
  await button(page, 'Send').click({ force: true });
  await expect(field(page, 'Comment')).toBeHidden();
  await removeLink(page).click();
  await app.answerAlert('delete this comment', 'Yes');
  await expect(page.getByText('No comments yet')).toBeVisible();
  await press(page, 'Back');
  await expect(workout).not.toContainText(TEXT);

  const sent = await sandbox.requests('(POST|DELETE) /api/v3/streamitem');
  // The boost, the comment and its removal, in this order; the removal carries no form. A request
  // sent twice would lengthen the list.
  expect(sent.map(({ form }) => form)).toEqual([{ pepp: 'true' }, { comment: TEXT }, {}]);
});

test("a friend's workout opens from its card and from its comments", async ({ app, page, sandbox }) => {
  await app.open('social');
  const opener = button(page, /Intensity/).first();
  const workout = page
    .getByRole('article')
    .filter({ has: button(page, /Intensity/) })
    .first();
  // The label starts with the title and a comma: one that began 'Harbour loop, ' would give
  // 'Harbour loop'.
  const title = (await opener.getAttribute('aria-label'))?.split(',')[0] ?? '';
  const titleInDetail = page.getByRole('heading', { name: title });
  await opener.click();
  await expect(titleInDetail).toBeVisible();
  await expect(button(page, 'More actions')).toHaveCount(0);
  await press(page, 'Comment');
  await write(page, TEXT);
  await expect(button(page, `Alex Berg: ${TEXT}`)).toBeVisible();
  await press(page, 'Back', 'Back');
  await expect(workout).toContainText(TEXT);
  expect(await sandbox.requests('POST /api/v3/workout/\\d+/comment')).toHaveLength(1);

  await press(workout, 'Comment');
  await press(page, 'Close', new RegExp(`^\\w+ \\w+ ${title}$`));
  await expect(titleInDetail).toBeVisible();
});

test('a failed boost, comment or removal is taken back, and the text is kept', async ({ app, page, sandbox }) => {
  await app.open('social');
  const post = card(page, 'Sunrise run');
  const boost = post.getByRole('switch', { name: 'Boost' });
  await sandbox.rule({ path: 'pepp', status: 500 });
  await boost.click();
  await app.answerAlert('Failed to send.');
  await expect(boost).not.toBeChecked();

  await sandbox.rule({ path: 'pepp', delayMs: 400 });
  // The delay of 400 ms lets the three clicks come before the first answer.
  await boost.click({ clickCount: 3 });
  const boosts = async () => (await sandbox.requests('pepp')).map(({ form }) => form.pepp);
  // The first 'true' is the boost that was refused. The three clicks then switch on, off and on,
  // and the last one decides what is shown.
  await expect.poll(boosts).toEqual(['true', 'true', 'false', 'true']);
  await expect(button(post, 'Boosts: 6')).toBeVisible();
  await expect(boost).toBeChecked();

  await press(post, 'Comment');
  await expectFailuresToBeTakenBack();
  await app.open('stream-item');
  await press(page, 'Comment');
  await expectFailuresToBeTakenBack();
  // Opened from a notification, the screen sends the requests itself.
  await app.open('comments');
  await expectFailuresToBeTakenBack();

  // Starts and ends with one comment that can be removed, so it can run on three screens in a row.
  // It can be called above its declaration, since function declarations are hoisted.
  async function expectFailuresToBeTakenBack() {
    await expect(removeLink(page)).toHaveCount(1);
    // Two failures cover the new comment and the removal; the requests after them succeed.
    await sandbox.rule({ path: 'comment', status: 500, times: 2 });
    await write(page, TEXT);
    await app.answerAlert('Failed to post comment.');
    await removeLink(page).click();
    await app.answerAlert('delete this comment', 'Yes');
    await app.answerAlert('Failed to post comment.');
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(removeLink(page)).toHaveCount(1);

    // Pressing the refused text brings it back into the input, so it is sent without being typed
    // again.
    await press(page, TEXT, 'Send');
    await expect(removeLink(page)).toHaveCount(2);
    // The last link belongs to the comment just sent; the first was there from the start.
    await removeLink(page).last().click();
    await app.answerAlert('delete this comment', 'Yes');
    await expect(removeLink(page)).toHaveCount(1);
  }
});

test('a comment that is sent before its post has come follows it', async ({ app, page, sandbox }) => {
  // The comments open while their post is still under way, and the input must close all the same.
  const release = await holdBack(page, /v5\/streamitem\/\d+/);
  await app.open('comments');
  await write(page, TEXT);
  await expect(field(page, 'Comment')).toBeHidden();
  release();
  await expect(button(page, `Alex Berg: ${TEXT}`)).toBeVisible();
  expect(await sandbox.requests('POST .*comment')).toHaveLength(1);
});

test("a notification's post stays open when it can't be loaded after a comment", async ({ app, page, sandbox }) => {
  await app.open('stream-item');
  await press(page, 'Comment');
  // Set after the post has been opened, so that just its reloads fail. Nine times is more than one
  // reload, so tries that follow fail as well.
  await sandbox.rule({ method: 'GET', path: 'v5/streamitem', status: 500, times: 9 });
  // Waiting starts before the press, since an answer that came earlier would be missed.
  const reload = page.waitForResponse(/v5\/streamitem/);
  await write(page, TEXT);
  await (await reload).finished();
  await expect(removeLink(page)).toHaveCount(2);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a post that comes after all stays open behind the word that it had failed', async ({ app, page, context }) => {
  const post = /v5\/streamitem\/\d+/;
  // Going offline and back makes the page ask for the post again.
  const reconnect = async () => {
    await context.setOffline(true);
    await context.setOffline(false);
  };
  await page.route(post, (route) => route.abort());
  await app.open('stream-item');
  const notice = page.getByRole('alertdialog');
  await expect(notice).toBeVisible();
  const failure = page.waitForEvent('requestfailed', (request) => post.test(request.url()));
  await reconnect();
  // The second failure has to be over before the route is lifted, or that request could reach the
  // sandbox.
  await failure;
  await page.unroute(post);
  const answer = page.waitForResponse(post);
  await reconnect();
  await (await answer).finished();
  // An open dialog hides what is behind it from role queries, hence `includeHidden`.
  await expect(page.getByRole('article', { includeHidden: true })).toBeAttached();
  await expect(notice).toHaveCount(1);
  await app.answerAlert('');
  await expect(page.getByRole('article')).toBeVisible();
});

test('open comments show at the next look what was written meanwhile', async ({ app, page, other }) => {
  for (const [entry, text] of [
    ['comments', 'Count me in'],
    ['stream-item', 'Me too'],
  ] as const) {
    await other.app.open('comments');
    await app.open(entry);
    if (entry === 'stream-item') await press(page, 'Comment');
    // The thread must have loaded before the other page writes, or its first load could bring the
    // new comment and prove nothing.
    await expect(removeLink(page).first()).toBeVisible();
    await write(other.page, text);
    await expect(button(other.page, `Alex Berg: ${text}`)).toBeVisible();
    await app.comeBack();
    await expect(button(page, `Alex Berg: ${text}`)).toBeVisible();
  }
});

test('a comment that the service has taken stays in its thread, and refused ones wait there', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('social');
  const post = card(page, 'Sunrise run');
  await press(post, 'Comment');
  const own = button(page, `Alex Berg: ${TEXT}`);
  // Reloads of the post fail, so the comment can't come back from the service and has to be kept
  // by the app itself.
  await sandbox.rule({ method: 'GET', path: 'v5/streamitem/\\d+$', status: 500, times: 9 });
  const accept = await holdBack(page, /\/comment(\?|$)/);
  await write(page, TEXT);
  await press(page, 'Back');
  accept();
  await expect(post).toContainText(TEXT);
  await press(post, 'Comment');
  await press(page, 'Close');
  await own.click();
  await press(page, 'Back');
  await expect(own).toHaveCount(1);

  await sandbox.rule({ method: 'POST', path: 'comment', status: 500, times: 2 });
  // Both comments are held until the second is written and the screen is left, so the refusals
  // arrive while the thread is closed.
  const refuse = await holdBack(page, /\/comment(\?|$)/, 2);
  await press(page, 'Write an encouraging comment...');
  await write(page, 'See you there');
  await press(page, 'Write an encouraging comment...');
  await write(page, 'I bring cake');
  await press(page, 'Back');
  refuse();
  await app.answerAlert('Failed to post comment.', 'Cancel');
  await press(post, 'Comment');
  // Either refusal may arrive first, so both orders are right.
  await expect(field(page, 'Comment')).toHaveValue(/^(See you there\nI bring cake|I bring cake\nSee you there)$/);
});

test('who boosts a workout far down the feed comes back to it, and the feed goes on', async ({
  app,
  page,
  sandbox,
}) => {
  // Counts distinct `last_id` values, so asking again for the same page adds nothing: '', '10' and
  // '10' give 2.
  const pages = async () =>
    new Set((await sandbox.requests('GET .*v5/streamitem$')).map(({ query }) => query.last_id)).size;
  // A pass scrolls once and compares, until the count fits. The comparison is exact, so a feed
  // that loads beyond `count` between two looks never matches.
  const scrollTo = (count: number) =>
    expect(async () => {
      await scrollOn(page);
      expect(await pages()).toBe(count);
    }).toPass({ intervals: [50] });
  await app.open('social');
  const workout = card(page, 'Jonas Eriksen').filter({ hasText: 'Yoga' });
  // The card may not be mounted until the list is near it, so the test scrolls until it is there.
  await expect(async () => {
    await scrollOn(page);
    expect(await workout.count()).toBe(1);
  }).toPass({ intervals: [50] });
  // The workout must lie beyond the second page, or coming back to it would show little.
  expect(await pages()).toBeGreaterThan(2);
  await button(workout, /^Yoga/).click();
  await page.getByRole('switch', { name: 'Boost' }).last().click();
  await press(page, 'Back');
  await expect(workout).toBeInViewport();
  await expect(workout).toContainText('2 boosts');
  await scrollTo(5);
});

test("a group's feed pages, filters and loses a deleted post", async ({ app, page, sandbox }) => {
  await app.open('group-feed');
  await expect(button(card(page, 'Sunrise run'), 'More actions')).toHaveCount(0);
  await press(card(page, 'Welcome to all'), 'More actions');
  await press(page, 'Delete');
  await expect(card(page, 'Welcome to all')).toHaveCount(0);

  const seen = new Set<string>();
  await expect(async () => {
    const mounted = await scrollOn(page);
    for (const text of mounted) seen.add(text);
    // `seen` grows over the passes, while `mounted` is a single look. It passes at 13 different
    // texts in all and no text twice in one look: with six cards mounted, both sides are [13, 6].
    expect([seen.size, new Set(mounted).size]).toEqual([13, mounted.length]);
  }).toPass({ intervals: [50] });
  expect(await sandbox.requests('socialgroup.*streamitem')).toHaveLength(2);

  await page.getByRole('radio', { name: 'Workouts' }).click();
  await expect(page.getByRole('article').first()).toContainText('Intensity');
});

test('a feed of 1,000 items mounts only a few, shows each once, and asks again for a page that failed', async ({
  app,
  page,
  sandbox,
}) => {
  // Builds the answer for one page: `count` posts with ids from `from` on. The app sends `last_id`
  // to get the next page, and null ends the feed.
  const pageOf = (from: number, count: number, last_id: number | null) => {
    const items = Array.from({ length: count }, (_, index) => ({
      id: from + index,
      type: 'group_post',
      created_at: '2026-03-02 10:00:00',
      user: { id: 3, username: 'maja' },
      object: { content: `Post ${from + index}.`, pepped: false, pepps: [], comments: [] },
    }));
    return { path: 'v5/streamitem$', body: { status: 'ok', result: { items, last_id } } };
  };
  await sandbox.rule(pageOf(1, 10, 10));
  await sandbox.rule({ path: 'v5/streamitem$', status: 500 });
  // Runs from 10 to 1,000, since 10 + 991 - 1 = 1,000. Post 10 comes a second time, though it may
  // be shown just once.
  await sandbox.rule(pageOf(10, 991, null));
  await app.open('social');
  const retry = button(page, /again|retry/i);
  await expect.poll(() => scrollOn(page).then(() => retry.count()), { intervals: [50] }).toBe(1);
  await retry.click();

  const counts = new Map<string, number>();
  let most = 0;
  await expect(async () => {
    const mounted = (await scrollOn(page)).map((text) => /Post (\d+)\./.exec(text)?.[1] ?? '');
    for (const id of mounted) counts.set(id, mounted.filter((other) => other === id).length);
    most = Math.max(most, mounted.length);
    expect(counts.has('80')).toBe(true);
  }).toPass({ intervals: [80] });
  expect(new Set(counts.values())).toEqual(new Set([1]));
  expect(most).toBeLessThan(45);
  // The first request has no id, the second fails and the third repeats its id.
  expect((await sandbox.requests('v5/streamitem$')).map(({ query }) => query.last_id)).toEqual(['', '10', '10']);
});

test('the next member sees nothing of the last one, whose page was still under way', async ({ app, page }) => {
  await app.open('social');
  await expect(card(page, 'Sunrise run')).toBeVisible();
  // Held before the refresh, the first member's page arrives once the next one has signed in.
  const release = await holdBack(page, /v5\/streamitem\?/);
  await button(page, 'Refresh').press('Enter');

  await switchTo(app, page, 'new@example.com');
  await tab(page, 'Social').click();
  await expect(page.getByText('add friends by selecting')).toBeVisible();

  const lateAnswer = page.waitForEvent('requestfinished', (request) => request.url().includes('streamitem'));
  release();
  await lateAnswer;
  await tab(page, 'Friends').click();
  await expect(page.getByText('No friends yet')).toBeVisible();
  await expect(page.locator('article')).toHaveCount(0);
});

test('a follow request is withdrawn, and a profile leads on to other profiles', async ({ app, page }) => {
  await app.open('friend-private');
  await press(page, 'Request sent');
  await app.answerAlert('remove your follow request', 'Remove');
  await expect(button(page, 'Follow')).toBeVisible();

  await app.open('friend');
  await press(page, 'Maja Lindqvist became friends with Oskar Nyman');
  await expect(page.getByRole('heading', { name: 'Oskar Nyman' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Maja Lindqvist' })).toBeVisible();
});

test("a post's pictures turn and open large", async ({ app, page }) => {
  await app.open('stream-item');
  await button(page, 'Picture 1 of 3').press('ArrowRight');
  // The ratio waits for the turn to end: a picture still sliding in doesn't count.
  await expect(button(page, 'Picture 2 of 3')).toBeInViewport({ ratio: 0.95 });
  await press(page, 'Picture 2 of 3');
  await expect(page.getByRole('dialog').locator('img[src*=shore]')).toBeVisible();
});

test('in Fendra only an active member takes part', async ({ app, page, sandbox }) => {
  await sandbox.rule({
    path: 'fendra/user/me',
    body: { result: { personTypeAndStatus: { personStatus: 'INACTIVE' } } },
  });
  // The rule is used up by the first pass, so the second gets the sandbox's own answer, an active
  // member. The requests add up over both passes: 0, then 1.
  for (const isActive of [false, true]) {
    const loaded = page.waitForResponse(/fendra\/user\/me/);
    await app.open('social-fendra');
    await (await loaded).finished();
    await card(page, 'Sunrise run').getByRole('switch').click();
    // The store, which waits behind its tab, says the same.
    const notice = page.getByText('You have no active membership').filter({ visible: true });
    await expect(notice).toHaveCount(isActive ? 0 : 1);
    await expect.poll(() => sandbox.requests('pepp')).toHaveLength(isActive ? 1 : 0);
  }
});

test("the home tab's empty feed leads to where friends are found", async ({ app, page }) => {
  await app.open('chain-home-new');
  await tab(page, 'Workout feed').click();
  await expect(page.getByText('Search for people you train with')).toBeVisible();
  await press(page, 'Friends');
  await expect(field(page, 'Find and add friends')).toBeVisible();
});

test("an active member of Fendra's whose record hasn't come yet takes part once it has", async ({
  app,
  page,
  sandbox,
}) => {
  const release = await holdBack(page, /fendra\/user\/me/, 9);
  await app.open('social-fendra');
  // Pressed while the record is held back; one boost must be sent in the end, and no notice shown.
  await card(page, 'Sunrise run').getByRole('switch').click();
  release();
  await expect.poll(() => sandbox.requests('pepp')).toHaveLength(1);
  await expect(page.getByText('You have no active membership').filter({ visible: true })).toHaveCount(0);
});

test('the feed goes on by itself after a page without anything to show', async ({ app, page, sandbox }) => {
  // An empty page with a `last_id` isn't the end, so the feed has to ask on with that id
  // unprompted.
  await sandbox.rule({
    path: 'v5/streamitem$',
    body: { status: 'success', result: { items: [], last_id: 1_000_000 } },
  });
  await app.open('social');
  await expect(page.getByRole('article').first()).toBeVisible();
  const pages = (await sandbox.requests('v5/streamitem$')).map(({ query }) => query.last_id);
  // More pages may follow, so just the first two are compared.
  expect(pages.slice(0, 2)).toEqual(['', '1000000']);
});
