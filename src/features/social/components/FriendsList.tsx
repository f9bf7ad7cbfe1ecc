import { useIsFocused } from '@react-navigation/native';
import SearchX from 'lucide-react-native/icons/search-x';
import Users from 'lucide-react-native/icons/users';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { triggerTutorialStep } from '@/store/home/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { SearchField } from '@/ui/fields/SearchField';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { UserView } from './UserView';
import { useUserSearch } from './useUserSearch';

const MAX_MATCHES = 100;

type Row = SocialUser | 'suggestions';

const keyOf = (row: Row) => (row === 'suggestions' ? row : String(row.id));

function drawRow({ item }: { item: Row }) {
  if (item !== 'suggestions') {
    return <UserView user={item} onPress={() => ReactNavigationActions.friend({ userId: item.id })} />;
  }
  return (
    <Text role="heading" variant="header" style={styles.note}>
      {strings('social.suggestions_from_facebook')}
    </Text>
  );
}

/** The member's friends, and the search for others. */
export function FriendsList() {
  const dispatch = useAppDispatch();
  const users = useAppSelector((state) => state.social.users);
  const suggested = useAppSelector((state) => state.social.facebookUsers);
  const search = useUserSearch();
  const isFocused = useIsFocused();

  // At every return, since it is on the profiles that friends are added and removed.
  const { loading, failed, onRefresh } = useLoad(isFocused ? () => dispatch(loadFriends()) : null, isFocused);
  useEffect(() => dispatch(triggerTutorialStep('friends')), [dispatch]);

  const friends: Row[] = suggested.length > 0 ? [...users, 'suggestions', ...suggested] : users;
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
    <View style={styles.page}>
      <SearchField
        text={search.text}
        placeholder={strings('social.search_user_hint')}
        onChangeText={search.change}
        onClear={() => search.change('')}
        style={styles.field}
      />
      <List<Row>
        {...contents}
        keyExtractor={keyOf}
        renderItem={drawRow}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          search.count > MAX_MATCHES ? (
            <Text variant="subTitle" style={styles.note}>
              {strings('social.search_max_reached')}
            </Text>
          ) : null
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  field: { marginHorizontal: 16, marginTop: 14, marginBottom: 8 },
  note: { paddingHorizontal: 16, paddingVertical: 10 },
});
