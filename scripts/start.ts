import { port, serveSandbox } from './support/serve';
import { site } from './support/site';
import { buildWeb } from './support/webBuild';

async function start() {
  buildWeb();
  await serveSandbox(site);
  console.log(`
The app is running.

  All editions   http://localhost:${port}/
  Pelno          http://pelno.localhost:${port}/
  Sign in as     demo@example.com with the password demo-password

Ctrl+C stops it.`);
}

void start();
