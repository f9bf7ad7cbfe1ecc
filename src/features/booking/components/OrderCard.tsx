/*
 * Shows what is being bought, a coupon row as long as nothing is reserved, and the amount left to
 * pay. The figures and the coupon's actions come from the checkout, while the text being typed is
 * held here. Amounts go through `priceText`, so until there is an order the discount and the total
 * are empty texts rather than zeros.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Purchase } from '@/api/booking/purchaseRecords';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { prose } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';
import { momentText, spanInWords } from '../brp/timeTexts';
import type { Checkout } from '../brp/useCheckout';
import { CouponRow } from './CouponRow';
import { OrderFact } from './OrderFact';
import { priceText } from './ProductCard';

function Bought({ purchase }: { purchase: Purchase }) {
  // The presence of a service tells the two kinds of purchase apart. Past this branch the type is
  // narrowed, which is what allows the timeslot and the resource to be read below.
  if (!purchase.service) {
    const { name, description } = purchase.valuecardProduct;
    return (
      <>
        <Text role="heading" variant="header">
          {name}
        </Text>
        <Text style={prose}>{description}</Text>
      </>
    );
  }
  const { service, timeslot, resource } = purchase;
  // A purchase may have no resource. Its name is then undefined, and `OrderFact` draws no line for
  // it.
  return (
    <>
      <OrderFact icon="booking_calendar" title={momentText(timeslot.duration.start)} lines={[resource?.name]} />
      <Hairline />
      <OrderFact
        icon="booking_check"
        title={service.name}
        lines={[joinTexts([spanInWords(timeslot.duration), priceText(service.price)], '  ')]}
      />
    </>
  );
}

/** What a checkout sells, and what is left to pay for it. */
export function OrderCard({ purchase, checkout }: { purchase: Purchase; checkout: Checkout }) {
  const { order, reservations, coupon, couponError, task, addCoupon, removeCoupon } = checkout;
  // Kept here and not in `CouponRow`, since that row is unmounted once there is a reservation. If
  // the reservations go away again, the typed text is still there.
  const [typed, setTyped] = useState('');
  return (
    <Card style={styles.card}>
      <Bought purchase={purchase} />
      {reservations.length === 0 ? (
        <>
          <Hairline />
          <CouponRow
            typed={typed}
            onType={setTyped}
            coupon={coupon}
            discount={priceText(order?.couponDiscount)}
            error={couponError}
            busy={task === 'coupon'}
            onAdd={addCoupon}
            onRemove={removeCoupon}
          />
        </>
      ) : null}
      <Hairline />
      <View style={styles.total}>
        <Text variant="header">{strings('pt_online.total')}</Text>
        <Text variant="h3" style={styles.price}>
          {priceText(order?.leftToPay)}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  // Beside a large text the price takes a line of its own.
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  price: { marginLeft: 'auto' },
});
