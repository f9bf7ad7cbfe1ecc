/*
 * Takes members through groups: creating, inviting, joining, posting, searching and finding the
 * way back. The first test uses two signed-in browsers, `page` and `other`, and the invitation has
 * to be sent in one before it can be found in the other. Later tests change the sandbox's answers
 * or hold them back to see what becomes of a post or a tap in the meantime. Pages that are covered
 * by another can stay in the document, which is why some lookups take the last match.
 */
import { expect } from '@playwright/test';
import { demoSocialIds } from '../sandbox/social/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { openSocial, signIn } from './support/signIn';

test('a member creates a group and invites a friend, who joins it from the bell', async ({
  app,
  page,
  sandbox,
  other,
}) => {
  // Triples the time limit, as the test goes through two sign-ins and many pages.
  test.slow();
  await app.open('groups', { edition: 'zenvik' });
  await press(page, 'New group', 'Next');
  await app.answerAlert('Give the group a name');
  // The ampersand here and the quotes in the description are characters that need escaping in
  // markup. The group is later looked up by this very name.
  await field(page, 'Group name').fill('Rowers & friends');
  await press(page, 'Next');
  await field(page, 'Description').fill('On the lake, "early"');
  await press(page, 'Next', 'Done');
  await page.getByRole('radio', { name: /^Closed/ }).click();
  await press(page, 'Next');
  // The system's way back turns the pages too.
  await page.goBack();
  // The choice made before going back has to survive the turn of the page.
  await expect(page.getByRole('radio', { name: /^Closed/ })).toBeChecked();
  await press(page, 'Next', 'Save');

  await press(page, 'Rowers & friends', 'More actions', 'Invite to group');
  // Goes from the name up to the row around it, so that "Invite" is sought in this row and not in
  // that of another friend.
  const maja = page.getByRole('button', { name: 'Maja Lindqvist' }).locator('..');
  await press(maja, 'Invite');
  await expect(maja).toContainText('Invited');
  // Set only after the first invitation has gone through, so that it hits the second. That row has
  // to offer "Invite" again instead of claiming success.
  await sandbox.rule({ path: 'invite$', status: 500 });
  const jonas = page.getByRole('button', { name: 'Jonas Eriksen' }).locator('..');
  await press(jonas, 'Invite');
  await app.answerAlert('Failed');
  await expect(button(jonas, 'Invite')).toBeVisible();

  await signIn(other, 'zenvik', 'maja');
  await press(other.page, /notifications/i);
  await button(other.page, /^Alex Berg has invited you to the group Rowers & friends/).click();
  await press(other.page, 'Join group');
  await other.app.answerAlert('Done!');
  await expect(button(other.page, 'Create new post')).toBeVisible();
  await press(other.page, 'Back', 'Back');
  await openSocial(other.page);
  await tab(other.page, 'Groups').click();
  await expect(button(other.page, 'Rowers & friends')).toBeVisible();
});

test('the name of a group leaves the bell free, also for someone who has applied and is invited', async ({
  app,
  page,
  sandbox,
}) => {
  // A narrow screen and a long name leave the least room for the bell. The tap below fails if
  // something covers it.
  await page.setViewportSize({ width: 320, height: 568 });
  const group = {
    id: demoSocialIds.padel,
    name: 'Padel after work on Wednesdays',
    description: 'We need a fourth more often than you think. '.repeat(3),
    has_applied: true,
    is_invited: true,
  };
  // The pattern ends after the number, so paths below the group keep their own answers. It is set
  // for nine requests because the group may be loaded more than once.
  await sandbox.rule({ path: 'socialgroup/\\d+$', times: 9, body: { result: group } });
  await app.open('group-outsider');
  await press(page, 'Notifications');
  await expect(page.getByRole('dialog')).toBeVisible();
});

test("a group's name in the collapsed bar is no way in, as the button beneath it was", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('group-outsider');
  const join = button(page, 'Join group');
  const top = async () => (await join.boundingBox())?.y ?? 0;
  // Remembered so that the end of the test can tell when the page is back where it began.
  const opened = await top();
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 600);
  await expect.poll(top).toBeLessThan(44);
  // Measured again, because the scrolling has moved the button.
  const { x, y, width, height } = (await join.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Clicks a point on the screen and not the button. A click through the locator would first make
  // sure that the button can be reached, and so miss the case in question.
  await page.mouse.click(x + width / 2, y + height / 2);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, -600);
  // The button is back at its old place, so the tap has not led to another page. No request to
  // join may have gone out either.
  await expect.poll(top).toBe(opened);
  expect(await sandbox.requests('join')).toEqual([]);
});

test('a large group lists each member once, and keeps its place while a profile is open', async ({ app, page }) => {
  test.slow();
  await app.open('group-large');
  await tab(page, 'Members').click();
  await expect(button(page, 'Oskar Nyman')).toBeVisible();
  await page.mouse.move(200, 600);

  // Member names are two words, and "More actions" fits that pattern too, which is why it is
  // filtered out of the total below.
  const namesInView = () =>
    page
      .getByRole('button', { name: /^\S+ \S+$/ })
      .evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')));
  const seen = new Set<string | null>();
  // Has no fixed end: each round that finds a new name sets the counter back to 0, and eight
  // rounds in a row without one end the loop.
  for (let still = 0; still < 8; ) {
    const before = seen.size;
    for (const name of await namesInView()) seen.add(name);
    still = seen.size > before ? 0 : still + 1;
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(60);
  }
  expect([...seen].filter((name) => name !== 'More actions')).toHaveLength(253);

  await page.mouse.wheel(0, -3000);
  await page.waitForTimeout(300);
  const names = await namesInView();
  const places = await Promise.all(names.map((name) => button(page, name ?? '').boundingBox()));
  // Takes the first row more than 300 pixels down, well clear of the top of the page.
  const index = places.findIndex((box) => box && box.y > 300);
  const [member, place] = [button(page, names[index] ?? ''), places[index]];
  await member.click();
  await expect(button(page, /^Follow/)).toBeVisible();
  await press(page, 'Back');
  // Compares the whole box, so even a shift of one pixel in the list would fail.
  expect(await member.boundingBox()).toEqual(place);
});

test('a group that was covered by another shows its own feed and members again', async ({ app, page, sandbox }) => {
  await app.open('group');
  await tab(page, 'Members').click();
  await press(page, 'Maja Lindqvist', 'Sunday riders');
  await expect(page.getByRole('heading', { name: 'Sunday riders' })).toBeVisible();
  // The first group is still in the document beneath this one, with a "Members" tab of its own.
  // The last match belongs to the group on top.
  await tab(page, 'Members').last().click();
  await expect(button(page, 'Freja Madsen').last()).toBeVisible();
  await press(page, 'Back', 'Back');
  await expect(page.getByText('Applications')).toBeVisible();
  await expect(button(page, 'Luka Horvat')).toBeVisible();
  await tab(page, 'Feed').click();
  await expect(page.getByText('Sunrise run on Saturday').last()).toBeVisible();
  // The pattern ends with the id, so requests for the group's feed or members are not counted.
  expect(await sandbox.requests(`GET .*v3/socialgroup/${demoSocialIds.runners}$`)).toHaveLength(3);

  const looks = async () => (await sandbox.requests('GET .*/application$')).length;
  const before = await looks();
  await tab(page, 'Members').click();
  // Opening the tab again has to ask for the applications exactly once more.
  await expect.poll(looks).toBe(before + 1);
});

test('a post is asked for before a link drops it, and is kept when it was left while it failed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('group');
  await press(page, 'Create new post');
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.getByRole('textbox').fill('Who runs on Sunday?');
  // Changes the address as a link would, while the post is still unsent.
  await page.evaluate(() => {
    location.hash = 'pelno://discover';
  });
  await app.answerAlert('Discard changes?', 'No');
  // Two failures for two posts: the first is cancelled, the second is sent again with "Retry", and
  // that third request gets through.
  await sandbox.rule({ path: 'group/.*/post$', status: 500, times: 2 });
  const first = await holdBack(page, /group\/.*\/post/);
  // The post is closed while its answer is held back, so the failure arrives when the form is
  // already gone.
  await press(page, 'Post', 'Close');
  await expect(page.getByRole('textbox')).toBeHidden();
  first();
  await app.answerAlert('Unable to send message', 'Cancel');

  await press(page, 'Create new post');
  await expect(page.getByRole('textbox')).toHaveValue('Who runs on Sunday?');
  const second = await holdBack(page, /group\/.*\/post/);
  await press(page, 'Post', 'Close');
  await expect(page.getByRole('textbox')).toBeHidden();
  second();
  await app.answerAlert('Unable to send message', 'Retry');
  await expect(page.getByText('Who runs on Sunday?')).toBeVisible();

  // Only the answer is lost.
  await press(page, 'Create new post');
  await page.getByRole('textbox').fill('Or on Monday?');
  await sandbox.rule({ path: 'group/.*/post$', drop: true, afterwards: true });
  const third = await holdBack(page, /group\/.*\/post/);
  await press(page, 'Post', 'Close');
  await expect(page.getByRole('textbox')).toBeHidden();
  third();
  await app.answerAlert('Unable to send message', 'Cancel');
  // The kept text is posted a second time although the first attempt had arrived. It must still
  // appear only once in the feed.
  await press(page, 'Create new post', 'Post');
  await expect(page.getByRole('textbox')).toBeHidden();
  await expect(page.getByText('Or on Monday?')).toHaveCount(1);
});

test('Kovanta has no new groups, and Vollaro lists all by name', async ({ app, page }) => {
  await app.open('groups', { edition: 'kovanta' });
  await expect(button(page, 'Barbell club')).toBeVisible();
  await expect(button(page, 'New group')).toBeHidden();

  await app.open('groups-discover-vollaro');
  await page.mouse.move(200, 600);
  // The small step up comes first so that the next step down moves the list even when it already
  // stands at its end.
  await expect(async () => {
    await page.mouse.wheel(0, -200);
    await page.mouse.wheel(0, 5000);
    await expect(button(page, /^Yoga and mobility/)).toBeVisible({ timeout: 500 });
  }).toPass();
  const names = await page
    .getByRole('button', { name: /\./ })
    .evaluateAll((cards) => cards.map((card) => card.getAttribute('aria-label')));
  // `sort` changes the array it is called on, so a copy is sorted. Otherwise the list would be
  // compared with itself and always pass.
  expect(names).toEqual([...names].sort());
});

test('a search for groups without a result says so', async ({ app, page }) => {
  await app.open('groups-search');
  await page.getByRole('textbox').last().fill('Curling');
  await expect(page.getByText('Nothing matches your search')).toBeVisible();
});

test('a double tap turns one page of a new group, so that nobody misses who may join', async ({ app, page }) => {
  await app.open('group-new');
  await field(page, 'Group name').fill('Rowers');
  // If the second tap counted as well, it would act on the page that the first one brought up, and
  // the description would be skipped.
  await button(page, 'Next').dblclick();
  await field(page, 'Description').fill('On the lake');
  await button(page, 'Next').dblclick();
  await button(page, 'Done').dblclick();
  await expect(page.getByRole('radio', { name: /^Closed/ })).toBeVisible();
});

test('whoever searches for others to invite sees who is a member, and not themselves', async ({ app, page }) => {
  await app.open('group-invite');
  await field(page, 'Find and add friends').fill('a');
  const member = page.getByRole('button', { name: 'Samir Rahimi' }).locator('..');
  // The result is awaited first; before the search has answered, the member's own name would be
  // absent anyway.
  await expect(member).toContainText('Member');
  await expect(button(page, 'Alex Berg')).toHaveCount(0);
});

test('a group whose only post is deleted is empty, and says so', async ({ app, page }) => {
  await app.open('groups');
  await press(page, 'Barbell club', 'Create new post');
  await page.getByRole('textbox').fill('Who lifts today?');
  await press(page, 'Post');
  await press(page.getByRole('article').filter({ hasText: 'Who lifts today?' }), 'More actions');
  // Sought on the whole page, whereas "More actions" had to be found within the one post.
  await press(page, 'Delete');
  await expect(page.getByText(/No one has posted yet/)).toBeVisible();
});
