import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { fail, toolEnv } from './run';
import { WEB_ROOT } from './site';

const SOURCES = ['{src,tour,public}/**', '{index,app.config}.ts', '{babel,metro}.config.js', 'package-lock.json'];
const STAMP = `${WEB_ROOT}/.sources`;

function fingerprint(): string {
  const hash = createHash('sha1');
  const files = globSync(SOURCES).filter((file) => statSync(file).isFile() && !/\.test\.tsx?$/.test(file));
  for (const file of files.sort()) hash.update(file).update(readFileSync(file));
  const settings = Object.entries(process.env).filter(([name]) => /^(EXPO_PUBLIC_|BUILD_NUMBER)/.test(name));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

/** Builds the app for browsers, unless the last build was made from the same sources and settings. */
export function buildWeb(): void {
  const sources = fingerprint();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === sources) return;

  console.log('Building the app for the browser. The first time, this takes a minute or two.');
  const { status, stdout, stderr } = spawnSync(`expo export --platform web --output-dir ${WEB_ROOT}`, {
    shell: true,
    encoding: 'utf8',
    env: toolEnv(),
  });
  if (status !== 0) fail(`${stdout}${stderr}\nThe build failed.`);
  writeFileSync(STAMP, sources);
}
