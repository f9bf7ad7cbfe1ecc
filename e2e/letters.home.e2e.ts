import { expect } from '@playwright/test';
import { button, press, tab } from './support/controls';
import { test } from './support/fixtures';

test('a new member takes the free program, which takes the place of the welcome', async ({ app, page, sandbox }) => {
  await app.open('letters-home-new');
  await button(page, 'Get Started').last().click();
  // Once bought, the program is first looked for in vain.
  await sandbox.rule({ path: 'inventory/product', drop: true });
  await press(page, 'Select start date', 'Select');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await press(page, 'OK', 'Back');
  await expect(page.getByRole('heading', { name: 'A letter to yourself' })).toBeVisible();
  await expect(page.getByText('Welcome')).toHaveCount(0);
  await expect(tab(page, 'Step 1')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Step 2')).toBeDisabled();
  await expect(button(page, /^Begin your letter/)).toBeVisible();
});

test('in the course, a task that the member has performed gets its check', async ({ app, page }) => {
  await app.open('letters-home');
  await tab(page, 'My challenge').click();
  await button(page, 'Light a candle at breakfast').click();
  await press(page, 'Save as performed');
  await expect(button(page, 'Light a candle at breakfast, Performed')).toBeVisible();
});

test('programs of one kind are told apart by their pictures, and by name', async ({ app, page }) => {
  // The other editions have several.
  await page.route(/inventory\/product/, async (route) =>
    route.fulfill({ response: await route.fetch({ url: route.request().url().replace('quillon.', '') }) }),
  );
  await app.open('letters-home');
  for (const name of ['First powerlifting meet', 'Strong in eight weeks'])
    await expect(tab(page, `My program, ${name}`).locator('img')).toBeVisible();
});

test('a course has gone on to its next week when the member comes back to the app', async ({ app, page }) => {
  await app.installClock();
  await app.open('letters-home');
  await tab(page, 'My challenge').click();
  await expect(tab(page, 'Week 2')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Week 4')).toBeDisabled();

  await app.stayAway(14);
  await expect(tab(page, 'Week 4')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Meet the morning')).toBeVisible();
});

test('without a connection, nobody is welcomed as new, and the next start shows the schedule as last seen', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.rule({ path: 'inventory/product', drop: true });
  await app.open('letters-home');
  await expect(page.getByText('Welcome')).toHaveCount(0);
  await press(page, 'Retry');
  await expect(page.getByRole('heading', { name: 'Ten quiet minutes' })).toBeVisible();

  await page.waitForFunction(() => {
    const saved = localStorage.getItem('root/home') ?? '';
    return saved.includes('"written":[true') && saved.includes('Leave your phone');
  });
  await page.route(/\/(api|graphql)\//, () => {});
  await app.start('quillon');
  await expect(button(page, 'Leave your phone at home')).toBeVisible();
  await expect(tab(page, 'Step 3')).toHaveAttribute('aria-selected', 'true');
});

test('the line stands under the tab in front, also when tabs have come in before it', async ({ app, page }) => {
  await app.open('letters-home');
  for (const name of ['My challenge', 'Journal', 'My program']) {
    await tab(page, name).click();
    const line = page.getByRole('tablist').first().locator('xpath=following-sibling::*');
    const spanOf = async (place: typeof line) => {
      const { x = 0, width = 0 } = (await place.boundingBox()) ?? {};
      return [Math.round(x), Math.round(width)];
    };
    const tabSpan = await spanOf(tab(page, name));
    await expect.poll(() => spanOf(line)).toEqual(tabSpan);
  }
});
