/*
 * Runs two pages against one sandbox, as two phones of one member or as two members, and checks
 * that what is done on one arrives on the other. The fixtures give the first page; the second
 * comes from the sign-in helpers and is closed at the end of each test. The tests do not count on
 * changes appearing by themselves: a tab is left and opened again, a page is reopened or a
 * visibility event is sent before the other side is checked.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { secondPhone, signInElsewhere } from './support/signIn';

/** Goes to another tab and back. */
async function lookAgain(page: Page) {
  // Returning to the training tab is what brings in entries from the other phone, so it comes
  // before a check of the list.
  await tab(page, 'Challenges').click();
  await tab(page, 'My training').click();
}

/**
 * Serves new and existing entries alike, as both use the same field and button. The editor must be
 * open already.
 */
async function weigh(page: Page, kilograms: string) {
  await field(page, 'Weight (kg)').fill(kilograms);
  await press(page, 'Save weight');
}

test('a diary entry goes its way on two phones of one member', async ({ app, page, context, browser, sandbox }) => {
  // Triples the time limit, as two apps have to start and take turns.
  test.slow();
  const other = await secondPhone(browser, sandbox);
  await app.open('training');
  await other.app.open('training');

  // One has no connection while the other adds the entry.
  await context.setOffline(true);
  await press(other.page, 'Add to diary');
  // Looks inside the dialog, so that a weight card in the list behind it cannot be pressed
  // instead.
  await press(other.page.getByRole('dialog'), 'Weight');
  await weigh(other.page, '72');
  await expect(button(other.page, /^Weight, 72/)).toBeVisible();
  await lookAgain(page);
  await expect(button(page, /^Weight/)).toHaveCount(0);
  // Going online is not expected to update the list by itself; the second look does that.
  await context.setOffline(false);
  await lookAgain(page);
  await press(page, /^Weight, 72/, 'More actions', 'Edit');
  await weigh(page, '73');
  await expect(page.getByText('73 kg').first()).toBeVisible();
  await lookAgain(other.page);

  // Both have it open when one removes it.
  await press(other.page, /^Weight, 73/);
  await expect(other.page.getByText('73 kg').first()).toBeVisible();
  // The first pass really removes the entry. The second removes one that is already gone, and has
  // to end the same way: back in the list, without an alert.
  for (const phone of [{ app, page }, other]) {
    await press(phone.page, 'More actions', 'Remove');
    await phone.app.answerAlert('removed from your diary', 'Yes');
    // Waits for another card first, as a count of zero would also hold before the list is there.
    await expect(button(phone.page, /^Steps/)).toBeVisible();
    await expect(button(phone.page, /^Weight/)).toHaveCount(0);
    await expect(phone.page.getByRole('alertdialog')).toHaveCount(0);
  }
  await other.page.close();
});

test("a member's name and challenge are the same on both phones", async ({ app, page, browser, sandbox }) => {
  test.slow();
  const other = await secondPhone(browser, sandbox);
  await app.open('training');
  await other.app.open('training');
  // Joins the challenge and goes on to the account form in one chain; each press waits for the
  // control that the one before brings up.
  await press(other.page, /^Six weeks of sweat/, 'Join challenge', 'OK', 'Back', 'My profile', 'Account settings');
  await field(other.page, 'First name').fill('Zoë');
  await press(other.page, 'Save', 'Saved');

  await press(page, /^Six weeks of sweat/);
  await expect(page.getByText('Your current position')).toBeVisible();
  // The first phone had its list open before the other one joined, and must still not offer to
  // join again.
  await expect(button(page, 'Join challenge')).toHaveCount(0);
  await press(page, 'Back', 'My profile', 'Account settings');
  await expect(field(page, 'First name')).toHaveValue('Zoë');

  // The form is still open on the other phone, which the member takes up again.
  await field(page, 'Last name').fill('Lind');
  await press(page, 'Save', 'Saved');
  // The other page was never really hidden, so the event is sent by hand. The open form must then
  // take over the new last name without being left.
  await other.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(field(other.page, 'Last name')).toHaveValue('Lind');
  await other.page.close();
});

test('members follow each other, comment and share, and each sees what the other does', async ({
  app,
  page,
  browser,
  sandbox,
}) => {
  test.slow();
  const tomas = await signInElsewhere(browser, sandbox, 'pelno', 'tomas');
  await app.open('friend-private');
  await tab(tomas.page, 'Social').click();
  await press(tomas.page, 'OK');
  await tab(tomas.page, 'Friends').click();
  await field(tomas.page, 'Find and add friends').fill('alex');
  await press(tomas.page, 'Alex Berg', 'Accept friend request');
  await expect(button(tomas.page, 'Following')).toBeVisible();
  // Until this page looks again it keeps the old state; opening "Social" anew turns the request
  // into "Following".
  await expect(button(page, 'Request sent')).toBeVisible();
  await tab(page, 'Challenges').click();
  await tab(page, 'Social').click();
  await expect(button(page, 'Following')).toBeVisible();

  // Looked up anew at each use, so it still finds the card when the comments are opened a second
  // time to read the reply.
  const run = tomas.page.getByRole('article').filter({ hasText: 'Morning run' });
  await press(run, 'Comment');
  await field(tomas.page, 'Comment').fill('Well done!');
  await press(tomas.page, 'Send');
  await expect(button(tomas.page, /Well done!/)).toBeVisible();
  await press(tomas.page, 'Back');

  await app.open('workout');
  await press(page, 'Share');
  await page.getByRole('radio', { name: /^Tomas/ }).click();
  await press(page, 'Send', 'Done', 'Back');
  // The notification has to lead to the entry with the comment, where the answer is written.
  await press(page, /notifications/i, /^Tomas Vik has commented/);
  await expect(button(page, /Well done!/)).toBeVisible();
  await field(page, 'Comment').fill('Thank you!');
  await press(page, 'Send');
  await expect(button(page, /Thank you!/)).toBeVisible();

  await press(run, 'Comment');
  await expect(button(tomas.page, /Thank you!/)).toBeVisible();
  await press(tomas.page, 'Back');
  await tab(tomas.page, 'My training').click();
  // The shared workout is accepted from its notification, and "Start workout" shows that it has
  // become one the receiver can use.
  await press(tomas.page, /notifications/i, /^Alex Berg has sent you a workout/, 'Accept', 'Go to workout');
  await expect(button(tomas.page, 'Start workout')).toBeVisible();
  await tomas.page.close();
});
