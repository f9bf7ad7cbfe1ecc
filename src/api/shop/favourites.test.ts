import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { callApi } from '../callApi';
import { initApollo } from '../graphql/apollo';
import { ADD_FAVOURITES, addFavouriteProduct, LIST_FAVOURITES, REMOVE_FAVOURITES } from './favourites';
import { ShopService } from './ShopService';

const context = { clientName: 'pelno' };
const variables = { type: 'product', refId: 751 } as const;

test('a favourite shows on its product and in the list until it is removed', async () => {
  const { dispatch } = await signedInStore();
  const client = initApollo();
  const held = async () => {
    const product = await callApi(dispatch, ShopService.getProduct(751));
    const list = await client.query({
      query: LIST_FAVOURITES,
      variables: { type: 'product' },
      context,
      fetchPolicy: 'network-only',
    });
    const names = list.data?.listFavorites.favorites.map((favourite) => favourite.product.name);
    return [!product.error && product.payload.result.product.is_favorite, names];
  };

  await client.mutate({ mutation: ADD_FAVOURITES, variables, context });
  expect(await held()).toEqual([true, ['Twenty-minute burn']]);
  await client.mutate({ mutation: REMOVE_FAVOURITES, variables, context });
  expect(await held()).toEqual([false, []]);
});

test('adding tells of a refusal and of a lost connection', async () => {
  await signedInStore();
  expect(await addFavouriteProduct(1)).toBe(false);
  await sandbox.rule({ path: 'graphql/pelno', drop: true });
  expect(await addFavouriteProduct(751)).toBe(false);
});
