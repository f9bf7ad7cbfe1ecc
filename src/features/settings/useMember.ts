import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/** The member's record, which is fetched if it has never been loaded, and whether that has failed. */
export function useMember() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const isMissing = user.id === undefined;
  const loadMember = async () => (await dispatch(loadUser())).id !== undefined;
  const { failed, onRefresh } = useLoad(isMissing ? loadMember : null, isMissing);
  useReturn(onRefresh);
  return { user, isMissing, failed, onRetry: onRefresh };
}
