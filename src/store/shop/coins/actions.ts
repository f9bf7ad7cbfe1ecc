/*
 * Loads the coin packs into the store and buys them through doOnce, which gets the pack list to
 * look at.
 */
import { type CoinPack, CoinShopService } from '@/api/shop/CoinShopService';
import { doOnce } from '../../once/doOnce';
import { loadUser } from '../../user/actions';
import { load, save } from '../../work';
import { COIN_SHOP_LOADED } from './reducer';

export const loadCoinShop = () => load({ request: CoinShopService.getProducts(), loaded: COIN_SHOP_LOADED });

/** Buys a pack, once, and then loads the user, who has fewer coins. */
export const buyCoinProduct = (id: CoinPack['id']) =>
  save({
    request: doOnce({
      key: `coin pack ${id}`,
      request: CoinShopService.buyProduct(id),
      look: CoinShopService.getProducts(),
      // A pack that is missing from the list does not count as bought, nor does one without the
      // purchased mark.
      isDone: (packs) => packs.some((pack) => pack.id === id && pack.purchased),
    }),
    saved: () => loadUser(),
  });
