import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StorefrontCategory } from '@/api/shop/storefrontRecords';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { withNewOnPage } from '@/store/paging';
import { loadCoachProductsByType } from '@/store/shop/storefront/searches';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { Text } from '@/ui/text/Text';
import { ResultCard } from '../components/discover/ResultCard';

/** All products of a row of the storefront. */
export function ProductTypeScene({ route }: ScreenProps<'productType'>) {
  const { id, type } = route.params;
  const dispatch = useAppDispatch();
  const [category, setCategory] = useState<StorefrontCategory>();
  const products = category?.products.products ?? [];
  const next = category?.products.next_offset || null;

  async function loadPage(offset = 0): Promise<boolean> {
    const page = await dispatch(loadCoachProductsByType(Number(id), offset));
    const all = page && withNewOnPage(products, next, offset, page.products.products);
    if (all) setCategory({ ...page, products: { ...page.products, products: all } });
    return !!page;
  }
  const paging = usePagedLoad(next, loadPage, id);

  return (
    <Screen>
      <TopBar title={category?.small_title || route.params.title} />
      <List
        {...paging}
        data={products}
        keyExtractor={(product) => String(product.id)}
        renderItem={({ item }) => <ResultCard product={item} type={type} />}
        ListHeaderComponent={category && products.length > 0 ? <Introduction category={category} /> : null}
        contentContainerStyle={styles.cards}
      />
    </Screen>
  );
}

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
  prose: { fontSize: 15, lineHeight: 22 },
});
