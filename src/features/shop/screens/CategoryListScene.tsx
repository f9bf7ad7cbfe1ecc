/*
 * Lists all products of one category, starting with those that its row on the page before has
 * already loaded. These come in the route and are shown at once, and later pages are appended to
 * them. The same filters go over both parts, while the offsets keep counting unfiltered products.
 * The names of the filters stand above the list.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { usePages } from '@/features/common/usePages';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { newIn } from '@/store/paging';
import { loadProductsByCategory } from '@/store/shop/products/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { Text } from '@/ui/text/Text';
import { ProductCard } from '../components/ProductCard';
import { filterProducts } from '../filters/sections';

/** Goes on after the products that the category's row has shown, and filters the later ones too. */
function useProducts({ shopId, product_type, id, category, filters = [] }: RouteParams['category']) {
  const dispatch = useAppDispatch();
  const first = filterProducts(filters, category.products);
  // onRefresh is taken out here, so the spread into the list does not pass it on.
  const {
    data,
    onRefresh: _,
    ...paging
  } = usePages(async (offset) => {
    // The first page has no offset yet and starts after the row's products, counted before
    // filtering. If the row held 10 and the filters keep 4, loading starts at 10; starting at 4
    // would fetch known products again.
    const from = offset || category.products.length;
    const page = await dispatch(loadProductsByCategory(shopId, product_type, Number(id), from));
    // The next offset comes from the answer and not from the number of rows, as the filters may
    // have removed some or all of them. Without a page, the empty value is passed on as it is.
    return page && { rows: filterProducts(filters, page.products), next: page.next_offset };
  });
  return { ...paging, data: [...first, ...newIn(data, first)] };
}

export function CategoryListScene({ route }: ScreenProps<'category'>) {
  const { category, filters = [] } = route.params;
  const list = useProducts(route.params);
  // A filter without keeps is not named. If none has it, the whole line is left out.
  const names = filters.filter(({ keeps }) => keeps).map(({ name }) => name);
  return (
    <Screen edges={['top']}>
      <TopBar title={category.name} />
      {names.length > 0 ? (
        <View style={styles.filters}>
          <Text variant="header">{`${strings('vdl.booking.filter_title')}:`}</Text>
          <Text style={styles.names}>{joinTexts(names)}</Text>
        </View>
      ) : null}
      <List
        {...list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ProductCard product={item} hideShopTag style={styles.card} />}
        empty={{ icon: 'search', title: strings('logging.no_matches') }}
        initialNumToRender={5}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', alignItems: 'baseline', gap: 8, paddingHorizontal: 16, paddingTop: 12 },
  names: { flex: 1 },
  cards: { gap: 12, padding: 16 },
  card: { width: '100%', height: brand.productCards.listHeight },
});
