import type { StorefrontPage } from '@/api/shop/ShopService';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { SearchProducts } from '../components/discover/SearchProducts';
import { StorefrontRows } from '../components/discover/StorefrontRows';

/** All that the storefront says of one kind of product, under a search for it. */
export function ProductListScene({ route }: ScreenProps<'productList'>) {
  const { type, title } = route.params;
  return (
    <Screen edges={['top']}>
      <TopBar title={title} />
      <SearchProducts type={type}>
        <StorefrontRows page={type as StorefrontPage} />
      </SearchProducts>
    </Screen>
  );
}
