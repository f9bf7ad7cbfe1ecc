import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { RewardsView } from '../components/RewardsView';

export function RewardsScene({ route }: ScreenProps<'rewards'>) {
  return (
    <PushedPage title={strings('gamification.my_rewards')} isModal={route.params?.isModal}>
      <RewardsView />
    </PushedPage>
  );
}
