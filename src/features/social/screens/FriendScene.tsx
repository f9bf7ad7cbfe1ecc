/*
 * Draws the header and feed of the member whose `userId` came with the route, both read from the
 * `friend` part of the store. The load hook and the return hook dispatch the same `refreshUser`,
 * and the page follows from what the store then holds. The feed's cards act through `operations`,
 * which bind `userId` to the thunks so that these know whose feed the item belongs to.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { useFailedPage } from '@/features/common/useFailedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { startInAppReview } from '@/platform/inAppReview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  deleteCommentAndReloadItem,
  refreshItem,
  refreshUser,
  sendBoostAndReloadItem,
  sendCommentAndReloadItem,
} from '@/store/social/profile/actions';
import type { Thunk } from '@/store/types';
import { selectUser } from '@/store/user/selectors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import type { FeedOperations } from '../components/cards/parts';
import { FeedList } from '../components/FeedList';
import { KeyboardWrapper } from '../components/KeyboardWrapper';
import { ProfileHeader } from '../components/profile/ProfileHeader';
import { useRequestedCommentInput } from '../components/useCommentInput';

/** A member's profile as others see it. */
export function FriendScene({ route, navigation }: ScreenProps<'friend'>) {
  const { userId } = route.params;
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.friend.users[userId]);
  // This means something only once `user` is there, since an unknown member has no id to compare.
  // The empty text that reads it is drawn only then.
  const isOwn = useAppSelector((state) => selectUser(state).id === user?.id);
  const items = useAppSelector((state) => state.friend.streamitems[userId]);
  // One hook serves two places: `keyboard` goes to the wrapper around the list, the rest into
  // `operations` for the cards.
  const { keyboard, ...commentInput } = useRequestedCommentInput();
  // The member may have left before a failure is told.
  const leave = () => void (navigation.isFocused() && navigation.goBack());

  const { failed } = useLoad(() => dispatch(refreshUser(userId)), userId);
  useFailedPage(failed, 'failed', 'social.errors.load_friend');
  // They may have accepted a request meanwhile.
  useReturn(() => dispatch(refreshUser(userId)));

  // The review request is not awaited, so it neither delays the action nor waits for its outcome.
  // The caller gets the action's own result.
  function cheer(action: Thunk<boolean>) {
    void startInAppReview();
    return dispatch(action);
  }

  const operations: FeedOperations = {
    sendCommentAndReloadItems: (id, text) => cheer(sendCommentAndReloadItem(id, text, userId)),
    sendBoostAndReloadItems: (id, boosted) => cheer(sendBoostAndReloadItem(id, boosted, userId)),
    // Deleting goes straight to `dispatch`, so it asks for no review as commenting and boosting
    // do.
    deleteCommentAndReloadItems: (commentId, id) => dispatch(deleteCommentAndReloadItem(commentId, id, userId)),
    refreshItem: (id) => void dispatch(refreshItem(id, userId)),
    ...commentInput,
  };

  // Both parts must be there before the list is drawn: a member without items loaded still shows
  // the loading state, while an empty array of items shows the empty text.
  return (
    <PushedPage edges={['top']}>
      {user && items ? (
        <KeyboardWrapper {...keyboard}>
          <FeedList
            key={user.id}
            data={items}
            operations={operations}
            hideScore
            ListHeaderComponent={<ProfileHeader user={user} leave={leave} />}
            // Others don't learn whether there is nothing, or nothing for them.
            empty={
              <EmptyState
                icon="calendar"
                text={strings(isOwn ? 'no_activities_text' : 'social.user_stream_items_hidden')}
              />
            }
            contentContainerStyle={null}
          />
        </KeyboardWrapper>
      ) : (
        <LoadingState />
      )}
    </PushedPage>
  );
}
