import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { setFavourite } from '@/store/shop/products/favourites';

/** Adds products to the favourites and takes them out. `toast` has the properties of a `Toast` that tells how it goes. */
export function useFavouriteChange() {
  const dispatch = useAppDispatch();
  const [toast, setToast] = useState({ title: '', text: '', display: false });
  const tell = (title: string, text: string) => setToast({ title, text, display: true });

  /** `doing` is the title while the request runs, if not the one that follows. */
  async function change(id: number, isFavourite: boolean, doing?: string): Promise<void> {
    const kind = isFavourite ? 'save_to_favorites' : 'favorite_removed';
    const title = strings(`discover.${kind}_toast_title`);
    tell(doing ?? title, strings(isFavourite ? 'discover.adding' : 'discover.removing'));
    if (await dispatch(setFavourite(id, isFavourite))) tell(title, strings(`discover.${kind}_toast_description`));
    else tell(strings('failed'), strings('connection_error'));
  }
  return { change, toast: { ...toast, onHidden: () => setToast((shown) => ({ ...shown, display: false })) } };
}
