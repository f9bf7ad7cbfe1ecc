import SearchX from 'lucide-react-native/icons/search-x';
import Users from 'lucide-react-native/icons/users';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { UserView } from '@/features/social/components/UserView';
import { useUserSearch } from '@/features/social/components/useUserSearch';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { inviteToGroup } from '@/store/social/group/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { SearchField } from '@/ui/fields/SearchField';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';

const MAX_MATCHES = 100;

/** The member's friends and their standing in the group, and the search for others. */
export function GroupInviteScene({ route }: ScreenProps<'groupInvite'>) {
  const groupId = route.params.id;
  const dispatch = useAppDispatch();
  const friends = useAppSelector((state) => state.social.users);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadFriends(groupId)), groupId);
  const search = useUserSearch();
  // Kept here: a row forgets when it scrolls away.
  const [invited, setInvited] = useState<readonly number[]>([]);

  async function invite(id: number) {
    setInvited((all) => [...all, id]);
    if (!(await dispatch(inviteToGroup(groupId, id)))) setInvited((all) => all.filter((other) => other !== id));
  }

  const standingOf = ({ id, group_status }: SocialUser) =>
    group_status ?? friends.find((friend) => friend.id === id)?.group_status;

  function drawUser({ item: user }: { item: SocialUser }) {
    const standing = invited.includes(user.id) ? 'invited' : standingOf(user);
    return (
      <UserView
        user={user}
        onPress={() => ReactNavigationActions.friend({ userId: user.id })}
        right={<Standing standing={standing} onInvite={() => void invite(user.id)} />}
      />
    );
  }

  const contents = search.isActive
    ? {
        data: search.result,
        loading: search.loading,
        failed: search.failed,
        onRetry: search.retry,
        empty: { icon: SearchX, title: strings('feed.no_matches'), text: strings('feed.no_matches_hint') },
      }
    : {
        data: friends,
        loading: loading && friends.length === 0,
        failed,
        onRetry: onRefresh,
        empty: { icon: Users, title: strings('feed.no_friends'), text: strings('feed.no_friends_hint') },
      };

  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={strings('social.invite_to_group')} />
      <SearchField
        text={search.text}
        placeholder={strings('social.search_user_hint')}
        onChangeText={search.change}
        onClear={() => search.change('')}
        style={styles.search}
      />
      <List
        {...contents}
        keyExtractor={({ id }) => String(id)}
        renderItem={drawUser}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          search.count > MAX_MATCHES ? (
            <Text variant="subTitle" style={styles.note}>
              {strings('social.search_max_reached')}
            </Text>
          ) : null
        }
      />
    </Screen>
  );
}

function Standing({ standing, onInvite }: { standing?: string | null; onInvite: () => void }) {
  const known = { invited: 'social.invite_sent_label', member: 'social.member' } as const;
  if (standing === 'invited' || standing === 'member') {
    return (
      <Text color={brand.colors.light_text} style={styles.standing}>
        {strings(known[standing])}
      </Text>
    );
  }
  return (
    <View style={styles.standing}>
      <GradientButton text={strings('social.invite_label')} colorPreset="primary" onPress={onInvite} />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginTop: 12, marginBottom: 8 },
  note: { paddingHorizontal: 16, paddingVertical: 8 },
  standing: { marginRight: 16 },
});
