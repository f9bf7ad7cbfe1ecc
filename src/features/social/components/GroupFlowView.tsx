/*
 * Shows the feed of the store's current group, optionally with chips that narrow it. The filter,
 * the items and the last id live in the store, and the component itself remembers only which group
 * it has started. For a new group an effect sets the filter and then marks the group as started,
 * and until that has happened useFeedLoad gets null instead of a loader.
 */
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import type { GroupId, ItemFilter } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { triggerTutorialStep } from '@/store/gamification/actions';
import { clearFlowFilter, loadGroupActivities, setFlowFilter } from '@/store/groups/feed/actions';
import type { GroupListKey } from '@/store/groups/feed/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FilterChips } from '@/ui/fields/FilterChips';
import { useFeedLoad } from '../useFeedLoad';
import { FeedList, type FeedListProps } from './FeedList';
import { useGroupOperations } from './useGroupOperations';

const filters = [
  { value: null, title: 'home.show_all' },
  { value: 'group_post', title: 'social.posts' },
  { value: 'workout', title: 'social.workouts' },
] as const;

interface Inputs {
  /** Shows the filter chips, and starts with the posts. */
  filterable?: boolean;
  empty_flow_text?: string;
  /** Laid over the list's own properties. The header stands above the chips. */
  scrollViewProps?: Partial<Omit<FeedListProps, 'ListHeaderComponent'>> & { ListHeaderComponent?: ReactElement };
  progressViewOffset?: number;
}

/**
 * Posts have a list of their own, while null and 'workout' share 'groupitems'. The key also leads
 * to the last id: 'postitems' goes with 'postitemsLastId'.
 */
const listOf = (filter: ItemFilter | null): GroupListKey => (filter === 'group_post' ? 'postitems' : 'groupitems');

/** The feed of the open group. As a screen of top tabs it takes its inputs from its route. */
export function GroupFlowView({ route, ...own }: Inputs & { route?: { params?: Inputs } }) {
  // Route parameters replace the component's own inputs as a whole. The two are not merged key by
  // key.
  const { filterable, empty_flow_text, scrollViewProps, progressViewOffset } = route?.params ?? own;
  const dispatch = useAppDispatch();
  const groupId = useAppSelector((state) => state.social.currentGroupId);
  const filter = useAppSelector((state) => state.social.flowFilter);
  const list = listOf(filter);
  const items = useAppSelector((state) => state.social[list]);
  const lastId = useAppSelector((state) => state.social[`${list}LastId`]);
  // Nothing is asked for under the filter that another group was left with.
  const [startedGroup, setStartedGroup] = useState<GroupId | null>(null);
  // When the group changes from 5 to 8, startedGroup is still 5 in that render, so this is false
  // until start(8) has run.
  const isStarted = groupId !== null && startedGroup === groupId;
  // The last argument changes with the group and the filter, for example from '8 group_post' to '8
  // null'. It is built from startedGroup and not from groupId, so that it changes together with
  // isStarted.
  const paging = useFeedLoad(
    lastId,
    isStarted ? (page, keepsRest) => dispatch(loadGroupActivities(page, filter, list, keepsRest)) : null,
    `${startedGroup} ${filter}`,
  );

  // Choosing null clears the filter. A press on the chip that is already chosen does not come here
  // but refreshes the list.
  const show = (chosen: ItemFilter | null) => void dispatch(chosen ? setFlowFilter(chosen) : clearFlowFilter());
  // As an effect event it reads the current filterable without the effect depending on it, so a
  // change of that input alone does not reset the member's choice. The filter is dispatched first,
  // and is in the store before the group counts as started.
  const start = useEffectEvent((group: GroupId | null) => {
    show(filterable ? 'group_post' : null);
    setStartedGroup(group);
  });
  useEffect(() => start(groupId), [groupId]);

  useEffect(() => dispatch(triggerTutorialStep('social')), [dispatch]);

  const operations = useGroupOperations(list);

  return (
    <FeedList
      {...paging}
      data={items}
      operations={operations}
      emptyText={empty_flow_text}
      progressViewOffset={progressViewOffset}
      {...scrollViewProps}
      ListHeaderComponent={
        <>
          {scrollViewProps?.ListHeaderComponent}
          {filterable ? (
            <FilterChips
              filters={filters.map(({ value, title }) => ({ value, title: strings(title) }))}
              value={filter}
              onChange={(chosen) => (chosen === filter ? void paging.onRefresh() : show(chosen))}
            />
          ) : null}
        </>
      }
    />
  );
}
