/*
 * Lists people with a button to invite each, or with their standing where they are invited or
 * belong to the group already. Friends are loaded for this group and shown first; the list's
 * search can bring in others. What a row shows is put together from the invitations sent here, the
 * record's own status, the friends' records and, once a search was made, the ids of the group's
 * members.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { PeopleList } from '@/features/social/components/PeopleList';
import { UserView } from '@/features/social/components/UserView';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { inviteToGroup } from '@/store/groups/group/actions';
import { findMembers } from '@/store/groups/members/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';

/** The member's friends with their standing in the group, and the search for others to invite. */
export function GroupInviteScene({ route }: ScreenProps<'groupInvite'>) {
  const groupId = route.params.id;
  const dispatch = useAppDispatch();
  const myId = useAppSelector((state) => selectUser(state).id);
  // The store's friends may come with their standing in another group, or with none.
  const { result, loading, failed, onRefresh } = useLoad(() => dispatch(loadFriends(groupId)), groupId);
  // Empty until the first load is through, and then also when it failed.
  const friends = result?.users ?? [];
  // Kept here: a row forgets when it scrolls away.
  const [invited, setInvited] = useState<readonly number[]>([]);

  // Marks the person as invited at once and takes the mark back if the request fails. Both steps
  // work on the latest list, since several invitations may be under way together.
  async function invite(id: number) {
    setInvited((all) => [...all, id]);
    if (!(await dispatch(inviteToGroup(groupId, id)))) setInvited((all) => all.filter((other) => other !== id));
  }

  // The search does not tell it.
  const [hasSearched, setHasSearched] = useState(false);
  // The members are loaded with the first search and not before, as the friends bring their
  // standing with them. Until they arrive, somebody found may still show the button.
  const members = useLoad(hasSearched ? () => dispatch(findMembers(groupId)) : null, hasSearched).result ?? [];
  // The first source with an answer counts. Someone with id 7, no status and no friend's record,
  // is a member if the ids are [3, 7]; with [3] the result is null, which shows the button.
  const standingOf = ({ id, group_status }: SocialUser) =>
    group_status ??
    friends.find((friend) => friend.id === id)?.group_status ??
    (members.includes(id) ? 'member' : null);

  // An invitation sent from here goes before any loaded standing, which may date from before it.
  // The member's own row is left out.
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={strings('social.invite_to_group')} />
      <PeopleList
        rows={friends}
        keyOf={({ id }) => String(id)}
        draw={(user) => (
          <UserView
            user={user}
            onPress={() => ReactNavigationActions.friend({ userId: user.id })}
            right={
              <Standing
                standing={invited.includes(user.id) ? 'invited' : standingOf(user)}
                onInvite={() => void invite(user.id)}
              />
            }
          />
        )}
        isShown={({ id }) => id !== myId}
        onSearch={() => setHasSearched(true)}
        loading={loading}
        failed={failed}
        onRetry={onRefresh}
      />
    </Screen>
  );
}

/**
 * Anything but "member" and "invited", null included, gives the button to invite.
 */
function Standing({ standing, onInvite }: { standing?: string | null; onInvite: () => void }) {
  if (standing === 'member') {
    return (
      <Text color={brand.colors.light_text} style={styles.standing}>
        {strings('social.member')}
      </Text>
    );
  }
  if (standing === 'invited') {
    // A disabled button and not a plain text, so that the row keeps its look when the invitation
    // is sent.
    const text = strings('social.invite_sent_label');
    return (
      <OutlineButton text={text} disabled color={brand.colors.light_text} style={[styles.standing, styles.sent]} />
    );
  }
  return (
    <View style={styles.standing}>
      <GradientButton text={strings('social.invite_label')} colorPreset="secondary" onPress={onInvite} />
    </View>
  );
}

const styles = StyleSheet.create({
  standing: { marginRight: 16 },
  // As wide as the button that it takes the place of.
  sent: { minWidth: 85 },
});
