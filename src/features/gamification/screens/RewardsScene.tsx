import { SocialPage } from '@/features/social/components/SocialPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { RewardsView } from '../components/RewardsView';

export function RewardsScene({ route }: ScreenProps<'rewards'>) {
  return (
    <SocialPage title={strings('gamification.my_rewards')} isModal={route.params?.isModal}>
      <RewardsView />
    </SocialPage>
  );
}
