/*
 * Times cold starts in the browser, from the request for the page to the first frame with a given
 * text, and weighs the scripts that such a start fetches. For the diary, a member's storage is
 * saved from a first visit and put into new pages while the services are stalled, so the diary has
 * to come from what the device keeps. Times are compared with the empty app's, or a full account's
 * with a new one's.
 */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Page } from '@playwright/test';
import type { SandboxClient } from '@test/SandboxClient';
import type { Reading } from '../measure';
import { FIRST_IN_SIGHT, SETTLE_MS, TODAYS_ENTRY, withFullAccount } from '../support/account';
import { compareTimes } from '../support/compare';
import { homeOf, type Lab, roots, slowDown } from '../support/Lab';
import { timeOfPaint, watchForText } from '../support/paint';

/** Stands over the diary, and is in sight when that is empty. */
const TITLE = 'Activity log';
/** The browser is busy with a new window's own furniture for a moment. */
const NEW_WINDOW_MS = 600;

/** From the request for the page to the first frame that shows the text. */
async function start(page: Page, sandbox: SandboxClient, text: string): Promise<number> {
  await page.waitForTimeout(NEW_WINDOW_MS);
  await slowDown(page);
  // Must come before goto, or the text could be painted before anything watches for it.
  await page.addInitScript(watchForText, text);
  await page.goto(homeOf(sandbox), { waitUntil: 'commit' });
  return timeOfPaint(page);
}

/**
 * Each run gets a page of its own and closes it even when it fails, so no run starts with
 * another's scripts already loaded.
 */
async function againstEmptyApp(lab: Lab, sandbox: SandboxClient, text: string, newPage: () => Promise<Page>) {
  const empty = await lab.serve('empty');
  const once = (page: Page, from: SandboxClient, shown: string) => start(page, from, shown).finally(() => page.close());
  return compareTimes(
    async () => once(await newPage(), sandbox, text),
    async () => once(await lab.page(), empty, 'Nothing here'),
  );
}

/** A member who has seen today's diary, and whose services now never answer. */
async function returningMember(lab: Lab, isNew = false) {
  const { page, sandbox } = await lab.open(isNew ? 'training-empty' : 'training');
  await page.getByText(isNew ? TITLE : TODAYS_ENTRY).waitFor();
  await page.waitForTimeout(SETTLE_MS);
  const device = await page.context().storageState();
  const saved = isNew ? device : withFullAccount(device);
  await page.close();
  // Stalls the services only once the first visit has loaded and saved its data. The delay of ten
  // minutes outlasts a start.
  await sandbox.rule({ path: '', times: Number.MAX_SAFE_INTEGER, delayMs: 600_000 });
  return { sandbox, newPage: () => lab.page(saved) };
}

export const signedOutStart = async (lab: Lab) => againstEmptyApp(lab, await lab.serve(), 'Log In', () => lab.page());

export async function diaryStart(lab: Lab): Promise<Reading> {
  const { sandbox, newPage } = await returningMember(lab);
  return againstEmptyApp(lab, sandbox, FIRST_IN_SIGHT, newPage);
}

/**
 * Both accounts start with stalled services, so the difference lies in the saved data. The new
 * account has no entry to wait for, hence its title.
 */
export async function accountGrowth(lab: Lab): Promise<Reading> {
  const [full, fresh] = [await returningMember(lab), await returningMember(lab, true)];
  const once = (page: Page, { sandbox }: typeof full, inSight: string) =>
    start(page, sandbox, inSight).finally(() => page.close());
  return compareTimes(
    async () => once(await full.newPage(), full, FIRST_IN_SIGHT),
    async () => once(await fresh.newPage(), fresh, TITLE),
  );
}

/**
 * Matches a screen such as /src/features/shop/screens/Shop.tsx, but none in a feature whose name
 * begins with calendar or shell.
 */
const UNOPENED_SCREEN = /^\/src\/features\/(?!calendar|shell)\w+\/screens\//;
const UNUSED_LANGUAGE = /^\/src\/i18n\/.*\/(da|de|fi|hr|nb|sv)[./]|dayjs\/locale\/(?!en)/;

interface SourceMap {
  sources?: string[];
  sections?: { map: SourceMap }[];
}

/**
 * A source map lists its sources itself or holds sections with maps of their own, so this descends
 * until it has them all.
 */
const sourcesIn = ({ sources = [], sections = [] }: SourceMap): string[] => [
  ...sources,
  ...sections.flatMap(({ map }) => sourcesIn(map)),
];

/** Also counts what the diary fetches by itself just after it shows. */
export async function diaryScripts(lab: Lab): Promise<Reading> {
  const { sandbox, newPage } = await returningMember(lab);
  const page = await newPage();
  const files: string[] = [];
  // Listens before the start, so that the very first script counts too. The path of the request
  // leads to the built file on disk, which needs its .map beside it.
  page.on('request', (request) => {
    if (request.resourceType() === 'script') files.push(roots.app + new URL(request.url()).pathname);
  });
  await start(page, sandbox, TODAYS_ENTRY);
  await page.waitForTimeout(SETTLE_MS);

  const sources = files.flatMap((file) => sourcesIn(JSON.parse(readFileSync(`${file}.map`, 'utf8'))));
  // Each file is compressed by itself, as it would be sent, and 1 KB is 1,000 bytes. A fetched
  // screen or language that the diary doesn't need is a fault even below the limit.
  return {
    value: files.reduce((bytes, file) => bytes + gzipSync(readFileSync(file)).length, 0) / 1000,
    detail: `${files.length} files, ${sources.length} modules`,
    faults: sources
      .filter((source) => UNOPENED_SCREEN.test(source) || UNUSED_LANGUAGE.test(source))
      .map((source) => `fetched ${source}`),
  };
}
