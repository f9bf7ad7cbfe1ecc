/*
 * Checks the toplists of a company challenge and of a campaign, going from a list into one entry
 * and back. What was listed before has to be there again on return, and joining after a refusal
 * must list the member once.
 */
import { expect } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';

test('a division opens with its own teams, and the leaderboard still lists all of them', async ({ app, page }) => {
  await app.open('challenge-company');
  await tab(page, 'Leaderboard').click();
  // Leaves out hidden matches, which would otherwise upset the counts.
  const shown = (name: RegExp) => button(page, name).filter({ visible: true });
  // A team's label ends in a percentage, as in "1. Name, 80 %". The divisions don't match, so the
  // count is 4 and not 7.
  const teams = shown(/^\d+\. .*, \d+ %$/);
  // The first four teams, and three divisions.
  await expect(teams).toHaveCount(4);
  // allTextContents doesn't wait, so the count above has to be right first. The comparison at the
  // end polls for the same reason.
  const before = await teams.allTextContents();

  await shown(/^\d\. Old town/).click();
  await expect(shown(/Cobblestones/)).toBeVisible();
  await expect(shown(/Tugboats/)).toHaveCount(0);
  await shown(/Cobblestones/).click();
  await expect(page.getByText('12 Members')).toBeVisible();
  await press(page, 'Back', 'Back');
  await expect.poll(() => teams.allTextContents()).toEqual(before);
});

test('the list of divisions is still there after a look at one, whose teams can be changed for others', async ({
  app,
  page,
}) => {
  await app.open('challenge-toplist-divisions');
  await press(page, /^\d\. Old town/);
  await expect(page.getByRole('heading', { name: 'Teams' })).toBeVisible();
  await press(page, 'Divisions, Show all');
  await expect(page.getByRole('dialog').getByText('Old town')).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Back');
  await expect(button(page, /^\d\. Old town/)).toBeVisible();
});

test('a member joins the campaign once, and leaves it again from its leaderboard', async ({ app, page, sandbox }) => {
  await app.open('campaign');
  // Refuses the first join only, so the second press succeeds.
  await sandbox.rule({ method: 'POST', path: 'campaignchallenge/1/join', status: 500 });
  await press(page, 'Join challenge');
  await app.answerAlert('Failed');
  await press(page, 'Join challenge');
  await expect(page.getByText("You're in!")).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Your current position')).toBeVisible();
  await expect(button(page, 'Join challenge')).toHaveCount(0);

  await press(page, 'Show all');
  // The space after the number keeps out positions such as #250.
  await expect(page.getByText(/^#25 /)).toHaveCount(1);
  await press(page, 'More actions', 'Leave challenge', 'Back');
  await expect(button(page, 'Join challenge')).toBeVisible();
});
