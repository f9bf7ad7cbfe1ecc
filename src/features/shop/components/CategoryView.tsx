/*
 * Shows one category as a horizontal shelf of product cards. The products are filtered first, then
 * the code decides whether a single card takes the full width or the row is cut short, and the
 * heading leads to the complete list accordingly.
 */
import { useWindowDimensions } from 'react-native';
import type { ProductCategory, ShopKind } from '@/api/shop/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { device } from '@/platform/device';
import { Shelf } from '@/ui/lists/Shelf';
import { type Filter, filterProducts } from '../filters/sections';
import { hasMore } from '../filters/useProductFilters';
import { ProductCard } from './ProductCard';

interface Props {
  shopId: number | string;
  type: ShopKind;
  category: ProductCategory;
  filters?: readonly Filter[];
}

const FEW = 4;
/**
 * An unknown memory size counts as infinite, so such a device is not restricted. The limit is 2
 * GiB, itself excluded.
 */
const hasLittleMemory = () => (device.totalMemory ?? Number.POSITIVE_INFINITY) < 2 * 1024 ** 3;

/** The first products of a category, and the way to all of them. */
export function CategoryView({ shopId, type, category, filters = [] }: Props) {
  const { width } = useWindowDimensions();
  const { id, name, product_count } = category;
  const products = filterProducts(filters, category.products);
  const isFiltered = filters.length > 0;
  // With filters on and more products still to come, a single match may not remain the only one,
  // so it is not treated as alone.
  const isAlone = products.length === 1 && !(isFiltered && hasMore(category));
  const isCut = !isAlone && (hasLittleMemory() || hasMore(category) || isWL(FENDRA));
  const { shelfWidth = width * 0.75, shelfHeight: height } = brand.productCards;
  // Seven products in a cut row become four; a cut row of three keeps its three.
  const shown = isCut ? products.slice(0, FEW) : products;
  // In a window 400 wide, a lone card gets 368 and the others 300, unless the edition sets its own
  // shelf width.
  const card = { width: isAlone ? width - 32 : shelfWidth, height };

  const showAll = () => ReactNavigationActions.category({ id, product_type: type, shopId, category, filters });
  // How many the filters will leave of the others is not known yet.
  const count = isWL(FENDRA) || isFiltered ? '' : ` (${product_count})`;
  return (
    <Shelf
      title={name}
      onOpen={isAlone ? undefined : showAll}
      more={isCut ? strings('home.show_all') + count : undefined}
      data={shown}
      keyExtractor={(product) => String(product.id)}
      cardWidth={card.width}
      keepsHeading
      renderCard={(product) => <ProductCard product={product} row={shown} hideShopTag style={card} />}
    />
  );
}
