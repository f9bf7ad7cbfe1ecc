import { path } from '../encoding';
import { request } from '../request';
import type { ProductRecord } from './records';

export const ShopService = {
  getProduct: (id: number) =>
    request<{ product: ProductRecord }>('GET_PRODUCT', 'get', path`v7/coachproduct/${id}`, {
      unauthorized: true,
      shape: { product: 'record' },
    }),
};
