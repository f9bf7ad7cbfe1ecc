import { StyleSheet, View } from 'react-native';
import type { BoostRecord, CommentRecord } from '@/api/diary/records';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { CommentTarget } from '@/store/social/comments/reducer';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import type { CommentedItem, CommentedItemInfo } from '../commentedItem';
import { BoostButton, barButton } from './BoostButton';
import { Boosts } from './Boosts';
import { Comments } from './Comments';
import { useComments } from './comments/useComments';
import { useBoost } from './useBoost';
import { useHandOver } from './useHandOver';
import { useMembershipGate } from './useMembershipGate';

interface Owned {
  user?: Partial<SocialUser> & { id: number };
  user_id?: number;
}

/** A feed item, or a diary entry dressed as one. */
export interface ReactedItem extends CommentedItem, Owned {
  id: number;
  object: CommentedItem['object'] & Owned & { pepped?: boolean; pepps?: BoostRecord[]; comments?: CommentRecord[] };
}

/** The first three send a request, report a failure, reload the item, and then tell whether it worked. */
export interface ItemOperations {
  uploadComment(itemId: number, text: string): Promise<boolean>;
  deleteComment(commentId: number, itemId: number): Promise<boolean>;
  boost(itemId: number, boosted: boolean): Promise<boolean>;
  refreshItem?(itemId: number): void;
}

interface Props extends ItemOperations {
  item: ReactedItem;
  /** Where its comments are posted, unless it is an item of a feed. */
  target?: CommentTarget;
  /** The way to a list's own comment input. The bar leaves both alone: it opens the comments screen. */
  onRenderKeyboard?(): void;
  unsentComment?: string;
}

/** The boost and comment buttons under a card, and who has boosted and commented. It sends nothing itself. */
export function SocialActions({ item, target = { kind: 'streamitem', id: item.id }, ...operations }: Props) {
  const { id, object } = item;
  const { pepps = [] } = object;
  const comments = useComments(object.comments, target);
  const { gated, notice } = useMembershipGate();
  const { boosted, toggle } = useBoost(Boolean(object.pepped), (state) => operations.boost(id, state));
  useHandOver(target, 'comments', object.comments);
  useHandOver(target, 'boosts', object.pepps);

  function openItem(info: CommentedItemInfo) {
    if (info.type !== 'workout') return ReactNavigationActions.pop();
    ReactNavigationActions.notation({
      notation: { type: 'workout', data: { id: info.id } },
      callerName: 'commentsScene',
      refreshSource: () => operations.refreshItem?.(id),
    });
  }

  const openComments = gated(() => {
    // Others may have written since the list was loaded.
    operations.refreshItem?.(id);
    ReactNavigationActions.comments({
      callerName: 'flowWorkoutCard',
      id,
      item,
      comments: object.comments,
      target,
      user: item.user ?? object.user,
      userId: item.user_id ?? object.user_id,
      refresh: () => operations.refreshItem?.(id),
      onUploadComment: (text) => operations.uploadComment(id, text),
      onDeleteComment: (commentId) => operations.deleteComment(commentId, id),
      onItemPressed: openItem,
    });
  });

  return (
    <View>
      <View style={styles.buttons}>
        <BoostButton boosted={boosted} onPress={gated(toggle)} />
        <Touchable label={strings('action_comments')} hitSlop={5} onPress={openComments} style={barButton}>
          <Picture name="comments" size={20} />
          <Text variant="h7">{strings('action_comments')}</Text>
        </Touchable>
      </View>
      {pepps.length > 0 || comments.length > 0 ? (
        <View style={styles.previews}>
          <Boosts boosts={pepps} onPress={gated(() => ReactNavigationActions.boosts({ boosts: pepps, target }))} />
          <Comments comments={comments} onCommentsPressed={openComments} />
        </View>
      ) : null}
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a larger text each may need a line of its own.
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  previews: {
    gap: 8,
    marginHorizontal: 14,
    paddingTop: 10,
    paddingBottom: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
  },
});
