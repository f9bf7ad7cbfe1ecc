import { globSync } from 'node:fs';
import { fail, sideBySide, step } from './support/run';

// npm test [-- area]   everything, or the tests of one area, such as `shop`

/** One component is enough to show whether `npm run dev` and `npm run phone` can bundle the app. */
const developmentBuild = (platform: 'web' | 'ios') =>
  `expo export:embed --platform ${platform} --entry-file src/ui/layout/Card.tsx --bundle-output dist/development/${platform}.js --assets-dest dist/development`;

/** What an area's tests are called: their files for Jest, their titles or files for the browser. */
function testsOf(area: string): { unit: string; browser: string } {
  if (
    !/^\w+$/.test(area) ||
    !globSync([`{src/features,src/store,src/api,sandbox}/${area}/`, `tour/rows/${area}.ts`]).length
  )
    fail(`There is no area "${area}". docs/areas.md lists them.`);
  return {
    // The last two tell what an area's new screen still lacks.
    unit: `"(src|sandbox)/(.+/)?${area}/" tour/entries src/app/deadEnds`,
    browser: `--pass-with-no-tests --grep "(^| )${area}\\.(\\w+\\.)?e2e\\.ts |@${area}$"`,
  };
}

async function test([area]: string[]) {
  const { unit, browser } = area ? testsOf(area) : { unit: '', browser: '' };
  await sideBySide({
    Types: 'npm run -s types',
    'Lint and format': 'npm run -s lint',
    Layers: 'npm run -s layers',
    'Unused code': 'npm run -s unused',
    Chromium: 'tsx scripts/chromium.ts',
    'A development build for browsers': developmentBuild('web'),
    'for phones': developmentBuild('ios'),
  });
  // Each leaves cores idle that the other can use.
  const built = sideBySide({ 'The app for browsers': 'npm run -s build' });
  step('Jest, as an iPhone and as an Android phone', `jest ${unit}`);
  await built;
  step('Browser tests', `playwright test ${browser}`);
  console.log('\nAll checks passed.');
}

void test(process.argv.slice(2));
