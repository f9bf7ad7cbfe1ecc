/*
 * Loads the products of one shop first and then returns a component that draws them. The lists
 * stay in the closure, so a change of filter works on what is already there. The filters apply to
 * the workouts alone; the other kinds are cut to a fixed few.
 */
import { StyleSheet } from 'react-native';
import { callApi } from '@/api/callApi';
import type { ProductRecord } from '@/api/shop/records';
import { ShopService } from '@/api/shop/ShopService';
import { CourseCard } from '@/features/shop/components/CourseCard';
import { ItemCard } from '@/features/shop/components/discover/ItemCard';
import { ProductCard } from '@/features/shop/components/ProductCard';
import { FilterSheet } from '@/features/shop/filters/FilterSheet';
import { filterProducts } from '@/features/shop/filters/sections';
import { useProductFilters } from '@/features/shop/filters/useProductFilters';
import { TopBar } from '@/ui/bars/TopBar';
import { HeaderFilters } from '@/ui/headers/HeaderFilters';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import type { TourStore } from '../types';

const HOUSE = 108;
/**
 * The order counts, as the lists are taken apart by position further down.
 */
const kinds = ['workout', 'program', 'course', 'ptonline'] as const;

/** The store's cards, under the filters of its workouts. */
export async function shopCardsPage({ dispatch }: TourStore) {
  // The four requests run side by side, and Promise.all keeps the order of kinds whichever answer
  // comes first.
  const lists = await Promise.all(
    kinds.map(async (type) => {
      // An answer with an error becomes an empty list, so the other kinds still get their cards.
      const page = await callApi(dispatch, ShopService.getShopProductsByCategories({ shopId: HOUSE, type, offset: 0 }));
      return page.error ? [] : page.payload.result.products;
    }),
  );
  const [workouts = [], programs = [], courses = [], online = []] = lists;
  // Built once outside the component, so the hook gets the same object on each render.
  const list = { featured_products: workouts, categorys: [] };

  const drawCard = (product: ProductRecord) => <ProductCard key={product.id} product={product} style={styles.card} />;
  const drawCourse = (product: ProductRecord) => (
    <CourseCard key={product.id} product={product} type={product.product_type} />
  );
  // The first three courses are drawn twice, as a CourseCard and as an ItemCard. Each map makes
  // its own array of children, so the repeated ids do not clash as keys.
  return function ShopCardsPage() {
    const { inForce, bar, sheet } = useProductFilters(['where', 'target', 'duration'], list);
    return (
      <Screen edges={['top']}>
        <TopBar title="Shop cards" />
        <HeaderFilters {...bar} />
        <RefreshableScrollView contentContainerStyle={styles.cards}>
          {filterProducts(inForce, workouts).map(drawCard)}
          {programs.slice(0, 2).map(drawCard)}
          {courses.slice(0, 3).map(drawCourse)}
          {courses.slice(0, 3).map((course) => (
            <ItemCard key={course.id} item={course} />
          ))}
          {online.slice(0, 1).map(drawCourse)}
        </RefreshableScrollView>
        <FilterSheet {...sheet} />
      </Screen>
    );
  };
}

const styles = StyleSheet.create({
  cards: { gap: 12, padding: 16 },
  card: { width: '100%', height: 230 },
});
