/*
 * Fills FriendsAndSuggestions with rows that open the pressed user's profile, and triggers the
 * 'friends' tutorial step when it mounts.
 */
import { useEffect } from 'react';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { triggerTutorialStep } from '@/store/gamification/actions';
import { useAppDispatch } from '@/store/hooks';
import { FriendsAndSuggestions } from './FriendsAndSuggestions';
import { UserView } from './UserView';

/** The member's friends, and the search for others. */
export function FriendsList() {
  const dispatch = useAppDispatch();
  // The arrow returns what dispatch returns, and React takes that for a cleanup, so it has to be
  // undefined or a function.
  useEffect(() => dispatch(triggerTutorialStep('friends')), [dispatch]);
  return (
    <FriendsAndSuggestions
      drawUser={(user) => <UserView user={user} onPress={() => ReactNavigationActions.friend({ userId: user.id })} />}
    />
  );
}
