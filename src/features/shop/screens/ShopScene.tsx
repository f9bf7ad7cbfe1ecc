/*
 * Shows the shop that the route names, or the configured one when it names none.
 */
import { config } from '@/config/config';
import type { ScreenProps } from '@/navigation/types';
import { ShopPage } from '../components/ShopPage';

export const ShopScene = ({ route }: ScreenProps<'shop'>) => (
  <ShopPage id={route.params?.id ?? config.shopId} showMenu={route.params?.showMenu} />
);
