/*
 * Takes the LIFO survey from the diary through its questions to the result, and checks what
 * becomes of it when the connection fails, a button is pressed twice or the member leaves early.
 * `rank` answers just the question in view, so Next or Send is pressed between its calls. Sending
 * reaches both the survey's own service and `v5/test`, which is why the tests fail, hold or count
 * requests to either.
 */
import { expect, type Page } from '@playwright/test';
import { button, press, pressTwice, tab } from './support/controls';
import { test } from './support/fixtures';
import { holdBack } from './support/page';

/** Ranks the endings of the question in view, in the order in which they stand. */
async function rank(page: Page): Promise<void> {
  const endings = page.locator('[role=radiogroup]:visible');
  // The first ending gets 4 and the last gets 1, so that no number is used twice.
  for (const [index, rank] of ['4', '3', '2', '1'].entries()) {
    await endings.nth(index).getByRole('radio', { name: rank }).click();
  }
}

test.describe('in Croatian, on a narrow phone', () => {
  test.use({ locale: 'hr-HR', viewport: { width: 320, height: 640 } });

  test('the LIFO test opens from the diary, and its last page survives a lost connection', async ({
    app,
    page,
    context,
    sandbox,
  }) => {
    await app.open('training-torvane');
    await page.getByText('How do you work with others?').first().click();
    await press(page, 'Započni upitnik');
    await page.locator('[role=radiogroup]:visible').last().getByRole('radio', { name: '1' }).click();
    await press(page, 'Sljedeće');
    await expect(page.getByRole('alert')).toHaveText('Provjeri svoj odgovor');
    await expect(page.getByRole('alert')).toBeInViewport();
    // Seventeen rounds: after question 1 the page says 2/18, after question 17 it says 18/18.
    // Waiting for the counter also keeps `rank` from marking the question that is just leaving.
    for (let question = 1; question < 18; question += 1) {
      await rank(page);
      await press(page, 'Sljedeće');
      await expect(page.getByText(`${question + 1}/18`, { exact: true })).toBeInViewport();
    }

    await rank(page);
    await context.setOffline(true);
    await press(page, 'Pošalji');
    await app.answerAlert('Nije uspjelo', 'U redu');
    await context.setOffline(false);
    await pressTwice(page, 'Pošalji');
    await app.answerAlert('Tvoji su odgovori spremljeni', 'Pogledaj rezultat');

    await expect(page.getByRole('heading', { name: 'Kako čitati rezultat' })).toBeVisible();
    const charts = page.getByRole('img', { name: /^Prilagođavanje i dogovaranje \(Sklad\) \d+/ });
    await expect(charts).toHaveCount(2);
    // Finds the rightmost edge of the charts' parts, to compare it with the window's width of 320.
    // `Math.max` of nothing is -Infinity and would pass, so the charts are awaited first.
    const widest = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('[role=img] *')].map((part) => part.getBoundingClientRect().right)),
    );
    expect(widest).toBeLessThanOrEqual(320);
    // Loading and saving share one address, so the body tells them apart. The offline attempt
    // never reached the sandbox, and the double press must count once.
    const saved = (await sandbox.requests('graphql/lifo')).filter(({ body }) => body.includes('saveAnswers('));
    expect(saved).toHaveLength(1);
    expect(await sandbox.requests('POST .*v5/test')).toHaveLength(1);
  });
});

test('with its service down, the LIFO survey can be tried again and left, and takes up what was answered', async ({
  app,
  page,
  sandbox,
}) => {
  // One failure for the first opening and one for Retry; the next opening finds the service up.
  await sandbox.rule({ path: 'graphql/lifo', status: 500, times: 2 });
  await app.open('training-torvane');
  // From here on `test` is the entry in the diary, and hides Playwright's function of that name.
  const test = page.getByText('How do you work with others?').first();
  await test.click();
  await expect(button(page, 'Start survey')).toHaveCount(0);
  await press(page, 'Retry', 'Back');
  await test.click();
  await press(page, 'Start survey');
  await rank(page);
  await press(page, 'Next', 'Back');

  await tab(page, 'LIFO').click();
  await holdBack(page, /selection=planned/);
  await press(page, 'Start survey');
  await expect(page.getByText('Use each number only once')).toBeVisible();
  // Next goes on although nothing is ranked here, which shows that the ranks of the first question
  // were kept.
  await press(page, 'Start survey', 'Next');
  await expect(page.getByText('2/18', { exact: true })).toBeInViewport();
});

test('a survey that has been sent is gone, also when the member was elsewhere by then', async ({
  app,
  page,
  sandbox,
}) => {
  // One question is as good as all of them.
  const options = [1, 2, 3, 4].map((id) => ({ id, text: `Ending ${id}` }));
  const survey = { id: 1, key: 'lifo', details: 'LIFO', questions: [{ id: 1, text: 'I am', options }] };
  // Both rules match the same path and are used up in order: this one answers the loading, the
  // next one the saving.
  await sandbox.rule({ path: 'graphql/lifo', body: { data: { survey } } });
  await sandbox.rule({ path: 'graphql/lifo', body: { data: { saveAnswers: { status: 'OK', survey_answer_id: 1 } } } });
  await app.open('training-torvane');
  await page.getByText('How do you work with others?').first().click();
  await press(page, 'Start survey');
  await rank(page);
  const release = await holdBack(page, /v5\/test/);
  await press(page, 'Send');
  await tab(page, 'Social').click();
  await expect(page.getByRole('radiogroup')).toHaveCount(0);
  release();
  await expect.poll(async () => (await sandbox.requests('POST .*v5/test')).at(-1)?.status).toBe(200);
  await tab(page, 'Focus').click();
  await expect(page.getByText('How do you work with others?').first()).toBeVisible();
  await expect(button(page, 'Send')).toHaveCount(0);
});

test('a double tap on the country leaves the instructions to be read', async ({ app, page }) => {
  await app.open('lifo-country');
  // The second tap falls on whatever has taken the place of Save, and must not start the survey.
  await button(page, 'Save').dblclick();
  await expect(button(page, 'Start survey')).toBeVisible();
});
