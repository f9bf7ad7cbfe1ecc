/*
 * Shows one product by the route's id, with a waiting state or a retry until the first load has a
 * result. Coming back to the screen loads the product again, and the store's copy is drawn before
 * that first result.
 */
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadProduct } from '@/store/shop/products/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { ProductPage } from '../components/product/ProductPage';

export function ProductScene({ route }: ScreenProps<'product'>) {
  const id = Number(route.params.id);
  const dispatch = useAppDispatch();
  const { result, failed, onRefresh } = useLoad(() => dispatch(loadProduct(id)), id);
  useReturn(() => dispatch(loadProduct(id, true)));
  // What the member gets or marks changes it there, wherever that happens.
  const held = useAppSelector(({ shop }) => find(shop.productDetails, id));

  // The page waits for this screen's own load even if the store already holds the product. The key
  // starts a fresh page for another id.
  if (result) return <ProductPage key={id} product={held ?? result} />;
  return (
    <Screen>
      <TopBar />
      {failed ? <FailedState onRetry={onRefresh} /> : <LoadingState />}
    </Screen>
  );
}
