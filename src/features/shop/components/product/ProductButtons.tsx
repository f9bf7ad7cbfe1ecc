/*
 * Gives a product its main button and, for an included workout, a second one for planning. A press
 * opens what is already bought, delivers what is included or starts a card payment. The last two
 * run through the same get, so its busy state covers both. The button also shows loading while a
 * delivery is marked busy in the store or a payment is open.
 */
import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { PlanButton } from '@/features/workouts/components/PlanButton';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deliverFreeProduct, deliveringProduct, openProduct, planProduct } from '@/store/shop/products/delivery';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { getButtonState, isIncluded, isWorkout } from '../../productPage';
import { UncheckedPayment } from './UncheckedPayment';
import { useCardPayment } from './useCardPayment';

const { start, end, title } = brand.colors.buttons.buy;

/** Opens the product or gets it, and plans a workout. */
export function ProductButtons({ product }: { product: ProductRecord }) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // The popup that tells of a failure can start it again.
  const isDelivering = useAppSelector((state) => isBusy(state, deliveringProduct));
  const [asksForDay, setAsksForDay] = useState(false);
  const payment = useCardPayment(product);
  const isFree = isIncluded(product);
  const canPlan = isFree && isWorkout(product);

  // The day matters only to an included product; a payment ignores it. Both branches are awaited,
  // so the submission lasts until the delivery or payment has settled.
  const get = useSubmit(async (day?: Day) => {
    if (isFree) await dispatch(deliverFreeProduct(product, day));
    else await payment.pay();
  });
  // The order counts: a login comes before everything, and a bought product is opened before its
  // price or start date is looked at. Only an included product with a selectable start asks for a
  // day; a paid one goes straight to payment.
  const press = () => {
    if (!isLoggedIn) ReactNavigationActions.demo_lightbox();
    else if (product.purchased) openProduct(product, true);
    else if (isFree && product.period_type === 'selectable_start_date') setAsksForDay(true);
    else void get.run();
  };
  // Closes the picker before the delivery starts, so the button's loading state is not covered by
  // it.
  const startOn = (day: Day) => {
    setAsksForDay(false);
    void get.run(day);
  };

  return (
    <FloatingButtons>
      {payment.retry ? <UncheckedPayment onRetry={payment.retry} /> : null}
      <FloatingButton
        shared={canPlan}
        {...getButtonState(product)}
        colors={[start, end]}
        titleColor={title}
        loading={isDelivering || payment.isOpen || get.busy}
        onPress={press}
      />
      {canPlan ? <PlanButton onPlan={(day) => dispatch(planProduct(product, day))} /> : null}
      <DatePicker
        visible={asksForDay}
        title={strings('shop.select_program_date')}
        onConfirm={startOn}
        onCancel={() => setAsksForDay(false)}
      />
    </FloatingButtons>
  );
}
