/*
 * Runs the app on two phones at once, for one member or for two, and checks what each sees of the
 * other's changes. The page and app fixtures are the first phone and other is the second, on which
 * signIn can put another member. A change is made on one phone and waited for there, and then the
 * other is made to look again, by takeUp, by a change of tab or by opening a page. Conflicts come
 * from opening the same thing on both phones before either acts, so the order of the steps
 * matters.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, fill, press, tab } from './support/controls';
import { type App, test } from './support/fixtures';
import { signIn } from './support/signIn';

/** The phone has lain aside, and the member takes it up again. */
const takeUp = (page: Page) =>
  page.evaluate(() => {
    // The page never really leaves the screen, so both events are sent by hand: pagehide for
    // putting the phone away, then visibilitychange for its return.
    window.dispatchEvent(new Event('pagehide'));
    document.dispatchEvent(new Event('visibilitychange'));
  });

/** Goes to another tab and back. */
async function lookAgain(page: Page) {
  // Coming back to the diary is what makes it look for news, without a reload of the page.
  await tab(page, 'Challenges').click();
  await tab(page, 'My training').click();
}

async function weigh(page: Page, kilograms: string) {
  await field(page, 'Weight (kg)').fill(kilograms);
  await press(page, 'Save weight');
}

test('a diary entry goes its way on two phones of one member', async ({ app, page, context, other }) => {
  // Triples the time limit of the test, as two phones take their steps one after the other.
  test.slow();
  await app.open('training');
  await other.app.open('training');

  // One has no connection while the other adds the entry.
  await context.setOffline(true);
  await press(other.page, 'Add to diary');
  await press(other.page.getByRole('dialog'), 'Weight');
  await weigh(other.page, '72');
  await expect(button(other.page, /^Weight, 72/)).toBeVisible();
  // Looking again without a connection must bring neither the entry nor a lasting fault: the same
  // step has to find it once the phone is online.
  await lookAgain(page);
  await expect(button(page, /^Weight/)).toHaveCount(0);
  await context.setOffline(false);
  await lookAgain(page);
  await press(page, /^Weight, 72/, 'More actions', 'Edit');
  await weigh(page, '73');
  await expect(page.getByText('73 kg').first()).toBeVisible();
  // The second phone still lists 72 kg. It has to look again before the row with 73 can be
  // pressed.
  await lookAgain(other.page);

  // Both have it open when one removes it.
  await press(other.page, /^Weight, 73/);
  await expect(other.page.getByText('73 kg').first()).toBeVisible();
  // The first phone really removes the entry. The second then removes one that is already gone,
  // and must end in the diary just the same, with no alert.
  for (const phone of [{ app, page }, other]) {
    await press(phone.page, 'More actions', 'Remove');
    await phone.app.answerAlert('removed from your diary', 'Yes');
    await expect(button(phone.page, /^Steps/)).toBeVisible();
    await expect(button(phone.page, /^Weight/)).toHaveCount(0);
    await expect(phone.page.getByRole('alertdialog')).toHaveCount(0);
  }
});

test("a member's name and challenge are the same on both phones", async ({ app, page, other }) => {
  test.slow();
  await app.open('training');
  await other.app.open('training');
  await press(other.page, /^Six weeks of sweat/, 'Join challenge', 'OK', 'Back', 'My profile', 'Account settings');
  await field(other.page, 'First name').fill('Zoë');
  // Waiting for "Saved" makes sure that the name has reached the server before the first phone
  // opens its form.
  await press(other.page, 'Save', 'Saved');

  // This phone loaded its list before the other one joined, so the challenge page must find out by
  // itself that the member takes part.
  await press(page, /^Six weeks of sweat/);
  await expect(page.getByText('Your current position')).toBeVisible();
  await expect(button(page, 'Join challenge')).toHaveCount(0);
  await press(page, 'Back', 'My profile', 'Account settings');
  await expect(field(page, 'First name')).toHaveValue('Zoë');

  // The form is still open on the other phone, which the member takes up again.
  await field(page, 'Last name').fill('Lind');
  await press(page, 'Save', 'Saved');
  // The form was saved before and has no changes of its own, so taking up the phone may fill in
  // the new last name.
  await takeUp(other.page);
  await expect(field(other.page, 'Last name')).toHaveValue('Lind');
});

test('members follow each other, comment and share, and each sees what the other does', async ({
  app,
  page,
  other: tomas,
}) => {
  test.slow();
  await signIn(tomas, 'pelno', 'tomas');
  await app.open('friend-private');
  await tab(tomas.page, 'Social').click();
  await press(tomas.page, 'OK');
  await tab(tomas.page, 'Friends').click();
  await field(tomas.page, 'Find and add friends').fill('alex');
  await press(tomas.page, 'Alex Berg', 'Accept friend request');
  await expect(button(tomas.page, 'Following')).toBeVisible();
  // The request has been accepted, but this phone has not looked again and still shows the old
  // state. The change of tab below brings the new one.
  await expect(button(page, 'Request sent')).toBeVisible();
  await tab(page, 'Challenges').click();
  await tab(page, 'Social').click();
  await expect(button(page, 'Following')).toBeVisible();

  // The locator belongs to the second phone and is looked up at each use, so it serves again when
  // the reply is read there.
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
  // The notification has to lead to the comment itself, as the answer is written on the page that
  // it opens.
  await press(page, /notifications/i, /^Tomas Vik has commented/);
  await expect(button(page, /Well done!/)).toBeVisible();
  await field(page, 'Comment').fill('Thank you!');
  await press(page, 'Send');
  await expect(button(page, /Thank you!/)).toBeVisible();

  await press(run, 'Comment');
  await expect(button(tomas.page, /Thank you!/)).toBeVisible();
  await press(tomas.page, 'Back');
  await tab(tomas.page, 'My training').click();
  await press(tomas.page, /notifications/i, /^Alex Berg has sent you a workout/, 'Accept', 'Go to workout');
  await expect(button(tomas.page, 'Start workout')).toBeVisible();
});

test('a comment and an entry that one phone deletes leave the other at its next look', async ({ app, page, other }) => {
  test.slow();
  // Only a row that ends with a colon and this text counts, so the text in the input field is not
  // taken for the comment.
  const comment = (phone: Page) => button(phone, /: Deleted soon$/);
  const run = page.getByRole('article').filter({ hasText: 'Morning run' });
  await app.open('social');
  await press(run.first(), 'Comment');
  await field(page, 'Comment').fill('Deleted soon');
  await press(page, 'Send');
  await expect(comment(page)).toBeVisible();
  await press(page, 'Back');
  await other.app.open('social');
  await press(other.page.getByRole('article').filter({ hasText: 'Morning run' }).first(), 'Comment');
  await press(other.page, 'Close', 'Remove');
  await other.app.answerAlert('delete this comment', 'Yes');
  await expect(comment(other.page)).toHaveCount(0);
  await press(run.first(), 'Comment');
  // Another comment must be seen first. Otherwise the absence checked next could just mean that
  // the list has not loaded yet.
  await expect(button(page, /Great pace/)).toBeVisible();
  await expect(comment(page)).toHaveCount(0);

  // Both phones open the same entry before one removes it, so the first has to notice that what it
  // shows is gone.
  for (const phone of [app, other.app]) await phone.open('diary-torvane');
  await press(other.page, 'More actions', 'Remove');
  await other.app.answerAlert('removed from your diary', 'Yes');
  await takeUp(page);
  await expect(button(page, 'More actions')).toHaveCount(0);
});

test('what two phones write in the same part of a letter, or in the same post, is all kept', async ({
  app,
  page,
  context,
  other,
}) => {
  test.slow();
  const text = (phone: Page) => field(phone, 'Write here...');
  // Both begin to write before either has saved, so neither knows the other's text.
  for (const phone of [{ app, page }, other]) {
    await phone.app.open('letter');
    await press(phone.page.getByRole('group', { name: 'Part 3' }), 'Write');
  }
  await text(page).fill('By the lake');
  await text(other.page).fill('In the woods');
  // The second phone saves first. What the first one writes is from then on based on an old state.
  await press(other.page, 'Save');
  await context.setOffline(true);
  await press(page, 'Save');
  // This is the lost connection and not yet the conflict. The text must stay in the field for the
  // next try.
  await app.answerAlert('Failed');
  await context.setOffline(false);
  await press(page, 'Save');
  await app.answerAlert('Changed on another phone');
  // Nothing is chosen between the two: the phone's own text comes first, then a blank line, then
  // the other's. It is saved only by the next press, so the member can still change it.
  await expect(text(page)).toHaveValue('By the lake\n\nIn the woods');
  await press(page, 'Save');
  // The blank line between the two texts counts as a single space in the name of the button.
  await expect(button(page, 'Part 3, By the lake In the woods')).toBeVisible();
  await takeUp(other.page);
  await expect(button(other.page, 'Part 3, By the lake In the woods')).toBeVisible();

  // One deletes the post that the other is rewriting.
  for (const phone of [{ app, page }, other]) {
    await phone.app.open('journal-post');
    await press(phone.page, 'More actions', 'Edit');
  }
  // The post is changed and then deleted while the first phone still has its older text open for
  // editing.
  await text(other.page).fill('Slower still');
  await press(other.page, 'Update', 'More actions', 'Delete');
  await press(other.page.getByRole('dialog'), 'Delete');
  await expect(button(other.page, 'More actions')).toHaveCount(0);
  await text(page).fill('Not so slow');
  // The wait must begin together with the press, since the response could be missed if it came
  // first. Only then is the journal opened.
  await Promise.all([page.waitForResponse(/v3\/image\?/), press(page, 'Update')]);
  await app.open('journal');
  // The deleted post is there again with the text of the first phone, and exactly once: the update
  // neither gets lost nor makes a second post.
  await expect(button(page, /^A slow morning, Today, Not so slow/)).toHaveCount(1);
});

test('what two phones change of the same workout, or the same measurement, is all kept', async ({
  app,
  page,
  other,
}) => {
  test.slow();
  const phones = [{ app, page }, other];
  for (const phone of phones) {
    await phone.app.open('training');
    await press(phone.page, /^Morning run/, 'More actions', 'Edit');
  }
  await field(other.page, /^Name your workout/).fill('Along the river');
  await press(other.page, 'Save workout');
  await expect(other.page.getByText('Along the river').last()).toBeVisible();
  // The form here was opened before the other phone changed the name, so it may hold the old one.
  // Saving the comment must not bring that back.
  await field(page, 'Comment').fill('Windy');
  await press(page, 'Save workout');
  await expect(page.getByText('Windy', { exact: true })).toBeVisible();
  await expect(page.getByText('Along the river').last()).toBeVisible();

  await press(page, 'Back', 'Add to diary', 'Measure');
  await fill(page, { Chest: '100', Thigh: '60' });
  await press(page, 'Send');
  await expect(button(page, /^Measure/)).toBeVisible();
  await press(other.page, 'Back');
  await lookAgain(other.page);
  // Both forms start from chest 100 and thigh 60. The second phone sends 101 for the chest, and
  // the first then changes the thigh to 61 with 100 still in its form. Both 101 and 61 must be
  // left.
  for (const phone of phones) await press(phone.page, /^Measure/, 'More actions', 'Edit');
  await fill(other.page, { Chest: '101' });
  await press(other.page, 'Send');
  await expect(other.page.getByText('101 cm')).toBeVisible();
  await fill(page, { Thigh: '61' });
  await press(page, 'Send');
  for (const size of ['61 cm', '101 cm']) await expect(page.getByText(size, { exact: true })).toBeVisible();
});

/** Tomorrow's class with one place left. */
async function openLastPlace(page: Page) {
  // The arrow key moves from the selected day to the next, which is tomorrow when the calendar has
  // just been opened.
  await page.getByRole('tab', { name: /may/i, selected: true }).press('ArrowRight');
  await button(page, /^Core express, 10:30, .*1 vacancy$/).click();
}

async function cancelClass({ app, page }: { app: App; page: Page }) {
  await press(page, 'Cancel');
  await app.answerAlert('cancel this workout', 'Yes');
  // Which of the two is offered depends on whether the place has meanwhile been taken by someone
  // else or by a queue.
  await expect(button(page, /^(Book|Line up)$/)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
}

test('a class is booked, seen and cancelled on either phone of a member', async ({ app, page, other }) => {
  test.slow();
  await other.app.open('booking-start');
  await tab(other.page, 'My reservations').click();
  // The list must have loaded before the class is booked, so that the new row can come only from
  // taking up the phone.
  await expect(button(other.page, /Booked$/).first()).toBeVisible();
  await app.open('booking-calendar');
  await openLastPlace(page);
  await press(page, 'Book');
  await expect(button(page, 'Cancel')).toBeVisible();

  await takeUp(other.page);
  await button(other.page, /^Core express, 21 May, 10:30/).click();
  await cancelClass(other);
  // The first phone still shows it as booked.
  await cancelClass({ app, page });
  // Both phones ask for the same place at the same time, for one member. Whichever comes second
  // must also end up as booked, not in the queue and not with an alert.
  await Promise.all([press(page, 'Book'), press(other.page, 'Book')]);
  for (const phone of [page, other.page]) await expect(button(phone, 'Cancel')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('who comes too late for the last place is in line, and may leave when the place has become theirs', async ({
  app,
  page,
  other: kim,
}) => {
  test.slow();
  await kim.app.open('booking-class-new');
  await press(kim.page, 'Back', 'Group classes');
  await openLastPlace(kim.page);
  await app.open('booking-calendar');
  // Both members have the class open while one place is left, so the first phone still offers
  // "Book" after the place has gone.
  await openLastPlace(page);
  await press(kim.page, 'Book');
  await kim.app.answerAlert('approve the terms', 'Booking terms');
  await press(kim.page, 'Accept');
  // The booking must be finished before the first phone presses, or it would be open who gets the
  // place.
  await expect(button(kim.page, 'Cancel')).toBeVisible();

  await press(page, 'Book');
  await app.answerAlert('You have been queued');
  await expect(page.getByText('Queue position 1').last()).toBeVisible();
  await cancelClass(kim);
  // The other member has just cancelled, so the place has passed on, while this page still speaks
  // of the queue. Leaving must then give up the booking itself, and the class is free to book
  // again.
  await press(page, 'Leave the queue');
  await app.answerAlert('cancel this workout', 'Yes');
  await expect(button(page, 'Book')).toBeVisible();
});

test("a studio's class that is booked on one phone shows in the other's list, and is cancelled on both", async ({
  app,
  page,
  other,
}) => {
  for (const phone of [{ app, page }, other]) {
    await phone.app.open('studio-classes');
    await phone.page.getByRole('tab', { name: /may/i, selected: true }).press('ArrowRight');
  }
  const row = (phone: Page) => button(phone, /, 20:00, /);
  await row(page).click();
  await press(page, 'Book', 'OK');
  await takeUp(other.page);
  await expect(row(other.page)).toContainText('Booked');
  await row(other.page).click();
  // The second cancellation meets a class that is already cancelled, and must show the same
  // "Cancelled" dialog as the first.
  for (const phone of [{ app, page }, other]) {
    await press(phone.page, 'Cancel');
    await phone.app.answerAlert('cancel this workout', 'Yes');
    await press(phone.page.getByRole('dialog', { name: 'Cancelled' }), 'OK');
  }
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a product that was paid on one phone is not paid again on the other', async ({ app, page, other }) => {
  // Both pages are opened before the purchase, so both show the price.
  for (const phone of [app, other.app]) await phone.open('product-text', { edition: 'zenvik' });
  await press(page, '49 SEK');
  await page.frameLocator('iframe').getByRole('button', { name: 'Paid' }).click();
  // The thanks for the purchase.
  await press(page, 'OK');
  await expect(button(page, 'Open')).toBeVisible();
  // The price here is out of date. Pressing it must find the purchase and offer "Open" instead of
  // a payment page.
  await press(other.page, '49 SEK');
  await expect(button(other.page, 'Open')).toBeVisible();
  await expect(other.page.locator('iframe')).toHaveCount(0);

  await press(page, 'Add to favorites');
  await expect(button(page, 'Remove from favorites')).toBeVisible();
  await takeUp(other.page);
  await expect(button(other.page, 'Remove from favorites')).toBeVisible();
  // The second removal finds no favorite left to remove, and has to end with the same button as
  // the first.
  for (const phone of [page, other.page]) {
    await press(phone, 'Remove from favorites');
    await expect(button(phone, 'Add to favorites')).toBeVisible();
  }
});

test('who was removed from a group keeps what they were writing to it, and is asked to join', async ({
  app,
  page,
  other: maja,
}) => {
  test.slow();
  await signIn(maja, 'zenvik', 'maja');
  await tab(maja.page, 'Social').click();
  await press(maja.page, 'OK');
  await tab(maja.page, 'Groups').click();
  await press(maja.page, 'Morning runners', 'Create new post');
  // The text is written before the removal, so the member learns of it only on trying to post.
  await maja.page.getByRole('textbox').fill('Who runs on Sunday?');

  await app.open('group', { edition: 'zenvik' });
  await tab(page, 'Members').click();
  await press(page, 'More actions: Maja Lindqvist', 'Remove');
  await app.answerAlert('remove Maja Lindqvist', 'Remove');
  await expect(button(page, 'Maja Lindqvist')).toHaveCount(0);

  await press(maja.page, 'Post');
  await maja.app.answerAlert('Unable to send message');
  // The refused post leaves the text where it was. The group page shows that the member is out
  // only after the composer has been closed.
  await expect(maja.page.getByRole('textbox')).toHaveValue('Who runs on Sunday?');
  await press(maja.page, 'Close');
  await maja.app.answerAlert('Discard changes?', 'Yes');
  await expect(button(maja.page, 'Join group')).toBeVisible();
  await expect(button(maja.page, 'Create new post')).toHaveCount(0);
});

test("a program's task that is done on one phone is done in the plan on the other", async ({ app, page, other }) => {
  for (const phone of [app, other.app]) await phone.open('program-week');
  await press(other.page, /^Evening stretch, Task, Planned/, 'Save as performed');
  await expect(button(other.page, /^Evening stretch, Task, Performed/)).toBeVisible();
  // The first phone opened the week when the task was still planned, and is not told of the change
  // until it is taken up.
  await takeUp(page);
  await expect(button(page, /^Evening stretch, Task, Performed/)).toBeVisible();
});

test('a coach and a client write to each other, and a message that one deletes is gone for both', async ({
  app,
  page,
  other: nora,
}) => {
  test.slow();
  const message = (phone: Page) => field(phone, 'Write a message...');
  await app.open('program');
  await press(page, 'Chat');
  await message(page).fill('The squats were heavy.');
  await press(page, 'Send');
  // The message must have been delivered before the coach signs in, whose notification is looked
  // for next.
  await expect(page.getByText('Delivered')).toBeVisible();
  await press(page, 'Back');

  await signIn(nora, 'pelno', 'nora.coach');
  await press(nora.page, /notifications/i, /^Alex Berg has sent you a message/);
  await expect(nora.page.getByText('The squats were heavy.').last()).toBeVisible();
  await message(nora.page).fill('Good!');
  await press(nora.page, 'Send');
  await expect(nora.page.getByText('Delivered')).toBeVisible();

  // The chat was left with Back, so the answer is announced by a button that counts the new
  // messages.
  await takeUp(page);
  await press(page, 'New messages: 1');
  await expect(page.getByText('Good!').last()).toBeVisible();
  await page.getByText('The squats were heavy.').last().click({ button: 'right' });
  await press(page, 'Delete');
  // The coach's chat is still open and shows the message until the phone looks again.
  await takeUp(nora.page);
  for (const phone of [page, nora.page]) await expect(phone.getByText('The squats were heavy.')).toHaveCount(0);
});
