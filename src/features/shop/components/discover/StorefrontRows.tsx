/*
 * Shows one storefront page from the store as a list of StorefrontRow. useLoad dispatches the
 * loading of the section, the selector picks up the rows that the store holds, and the list draws
 * them between an optional header and footer.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { StorefrontPage } from '@/api/shop/ShopService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadStorefrontSection } from '@/store/shop/storefront/actions';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { CAROUSEL_HEIGHT, StorefrontRow } from './StorefrontRow';

interface Props {
  page: StorefrontPage;
  header?: ReactElement | null;
  footer?: ReactElement;
}

/** A page of the storefront, row by row. What is held shows at once. */
export function StorefrontRows({ page, header, footer }: Props) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ shop }) => shop.storeFront[page]);
  const states = useLoad(() => dispatch(loadStorefrontSection(page)), page);
  // Counts as loading only with no rows to show, and failed is narrowed in the same way below. A
  // page holding 5 rows keeps them and its footer during a reload. Both props must follow the
  // spread of states, or the raw values would win.
  const loading = states.loading && rows.length === 0;
  return (
    <List
      {...states}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StorefrontRow row={item} />}
      ListHeaderComponent={header}
      // It would jump when the rows come.
      footer={loading ? null : footer}
      loading={loading}
      rowHeight={CAROUSEL_HEIGHT}
      failed={states.failed && rows.length === 0}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 16, paddingVertical: 16 } });
