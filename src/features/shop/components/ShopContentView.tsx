/*
 * Loads a shop's products of one kind and lists them: a shelf of featured products followed by
 * categories, or a plain run of courses. The data goes from the store, or else from the load's
 * result, through rowsOf, which filters and orders it into rows, and drawRow then picks a
 * component for each row. The filters in force are also handed to the category views. Scrolling
 * props come from the page around it and pass through to the list.
 */
import type { ComponentProps, Ref } from 'react';
import { type FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import type { ProductCategory, ProductRecord, ShopKind, ShopProductList } from '@/api/shop/records';
import { findString, strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { find } from '@/store/latest';
import { loadProducts } from '@/store/shop/products/actions';
import { List } from '@/ui/lists/List';
import { Shelf } from '@/ui/lists/Shelf';
import { useLoad } from '@/ui/lists/useLoad';
import { useToday } from '@/ui/useNow';
import { coursesInOrder } from '../courses';
import { type Filter, filterProducts } from '../filters/sections';
import { hasMore, type ProductFilters } from '../filters/useProductFilters';
import { CategoryView } from './CategoryView';
import { CourseCard } from './CourseCard';
import { ProductCard } from './ProductCard';

/**
 * The field next to `key` tells the kinds apart, and drawRow tests for it with `in`. Keys begin
 * with the kind, so a category and a course with the same id would still differ: 'category 7' and
 * 'course 7'.
 */
type Row =
  | { key: string; featured: ProductRecord[] }
  | { key: string; category: ProductCategory }
  | { key: string; course: ProductRecord };

interface Props
  extends Pick<
    ComponentProps<typeof List<Row>>,
    'renderScrollComponent' | 'contentContainerStyle' | 'progressViewOffset'
  > {
  id: number | string;
  type: ShopKind;
  filters?: ProductFilters;
  /** Refreshes what else the page shows. */
  onRefresh?: () => unknown;
  ref?: Ref<FlatList<Row>>;
}

/**
 * Without filters the list is empty, not undefined, and its length then tells isShown that nothing
 * is being filtered.
 */
function rowsOf(type: ShopKind, list: ShopProductList, today: Day, filters: readonly Filter[] = []): Row[] {
  const left = (products: readonly ProductRecord[]) => filterProducts(filters, products);
  // These two kinds drop the categories and the featured shelf: the courses of all categories
  // become one ordered list, for which today is needed.
  if (type === 'course' || type === 'ptonline') {
    return left(coursesInOrder(list.categorys, today)).map((course) => ({ key: `course ${course.id}`, course }));
  }
  // The shelf is left out when no featured product passes the filters. A category with a
  // product_count of 0 is left out in any case. With filters on, one whose loaded products all
  // fail still stays as long as hasMore holds for it.
  const featured = left(list.featured_products);
  // The filters may find what has not been loaded yet.
  const isShown = (category: ProductCategory) =>
    category.product_count > 0 && (filters.length === 0 || left(category.products).length > 0 || hasMore(category));
  return [
    ...(featured.length > 0 ? [{ key: 'featured', featured }] : []),
    ...list.categorys.filter(isShown).map((category) => ({ key: `category ${category.id}`, category })),
  ];
}

/** Of the screen's width, which a featured product is high. */
const FEATURED_SHARE = 0.6;

/** One chain has words of its own for courses. */
const emptyText = (type: ShopKind) => (type === 'course' && findString('empty_courses')) || strings('shop.empty_store');

/** A shop's products of one kind: by category, or for courses by their start. */
export function ShopContentView({ id, type, filters, onRefresh, ref, ...list }: Props) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const today = useToday();
  // Shop and kind together name the load, so switching tabs in the same shop changes it too. Its
  // refresh is renamed to reload because the page passes an onRefresh of its own.
  const { result, onRefresh: reload, ...states } = useLoad(() => dispatch(loadProducts(id, type)), `${id} ${type}`);
  // The store keeps only the last few lists.
  const products = useAppSelector(({ shop }) => find(shop.shopProducts, id, type)) ?? result;
  const rows = products ? rowsOf(type, products, today, filters?.inForce) : [];

  function drawRow(row: Row) {
    if ('course' in row) return <CourseCard product={row.course} type={type} style={styles.course} />;
    if ('category' in row) {
      return <CategoryView shopId={id} type={type} category={row.category} filters={filters?.inForce} />;
    }
    // On a screen 400 wide, a single featured product gets 368, leaving 16 on each side. Several
    // get 340 each, which leaves room for a part of the next one. Both are 240 high.
    const cardWidth = row.featured.length === 1 ? width - 32 : width * 0.85;
    return (
      <Shelf
        title={strings('shop.featured_type')}
        data={row.featured}
        keyExtractor={(product) => String(product.id)}
        cardWidth={cardWidth}
        renderCard={(product) => (
          <ProductCard
            product={product}
            row={row.featured}
            hideShopTag
            style={{ width: cardWidth, height: width * FEATURED_SHARE }}
          />
        )}
      />
    );
  }

  // The order of the props matters: loading and onRefresh stand after the spread states to replace
  // theirs. Loading counts only while there are no products, so a reload keeps the rows on show.
  // Refreshing waits for both the products and the rest of the page.
  return (
    <List
      {...list}
      ref={ref}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => drawRow(item)}
      maxToRenderPerBatch={3}
      {...states}
      loading={states.loading && !products}
      rowHeight={width * FEATURED_SHARE}
      onRefresh={() => Promise.all([reload(), onRefresh?.()])}
      empty={{ icon: 'tabbar_shop', title: emptyText(type) }}
    />
  );
}

/**
 * Courses bring their own margins, as they are drawn straight into the list and not inside a
 * shelf.
 */
const styles = StyleSheet.create({ course: { marginHorizontal: 16, marginBottom: 16 } });
