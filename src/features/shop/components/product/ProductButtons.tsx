import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { PlanButton } from '@/features/workouts/components/PlanButton';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { showFailure } from '@/store/dialogs';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadProduct } from '@/store/shop/products/actions';
import { deliverFreeProduct, deliveringProduct, openProduct, planProduct } from '@/store/shop/products/delivery';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { getButtonState, isIncluded, isWorkout } from '../../productPage';

const { background, title } = brand.colors.buttons.buy;

/** Opens the product or gets it, and plans a workout. */
export function ProductButtons({ product }: { product: ProductRecord }) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // The popup that tells of a failure can start it again.
  const isDelivering = useAppSelector((state) => isBusy(state, deliveringProduct));
  const [asksForDay, setAsksForDay] = useState(false);
  const { pay, isChecking } = useCardPayment(product);
  const isFree = isIncluded(product);

  const get = useSubmit(async (day?: Day) => {
    if (isFree) await dispatch(deliverFreeProduct(product, day));
    else await pay();
  });
  const press = () => {
    if (!isLoggedIn) ReactNavigationActions.demo_lightbox();
    else if (product.purchased) openProduct(product, true);
    else if (product.period_type === 'selectable_start_date') setAsksForDay(true);
    else void get.run();
  };
  const start = (day: Day) => {
    setAsksForDay(false);
    void get.run(day);
  };

  return (
    <FloatingButtons ground={brand.colors.page_background}>
      <FloatingButton
        {...getButtonState(product)}
        colors={[background, background]}
        titleColor={title}
        loading={isDelivering || isChecking || get.busy}
        onPress={press}
      />
      {isFree && isWorkout(product) ? (
        <PlanButton pale={brand.productPage.palePlanButton} onPlan={(day) => dispatch(planProduct(product, day))} />
      ) : null}
      <DatePicker
        visible={asksForDay}
        title={strings('shop.select_program_date')}
        onConfirm={start}
        onCancel={() => setAsksForDay(false)}
      />
    </FloatingButtons>
  );
}

/** Opens the page where a card pays. However it was left, only the service knows what the member then has. */
function useCardPayment({ id }: ProductRecord) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isPaying = useRef(false);
  // Until the answer, a product that has been paid would offer to be paid again.
  const [isChecking, setIsChecking] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (!isPaying.current) return;
      isPaying.current = false;
      setIsChecking(true);
      void dispatch(loadProduct(id)).then((product) => {
        setIsChecking(false);
        if (product?.purchased) dispatch(updateNotations(null, true));
      });
    }, [dispatch, id]),
  );

  const pay = async () => {
    const latest = await dispatch(loadProduct(id, true));
    if (!navigation.isFocused()) return;
    if (!latest) return showFailure();
    // It may have been paid on another phone meanwhile, which the page now shows.
    const url = latest.purchased ? undefined : latest.billing_info?.payment_url;
    if (!url) return;
    isPaying.current = true;
    ReactNavigationActions.genericWebViewScene({
      title: strings('shop.card_payment'),
      url,
      hideBack: false,
      ignoreFendraSafearea: true,
    });
  };
  return { pay, isChecking };
}
