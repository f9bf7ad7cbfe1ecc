import type { Thunk } from '../../types';
import { loadProduct } from './actions';
import { FAVOURITE_CHANGED } from './reducer';

/** Adds a product to the favourites, or takes it out. The GraphQL client is heavy, and comes with the first change. */
export const setFavourite =
  (id: number, isFavourite: boolean): Thunk<boolean> =>
  async (dispatch) => {
    const changed = await import('@/api/shop/favourites').then(
      ({ changeFavourite }) => changeFavourite(id, isFavourite),
      () => false,
    );
    if (changed) dispatch(FAVOURITE_CHANGED({ id, isFavourite }));
    // What is refused has often been done on another phone.
    return changed || (await dispatch(loadProduct(id, true)))?.is_favorite === isFavourite;
  };
