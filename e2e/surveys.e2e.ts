/*
 * Drives the app in a browser through fitness and lifestyle tests and through applications for
 * online coaching, with a sandbox as its server. Rules, held requests and listeners are set up
 * before the press that they are meant for, as its request may leave at once. A rule makes the
 * sandbox fail or answer as told, `holdBack` keeps matching requests waiting until the function it
 * returns is called, and `requests` tells afterwards what arrived. `fillApplication` stops short
 * of Send, so that a test can still prepare what Send will meet.
 */
import { expect, type Page } from '@playwright/test';
import type { SurveyItem } from '@/api/surveys/records';
import { button, field, idleButton, press, tab } from './support/controls';
import { type App, test } from './support/fixtures';
import { holdBack } from './support/page';

const answers = (page: Page) => ({
  pushUps: field(page, 'Strength-Push-ups, reps'),
  plank: field(page, 'Plank, s'),
  sleep: (answer: string) => page.getByRole('radio', { name: answer }),
});

test('a planned fitness check survives a lost connection, and an edit that is not sent', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('training', { edition: 'zenvik' });
  await tab(page, 'Wednesday 20 May').focus();
  // The arrow moves the selection one day at a time: nine presses from Wednesday 20 May end on
  // Friday 29 May.
  for (let ahead = 1; ahead <= 9; ahead += 1) await page.keyboard.press('ArrowRight');
  await expect(tab(page, 'Friday 29 May')).toHaveAttribute('aria-selected', 'true');
  await press(page, /^Fitness check/);

  const { pushUps, plank, sleep } = answers(page);
  await pushUps.fill('24 reps');
  await plank.fill('1,5');
  await sleep('Good').click();
  // The rule is used up by one request, so the first Send loses its connection and the second gets
  // through.
  await sandbox.rule({ method: 'POST', path: 'v5/test', drop: true });
  await press(page, 'Send');
  await app.answerAlert('Could not connect');
  // The field has dropped the unit that was typed, and must keep the number after the failure.
  await expect(pushUps).toHaveValue('24');
  await expect(sleep('Good')).toBeChecked();

  await press(page, 'Send');
  await expect(page.getByRole('dialog')).toContainText('Your answers have been submitted.');
  await page.goBack();
  await expect(pushUps).toBeHidden();
  await press(page, /^Fitness check/);
  await expect(page.getByText('24 reps')).toBeVisible();

  await press(page, 'More actions', 'Edit');
  await expect(pushUps).toHaveValue('24');
  await pushUps.fill('30');
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'Yes');
  await expect(page.getByText('24 reps')).toBeVisible();
  // Two: the dropped attempt and the one that got through. The discarded edit must not add a
  // third, so the count is taken before the edit below is sent.
  expect(await sandbox.requests('POST .*v5/test')).toHaveLength(2);

  await press(page, 'More actions', 'Edit');
  await pushUps.fill('25');
  await press(page, 'Send', 'OK');
  await expect(page.getByText('25 reps')).toBeVisible();
  await expect(page.getByText('Good')).toBeVisible();
});

test('a test takes no changes while it is being sent', async ({ app, page }) => {
  await app.open('survey-test');
  const { plank } = answers(page);
  const release = await holdBack(page, /v5\/test/);
  await plank.fill('77');
  // As on a phone, where the field keeps the focus, and its keyboard stays.
  await button(page, 'Send').dispatchEvent('click');
  await expect(page.getByRole('progressbar', { name: 'Saving' })).toBeVisible();
  // The keys go to whatever has the focus. That is still the plank field, since a dispatched
  // click, unlike a real one, doesn't move it.
  await page.keyboard.type('9');
  await expect(page.getByLabel('Plank, s')).toHaveValue('77');
  // Playwright waits for the radio to be uncovered, and gives up after a second. The error has to
  // name the cover, as a missing radio would fail the click too.
  await expect(page.getByLabel('Poor').click({ timeout: 1000 })).rejects.toThrow('intercepts pointer events');
  release();
  await press(page, 'OK');
});

test('the lifestyle test of a notification opens over another test, and gives a health profile', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open('survey-test');
  const { plank } = answers(page);
  await plank.fill('77');
  // The app listens for notifications only once its first screen is up.
  await expect(async () => {
    // An event that nobody hears is lost, so each round sends it anew and gives the button two
    // seconds to appear.
    await page.evaluate(() => {
      const detail = { data: { path: '/lifestyletest' }, userInteraction: true };
      window.dispatchEvent(new CustomEvent('push', { detail }));
    });
    await expect(button(page, 'Read more')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await press(page, 'Read more', 'About: How often do you train?');
  await press(page.getByRole('dialog'), 'OK');
  await page.getByRole('radio', { name: 'Three or four times a week' }).click();
  // The second click on Running takes it back. Classes alone is left, which is sent as [3].
  for (const sport of ['Running', 'Classes', 'Running']) await page.getByRole('checkbox', { name: sport }).click();
  await page.getByRole('slider', { name: 'How well do you sleep?' }).fill('9');
  await press(page, 'Send', 'OK');
  await expect(plank).toHaveValue('77');
  await press(page, 'Back');
  await app.answerAlert('Discard changes?', 'Yes');
  await press(page, /^Lifestyle test/);
  await expect(page.getByText('You sleep well.')).toBeVisible();
  const [sent] = await sandbox.requests('POST .*v5/test');
  // The body is a form whose `object` field holds the answers as JSON.
  const { values } = JSON.parse(new URLSearchParams(sent?.body).get('object') ?? '{}');
  // The meals question was not touched and yet goes out, as the number 5, while the slider that
  // was moved goes out as the string '9'.
  expect(Object.fromEntries(values.map(({ name, value }: SurveyItem) => [name, value]))).toMatchObject({
    'What do you enjoy?': [3],
    'How regular are your meals?': 5,
    'How well do you sleep?': '9',
  });
});

async function chooseAnswers(page: Page) {
  await page.getByRole('radio', { name: /^3 months/ }).click();
  await press(page, 'Choose plan');
  await page.getByLabel('Date', { exact: true }).fill('2026-06-08');
  await press(page, 'Select');
  await page.getByRole('radio', { name: 'To get stronger' }).click();
}

async function fillApplication(app: App, page: Page) {
  await app.open('online-training');
  await chooseAnswers(page);
}

test('who has applied for personal training online finds it among their programs', async ({ app, page, sandbox }) => {
  await fillApplication(app, page);
  await sandbox.rule({ path: 'application', status: 400, body: { error: { message: 'Nora is fully booked.' } } });
  await press(page, 'Send');
  await app.answerAlert('Nora is fully booked.');
  const application = /application(\?|$)/;
  // The wait starts before the press, and its promise stays unawaited in the array: awaited here,
  // it would block the Send that it waits for.
  const [send, sending] = [await holdBack(page, application), page.waitForRequest(application)];
  await press(page, 'Send');
  await sending;
  // The application is still held at this point, so what the page loads after it is caught as
  // well. The button has to show the new state without those answers.
  const release = await holdBack(page, /inventory|v7\/coachproduct/, 9);
  send();
  await press(page, 'OK');
  await expect(button(page, 'Awaiting coach')).toBeDisabled();
  release();
  await expect(page.getByText('The coach is reviewing your application')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, /^A coach in your pocket.*2026-06-08/)).toBeVisible();
});

for (const [status, text, isOpen] of [
  ['active', 'Active', false],
  ['ended', 'Choose plan', true],
] as const) {
  test(`a coaching that is ${status} says "${text}" on the page where it was applied for`, async ({
    app,
    page,
    sandbox,
  }) => {
    await fillApplication(app, page);
    const coach = { user: { name: 'Nora Falk', image: null } };
    const program = { id: 31, name: 'A coach in your pocket', status, coach, header_image: '', new_chat_messages: 0 };
    // Set once the form is filled, so that the coaching turns up in the lists loaded after Send.
    await sandbox.rule({ path: 'inventory/product', times: 9, body: { result: { products: [program] } } });
    await press(page, 'Send', 'OK');
    // With `enabled: false` this asserts the opposite: an active coaching shows a disabled button,
    // while after an ended one the member can apply again.
    await expect(button(page, text)).toBeEnabled({ enabled: isOpen });
  });
}

test('an application is not sent twice while it is on its way, and once withdrawn makes room for another', async ({
  app,
  page,
  sandbox,
}) => {
  await fillApplication(app, page);
  const release = await holdBack(page, /application(\?|$)/);
  await press(page, 'Send', 'Back');
  await page.locator('[aria-busy="true"]').click();
  await expect(page.getByLabel('Date', { exact: true })).toHaveCount(0);
  const programs = page.waitForResponse(/inventory\/product/);
  // That the page then can't be loaded anew is no failure of the application.
  await sandbox.rule({ path: 'v7/coachproduct', status: 500 });
  release();
  await expect(button(page, 'Awaiting coach')).toBeDisabled();
  // The absence of an alert means something once the failed reload has arrived, and not before.
  await expect.poll(async () => (await sandbox.requests('v7/coachproduct')).at(-1)?.status).toBe(500);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  const { result } = await (await programs).json();
  await page.evaluate((id) => {
    const detail = { data: { path: `/coachproduct/${id}` }, userInteraction: true };
    window.dispatchEvent(new CustomEvent('push', { detail }));
  }, result.products[0].id);
  await press(page, 'More actions', 'Remove application');
  await app.answerAlert('Are you sure', 'Yes');
  await expect(idleButton(page, 'Choose plan')).toBeEnabled();
});

test('whoever applies again does so once, also before their programs have come', async ({ app, page, sandbox }) => {
  const coach = { user: { name: 'Nora Falk', image: null } };
  const ended = { id: 31, name: 'A coach in your pocket', status: 'ended', coach, header_image: '' };
  await sandbox.rule({ path: 'inventory/product', times: 99, body: { result: { products: [ended] } } });
  await app.open('online-training');
  const programs = page.waitForResponse(/inventory\/product/);
  await app.comeBack();
  await programs;
  await chooseAnswers(page);
  const application = /application(\?|$)/;
  const [send, sending] = [await holdBack(page, application), page.waitForRequest(application)];
  await press(page, 'Send');
  await sending;
  // With the programs held, the button has the application and the product to go by, and waits.
  // Once the list brings the ended coaching alone, another application is possible.
  const release = await holdBack(page, /inventory\/product/, 9);
  const product = page.waitForResponse(/v7\/coachproduct/);
  send();
  await press(page, 'OK');
  await product;
  await expect(button(page, 'Awaiting coach')).toBeDisabled();
  release();
  await expect(idleButton(page, 'Choose plan')).toBeEnabled();
});

test('who may have applied is asked for again after a failure, and not told to wait', async ({
  app,
  page,
  sandbox,
}) => {
  await page.route(/v7\/coachproduct\/\d+/, async (route) => {
    const response = await route.fetch({ url: route.request().url().replace('pelno.', '') });
    const json = await response.json();
    // The product says that it was purchased, while the list of programs fails. The page then
    // can't tell how the application stands, and must offer Retry. By that time the single failure
    // is used up.
    json.result.product.purchased = true;
    await route.fulfill({ response, json });
  });
  await sandbox.rule({ path: 'inventory/product', status: 500 });
  await app.open('online-training');
  await press(page, 'Retry');
  await expect(button(page, 'Awaiting coach')).toBeDisabled();
});
