import { useState } from 'react';
import type { ProductCategory, ProductRecord, ShopProductList } from '@/api/shop/records';
import { type FilterTopic, filterProducts, getFilterOptions, quickFilters, toggleFilter } from './sections';

const productsOf = ({ featured_products, categorys }: ShopProductList): ProductRecord[] => [
  ...featured_products,
  ...categorys.flatMap(({ products }) => products),
];

/** Whether it has products that have not been loaded yet. */
export const hasMore = ({ products, product_count }: ProductCategory): boolean => product_count > products.length;

/**
 * The filters over a shop's products. What they find is always worked out from the products that are held now.
 * `bar` has the properties of `HeaderFilters`, and `sheet` those of `FilterSheet`.
 */
export function useProductFilters(topics: readonly FilterTopic[], list: ShopProductList | undefined) {
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const [visible, setVisible] = useState(false);

  const products = list ? productsOf(list) : [];
  const sections = getFilterOptions(topics, products);
  const all = sections.flatMap(({ filters }) => filters);
  const inForce = all.filter(({ key }) => chosen.includes(key));
  const narrowing = inForce.filter(({ keeps }) => keeps);
  const found = inForce.length > 0 ? new Set(filterProducts(inForce, products).map(({ id }) => id)) : undefined;
  const isWhole = !list?.categorys.some(hasMore);
  const toggle = (key: string) => setChosen(toggleFilter(chosen, key, all));

  return {
    inForce,
    bar: {
      filters: quickFilters(),
      activeFilters: chosen,
      setActiveFilters: toggle,
      setDisplayFilterModal: () => setVisible(true),
      nbrOfFilters: narrowing.length,
    },
    sheet: {
      visible,
      sections,
      chosen,
      // Later pages may have more.
      hits: found && `${found.size}${isWhole ? '' : '+'}`,
      onToggle: toggle,
      onClear: () => setChosen([]),
      onClose: () => setVisible(false),
    },
  };
}

export type ProductFilters = ReturnType<typeof useProductFilters>;
