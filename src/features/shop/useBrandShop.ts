import { config } from '@/config/config';
import { FENDRA, KOVANTA, MARVO, OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadShop, loadShops, loadUserShops } from '@/store/shop/channels/actions';
import { useLoad } from '@/ui/lists/useLoad';

/** These chains ask the service for their shop; Kovanta's member chooses one; the others are told theirs by the edition. */
const isChain = isWL(FENDRA) || isWL(MARVO) || isWL(OSTAVO);

/** The shop that the edition's store shows, as far as it has been loaded. */
export function useBrandShop() {
  const dispatch = useAppDispatch();
  const { shops, userShops, shopDetails, selectedUserShopId } = useAppSelector((state) => state.shop);

  const choice = isChain ? userShops.slice(0, 1) : shops;
  const chosen = choice.find(({ id }) => id === selectedUserShopId) ?? choice[0];
  const id = isChain || isWL(KOVANTA) ? chosen?.id : config.shopId;

  const loadChoice = async () => (isChain ? dispatch(loadUserShops()) : !!(await dispatch(loadShops())));
  const list = useLoad(isChain || isWL(KOVANTA) ? loadChoice : null);
  const details = useLoad(id === undefined || isChain ? null : () => dispatch(loadShop(id)), id);
  // The details that the store keeps are only those of the last few shops.
  const held = id === undefined ? undefined : (find(shopDetails, id) ?? details.result);
  const listed = id === chosen?.id ? chosen : undefined;
  // A chain's is loaded with the list, so that is the newer one.
  const shop = isChain ? listed : (held ?? listed);
  return {
    shop,
    /** There is none to show. */
    isEmpty: id === undefined && !!list.result,
    failed: !shop && (list.failed || details.failed),
    onRetry: () => void (id === undefined || isChain ? list.onRefresh() : details.onRefresh()),
  };
}
