/*
 * Loads the associations through the store's load action and reshapes them into titled choices.
 */
import { AuthService } from '@/api/signIn/AuthService';
import { useAppDispatch } from '@/store/hooks';
import { load } from '@/store/work';
import { useLoad } from '@/ui/lists/useLoad';

/** Marvo's associations, loaded anew each time that a screen asks. */
export function useAssociations() {
  const dispatch = useAppDispatch();
  const { result, ...states } = useLoad(() => dispatch(load({ request: AuthService.getMarvoAssociations() })));
  // Gives [] until there is a result. A record with id 7 and name 'North' becomes { id: 7, value:
  // 7, title: 'North' } plus its type.
  const associations = (result?.associations ?? []).map(({ id, name, type }) => ({ id, value: id, title: name, type }));
  return { associations, ...states };
}
