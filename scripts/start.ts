import { loadSettings } from './support/run';
import { port, serveSandbox } from './support/serve';
import { site, WEB_ROOT } from './support/site';
import { buildWeb } from './support/webBuild';

/** Tests are served from the other folder, and must never find the real services there. */
const rootOfOwner = () =>
  Object.keys(process.env).some((name) => name.startsWith('EXPO_PUBLIC_')) ? 'dist/own' : WEB_ROOT;

async function start() {
  loadSettings();
  const root = rootOfOwner();
  buildWeb({ root });
  await serveSandbox({ ...site, root });
  console.log(`
The app is running.

  All editions   http://localhost:${port}/
  Pelno          http://pelno.localhost:${port}/
  Sign in as     demo@example.com with the password demo-password

Ctrl+C stops it.`);
}

void start();
