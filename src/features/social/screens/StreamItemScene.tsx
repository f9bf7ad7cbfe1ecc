/*
 * Loads one feed item by the id in the route and shows it as a card, with its state held by
 * `useLoad`. The card's actions go through `after`, which waits for the save, reloads the item if
 * it succeeded and reports the result to the card. Returning to the screen reloads it by the same
 * `onRefresh`, so there is one way in which the item is renewed.
 */
import { StyleSheet } from 'react-native';
import { PushedPage } from '@/features/common/components/PushedPage';
import { useFailedPage } from '@/features/common/useFailedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import {
  deleteStreamComment_nostate,
  refreshItem_nostate,
  sendBoost_nostate,
  sendComment_nostate,
} from '@/store/social/feed/actions';
import { LoadingState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { FlowPostCard } from '../components/cards/FlowPostCard';
import type { FeedOperations } from '../components/cards/parts';

/** The one item that a notification is about. It is held here, and in no list of the store. */
export function StreamItemScene({ route: { params } }: ScreenProps<'stream_item'>) {
  const dispatch = useAppDispatch();
  const { result: item, failed, onRefresh } = useLoad(() => dispatch(refreshItem_nostate(params.id)), params.id);
  // A failed reload counts only while there is no item to show; one that is already on the page
  // stays.
  useFailedPage(failed && !item, 'failed', 'shop.retry_deliver_title');
  useReturn(onRefresh);

  /** What has been saved stays so, whether or not the item can be loaded again. */
  const after = async (saving: Promise<unknown>) => {
    // A falsy result becomes false and skips the reload. A rejected save leaves here at once, with
    // no reload either, and reaches the caller.
    const saved = !!(await saving);
    if (saved) await onRefresh();
    return saved;
  };

  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) => after(dispatch(sendComment_nostate(id, text))),
    deleteCommentAndReloadItems: (commentId, id) => after(dispatch(deleteStreamComment_nostate(commentId, id))),
    sendBoostAndReloadItems: (id, boosted) => after(dispatch(sendBoost_nostate(id, boosted))),
    // The id is not needed, because the screen holds a single item and `onRefresh` already knows
    // which.
    refreshItem: () => void onRefresh(),
  };

  return (
    <PushedPage title={strings('tabbar.notifications_title')} edges={['top']}>
      {item ? (
        <RefreshableScrollView contentContainerStyle={styles.page}>
          <FlowPostCard item={item} operations={operations} showMenu={false} />
        </RefreshableScrollView>
      ) : (
        <LoadingState />
      )}
    </PushedPage>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 16 } });
