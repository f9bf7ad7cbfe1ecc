// The way into every npm command. It uses nothing but Node 20, because nothing else is installed yet.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import util from 'node:util';

const root = fileURLToPath(new URL('..', import.meta.url));
const [command, ...args] = process.argv.slice(2);

function fail(message) {
  console.error(message);
  process.exit(1);
}

/** The port to serve on. One that cannot be had is told before the long wait for packages and a build. */
async function freePort() {
  const file = join(root, '.env');
  // The first versions of Node 20 cannot read it.
  const settings = existsSync(file) ? util.parseEnv?.(readFileSync(file, 'utf8')) : {};
  const PORT = process.env.PORT || settings?.PORT || '8080';
  const port = Number(PORT);
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    fail(`PORT must be a number from 1 to 65535, not "${PORT}".`);
  // With fast refresh, the bundler takes the next one.
  const needed = command === 'dev' ? [port, port + 1] : [port];
  for (const each of needed) {
    const probe = createServer().listen(each, '127.0.0.1');
    await once(probe, 'listening').catch(({ code }) =>
      fail(
        `Port ${each} ${code === 'EADDRINUSE' ? 'is in use' : 'cannot be opened'}. Choose another, as in: PORT=${each + 1} npm run ${command}`,
      ),
    );
    await once(probe.close(), 'close');
  }
  return { PORT };
}

function install() {
  const packages = join(root, 'node_modules');
  const stamp = join(packages, '.installed');
  const wanted = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;

  // npm writes this list once all packages are there. With it, only what is new has to come.
  const isFirst = !existsSync(join(packages, '.package-lock.json'));
  console.log(
    isFirst ? 'Installing packages. The first time, this takes a minute or two.' : 'Installing packages that are new.',
  );
  const how = isFirst ? 'ci' : 'install --no-save';
  const { status } = spawnSync(`npm ${how} --include=dev --loglevel=error`, {
    cwd: root,
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) fail('The packages could not be installed; npm says why above.');
  writeFileSync(stamp, wanted);
}

const settings = ['start', 'dev'].includes(command) ? await freePort() : {};
install();

// Expo needs a newer Node than 20. One comes with the packages, and runs everything from here on.
const node = join(root, 'node_modules', 'node', 'bin', process.platform === 'win32' ? 'node.exe' : 'node');
const PATH = `${join(root, 'node_modules', '.bin')}${delimiter}${process.env.PATH}`;
const child = spawn(node, ['--import', 'tsx', `scripts/${command}.ts`, ...args], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, ...settings, PATH },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
child.on('exit', (code) => process.exit(code ?? 1));
