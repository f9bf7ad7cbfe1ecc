import { useSubmit } from '@/lib/useSubmit';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';

/** An action that closes the screen once it has worked. After a failure the member stays. */
export function useClosingAction(action: () => Thunk<boolean>) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  return useSubmit(async () => {
    if (await dispatch(action())) close();
  });
}
