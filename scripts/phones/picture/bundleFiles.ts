import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { ASSETS } from '../bundles';
import { assetFile } from '../expoModules';

/** Gives a page the fonts and pictures that came with the app. */
export const serveBundle = (page: Page) =>
  page.route('http://bundle/**', (route) =>
    route.fulfill({
      headers: { 'access-control-allow-origin': '*' },
      body: readFileSync(assetFile(ASSETS, route.request().url())),
    }),
  );
