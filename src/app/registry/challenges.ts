/*
 * Declares the challenge screens, their usual routes and what each opens within its stack. The
 * code of each screen is imported when its entry is called. Several lists of onward routes are
 * built from the groups in `stacks/groups`, so a change to a group also changes what is within
 * reach here.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const challenges = area({
  screens: {
    // Leads to the same three routes as `AllChallengesScene`: adding a challenge, its details and
    // the campaign. A new way on from one list probably concerns the other.
    Challenges: () => import('@/features/challenges/screens/Challenges').then((m) => m.Challenges),
    AllChallengesScene: () =>
      import('@/features/challenges/screens/AllChallengesScene').then((m) => m.AllChallengesScene),
    AddChallenge: () => import('@/features/challenges/screens/AddChallenge').then((m) => m.AddChallenge),
    // Has the widest reach here: the challenge, coaching and feed groups, plus `coach` and
    // `privacySettings`. Any stack that shows a challenge's details takes all of these in.
    ChallengeDetailsScene: () =>
      import('@/features/challenges/screens/ChallengeDetailsScene').then((m) => m.ChallengeDetailsScene),
    InviteFriendsScene: () =>
      import('@/features/challenges/screens/InviteFriendsScene').then((m) => m.InviteFriendsScene),
    ChallengeMapScene: () => import('@/features/challenges/screens/ChallengeMapScene').then((m) => m.ChallengeMapScene),
    // This screen and `ChallengeTeamScene` lead to each other, so following `leadsTo` from route
    // to route comes round in a circle and has to stop at routes already found.
    ChallengeToplistScene: () =>
      import('@/features/challenges/screens/ChallengeToplistScene').then((m) => m.ChallengeToplistScene),
    // The plural one opens a single toplist through `challengeToplist`. The two names differ by
    // one letter, in the screens as in the routes.
    ChallengeToplistsScene: () =>
      import('@/features/challenges/screens/ChallengeToplistsScene').then((m) => m.ChallengeToplistsScene),
    ChallengeTeamScene: () =>
      import('@/features/challenges/screens/ChallengeTeamScene').then((m) => m.ChallengeTeamScene),
    CrewliftParticipantsScene: () =>
      import('@/features/challenges/screens/CrewliftParticipantsScene').then((m) => m.CrewliftParticipantsScene),
    // Its results and winners pages open in the same stack, and neither leads any further.
    CampaignChallengeScene: () =>
      import('@/features/challenges/screens/CampaignChallengeScene').then((m) => m.CampaignChallengeScene),
    CampaignChallengeResultsScene: () =>
      import('@/features/challenges/screens/CampaignChallengeResultsScene').then(
        (m) => m.CampaignChallengeResultsScene,
      ),
    CampaignChallengeWinnersScene: () =>
      import('@/features/challenges/screens/CampaignChallengeWinnersScene').then(
        (m) => m.CampaignChallengeWinnersScene,
      ),
    // Has no `leadsTo` entry, so it adds no further routes to a stack that holds it.
    SelectChallengeActivityScene: () =>
      import('@/features/challenges/screens/SelectChallengeActivityScene').then((m) => m.SelectChallengeActivityScene),
  },
  routes: {
    challenges: 'Challenges',
    allChallenges: 'AllChallengesScene',
    addChallenge: 'AddChallenge',
    challengeDetails: 'ChallengeDetailsScene',
    challengeInviteFriends: 'InviteFriendsScene',
    challengeMapScene: 'ChallengeMapScene',
    challengeToplist: 'ChallengeToplistScene',
    challengeToplists: 'ChallengeToplistsScene',
    challengeTeamScene: 'ChallengeTeamScene',
    crewliftParticipants: 'CrewliftParticipantsScene',
    campaignChallenge: 'CampaignChallengeScene',
    campaignChallengeResults: 'CampaignChallengeResultsScene',
    campaignChallengeWinners: 'CampaignChallengeWinnersScene',
    selectChallengeActivity: 'SelectChallengeActivityScene',
  },
  leadsTo: {
    Challenges: ['addChallenge', 'challengeDetails', 'campaignChallenge'],
    AllChallengesScene: ['addChallenge', 'challengeDetails', 'campaignChallenge'],
    ChallengeDetailsScene: [...routes.challenge, ...routes.coaching, ...routes.feed, 'coach', 'privacySettings'],
    ChallengeToplistScene: ['friend', 'challengeTeamScene'],
    ChallengeToplistsScene: ['friend', 'challengeToplist', 'challengeTeamScene'],
    ChallengeTeamScene: ['friend', 'challengeToplist'],
    CrewliftParticipantsScene: ['friend'],
    CampaignChallengeScene: ['campaignChallengeResults', 'campaignChallengeWinners'],
  },
});
