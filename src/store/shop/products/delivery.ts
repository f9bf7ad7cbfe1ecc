import { callApi } from '@/api/callApi';
import type { Outcome } from '@/api/request';
import type { ProductRecord } from '@/api/shop/records';
import { ShopService } from '@/api/shop/ShopService';
import { getAppsupportEmail } from '@/config/locale';
import { strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import { pageOnTop } from '@/navigation/AppNavigation';
import { openNotation } from '@/navigation/openNotation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { busyFlag } from '../../busy';
import { showFailure } from '../../dialogs';
import { loadUpcomingActivities } from '../../diary/lists';
import { updateNotations } from '../../diary/updateNotations';
import { planTemplate } from '../../logging/saveWorkouts';
import type { Thunk } from '../../types';
import { loadUser } from '../../user/actions';
import { save, whileBusy } from '../../work';
import { loadProduct } from './actions';

/** Unless the member has it already: an answer may have been lost, or another phone been first. */
const deliverOnce =
  (id: number, startDate: Day): Thunk<Outcome<{ result?: unknown }>> =>
  async (dispatch) => {
    const look = await callApi(dispatch, ShopService.getProduct(id));
    if (look.error || look.payload.result.product.purchased) return look;
    return callApi(dispatch, ShopService.deliverFreeProduct(id, startDate));
  };

/** Hands out a free product. */
const deliver = ({ id }: ProductRecord, startDate: Day, retry: () => void) =>
  save({
    request: deliverOnce(id, startDate),
    tell: () =>
      ReactNavigationActions.retry_lightbox({
        headerText: strings('shop.retry_deliver_title'),
        bodyText: strings('shop.retry_deliver_text', { email: getAppsupportEmail() }),
        action: retry,
      }),
  });

export const deliveringProduct = busyFlag('deliveringProduct');

/** Any other kind is found in the diary. */
const opensAtOnce = ['workout', 'grouptraining', 'text'];

/** Reloads the diary, and ends with the way to a plan's first workout if that is within the next days. */
const wayToFirstWorkout =
  (productId: number): Thunk<(() => void) | undefined> =>
  async (dispatch, getState) => {
    const upcoming = dispatch(loadUpcomingActivities());
    dispatch(updateNotations(null, true));
    await upcoming;
    const first = getState().home.upcomingActivities.find(
      ({ type, data }) => type === 'workout' && data.coachinfo?.product_id === productId,
    );
    return first && (() => openNotation(first));
  };

/** Says thank you for a product, and leads to where it begins, if the member is still there to hear it. */
const thankFor =
  (product: ProductRecord, headerText: string, isAwaited = () => true): Thunk<void> =>
  async (dispatch) => {
    const { id, name, product_type: type } = product;
    // A subscription opens Ostavo's news.
    void dispatch(loadUser());
    const isOpened = opensAtOnce.includes(type);
    const action = isOpened ? () => openProduct(product, true) : await dispatch(wayToFirstWorkout(id));
    if (!isAwaited()) return;
    ReactNavigationActions.program_purchased_lightbox({
      headerText,
      bodyText: isOpened ? name : strings('shop.program_purchased'),
      start: action && { text: strings(type === 'text' ? 'shop.open_product' : 'shop.start_product'), action },
    });
  };

export const thankForPayment = (product: ProductRecord) => thankFor(product, strings('shop.purchase_thank_you'));

/** Hands out a free product and opens it. The member has already been told of a failure. */
export const deliverFreeProduct = (product: ProductRecord, startDate: Day = today()): Thunk<boolean> =>
  whileBusy(deliveringProduct, async (dispatch) => {
    const page = pageOnTop();
    const retry = () => void dispatch(deliverFreeProduct(product, startDate));
    if (!(await dispatch(deliver(product, startDate, retry)))) return false;

    const { id, product_type } = product;
    const isOpened = opensAtOnce.includes(product_type);
    // "Failed" beside the thanks would take them back.
    const reload = page.goOn(() => dispatch(loadProduct(id, !isOpened)));
    if (!isOpened) await dispatch(thankFor(product, strings('shop.free_thank_you'), page.isOnTop));
    const delivered = await reload;
    if (delivered && page.isOnTop()) openProduct(delivered);
    return true;
  });

/** Opens the workout or the text behind a product that the member has, or tells that the service gave none. */
export function openProduct({ template_id: templateId, product_type }: ProductRecord, fromStore?: boolean): void {
  if (!opensAtOnce.includes(product_type)) return;
  if (!templateId) showFailure();
  else if (product_type === 'text') {
    ReactNavigationActions.notation({ notation: { type: 'image', data: { id: templateId, isKnowledge: true } } });
  } else ReactNavigationActions.workout({ templateId, fromStore });
}

/** Hands out a product that the member is planning, and opens nothing. Resolves to the product as it is then. */
const getFreeProduct =
  (product: ProductRecord, startDate: Day, retry: () => void): Thunk<ProductRecord | undefined> =>
  async (dispatch) => {
    if (!(await dispatch(deliver(product, startDate, retry)))) return undefined;
    dispatch(updateNotations(null, true));
    const delivered = await dispatch(loadProduct(product.id, true));
    if (!delivered) showFailure();
    return delivered;
  };

export const planningProduct = busyFlag('planningProduct');

/** Plans a workout or class of the store. One that the member does not have yet is handed out first. */
export const planProduct = (product: ProductRecord, date: Day): Thunk<boolean> =>
  whileBusy(planningProduct, async (dispatch) => {
    const retry = () => void dispatch(planProduct(product, date));
    const owned = product.template_id ? product : await dispatch(getFreeProduct(product, date, retry));
    if (!owned) return false;
    if (owned.template_id) return dispatch(planTemplate(owned.template_id, date));
    showFailure();
    return false;
  });
