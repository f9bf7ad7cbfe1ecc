/*
 * Searches shops, programs, workouts, courses and coaches at once, in one channel or in all of
 * them. The typed text must settle before it is asked for; the answer is then cut into sections by
 * kind. With no sections, the list's empty part offers popular searches, and choosing one goes
 * through the same `change` as typing does.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord, ShopRecord, ShopSearchResult, StoreCoach } from '@/api/shop/records';
import { brand } from '@/config/style';
import { CoachView } from '@/features/diary/components/CoachView';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { getChannelSearchSuggestions, searchShop } from '@/store/shop/storefront/searches';
import { TopBar } from '@/ui/bars/TopBar';
import { SearchField } from '@/ui/fields/SearchField';
import { useSearchText } from '@/ui/fields/useSearchText';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { SectionedList } from '@/ui/lists/SectionedList';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { ProductCard } from '../components/ProductCard';
import { SearchSuggestions } from '../components/SearchSuggestions';
import { ShopCard } from '../components/ShopCard';

/**
 * The property that is present tells the kinds apart. drawRow and keyOf test for `shop`, then for
 * `product`, and take whatever is left as coaches, so a new kind needs its own branch in both.
 */
type Row = { shop: ShopRecord } | { product: ProductRecord } | { coaches: StoreCoach[] };

/**
 * Programs, workouts and courses become the same kind of row; only the section they stand in tells
 * them apart.
 */
const asProducts = (products: ProductRecord[]): Row[] => products.map((product) => ({ product }));

/** What was found, by kind. All coaches share one row, which wraps. */
function sectionsOf({ shops, programs, workouts, courses, coaches }: ShopSearchResult) {
  // The count is kept apart from the data because all coaches share one row: seven of them give a
  // header with (7) over a single row. With no coaches the data still has that one row, holding an
  // empty list, so the filter below must go by count and not by the length of the data.
  const sections = [
    { kind: 'channels', count: shops.length, data: shops.map((shop): Row => ({ shop })) },
    { kind: 'programs', count: programs.length, data: asProducts(programs) },
    { kind: 'workouts', count: workouts.length, data: asProducts(workouts) },
    { kind: 'courses', count: courses.length, data: asProducts(courses) },
    { kind: 'coaches', count: coaches.length, data: [{ coaches }] as Row[] },
  ] as const;
  // The kind is also the end of a translation key, so a new one needs a string of that name. The
  // order of the list above is the order on the page.
  return sections
    .filter(({ count }) => count > 0)
    .map(({ kind, count, data }) => ({ title: `${strings(`shop.search_result_type.${kind}`)} (${count})`, data }));
}

function drawRow({ item }: { item: Row }) {
  if ('shop' in item) return <ShopCard shop={item.shop} style={styles.card} />;
  if ('product' in item) return <ProductCard product={item.product} hideShopTag style={styles.card} />;
  return (
    <View style={styles.coaches}>
      {item.coaches.map((coach) => (
        <CoachView key={coach.user.id} coach={coach} onPressItem={() => ReactNavigationActions.coach({ coach })} />
      ))}
    </View>
  );
}

/**
 * The prefix keeps a shop and a product with the same id apart, as "shop 5" and "product 5". There
 * is at most one row of coaches, so a fixed key is enough for it.
 */
const keyOf = (row: Row) =>
  'shop' in row ? `shop ${row.shop.id}` : 'product' in row ? `product ${row.product.id}` : 'coaches';

/** Searches one channel, or all of the storefront. */
export function SearchScene({ route }: ScreenProps<'search'>) {
  const dispatch = useAppDispatch();
  // Undefined when the route names no channel, and handed on as such to both the suggestions and
  // the search.
  const channelId = route.params?.channelId;
  const popular = useLoad(() => dispatch(getChannelSearchSuggestions(channelId)), channelId);
  const { text, settled, change, isActive } = useSearchText();
  // Null takes the place of the loader until a text has settled, so the shop is never searched for
  // an empty one.
  const search = useLoad(settled ? () => dispatch(searchShop(channelId, settled)) : null, settled);
  const sections = search.result ? sectionsOf(search.result) : [];
  // A text that has not settled has no load to report yet. Counting it as searching keeps the list
  // from saying that nothing was found before anything was asked.
  const isSearching = isActive && (!settled || search.loading);

  return (
    <Screen edges={['top']}>
      <TopBar title={strings('shop.search')} />
      <SearchField
        text={text}
        placeholder={strings('shop.search_channel_hint')}
        autoFocus
        onChangeText={change}
        style={styles.field}
      />
      <KeyboardRoom>
        <SectionedList
          sections={sections}
          keyExtractor={keyOf}
          renderItem={drawRow}
          renderSectionHeader={({ section }) => (
            <Text role="heading" variant="h4" style={styles.title}>
              {section.title}
            </Text>
          )}
          loading={isSearching}
          failed={isActive && search.failed}
          onRetry={search.onRefresh}
          empty={
            <SearchSuggestions
              suggestions={popular.result?.suggestions ?? []}
              foundNothing={isActive}
              onChoose={change}
            />
          }
          contentContainerStyle={styles.results}
        />
      </KeyboardRoom>
    </Screen>
  );
}

/**
 * The cards carry their own bottom margin, as the gap in `coaches` only parts the coaches within
 * their shared row.
 */
const styles = StyleSheet.create({
  field: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 },
  results: { paddingHorizontal: 16, paddingBottom: 32 },
  title: { marginTop: 12, marginBottom: 8 },
  card: { width: '100%', height: brand.productCards.listHeight, marginBottom: 12 },
  coaches: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
