/*
 * Compares the editions as a member meets them, and checks the capitals of German tab names. The
 * first test pairs the start page's links with `editions` by position, which the check of their
 * texts secures before the loop relies on it.
 */
import { expect } from '@playwright/test';
import { editions } from '@/config/editions';
import { test } from './support/fixtures';

test('each host of the start page starts under its own name, in colours of its own', async ({ page, sandbox }) => {
  test.slow();
  await page.goto(`http://localhost:${sandbox.port}/`);
  await expect(page.getByText('demo@example.com')).toBeVisible();
  const links = page.getByRole('navigation').getByRole('link');
  await expect(links).toHaveText(editions.map(({ name }) => name));
  const icons = await links.locator('img').evaluateAll((all: HTMLImageElement[]) => all.map((icon) => icon.decode()));
  expect(icons).toHaveLength(editions.length);
  // Read now, as the links are gone once the loop leaves the start page.
  const addresses = await links.evaluateAll((all: HTMLAnchorElement[]) => all.map(({ href }) => href));

  const looks = new Set<string>();
  for (const [index, { name }] of editions.entries()) {
    await page.goto(addresses[index] ?? '');
    await expect(page.getByRole('button').first()).toBeVisible();
    await expect(page).toHaveTitle(name);
    const colors = await page
      .locator('#root *')
      .evaluateAll((all) =>
        all
          .map((element) => getComputedStyle(element))
          .flatMap((css) => [css.color, css.backgroundColor, css.backgroundImage]),
      );
    // Without duplicates and sorted, equal palettes give equal strings, and the set then ends up
    // smaller than the list of editions.
    looks.add([...new Set(colors)].sort().join());
  }
  expect(looks.size).toBe(editions.length);
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  for (const [screen, name] of [
    ['gamification-hub', 'Deine Challenges'],
    ['discover', 'Training durchsuchen'],
  ] as const) {
    test(`${screen} has a tab of that name, with the capitals of the language`, async ({ app, page }) => {
      await app.open(screen);
      // `innerText` includes capitals made by CSS, and the comparison heeds case, unlike the
      // search by role.
      await expect(page.getByRole('tab', { name })).toHaveText(name, { useInnerText: true });
    });
  }
});
