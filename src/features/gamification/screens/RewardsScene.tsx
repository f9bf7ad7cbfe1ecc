/*
 * Shows the rewards on a pushed page of their own, without the tabs beside them.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { RewardsView } from '../components/RewardsView';

export function RewardsScene() {
  return (
    <PushedPage title={strings('gamification.my_rewards')} edges={['top']}>
      <RewardsView />
    </PushedPage>
  );
}
