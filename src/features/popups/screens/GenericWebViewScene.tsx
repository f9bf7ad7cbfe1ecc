/*
 * Shows a web page under a title bar, or a short refusal when the address is not a web address.
 * For payments it also watches where the page goes: each address passes through `shouldLoad`,
 * which turns the two outcome addresses into callbacks and closes the screen.
 */
import { StyleSheet } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { device } from '@/platform/device';
import { showMessage } from '@/store/dialogs';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { PaymentPage } from '@/ui/web/PaymentPage';
import { WebPage } from '@/ui/web/WebPage';

/** The card payment page tells its outcome by going to one of these. */
const PAYMENT_OK = 'http://product_payment_ok/';
const PAYMENT_FAILED = 'http://product_payment_failed/';

/** The app's one web page. Going back leaves it; the page's own history is never walked. */
export function GenericWebViewScene({ route }: ScreenProps<'genericWebViewScene'>) {
  // The back button is hidden unless the caller passes false.
  const { url, title, hideBack = true, cacheEnabled, onNavigationStateChange, isPayment } = route.params;
  const { isModal, ignoreFendraSafearea, onPaid, onUse } = route.params;
  const close = useCloseRoute();
  const Page = isPayment ? PaymentPage : WebPage;

  // Returns true to let the page go on. The outcome addresses are signals rather than pages, so
  // they return false and are not loaded.
  const shouldLoad = (address: string) => {
    // Compares the beginning only, so an address with parameters after the slash still counts.
    if (address.startsWith(PAYMENT_OK)) {
      onPaid?.();
      close();
    } else if (address.startsWith(PAYMENT_FAILED)) {
      // False reports the failed payment, while the page's own `onUse` below reports true.
      onUse?.(false);
      // Closing is left to the message's callback, so that the screen is not closed before the
      // member has had the message.
      showMessage(strings('shop.card_payment_failed_title'), strings('shop.card_payment_failed'), () => close());
    } else return true;
    return false;
  };

  return (
    // A sheet's title stands a little below its round corners.
    <Screen background="white" style={isModal && device.os === 'ios' && styles.sheet}>
      <TopBar title={title} height={isWL(FENDRA) && !ignoreFendraSafearea ? 64 : 44} hideBack={hideBack} />
      {isWebAddress(url) ? (
        <Page
          uri={url}
          label={title || strings('kit.web_page')}
          shouldLoad={shouldLoad}
          cacheEnabled={cacheEnabled}
          onNavigationStateChange={onNavigationStateChange}
          onUse={onUse && (() => onUse(true))}
        />
      ) : (
        <Text align="center" color={brand.colors.light_text} style={styles.refused}>
          {strings('kit.page_unavailable')}
        </Text>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 12 },
  refused: { padding: 40 },
});
