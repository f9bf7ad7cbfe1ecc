/*
 * Opens an online training in a mounted app, loads nine other products into the same store, and
 * expects the training's plans to stay on screen.
 */
import { mountApp } from '@test/app';
import { loadProduct } from '@/store/shop/products/actions';

test('an online training is still there after a look at many other products', async () => {
  const { screen, store } = await mountApp('pelno', { entry: 'online-training' });
  await screen.findAllByText('Choose your plan', {}, { timeout: 40_000 });

  for (const id of [751, 752, 2005, 2006, 2007, 2010, 2011, 2012, 2018]) await store.dispatch(loadProduct(id));
  expect(screen.queryAllByText('Choose your plan')).not.toEqual([]);
});
