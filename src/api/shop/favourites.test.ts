/*
 * Tries `changeFavourite` against the sandbox, first through adding and removing one product, then
 * through two failures that both come back as false.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { callApi } from '../callApi';
import { initApollo } from '../graphql/apollo';
import { changeFavourite, LIST_FAVOURITES } from './favourites';
import { ShopService } from './ShopService';

test('a favourite shows on its product and in the list until it is removed', async () => {
  const { dispatch } = await signedInStore();
  const client = initApollo();
  // Reads the favourite from both sides, the product's own flag and the names in the list.
  // `changeFavourite` does not wait for its own refresh of the list, so `network-only` is needed
  // here to keep an older cached list out of the comparison.
  const held = async () => {
    const product = await callApi(dispatch, ShopService.getProduct(751));
    const list = await client.query({
      query: LIST_FAVOURITES,
      variables: { type: 'product' },
      context: { clientName: 'pelno' },
      fetchPolicy: 'network-only',
    });
    const names = list.data?.listFavorites.favorites.map((favourite) => favourite.product.name);
    return [!product.error && product.payload.result.product.is_favorite, names];
  };

  expect(await changeFavourite(751, true)).toBe(true);
  expect(await held()).toEqual([true, ['Twenty-minute burn']]);
  expect(await changeFavourite(751, false)).toBe(true);
  expect(await held()).toEqual([false, []]);
});

test('a change tells of a refusal and of a lost connection', async () => {
  await signedInStore();
  expect(await changeFavourite(1, true)).toBe(false);
  await sandbox.rule({ path: 'graphql/pelno', drop: true });
  // The test above has 751 accepted, so the dropped connection accounts for this false.
  expect(await changeFavourite(751, true)).toBe(false);
});
