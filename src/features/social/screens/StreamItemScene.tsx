import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { StreamItemRecord } from '@/api/social/records';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import {
  deleteStreamComment_nostate,
  refreshItem_nostate,
  sendBoost_nostate,
  sendComment_nostate,
} from '@/store/social/feed/actions';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useReturn } from '@/ui/lists/useReturn';
import { FlowPostCard } from '../components/cards/FlowPostCard';
import type { FeedOperations } from '../components/cards/parts';

/** The one item that a notification is about. It is held here, and in no list of the store. */
export function StreamItemScene({ route: { params }, navigation }: ScreenProps<'stream_item'>) {
  const dispatch = useAppDispatch();
  const [item, setItem] = useState<StreamItemRecord>();
  const leave = () => navigation.isFocused() && navigation.goBack();

  const refresh = async () => {
    const latest = await dispatch(refreshItem_nostate(params.id));
    if (latest) setItem(latest);
    return !!latest;
  };
  useReturn(refresh);

  const open = useEffectEvent(async () => {
    if (!(await refresh())) showMessage(strings('failed'), strings('shop.retry_deliver_title'), leave);
  });
  useEffect(() => void open(), [params.id]);

  /** What has been saved stays so, whether or not the item can be loaded again. */
  const after = async (saving: Promise<unknown>) => {
    const saved = !!(await saving);
    if (saved) await refresh();
    return saved;
  };

  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) => after(dispatch(sendComment_nostate(id, text))),
    deleteCommentAndReloadItems: (commentId, id) => after(dispatch(deleteStreamComment_nostate(commentId, id))),
    sendBoostAndReloadItems: (id, boosted) => after(dispatch(sendBoost_nostate(id, boosted))),
  };

  return (
    <PushedPage title={strings('tabbar.notifications_title')} isModal={params.isModal}>
      {item ? (
        <ScrollView contentContainerStyle={styles.page}>
          <FlowPostCard item={item} operations={operations} showMenu={false} />
        </ScrollView>
      ) : (
        <LoadingState />
      )}
    </PushedPage>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12 } });
