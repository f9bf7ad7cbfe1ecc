/*
 * Puts the toplists of the route's challenge side by side in tabs. The tabs are worked out from
 * the challenge's own flags and counts, and each view is handed the same record.
 */
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { ChallengeParticipantsView } from '../components/toplists/ChallengeParticipantsView';
import { ChallengeSectionsView } from '../components/toplists/ChallengeSectionsView';
import { ChallengeTeamsView } from '../components/toplists/ChallengeTeamsView';

/** All toplists of a challenge that the member takes part in. */
export function ChallengeToplistsScene({ route }: ScreenProps<'challengeToplists'>) {
  const { challenge } = route.params;
  const { title, type, show_participants, team_count, section_count } = challenge;
  // Compared with true, so that a missing value counts as not taking part.
  const participating = challenge.participant_info.participating === true;
  // Taking part is included here, so the two tabs that rest on this flag need not ask for it
  // again.
  const isCompany = participating && type === 'company_challenge';
  // A list of one has nothing to compare, so teams and sections need at least two: a company
  // challenge with 4 teams and 1 section gets a teams tab but no sections tab. Entries whose
  // condition fails are falsy values in the list.
  return (
    <PushedPage title={title} edges={['top']}>
      <TabNavigator
        screens={[
          participating &&
            show_participants && {
              name: 'Participants',
              options: { tabBarLabel: strings('challenges.participants_tab') },
              children: () => <ChallengeParticipantsView challenge={challenge} />,
            },
          isCompany &&
            team_count > 1 && {
              name: 'Teams',
              options: { tabBarLabel: strings('challenges.teams_tab') },
              children: () => <ChallengeTeamsView challenge={challenge} />,
            },
          isCompany &&
            section_count > 1 && {
              name: 'Sections',
              options: { tabBarLabel: strings('challenges.sections_tab') },
              children: () => <ChallengeSectionsView challenge={challenge} />,
            },
        ]}
      />
    </PushedPage>
  );
}
