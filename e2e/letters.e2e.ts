import { expect, type Page } from '@playwright/test';
import { button, field, fill, press, pressTwice } from './support/controls';
import { test } from './support/fixtures';

async function writePart(page: Page, number: number, text: string) {
  await button(page.getByRole('group', { name: `Part ${number}` }), 'Write').click();
  await field(page, 'Write here...').fill(text);
  await press(page, 'Save');
}

test('a letter is written part by part, also over a bad connection, and shared once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('letter-new');
  await expect(button(page.getByRole('group', { name: 'Part 2' }), 'Write')).toBeDisabled();
  await sandbox.rule({ operation: 'UpdateLetter', drop: true });
  await writePart(page, 1, 'Dear me,\n\n100 % "yours" & <b>mine</b>');
  await app.answerAlert('Failed');
  await expect(field(page, 'Write here...')).toHaveValue('Dear me,\n\n100 % "yours" & <b>mine</b>');
  await press(page, 'Save');
  await expect(page.getByText('Step 2 of your program is now unlocked.')).toBeVisible();
  await press(page, 'I’ll check it out later');

  // The answers to the letter screen's own questions come late.
  await sandbox.rule({ operation: 'GetLetter', delayMs: 1500, times: 3 });
  await writePart(page, 2, 'Second');
  await writePart(page, 3, 'Third');
  await writePart(page, 4, 'Fourth');
  await app.open('letter-new');
  for (const text of [/^Part 1, Dear me/, 'Part 2, Second', 'Part 3, Third', 'Part 4, Fourth']) {
    await expect(button(page, text)).toBeVisible();
  }

  const share = async () => {
    await press(page, 'Share my letter');
    const dialog = page.getByRole('dialog');
    const sure = dialog.getByRole('checkbox');
    if (!(await sure.isChecked())) {
      await expect(button(dialog, 'Share my letter')).toBeDisabled();
      await sure.click();
    }
    await press(dialog, 'Share my letter');
  };
  // The letter arrives, but not the answer.
  await sandbox.rule({ operation: 'SendLetter', drop: true, afterwards: true });
  await share();
  await app.answerAlert('Failed');
  await expect(page.getByText('Congratulations!')).toHaveCount(0);
  await share();
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText('Your letter has been shared!')).toBeVisible();
  expect(
    (await sandbox.requests('graphql/chain')).filter(({ body }) => body.includes('mutation SendLetter')),
  ).toHaveLength(1);
});

test('a double press saves one post, with its line breaks', async ({ app, page, sandbox }) => {
  await app.open('journal-post-new');
  await fill(page, { 'Title...': 'Salt & pepper', 'Write here...': 'First line\n\nSecond + 100 %' });
  await sandbox.rule({ path: 'v3/image', drop: true, afterwards: true });
  await pressTwice(page, 'Save');
  // The answer was lost, not the post.
  await app.answerAlert('Failed', 'Retry');
  await expect(button(page, 'Save')).toHaveCount(0);

  await app.open('journal');
  const post = button(page, /^Salt & pepper, Today, First line/);
  await expect(post).toHaveCount(1);
  const [{ form } = { form: {} }, ...others] = await sandbox.requests('POST .*v3/image$');
  expect(others).toEqual([]);
  expect(form).toMatchObject({
    title: 'Salt & pepper',
    description: 'First line\n\nSecond + 100 %',
    access: 'private',
  });
});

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
  await expect(field(page, 'Write here...')).toHaveValue('One');
  await field(page, 'Write here...').fill('Two');
  await sandbox.rule({ path: 'v3/image', status: 500 });
  await press(page, 'Update');
  await app.answerAlert('Failed', 'Cancel');
  await press(page, 'Back');
  await expect(page.getByText('One', { exact: true })).toBeVisible();

  await press(page, 'More actions', 'Delete');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('One', { exact: true })).toHaveCount(0);
  await app.open('journal');
  await expect(page.getByText('Yesterday')).toBeVisible();
  await expect(page.getByText('One', { exact: true })).toHaveCount(0);
});
