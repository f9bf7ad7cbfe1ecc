/*
 * Sets up the social start screen with two lists, the active and the completed challenges. The
 * lists load and draw themselves; this component decides which header parts go around them and
 * which tab is in front. It reads the pressed bottom tab from the store and answers by writing the
 * route's parameters, which is how the tab in front is changed.
 */
import { useEffect } from 'react';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useProfileItem } from '@/features/common/components/useProfileItem';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { SocialStart, type SocialTab } from '@/features/social/components/SocialStart';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppSelector } from '@/store/hooks';
import { ChallengesActiveView } from '../components/lists/ChallengesActiveView';
import { ChallengesCompletedView } from '../components/lists/ChallengesCompletedView';

/**
 * The names are also the values of the route's screen parameter, so a new name must be changed in
 * the effect below and wherever else it is navigated to. The labels are text keys.
 */
const tabs: SocialTab[] = [
  { name: 'ChallengesActiveView', label: 'challenges.active', component: ChallengesActiveView },
  { name: 'ChallengesCompletedView', label: 'challenges.completed', component: ChallengesCompletedView },
];

/** The challenges tab, and in Fendra and its like a tab of the social screen, which has a header already. */
export function Challenges({ route, navigation }: ScreenProps<'challenges'>) {
  const pressedTab = useAppSelector((state) => state.home.bottomTab);
  // Called on every render, as a hook must be, even where the picture is then left out.
  const picture = useProfileItem(() => ReactNavigationActions.profileScene());

  const isTabStart = useIsTabStart();

  // Runs when the value in the store changes, and on mount if one is already there, and brings the
  // active challenges to the front. An empty value leaves the tab as it is.
  useEffect(() => {
    if (pressedTab) navigation.setParams({ screen: 'ChallengesActiveView' });
  }, [pressedTab, navigation]);

  return (
    <SocialStart
      title="challenges.title"
      guide="challenges"
      tabs={tabs}
      hasHeader={!isWL(FENDRA) && route.name === 'challenges'}
      showBack={route.params?.showBack}
      // In the profile's own menu it would lead to where the member is.
      picture={isTabStart ? picture : undefined}
      button={{
        alignment: 'right',
        label: strings('challenges.add_challenge.title'),
        icon: 'add',
        iconColor: brand.colors.primary,
        action: () => ReactNavigationActions.addChallenge(),
      }}
    />
  );
}
