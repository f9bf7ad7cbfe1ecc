import type { StreamItemRecord } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  deleteCommentAndReloadItem,
  loadStreamActivities,
  refreshItem,
  sendBoostAndReloadItem,
  sendCommentAndReloadItem,
} from '@/store/social/feed/actions';
import { useFeedLoad } from '../useFeedLoad';
import { hasCard } from './cards/FeedCard';
import type { FeedOperations } from './cards/parts';
import { FeedList, type FeedListProps } from './FeedList';

interface Props {
  empty_flow_text?: string;
  /** In place of the text, where there is no tab of friends for it to name. */
  empty?: FeedListProps['empty'];
  progressViewOffset?: number;
  renderScrollComponent?: FeedListProps['renderScrollComponent'];
}

/** Groups are announced on profiles and in their own feeds, not here. */
const isShown = (item: StreamItemRecord) => hasCard(item) && item.type !== 'join_group' && item.type !== 'create_group';

/** What the member's friends log and post. */
export function FlowView({ empty_flow_text = strings('social.empty_flow'), ...list }: Props) {
  const dispatch = useAppDispatch();
  const items = useAppSelector((state) => state.social.streamitems);
  const lastId = useAppSelector((state) => state.social.streamitemsLastId);
  const paging = useFeedLoad(lastId, (...page) => dispatch(loadStreamActivities(...page)));
  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) => dispatch(sendCommentAndReloadItem(id, text)),
    sendBoostAndReloadItems: (id, boosted) => dispatch(sendBoostAndReloadItem(id, boosted)),
    deleteCommentAndReloadItems: (commentId, id) => dispatch(deleteCommentAndReloadItem(commentId, id)),
    refreshItem: (id) => void dispatch(refreshItem(id)),
  };

  return (
    <FeedList {...paging} data={items.filter(isShown)} operations={operations} emptyText={empty_flow_text} {...list} />
  );
}
