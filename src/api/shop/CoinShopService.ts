/*
 * Builds the requests that list the packs and buy one, and the address of a pack's picture.
 */
import { settings } from '@/config/settings';
import { encode, path } from '../encoding';
import { command, request } from '../request';
import { listOf, number, type Shape } from '../shape';

/** Parts for the member's avatar, for coins. */
export interface CoinPack {
  id: string;
  title: string;
  description: string;
  /** The price in coins. */
  value: number;
  purchased: boolean;
}

/**
 * A price sent as "50" is read as 50. `getProducts` leaves out a pack that lacks an id, a title or
 * a readable price, while `description` and `purchased` pass unchecked.
 */
const packShape: Shape<CoinPack> = { id: 'id', title: 'text', value: number };

/**
 * `packShape` also lets a number through as the id, hence `String`.
 */
export const packPictureUrl = (id: string, size: 'itemlist' | 'selecteditem'): string =>
  `${settings.pictureStoreUrl}/avatar/packs/${size}/${encode(String(id))}.jpg`;

export const CoinShopService = {
  getProducts: () =>
    request<CoinPack[]>('GET_COINSHOP_PRODUCTS', 'get', path`v3/zezo/shop/item`, { shape: listOf(packShape) }),

  buyProduct: (id: string) => command('POST_BUY_COINSHOP_PRODUCT', 'post', path`v3/zezo/shop/item/${id}/purchase`),
};
