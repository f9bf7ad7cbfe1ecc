/*
 * Checks the page of statistic cards: choosing and ordering them, the units they are read in, and
 * what they say when loading fails or nothing is logged. A card is a button whose accessible name
 * holds its title, its span and its value, so most checks are patterns on that name. Where a test
 * goes on to the details, it comes back to see whether the card agrees.
 */
import { expect, type Page } from '@playwright/test';
import { button, dragOnto, field, press } from './support/controls';
import { test } from './support/fixtures';

/** How far down each card stands, by the first words of its name. */
const heightOf = async (page: Page, name: RegExp) => (await button(page, name).boundingBox())?.y ?? Number.NaN;

test('a member brings a card to the top, which a refused save does not undo', async ({ app, page, sandbox }) => {
  await app.open('statistics-torvane');
  await expect(button(page, /^Minutes trained/)).toBeVisible();
  // The first Save has nothing to store and must send nothing. Showing Weight after it sends
  // nothing either, as the list of requests is still empty below.
  await press(page, 'Customize', 'Save', 'Customize', 'Show Weight');
  expect(await sandbox.requests('POST .*preferences')).toEqual([]);
  await dragOnto(page, button(page, 'Weight'), button(page, 'Minutes trained'));
  await press(page, 'Hide Form');
  await page.goBack();
  // "No" keeps the editor open with its changes, which the saves below depend on.
  await app.answerAlert('Discard changes?', 'No');

  await sandbox.rule({ path: 'user/me/preferences', status: 500 });
  await press(page, 'Save');
  await app.answerAlert('Something went wrong when the values were saved.');
  // Form is still marked as hidden, so the refused save has kept the choices. The rule is spent,
  // and the next Save succeeds.
  await expect(button(page, 'Show Form')).toBeVisible();
  await press(page, 'Save');
  await expect(button(page, 'Save')).toBeHidden();

  // The first round reads the page as the save left it. The second loads it anew, so the order has
  // to come from what was stored.
  for (const round of ['at once', 'after a reload']) {
    if (round === 'after a reload') await app.open('statistics-torvane');
    await expect(button(page, /^Weight, /)).toBeVisible();
    // A card without a box yields NaN, and no comparison with NaN holds, so a missing card fails
    // here too.
    expect(await heightOf(page, /^Weight, /), round).toBeLessThan(await heightOf(page, /^Minutes trained/));
    await expect(button(page, /^Form, /)).toBeHidden();
  }
});

test('a weighing and a ride read in stones and miles on cards, axes, tooltips and figures', async ({ app, page }) => {
  const chart = page.getByRole('slider').filter({ visible: true });
  await app.open('statistics-ostavo');
  await expect(button(page, /^Distance, Distance this week, 4 mi$/)).toBeVisible();

  await press(page, 'Add to diary', 'Log workout');
  await field(page, 'Search').fill('cycling');
  await press(page, /^Cycling \(/);
  await press(page, /^Distance/);
  await field(page, 'Distance, mi').fill('10');
  await press(page, 'Done', 'Save workout');
  await expect(button(page, /^Distance, Distance this week, 14 mi$/)).toBeVisible();
  await press(page, /^Distance,/);
  await expect(chart).toHaveAttribute('aria-valuetext', 'Wed 20 May, 14 mi');
  await expect(page.getByText('15 mi', { exact: true })).toBeVisible();
  await press(page, 'Back');

  await press(page, 'Add to diary', 'Weight');
  await field(page, 'Weight (st)').fill('11');
  await press(page, 'Save weight');
  // The change counts from an older weighing between 11 and 12 st. From 11.5, for example, 11
  // gives -0.5 here, and the 12 entered later gives 0.5 without the minus.
  const change = button(page, /^Weight, Last 6 months, -0\.\d st Change/);
  await expect(change).toBeVisible();
  await change.click();
  await expect(chart).toHaveAttribute('aria-valuetext', 'Wed 20 May, 11 st');
  await press(page, /^11 st/, 'More actions', 'Edit');
  await expect(field(page, 'Weight (st)')).toHaveValue('11');
  await field(page, 'Weight (st)').fill('12');
  await press(page, 'Save weight');
  await press(page, 'Back');
  await expect(chart).toHaveAttribute('aria-valuetext', 'Wed 20 May, 12 st');
  await press(page, 'Back');
  await expect(button(page, /^Weight, Last 6 months, 0\.\d st Change/)).toBeVisible();
});

test('the card of the steps keeps this week while the details show another', async ({ app, page, sandbox }) => {
  await app.open('statistics-ostavo');
  // Asks for four digits in a row, so a card with 0 steps does not match. The locator searches
  // anew at each use, which lets the last line check the card after the failure.
  const card = button(page, /^Steps, .* [1-9]\d{3}/);
  await card.click();
  await press(page, 'Previous');
  await expect(page.getByText('06 May - 13 May')).toBeVisible();
  await expect(page.getByText('Total steps')).toBeVisible();
  // Set once the details have loaded, and for five requests, so that a repeated attempt fails as
  // well.
  await sandbox.rule({ path: 'steps/periods', status: 500, times: 5 });
  await press(page, 'Back');
  await expect(page.getByText('Could not load')).toBeVisible();
  await expect(card).toBeVisible();
});

test('without the service, no card passes for a week of nothing', async ({ app, page, sandbox }) => {
  await sandbox.rule({ path: 'v3/statistic/training', status: 500 });
  await app.open('statistics-kelstad');
  await expect(page.getByText('Could not load')).toBeVisible();
  // A string has to match the whole name, so this card ends after its span and claims no value,
  // not even 0.
  await expect(button(page, 'Minutes trained, Last 6 weeks')).toBeVisible();
  await press(page, 'Retry');
  await expect(page.getByText('Could not load')).toBeHidden();
  await expect(button(page, /^Check-ins, Last 6 weeks, [1-9]/)).toBeVisible();
});

test('an edition that shows no cards at first offers to choose some, and does not say that there is nothing', async ({
  app,
  page,
}) => {
  await app.open('statistics', { edition: 'olvika' });
  // Comes first because a count of 0 would also hold on a page that has drawn nothing yet.
  await expect(button(page, 'Customize')).toBeVisible();
  await expect(page.getByText('Nothing here yet')).toHaveCount(0);
});

test('a new member hears that nothing has been logged, and not a row of zeros', async ({ app, page }) => {
  await app.open('statistics-empty');
  await expect(button(page, /^Minutes trained, Last 6 weeks, 0 .*, Nothing logged in this period$/)).toBeVisible();

  await app.open('profile-sorvik');
  await expect(page.getByText('Nothing logged in this period')).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({ locale: 'de-DE', viewport: { width: 320, height: 640 } });

  test('the ring of the top activities covers none of their figures', async ({ app, page }) => {
    await app.open('statistics', { text: 1.3 });
    const card = button(page, /^Top-3-Aktivitäten/);
    const figure = await card.getByText(/^\d+h/).first().boundingBox();
    const ring = await card.locator('svg').last().boundingBox();
    if (!figure || !ring) throw new Error('The card is empty');
    // Either way out is enough: below or to the right. With a figure from y 100 and 20 high, the
    // ring must start beyond 120, unless it stands to the right.
    expect(ring.y > figure.y + figure.height || ring.x > figure.x + figure.width).toBe(true);
  });
});
