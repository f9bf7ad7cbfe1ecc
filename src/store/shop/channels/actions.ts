import type { ShopRecord } from '@/api/shop/records';
import { type ChainShop, ShopService } from '@/api/shop/ShopService';
import { config } from '@/config/config';
import { FENDRA, MARVO, OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { pageOnTop } from '@/navigation/AppNavigation';
import { openStore } from '@/navigation/openStore';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { find } from '../../latest';
import { withRetries } from '../../retries';
import { deletion } from '../../sending';
import type { Thunk } from '../../types';
import { claim, load, save } from '../../work';
import { SELECT_USER_SHOP, SHOP_LOADED, SHOPS_LOADED, SHOPS_USER_LOADED } from './reducer';

type Id = number | string;

/** Tells whether the page arrived. */
export const loadShops = (offset = 0) =>
  load({ request: ShopService.getShops(offset), loaded: (page) => SHOPS_LOADED({ offset, ...page }) });

export const selectUserShop = (userShopId: Id) => SELECT_USER_SHOP({ userShopId });

export const loadShop = (id: Id) =>
  load({ request: ShopService.getShop(id), loaded: (shop) => SHOP_LOADED({ id, shop }) });

/** The editions that have one shop, which is every member's. */
const chains: readonly ChainShop[] = [FENDRA, MARVO, OSTAVO];

const place = ['userShops'];

const loadChainShop =
  (chain: ChainShop): Thunk<boolean> =>
  async (dispatch) => {
    const shop = await dispatch(
      withRetries(
        load({
          request: ShopService.getChainShop(chain),
          loaded: (own) => SHOPS_USER_LOADED({ userShops: [own] }),
          place,
        }),
      ),
    );
    if (shop) dispatch(selectUserShop(shop.id));
    return !!shop;
  };

const shopRequests = {
  /** Where the member chooses among all shops instead of adding them. */
  all: () => ShopService.getShops(0),
  own: () => ShopService.getUserShops(),
};

/** Selects the first shop when it is new, or when the one that was selected is gone. */
const loadShopList =
  (which: keyof typeof shopRequests): Thunk<boolean> =>
  async (dispatch, getState) => {
    const held = getState().shop.userShops;
    const list = await dispatch(
      load<{ result: { shops: ShopRecord[] } }>({
        request: shopRequests[which](),
        loaded: ({ shops }) => SHOPS_USER_LOADED({ userShops: shops }),
        place,
      }),
    );
    if (!list) return false;
    // Not those of the reply: one may have been removed since.
    const { userShops, selectedUserShopId } = getState().shop;
    const [first] = userShops;
    const isIn = (shops: readonly ShopRecord[], wanted: Id | null) => shops.some(({ id }) => id === wanted);
    const isNew = which === 'own' && !isIn(held, first?.id ?? null);
    if (first && (isNew || !isIn(userShops, selectedUserShopId))) dispatch(selectUserShop(first.id));
    return true;
  };

/** The shops of the store tab, by the edition's rule. A failure keeps what is held; so does a visitor's store. */
export const loadUserShops = (): Thunk<boolean> => async (dispatch, getState) => {
  const chain = chains.find(isWL);
  if (chain) return dispatch(loadChainShop(chain));
  if (config.enableChannelSelector) return dispatch(loadShopList('all'));
  return !getState().auth.isLoggedIn || dispatch(loadShopList('own'));
};

/** The other stores sell from one shop, and have no channels to switch between. */
export const hasChannels = config.tabs.some(({ key }) => key === 'shop' || key === 'discover');

/** The first channel comes with a welcome, in the store that it has opened. */
export const addShop =
  (id: Id): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { isOnTop } = pageOnTop();
    if (!(await dispatch(save({ request: ShopService.addShop(id), saved: loadUserShops })))) return false;
    const { userShops, shopDetails } = getState().shop;
    const added = find(shopDetails, id);
    // The list may have failed to load.
    if (added && userShops.every((shop) => shop.id !== added.id)) {
      dispatch(SHOPS_USER_LOADED({ userShops: [added, ...userShops] }));
    }
    dispatch(selectUserShop(id));
    if (getState().shop.userShops.length === 1 && hasChannels && isOnTop()) {
      openStore();
      ReactNavigationActions.first_channel_lightbox();
    }
    return true;
  };

export const removeShop =
  (id: number): Thunk<boolean> =>
  async (dispatch, getState) => {
    if (!(await dispatch(save({ request: deletion(ShopService.removeShop(id)) })))) return false;
    // A list that is still on its way may hold it.
    claim(place);
    const userShops = getState().shop.userShops.filter((shop) => shop.id !== id);
    dispatch(SELECT_USER_SHOP({ userShopId: userShops[0]?.id ?? null }));
    dispatch(SHOPS_USER_LOADED({ userShops }));
    return true;
  };
