import { useEffect } from 'react';
import { loadUser } from '@/store/home/user/actions';
import { selectUser } from '@/store/home/user/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReturn } from '@/ui/lists/useReturn';

/** The member's record, which is fetched if it has never been loaded. */
export function useMember() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const isMissing = user.id === undefined;
  useEffect(() => {
    if (isMissing) void dispatch(loadUser());
  }, [dispatch, isMissing]);
  useReturn(() => isMissing && dispatch(loadUser()));
  return user;
}
