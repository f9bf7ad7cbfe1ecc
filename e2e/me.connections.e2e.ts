/*
 * Playwright drives the app through its connections to Polar, Fitbit, Apple Health and a gym,
 * while a sandbox server answers and records the requests. A test opens the app at a named start,
 * presses controls by their accessible names, then checks the screen and, in several cases, what
 * the sandbox received. A failure is set up with a rule just before the step that should meet it,
 * and that step is then repeated without lifting the rule, so the rule must be spent by its first
 * match.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press, tab } from './support/controls';
import { test } from './support/fixtures';
import { switchTo } from './support/signIn';

/**
 * The exact name keeps out a service whose name merely contains this one, and the group limits a
 * press on "Connect" to that service's own button.
 */
const service = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

test('Polar is connected once its page allows it, and its workouts come in', async ({ app, page, sandbox }) => {
  await app.open('connections');
  const imports = async () => (await sandbox.requests('v3/import$')).length;
  // The start's own, by the tab beneath.
  await expect.poll(imports).toBe(1);
  await press(service(page, 'Polar'), 'Connect');
  await expect(button(page, 'Connect')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Accept the above' }).click();

  const polar = page.frameLocator('dialog iframe');
  await press(page, 'Connect');
  await press(polar, 'Refuse');
  await expect(polar.getByText('Nothing is shared')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByRole('checkbox', { name: 'Accept the above' })).toBeChecked();
  // Read once, without polling: refusing and then cancelling must leave the count at the single
  // import of the start.
  expect(await imports()).toBe(1);

  await press(page, 'Connect');
  await press(polar, 'Allow');
  await app.answerAlert('2 workouts imported.');
  await press(service(page, 'Polar'), 'Connected');
  await expect(page.getByRole('switch')).toHaveText(['Import workouts']);
});

test("Fitbit's switches are saved together, and a failed save keeps them", async ({ app, page, sandbox }) => {
  await app.open('connections');
  await press(service(page, 'Fitbit'), 'Connected');
  const weight = page.getByRole('switch', { name: 'Import weight' });
  await weight.click();
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'No');
  await sandbox.rule({ path: 'me/preferences', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Failed');
  await expect(weight).not.toBeChecked();

  await press(page, 'Save');
  await press(service(page, 'Fitbit'), 'Connected');
  await expect(weight).not.toBeChecked();
  await expect(page.getByRole('switch', { checked: true })).toHaveCount(3);
  // The refused save is recorded as well, at index 0, so the second entry is the one that went
  // through. It carries the three untouched switches along with the changed one.
  const [, saved] = await sandbox.requests('me/preferences');
  expect(JSON.parse(saved?.form.preferences ?? '')).toEqual([
    { key: 'fitbit_autosync_workouts', value: true },
    { key: 'fitbit_autosync_weight', value: false },
    { key: 'fitbit_autosync_steps', value: true },
    { key: 'fitbit_autosync_nutrition', value: true },
  ]);
});

test("clearing Fitbit's data takes its entries out of the diary, unless the server refuses", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training');
  await tab(page, 'Tuesday 19 May').press('Space');
  const steps = button(page, /10,480 steps/);
  await expect(steps).toBeVisible();

  const clear = async () => {
    await press(page, 'Clear all data');
    // A click toggles, so this relies on the box being unticked again when the dialog is opened a
    // second time after the failure.
    await page.getByRole('checkbox', { name: "Yes, I'm sure!" }).click();
    await press(page.getByRole('dialog'), 'Clear all data');
  };
  await press(page, 'My profile', 'Apps, services and devices');
  await press(service(page, 'Fitbit'), 'Connected');
  await sandbox.rule({ method: 'DELETE', path: 'externalconnection/data$', status: 500 });
  await clear();
  await app.answerAlert('Failed');
  await clear();
  await press(page, 'Back', 'Close');
  // The app isn't opened anew after the clearing, so the diary already in memory has to drop the
  // entry.
  await expect(steps).toHaveCount(0);
});

test('an iPhone sends its steps for as long as its member has Apple Health connected', async ({
  app,
  page,
  sandbox,
}) => {
  const uploads = async () =>
    (await sandbox.requests('steps/applehealth')).map(({ form }) => JSON.parse(form.data ?? ''));
  const walk = async (steps: number) => {
    const detail = [{ end: '2026-05-20T12:00:00', steps }];
    // The function runs inside the page and can't see this scope, so the days are handed over as
    // an argument.
    await page.evaluate((days) => window.dispatchEvent(new CustomEvent('healthkit', { detail: days })), detail);
  };
  await app.installClock();
  await app.open('training', { os: 'ios' });
  await press(page, 'My profile', 'Apps, services and devices');
  await walk(6543);
  await press(service(page, 'Apple Health'), 'Connect');
  await page.getByRole('checkbox', { name: 'Accept the above' }).click();
  await press(page, 'Connect');
  // The walk came before the connection, yet its 6543 steps have to arrive, in one upload with one
  // day.
  await expect.poll(uploads).toEqual([[{ date: '2026-05-20', steps: 6543 }]]);
  await press(page, 'Back', 'Close');
  await expect(button(page, /6543 steps/)).toBeVisible();

  // This means 16 minutes, and timers that fall due on the way are run, which a plain jump in time
  // would not do for each repetition.
  await page.clock.runFor('16:00');
  await walk(7777);
  await expect(button(page, /7777 steps/)).toBeVisible();
  // Index 1 is the second upload. It reaches back to the day before, whose number doesn't matter
  // here.
  expect((await uploads())[1]).toEqual([
    { date: '2026-05-19', steps: expect.any(Number) },
    { date: '2026-05-20', steps: 7777 },
  ]);

  await switchTo(app, page, 'new@example.com');
  await expect(button(page, 'My profile')).toBeVisible();
  await page.clock.runFor('16:00');
  await walk(8888);
  await press(page, 'My profile');
  await expect(button(page, 'Log out')).toBeVisible();
  // Still the two uploads of the first member: neither the 16 minutes nor the 8888 steps may add a
  // third under the new account.
  expect(await uploads()).toHaveLength(2);
});

test("Sorvik's gym keeps what was typed after a wrong password, and then shows its name", async ({ app, page }) => {
  await app.open('profile-menu-sorvik');
  await press(page, 'Connect to your gym');
  await field(page, 'User name').fill('alex');
  await field(page, 'Password').fill('wrong');
  await press(page, 'Connect');
  await app.answerAlert('Connection failed');
  await expect(field(page, 'User name')).toHaveValue('alex');
  await expect(field(page, 'Password')).toHaveValue('wrong');

  // Only the password is typed again, so the connection also depends on the user name that was
  // kept.
  await field(page, 'Password').fill('demo-password');
  await press(page, 'Connect');
  await app.answerAlert('2 workouts imported.');
  await expect(page.getByText('You are connected to Sorvik')).toBeVisible();
});
