/*
 * Shows the list of friends bare, or inside a titled page when the route says it stands alone; a
 * route without params counts as not standing alone.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { FriendsList } from '../components/FriendsList';

export function FriendsView({ route }: ScreenProps<'friends'>) {
  if (!route.params?.isStandAlone) return <FriendsList />;
  return (
    <PushedPage title={strings('social.friends')}>
      <FriendsList />
    </PushedPage>
  );
}
