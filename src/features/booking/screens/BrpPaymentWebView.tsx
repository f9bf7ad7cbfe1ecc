import { PAYMENT_RESULT_URL } from '@/api/booking/BrpPurchaseService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getSearchParamsFromUrl } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { WebPage } from '@/ui/web/WebPage';

/** The booking system's payment page. It ends at an address that tells how it went, and is never loaded. */
export function BrpPaymentWebView({ route, navigation }: ScreenProps<'brp_payment_webview'>) {
  const { paymentUrl, onPurchaseCompleted } = route.params;

  function handleLoad(address: string): boolean {
    if (!address.startsWith(PAYMENT_RESULT_URL)) return true;
    const { error, orderid } = getSearchParamsFromUrl(address);
    if (error) navigation.goBack();
    else onPurchaseCompleted(orderid);
    return false;
  }

  return (
    <Screen background={brand.colors.container_background} edges={['top', 'bottom']}>
      <NavBar hideBack={false} />
      <WebPage uri={paymentUrl} label={strings('vdl.booking.book')} shouldLoad={handleLoad} />
    </Screen>
  );
}
