import { loadFiltersFromAttrs } from '@/store/booking/chain/classFilter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';

/** Asks for the filter that the chain keeps, until it is known. */
export function useKeptFilter() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => !!state.fendraPersistent.classFilter);
  const states = useLoad(isKnown ? null : () => dispatch(loadFiltersFromAttrs()));
  return { ...states, failed: states.failed && !isKnown };
}
