import type { ActivityTypeId, CampaignWeek, ChallengeRecord, TeamReference } from '@/api/challenges/records';
import { type Id, type InModal, type Nested, route, type WithTopTabs } from '../route';

interface OfChallenge {
  challenge: ChallengeRecord;
}

export const challengesRoutes = {
  /** The challenges tab, and its first screen. */
  challenges: route<(Omit<Nested, 'screen'> & WithTopTabs) | undefined>(),
  challengeDetails: route<InModal & { challengeId: Id }>(),
  challengeInviteFriends: route<InModal & { challengeId: Id }>(),
  challengeMapScene: route<OfChallenge>(),
  /** `sectionId` narrows the teams to those of a division. */
  challengeToplist: route<
    OfChallenge & { title: string; type: 'individual' | 'teams' | 'sections'; sectionId?: number }
  >(),
  challengeToplists: route<InModal & OfChallenge>(),
  challengeTeamScene: route<OfChallenge & { team: TeamReference }>(),
  crewliftParticipants: route<InModal & OfChallenge>(),
  selectChallengeActivity: route<{
    challengeId: Id;
    /** The present choice, by the activities' ids. */
    activities: Readonly<Record<string, unknown>>;
    /** The names of more activities to choose beforehand. */
    match_activities?: readonly string[];
    rules: string;
    /** Takes the choice in place of saving it, and tells whether that worked. */
    callback?: (ids: ActivityTypeId[]) => Promise<boolean>;
  }>(),
  allChallenges: route(),
  addChallenge: route(),
  campaignChallenge: route(),
  campaignChallengeResults: route(),
  campaignChallengeWinners: route<{ winners: readonly CampaignWeek[] }>(),
};
