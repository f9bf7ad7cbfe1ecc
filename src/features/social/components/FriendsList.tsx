import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { triggerTutorialStep } from '@/store/home/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { PeopleList } from './PeopleList';
import { UserView } from './UserView';

type Row = SocialUser | 'suggestions';

const keyOf = (row: Row) => (row === 'suggestions' ? row : String(row.id));

function drawRow(row: Row) {
  if (row !== 'suggestions') {
    return <UserView user={row} onPress={() => ReactNavigationActions.friend({ userId: row.id })} />;
  }
  return (
    <Text role="heading" variant="header" style={styles.heading}>
      {strings('social.suggestions_from_facebook')}
    </Text>
  );
}

/** The member's friends, and the search for others. */
export function FriendsList() {
  const dispatch = useAppDispatch();
  const users = useAppSelector((state) => state.social.users);
  const suggested = useAppSelector((state) => state.social.facebookUsers);
  const isFocused = useIsFocused();

  // At every return, since it is on the profiles that friends are added and removed.
  const { loading, failed, onRefresh } = useLoad(isFocused ? () => dispatch(loadFriends()) : null, isFocused);
  useEffect(() => dispatch(triggerTutorialStep('friends')), [dispatch]);

  const rows: Row[] = suggested.length > 0 ? [...users, 'suggestions', ...suggested] : users;
  return (
    <PeopleList<'suggestions'>
      rows={rows}
      keyOf={keyOf}
      draw={drawRow}
      loading={loading}
      failed={failed}
      onRetry={onRefresh}
    />
  );
}

const styles = StyleSheet.create({ heading: { paddingHorizontal: 16, paddingVertical: 10 } });
