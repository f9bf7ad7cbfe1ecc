import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { fail, toolEnv } from './run';
import { WEB_ROOT } from './site';

const SOURCES = ['{src,tour,public}/**', '{index,app.config}.ts', '{babel,metro}.*.js', 'package-lock.json'];

function fingerprint(): string {
  const hash = createHash('sha1');
  const files = globSync(SOURCES).filter((file) => statSync(file).isFile() && !/\.test\.tsx?$/.test(file));
  for (const file of files.sort()) hash.update(file).update(readFileSync(file));
  const settings = Object.entries(process.env).filter(([name]) => /^(EXPO_PUBLIC_|BUILD_NUMBER)/.test(name));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/**
 * The first file lists, for each screen, the files that the screen needs. Their long names do not compress, so that
 * every new screen would make every start heavier.
 */
function shortenNames(root: string): void {
  const longName = /([\w-]+?)(-[\da-f]{16})?-([\da-f]{8})[\da-f]{24}(?=\.js)/g;
  const short = '$1-$3';
  for (const file of globSync([`${root}/index.html`, `${root}/_expo/static/js/web/*.js`])) {
    writeFileSync(file, readFileSync(file, 'utf8').replace(longName, short));
  }
  for (const file of globSync(`${root}/_expo/static/js/web/*`)) renameSync(file, file.replace(longName, short));
}

interface Build {
  root: string;
  /** For `expo export`. */
  flags: string;
  env?: Record<string, string>;
  /** What is left to do once it is built. */
  finish?(): void;
}

/** Builds the app, unless the last build in the folder was made from the same sources and settings. */
export function buildOnce({ root, flags, env, finish }: Build): void {
  const sources = fingerprint();
  const stamp = `${root}/.sources`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;

  console.log(`Building ${root}. The first time, this takes a minute or two.`);
  const { status, stdout, stderr } = spawnSync(`expo export --output-dir ${root} ${flags}`, {
    shell: true,
    encoding: 'utf8',
    env: toolEnv(env),
  });
  if (status !== 0) fail(`${stdout}${stderr}\nThe build failed.`);
  finish?.();
  writeFileSync(stamp, sources);
}

/** Builds the app for browsers. */
export function buildWeb({ root = WEB_ROOT, flags = '', env }: Partial<Build> = {}): void {
  const finish = () => {
    shortenNames(root);
    // Packed once, so that no start waits for the server to do it.
    for (const file of globSync(`${root}/**/*.js`)) writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  };
  buildOnce({ root, flags: `--platform web ${flags}`, env, finish });
}
