import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { strings } from '@/i18n/strings';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showAlert } from '@/platform/alert';
import { isInFront, onAppStateChange } from '@/platform/appState';
import { useScreenReader } from '@/platform/useScreenReader';
import { LoadingState } from '../lists/LoadStates';
import { WebPage } from './WebPage';

/** The apps in which members pay, or confirm to their bank who they are, by the schemes that open them. */
const PAYMENT_APPS = ['bankid', 'frejaeid', 'klarna', 'mobilepay', 'mobilepayonline', 'paypal', 'swish', 'vipps'];

const tellMissing = () => showAlert(strings('failed'), strings('kit.no_payment_app'), [{ text: strings('ok') }]);

/**
 * A web page on which a card or a bank pays, often by the bank's own app. One that was dropped meanwhile could only start
 * over, and be paid twice. So its screen closes, and the one beneath asks what has come of it.
 */
export function PaymentPage(props: ComponentProps<typeof WebPage>) {
  const close = useCloseRoute();
  const [isDropped, setIsDropped] = useState(false);
  const isHeard = useScreenReader();
  const use = useEffectEvent(() => props.onUse?.());
  // Perhaps for the bank's app.
  useEffect(() => onAppStateChange((state) => state === 'background' && use()), []);
  // It presses without a touch, which nothing tells of.
  useEffect(() => {
    if (isHeard) use();
  }, [isHeard]);
  const leave = () => {
    setIsDropped(true);
    void isInFront().then(() => close());
  };
  if (isDropped) return <LoadingState />;
  return <WebPage {...props} appSchemes={PAYMENT_APPS} onAppMissing={tellMissing} onDropped={leave} />;
}
