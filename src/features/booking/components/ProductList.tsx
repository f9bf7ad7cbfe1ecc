/*
 * Frames the products of one category as a page with a title bar and a list. It knows no more of a
 * product than its id, which serves as the key; how one looks is up to `renderProduct`. Loading,
 * failure and refreshing pass straight through to the list.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { Named, WebCategory } from '@/api/booking/records';
import { brand } from '@/config/style';
import { NavBar } from '@/ui/bars/NavBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { PRODUCT_CARD_HEIGHT } from './ProductCard';

interface Props<Item> extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  webCategory: WebCategory;
  /**
   * Undefined, as before the first answer, is treated as an empty list.
   */
  products: readonly Item[] | undefined;
  renderProduct: (product: Item) => ReactElement;
}

/** The page of one category of what the gym sells. */
export function ProductList<Item extends Named>({ webCategory, products = [], renderProduct, ...states }: Props<Item>) {
  // The row height is that of `ProductCard`, so what `renderProduct` returns should be as tall as
  // that card.
  return (
    <Screen topColor={brand.colors.container_background} edges={['top']}>
      <NavBar hideBack={false} title={webCategory.name} containerStyle={styles.bar} />
      <List
        {...states}
        rowHeight={PRODUCT_CARD_HEIGHT}
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderProduct(item)}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.container_background },
  list: { gap: 12, padding: 16 },
});
