/*
 * Plays chats between members, and notifications that are tapped while something else is open. A
 * message goes from the page through the sandbox to a second signed-in page, where its arrival is
 * checked. To act while a send is under way, a test first holds the conversation requests back,
 * then presses Send, and lets them go when the page is in the state it wants. Notifications come
 * in as a window event, so they can be played at any moment, also after signing out.
 */
import { expect, type Page } from '@playwright/test';
import { DEMO_COACH_ID } from '../sandbox/coaching/demoIds';
import { demoSocialIds } from '../sandbox/social/demoIds';
import { demoTemplateIds } from '../sandbox/workouts/demoIds';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';
import { openSocial, signIn } from './support/signIn';

/** Plays a notification of Android's that the member taps. */
const tapPush = (page: Page, path: string) =>
  page.evaluate((data) => window.dispatchEvent(new CustomEvent('push', { detail: { data, userInteraction: true } })), {
    path,
  });

/**
 * A locator is looked up anew at each use, so it outlives navigation. While one chat lies over
 * another it can match both fields, and the tests then take the last.
 */
const message = (page: Page) => field(page, 'Write a message...');

test('two members write to each other, and a message that fails is not lost', async ({ app, page, sandbox, other }) => {
  // Triples the time limit, since two members are signed in and take turns.
  test.slow();
  await app.open('friend-ostavo');
  await press(page, 'Send message', 'More actions');
  // The wait starts before the press, because a chooser that opens earlier than the wait would be
  // missed. The same order is kept below for popups and responses.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: await page.screenshot() });
  // Quotes, a percent sign, a bare web address and a script address in one message: the reader
  // must see the text unchanged, with only the web address made a link.
  await message(page).fill('100 % "ready"? www.example.com javascript:alert(1)');
  await press(page, 'Send');
  await expect(message(page)).toHaveValue('');
  await expect(page.getByText('Delivered')).toBeVisible();

  await signIn(other, 'ostavo', 'samir');
  await openSocial(other.page);
  await tab(other.page, 'Messages').click();
  await button(other.page, /^Alex Berg, 100 % "ready"\?/).click();
  await expect(button(other.page, 'Picture')).toBeVisible();
  // One link means that "javascript:alert(1)" has stayed plain text.
  await expect(other.page.getByRole('link')).toHaveCount(1);
  // Set on the context and not on the page, so that it also answers the popup, and the test needs
  // no outside network.
  await other.page.context().route('https://www.example.com/', (route) => route.fulfill({ body: 'Ready' }));
  const opened = other.page.waitForEvent('popup');
  await other.page.getByRole('link', { name: 'www.example.com' }).click();
  await expect((await opened).getByText('Ready')).toBeVisible();
  await message(other.page).fill('Always.');
  await press(other.page, 'Send');
  await expect(page.getByText('Always.')).toBeVisible();

  // This send will fail, but only after the next words have been typed. The failure must then
  // leave "by the lake" in the field, so that the following Send delivers it.
  await sandbox.rule({ method: 'POST', path: 'conversation', drop: true });
  const release = await holdBack(page, /conversation/);
  await message(page).fill('See you at six');
  await press(page, 'Send');
  await message(page).fill('by the lake');
  release();
  await app.answerAlert('Failed to send message');
  await press(page, 'Send');
  await expect(other.page.getByText('by the lake')).toBeVisible();
  await press(page, 'Back', 'Send message');
  // The failed message is still there after the chat was left and opened again. Once retried, it
  // must stand exactly once on both sides.
  await expect(page.getByText('Failed')).toBeVisible();
  await press(page, 'Retry');
  await expect(other.page.getByText('See you at six')).toHaveCount(1);
  await expect(page.getByText('See you at six')).toHaveCount(1);
  await expect(page.getByText('Failed')).toHaveCount(0);
});

test('tapped notifications of classes leave a chat open with what was typed', async ({ app, page }) => {
  await app.open('chat', { edition: 'fendra' });
  await message(page).fill('See you at six');
  await tapPush(page, '/fendra_class/1');
  await press(page, /^Yoga Flow/);
  await press(page, 'Back');
  await tab(page, 'Book').click();
  // The second tap comes while another tab is in front. Two steps back must still lead to the chat
  // and its unsent text.
  await tapPush(page, '/fendra_class/2');
  await expect(page.getByRole('tab', { name: /^My reservations/ })).toHaveAttribute('aria-selected', 'true');
  await press(page, 'Back', 'Back');
  await expect(message(page)).toHaveValue('See you at six');
});

test("a payment that ends under a notification's page closes its own page, and not that one", async ({ app, page }) => {
  await app.open('product-text', { edition: 'zenvik' });
  await press(page, '49 SEK');
  const paid = page.frameLocator('iframe').locator('button', { hasText: 'Paid' });
  await paid.waitFor();
  await tapPush(page, `/workout_template/${demoTemplateIds.fullBody}`);
  const opened = button(page, 'Start workout');
  await expect(opened).toBeVisible();
  // The notification's page covers the frame, and an ordinary click would wait for the button to
  // be uncovered. A click from within the frame ends the payment underneath.
  await paid.evaluate((element: HTMLElement) => element.click());
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(opened).toBeVisible();
});

test('a sent message keeps its row when the service has stored it', async ({ app, page }) => {
  await app.open('chat');
  await expect(page.getByText('See you there.')).toBeVisible();
  const release = await holdBack(page, /conversation/);
  await message(page).fill('On my way');
  await press(page, 'Send');
  // A handle holds this very DOM node, where a locator would find a replacement just as well. If
  // the row were drawn anew, isConnected would be false at the end.
  const row = await page.getByText('On my way').elementHandle();
  // The send itself matches the address too, so the method is checked to wait for the read that
  // follows it.
  const look = page.waitForResponse((reply) => reply.request().method() === 'GET' && /conversation/.test(reply.url()));
  release();
  await look;
  // Gives the page time to draw the answer, as a replaced row would only show after that.
  await page.waitForTimeout(500);
  await expect(page.getByText('Delivered')).toBeVisible();
  expect(await row?.evaluate((element) => element.isConnected)).toBe(true);
});

test('what is written and chosen for a member waits for them until it is sent', async ({ app, page }) => {
  await app.open('messages');
  await press(page, /^Maja Lindqvist/, 'More actions');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Select from library');
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: await page.screenshot() });
  await message(page).fill('See you at six');
  // Nora's field must be empty and Maja's must still hold its text, so drafts are kept for each
  // member and not for the screen.
  await press(page, 'Back', /^Nora Falk/);
  await expect(message(page)).toHaveValue('');
  await press(page, 'Back', /^Maja Lindqvist/);
  await expect(message(page)).toHaveValue('See you at six');
  // The conversation may show pictures already, so the sent one is checked as one more than
  // before.
  const pictures = await button(page, 'Picture').count();
  await press(page, 'Send');
  await expect(button(page, 'Picture')).toHaveCount(pictures + 1);
  await expect(message(page)).toHaveValue('');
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
  // The first visit succeeded, so there are messages to show when this read fails.
  await sandbox.rule({ method: 'GET', path: 'conversation', status: 500 });
  await press(page, /^Maja Lindqvist/);
  await expect(button(page, 'Retry')).toBeInViewport();
  // Nobody presses Retry; it has to go by itself when a later read succeeds.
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
  // Spaces alone do not count as a message. The first chat still lies beneath with its own field
  // and button, hence last().
  await message(page).last().fill('  ');
  await expect(button(page, 'Send').last()).toBeDisabled();
  await message(page).last().fill('Yes, please');
  await press(page, 'Send');
  await expect(page.getByText('Yes, please')).toBeVisible();
  await press(page, 'Back');
  await expect(message(page)).toHaveValue('Half a mess');

  await app.start('ostavo');
  await tab(page, 'Store').click();
  await tapPush(page, `/copy_request/${demoSocialIds.copyRequest}`);
  await expect(page.getByText('Maja Lindqvist', { exact: true }).last()).toBeVisible();
  await page.waitForTimeout(500);
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  // The inbox beneath has not been seen before.
  await expect(button(page, /has sent you a workout.*Unread$/)).toBeVisible();
  await press(page, 'Back');

  await openSocial(page);
  await expect(page.getByText('The new squat racks have arrived.')).toBeVisible();
  await press(page, 'My profile', 'Log out');
  await app.answerAlert('log out', 'Yes');
  await expect(field(page, 'E-mail')).toBeVisible();
  await tapPush(page, `/privatemessage/${DEMO_COACH_ID}`);
  await tapPush(page, `/copy_request/${demoSocialIds.copyRequest}`);
  // That nothing opens cannot be waited for as an event, so the page gets half a second to do it
  // wrongly.
  await page.waitForTimeout(500);
  await expect(field(page, 'E-mail')).toBeVisible();
  await expect(button(page, 'Back')).toBeHidden();
});

for (const path of ['/privatemessage/99999', '/socialgroup_invite/99999', '/workout_template/99999']) {
  test(`a notification about ${path}, which is gone, says so and offers no retry`, async ({ app, page }) => {
    await app.open('chat');
    // Each try taps again, since a tap that comes before the listener is there is lost. Several
    // pages may pile up this way, so the last text is the one looked at.
    await expect(async () => {
      // What listens for notifications is fetched after the first frame.
      await tapPush(page, path);
      await expect(page.getByText('This is no longer available').last()).toBeVisible({ timeout: 2000 });
    }).toPass();
    await expect(button(page, 'Retry')).toHaveCount(0);
  });
}

test("Ostavo's members are asked about messages of anyone, and not of a coach", async ({ app, page }) => {
  await app.open('chat-empty', { os: 'ios' });
  await expect(page.getByRole('alertdialog')).toContainText('when someone writes to you');
});
