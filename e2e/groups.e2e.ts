import { expect, type Page } from '@playwright/test';
import { DEMO_COACH_ID } from '../sandbox/coaching/demoIds';
import { demoSocialIds } from '../sandbox/social/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { signIn } from './support/signIn';

/** The guide covers the tab at the first visit. */
async function openSocial(page: Page) {
  await tab(page, 'Social').click();
  await press(page, 'OK');
}

/** Plays a notification of Android's that the member taps. */
const tapPush = (page: Page, path: string) =>
  page.evaluate((data) => window.dispatchEvent(new CustomEvent('push', { detail: { data, userInteraction: true } })), {
    path,
  });

const message = (page: Page) => field(page, 'Write a message...');

test('two members write to each other, and a message that fails is not lost', async ({ app, page, sandbox, other }) => {
  test.slow();
  await app.open('friend-ostavo');
  await press(page, 'Send message', 'More actions');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await message(page).fill('100 % "ready"? www.example.com javascript:alert(1)');
  await press(page, 'Send');
  await expect(message(page)).toHaveValue('');
  await expect(page.getByText('Delivered')).toBeVisible();

  await signIn(other, 'ostavo', 'samir');
  await openSocial(other.page);
  await tab(other.page, 'Messages').click();
  await button(other.page, /^Alex Berg, 100 % "ready"\?/).click();
  await expect(button(other.page, 'Picture')).toBeVisible();
  await expect(other.page.getByRole('link')).toHaveCount(1);
  await other.page.context().route('https://www.example.com/', (route) => route.fulfill({ body: 'Ready' }));
  const opened = other.page.waitForEvent('popup');
  await other.page.getByRole('link', { name: 'www.example.com' }).click();
  await expect((await opened).getByText('Ready')).toBeVisible();
  await message(other.page).fill('Always.');
  await press(other.page, 'Send');
  await expect(page.getByText('Always.')).toBeVisible();

  await sandbox.rule({ method: 'POST', path: 'conversation', drop: true });
  const release = await holdBack(page, /conversation/);
  await message(page).fill('See you at six');
  await press(page, 'Send');
  await message(page).fill('by the lake');
  release();
  await app.answerAlert('Failed to send message');
  await expect(page.getByText('Failed')).toBeVisible();
  await expect(message(page)).toHaveValue('See you at six\nby the lake');
  await press(page, 'Send');
  await expect(other.page.getByText('See you at six')).toHaveCount(1);
  await expect(page.getByText('See you at six')).toHaveCount(1);
});

test('a conversation that could not be refreshed says so in view, until the next look has brought it', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('messages');
  await press(page, /^Maja Lindqvist/);
  await expect(page.getByText('See you there.').last()).toBeInViewport();
  await press(page, 'Back');
  await sandbox.rule({ method: 'GET', path: 'conversation', status: 500 });
  await press(page, /^Maja Lindqvist/);
  await expect(button(page, 'Retry')).toBeInViewport();
  await expect(button(page, 'Retry')).toBeHidden();
  await expect(page.getByText('See you there.').last()).toBeInViewport();
});

test('a tapped notification opens its target over what the member is doing, until they sign out', async ({
  app,
  page,
}) => {
  await app.open('chat', { edition: 'ostavo' });
  await message(page).fill('Half a mess');
  await tapPush(page, `/privatemessage/${DEMO_COACH_ID}`);
  await expect(page.getByRole('heading', { name: 'Nora Falk' })).toBeVisible();
  await message(page).last().fill('Yes, please');
  await press(page, 'Send');
  await expect(page.getByText('Yes, please')).toBeVisible();
  await press(page, 'Back');
  await expect(message(page)).toHaveValue('Half a mess');

  await app.start('ostavo');
  await tab(page, 'Store').click();
  await tapPush(page, `/copy_request/${demoSocialIds.copyRequest}`);
  await expect(page.getByText('Maja Lindqvist', { exact: true }).last()).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await press(page, 'Back');

  await openSocial(page);
  await expect(page.getByText('The new squat racks have arrived.')).toBeVisible();
  await press(page, 'My profile', 'Log out');
  await app.answerAlert('log out', 'Yes');
  await expect(field(page, 'E-mail')).toBeVisible();
  await tapPush(page, `/privatemessage/${DEMO_COACH_ID}`);
  await tapPush(page, `/copy_request/${demoSocialIds.copyRequest}`);
  await page.waitForTimeout(500);
  await expect(field(page, 'E-mail')).toBeVisible();
  await expect(button(page, 'Back')).toBeHidden();
});

test('a member creates a group and invites a friend, who joins it from the bell', async ({
  app,
  page,
  sandbox,
  other,
}) => {
  test.slow();
  await app.open('groups', { edition: 'zenvik' });
  await press(page, 'New group', 'Next');
  await app.answerAlert('Give the group a name');
  await field(page, 'Group name').fill('Rowers & friends');
  await press(page, 'Next');
  await field(page, 'Description').fill('On the lake, "early"');
  await press(page, 'Next', 'Done');
  await page.getByRole('radio', { name: /^Closed/ }).click();
  await press(page, 'Next');
  // The system's way back turns the pages too.
  await page.goBack();
  await expect(page.getByRole('radio', { name: /^Closed/ })).toBeChecked();
  await press(page, 'Next', 'Save');

  await press(page, 'Rowers & friends', 'More actions', 'Invite to group');
  const maja = page.getByRole('button', { name: 'Maja Lindqvist' }).locator('..');
  await press(maja, 'Invite');
  await expect(maja).toContainText('Invited');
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
  await expect(button(other.page, 'Write to the group')).toBeVisible();
  await press(other.page, 'Back', 'Back');
  await openSocial(other.page);
  await tab(other.page, 'Groups').click();
  await expect(button(other.page, 'Rowers & friends')).toBeVisible();
});

test('a large group lists each member once, and keeps its place while a profile is open', async ({ app, page }) => {
  test.slow();
  await app.open('group-large');
  await tab(page, 'Members').click();
  await expect(button(page, 'Oskar Nyman')).toBeVisible();
  await page.mouse.move(200, 600);

  const namesInView = () =>
    page
      .getByRole('button', { name: /^\S+ \S+$/ })
      .evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')));
  const seen = new Set<string | null>();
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
  const index = places.findIndex((box) => box && box.y > 300);
  const [member, place] = [button(page, names[index] ?? ''), places[index]];
  await member.click();
  await expect(page.getByText(/minutes trained/)).toBeVisible();
  await press(page, 'Back');
  expect(await member.boundingBox()).toEqual(place);
});

test('a group that was covered by another shows its own feed and members again', async ({ app, page, sandbox }) => {
  await app.open('group');
  await tab(page, 'Members').click();
  await press(page, 'Maja Lindqvist', 'Sunday riders');
  await expect(page.getByRole('heading', { name: 'Sunday riders' })).toBeVisible();
  await tab(page, 'Members').last().click();
  await expect(button(page, 'Freja Madsen').last()).toBeVisible();
  await press(page, 'Back', 'Back');
  await expect(page.getByText('Applications')).toBeVisible();
  await expect(button(page, 'Luka Horvat')).toBeVisible();
  await tab(page, 'Feed').click();
  await expect(page.getByText('Sunrise run on Saturday').last()).toBeVisible();
  expect(await sandbox.requests(`GET .*v3/socialgroup/${demoSocialIds.runners}$`)).toHaveLength(3);

  const looks = async () => (await sandbox.requests('GET .*/application$')).length;
  const before = await looks();
  await tab(page, 'Members').click();
  await expect.poll(looks).toBe(before + 1);
});

test('Kovanta has no new groups, and Vollaro lists all by name', async ({ app, page }) => {
  await app.open('groups', { edition: 'kovanta' });
  await expect(button(page, 'Barbell club')).toBeVisible();
  await expect(button(page, 'New group')).toBeHidden();

  await app.open('groups-discover-vollaro');
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, -200);
    await page.mouse.wheel(0, 5000);
    await expect(button(page, /^Yoga and mobility/)).toBeVisible({ timeout: 500 });
  }).toPass();
  const names = await page
    .getByRole('button', { name: /\./ })
    .evaluateAll((cards) => cards.map((card) => card.getAttribute('aria-label')));
  expect(names).toEqual([...names].sort());
});
