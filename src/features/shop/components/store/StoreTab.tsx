/*
 * Joins one shop's products of one kind with their filters. A single `useProductFilters` result
 * feeds the bar, the list and the sheet, so a filter switched in one shows in the others.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { HeaderFilters } from '@/ui/headers/HeaderFilters';
import { FilterSheet } from '../../filters/FilterSheet';
import { useProductFilters } from '../../filters/useProductFilters';
import { filterTopics, hasFilters, type StoreKind } from '../../storeTabs';
import { ShopContentView } from '../ShopContentView';

/** A shop's products of one kind, under their filters. */
export function StoreTab({ id, type }: { id: number; type: StoreKind }) {
  // May be undefined; the filters then work on an empty list.
  const products = useAppSelector(({ shop }) => find(shop.shopProducts, id, type));
  const filters = useProductFilters(filterTopics(type), products);
  // Decides only what is shown and passed on, as the hook above has to run for each kind.
  const isFiltered = hasFilters(type);
  return (
    <View style={styles.tab}>
      {isFiltered ? <HeaderFilters {...filters.bar} /> : null}
      <ShopContentView
        id={id}
        type={type}
        filters={isFiltered ? filters : undefined}
        contentContainerStyle={styles.rows}
      />
      {isFiltered ? <FilterSheet {...filters.sheet} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, rows: { paddingVertical: 16 } });
