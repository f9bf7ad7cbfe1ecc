import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { StreamItemRecord } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import type { ScreenProps } from '@/navigation/types';
import { showMessage } from '@/store/alerts';
import { useAppDispatch } from '@/store/hooks';
import {
  deleteStreamComment_nostate,
  refreshItem_nostate,
  sendBoost_nostate,
  sendComment_nostate,
} from '@/store/social/feed/actions';
import type { Thunk } from '@/store/types';
import { LoadingState } from '@/ui/lists/LoadStates';
import { FlowPostCard } from '../components/cards/FlowPostCard';
import type { FeedOperations } from '../components/cards/parts';
import { SocialPage } from '../components/SocialPage';

/** The one item that a notification is about. It is held here, and in no list of the store. */
export function StreamItemScene({ route: { params }, navigation }: ScreenProps<'stream_item'>) {
  const dispatch = useAppDispatch();
  const [item, setItem] = useState<StreamItemRecord>();
  const leave = () => navigation.isFocused() && navigation.goBack();

  const load = (id = params.id) =>
    dispatch(refreshItem_nostate(id)).then(setItem, () =>
      showMessage(strings('failed'), strings('shop.retry_deliver_title'), leave),
    );

  const loadAtOpening = useEffectEvent(load);
  useEffect(() => void loadAtOpening(params.id), [params.id]);

  const sendAndReload = (request: Thunk<unknown>, failure: TextKey, afterFailure: () => void) =>
    dispatch(request).then(
      () => load().then(() => true),
      () => {
        showMessage(strings('failed'), strings(failure), () => afterFailure());
        return false;
      },
    );

  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) =>
      sendAndReload(sendComment_nostate(id, text), 'social.errors.comment', load),
    deleteCommentAndReloadItems: (commentId, id) =>
      sendAndReload(deleteStreamComment_nostate(commentId, id), 'social.errors.comment', load),
    sendBoostAndReloadItems: (id, boosted) =>
      sendAndReload(sendBoost_nostate(id, boosted), 'social.errors.boost', leave),
  };

  return (
    <SocialPage title={strings('tabbar.notifications_title')} isModal={params.isModal}>
      {item ? (
        <ScrollView contentContainerStyle={styles.page}>
          <FlowPostCard item={item} operations={operations} showMenu={false} />
        </ScrollView>
      ) : (
        <LoadingState />
      )}
    </SocialPage>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12 } });
