import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { FriendsList } from '../components/FriendsList';
import { SocialPage } from '../components/SocialPage';

export function FriendsView({ route }: ScreenProps<'friends'>) {
  if (!route.params?.isStandAlone) return <FriendsList />;
  return (
    <SocialPage title={strings('social.friends')}>
      <FriendsList />
    </SocialPage>
  );
}
