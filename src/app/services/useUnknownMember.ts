import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { findMember } from '@/store/user/actions';
import { selectIsUnknown } from '@/store/user/selectors';

const ASK_EVERY_MS = 5000;

/**
 * After an update of the app no member is held, and without a connection none comes. Every page lacks something then, so
 * the record is asked for until it is there.
 */
export function useUnknownMember(): void {
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector(selectIsUnknown);

  useEffect(() => {
    if (!isUnknown) return;
    const timer = setInterval(() => dispatch(findMember()), ASK_EVERY_MS);
    return () => clearInterval(timer);
  }, [dispatch, isUnknown]);
}
