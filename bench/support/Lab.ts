import { resolve } from 'node:path';
import type { Browser, BrowserContextOptions, Page } from '@playwright/test';
import { SandboxClient } from '@test/SandboxClient';
import { addressOf, openTourEntry } from '../../e2e/support/page';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { site } from '../../scripts/support/site';
import { buildWeb } from '../../scripts/support/webBuild';

export const roots = { app: 'dist/bench/app', empty: 'dist/bench/empty' };

export const EDITION = 'pelno';
const SLOWDOWN = 4;

/** Builds it in place of the app. */
export const emptyApp = { EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/empty/metro.config.js') };

/** The source maps tell which files a chunk holds; a browser does not fetch them. */
export function buildBoth(): void {
  const flags = '--source-maps';
  buildWeb({ root: roots.app, flags });
  buildWeb({ root: roots.empty, flags, env: emptyApp });
}

export const homeOf = ({ port }: SandboxClient) => addressOf(port, EDITION);

/** A quarter of the CPU's speed: about a cheap phone. */
export async function slowDown(page: Page): Promise<void> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** The sandboxes and pages of one measure. */
export class Lab {
  private readonly browser: Browser;
  private readonly sandboxes: Sandbox[] = [];

  constructor(browser: Browser) {
    this.browser = browser;
  }

  async serve(build: keyof typeof roots = 'app'): Promise<SandboxClient> {
    const sandbox = await startSandbox({ site: { ...site, root: roots[build] } });
    this.sandboxes.push(sandbox);
    return new SandboxClient(sandbox.port);
  }

  /** A page with nothing in its caches. */
  async page(storageState?: BrowserContextOptions['storageState']): Promise<Page> {
    const page = await this.browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB', storageState });
    // tsx wraps named functions in this helper, also those that are sent to the page.
    await page.addInitScript('globalThis.__name = (named) => named');
    return page;
  }

  /** Opens an entry of the tour. `prepare` runs before the app does. */
  async open(name: string, prepare?: (page: Page, sandbox: SandboxClient) => Promise<unknown>) {
    const [page, sandbox] = await Promise.all([this.page(), this.serve()]);
    await prepare?.(page, sandbox);
    await openTourEntry(page, sandbox.port, name, EDITION);
    return { page, sandbox };
  }

  async close(): Promise<void> {
    await Promise.all(this.browser.contexts().map((context) => context.close()));
    for (const sandbox of this.sandboxes) sandbox.close();
  }
}
