/** @edition torvane */
import { mountApp } from '@test/app';
import { fireEvent } from '@testing-library/react-native';
import { config } from '@/config/config';
import { loadShop } from '@/store/shop/channels/actions';
import { loadProducts } from '@/store/shop/products/actions';

// The mounted page has to outlast the store dropping its shop, since `ShopPage` then falls back on
// the result of its own load.
test("a channel's page is still whole after a walk through many others", async () => {
  const { screen, store } = await mountApp('torvane', { entry: 'store-channel' });
  await screen.findAllByText('Run Further', {}, { timeout: 40_000 });

  // Each step loads another shop and its workouts, awaited one by one, so that they enter the
  // store in this order.
  for (const id of [101, 102, 103, 104, 105, 106, 108, 1, 2]) {
    await store.dispatch(loadShop(id));
    await store.dispatch(loadProducts(id, 'workout'));
  }
  expect(screen.queryAllByText('Run Further')).not.toEqual([]);
  expect(screen.queryByText('No products available')).toBeNull();
});

// The flag is set before the app mounts, because the page reads it when it starts loading.
test('where the store shows news, a channel opens on its own', async () => {
  Object.assign(config, { enableNewsInStore: true });
  const { screen } = await mountApp('torvane', { entry: 'store-channel' });
  const published = / \d{4}, \d\d:\d\d$/;
  expect(await screen.findAllByRole('button', { name: published }, { timeout: 40_000 })).not.toEqual([]);
  await fireEvent.press(screen.getByRole('tab', { name: 'Sessions' }));
  expect(screen.queryAllByRole('button', { name: published })).toEqual([]);
});
