/*
 * Pictures the chosen tour entries in a browser and, with --phone, in a played phone too, then
 * lists the pictures in one page. Patterns become shots, and a few workers take these from a
 * shared queue, each shot with a sandbox and a browser page of its own. A shot whose edition lacks
 * the screen gets no phone picture and no place in the list. The builds come before the phone's
 * bundle is read, and the folder is emptied before a worker writes to it.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { type Browser, chromium } from '@playwright/test';
import { openTourEntry, watchForFaults } from '../e2e/support/page';
import { startSandbox } from '../sandbox/server';
import { tour } from '../tour/entries';
import { buildPlayed, bundleOf } from './phones/bundles';
import { type PhoneSystem, readInstalled } from './phones/installed';
import { type App, readBundle } from './phones/phone';
import { takePicture } from './phones/picture/takePicture';
import { createTracer } from './phones/sources';
import { ensureChromium, launchOptions } from './support/chromium';
import { fail } from './support/run';
import { site } from './support/site';
import { buildWeb } from './support/webBuild';

// npm run gallery -- [name or name@edition, with * for anything]... [--edition=] [--width=] [--height=] [--lang=] [--os=] [--text=]
//
// With --phone=ios or --phone=android, what a phone lays out stands beside what the browser does.
const { values: options, positionals: patterns } = parseArgs({
  allowPositionals: true,
  options: {
    edition: { type: 'string' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    lang: { type: 'string', default: 'en-GB' },
    os: { type: 'string', default: 'android' },
    text: { type: 'string', default: '1' },
    phone: { type: 'string' },
  },
});
/**
 * Another value becomes undefined here, which the next line tells apart from an option that was
 * not given.
 */
const phone = options.phone === 'ios' || options.phone === 'android' ? options.phone : undefined;
if (options.phone && !phone) fail('--phone is ios or android.');

type Shot = { name: string; edition: string };

/**
 * For example, "log*@*" tests names against ^log.*$ and takes each edition of the site. A plain
 * "login" goes with --edition or, without that, with the edition that the screen itself names.
 */
function chosenShots(pattern: string): Shot[] {
  const [name = '', edition = options.edition] = pattern.split('@');
  const matches = site.screens.filter((screen) => new RegExp(`^${name.replaceAll('*', '.*')}$`).test(screen.name));
  if (matches.length === 0) fail(`The tour has no entry "${name}".`);
  const editions = edition === '*' ? site.editions.map(({ id }) => id) : [edition];
  // Two matching screens and three editions give six shots.
  return matches.flatMap((screen) => editions.map((id) => ({ name: screen.name, edition: id ?? screen.edition })));
}

const fileOf = ({ name, edition }: Shot, system = '') => `${name}@${edition}${system && `.${system}`}.png`;

/** How the tour says that an edition has no such screen. */
const ABSENT = /of this edition holds the route/;

/** Ends with whether the edition has the screen. */
async function take(browser: Browser, shot: Shot): Promise<boolean> {
  // Workers run side by side, so each shot has its own sandbox and asks it for its port.
  const sandbox = await startSandbox({ site });
  const viewport = { width: Number(options.width), height: Number(options.height) };
  const page = await browser.newPage({ viewport, locale: options.lang, reducedMotion: 'reduce' });
  const faults = await watchForFaults(page);
  try {
    await openTourEntry(page, sandbox.port, shot.name, shot.edition, options.os, Number(options.text));
    // A page that keeps the network busy is no fault. It is pictured after five seconds at the
    // latest.
    await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
    await page.waitForTimeout(800);
  } catch (error) {
    // The error joins the page's own faults, so the picture is still taken and the page and
    // sandbox are still closed.
    faults.push(`It did not open: ${error}`);
  }
  const isThere = !faults.some((fault) => ABSENT.test(fault));
  if (isThere) await page.screenshot({ path: `gallery/${fileOf(shot)}` });
  // For an absent screen, one plain line stands in for the faults that its absence caused.
  for (const fault of isThere ? faults : ['this edition has no such screen']) console.log(`${fileOf(shot)}: ${fault}`);
  await page.close();
  sandbox.close();
  return isThere;
}

/** What the played phone's app throws has no other way out. */
function readPhoneApp(system: PhoneSystem): App {
  const report = createTracer(bundleOf(system));
  const tell = (error: unknown) => console.log(`On ${system}: ${report(error)}`);
  // With these handlers Node does not end the process on such an error, so the remaining shots are
  // still taken.
  process.on('uncaughtException', tell).on('unhandledRejection', tell);
  return { script: readBundle(bundleOf(system)), installed: readInstalled(system), report: tell };
}

async function takeOnPhone(browser: Browser, app: App, shot: Shot): Promise<void> {
  // The tour may have no row for this edition, as when --edition names another. Then shows is
  // undefined.
  const row = tour.find(({ name, edition }) => name === shot.name && edition === shot.edition);
  const file = fileOf(shot, app.installed.system);
  // A failed phone picture is told and left behind. If it threw, the worker would stop and the
  // whole gallery with it.
  await takePicture(browser, app, { ...shot, shows: row?.shows }, `gallery/${file}`).catch((error) =>
    console.log(`${file}: ${error}`),
  );
}

const imageOf = (file: string) =>
  `<img loading="lazy" alt="" width="${options.width}" src="${file}" style="border-radius:16px;margin-right:8px;vertical-align:top">`;

const indexOf = (shots: Shot[]) => `<!doctype html><meta charset="utf-8"><title>Gallery</title>
<body style="display:flex;flex-wrap:wrap;gap:24px;padding:24px;background:#e7e9ee;font:14px system-ui">
${shots.map((shot) => `<figure style="margin:0">${imageOf(fileOf(shot))}${phone ? imageOf(fileOf(shot, phone)) : ''}<figcaption>${shot.name} · ${shot.edition}</figcaption></figure>`).join('\n')}`;

async function gallery() {
  const shots = (patterns.length ? patterns : ['*']).flatMap(chosenShots);
  ensureChromium();
  buildWeb();
  if (phone) buildPlayed();
  const app = phone && readPhoneApp(phone);
  rmSync('gallery', { recursive: true, force: true });
  mkdirSync('gallery');

  const browser = await chromium.launch(launchOptions());
  // The workers empty this copy. The original keeps its order for the index.
  const queue = [...shots];
  // Holds the very objects of shots, as the queue does, so the filter below can find them by
  // identity.
  const absent = new Set<Shot>();
  const work = async () => {
    // Nothing is awaited between looking and taking, so two workers never get the same shot. An
    // empty queue gives undefined and ends the loop.
    for (let shot = queue.shift(); shot; shot = queue.shift()) {
      if (!(await take(browser, shot))) absent.add(shot);
      else if (app) await takeOnPhone(browser, app, shot);
    }
  };
  // Eight cores give three workers and two cores give one, for the rounding up never leaves zero.
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 3) }, work));
  await browser.close();

  const taken = shots.filter((shot) => !absent.has(shot));
  writeFileSync('gallery/index.html', indexOf(taken));
  console.log(`${taken.length} screenshots: open gallery/index.html`);
}

void gallery();
