/*
 * Puts the achievements and the rewards side by side as two tabs under one pushed page.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import { TabNavigator, type TabScreen } from '@/ui/bars/TabNavigator';
import { MyAchievementsScene } from '../components/MyAchievementsScene';
import { RewardsView } from '../components/RewardsView';

const tabs = { MyAchievements: MyAchievementsScene, Rewards: RewardsView };

/** What the member has earned on the gamification platform. */
export function RewardsAndAchievementsScene() {
  // Read while rendering, not at module level like `tabs`, so the texts are looked up when the
  // page is drawn.
  const labels = { MyAchievements: strings('gamification.badges'), Rewards: strings('gamification.my_rewards') };
  // The order of this array sets the order given to the navigator; `as const` keeps the names
  // exact enough to index both records.
  const screens = (['MyAchievements', 'Rewards'] as const).map(
    (name): TabScreen => ({ name, component: tabs[name], options: { tabBarLabel: labels[name] } }),
  );
  return (
    <PushedPage title={strings('gamification.rewards_and_badges')} edges={['top']}>
      <TabNavigator screens={screens} />
    </PushedPage>
  );
}
