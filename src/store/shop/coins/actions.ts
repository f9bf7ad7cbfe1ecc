import { type CoinPack, CoinShopService } from '@/api/shop/CoinShopService';
import { sendOnce } from '../../once/sendOnce';
import { loadUser } from '../../user/actions';
import { load, save } from '../../work';
import { COIN_SHOP_LOADED } from './reducer';

export const loadCoinShop = () => load({ request: CoinShopService.getProducts(), loaded: COIN_SHOP_LOADED });

/** Buys a pack, once, and then loads the user, who has fewer coins. */
export const buyCoinProduct = (id: CoinPack['id']) =>
  save({
    request: sendOnce({
      key: `coin pack ${id}`,
      trace: { fields: { pack: id, purchased: 'true' }, known: [] },
      look: CoinShopService.getProducts(),
      read: ({ result }) => result.map((pack, index) => ({ ...pack, pack: pack.id, id: index })),
      save: (bought) => (bought === undefined ? CoinShopService.buyProduct(id) : {}),
    }),
    saved: () => loadUser(),
  });
