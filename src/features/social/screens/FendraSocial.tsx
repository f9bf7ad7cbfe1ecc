/*
 * Fills the shared tabbed start page with the three common tabs and a challenges tab, and sets
 * `component` after spreading the profile item, so that the streak image wins over any picture the
 * item brings.
 */
import { ChallengesTab } from '@/features/challenges/parts';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { openProfile } from '@/features/common/openProfile';
import { ZezoProfileImage } from '@/features/gamification/parts';
import { flowTab, friendsTab, groupsTab, SocialStart, type SocialTab } from '../components/SocialStart';

const tabs: SocialTab[] = [
  flowTab,
  friendsTab,
  groupsTab,
  { name: 'Challenges', label: 'challenges.challenges', component: ChallengesTab },
];

export function FendraSocial() {
  const profile = useProfileItem(openProfile);
  return (
    <SocialStart tabs={tabs} picture={{ ...profile, component: () => <ZezoProfileImage icon="streak_white" /> }} />
  );
}
