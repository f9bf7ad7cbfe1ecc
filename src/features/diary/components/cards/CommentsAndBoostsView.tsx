/*
 * Shows the boosts and comments under a card, with a field to write in and a button to boost.
 * `useCardReactions` holds the state and the sending; this view spreads its `field` into the input
 * and hands its other functions to the comments screen.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { Boosts } from '@/features/social/components/Boosts';
import { Comments } from '@/features/social/components/Comments';
import { useHandOver } from '@/features/social/components/useHandOver';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Avatar } from '@/ui/images/Avatar';
import { CommentField } from '../CommentField';
import { RoundBoostButton } from './RoundBoostButton';
import { useCardReactions } from './useCardReactions';

export function CommentsAndBoostsView({ id, entry, index }: { id: number; entry: NotationRecord; index: number }) {
  const { data, user } = entry;
  const { boost, comments, field, uploadComment, deleteComment, refresh } = useCardReactions(id, entry, index);
  // The avatar belongs to the last comment shown, which can be the member's own while it is still
  // being sent. Without comments there is no writer, and the row is left out.
  const writer = comments.at(-1)?.user;
  const target = { kind: entry.type, id };
  // This gets the comments that the entry holds, without one that is still being sent.
  useHandOver(target, 'comments', data.comments);

  // The comments screen changes and reloads comments through the card's own functions, so its
  // actions reach the same place in the list of activities as the card's.
  const openComments = () =>
    ReactNavigationActions.comments({
      id,
      item: entry,
      comments: data.comments,
      target,
      user,
      userId: data.user_id,
      refresh,
      onUploadComment: uploadComment,
      onDeleteComment: deleteComment,
    });

  return (
    <View style={styles.block}>
      <Boosts boosts={data.pepps ?? []} onPress={() => ReactNavigationActions.boosts({ boosts: data.pepps })} />
      {writer ? (
        <View style={styles.row}>
          <Avatar uri={writer.image} name={displayName(toSocialUser(writer))} size={30} />
          <View style={styles.wide}>
            <Comments comments={comments} onCommentsPressed={openComments} />
          </View>
        </View>
      ) : null}
      <View style={styles.row}>
        <CommentField placeholder={strings('home.comment_placeholder')} {...field} />
        <RoundBoostButton isActive={boost.boosted} onPress={boost.toggle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flex: 1 },
});
