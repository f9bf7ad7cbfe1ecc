import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { paidPages, usedPages, wantsToPayAgain } from '@/store/shop/paidPages';
import { loadProduct } from '@/store/shop/products/actions';
import { thankForPayment } from '@/store/shop/products/delivery';
import { useReturn } from '@/ui/lists/useReturn';
import { isIncluded } from '../../productPage';

/**
 * Opens the page where a card pays. However that was left, only the service knows what the member then has. Until it
 * has said so, `isOpen` holds, since a product that has been paid would offer to be paid again.
 */
export function useCardPayment({ id }: ProductRecord) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [payment, setPayment] = useState<'none' | 'open' | 'unchecked'>('none');
  const key = `product ${id}`;

  const look = async () => {
    const latest = await dispatch(loadProduct(id, true));
    if (latest && isIncluded(latest)) {
      paidPages.delete(key);
      usedPages.delete(key);
    }
    return latest;
  };
  const check = useSubmit(async () => {
    setPayment('open');
    const product = await look();
    if (product?.purchased) await dispatch(thankForPayment(product));
    setPayment(product && !paidPages.has(key) ? 'none' : 'unchecked');
  });
  useReturn(() => payment !== 'none' && check.run());

  const pay = async (): Promise<void> => {
    const latest = await look();
    if (!navigation.isFocused()) return;
    if (!latest) return showFailure();
    // It may have been paid on another phone meanwhile, which the page now shows.
    const url = isIncluded(latest) ? undefined : latest.billing_info?.payment_url;
    if (!url) return;
    if (paidPages.has(key)) return setPayment('unchecked');
    if (usedPages.has(key)) {
      if (!(await wantsToPayAgain(latest.name))) return;
      usedPages.delete(key);
      // It may have come through while the member thought about it.
      return pay();
    }
    setPayment('open');
    ReactNavigationActions.genericWebViewScene({
      title: strings('shop.card_payment'),
      url,
      hideBack: false,
      ignoreFendraSafearea: true,
      isPayment: true,
      onPaid: () => void paidPages.add(key),
      onUse: (mayBePaid) => void usedPages[mayBePaid ? 'add' : 'delete'](key),
    });
  };
  return { pay, isOpen: payment !== 'none', retry: payment === 'unchecked' ? check.run : undefined };
}
