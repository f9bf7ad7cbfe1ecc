/*
 * Holds the checks and fallbacks for a single challenge and for the rows of its toplists and
 * comments. The record's shape builds on the one for list entries and reuses the result rows for
 * the start of the toplist, so the same row rules apply there and in the paged calls.
 */
import { listOf, mapOf, maybe, number, type Shape } from '../shape';
import { userShape } from '../social/records';
import { entryShape } from './ChallengeListsService';
import type {
  ChallengeCommentRow,
  ChallengeRecord,
  ChallengeResultRow,
  ChallengeTeamRow,
  Participation,
} from './records';
import { statsShape } from './statsRecords';

const text = maybe('text', '');
const count = maybe(number, 0);

/**
 * `value` is checked as an id and not as a number, because a single text goal that is not achieved
 * yet has the text "false" here.
 */
export const resultRows = listOf({
  user: userShape,
  position: maybe(number),
  value: maybe('id', 0),
  unit: text,
  current_week_result: count,
} satisfies Shape<ChallengeResultRow>);

export const teamRows = listOf({
  id: 'id',
  name: text,
  initials: text,
  color: maybe('text'),
  participants: maybe(number),
  position: maybe(number),
  value: count,
  unit: text,
} satisfies Shape<ChallengeTeamRow>);

export const commentRows = listOf({
  id: 'id',
  comment: text,
  date: text,
  user: userShape,
} satisfies Shape<ChallengeCommentRow>);

const participation: Shape<Participation> = {
  status: maybe('text'),
  join_params: maybe(listOf('text'), []),
  match_activities: maybe(listOf('text'), []),
  // Only its keys matter, whatever they hold.
  selected_activities: maybe(mapOf(() => true)),
  mobile_stats_url: maybe('text'),
  stats: maybe(statsShape),
};

/**
 * The fallbacks of `results` and `participant_info` name their lists, so that `results.data` and
 * `join_params` can be read even when the whole object is missing.
 */
export const challengeShape: Shape<ChallengeRecord> = {
  ...entryShape,
  textgoal_type: maybe('text'),
  description: text,
  rules: maybe(listOf('text'), []),
  team_count: count,
  section_count: count,
  social_group: maybe({ id: 'id' }),
  coachproduct: maybe({ id: 'id' }),
  results: maybe({ data: maybe(resultRows, []) }, { data: [] }),
  participant_info: maybe(participation, { join_params: [], match_activities: [] }),
};
