import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSearchResult, searchUsers } from '@/store/social/friends/actions';

const PAUSE_MS = 1000;

/** Searches the members a second after the last key. */
export function useUserSearch() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [failedText, setFailedText] = useState<string>();
  const result = useAppSelector((state) => state.social.searchResult);
  const count = useAppSelector((state) => state.social.searchCount ?? 0);
  const isAnswered = useAppSelector(({ social }) => social.searchText === text && !social.searching);
  const isActive = text.trim() !== '';

  async function run() {
    setFailedText(undefined);
    if (!(await dispatch(searchUsers(text)))) setFailedText(text);
  }

  function change(typed: string) {
    dispatch(clearSearchResult());
    setText(typed);
  }

  const search = useEffectEvent(run);
  useEffect(() => {
    if (text.trim() === '') return;
    const timer = setTimeout(search, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  useEffect(() => () => void dispatch(clearSearchResult()), [dispatch]);

  return { text, change, isActive, result, count, loading: !isAnswered, failed: failedText === text, retry: run };
}
