/*
 * Lists the latest groups page by page. Both the groups and the next offset live in the store, so
 * the scene keeps no state of its own.
 */
import { strings } from '@/i18n/strings';
import { loadLatestGroups } from '@/store/groups/lists/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { TitledGroupList } from '../components/lists/TitledGroupList';

export function LatestGroupsScene() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.social.latestGroups);
  const next = useAppSelector((state) => state.social.latestGroupsNextOffset);
  // The hook decides when to load and hands over the offset; its onReturn goes to useReturn, and
  // the rest feeds the list.
  const paging = usePagedLoad(next, (offset) => dispatch(loadLatestGroups(offset)));
  useReturn(paging.onReturn);
  return <TitledGroupList {...paging} title={strings('social.latest_groups')} data={groups} />;
}
