/*
 * Covers a single challenge from reading it to taking part: its record, toplists and comments,
 * then joining, choosing activities, inviting and leaving. Results, teams and sections are paged
 * by offset, whereas comments are paged backwards by the id in `last_id`. The reads check their
 * rows with the shapes from challengeShapes, and the writes are plain commands without a shape.
 */
import type { Day } from '@/lib/days';
import { path } from '../encoding';
import { command, request } from '../request';
import { derived } from '../shape';
import type { Paged } from '../workouts/hubRecords';
import { challengeShape, commentRows, resultRows, teamRows } from './challengeShapes';
import type {
  ActivityTypeId,
  ChallengeCommentRow,
  ChallengeId,
  ChallengeRecord,
  ChallengeResultRow,
  ChallengeTeamRow,
} from './records';

/**
 * The page size of the toplists, and the default for comments, where it also decides whether a
 * page is the last.
 */
const PAGE = 50;

interface CommentPage {
  comments: ChallengeCommentRow[];
  /** Asks for the next, older page. */
  last_id?: number | null;
}

/** One challenge. All that is sent travels in the query string. */
export const ChallengesService = {
  getChallenge: (id: ChallengeId) =>
    request<ChallengeRecord>('GET_CHALLENGE', 'get', path`v6/challenge/${id}`, { shape: challengeShape }),

  // A `teamId` of 0 counts as none, just like a missing one, and the toplist is then asked for
  // without a team.
  getChallengeResult: (id: ChallengeId, offset: number, teamId?: number) =>
    request<Paged & { results: ChallengeResultRow[] }>('GET_CHALLENGE_RESULT', 'get', path`v6/challenge/${id}/result`, {
      params: { offset, limit: PAGE, team_id: teamId || undefined },
      shape: { results: resultRows },
    }),

  // `sectionId` narrows the teams to one section; 0 or nothing leaves that out.
  getChallengeTeams: (id: ChallengeId, offset: number, sectionId?: number) =>
    request<Paged & { teams: ChallengeTeamRow[] }>('GET_CHALLENGE_TEAMS', 'get', path`v6/challenge/${id}/team`, {
      params: { offset, limit: PAGE, section_id: sectionId || undefined },
      shape: { teams: teamRows },
    }),

  // Sections have the same members as teams, so they share the row shape and type.
  getChallengeSections: (id: ChallengeId, offset: number) =>
    request<Paged & { sections: ChallengeTeamRow[] }>(
      'GET_CHALLENGE_SECTIONS',
      'get',
      path`v6/challenge/${id}/section`,
      { params: { offset, limit: PAGE }, shape: { sections: teamRows } },
    ),

  // With the default limit, 30 comments set `last_id` to null and end the paging. A full page of
  // 50 keeps the `last_id` of the answer, to be passed as `lastId` next time. If exactly 50
  // existed, one more call gets an empty page, which ends it too.
  getChallengeComments: (id: ChallengeId, lastId?: number, limit = PAGE) =>
    request<CommentPage>('GET_CHALLENGE_COMMENTS', 'get', path`v6/challenge/${id}/comment`, {
      params: { limit, last_id: lastId || undefined },
      // A page that comes short is the last.
      shape: derived<CommentPage>({ comments: commentRows }, ({ comments, last_id }) => ({
        last_id: (comments?.length ?? 0) < limit ? null : last_id,
      })),
    }),

  sendComment: (id: ChallengeId, comment: string) =>
    command('SEND_CHALLENGE_COMMENT', 'post', path`v6/challenge/${id}/comment`, { params: { comment } }),

  // The challenge's `join_params` tell which of the two optional arguments joining asks for.
  joinChallenge: (id: ChallengeId, start_date?: Day, activities?: readonly ActivityTypeId[]) =>
    command('JOIN_CHALLENGE', 'post', path`v6/challenge/${id}/join`, { params: { start_date, activities } }),

  updateChallengeActivities: (id: ChallengeId, activities: readonly ActivityTypeId[]) =>
    command('UPDATE_CHALLENGE_ACTIVITIES', 'post', path`v6/challenge/${id}/activities`, { params: { activities } }),

  leaveChallenge: (id: ChallengeId) => command('LEAVE_CHALLENGE', 'delete', path`v6/challenge/${id}/leave`),

  invite: (id: ChallengeId, user_ids: readonly number[]) =>
    command('INVITE_CHALLENGE', 'post', path`v6/challenge/${id}/invite`, { params: { user_ids } }),

  /** Marks a text goal as achieved. */
  updateResult: (id: ChallengeId, date: Day) =>
    command('MARK_CHALLENGE_COMPLETED', 'post', path`v6/challenge/${id}/update`, { params: { date, achieved: true } }),
};
