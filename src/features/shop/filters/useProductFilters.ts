import { useState } from 'react';
import type { ProductRecord, ShopProductList } from '@/api/shop/records';
import { type FilterTopic, filterProducts, getFilterOptions, quickFilters, toggleFilter } from './sections';

const productsOf = ({ featured_products, categorys }: ShopProductList): ProductRecord[] => [
  ...featured_products,
  ...categorys.flatMap(({ products }) => products),
];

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
  const toggle = (key: string) => setChosen(toggleFilter(chosen, key, all));

  /** What is left of a list. */
  const filtered = ({ featured_products, categorys }: ShopProductList): ShopProductList => {
    const left = (some: ProductRecord[]) => some.filter(({ id }) => !found || found.has(id));
    return {
      featured_products: left(featured_products),
      categorys: categorys.map((category) => {
        const kept = left(category.products);
        return { ...category, products: kept, product_count: found ? kept.length : category.product_count };
      }),
    };
  };

  return {
    filtered,
    /** Of all that narrow the list, also those that only the sheet has. */
    names: narrowing.map(({ name }) => name),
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
      hits: found?.size,
      onToggle: toggle,
      onClear: () => setChosen([]),
      onClose: () => setVisible(false),
    },
  };
}

export type ProductFilters = ReturnType<typeof useProductFilters>;
