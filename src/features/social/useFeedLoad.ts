import type { LastId } from '@/api/social/records';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';

/**
 * `usePagedLoad` for a feed. At each return to its tab or screen it also gets what is new, such as the training of a
 * friend who was added there; `load` is then told to keep the pages that the member has scrolled through.
 */
export function useFeedLoad(
  lastId: LastId,
  load: ((page?: LastId, keepsRest?: boolean) => Promise<unknown>) | null,
  key?: unknown,
) {
  const paging = usePagedLoad(lastId, load && ((page?: LastId) => load(page)), key);
  useReturn(() => (paging.failed ? paging.onRefresh() : load?.(null, true)));
  return paging;
}
