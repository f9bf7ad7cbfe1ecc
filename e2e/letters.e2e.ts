import { expect, type Page } from '@playwright/test';
import { button, field, press } from './support/controls';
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
