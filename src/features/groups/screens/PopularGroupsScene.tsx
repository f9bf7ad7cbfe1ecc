/*
 * Lists the popular groups page by page. The groups and their next offset come from their own
 * store fields, apart from those of the latest groups.
 */
import { strings } from '@/i18n/strings';
import { loadPopularGroups } from '@/store/groups/lists/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { TitledGroupList } from '../components/lists/TitledGroupList';

export function PopularGroupsScene() {
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.social.popularGroups);
  const next = useAppSelector((state) => state.social.popularGroupsNextOffset);
  // The offset passed to the loader comes from the hook, which is given the stored next offset.
  // The whole result is spread into the list.
  const paging = usePagedLoad(next, (offset) => dispatch(loadPopularGroups(offset)));
  useReturn(paging.onReturn);
  return <TitledGroupList {...paging} title={strings('social.popular_groups')} data={groups} />;
}
