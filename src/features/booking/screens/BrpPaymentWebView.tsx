import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_RESULT_URL } from '@/api/booking/BrpPurchaseService';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getSearchParamsFromUrl } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { WebView } from '@/platform/WebView';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';

/** The booking system's payment page. It ends at an address that tells how it went, and is never loaded. */
export function BrpPaymentWebView({ route, navigation }: ScreenProps<'brp_payment_webview'>) {
  const { paymentUrl, onPurchaseCompleted } = route.params;
  const [loaded, setLoaded] = useState(false);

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
      <View style={styles.page}>
        <WebView
          source={{ uri: paymentUrl }}
          label={strings('vdl.booking.book')}
          shouldLoad={handleLoad}
          onLoadEnd={() => setLoaded(true)}
        />
        {loaded ? null : (
          <View style={styles.cover}>
            <LoadingState />
          </View>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: brand.colors.container_background },
});
