/*
 * Drives the detail page of a statistic in a browser, against a sandbox service. The tests open an
 * entry of the tour, press what a member would press, and read the outcome from the figure beside
 * a title or from the `aria-valuetext` of the chart, which `tipsOf` collects with the arrow key. A
 * `sandbox.rule` has to come before the step that sends the request it changes. Expected dates
 * count back from Wednesday 20 May.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { NOON } from './support/today';

/**
 * Goes up to the parent of the title, so that `toContainText` also sees the value beside it. With
 * no such title in view it matches nothing, which `toBeHidden` accepts.
 */
const figure = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).filter({ visible: true }).last().locator('..');

const chart = (page: Page) => page.getByRole('slider').filter({ visible: true });

/** What the chart says of its last place, and of those before it. */
async function tipsOf(page: Page, count: number): Promise<(string | null)[]> {
  const tips: (string | null)[] = [];
  await chart(page).focus();
  // The key comes before the reading, so the first press lands on the last place. `getAttribute`
  // reads once, and does not wait for a certain value.
  for (let place = 0; place < count; place += 1) {
    await page.keyboard.press('ArrowLeft');
    tips.push(await chart(page).getAttribute('aria-valuetext'));
  }
  return tips;
}

test('a week that cannot be loaded never shows the figures of another', async ({ app, page, sandbox }) => {
  await app.open('statistic-steps');
  await expect(figure(page, 'Total steps')).toBeVisible();
  await press(page, 'Previous', 'Previous');
  await expect(page.getByText('29 April - 06 May')).toBeVisible();
  await expect(figure(page, 'Total steps')).toBeVisible();

  // Set only after the second week has loaded, so that the request for 22 April is the one
  // dropped. That spends the rule, and Retry gets through.
  await sandbox.rule({ path: 'steps/periods', drop: true });
  await press(page, 'Previous');
  await expect(page.getByText('22 April - 29 April')).toBeVisible();
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(figure(page, 'Total steps')).toBeHidden();
  await press(page, 'Retry');
  await expect(figure(page, 'Total steps')).toBeVisible();
});

test('a weighing that is corrected from the history changes the curve, the figures and the axis', async ({
  app,
  page,
}) => {
  await app.open('training-imperial');
  await app.open('statistic-weight');
  await expect(figure(page, 'Current weight')).toContainText('150.8 lb');
  expect(await tipsOf(page, 1)).toEqual(['Tue 19 May, 150.8 lb']);

  await press(page, /^150\.8 lb/);
  await press(page, 'More actions', 'Edit');
  await expect(field(page, 'Weight (lb)')).toHaveValue('150.8');
  await field(page, 'Weight (lb)').fill('200');
  await press(page, 'Save weight');
  await expect(page.getByText('200 lb').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(figure(page, 'Highest weight')).toContainText('200 lb');
  await expect(figure(page, 'Current weight')).toContainText('200 lb');
  await expect(button(page, /^200 lb/)).toBeVisible();
  await expect(page.getByText('250 lb')).toBeVisible();
  // Still the same day in the last place: the correction replaces the weighing, and adds none.
  expect(await tipsOf(page, 1)).toEqual(['Tue 19 May, 200 lb']);
});

test('the curve of the first feeling starts on its day', async ({ app, page }) => {
  await app.open('training-empty');
  await tab(page, 'Monday 18 May').click();
  await press(page, 'Add to diary', 'Shape');
  await page.getByRole('slider').fill('8');
  await press(page, 'Save');
  await expect(button(page, /^Shape/)).toBeVisible();

  await app.open('statistic-form-empty');
  // Monday is two days before the 20th, which makes three places. The fourth press finds nothing
  // further left and reads Monday again, so the curve has no earlier day.
  expect(await tipsOf(page, 4)).toEqual(['Wed 20 May, 8', 'Tue 19 May, 8', 'Mon 18 May, 8', 'Mon 18 May, 8']);
});

test("Fendra's check-ins stay with their tab", async ({ app, page }) => {
  await app.open('statistic-check-ins');
  for (const [span, average] of [
    ['14d', 'Average per day'],
    ['12m', 'Average per week'],
    ['14d', 'Average per day'],
  ] as const) {
    await tab(page, span).click();
    await expect(figure(page, average)).toContainText(/[1-9]/);
    await expect(chart(page)).toHaveAttribute('aria-valuetext', /: [1-9]/);
  }
});

test("Fendra's three kinds of visit on show share the whole ring", async ({ app, page, sandbox }) => {
  // The first three are shown, though the fourth is the largest: 6 + 3 + 1 = 10 gives 60, 30 and
  // 10%. Shares of all 20 would be 30, 15 and 5%.
  const activities = [6, 3, 1, 10].map((value, index) => ({ name: `Kind ${index + 1}`, value }));
  await sandbox.rule({ path: 'fendra/classes', times: 9, body: { status: 'success', result: { activities } } });
  await app.open('statistic-check-ins');
  for (const share of ['60%', '30%', '10%']) await expect(page.getByText(share, { exact: true })).toBeVisible();
});

test('a custom period may span ten years, or end before it starts, and be put right', async ({ app, page }) => {
  await app.open('statistic-minutes');
  await tab(page, 'Custom').click();
  const sheet = page.getByRole('dialog');
  const choose = async (end: RegExp, day: string) => {
    await press(page, end);
    // The button with month and year, such as "May 2026", opens a second dialog over the first,
    // where a day can be typed. `last()` is that one.
    await press(sheet, /^\w+ 20\d\d$/);
    await sheet.last().getByLabel('Date', { exact: true }).fill(day);
    await press(sheet.last(), 'Select');
    await press(sheet, 'Done');
    await expect(sheet).toHaveCount(0);
  };

  await choose(/^From/, '2016-05-20');
  await expect(button(page, 'From, 2016-05-20')).toBeVisible();
  await expect(figure(page, 'Average per month')).toContainText(/\dh/);
  await page.getByRole('radio', { name: 'Yearly' }).click();
  await expect(figure(page, 'Average per year')).toContainText(/\dh/);

  await choose(/^To/, '2016-05-10');
  await expect(page.getByText('Nothing logged in this period').first()).toBeVisible();
  await choose(/^To/, '2026-05-20');
  await expect(figure(page, 'Total time')).toContainText(/\dh/);

  await press(page, /^To/);
  await press(sheet, 'Previous', 'Previous', 'Next');
  await expect(button(sheet, 'April 2026')).toBeVisible();
  // From April 2026, 23 steps back lead to May 2024, where the button stops. The days of 2016
  // above can therefore only be typed.
  for (let month = 0; month < 23; month += 1) await press(sheet, 'Previous');
  await expect(button(sheet, 'May 2024')).toBeVisible();
  await expect(button(sheet, 'Previous')).toBeDisabled();
});

test('a workout that is deleted on its own page leaves the list, which stays as long as it was', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('recent-activities');
  await button(page, /^Morning run/).hover();
  // Turns the wheel again until the latest request is the one for the second page, from offset 25.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect((await sandbox.requests('diarynotation')).at(-1)?.query.offset).toBe('25');
  }).toPass();
  await page.mouse.wheel(0, -50_000);

  await press(page, /^Morning run/, 'More actions', 'Remove');
  await app.answerAlert('removed from your diary', 'Yes');
  await expect(button(page, /^Leg day/).first()).toBeVisible();
  await expect(button(page, /^Morning run/)).toBeHidden();
  // Two pages of 25 had been loaded, so the list is read again with 50 at once. With 25 it would
  // shrink.
  expect((await sandbox.requests('diarynotation')).map(({ query }) => query.limit)).toContain('50');
});

test('a statistic opens on the tab that reaches back to the last entry, but not once a tab is chosen', async ({
  app,
  page,
  sandbox,
}) => {
  const weighing = { type: 'weight', data: { id: 1, date: '2026-04-01', value: 70 } };
  const old = { path: 'diarynotation', times: 20, body: { result: { diarynotations: [weighing] } } };
  await sandbox.rule(old);
  await app.open('statistic-weight');
  await expect(tab(page, '3m')).toHaveAttribute('aria-selected', 'true');

  await sandbox.reset(NOON);
  // Three seconds leave time to press 12m before the entry of 1 April arrives, 49 days old, which
  // would select 3m.
  await sandbox.rule({ ...old, delayMs: 3000 });
  await app.open('statistic-weight');
  await tab(page, '12m').click();
  await expect
    .poll(async () => (await sandbox.requests('diarynotation')).every(({ status }) => status === 200))
    .toBe(true);
  // Waits for the figure before looking at the tab: an earlier look would pass even if the late
  // reply still moved the selection.
  await expect(figure(page, 'Current weight')).toBeVisible();
  await expect(tab(page, '12m')).toHaveAttribute('aria-selected', 'true');
});
