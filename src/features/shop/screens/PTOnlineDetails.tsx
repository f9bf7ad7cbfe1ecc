/*
 * Loads one online training by the route's id and shows it, with a spinner or a retry in its place
 * until there is one. The page draws the store's copy before the loaded result, so that a change
 * made in the store reaches it. Only a signed-in member's refresh goes on to the diary's
 * notations.
 */
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadProduct } from '@/store/shop/products/actions';
import { loadPrograms } from '@/store/workouts/hub/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { LoadingSpinner } from '@/ui/feedback/LoadingSpinner';
import { Screen } from '@/ui/layout/Screen';
import { FailedState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { OnlineTraining } from '../components/online/OnlineTraining';

export function PTOnlineDetails({ route }: ScreenProps<'ptOnlineProduct'>) {
  const id = Number(route.params.id);
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const { result, failed, onRefresh } = useLoad(() => dispatch(loadProduct(id)), id);
  // The member may have withdrawn their application since.
  useReturn(() => Promise.all([dispatch(loadProduct(id, true)), isLoggedIn && dispatch(loadPrograms(0))]));
  // When the store holds no product of this id, the result of this screen's own load keeps the
  // page up.
  const product = useAppSelector(({ shop }) => find(shop.productDetails, id)) ?? result;
  // The notations wait until the product's own reload is done.
  const refresh = async () => {
    await onRefresh();
    if (isLoggedIn) dispatch(updateNotations(null, true));
  };

  // The key gives another id a fresh page, without state left from the last one. A product at hand
  // also comes before a failed load.
  if (product) return <OnlineTraining key={id} product={product} onRefresh={refresh} />;
  return (
    <Screen>
      <TopBar />
      {failed ? (
        <FailedState onRetry={onRefresh} />
      ) : (
        <LoadingSpinner show text={strings('home.active_program.loading')} />
      )}
    </Screen>
  );
}
