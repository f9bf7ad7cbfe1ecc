import { notBuilt } from '@/lib/notBuilt';
import * as routes from '../stacks/groups';
import { area } from './area';

export const challenges = area({
  screens: {
    Challenges: notBuilt('Challenges'),
    AllChallengesScene: notBuilt('AllChallengesScene'),
    AddChallenge: notBuilt('AddChallenge'),
    ChallengeDetailsScene: notBuilt('ChallengeDetailsScene'),
    InviteFriendsScene: notBuilt('InviteFriendsScene'),
    ChallengeMapScene: notBuilt('ChallengeMapScene'),
    ChallengeToplistScene: notBuilt('ChallengeToplistScene'),
    ChallengeToplistsScene: notBuilt('ChallengeToplistsScene'),
    ChallengeTeamScene: notBuilt('ChallengeTeamScene'),
    CrewliftParticipantsScene: notBuilt('CrewliftParticipantsScene'),
    CampaignChallengeScene: notBuilt('CampaignChallengeScene'),
    CampaignChallengeResultsScene: notBuilt('CampaignChallengeResultsScene'),
    CampaignChallengeWinnersScene: notBuilt('CampaignChallengeWinnersScene'),
    SelectChallengeActivityScene: notBuilt('SelectChallengeActivityScene'),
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
    ChallengeDetailsScene: routes.challenge,
  },
});
