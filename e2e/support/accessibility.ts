import { expect, type Page } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';

/** Greys of the design that are known to be faint: two placeholders and the selector's subtitle. */
const FAINT_BY_DESIGN = ['#bbbbbb', '#aaaaaa', '#878787'];

async function seriousFindings(page: Page): Promise<string[]> {
  // Frames hold other people's pages.
  const check = "axe.run({ iframes: false, resultTypes: ['violations'] })";
  const { violations } = await page.evaluate<AxeResults>(`${axe.source}; ${check}`);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any }) => id !== 'color-contrast' || !FAINT_BY_DESIGN.includes(any[0]?.data?.fgColor))
        .map(
          ({ html, failureSummary }) =>
            `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160)} ${failureSummary}`,
        ),
    );
}

/** Asks again for a while, since what is still fading in is faint. */
export const expectAccessible = (page: Page) =>
  expect(async () => expect(await seriousFindings(page)).toEqual([])).toPass({
    timeout: 15_000,
    intervals: [1000, 4000],
  });
