import { useWindowDimensions } from 'react-native';
import type { ProductCategory, ShopKind } from '@/api/shop/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { device } from '@/platform/device';
import { Shelf } from '@/ui/lists/Shelf';
import { ProductCard } from './ProductCard';

interface Props {
  shopId: number | string;
  type: ShopKind;
  category: ProductCategory;
  /** The filters that have narrowed the category. */
  activeFilters?: readonly string[];
}

const FEW = 4;
const hasLittleMemory = () => (device.totalMemory ?? Number.POSITIVE_INFINITY) < 2 * 1024 ** 3;

/** The first products of a category, and the way to all of them. */
export function CategoryView({ shopId, type, category, activeFilters }: Props) {
  const { width } = useWindowDimensions();
  const { id, name, products, product_count } = category;
  const isAlone = products.length === 1;
  const isCut = !isAlone && (hasLittleMemory() || product_count > products.length || isWL(FENDRA));
  const [cardWidth, height] = isWL(FENDRA) ? [250, 300] : [width * 0.75, 180];
  const card = { width: isAlone ? width - 32 : cardWidth, height };

  const showAll = () => ReactNavigationActions.category({ id, product_type: type, shopId, category, activeFilters });
  const count = isWL(FENDRA) ? '' : ` (${product_count})`;
  return (
    <Shelf
      title={name}
      onOpen={isAlone ? undefined : showAll}
      more={isCut ? strings('home.show_all') + count : undefined}
      data={isCut ? products.slice(0, FEW) : products}
      keyExtractor={(product) => String(product.id)}
      cardWidth={card.width}
      keepsHeading
      renderCard={(product) => <ProductCard product={product} hideShopTag style={card} />}
    />
  );
}
