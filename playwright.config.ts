import { defineConfig } from '@playwright/test';
import { testOptions } from './scripts/support/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  // Tests that run at the same time have a sandbox each.
  fullyParallel: true,
  // A test waits for the app a third of its time.
  workers: '75%',
  forbidOnly: !!process.env.CI,
  // What passes only then is reported as flaky.
  retries: 1,
  reporter: 'dot',
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    // On a busy machine a sliding sheet can stand for two frames and pass for one at rest; the click then misses its row.
    contextOptions: { reducedMotion: 'reduce' },
    actionTimeout: 15_000,
    screenshot: 'only-on-failure',
    launchOptions: testOptions(),
  },
});
