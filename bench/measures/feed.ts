/*
 * Compares how many elements the social feed holds at most with 1,000 posts and with 20. The
 * sandbox is given the posts page by page before the feed opens, then a function inside the
 * browser scrolls to the last one and keeps the highest count.
 */
import type { Reading } from '../measure';
import { ratio } from '../support/compare';
import type { Lab } from '../support/Lab';

const PAGE = 20;

const post = (id: number) => ({
  id,
  type: 'group_post',
  created_at: '2026-03-02 10:00:00',
  user: { id: 3, username: 'maja' },
  object: { content: `Post ${id}.`, pepped: false, pepps: [], comments: [] },
});

/** Runs in the page: scrolls to the last post, never past what is drawn, and gives the most elements it saw. */
async function scrollThrough(length: number): Promise<number> {
  let list = document.querySelector('article')?.parentElement;
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (!list) throw new Error('The feed has no list.');

  let most = 0;
  const deadline = performance.now() + 300_000;
  while (performance.now() < deadline) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    most = Math.max(most, list.querySelectorAll('*').length);
    const last = [...list.querySelectorAll('article')].at(-1);
    const drawnBelow = (last?.getBoundingClientRect().bottom ?? 0) - list.getBoundingClientRect().bottom;
    if (drawnBelow < 1 && last?.textContent?.includes(`Post ${length}.`)) return most;
    // Moves by what is drawn below the edge, but by no more than 90% of the height: at 800 pixels,
    // 300 drawn below give 300, and 2,000 give 720. The minimum of 1 keeps the list moving while
    // it waits for more posts.
    list.scrollBy(0, Math.max(1, Math.min(list.clientHeight * 0.9, drawnBelow)));
  }
  throw new Error(`The feed never showed post ${length}.`);
}

async function mostElements(lab: Lab, length: number): Promise<number> {
  const { page } = await lab.open('social', async (_, sandbox) => {
    // The length must be a multiple of PAGE, or its last posts are never served. For 1,000 this
    // makes 50 pages, the first with a last_id of 20, the last with null.
    for (let end = PAGE; end <= length; end += PAGE) {
      const items = Array.from({ length: PAGE }, (_, index) => post(end - PAGE + index + 1));
      const result = { items, last_id: end < length ? end : null };
      await sandbox.rule({ path: 'v5/streamitem$', body: { status: 'ok', result } });
    }
  });
  await page.getByText('Post 1.').waitFor();
  return page.evaluate(scrollThrough, length);
}

export const feedGrowth = async (lab: Lab): Promise<Reading> =>
  ratio(await mostElements(lab, 1000), await mostElements(lab, 20), 'elements at most');
