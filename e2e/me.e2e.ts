/*
 * These tests cover the Me tab and the pages around it: statistics, body values, measures, test
 * results and surveys. They steer the app by roles and accessible names, and read figures from
 * those names where a chart has no text of its own. Several make one request fail through the
 * sandbox and then expect a retry, or a return to the tab, to bring the data. Where the screen
 * can't show what was stored or asked for, the recorded requests are compared in the order in
 * which they were made.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';

const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click();

test("Zenvik's Me tab shows the chosen statistic, and new figures after a pull", async ({ app, page, sandbox }) => {
  await app.open('me');
  // The bars are told apart from other pictures by a name such as "w.21: 45", and the part after
  // the colon shows which statistic is drawn.
  const bars = page.getByRole('img', { name: /^w\.\d+: / });
  await expect(bars.last()).toHaveAccessibleName(/: \d{2,3}$/);
  await expect(page.getByText(/^Running\s\(\d+h/)).toBeVisible();
  await choose(page, 'Workouts');
  // One digit directly after the colon and space: "w.21: 3" passes here but not the check for two
  // or three digits above, so the bars must have changed with the choice.
  await expect(bars.last()).toHaveAccessibleName(/: \d$/);
  await expect(page.getByText(/^Running\s\(\d+\)$/)).toBeVisible();
  await choose(page, 'Steps');
  await expect(bars.last()).toHaveAccessibleName(/k$/);
  await expect(page.getByText('Activity mix')).toBeHidden();

  await sandbox.rule({ path: 'statistic/training', status: 500 });
  await button(page, 'Refresh').press('Enter');
  await press(page, 'Retry');
  await expect(button(page, 'Retry')).toBeHidden();
  // The figures still end in "k", so the choice of steps has outlived both the failure and the
  // retry.
  await expect(bars.last()).toHaveAccessibleName(/k$/);

  await press(page, /120/);
  await press(page.getByRole('dialog'), 'OK');
  await press(page, 'InBody, 2026-05-08');
  await expect(page.getByText('InBody score')).toBeVisible();
  await press(page, 'Show more', 'More actions', 'Remove');
  await app.answerAlert('Are you sure?', 'Yes');
  await expect(button(page, /^InBody/).first()).toHaveAccessibleName('InBody, 2026-03-07');
});

test('a return to the Me tab brings what was logged on another one, and what had failed', async ({
  app,
  page,
  sandbox,
}) => {
  // Set before the app opens, because it is the tab's first load that has to fail.
  await sandbox.rule({ path: 'statistic/activities', status: 500 });
  await app.open('me');
  await expect(page.getByText('Current')).toBeVisible();
  await expect(button(page, 'Retry')).toBeVisible();
  await tab(page, 'My training').click();
  await press(page, 'Add to diary', 'Weight');
  await field(page, 'Weight (kg)').fill('61.5');
  await press(page, 'Save weight');
  await tab(page, 'Me').click();
  // The same weight may stand in several places, some of them hidden, and Playwright refuses an
  // assertion on more than one match.
  await expect(page.getByText('61.5').filter({ visible: true }).first()).toBeVisible();
  // Nobody has pressed Retry, so coming back to the tab must itself have loaded what was missing.
  await expect(button(page, 'Retry')).toBeHidden();
});

test('measures in inches are stored once, and keep their centimetres when only a comment changes', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training-imperial');
  // The wheel acts where the mouse is, so the pointer has to be over the row of days first. The
  // negative distance then scrolls left, towards earlier days.
  await tab(page, 'Monday 18 May').hover();
  await page.mouse.wheel(-300, 0);
  await tab(page, 'Sunday 17 May').click();
  await press(page, 'Add to diary', 'Measure');
  await expect(page.getByText('Sunday 17 May')).toBeVisible();
  await field(page, 'Chest').fill('39');
  await field(page, 'Thigh').fill('22,5');
  await sandbox.rule({ method: 'POST', path: 'v3/measurement$', status: 400 });
  await press(page, 'Send');
  await app.answerAlert('Failed to send measurements');
  // Typed as "22,5": the comma has become a point, and the value has survived the refused request.
  await expect(field(page, 'Thigh')).toHaveValue('22.5');
  await press(page, 'Send');
  await press(page, /^Measure/);
  await expect(page.getByText('22.5 in')).toBeVisible();

  await press(page, 'More actions', 'Edit');
  await expect(field(page, 'Chest')).toHaveValue('39');
  await expect(field(page, 'Waist')).toBeHidden();
  await field(page, 'Chest, Comment').fill('After training');
  await press(page, 'Send');
  await expect(page.getByText('After training')).toBeVisible();

  // The pattern starts with the method, so reads of the same path are not counted.
  const sent = await sandbox.requests('POST .*v3/measurement');
  // The skipped first request is the one refused with status 400. Then come the accepted one and
  // the edit.
  const [, first, edit] = sent.map(({ form }) => ({ ...form, measurements: JSON.parse(form.measurements ?? '') }));
  expect(sent).toHaveLength(3);
  // 39 / 0.3937 is about 99.06 cm and 22.5 / 0.3937 about 57.15 cm. The numbers are compared
  // unrounded, and the list must hold just these two, so fields left empty are not sent.
  expect(first).toMatchObject({ date: '2026-05-17', measurements: [{ value: 39 / 0.3937 }, { value: 22.5 / 0.3937 }] });
  expect(edit).toMatchObject({
    date: '2026-05-17',
    measurements: [{ value: 39 / 0.3937, comment: 'After training' }, { value: 22.5 / 0.3937 }],
  });
});

test('the history of a test value comes after a failure, and its button names what is shown', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('diary-test');
  await press(page, /^Plank/);
  await expect(page.getByText('96 s').filter({ visible: true }).first()).toBeVisible();

  await sandbox.rule({ path: 'testvalue', drop: true });
  await press(page, /Last 3 months/);
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio', { name: 'This year' }).click();
  // A click goes to the middle of an element by default, where the sheet may lie, so a point near
  // the corner is given.
  await page.getByTestId('backdrop').click({ position: { x: 50, y: 50 } });
  // The button still says "Last 3 months": a choice made in the sheet counts only after Select.
  await press(page, /Last 3 months/);
  await sheet.getByRole('radio', { name: 'This year' }).click();
  await press(sheet, 'Select');
  await press(page, 'Retry');
  await expect(page.getByText('96 s').filter({ visible: true }).first()).toBeVisible();
  await expect(button(page, /This year/)).toBeVisible();
  const queries = (await sandbox.requests('testvalue')).map(({ query }) => query.start_date);
  // The first date belongs to the opening, the second to the dropped request after Select, the
  // third to Retry. Closing the sheet by its backdrop asked for nothing.
  expect(queries).toEqual(['2026-02-20', '2026-01-01', '2026-01-01']);
});

test("Marvo's statistics pages go without the weight, and the address holds the language", async ({ app, page }) => {
  await app.open('stats-pages-marvo');
  await expect(page.frameLocator('iframe').getByText('Week 21')).toBeVisible();
  await expect(page.getByRole('tablist').filter({ hasText: 'Exercise' }).getByRole('tab')).toHaveText([
    'Exercise',
    'Steps',
  ]);
  await tab(page, 'Exercise').click();
  // The frame is found by its address, so this fails if the language is absent from it, even when
  // the page looks right.
  await expect(page.frameLocator('iframe[src*="/en/mobilestats/index/"]').getByText('Week 21')).toBeVisible();
});

test("Torvane's tab of tests opens one that was done", async ({ app, page }) => {
  await app.open('training-torvane');
  await tab(page, 'LIFO').click();
  await expect(button(page, 'Start survey')).toHaveCount(2);
  await press(page, /^Lifestyle test/);
  await expect(page.getByText('You move a lot.')).toBeVisible();
});
