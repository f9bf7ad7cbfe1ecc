import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, type Page } from '@playwright/test';
import axe, { type AxeResults } from 'axe-core';

/** Greys of the design that are known to be faint: two placeholders and the selector's subtitle. */
const FAINT_BY_DESIGN = ['#bbbbbb', '#aaaaaa', '#878787'];

/** The rules come from an address, for which Chromium keeps their compiled code. */
const rules = createServer((_request, response) =>
  response.writeHead(200, { 'Content-Type': 'text/javascript', 'Cache-Control': 'max-age=86400' }).end(axe.source),
);
rules.listen(0, '127.0.0.1').unref();
const listening = once(rules, 'listening');

async function seriousFindings(page: Page): Promise<string[]> {
  await listening;
  await page.addScriptTag({ url: `http://127.0.0.1:${(rules.address() as AddressInfo).port}/` });
  // Frames hold other people's pages.
  const { violations } = await page.evaluate<AxeResults>("axe.run({ iframes: false, resultTypes: ['violations'] })");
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
