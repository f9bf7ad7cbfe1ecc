import type { ComponentProps } from 'react';
import { strings } from '@/i18n/strings';
import { showAlert } from '@/platform/alert';
import { WebPage } from './WebPage';

/** The apps in which members pay, or confirm to their bank who they are, by the schemes that open them. */
const PAYMENT_APPS = ['bankid', 'frejaeid', 'klarna', 'mobilepay', 'mobilepayonline', 'paypal', 'swish', 'vipps'];

const tellMissing = () => showAlert(strings('failed'), strings('kit.no_payment_app'), [{ text: strings('ok') }]);

/** A web page on which a card or a bank pays, often by the bank's own app. */
export const PaymentPage = (props: ComponentProps<typeof WebPage>) => (
  <WebPage {...props} appSchemes={PAYMENT_APPS} onAppMissing={tellMissing} />
);
