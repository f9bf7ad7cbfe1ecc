/** @edition ostavo */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { loadUserShops } from './actions';

// The result is true despite the 500 because loadChainShop retries. The member's own list is not
// requested, since loadUserShops returns at the chain.
test("a chain's shop is asked for again after a failure, and stays the only one after a code", async () => {
  const store = await signedInStore();
  await sandbox.rule({ path: 'shop/ostavo', status: 500 });
  expect(await store.dispatch(loadUserShops())).toBe(true);
  expect(store.getState().shop).toMatchObject({ userShops: [{ id: 103 }], selectedUserShopId: 103 });
  expect(await sandbox.requests('me/shop')).toEqual([]);
});
