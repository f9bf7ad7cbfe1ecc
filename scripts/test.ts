import { ensureChromium } from './support/chromium';
import { step } from './support/run';
import { buildWeb } from './support/webBuild';

ensureChromium();
step('Types', 'npm run -s types');
step('Lint and format', 'npm run -s lint');
step('Layers', 'npm run -s layers');
step('Unused code', 'npm run -s unused');
step('Jest, as an iPhone and as an Android phone', 'npm run -s unit');
buildWeb();
step('Browser tests', 'playwright test');
console.log('\nAll checks passed.');
