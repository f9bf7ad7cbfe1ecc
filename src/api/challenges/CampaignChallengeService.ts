/*
 * Describes the calls for the single campaign: reading its page, paging through its results,
 * joining and leaving. Both reads check the answer against the shapes below, and the row shape
 * serves the leaderboard on the page as well as the paged list.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf, maybe, number, type Shape } from '../shape';
import { userShape } from '../social/records';
import type { CampaignChallengeRecord, CampaignResultRow, CampaignWeek } from './records';

/** There is only ever one campaign. */
const CAMPAIGN = 1;

/**
 * Members that the record types require get '' or 0 as a fallback; `optional` has none, so a
 * missing picture stays missing.
 */
const text = maybe('text', '');
const optional = maybe('text');
const count = maybe(number, 0);

const rows = listOf({
  user: userShape,
  position: maybe(number),
  value: count,
  unit: text,
} satisfies Shape<CampaignResultRow>);

/**
 * Unlike a result row, a winner carries the names and the picture directly and not inside a user.
 */
const winner = { firstname: text, lastname: text, image: optional, position: maybe(number), result: count };

/**
 * The `{}` fallback lets a page read `participant_info.current_result` without a check. This
 * week's `results` may be missing altogether, but when they are there, `data` is at least an empty
 * list.
 */
const campaignShape: Shape<CampaignChallengeRecord> = {
  id: 'id',
  title: text,
  tagline: text,
  image: optional,
  description: text,
  rules: text,
  banner: maybe({ image: optional, title: text, text: optional, url: 'text' }),
  start_date: text,
  end_date: text,
  participant_info: maybe({ current_result: maybe({ position: number, result: count }) }, {}),
  results: maybe({ week: count, data: maybe(rows, []) }),
  winners: maybe(listOf({ week: number, results: listOf(winner) } satisfies Shape<CampaignWeek>), []),
};

export const CampaignChallengeService = {
  getCampaignChallenge: () =>
    request<CampaignChallengeRecord>('GET_CAMPAIGN_CHALLENGE', 'get', path`v3/campaignchallenge/${CAMPAIGN}`, {
      shape: campaignShape,
    }),

  getCampaignChallengeResult: (offset: number) =>
    request<{ data: CampaignResultRow[]; next_offset?: number | null }>(
      'GET_CAMPAIGN_CHALLENGE_RESULT',
      'get',
      path`v3/campaignchallenge/${CAMPAIGN}/result`,
      { params: { offset, limit: 25 }, shape: { data: rows } },
    ),

  joinCampaignChallenge: () => command('JOIN_CAMPAIGN_CHALLENGE', 'post', path`v3/campaignchallenge/${CAMPAIGN}/join`),

  leaveCampaignChallenge: () =>
    command('LEAVE_CAMPAIGN_CHALLENGE', 'delete', path`v3/campaignchallenge/${CAMPAIGN}/leave`),
};
