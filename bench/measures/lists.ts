import type { Page } from '@playwright/test';
import { tab } from '../../e2e/support/controls';
import type { Reading } from '../measure';
import { ratio } from '../support/compare';
import type { Lab } from '../support/Lab';

const LONG = 1000;
/** Long enough to fill the few screens of rows that every list keeps ready. */
const SHORT = 100;
/** About as many as a member sees at once. */
const ONE_SCREEN = 20;
const SETTLING_MS = 2000;

const user = (id: number) => ({ id: id + 1000, username: `No. ${id}.` });

interface Subject {
  /** In the tour. */
  entry: string;
  /** Of the request that loads the rows. */
  path: string;
  rows: (ids: number[]) => object;
  /** The way from the entry to the list. */
  open?: (page: Page) => Promise<unknown>;
}

const subjects = {
  feed: {
    entry: 'social',
    path: 'v5/streamitem$',
    rows: (ids) => {
      const item = { type: 'group_post', created_at: '2026-03-02 10:00:00', user: { id: 3, username: 'maja' } };
      const object = { pepped: false, pepps: [], comments: [] };
      return { items: ids.map((id) => ({ ...item, id, object: { ...object, content: `No. ${id}.` } })), last_id: null };
    },
  },
  category: {
    entry: 'product-type',
    path: 'v7/storefront/category/',
    rows: (ids) => ({
      title: 'All',
      products: { products: ids.map((id) => ({ id, name: `No. ${id}.`, product_type: 'workout' })), next_offset: null },
    }),
  },
  members: {
    entry: 'group',
    path: 'v3/socialgroup/\\d+/member$',
    rows: (ids) => ({ members: ids.map((id) => ({ user: user(id), is_admin: false })), next_offset: null }),
    open: (page) => tab(page, 'Members').click(),
  },
  chat: {
    entry: 'chat',
    path: 'v3/privatemessage/conversation/',
    rows: (ids) => ({
      messages: ids.map((id) => ({ id, message: `No. ${id}.`, timestamp: '2026-03-02 10:00:00', sender: user(3) })),
      next_start: null,
    }),
  },
} satisfies Record<string, Subject>;

/** Runs in the page: scrolls to the last row, never past what is drawn, and gives the most elements it saw. */
async function scrollThrough(length: number): Promise<number> {
  const drawnRows = () => {
    const found = document.evaluate('//*[starts-with(text(), "No. ")]', document, null, 7);
    const rows = Array.from({ length: found.snapshotLength }, (_, index) => found.snapshotItem(index) as Element);
    return rows.sort((a, b) => Number(a.textContent?.match(/\d+/)) - Number(b.textContent?.match(/\d+/)));
  };
  let list = drawnRows()[0]?.parentElement;
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (!list) throw new Error('There is no list.');

  let most = 0;
  const deadline = performance.now() + 60_000;
  while (performance.now() < deadline) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    most = Math.max(most, list.querySelectorAll('*').length);
    const rows = drawnRows();
    const [frame, first, last] = [list, rows[0], rows.at(-1)].map((element) => element?.getBoundingClientRect());
    if (!frame || !first || !last) continue;
    // A chat grows upwards.
    const ahead = first.top > last.top ? frame.top - last.top : last.bottom - frame.bottom;
    if (ahead < 1 && rows.at(-1)?.textContent?.includes(`No. ${length}.`)) return most;
    list.scrollBy(0, Math.max(1, Math.min(list.clientHeight * 0.9, ahead)));
  }
  throw new Error(`The list never showed row ${length}.`);
}

async function openList(lab: Lab, { entry, path, rows, open }: Subject, length: number): Promise<Page> {
  const { page } = await lab.open(entry, async (_, sandbox) => {
    const ids = Array.from({ length }, (_, index) => index + 1);
    // Again and again, since an open chat looks for news.
    await sandbox.rule({ path, times: 1000, body: { status: 'ok', result: rows(ids) } });
  });
  await open?.(page);
  await page.getByText('No. 1.', { exact: true }).first().waitFor();
  return page;
}

export const listGrowth =
  (name: keyof typeof subjects) =>
  async (lab: Lab): Promise<Reading> => {
    const mostElements = async (length: number) =>
      (await openList(lab, subjects[name], length)).evaluate(scrollThrough, length);
    return ratio(await mostElements(LONG), await mostElements(SHORT), 'elements at most');
  };

/** The elements of the whole screen, once the list draws no more of them by itself. */
async function openedElements(lab: Lab, subject: Subject, length: number): Promise<number> {
  const page = await openList(lab, subject, length);
  await page.waitForTimeout(SETTLING_MS);
  return page.locator('*').count();
}

/** Of the list that grows most. */
export async function openedGrowth(lab: Lab): Promise<Reading> {
  const readings: Reading[] = [];
  for (const [name, subject] of Object.entries(subjects)) {
    const [long, short] = [await openedElements(lab, subject, LONG), await openedElements(lab, subject, ONE_SCREEN)];
    readings.push(ratio(long, short, `elements in the ${name}`));
  }
  return readings.reduce((most, reading) => (reading.value > most.value ? reading : most));
}
