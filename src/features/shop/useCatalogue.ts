import { useEffect, useRef, useState } from 'react';
import type { ProductRecord } from '@/api/shop/records';
import { useAppDispatch } from '@/store/hooks';
import { type Offset, withNewOnPage } from '@/store/paging';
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

  const newest = useRef(wanted);
  useEffect(() => {
    newest.current = wanted;
  });

  async function loadPage(offset = 0): Promise<boolean> {
    if (!wanted) return true;
    const ask = (from: number) => dispatch(searchProductsByType(wanted.type, from, wanted.search));
    let from = offset;
    let page = await ask(from);
    // The equipment filter may leave nothing of a page. One that leads no further would be asked for without end.
    while (page?.products.length === 0 && (page.next_offset ?? 0) > from && newest.current === wanted) {
      from = page.next_offset ?? 0;
      page = await ask(from);
    }
    if (!page) return false;
    // A late answer must not take the place of what a newer search has found.
    if (newest.current !== wanted) return true;
    const arrived = page;
    setFound((held) => {
      const isSame = held.wanted === wanted;
      const all = withNewOnPage(isSame ? held.products : [], isSame ? held.next : null, offset, arrived.products);
      return all ? { wanted, products: all, next: arrived.next_offset || null } : held;
    });
    return true;
  }
  return { data: products, ...usePagedLoad(next, wanted ? loadPage : null, wanted) };
}
