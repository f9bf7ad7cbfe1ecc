/*
 * Follows letters and journal posts from writing to storing, mostly over a connection that fails
 * or lags. Sandbox rules drop, delay or refuse a call, and held requests let the member leave a
 * page before its save is answered. The tests then check that nothing written is lost and nothing
 * is stored twice, by the list on the page or by counting requests. A rule or a hold has to be in
 * place before the press that sends the request.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, fill, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

async function writePart(page: Page, number: number, text: string) {
  // Each part has a Write button of its own, so it is looked for within its group. The outcome of
  // the save is left to the caller, because some saves here are meant to fail.
  await button(page.getByRole('group', { name: `Part ${number}` }), 'Write').click();
  await field(page, 'Write here...').fill(text);
  await press(page, 'Save');
}

test('a letter is written part by part, also over a bad connection, and opens the weeks of its program', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('letters-home-new');
  await button(page, 'Get Started').last().click();
  await press(page, 'Select start date', 'Select', 'OK', 'Back', 'To my letter');
  // The second part stays locked until the first has been saved.
  await expect(button(page.getByRole('group', { name: 'Part 2' }), 'Write')).toBeDisabled();
  await sandbox.rule({ operation: 'UpdateLetter', drop: true });
  // Blank lines, quotes, an ampersand and markup must come back as plain text when the failed save
  // leaves them in the field.
  await writePart(page, 1, 'Dear me,\n\n100 % "yours" & <b>mine</b>');
  await app.answerAlert('Failed');
  await expect(field(page, 'Write here...')).toHaveValue('Dear me,\n\n100 % "yours" & <b>mine</b>');
  await press(page, 'Save');
  await expect(page.getByText('Step 2 of your program is now unlocked.')).toBeVisible();
  await press(page, 'Take me to next step');
  await expect(tab(page, 'Step 2')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Step 2')).toBeInViewport();

  // The answers to the screens' own questions come late.
  await press(page, 'To my letter');
  // Reads of the letter now lag 1.5 seconds behind the two saves that follow. An answer that comes
  // late must not wipe out a part written in the meantime.
  await sandbox.rule({ operation: 'GetLetter', delayMs: 1500, times: 3 });
  await writePart(page, 2, 'Second');
  await writePart(page, 3, 'Third');
  await expect(button(page, 'Part 3, Third')).toBeVisible();
  // After a reload nothing is left in the page's memory, so the parts shown come from what was
  // stored.
  await page.reload();
  await press(page, 'To my letter');
  for (const text of [/^Part 1, Dear me/, 'Part 2, Second', 'Part 3, Third']) {
    await expect(button(page, text)).toBeVisible();
  }
});

test('a finished letter is shared once, and kept under the name of its program', async ({ app, page, sandbox }) => {
  await app.open('letters-home');
  await press(page, 'To my letter');
  await expect(button(page, 'Share my letter')).toBeDisabled();
  await writePart(page, 3, 'Third');
  await writePart(page, 4, 'Fourth');

  await press(page, 'Share my letter');
  const dialog = page.getByRole('dialog');
  // The dialog's own button waits for the check box. It has the same name as the button on the
  // page, so it is looked for inside the dialog.
  await expect(button(dialog, 'Share my letter')).toBeDisabled();
  await dialog.getByRole('checkbox').click();
  // The letter arrives, but not the answer.
  await sandbox.rule({ operation: 'SendLetter', drop: true, afterwards: true });
  await press(dialog, 'Share my letter');
  await app.answerAlert('Failed');
  await expect(page.getByText('Congratulations!')).toHaveCount(0);
  await press(page, 'Share my letter');
  await press(dialog, 'Share my letter');
  await press(page, 'Continue');
  await expect(page.getByText('Your letter has been shared!')).toBeVisible();
  const calls = await sandbox.requests('graphql/chain');
  // The first press had already delivered the letter. One mutation in all means that the second
  // press found this out and did not send again.
  expect(calls.filter(({ body }) => body.includes('mutation SendLetter'))).toHaveLength(1);

  await press(page, 'Back', 'My profile', 'My letters', /^Ten quiet minutes, Letter 3/);
  await expect(page.getByRole('heading', { name: 'Ten quiet minutes' }).last()).toBeVisible();
  await expect(page.getByText('Fourth', { exact: true })).toBeVisible();
});

test('letters can be read where the service does not tell which programs they go with', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.rule({ path: 'graphql/chain', certainOnly: true, times: 99 });
  await app.open('my-letters');
  await press(page, /^Letter 3, Dear Alex/);
  await expect(page.getByText(/^Dear Alex/).last()).toBeVisible();
  await expect(page.getByRole('group', { name: 'Part 4' })).toBeVisible();
});

test('letters show before it is known which programs they go with', async ({ app, page, sandbox }) => {
  // The answer is a minute late, so the letter has to be shown without it.
  await sandbox.rule({ operation: 'ListLetterOrders', delayMs: 60_000, times: 9 });
  await app.open('my-letters');
  await press(page, /^Letter 3, Dear Alex/);
  await expect(page.getByRole('group', { name: 'Part 4' })).toBeVisible();
});

test('a double press saves one post, with its line breaks', async ({ app, page, sandbox }) => {
  await app.open('letters-home');
  await tab(page, 'Journal').click();
  await press(page, 'Write a diary post');
  await fill(page, { 'Title...': 'Salt & pepper', 'Write here...': 'First line\n\nSecond + 100 %' });
  await sandbox.rule({ path: 'v3/image', drop: true, afterwards: true });
  await pressTwice(page, 'Save');
  // The answer was lost, not the post.
  await app.answerAlert('Failed', 'Retry');
  const post = button(page, /^Salt & pepper, Today, First line/);
  await expect(post).toHaveCount(1);
  // Takes the first post apart from the rest. If none was sent, the empty form makes the
  // comparison below fail with a readable message. No others means that neither the second press
  // nor Retry stored the post again.
  const [{ form } = { form: {} }, ...others] = await sandbox.requests('POST .*v3/image$');
  expect(others).toEqual([]);
  expect(form).toMatchObject({
    title: 'Salt & pepper',
    description: 'First line\n\nSecond + 100 %',
    access: 'private',
  });
});

test("today's post is yesterday's when the member comes back on the next day", async ({ app, page }) => {
  await app.installClock();
  await app.open('journal');
  await expect(button(page, /^A slow morning, Today/)).toBeVisible();
  await app.stayAway(1);
  await expect(button(page, /^A slow morning, Yesterday/)).toBeVisible();
});

// Updating a post first reads it and then saves it. Each round holds back one of the two requests,
// so the member leaves during either step.
for (const [moment, held] of [
  ['looked at', /v6\/image/],
  ['saved', /v3\/image/],
] as const) {
  test(`a member can leave a post that is being ${moment} without a question, and stays on its page`, async ({
    app,
    page,
  }) => {
    await app.open('journal');
    await press(page, /^A slow morning/, 'More actions', 'Edit');
    await field(page, 'Write here...').fill('On its way');
    const release = await holdBack(page, held);
    await press(page, 'Update');
    await page.goBack();
    await expect(field(page, 'Write here...')).toBeHidden();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    // The wait starts before the release, since the answer may come at once.
    const saved = page.waitForResponse(/v3\/image/);
    release();
    // Waits for the whole body and not only the headers, so that the page has the answer before
    // its text is checked.
    await (await saved).finished();
    await expect(page.getByText('On its way', { exact: true })).toBeVisible();
  });
}

test('a post that is edited twice keeps the first edit, also when a try fails', async ({ app, page, sandbox }) => {
  await app.open('journal-post');
  const edit = async (text: string) => {
    await press(page, 'More actions', 'Edit');
    await field(page, 'Write here...').fill(text);
    await press(page, 'Update');
  };
  await edit('One');
  await expect(page.getByText('One', { exact: true })).toBeVisible();
  await press(page, 'More actions', 'Edit');
  // The second edit must start from the first one's words and not from those the post was opened
  // with.
  await expect(field(page, 'Write here...')).toHaveValue('One');
  await field(page, 'Write here...').fill('Two');
  await sandbox.rule({ path: 'v3/image', status: 500 });
  await press(page, 'Update');
  await app.answerAlert('Failed', 'Cancel');
  // The failed edit is still unsaved, so leaving asks. "No" keeps "Two" in the field; "Yes" brings
  // back "One", the last words that were stored.
  await page.goBack();
  await app.answerAlert('Discard changes?', 'No');
  await expect(field(page, 'Write here...')).toHaveValue('Two');
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'Yes');
  await expect(page.getByText('One', { exact: true })).toBeVisible();

  await press(page, 'More actions', 'Delete');
  // The menu has a Delete of its own, so the confirming one is sought inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('One', { exact: true })).toHaveCount(0);
  await app.open('journal');
  // Waits until the journal has loaded, as an empty page would not show the deleted post either.
  await expect(page.getByText('Yesterday')).toBeVisible();
  await expect(page.getByText('One', { exact: true })).toHaveCount(0);
});

test('the highlighted tab asks before a post is dropped, as Back does', async ({ app, page }) => {
  await app.open('letters-home');
  await tab(page, 'Journal').click();
  await press(page, 'Write a diary post');
  const text = field(page, 'Write here...');
  await text.fill('Half a page');
  await tab(page, 'My Program').click();
  await app.answerAlert('Discard changes?', 'No');
  await expect(text).toHaveValue('Half a page');
  await tab(page, 'My Program').click();
  await app.answerAlert('Discard changes?', 'Yes');
  await expect(button(page, 'Write a diary post')).toBeVisible();
});

test('a part of a letter that was left while its save failed is there when it is opened again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('letters-home');
  await press(page, 'To my letter');
  // The first round types the text, leaves, and cancels the failed save. The second finds the same
  // text waiting without typing it, fails again, and stores it through Retry.
  for (const answer of ['Cancel', 'Retry']) {
    await sandbox.rule({ operation: 'UpdateLetter', status: 500 });
    await button(page.getByRole('group', { name: 'Part 3' }), 'Write').click();
    if (answer === 'Cancel') await field(page, 'Write here...').fill('Third');
    await expect(field(page, 'Write here...')).toHaveValue('Third');
    // Held only once the part is open, so that just the save is caught and the member can leave
    // before it fails.
    const release = await holdBack(page, /graphql/);
    await press(page, 'Save');
    await page.goBack();
    await expect(field(page, 'Write here...')).toBeHidden();
    release();
    await app.answerAlert('Failed', answer);
  }
  await expect(button(page, 'Part 3, Third')).toBeVisible();
});

test('the journal shows a post that was still being saved when the member came back to it', async ({ app, page }) => {
  await app.open('letters-home');
  await tab(page, 'Journal').click();
  await press(page, 'Write a diary post');
  await fill(page, { 'Title...': 'On its way', 'Write here...': 'It arrives late' });
  const release = await holdBack(page, /v3\/image/);
  await press(page, 'Save');
  await page.goBack();
  // The journal is already in view when the save is let go, so the new post has to be added to a
  // list that was shown without it.
  await expect(button(page, 'Write a diary post')).toBeVisible();
  release();
  await expect(button(page, /^On its way, Today/)).toBeVisible();
});

test('a post whose answer was lost after it was left is not stored again with the words that were kept', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('letters-home');
  await tab(page, 'Journal').click();
  await press(page, 'Write a diary post');
  await fill(page, { 'Title...': 'Only once', 'Write here...': 'And no more' });
  // Limited to POST, so that reading the list still works. The post is stored, but its answer is
  // lost.
  await sandbox.rule({ method: 'POST', path: 'v3/image', drop: true, afterwards: true });
  const release = await holdBack(page, /v3\/image/);
  await press(page, 'Save');
  await page.goBack();
  await expect(field(page, 'Write here...')).toBeHidden();
  release();
  await app.answerAlert('Failed', 'Cancel');
  await expect(button(page, /^Only once, Today/)).toBeVisible();
  // The words were kept although the post had been stored. Saving them again must end with the
  // same single post in the list.
  await press(page, 'Write a diary post');
  await expect(field(page, 'Write here...')).toHaveValue('And no more');
  await press(page, 'Save');
  await expect(field(page, 'Write here...')).toBeHidden();
  await expect(button(page, /^Only once, Today/)).toHaveCount(1);
});
