import type { ProductRecord } from '@/api/shop/records';
import { ShopService } from '@/api/shop/ShopService';
import { getAppsupportEmail } from '@/config/locale';
import { strings } from '@/i18n/strings';
import { type Day, today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { updateNotations } from '../../home/diary/updateNotations';
import { loadPrograms } from '../../home/hub/actions';
import { sendOnce } from '../../once/sendOnce';
import type { SyncThunk, Thunk } from '../../types';
import { save } from '../../work';
import { loadProduct } from './actions';

/** Hands out a free product, once: before a second try it looks whether the member has it. */
const deliver = ({ id }: ProductRecord, startDate: Day, retry: () => void) =>
  save({
    request: sendOnce({
      key: `product ${id}`,
      trace: { fields: {}, known: [] },
      look: ShopService.getProduct(id),
      read: ({ result: { product } }) => (product.purchased ? [product] : []),
      save: (ownedId) => (ownedId ? {} : ShopService.deliverFreeProduct(id, startDate)),
    }),
    tell: () =>
      ReactNavigationActions.retry_lightbox({
        headerText: strings('shop.retry_deliver_title'),
        bodyText: strings('shop.retry_deliver_text', { email: getAppsupportEmail() }),
        action: retry,
      }),
  });

const reloadProductAndPrograms =
  (id: number): SyncThunk =>
  (dispatch) => {
    void dispatch(loadProduct(id));
    dispatch(updateNotations());
    void dispatch(loadPrograms(0));
  };

/** Hands out a free product and opens it. The member has already been told of a failure. */
export const deliverFreeProduct =
  (product: ProductRecord, startDate: Day = today()): Thunk<boolean> =>
  async (dispatch) => {
    const retry = () => void dispatch(deliverFreeProduct(product, startDate));
    if (!(await dispatch(deliver(product, startDate, retry)))) return false;

    const { id, product_type } = product;
    if (!['workout', 'grouptraining', 'text'].includes(product_type)) {
      dispatch(reloadProductAndPrograms(id));
      ReactNavigationActions.program_purchased_lightbox({
        headerText: strings('shop.free_thank_you'),
        bodyText: strings('shop.program_purchased'),
      });
      return true;
    }
    const templateId = (await dispatch(loadProduct(id)))?.template_id;
    if (templateId && product_type === 'text') {
      const data = { id: templateId, isKnowledge: true };
      ReactNavigationActions.notation({ notation: { type: 'image', data } });
    } else if (templateId) ReactNavigationActions.workout({ templateId });
    return true;
  };

/** Hands out a product that the member is planning, and opens nothing. */
export const getFreeProduct =
  (product: ProductRecord, startDate: Day): Thunk<boolean> =>
  async (dispatch) => {
    const retry = () => void dispatch(deliverFreeProduct(product, startDate));
    const delivered = await dispatch(deliver(product, startDate, retry));
    if (delivered) dispatch(reloadProductAndPrograms(product.id));
    return delivered;
  };
