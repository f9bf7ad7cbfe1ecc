/*
 * Lets the member settle one purchase, either a service at a chosen time or a value card, from a
 * single page. The hook useCheckout holds the order, the reservations and the running task, while
 * the page itself keeps only the chosen payment method, with 0 for none. Tapping a value card goes
 * to toggleCard, choosing a method sets the page's own state, and the footer passes that method
 * and a phone number to pay. The callback given to useCheckout leads to leaveWith, which rebuilds
 * the navigation stack.
 */
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ServiceBooking } from '@/api/booking/purchaseRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteName, ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/dialogs';
import { NavBar } from '@/ui/bars/NavBar';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { useCustomerValuecardsQuery, usePaymentMethodsQuery } from '../brp/shopQueries';
import { useCheckout } from '../brp/useCheckout';
import { productOf } from '../brp/useOrder';
import { BookFooter } from '../components/BookFooter';
import { OrderCard } from '../components/OrderCard';
import { MethodOptions, methodsIn, ValuecardOption } from '../components/PayOptions';

/** Of the two ways to pay. */
const OPTIONS_HEIGHT = 130;

type Props = ScreenProps<'brp_purchase_checkout'>;

/** Takes all that led to the checkout off the stack, up to its first screen, and shows what was bought. */
function leaveWith({ route: { params: purchase }, navigation }: Props) {
  // The first route keeps its key, so React Navigation takes it for the same screen and doesn't
  // mount it anew, while the routes above it are dropped. Without a next route the index is 0 and
  // that first screen shows. With one it is 1, so the new screen lies on top and going back leads
  // to the first.
  const startOver = (...next: { name: RouteName; params: object }[]) => {
    const [first] = navigation.getState().routes;
    if (!first) return;
    const { key, name, params } = first;
    navigation.dispatch(CommonActions.reset({ index: next.length, routes: [{ key, name, params }, ...next] }));
  };
  // A purchase without a service has no booking to open. The stack is reset from the message's
  // callback, not at once.
  if (!purchase.service) return showMessage(strings('done'), strings('shop.purchase_thank_you'), () => startOver());
  const { service, timeslot, resource } = purchase;
  // The purchase carries no booking id, so it is null here. The booking screen takes null as just
  // bought and then offers no button to cancel.
  const serviceBooking: ServiceBooking = {
    id: null,
    serviceProduct: { id: service.id, name: service.name },
    duration: timeslot.duration,
    selectedResource: resource,
  };
  startOver({ name: 'brp_service_booking', params: { serviceBooking } });
}

/** Pays for a service at its time, or for a value card. */
export function BrpBookingPurchaseCheckout(props: Props) {
  const { route, navigation } = props;
  const purchase = route.params;
  const product = productOf(purchase);
  // A price of 0 has three effects below: the payment methods are left out, their loading isn't
  // waited for, and the button is open without any choice.
  const isFree = product.price.amount === 0;
  const [method, setMethod] = useState(0);
  const animate = useLayoutAnimation();
  const checkout = useCheckout(purchase, () => leaveWith(props));
  const { order, state, reservations, task } = checkout;

  const cards = useCustomerValuecardsQuery();
  // A card is offered only if its own list of products names this one. Without card data the list
  // is empty, and the page shows a failure with a retry in its place.
  const usable = (cards.data ?? []).filter(({ validForProducts }) =>
    validForProducts.some(({ id }) => id === product.id),
  );
  const payment = usePaymentMethodsQuery(purchase.businessUnit);
  const { swish, card } = methodsIn((isFree ? undefined : payment.data) ?? []);
  // All at once: one that came later would push another from under the member's finger.
  const isLoading = cards.loading || (!isFree && payment.loading);
  // Any one of the four is enough. Without an order the last comparison is undefined with 0, which
  // is false, so a missing order never opens the button by itself.
  const canBook = method !== 0 || reservations.length > 0 || isFree || order?.leftToPay?.amount === 0;

  return (
    <Screen topColor={brand.colors.container_background}>
      <NavBar title={strings('home.active_program.payment_title')} hideBack={false} containerStyle={styles.bar} />
      <KeyboardAwareScrollViewWrapper contentContainerStyle={styles.page}>
        <OrderCard purchase={purchase} checkout={checkout} />
        {isLoading ? (
          <LoadingState height={OPTIONS_HEIGHT} />
        ) : (
          <>
            {cards.data ? null : (
              <FailedState compact title={strings('booking.cards_failed')} onRetry={cards.onRefresh} />
            )}
            {usable.map((one) => (
              <ValuecardOption
                key={one.id}
                card={one}
                reserved={reservations.some((reservation) => reservation.card === one.id)}
                onPress={() => {
                  // Comes before the change of state, since a layout animation applies to the next
                  // layout.
                  animate(300);
                  void checkout.toggleCard(one, () => setMethod(0));
                }}
              />
            ))}
            <MethodOptions swish={swish} card={card} method={method} onChoose={setMethod} />
            {!isFree && !payment.data ? <FailedState compact onRetry={payment.onRefresh} /> : null}
          </>
        )}
      </KeyboardAwareScrollViewWrapper>
      <BookFooter
        disabled={!canBook}
        busy={canBook && (task === 'payment' || state === 'checking')}
        confirming={state === 'confirming'}
        unsure={state === 'unknown'}
        onAsk={checkout.settle}
        needsPhone={method !== 0 && method === swish}
        onBook={(phone) =>
          checkout.pay(
            method,
            phone,
            (paymentUrl, id) =>
              navigation.isFocused() && ReactNavigationActions.brp_payment_webview({ paymentUrl, order: id }),
          )
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.container_background },
  page: { gap: 12, padding: 16 },
});
