/*
 * Puts a product on a detail page with a favourite button on top, its sections in the middle and
 * ProductButtons at the foot. Two kinds of feedback lie over it: the toast from useFavouriteChange
 * and a cover while a workout is being planned. The planning starts in ProductButtons, and this
 * page learns of it only through the busy state in the store.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { useAppSelector } from '@/store/hooks';
import { planningProduct } from '@/store/shop/products/delivery';
import type { BarButton } from '@/ui/bars/TopBarButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Toast } from '@/ui/feedback/Toast';
import { DetailPage } from '@/ui/layout/DetailPage';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { useFavouriteChange } from '../../useFavouriteChange';
import { pillEdge, TimeToStartView } from '../TimeToStartView';
import { ProductButtons } from './ProductButtons';
import { ProductSections } from './ProductSections';

export function ProductPage({ product }: { product: ProductRecord }) {
  const isPlanning = useAppSelector((state) => isBusy(state, planningProduct));
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const { change, toast } = useFavouriteChange();
  // A product without the field counts as not a favourite, so its first press asks to add it.
  const { id, is_favorite: isFavourite = false } = product;
  // Icon and label both tell from the product itself, so the heart changes when a product with a
  // new is_favorite is passed in.
  const heart: BarButton = {
    icon: isFavourite ? 'favourites_filled' : 'favourites',
    label: strings(isFavourite ? 'shop.remove_favourite' : 'shop.add_favourite'),
    // Passes the state that is wanted, not a toggle: false on the product sends true. Whoever is
    // not logged in gets the lightbox and nothing is changed.
    action: () => (isLoggedIn ? void change(id, !isFavourite) : ReactNavigationActions.demo_lightbox()),
  };
  // The header is null, not an empty view, when there is neither a start date nor a coach chat, as
  // its padding would still take room. The sections wait for a billing type.
  return (
    <Screen edges={[]}>
      <DetailPage
        title={product.name}
        picture={product.header_image}
        isPictureBehind
        headerHeight={200}
        buttons={[heart]}
        header={product.start_date || product.coach_chat ? <Header product={product} /> : null}
        footer={<ProductButtons product={product} />}
      >
        {product.billing_info?.type ? <ProductSections product={product} /> : null}
      </DetailPage>
      <Toast {...toast} />
      {isPlanning ? <BusyCover title={strings('saving')} text={strings('workout.planning')} /> : null}
    </Screen>
  );
}

/**
 * Either part can stand alone: a product with only a coach chat shows just the pill, and one with
 * only a start date just the time.
 */
const Header = ({ product: { start_date, end_date, coach_chat } }: { product: ProductRecord }) => (
  <View style={styles.header}>
    {start_date ? <TimeToStartView startDate={start_date} endDate={end_date} /> : null}
    {coach_chat ? (
      <Text variant="h8" style={styles.pill}>
        {strings('shop.coach_chat')}
      </Text>
    ) : null}
  </View>
);

/**
 * The header takes no touches, so they reach what lies behind it. In the pill, overflow hidden
 * cuts the white background to the rounded corners.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', gap: 8, padding: 16, pointerEvents: 'none' },
  pill: {
    ...pillEdge,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: brand.pillRadius,
    overflow: 'hidden',
    backgroundColor: brand.colors.white,
  },
});
