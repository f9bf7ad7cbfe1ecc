import { usePages } from '@/features/common/usePages';
import { useAppDispatch } from '@/store/hooks';
import { searchProductsByType } from '@/store/shop/storefront/searches';
import type { CatalogueSearch } from './searchFilters';

/** What the catalogue has for a search, page by page, as properties of a `List`. Later pages repeat its parameters. */
export function useCatalogue(wanted: CatalogueSearch | undefined) {
  const dispatch = useAppDispatch();
  const load = async (offset: number) => {
    const page = await dispatch(searchProductsByType(wanted?.type, offset, wanted?.search));
    return page && { rows: page.products, next: page.next_offset };
  };
  return usePages(wanted ? load : null, wanted);
}
