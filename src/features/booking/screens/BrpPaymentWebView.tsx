import { useEffect } from 'react';
import { PAYMENT_RESULT_URL } from '@/api/booking/BrpPurchaseService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getSearchParamsFromUrl } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { onAppStateChange } from '@/platform/appState';
import { BRP_PAYMENT_CLAIMED, BRP_PAYMENT_DOUBTED } from '@/store/booking/brp/reducer';
import { useAppDispatch } from '@/store/hooks';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { PaymentPage } from '@/ui/web/PaymentPage';

/**
 * The booking system's payment page. It ends at an address that is never loaded. Any page can lead there, so an address
 * without an error only claims that the order is paid: the checkout waits for the system itself to say so.
 */
export function BrpPaymentWebView({ route, navigation }: ScreenProps<'brp_payment_webview'>) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    // From the start on: an app that is closed behind the bank's has no time left to write it down.
    dispatch(BRP_PAYMENT_DOUBTED({ mayComeLate: true }));
    let wasLeft = false;
    const stops = [
      onAppStateChange((state) => {
        wasLeft ||= state === 'background';
      }),
      navigation.addListener('beforeRemove', () => {
        if (!wasLeft) dispatch(BRP_PAYMENT_DOUBTED({ mayComeLate: false }));
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [dispatch, navigation]);

  function handleLoad(address: string): boolean {
    if (!address.startsWith(PAYMENT_RESULT_URL)) return true;
    // A phone may tell of the same address twice.
    if (!navigation.isFocused()) return false;
    if (!getSearchParamsFromUrl(address).error) dispatch(BRP_PAYMENT_CLAIMED());
    navigation.goBack();
    return false;
  }

  return (
    <Screen background={brand.colors.container_background}>
      <NavBar hideBack={false} />
      <PaymentPage uri={route.params.paymentUrl} label={strings('vdl.booking.book')} shouldLoad={handleLoad} />
    </Screen>
  );
}
