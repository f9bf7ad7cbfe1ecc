import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { fail, settingsIn, succeeds } from './run';

// The headless shell first: without a browser's own windows it needs far less of the machine.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The one in the setting, else one on PATH, else Playwright's own. */
export function findChromium(): string | undefined {
  const onPath = NAMES.flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)));
  const { CHROMIUM_PATH } = { ...settingsIn('.env'), ...process.env };
  return [CHROMIUM_PATH, ...onPath, chromium.executablePath()].find((file) => file && existsSync(file));
}

export function ensureChromium(): void {
  if (findChromium()) return;
  console.log('Installing Chromium.');
  const canUseApt = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  // Debian recommends a desktop along with it.
  const install = 'apt-get install -y -qq --no-install-recommends fonts-liberation';
  const installed =
    canUseApt &&
    succeeds(`apt-get update -qq && (${install} chromium-headless-shell || ${install} chromium)`, {
      DEBIAN_FRONTEND: 'noninteractive',
    });
  if (!installed) succeeds('playwright install --no-shell chromium');
  if (!findChromium()) fail('No Chromium found: install it, or set CHROMIUM_PATH to a Chromium or Chrome.');
}

export const launchOptions = (...more: string[]) => ({
  executablePath: findChromium(),
  args: ['--disable-gpu', '--disable-quic', '--font-render-hinting=none', ...more],
});

/** A test is over before optimised code would pay for its compilation. */
export const testOptions = (...more: string[]) => launchOptions('--js-flags=--no-opt --no-maglev', ...more);
