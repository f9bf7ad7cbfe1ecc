import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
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

interface Build {
  root?: string;
  /** For `expo export`. */
  flags?: string;
  env?: Record<string, string>;
}

/** Builds the app for browsers, unless the last build was made from the same sources and settings. */
export function buildWeb({ root = WEB_ROOT, flags = '', env }: Build = {}): void {
  const sources = fingerprint();
  const stamp = `${root}/.sources`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;

  console.log(`Building ${root} for the browser. The first time, this takes a minute or two.`);
  const { status, stdout, stderr } = spawnSync(`expo export --platform web --output-dir ${root} ${flags}`, {
    shell: true,
    encoding: 'utf8',
    env: toolEnv(env),
  });
  if (status !== 0) fail(`${stdout}${stderr}\nThe build failed.`);
  // Packed once, so that no start waits for the server to do it.
  for (const file of globSync(`${root}/**/*.js`)) writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  writeFileSync(stamp, sources);
}
