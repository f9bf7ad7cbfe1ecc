import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetLoggingInState } from '@/store/signIn/actions';
import { selectAuth } from '@/store/signIn/selectors';
import type { Thunk } from '@/store/types';

/** What a form that signs in or up needs of the store. */
export function useAttempt({ resetAtStart = true } = {}) {
  const dispatch = useAppDispatch();
  const { email, isLoggingIn } = useAppSelector(selectAuth);

  useEffect(() => {
    if (resetAtStart) dispatch(resetLoggingInState());
  }, [dispatch, resetAtStart]);

  // Goes by the store's flag and not by the action's promise, which outlives the watchdog.
  const start = (attempt: Thunk<boolean>) =>
    dispatch((_, getState) => {
      if (!getState().auth.isLoggingIn) dispatch(attempt);
    });

  return { lastEmail: email, busy: isLoggingIn, start };
}
