/*
 * Pages through news in a signed-in store and checks what the selector then holds. The cases cover
 * double loading, a failed refresh, items that moved between pages and items that cannot be read.
 * Sandbox rules replace the service's next answer where a test needs a particular page.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { loadNews, loadNewsForShop } from './actions';
import { selectNews } from './selectors';

const HARBOUR = 1;

test.each([
  ["the gym's", undefined],
  ["a shop's", HARBOUR],
])('%s news come in pages, of which none is taken twice, and a refresh starts them over', async (_whose, shopId) => {
  const store = await signedInStore();
  const held = () => selectNews(shopId)(store.getState());
  const load = (offset?: number) =>
    store.dispatch(shopId === undefined ? loadNews(offset) : loadNewsForShop(shopId, offset));

  await load();
  const first = held().newsitems;
  while (held().next_offset) {
    const offset = held().next_offset ?? 0;
    // The same page is asked for twice at once, as a list may do while scrolling; the second
    // answer must add nothing.
    await Promise.all([load(offset), load(offset)]);
  }
  const ids = held().newsitems.map(({ id }) => id);
  expect(ids.length).toBeGreaterThan(first.length);
  expect([ids.length, new Set(ids).size]).toEqual([held().newsitem_count, held().newsitem_count]);

  await sandbox.rule({ path: 'newsitem', status: 500 });
  expect(await load()).toBeUndefined();
  // A failed refresh leaves all opened pages standing. Only the successful one after it cuts the
  // list back to the first page.
  expect(held().newsitems).toHaveLength(ids.length);
  await load();
  expect(held().newsitems).toEqual(first);
});

test('what came out meanwhile shows no item twice, and an item that cannot be read costs only its row', async () => {
  const store = await signedInStore();
  const page = await store.dispatch(loadNews());
  const [last] = page?.newsitems.slice(-1) ?? [];
  const next = { id: 1, title: 'Next', attachments: [{ type: 'group' }, null], images: null };
  // Of these three, `last` is already held and the second has no id, so only `next` is added.
  await sandbox.rule({ path: 'newsitem', body: { result: { newsitems: [last, { title: 'Nameless' }, next] } } });
  await store.dispatch(loadNews(page?.next_offset ?? 0));

  const { newsitems, next_offset } = selectNews()(store.getState());
  expect(newsitems.slice(0, -1)).toEqual(page?.newsitems);
  expect(newsitems.at(-1)).toMatchObject({ title: 'Next', content: '', attachments: [], images: [] });
  expect(next_offset).toBeNull();
});

test('what came out since stands over all pages that the member has opened, and the next one follows them', async () => {
  const store = await signedInStore();
  const held = () => selectNews()(store.getState());
  const first = await store.dispatch(loadNews());
  await store.dispatch(loadNews(held().next_offset ?? 0));
  const before = held();

  const latest = { id: 1, title: 'Latest' };
  // One new item pushes the first page's last item on to the second page, so the answer is as long
  // as before.
  const newsitems = [latest, ...(first?.newsitems.slice(0, -1) ?? [])];
  await sandbox.rule({ path: 'newsitem', body: { result: { ...first, newsitems } } });
  await store.dispatch(loadNews(0, true));
  expect(held().newsitems.map(({ id }) => id)).toEqual([1, ...before.newsitems.map(({ id }) => id)]);
  // The service's list has grown by one at the top, so the next page starts one further on. A null
  // offset stays null.
  expect(held().next_offset).toBe(before.next_offset && before.next_offset + 1);
});
