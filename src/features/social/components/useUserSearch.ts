import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSearchResult, searchUsers } from '@/store/social/friends/actions';
import { useLoad } from '@/ui/lists/useLoad';

const PAUSE_MS = 1000;

/** Searches the members a second after the last key. */
export function useUserSearch() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [wanted, setWanted] = useState('');
  const result = useAppSelector((state) => state.social.searchResult);
  const count = useAppSelector((state) => state.social.searchCount ?? 0);
  const search = useLoad(wanted ? () => dispatch(searchUsers(wanted)) : null, wanted);
  const isActive = text.trim() !== '';

  function change(typed: string) {
    dispatch(clearSearchResult());
    setWanted('');
    setText(typed);
  }

  useEffect(() => {
    if (text.trim() === '') return;
    const timer = setTimeout(() => setWanted(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  useEffect(() => () => void dispatch(clearSearchResult()), [dispatch]);

  const loading = isActive && (!wanted || search.loading);
  return { text, change, isActive, result, count, loading, failed: search.failed, retry: search.onRefresh };
}
