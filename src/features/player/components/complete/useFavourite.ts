/*
 * Looks up whether a workout's product is already a favourite and supplies the state and action of
 * a button that adds it. The offer appears after a successful lookup and goes away once the
 * product is added.
 */
import { useEffect, useState } from 'react';
import { callApi } from '@/api/callApi';
import { ShopService } from '@/api/shop/ShopService';
import type { CoachInfo } from '@/api/workouts/records';
import { useSubmit } from '@/lib/useSubmit';
import { useAppDispatch } from '@/store/hooks';
import { setFavourite } from '@/store/shop/products/favourites';

/** Offers to keep the workout's product among the favourites, once it is known not to be one. */
export function useFavourite(coachinfo: CoachInfo | null | undefined, onAdded: () => void) {
  const dispatch = useAppDispatch();
  const [offered, setOffered] = useState(false);
  // Other types give undefined, which stops both the lookup and the adding.
  const productId = ['workout', 'grouptraining'].includes(coachinfo?.type ?? '') ? coachinfo?.product_id : undefined;

  useEffect(() => {
    if (productId === undefined) return;
    // Cleared on unmount or when the product changes, so a late reply is ignored.
    let wanted = true;
    void callApi(dispatch, ShopService.getProduct(productId)).then((reply) => {
      if (wanted && !reply.error) setOffered(!reply.payload.result.product.is_favorite);
    });
    return () => {
      wanted = false;
    };
  }, [dispatch, productId]);

  const add = useSubmit(async () => {
    // A falsy result keeps the offer, so the member can try again.
    if (productId === undefined || !(await dispatch(setFavourite(productId, true)))) return;
    setOffered(false);
    onAdded();
  });
  return { offered, ...add };
}
