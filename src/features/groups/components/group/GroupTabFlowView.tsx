/*
 * Shows one of a group's two feeds from the store, page by page, and lets members start a post
 * above the posts feed. The type picks everything at once: the list in the store, its last id and
 * the filter sent along. The store may be holding another group's feed, so unless isOpen is true
 * nothing is loaded and no items are shown.
 */
import type { ComponentProps } from 'react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { GroupId, ItemFilter } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { FeedList } from '@/features/social/components/FeedList';
import { useGroupOperations } from '@/features/social/components/useGroupOperations';
import { useFeedLoad } from '@/features/social/useFeedLoad';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { triggerTutorialStep } from '@/store/gamification/actions';
import { loadGroupActivities, postMessageToGroup } from '@/store/groups/feed/actions';
import type { GroupListKey } from '@/store/groups/feed/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { GUTTER } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

const filters: Record<GroupListKey, ItemFilter> = { postitems: 'group_post', groupitems: 'workout' };

interface Props {
  /** The group's posts, or its members' workouts. */
  type: GroupListKey;
  groupId: GroupId;
  /** Whether the store holds this group's feed. Another group's screen may lie on top. */
  isOpen: boolean;
  isMember: boolean;
  renderScrollComponent?: ComponentProps<typeof FeedList>['renderScrollComponent'];
}

export function GroupTabFlowView({ type, groupId, isOpen, isMember, renderScrollComponent }: Props) {
  const dispatch = useAppDispatch();
  const items = useAppSelector((state) => state.social[type]);
  // The key is built from the type, so postitems reads postitemsLastId.
  const lastId = useAppSelector((state) => state.social[`${type}LastId`]);
  const filter = filters[type];
  // There is no load function while another group is open, since the lists in the store are then
  // not this group's. The last argument turns from "member false" to "member true" on joining, and
  // is false while the group is not open.
  const paging = useFeedLoad(
    lastId,
    isOpen ? (page, keepsRest) => dispatch(loadGroupActivities(page, filter, type, keepsRest)) : null,
    // Some groups show what they hold to members only.
    isOpen && `member ${isMember}`,
  );
  const operations = useGroupOperations(type);
  useEffect(() => dispatch(triggerTutorialStep('social')), [dispatch]);

  // The screen for writing gets a callback that already knows the group, the filter and the list,
  // so the post goes to this group whichever one is open by then.
  const post = () =>
    ReactNavigationActions.postInput({
      group: groupId,
      onPost: (text, images) => dispatch(postMessageToGroup(groupId, text, images, undefined, filter, type)),
    });

  return (
    <FeedList
      {...paging}
      data={isOpen ? items : []}
      operations={operations}
      emptyText={strings('social.empty_group_flow')}
      ListHeaderComponent={isMember && type === 'postitems' ? <PostRow onPress={post} /> : null}
      renderScrollComponent={renderScrollComponent}
    />
  );
}

/**
 * Looks like a field but is a button: the text is written on the screen that onPress opens.
 */
function PostRow({ onPress }: { onPress: () => void }) {
  const user = useAppSelector(selectUser);
  const label = strings('groups.new_post');
  return (
    <Touchable label={label} onPress={onPress} style={styles.row}>
      <Avatar uri={user.image} name={displayName(user)} size={36} />
      <Text color={brand.colors.light_text}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...brand.styles.flowCard,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: GUTTER,
    marginBottom: 12,
    padding: 12,
  },
});
