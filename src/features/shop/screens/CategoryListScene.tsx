import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BREKKO, FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { type Offset, withNewOnPage } from '@/store/paging';
import { loadProductsByCategory } from '@/store/shop/products/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { Text } from '@/ui/text/Text';
import { ProductCard } from '../components/ProductCard';

const cardHeight = () => {
  if (isWL(FENDRA)) return 300;
  return isWL(BREKKO) ? 250 : 170;
};

/** Goes on after the products that the category's row has shown. What filters have narrowed is all there is. */
function useProducts({ shopId, product_type, id, category, activeFilters = [] }: RouteParams['category']) {
  const dispatch = useAppDispatch();
  const [{ products, next }, setPages] = useState({ products: category.products, next: null as Offset });
  const isFiltered = activeFilters.length > 0;

  async function loadPage(offset = products.length): Promise<boolean> {
    const page = await dispatch(loadProductsByCategory(shopId, product_type, Number(id), offset));
    const all = page && withNewOnPage(products, next ?? products.length, offset, page.products);
    if (all) setPages({ products: all, next: page.next_offset || null });
    return !!page;
  }
  const { onRefresh: _, ...paging } = usePagedLoad(next, isFiltered ? null : loadPage);
  return { data: products, ...(isFiltered ? {} : paging) };
}

export function CategoryListScene({ route }: ScreenProps<'category'>) {
  const { category, activeFilters = [] } = route.params;
  const list = useProducts(route.params);
  return (
    <Screen>
      <TopBar title={category.name} height={64} />
      {activeFilters.length > 0 ? (
        <View style={styles.filters}>
          <Text variant="header">{`${strings('vdl.booking.filter_title')}:`}</Text>
          <Text style={styles.names}>{joinTexts(activeFilters)}</Text>
        </View>
      ) : null}
      <List
        {...list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ProductCard product={item} hideShopTag style={[styles.card, { height: cardHeight() }]} />
        )}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', alignItems: 'baseline', gap: 8, paddingHorizontal: 16, paddingTop: 12 },
  names: { flex: 1 },
  cards: { gap: 12, padding: 16 },
  card: { width: '100%' },
});
