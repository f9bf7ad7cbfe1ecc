/*
 * Turns a challenge into the records that the API answers with: a short entry for lists and the
 * full record for a single challenge. The full record spreads the entry and adds to it, and both
 * use the same standings, so that place, status and results agree. What is personal hangs on the
 * viewer's own row in the standings.
 */
import type { ChallengeEntry, ChallengeRecord } from '@/api/challenges/records';
import type { Call } from '../core/area';
import { presentGroup } from '../groups/groups';
import { type Challenge, phaseOf, statusOf } from './challenges';
import { presentStanding, standingsOf } from './standings';
import { statsOf } from './stats';

/**
 * Only these parts of a call are needed, so a route can pass its call as it is.
 */
type Viewer = Pick<Call, 'db' | 'me' | 'origin'>;

/** As a list shows it. */
export function presentEntry({ db, me }: Viewer, challenge: Challenge, standings = standingsOf(db, challenge)) {
  const { id, type, title, header, badge, start, end, isOngoing, participants } = challenge;
  // Undefined when the viewer does not take part; status and result then go without personal
  // values.
  const mine = standings.find(({ userId }) => userId === me.user.id);
  return {
    id,
    type,
    title,
    header,
    badge,
    status: statusOf(db, challenge, mine?.achievedOn, mine?.value),
    period: { start_date: start, end_date: end, type: isOngoing ? 'ongoing' : 'fixed' },
    // Nobody is ranked before the start.
    result: { position: phaseOf(db, challenge) === 'pending' ? 0 : mine?.position },
    participants: participants.length,
  } satisfies ChallengeEntry;
}

/**
 * Makes a lookup of a list: [3, 's'] becomes { 3: true, s: true }.
 */
const choiceOf = (ids: readonly (number | string)[]) => Object.fromEntries(ids.map((id) => [id, true]));

export function present(viewer: Viewer, challenge: Challenge): ChallengeRecord {
  const { db, me, origin } = viewer;
  // Worked out once and handed to presentEntry, whose default would otherwise go through all
  // participants' entries a second time.
  const standings = standingsOf(db, challenge);
  const mine = standings.find(({ userId }) => userId === me.user.id);
  const entry = presentEntry(viewer, challenge, standings);
  const isCompany = challenge.type === 'company_challenge';
  // Stays undefined when no group has the challenge's id for it, and social_group with it.
  const group = db.groups.find(({ id }) => id === challenge.groupId);
  return {
    ...entry,
    textgoal_type: challenge.type === 'textgoal' ? 'single' : undefined,
    description: challenge.description,
    round_badge: false,
    rules: challenge.rules,
    invites_enabled: !isCompany && phaseOf(db, challenge) !== 'ended',
    select_activities: challenge.asksFor.includes('activities'),
    show_participants: true,
    show_comments: true,
    team_count: challenge.teams.length,
    section_count: challenge.sections.length,
    social_group: group && presentGroup(group, me.user.id),
    coachproduct: challenge.programId ? { id: challenge.programId } : undefined,
    results: { data: standings.slice(0, 10).map((standing) => presentStanding(db, challenge, standing)) },
    participant_info: {
      participating: mine !== undefined,
      status: mine && entry.status,
      join_params: challenge.asksFor,
      match_activities: challenge.suggested,
      selected_activities: mine?.activities && choiceOf(mine.activities),
      mobile_stats_url: `/web/challenge/${challenge.id}/${me.user.preferences.webview_token}`,
      stats: isCompany ? statsOf(db, challenge, me.user.id, origin) : undefined,
    },
  };
}
