import { useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { useAppDispatch } from '@/store/hooks';
import { type Offset, withPage } from '@/store/paging';
import { searchProductsByType } from '@/store/shop/storefront/searches';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import type { CatalogueSearch } from './searchFilters';

interface Found {
  wanted?: CatalogueSearch;
  products: ProductRecord[];
  next: Offset;
}

/** What the catalogue has for a search, page by page, as properties of a `List`. Later pages repeat its parameters. */
export function useCatalogue(wanted: CatalogueSearch | undefined) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<Found>({ products: [], next: null });
  // What was found for another search says nothing of this one.
  const { products, next } = found.wanted === wanted ? found : { products: [], next: null };

  async function loadPage(offset = 0): Promise<boolean> {
    if (!wanted) return true;
    let page = await dispatch(searchProductsByType(wanted.type, offset, wanted.search));
    // The equipment filter may leave nothing of a page.
    while (page && page.products.length === 0 && page.next_offset) {
      page = await dispatch(searchProductsByType(wanted.type, page.next_offset, wanted.search));
    }
    if (!page) return false;
    const arrived = page;
    setFound((held) => {
      const isSame = held.wanted === wanted;
      const all = withPage(isSame ? held.products : [], isSame ? held.next : null, offset, arrived.products);
      return all ? { wanted, products: all, next: arrived.next_offset || null } : held;
    });
    return true;
  }
  return { data: products, ...usePagedLoad(next, wanted ? loadPage : null, wanted) };
}
