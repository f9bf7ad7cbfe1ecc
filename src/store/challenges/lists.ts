import { ChallengeListsService } from '@/api/challenges/ChallengeListsService';
import { ChallengesService } from '@/api/challenges/ChallengesService';
import type { ChallengeId } from '@/api/challenges/records';
import type { RootState } from '../types';
import { loadRows, readChallenges } from './overview';
import type { ChallengeList, ChallengeRows, HeldRows } from './reducer';

const NO_ROWS: HeldRows<never> = { rows: [], next: null };

/** What is held of a list: `selectRows('active')`, `selectRows(rowsOf.teams(id, sectionId))`. */
export const selectRows =
  <List extends ChallengeList>(list: List) =>
  ({ challenges }: RootState) =>
    (challenges.lists[list] ?? NO_ROWS) as HeldRows<ChallengeRows[List]>;

/** The name of each list of one challenge. A team's results and a division's teams are lists of their own. */
export const rowsOf = {
  results: (id: ChallengeId, teamId?: number) => `challengeResult ${id} ${teamId ?? ''}` as const,
  teams: (id: ChallengeId, sectionId?: number) => `challengeTeams ${id} ${sectionId ?? ''}` as const,
  sections: (id: ChallengeId) => `challengeSections ${id}` as const,
  comments: (id: ChallengeId) => `challengeComments ${id}` as const,
};

export const getActiveCompanyChallenges = (offset = 0) =>
  loadRows('company', offset, ChallengeListsService.getActiveChallenges(offset, 'company_challenge'), readChallenges);

export const getCompletedChallenges = (offset = 0) =>
  loadRows('completed', offset, ChallengeListsService.getCompletedChallenges(offset), readChallenges);

/** Toplists of participants end here, however many take part. */
const MOST_RESULTS = 100;

/** The participants in their order, or a team's. */
export const challengeResult = (id: ChallengeId, offset = 0, teamId?: number) =>
  loadRows(
    rowsOf.results(id, teamId),
    offset,
    ChallengesService.getChallengeResult(id, offset, teamId),
    ({ results, next_offset }) => ({
      rows: results,
      next: next_offset && next_offset < MOST_RESULTS ? next_offset : null,
    }),
  );

/** The teams in their order, or a division's. */
export const challengeTeams = (id: ChallengeId, offset = 0, sectionId?: number) =>
  loadRows(
    rowsOf.teams(id, sectionId),
    offset,
    ChallengesService.getChallengeTeams(id, offset, sectionId),
    ({ teams, next_offset }) => ({ rows: teams, next: next_offset }),
  );

export const challengeSections = (id: ChallengeId, offset = 0) =>
  loadRows(
    rowsOf.sections(id),
    offset,
    ChallengesService.getChallengeSections(id, offset),
    ({ sections, next_offset }) => ({ rows: sections, next: next_offset }),
  );

const COMMENTS_PAGE = 20;

/** The newest comments, or with the id of the oldest that is held, those before it. */
export const challengeComments = (id: ChallengeId, lastId = 0, keepsRest = false) =>
  loadRows(
    rowsOf.comments(id),
    lastId,
    ChallengesService.getChallengeComments(id, lastId, COMMENTS_PAGE),
    ({ comments, last_id }) => ({ rows: comments, next: last_id, keepsRest }),
  );
