import { SocialPage } from '@/features/social/components/SocialPage';
import { strings } from '@/i18n/strings';
import { AllChallengesView } from '../components/lists/AllChallengesView';

/** The hub's list of challenges as a page of its own. */
export const AllChallengesScene = () => (
  <SocialPage title={strings('challenges.challenges')}>
    <AllChallengesView />
  </SocialPage>
);
