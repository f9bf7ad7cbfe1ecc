import type { ProductRecord, ShopKind } from '@/api/shop/records';
import { ShopService } from '@/api/shop/ShopService';
import { strings } from '@/i18n/strings';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { reasonOf, showMessage } from '../../dialogs';
import { find } from '../../latest';
import type { Thunk } from '../../types';
import { load, loadOne } from '../../work';
import { PRODUCT_LOADED, PRODUCTS_LOADED } from './reducer';

type Id = number | string;

/** The first products of each category of one kind. */
export const loadProducts = (shopId: Id, productType: ShopKind) =>
  load({
    request: ShopService.getShopProducts(shopId, productType),
    loaded: (products) => PRODUCTS_LOADED({ shopId, productType, products }),
  });

/** Another page of a category. Its screen holds what it has paged through. */
export const loadProductsByCategory = (shopId: Id, type: ShopKind, categoryId: number, offset: number) =>
  load({ request: ShopService.getShopProductsByCategories({ shopId, type, categoryId, offset }) });

/**
 * Resolves to the product. After a failure, "ok" closes the screen that asked, unless the member has moved on. Quietly,
 * they are not told.
 */
export const loadProduct =
  (id: number, quietly = false): Thunk<ProductRecord | undefined> =>
  async (dispatch, getState) => {
    const { isOnTop } = pageOnTop();
    const held = () => find(getState().shop.productDetails, id);
    const before = held();
    // The page may have been drawn too late to be known by its key. Behind the message it may have come after all.
    const close = () => void (held() === before && isOnTop() && ReactNavigationActions.pop());
    const reply = await dispatch(
      load({
        request: ShopService.getProduct(id),
        loaded: ({ product }) => PRODUCT_LOADED({ product }),
        tell: quietly ? undefined : (failure) => showMessage(strings('failed'), reasonOf(failure), close),
      }),
    );
    return reply?.product;
  };

export const loadCoach = (coachId: number) => loadOne({ request: ShopService.getCoach(coachId) });

export const loadShopCoaches = (shopId: Id) => load({ request: ShopService.getChannelCoaches(shopId) });
