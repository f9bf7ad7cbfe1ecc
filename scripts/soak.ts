import { parseArgs } from 'node:util';
import { ensureChromium } from './support/chromium';
import { step } from './support/run';
import { buildWeb } from './support/webBuild';

// npm run soak -- [part of a title, as 'sweep', 'the save' or 'monkey: marvo'] [--seed=] [--steps=] [--tries=] [--workers=]
const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    seed: { type: 'string', default: String(Date.now() % 100_000) },
    steps: { type: 'string', default: '500' },
    tries: { type: 'string', default: '5000' },
    workers: { type: 'string', default: '50%' },
  },
});

ensureChromium();
buildWeb();
step(
  `Spoiled requests, and a monkey with the seed ${options.seed}`,
  `playwright test e2e/soak --reporter=list --workers=${options.workers} --grep ${JSON.stringify(positionals.join('|') || '.')}`,
  { SOAK: 'full', SOAK_SEED: options.seed, SOAK_STEPS: options.steps, SOAK_TRIES: options.tries },
);
