/*
 * Lists the users found in the route's `boosts` parameter, and a press on a row opens that user's
 * profile. The boosts themselves are not loaded here. Only the friends are, and their arrival in
 * the store reorders the list. Before that, friends the store does not hold yet stand among the
 * others.
 */
import { StyleSheet } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { PushedPage } from '@/features/common/components/PushedPage';
import { toSocialUser } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { Card } from '@/ui/layout/Card';
import { GUTTER } from '@/ui/layout/Section';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { UserView } from '../components/UserView';

/** Those who have boosted an item, the member's friends first. */
export function BoostsScene({ route }: ScreenProps<'boosts'>) {
  const dispatch = useAppDispatch();
  const friends = useAppSelector((state) => state.social.users);
  useLoad(() => dispatch(loadFriends()));

  // A route without boosts gives an empty list, and the empty notice is shown.
  const boosters = (route.params.boosts ?? []).map(({ user }) => toSocialUser(user));
  const asFriend = (booster: SocialUser) => friends.find(({ id }) => id === booster.id);
  // Each booster lands in exactly one half, and both halves keep the order of the boosts. With
  // boosters 1, 2, 3 and friends 3 and 1, the rows are 1, 3, 2. A friend's row uses the record
  // from the friends list instead of the one in the boost.
  const rows = [...boosters.flatMap((one) => asFriend(one) ?? []), ...boosters.filter((one) => !asFriend(one))];

  return (
    <PushedPage title={strings('boost_title')} edges={['top']}>
      <List
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Card padded={false} style={styles.card}>
            <UserView user={item} onPress={() => ReactNavigationActions.friend({ userId: item.id })} />
          </Card>
        )}
        empty={{ icon: 'boost_icon', title: strings('feed.no_boosts') }}
        contentContainerStyle={styles.list}
      />
    </PushedPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 16 },
  card: { marginHorizontal: GUTTER, marginBottom: 12 },
});
