/*
 * Registers the API routes of challenges in three groups: reading lists and results, comments, and
 * taking part. The routes for a single challenge get it through challengeOf, which keeps company
 * challenges from those outside, and the ones that change a member's own part go through ownPartOf
 * as well. Lists are built in full and then cut by pageOf, which also tells where the next page
 * begins. Changes are made on the challenge or by the functions of the challenges module, and the
 * answers are shaped by the present functions.
 */
import type { ActivityTypeId, ChallengeCommentRow } from '@/api/challenges/records';
import type { Api, Call } from '../core/area';
import { nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { notify, timestampOf } from '../inbox/store';
import { socialUser } from '../social/friendships';
import { achieve, type Challenge, findChallenge, join, leave, participantOf, statusOf } from './challenges';
import { present, presentEntry } from './present';
import { presentStanding, sectionsOf, standingsOf, teamsOf } from './standings';

/**
 * Goes out with the 403 when someone outside asks for a company challenge.
 */
const NO_ACCESS = 31;

/** A company challenge is only for those who have come in by its code. */
function challengeOf({ db, me, params }: Call): Challenge {
  const challenge = findChallenge(db, params.number('id'));
  if (challenge.type === 'company_challenge' && !participantOf(challenge, me.user.id)) {
    refuse(403, NO_ACCESS, 'The member has no access to the challenge');
  }
  return challenge;
}

/**
 * Runs the access check of challengeOf first, so that someone outside a company challenge gets the
 * 403 and not the answer for a part that was not found.
 */
const ownPartOf = (call: Call) => found(participantOf(challengeOf(call), call.me.user.id), 'participation');

/**
 * A next offset of 0 says that nothing follows. Of 25 rows with a limit of 10, offset 0 gives ten
 * rows and 10 as the next, and offset 20 gives five rows and 0.
 */
function pageOf<Row>({ query }: Call, rows: Row[]): [page: Row[], next: number] {
  const [offset, limit] = [query.number('offset'), query.number('limit')];
  return [rows.slice(offset, offset + limit), offset + limit < rows.length ? offset + limit : 0];
}

/**
 * A challenge with one of these belongs to the passed list and can no longer be joined.
 */
const isOver = ['ended', 'achieved', 'completed', 'failed'];

function listRoutes(api: Api): void {
  api.get('v6/user/me/challenge', (call) => {
    const { db, me, query } = call;
    const wantsPassed = query.text('active') === 'passed';
    // Only the passed list may come without a type, and then holds all types.
    if (!wantsPassed && !query.has('type')) refuse(400, 1, '"type" is missing');
    const type = query.optional('type');
    // The status is known only after presentEntry has worked out the standings, so the cheaper
    // filters run first and the one by status last.
    const all = db.challenges
      .filter((challenge) => participantOf(challenge, me.user.id) && (!type || challenge.type === type))
      // Nothing in the app marks a favourite, so that the company's stand for them.
      .filter((challenge) => !query.flag('favorite') || challenge.type === 'company_challenge')
      .map((challenge) => presentEntry(call, challenge))
      .filter(({ status }) => isOver.includes(status) === wantsPassed);
    // Cut after all filters, while the count in the answer covers every page.
    const [challenges, next_offset] = pageOf(call, all);
    return { challenges, next_offset, challenge_count: all.length };
  });

  api.get('v6/challenge/:id', (call) => present(call, challengeOf(call)));

  api.get('v6/challenge/:id/result', (call) => {
    const [{ db, query }, challenge] = [call, challengeOf(call)];
    const teamId = query.number('team_id', 0);
    // Filtered after the ranking, so members keep their place in the whole challenge even when one
    // team is shown. A team_id of 0 means everyone.
    const standings = standingsOf(db, challenge).filter((standing) => !teamId || standing.teamId === teamId);
    const [page, next_offset] = pageOf(call, standings);
    return { results: page.map((standing) => presentStanding(db, challenge, standing)), next_offset };
  });

  api.get('v6/challenge/:id/team', (call) => {
    const [teams, next_offset] = pageOf(call, teamsOf(call.db, challengeOf(call), call.query.number('section_id', 0)));
    return { teams, next_offset };
  });

  api.get('v6/challenge/:id/section', (call) => {
    const [sections, next_offset] = pageOf(call, sectionsOf(call.db, challengeOf(call)));
    return { sections, next_offset };
  });
}

function commentRoutes(api: Api): void {
  api.get('v6/challenge/:id/comment', (call) => {
    const [limit, lastId] = [call.query.number('limit'), call.query.number('last_id', 0)];
    // Comments are stored oldest first. toReversed makes a copy, so the stored order stays.
    const newestFirst = challengeOf(call).comments.toReversed();
    // Starts behind the last comment the app has. With the ids 5, 4, 3, 2, 1 and a last_id of 4,
    // the index is 1 and the rest is 3, 2, 1. An id that is not found gives -1, so the slice
    // starts at 0 with the newest.
    const due = newestFirst.slice(newestFirst.findIndex(({ id }) => id === lastId) + 1);
    const comments = due
      .slice(0, limit)
      .map(({ userId, ...comment }): ChallengeCommentRow => ({ ...comment, user: socialUser(call.db, userId) }));
    return { comments, last_id: comments.at(-1)?.id ?? null };
  });

  api.post('v6/challenge/:id/comment', (call) => {
    const { db, me, query } = call;
    const comment = { id: nextId(db), userId: me.user.id, comment: query.text('comment'), date: timestampOf(db) };
    // Called for its check alone: whoever sees the challenge without taking part must not get as
    // far as the push.
    ownPartOf(call);
    challengeOf(call).comments.push(comment);
  });
}

function choiceOf({ query }: Call): ActivityTypeId[] {
  const ids = query.json<ActivityTypeId[]>('activities');
  // [3, 's'] passes; an empty list, [1.5] and ['3'] do not.
  const isChoice = Array.isArray(ids) && ids.length > 0 && ids.every((id) => id === 's' || Number.isInteger(id));
  return isChoice ? ids : refuse(400, 1, '"activities" is no list of activities');
}

function participationRoutes(api: Api): void {
  api.post('v6/challenge/:id/join', (call) => {
    const [{ db, me, query }, challenge] = [call, challengeOf(call)];
    // Asked without an achievement of the member's, so the challenge itself decides.
    if (isOver.includes(statusOf(db, challenge))) refuse(400, 32, 'The challenge is over');
    // The start date and the activities are read from the query only if the challenge asks for
    // them; otherwise the participant is stored without them.
    join(db, challenge, {
      userId: me.user.id,
      since: challenge.asksFor.includes('start_date') ? query.day('start_date') : undefined,
      activities: challenge.asksFor.includes('activities') ? choiceOf(call) : undefined,
    });
  });

  api.post('v6/challenge/:id/activities', (call) => {
    ownPartOf(call).activities = choiceOf(call);
  });

  api.delete('v6/challenge/:id/leave', (call) => leave(call.db, challengeOf(call), ownPartOf(call).userId));

  api.post('v6/challenge/:id/update', (call) => {
    const { db, me, query } = call;
    // The flag is tested first, so the member's part is looked up only when it is set.
    if (!query.flag('achieved') || !ownPartOf(call)) refuse(400, 1, '"achieved" is not true');
    achieve(db, challengeOf(call), me.user.id, query.day('date'));
  });

  api.post('v6/challenge/:id/invite', (call) => {
    const [{ db, me, query }, { id, title }] = [call, challengeOf(call)];
    const target = { id, type: 'challenge', string: title };
    // One notification for each id, in the order given; an empty list sends none.
    for (const userId of query.json<number[]>('user_ids')) {
      notify(db, userId, me.user.id, { type: 'challenge_invite', string: 'has invited you to the challenge', target });
    }
  });
}

export function challengeRoutes(api: Api): void {
  listRoutes(api);
  commentRoutes(api);
  participationRoutes(api);
}
