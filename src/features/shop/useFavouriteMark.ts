/*
 * Gives a product's page its heart button and the toast that goes with it. A press shows the toast
 * at once, sends the change through the store, and then rewrites the toast by the outcome. Only
 * the toast is kept here: the heart follows the product passed in, so it turns when the caller
 * hands over the changed record.
 */
import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFavourite } from '@/store/shop/products/favourites';

/** The heart on a product's page, and the toast that tells what a press has done. */
export function useFavouriteMark({ id, is_favorite: isFavourite = false }: ProductRecord) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const [toast, setToast] = useState({ title: '', text: '', display: false });
  const tell = (title: string, text: string) => setToast({ title, text, display: true });

  async function toggle(): Promise<void> {
    // Someone who is not logged in gets the demo lightbox instead, with neither a toast nor a
    // request.
    if (!isLoggedIn) return ReactNavigationActions.demo_lightbox();
    // Named after what the press does, so it is the reverse of the present state.
    const change = isFavourite ? 'favorite_removed' : 'save_to_favorites';
    const title = strings(`discover.${change}_toast_title`);
    tell(title, strings(isFavourite ? 'discover.removing' : 'discover.adding'));
    // `isFavourite` is still the value from the render that was pressed, so the request and both
    // toasts agree even if the record changes during the wait.
    if (await dispatch(setFavourite(id, !isFavourite))) tell(title, strings(`discover.${change}_toast_description`));
    else tell(strings('failed'), strings('connection_error'));
  }

  return {
    button: {
      icon: isFavourite ? ('favourites_filled' as const) : ('favourites' as const),
      label: strings(isFavourite ? 'shop.remove_favourite' : 'shop.add_favourite'),
      action: () => void toggle(),
    },
    toast: { ...toast, onHidden: () => setToast((shown) => ({ ...shown, display: false })) },
  };
}
