/*
 * Lists the products of one storefront category, page by page. Each load brings the category
 * itself along with its rows and the offset of the next ones. The rows go to the list, while the
 * category gives the title of the bar and the introduction above the first card.
 */
import { StyleSheet, View } from 'react-native';
import type { StorefrontCategory } from '@/api/shop/storefrontRecords';
import { usePages } from '@/features/common/usePages';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { loadCoachProductsByType } from '@/store/shop/storefront/searches';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { Text } from '@/ui/text/Text';
import { ResultCard } from '../components/discover/ResultCard';

/** All products of a row of the storefront. */
export function ProductTypeScene({ route }: ScreenProps<'productType'>) {
  const { id, type } = route.params;
  const dispatch = useAppDispatch();
  const { data, page, ...paging } = usePages(async (offset) => {
    const category = await dispatch(loadCoachProductsByType(Number(id), offset));
    // A load without an answer passes that on in place of a page, so nothing is read from a
    // missing category.
    return category && { category, rows: category.products.products, next: category.products.next_offset };
  }, id);
  // Undefined until a page is in. The bar then shows the title from the route, as it also does
  // when small_title is empty.
  const category = page?.category;

  return (
    <Screen edges={['top']}>
      <TopBar title={category?.small_title || route.params.title} />
      <List
        {...paging}
        data={data}
        keyExtractor={(product) => String(product.id)}
        renderItem={({ item }) => <ResultCard product={item} type={type} />}
        ListHeaderComponent={category && data.length > 0 ? <Introduction category={category} /> : null}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

/**
 * Each text is left out when it is empty, so that no blank line or gap takes its place. The list
 * asks for this only above at least one product.
 */
const Introduction = ({
  category: { title, short_description, full_description },
}: {
  category: StorefrontCategory;
}) => (
  <View style={styles.introduction}>
    {title ? (
      <Text role="heading" variant="h1">
        {title}
      </Text>
    ) : null}
    {short_description ? <Text variant="h5">{short_description}</Text> : null}
    {full_description ? <Text style={styles.prose}>{full_description}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: 12, padding: 16 },
  introduction: { gap: 8, paddingBottom: 8 },
  prose: { lineHeight: 22 },
});
