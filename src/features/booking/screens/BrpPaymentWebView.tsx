import { useEffect } from 'react';
import { PAYMENT_RESULT_URL } from '@/api/booking/BrpPurchaseService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getSearchParamsFromUrl } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { onAppStateChange } from '@/platform/appState';
import { settleOrder } from '@/store/booking/brp/payment';
import { BRP_ORDER_CHANGED } from '@/store/booking/brp/reducer';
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
  const close = useCloseRoute();
  const { paymentUrl, order } = route.params;

  useEffect(() => {
    // From the start on: an app that is closed behind the bank's has no time left to write it down.
    dispatch(BRP_ORDER_CHANGED({ order, state: 'doubted', mayComeLate: true }));
    let wasLeft = false;
    const stops = [
      onAppStateChange((state) => {
        wasLeft ||= state === 'background';
      }),
      navigation.addListener('beforeRemove', () => {
        if (!wasLeft) dispatch(BRP_ORDER_CHANGED({ order, mayComeLate: false }));
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [dispatch, navigation, order]);

  function handleLoad(address: string): boolean {
    if (!address.startsWith(PAYMENT_RESULT_URL)) return true;
    const isRefused = !!getSearchParamsFromUrl(address).error;
    // A phone may tell of the same address twice.
    const result = isRefused ? ({ mayComeLate: false, isUsed: false } as const) : ({ state: 'claimed' } as const);
    close(() => dispatch(BRP_ORDER_CHANGED({ order, ...result })));
    // The member may be on another tab by now.
    if (!isRefused) void dispatch(settleOrder(order));
    return false;
  }

  return (
    <Screen background={brand.colors.container_background}>
      <NavBar hideBack={false} />
      <PaymentPage
        uri={paymentUrl}
        label={strings('vdl.booking.book')}
        shouldLoad={handleLoad}
        onUse={() => dispatch(BRP_ORDER_CHANGED({ order, isUsed: true }))}
      />
    </Screen>
  );
}
