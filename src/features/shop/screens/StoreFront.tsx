import { useEffect } from 'react';
import { config } from '@/config/config';
import { triggerTutorialStep } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUserShops } from '@/store/shop/channels/actions';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { FeaturedStore } from '../components/FeaturedStore';
import { ShopPage } from '../components/ShopPage';

/** The store tab: the selected channel of the member's own, or else the window over all of them. */
export function StoreFront() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.shop.selectedUserShopId);
  const hasShops = useAppSelector((state) => state.shop.userShops.length > 0);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadUserShops()));
  useReturn(onRefresh);
  useEffect(() => dispatch(triggerTutorialStep('store')), [dispatch]);

  if (selected !== null && hasShops) return <ShopPage id={selected} showMenu />;
  if (loading) {
    return (
      <Screen>
        <LoadingState />
      </Screen>
    );
  }
  // An edition without the menu has one shop, also for a member whose own could not be loaded.
  if (!config.enableShopMenu) return <ShopPage id={config.shopId} showMenu />;
  return <FeaturedStore hideBack onRetry={failed ? onRefresh : undefined} />;
}
