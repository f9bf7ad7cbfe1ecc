/*
 * Tests the catalogue's paging against a sandboxed service: an old answer that is overtaken by a
 * newer search, and pages that come back without products. A shared helper renders the hook in a
 * signed-in store.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type CatalogueSearch, noFilters, searchFor } from './searchFilters';
import { useCatalogue } from './useCatalogue';

async function startSearch(wanted: CatalogueSearch | undefined) {
  const store = await signedInStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = await renderHook(useCatalogue, { initialProps: wanted, wrapper });
  // Reads `result.current` at each call, so it tells the names of the latest render and not those
  // of the first.
  const found = () => result.current.data.map(({ name }) => name);
  return { result, rerender, found };
}

test('an answer that comes late leaves alone what a newer search has found', async () => {
  await sandbox.rule({ path: 'ayce/products', delayMs: 2000 });
  const { rerender, found } = await startSearch(searchFor('kettle', noFilters));
  await rerender(searchFor('squat', noFilters));
  await waitFor(() => expect(found()).toContain('Living-room legs'), { timeout: 10_000 });
  // The first answer is held back for 2000 ms, so after another 2200 it has surely had its chance
  // to overwrite the list. Without this pause the last check would only repeat the one before it.
  await act(() => new Promise((resolve) => setTimeout(resolve, 2200)));
  expect(found()).toContain('Living-room legs');
});

test('pages that the filter leaves empty are passed over, but not one that leads to itself', async () => {
  const page = (next_offset: number) => ({ body: { result: { products: [], next_offset } } });
  await sandbox.rule({ path: 'ayce/products', ...page(20) });
  // The page at 0 leads to 20, that at 20 to 40, and that at 40 to itself again. Loading has to
  // stop there, though the rule would answer many more requests.
  await sandbox.rule({ path: 'ayce/products', times: 50, ...page(40) });
  const { result } = await startSearch(searchFor('', { ...noFilters, equipment: false }));
  await waitFor(() => expect(result.current.loading).toBe(false), { timeout: 10_000 });
  expect((await sandbox.requests('ayce/products')).map(({ query }) => query.offset)).toEqual(['0', '20', '40']);
});
