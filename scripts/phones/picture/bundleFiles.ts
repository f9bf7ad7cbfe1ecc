import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { assetFile } from '../expoModules';

/** Gives a page the fonts and pictures that came with the app. */
export const serveBundle = (page: Page, assets = '') =>
  page.route('http://bundle/**', (route) =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      body: readFileSync(assetFile(assets, route.request().url())),
    }),
  );
