import { type ReactElement, useEffect, useEffectEvent } from 'react';
import type { ItemFilter, LastId } from '@/api/social/records';
import { triggerTutorialStep } from '@/store/home/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  clearFlowFilter,
  deleteCommentAndReloadGroupItem,
  loadGroupActivities,
  refreshGroupItem,
  sendBoostAndReloadGroupItem,
  sendCommentAndReloadGroupItem,
  setFlowFilter,
} from '@/store/social/groupFeed/actions';
import type { GroupListKey } from '@/store/social/groupFeed/reducer';
import type { Thunk } from '@/store/types';
import { useFeedLoad } from '../useFeedLoad';
import type { FeedOperations } from './cards/parts';
import { FeedList, type FeedListProps } from './FeedList';
import { FilterChips } from './FilterChips';

interface Inputs {
  /** Shows the filter chips, and starts with the posts. */
  filterable?: boolean;
  empty_flow_text?: string;
  /** Laid over the list's own properties. The header stands above the chips. */
  scrollViewProps?: Partial<Omit<FeedListProps, 'ListHeaderComponent'>> & { ListHeaderComponent?: ReactElement };
  progressViewOffset?: number;
}

const listOf = (filter: ItemFilter | null): GroupListKey => (filter === 'group_post' ? 'postitems' : 'groupitems');

/** Reads the filter when it runs, since a chip sets it only just before. */
const loadFilteredPage =
  (page?: LastId): Thunk<boolean> =>
  (dispatch, getState) => {
    const { flowFilter } = getState().social;
    return dispatch(loadGroupActivities(page, flowFilter, listOf(flowFilter)));
  };

/** The feed of the open group. As a screen of top tabs it takes its inputs from its route. */
export function GroupFlowView({ route, ...own }: Inputs & { route?: { params?: Inputs } }) {
  const { filterable, empty_flow_text, scrollViewProps, progressViewOffset } = route?.params ?? own;
  const dispatch = useAppDispatch();
  const groupId = useAppSelector((state) => state.social.currentGroupId);
  const filter = useAppSelector((state) => state.social.flowFilter);
  const list = listOf(filter);
  const items = useAppSelector((state) => state.social[list]);
  const lastId = useAppSelector((state) => state.social[`${list}LastId`]);
  const loading = useAppSelector((state) => state.social[`${list}Loading`]);
  const paging = useFeedLoad((page) => dispatch(loadFilteredPage(page)), lastId);

  function show(chosen: ItemFilter | null) {
    dispatch(chosen ? setFlowFilter(chosen) : clearFlowFilter());
    void paging.onRefresh();
  }

  const start = useEffectEvent(show);
  useEffect(() => {
    if (groupId !== null) start(filterable ? 'group_post' : null);
  }, [groupId, filterable]);

  useEffect(() => dispatch(triggerTutorialStep('social')), [dispatch]);

  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) => dispatch(sendCommentAndReloadGroupItem(id, text, list)),
    sendBoostAndReloadItems: (id, boosted) => dispatch(sendBoostAndReloadGroupItem(id, boosted, list)),
    deleteCommentAndReloadItems: (commentId, id) => dispatch(deleteCommentAndReloadGroupItem(commentId, id, list)),
    refreshItem: (id) => void dispatch(refreshGroupItem(id, list)),
  };

  const choose = (chosen: ItemFilter | null) => (chosen === null || chosen !== filter) && show(chosen);

  return (
    <FeedList
      {...paging}
      data={items}
      operations={operations}
      loading={paging.loading || loading}
      emptyText={empty_flow_text}
      progressViewOffset={progressViewOffset}
      {...scrollViewProps}
      ListHeaderComponent={
        <>
          {scrollViewProps?.ListHeaderComponent}
          {filterable ? <FilterChips filter={filter} onChoose={choose} /> : null}
        </>
      }
    />
  );
}
