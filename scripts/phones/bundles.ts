import { globSync } from 'node:fs';
import { resolve } from 'node:path';
import { buildOnce } from '../support/webBuild';
import type { PhoneSystem } from './installed';

/** As a release has them before they become bytecode. Each export finds in the cache what the last one compiled. */
export const BUNDLES = '--platform ios --platform android --no-bytecode --no-minify';

const ROOT = 'dist/played';

/** The fonts and pictures of both bundles. */
export const ASSETS = `${ROOT}/assets`;

/** Builds the app for both phones, with the tour in it. */
export function buildPlayed(): void {
  const env = { BUNDLE_IDENTIFIER: 'com.pelno.example', APP_VERSION: '1.2.3', BUILD_NUMBER: '45', TOUR_ON_PHONES: '1' };
  buildOnce({ root: ROOT, flags: `${BUNDLES} --source-maps`, env });
}

export function bundleOf(system: PhoneSystem): string {
  const [bundle = ''] = globSync(`${ROOT}/_expo/static/js/${system}/*.js`);
  return resolve(bundle);
}
