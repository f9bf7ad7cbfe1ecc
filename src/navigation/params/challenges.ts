import { type Id, type InModal, type Nested, route } from '../route';

export const challengesRoutes = {
  /** The challenges tab, and its first screen. */
  challenges: route<Nested | undefined>(),
  challengeDetails: route<InModal & { challengeId: Id; topInfoTxt?: string; infoTxt?: string }>(),
  challengeInviteFriends: route<InModal & { challengeId: Id }>(),
  challengeMapScene: route<{ challenge: object }>(),
  challengeToplist: route<object>(),
  challengeToplists: route<InModal | undefined>(),
  challengeTeamScene: route<object>(),
  crewliftParticipants: route<InModal | undefined>(),
  selectChallengeActivity: route<{
    challengeId: Id;
    activities?: readonly object[];
    match_activities?: boolean;
    rules?: object;
    callback?: () => void;
  }>(),
  allChallenges: route(),
  addChallenge: route(),
  campaignChallenge: route(),
  campaignChallengeResults: route(),
  campaignChallengeWinners: route(),
};
