import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { AllChallengesView } from '../components/lists/AllChallengesView';

/** The hub's list of challenges as a page of its own. */
export const AllChallengesScene = () => (
  <PushedPage title={strings('challenges.challenges')} edges={['top']}>
    <AllChallengesView />
  </PushedPage>
);
