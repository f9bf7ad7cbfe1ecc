import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CustomerValuecard, ServiceBooking } from '@/api/booking/purchaseRecords';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { RouteName, ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/dialogs';
import { NavBar } from '@/ui/bars/NavBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { prose } from '@/ui/layout/Section';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { Text } from '@/ui/text/Text';
import { useCustomerValuecardsQuery, usePaymentMethodsQuery } from '../brp/shopQueries';
import { lengthInWords, momentText } from '../brp/timeTexts';
import { useCheckout } from '../brp/useCheckout';
import { CouponRow } from '../components/CouponRow';
import { OrderFact } from '../components/OrderFact';
import { PayOption } from '../components/PayOption';
import { priceText } from '../components/ProductCard';
import { SwishDialog } from '../components/SwishDialog';

const cardIcons: Partial<Record<string, ImageName>> = { UNIT: 'booking_ticket', AMOUNT: 'booking_giftcard' };

function linesOf({ type, unitsLeft, amountLeft, validUntil }: CustomerValuecard): string[] {
  const left = {
    UNIT: joinTexts([String(unitsLeft), strings('vdl.booking.uses_left')], ' '),
    AMOUNT: joinTexts([String(amountLeft), strings('vdl.booking.money_left')], ' '),
  };
  return [left[type] ?? '', joinTexts([strings('vdl.booking.valid_until'), validUntil], ' ')];
}

/** Pays for a service at its time, or for a value card. */
export function BrpBookingPurchaseCheckout({ route, navigation }: ScreenProps<'brp_purchase_checkout'>) {
  const purchase = route.params;
  const product = purchase.service ?? purchase.valuecardProduct;
  const isFree = product.price.amount === 0;
  const [method, setMethod] = useState(0);
  const [askingPhone, setAskingPhone] = useState(false);
  const [phone, setPhone] = useState('');
  const [couponText, setCouponText] = useState('');
  const animate = useLayoutAnimation();
  const checkout = useCheckout(purchase, () => navigation.isFocused() && navigation.goBack());
  const { order, reservations, task } = checkout;

  const cards = useCustomerValuecardsQuery().data ?? [];
  const usable = cards.filter(({ validForProducts }) => validForProducts.some(({ id }) => id === product.id));
  const payment = usePaymentMethodsQuery(purchase.businessUnit);
  const methods = (isFree ? undefined : payment.data) ?? [];
  const swish = methods.findLast(({ type }) => type === 'SWISH')?.id;
  const card = methods.findLast(({ type }) => type === 'CARD_DEBIT' || type === 'CARD_CREDIT')?.id;

  /** Takes all that led here off the stack, up to its first screen. */
  function startOver(...next: { name: RouteName; params: object }[]) {
    const [first] = navigation.getState().routes;
    if (!first) return;
    const { key, name, params } = first;
    navigation.dispatch(CommonActions.reset({ index: next.length, routes: [{ key, name, params }, ...next] }));
  }

  function onPurchaseCompleted() {
    checkout.finishOrder();
    if (!purchase.service) return showMessage(strings('done'), strings('shop.purchase_thank_you'), () => startOver());
    const { service, timeslot, resource } = purchase;
    const serviceBooking: ServiceBooking = {
      id: null,
      serviceProduct: { id: service.id, name: service.name },
      duration: timeslot.duration,
      selectedResource: resource,
    };
    startOver({ name: 'brp_service_booking', params: { serviceBooking } });
  }

  const finishPurchase = () =>
    checkout.pay(method, phone, (paymentUrl) => {
      // Whoever has left meanwhile has given up the order.
      if (navigation.isFocused()) navigation.navigate('brp_payment_webview', { paymentUrl, onPurchaseCompleted });
    });

  return (
    <Screen topColor={brand.colors.container_background} edges={['top', 'bottom']}>
      <NavBar hideBack={false} containerStyle={styles.bar} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Card style={styles.card}>
          {purchase.service ? (
            <>
              <OrderFact
                icon="booking_calendar"
                title={momentText(purchase.timeslot.duration.start)}
                lines={[purchase.resource?.name]}
              />
              <Hairline />
              <OrderFact
                icon="booking_check"
                title={product.name}
                lines={[joinTexts([lengthInWords(purchase.timeslot.duration), priceText(product.price)], '  ')]}
              />
            </>
          ) : (
            <>
              <Text role="heading" variant="title">
                {product.name}
              </Text>
              <Text style={prose}>{product.description}</Text>
            </>
          )}
          {reservations.length === 0 ? (
            <>
              <Hairline />
              <CouponRow
                typed={couponText}
                onType={setCouponText}
                coupon={checkout.coupon}
                discount={priceText(order?.couponDiscount)}
                error={checkout.couponError}
                busy={task === 'coupon'}
                onAdd={checkout.addCoupon}
                onRemove={checkout.removeCoupon}
              />
            </>
          ) : null}
          <Hairline />
          <View style={styles.total}>
            <Text variant="header">{strings('pt_online.total')}</Text>
            <Text variant="h3">{priceText(order?.leftToPay)}</Text>
          </View>
        </Card>
        {usable.map((one) => (
          <PayOption
            key={one.id}
            icon={cardIcons[one.type]}
            title={one.valueCardProduct.name}
            lines={linesOf(one)}
            chosen={reservations.some(({ valueCard }) => valueCard.id === one.id)}
            onPress={() => {
              animate(300);
              void checkout.toggleCard(one, () => setMethod(0));
            }}
          />
        ))}
        {swish === undefined ? null : (
          <PayOption
            icon="booking_swish"
            title={strings('vdl.booking.pay_with_swish')}
            chosen={method === swish}
            onPress={() => setMethod(method === swish ? 0 : swish)}
          />
        )}
        {card === undefined ? null : (
          <PayOption
            icon="booking_creditcard"
            title={strings('vdl.booking.pay_with_card')}
            chosen={method === card}
            onPress={() => setMethod(card)}
          />
        )}
        {isFree || payment.data ? null : payment.failed ? (
          <FailedState compact onRetry={payment.onRefresh} />
        ) : (
          <LoadingState compact />
        )}
      </ScrollView>
      <PageFooter>
        <GradientButton
          size="large"
          text={strings('vdl.booking.book')}
          loading={task === 'payment'}
          disabled={method === 0 && reservations.length === 0 && !isFree}
          onPress={() => (method !== 0 && method === swish ? setAskingPhone(true) : void finishPurchase())}
        />
      </PageFooter>
      <SwishDialog
        visible={askingPhone}
        phone={phone}
        onType={setPhone}
        onClose={() => setAskingPhone(false)}
        onPay={() => {
          setAskingPhone(false);
          void finishPurchase();
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.container_background },
  page: { gap: 12, padding: 16 },
  card: { gap: 12 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
