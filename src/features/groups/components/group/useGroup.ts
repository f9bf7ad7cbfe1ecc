import type { GroupReference, SocialGroupRecord } from '@/api/groups/records';
import { loadGroup, setCurrentGroup } from '@/store/groups/group/actions';
import { isOpenGroup } from '@/store/groups/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

/**
 * The group of a screen. The store holds one open group, whose feed and members it loads; several of these screens may
 * lie on top of each other, so each makes its own the open one whenever it comes into view.
 */
export function useGroup(reference: GroupReference) {
  const dispatch = useAppDispatch();
  const current = useAppSelector((state) => state.social.group);
  const { result, failed, gone, onRefresh } = useLoad(() => {
    // Where an edition's key stands for the id, the record has the group's own.
    const known: GroupReference = result ?? reference;
    dispatch(setCurrentGroup(known));
    return dispatch(loadGroup(known.id));
  }, reference.id);
  useReturn(onRefresh);
  const isOpen = useAppSelector(({ social }) => isOpenGroup(social, result?.id ?? reference.id));

  // Only a loaded record tells whether the member belongs to the group, and the store has its latest.
  const latest = result && isOpen && current ? { ...result, ...current, id: result.id } : result;
  const group: SocialGroupRecord | undefined = gone ? undefined : latest;
  return { group, isOpen, failed, gone, reload: onRefresh };
}
