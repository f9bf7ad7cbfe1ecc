/*
 * Joins the search field's text to the results in the store. Each change clears the old results,
 * and once the text has settled it is sent as a search.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSearchResult, searchUsers } from '@/store/social/friends/actions';
import { useSearchText } from '@/ui/fields/useSearchText';
import { useLoad } from '@/ui/lists/useLoad';

/** Searches the members when the typing pauses. */
export function useUserSearch(pause?: number) {
  const dispatch = useAppDispatch();
  const { text, settled, isActive, ...typing } = useSearchText(pause);
  const result = useAppSelector((state) => state.social.searchResult);
  const count = useAppSelector((state) => state.social.searchCount ?? 0);
  const search = useLoad(settled ? () => dispatch(searchUsers(settled)) : null, settled);

  // Clearing first keeps results of the former text from standing under the new one.
  function change(typed: string) {
    dispatch(clearSearchResult());
    typing.change(typed);
  }

  // The results live in the store and would outlast the screen without this.
  useEffect(() => () => void dispatch(clearSearchResult()), [dispatch]);

  // The pause before the search counts as loading too, so it does not look like an empty result.
  const loading = isActive && (!settled || search.loading);
  return { text, change, isActive, result, count, loading, failed: search.failed, retry: search.onRefresh };
}
