/*
 * Lists the member's challenges in pages of at most 50. Running and completed ones come from the
 * same address and differ in the request's type and the `active` parameter.
 */
import { path } from '../encoding';
import { request } from '../request';
import { listOf, maybe, number, type Shape } from '../shape';
import type { ChallengeEntry, ChallengeListPage } from './records';

/**
 * Also spread into the shape of a single challenge, so a change here affects both. Without a
 * period both dates are '', which keeps `period.start_date` readable.
 */
export const entryShape = {
  id: 'id',
  title: maybe('text', ''),
  type: maybe('text'),
  header: maybe('text'),
  badge: maybe('text'),
  period: maybe({ start_date: maybe('text', ''), end_date: maybe('text', '') }, { start_date: '', end_date: '' }),
  result: maybe({ position: maybe(number) }),
  participants: maybe(number),
} satisfies Shape<ChallengeEntry>;

const listChallenges = (type: string, params: { offset: number; active: string; type?: string; favorite?: true }) =>
  request<ChallengeListPage>(type, 'get', path`v6/user/me/challenge`, {
    params: { limit: 50, ...params },
    shape: { challenges: listOf(entryShape) },
  });

/** The member's own challenges. */
export const ChallengeListsService = {
  // `favorite` is either true or left undefined; false is never passed on.
  getActiveChallenges: (offset: number, type = '', favorite = false) =>
    listChallenges('GET_ACTIVE_CHALLENGES', { offset, active: 'active', type, favorite: favorite || undefined }),

  getCompletedChallenges: (offset: number) => listChallenges('GET_COMPLETED_CHALLENGES', { offset, active: 'passed' }),
};
