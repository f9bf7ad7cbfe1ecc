/** @edition fendra */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { loadShop, loadUserShops } from '@/store/shop/channels/actions';
import { useBrandShop } from './useBrandShop';

test("the chain's shop is the one that has just come, and not what its page showed before", async () => {
  const store = await signedInStore();
  await store.dispatch(loadUserShops());
  const [shop] = store.getState().shop.userShops;
  // Puts the shop among the details that the store keeps, which is the copy that the hook must not
  // prefer for a chain.
  await store.dispatch(loadShop(shop?.id ?? 0));
  // From here on the service's answer differs from what the store already holds, so the expected
  // kinds can only come from the list that the hook loads itself.
  await sandbox.rule({ path: 'shop/fendra', body: { result: { ...shop, product_types: ['course'] } } });

  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useBrandShop, { wrapper });
  // The first render may still show the list from before, hence the wait.
  await waitFor(() => expect(result.current.shop?.product_types).toEqual(['course']));
});
