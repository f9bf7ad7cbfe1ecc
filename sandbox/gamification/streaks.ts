/*
 * Keeps a fixed list of streaks, counts workouts towards those a member follows, and serves both
 * through two GraphQL parts. The definitions never change at run time; what varies is the
 * StreakState in the player's record, keyed by streak id. Following creates that state,
 * advanceStreaks changes it in place when a workout is logged, and present joins it to the
 * definition for queries and live messages alike. Both GraphQL parts read the same states, so a
 * streak followed through one appears at once in the other.
 */
import type { ZezoLiveEvent } from '@/api/gamification/live';
import type { GraphqlContext, GraphqlPart } from '../core/area';
import { type Db, day } from '../core/db';
import { found } from '../core/refusal';
import { findMember } from '../user/members';
import { streakId } from './demoIds';
import { type Badge, badge } from './pictures';
import { playerOf } from './players';

/** A streak that the member follows. */
export interface StreakState {
  /**
   * Marks the one streak that getUserZezoStreak gives when it is asked for no id. Whoever sets it
   * must clear it on the member's other streaks, as addZezoStreak does.
   */
  master: boolean;
  /** Days or weeks in a row. */
  streak: number;
  /** In the running day or week. */
  progress: number;
  /** The first day of the last period with any progress. */
  period: string;
}

/**
 * Decides in periodOf where a period begins, and so when progress starts again from zero.
 */
type Unit = 'day' | 'week';

/**
 * The order matters: an entry's id comes from its position, and seedStreaks picks entries by
 * index. New streaks belong at the end, or held states would point to other streaks.
 */
const streaks = (
  [
    ['Something every day', 'Move a little every day. A walk counts as much as a workout.', 'flame', 'day', 1],
    ['Three a week', 'Three workouts between Monday and Sunday, week after week.', 'dumbbell', 'week', 3],
    ['Never miss a Monday', 'Start each week with a workout.', 'star', 'week', 1],
    ['Out in the fresh air', 'One outdoor session a week, whatever the weather.', 'mountain', 'week', 1],
    ['Stretch it out', 'Ten minutes of mobility a day keep the stiffness away.', 'heart', 'day', 1],
  ] satisfies [string, string, Badge, Unit, number][]
).map(([title, description, picture, unit, amount], index) => ({
  id: streakId(index + 1),
  title,
  description,
  icon: badge(picture),
  amount,
  unit: unit as Unit,
  customFields: index === 0 ? { main_streak: true } : {},
}));

type Streak = (typeof streaks)[number];

/** Today, or this week's Monday; and the same of earlier days and weeks. */
function periodOf(db: Db, unit: Unit, back = 0): string {
  // A larger back means an earlier period, hence the minus sign: back 1 asks for yesterday.
  if (unit === 'day') return day(db, -back);
  // getDay counts from Sunday as 0, so adding 6 modulo 7 makes Monday 0 and Sunday 6. Noon without
  // a zone is read as local time, which keeps the weekday that of the written date. On a Wednesday
  // this gives 2, so back 0 goes 2 days back to Monday and back 1 goes 9 days back to the Monday
  // before.
  const weekday = (new Date(`${day(db)}T12:00`).getDay() + 6) % 7;
  return day(db, -weekday - 7 * back);
}

/** The running day or week is already done, so that no workout completes it again. */
const running = (db: Db, { unit, amount }: Streak, streak: number, master = false): StreakState => ({
  master,
  streak,
  progress: amount,
  period: periodOf(db, unit),
});

/** The demo member's main streak is another than the one that the platform proposes. */
export function seedStreaks(db: Db, demoId: number): void {
  // Replaces any state already held for that streak. The member must exist in the database by now,
  // so members have to be seeded first.
  const follow = (userId: number, index: number, count: number, master?: boolean) => {
    const streak = streaks[index] as Streak;
    const me = found(findMember(db, userId), 'member');
    playerOf({ db, me }).streaks[streak.id] = running(db, streak, count, master);
  };
  // The entry at index 0 carries main_streak in its customFields, while the master flag goes to
  // index 1. The two marks therefore differ for this member.
  follow(demoId, 0, 4);
  follow(demoId, 1, 9, true);
  follow(demoId, 2, 1);
  for (const [friend, index, count] of [
    [3, 0, 23],
    [4, 1, 5],
    [5, 4, 12],
    [7, 3, 1],
    [9, 1, 31],
  ] as const) {
    // Each friend in the list follows a single streak, which can thus be the master without
    // clearing another.
    follow(friend, index, count, true);
  }
}

/**
 * A streak that isn't followed keeps an undefined userState. Otherwise isRetained says whether the
 * stored progress reaches the amount: with an amount of 3, progress 2 gives false and 3 gives
 * true. The spread copies the state, so a message already built doesn't change with later
 * workouts.
 */
const present = <State extends StreakState | undefined>(streak: Streak, state: State) => ({
  ...streak,
  contextRule: { __typename: 'ContextRuleConsecutiveTime', unit: streak.unit, innerAmount: streak.amount },
  rewards: [{ type: 'xp', amount: 20 }],
  userState: state && { ...state, innerProgress: state.progress, isRetained: state.progress >= streak.amount },
});

const shown = (streak: Streak, context: GraphqlContext) => present(streak, playerOf(context).streaks[streak.id]);

/** Moves the streaks that the member follows by a workout, and gives the platform's messages about it. */
export function advanceStreaks(context: GraphqlContext): ZezoLiveEvent[] {
  // Order counts below: the period is rolled over first, then the workout is added, then
  // completion is tested, and the message is built last so that it carries the new numbers.
  const { db } = context;
  return streaks.flatMap((streak): ZezoLiveEvent[] => {
    const state = playerOf(context).streaks[streak.id];
    if (!state) return [];
    const period = periodOf(db, streak.unit);
    if (state.period !== period) {
      // A period older than the previous one breaks the row. For a daily streak last moved on
      // Monday, a workout on Wednesday finds Tuesday as the previous period, so the count falls to
      // 0 and this workout brings it to 1. The empty period of a newly followed streak matches
      // nothing and ends up here too.
      if (state.period !== periodOf(db, streak.unit, 1)) state.streak = 0;
      Object.assign(state, { period, progress: 0 });
    }
    state.progress += 1;
    // Equality, not "at least", makes a period count once. With an amount of 3, the third workout
    // adds 1 to the streak, and a fourth raises progress to 4 without adding again.
    const isCompleted = state.progress === streak.amount;
    if (isCompleted) state.streak += 1;
    const updates = isCompleted ? [{ type: 'streak_iteration_completed' } as const] : [];
    return [{ type: 'streak_update', updates, state: present(streak, state) }];
  });
}

const findStreak = (id: string) => streaks.find((streak) => streak.id === id);

export const streakGraphql: GraphqlPart = {
  typeDefs: `
  type ContextRuleConsecutiveTime { unit: String! innerAmount: Int! }
  union ContextRule = ContextRuleConsecutiveTime
  type StreakState { progress: Int! streak: Int! innerProgress: Int! }
  type Streak {
    id: UUID! title: String! description: String icon: String amount: Int! contextRule: ContextRule customFields: JSON
    rewards: [MissionReward!]! userState: StreakState
  }
  type StreakPage { total: Int! items: [Streak!]! }
  extend type Query {
    streak(id: UUID!): Streak
    streaks(take: Int!, skip: Int!): StreakPage!
  }
`,
  resolvers: {
    Query: {
      // An unknown id gives undefined, which GraphQL returns as null because the field is
      // nullable.
      streak(_: unknown, { id }: { id: string }, context: GraphqlContext) {
        const streak = findStreak(id);
        return streak && shown(streak, context);
      },
      // The total counts the whole list, not the page, so a client can tell whether to ask for
      // more.
      streaks: (_: unknown, { take, skip }: { take: number; skip: number }, context: GraphqlContext) => ({
        total: streaks.length,
        items: streaks.slice(skip, skip + take).map((streak) => shown(streak, context)),
      }),
    },
  },
};

/** What the app's own API knows of streaks: who follows which. */

const refusal = { success: false, errorMessage: 'No such streak' };

/**
 * The second GraphQL part, which changes who follows what; the streaks' own definitions are still
 * taken from the list above.
 */
export const followingGraphql: GraphqlPart = {
  typeDefs: `
  type FollowedStreak { id: String! master: Boolean! }
  type UserStreakState { isRetained: Boolean! progress: Int! streak: Int! }
  type UserStreak { id: String! title: String! description: String amount: Int! userState: UserStreakState }
  type StreakChange { success: Boolean! errorMessage: String }
  extend type Query {
    listZezoStreaks: [FollowedStreak!]!
    getUserZezoStreak(userId: Int!, streakId: String): UserStreak
  }
  extend type Mutation {
    addZezoStreak(streakId: String!, master: Boolean!): StreakChange!
    removeZezoStreak(streakId: String!): StreakChange!
  }
`,
  resolvers: {
    Query: {
      listZezoStreaks: (_: unknown, __: unknown, context: GraphqlContext) =>
        Object.entries(playerOf(context).streaks).map(([id, { master }]) => ({ id, master })),

      getUserZezoStreak(
        _: unknown,
        { userId, streakId: id }: { userId: number; streakId?: string },
        { db }: GraphqlContext,
      ) {
        // Reads the players directly instead of through playerOf, which would create a record for
        // whatever user id is asked for.
        const held = Object.entries(db.players[userId]?.streaks ?? {});
        // With an id, the streak of that id is sought among those the user follows; without one,
        // the master. The empty array makes both names undefined when there is no match, and the
        // answer is then null.
        const [own, state] = held.find(([other, { master }]) => (id ? other === id : master)) ?? [];
        const streak = own && findStreak(own);
        return streak ? present(streak, state) : null;
      },
    },
    Mutation: {
      addZezoStreak(
        _: unknown,
        { streakId: id, master }: { streakId: string; master: boolean },
        context: GraphqlContext,
      ) {
        const held = playerOf(context).streaks;
        // Tested before the loop below, so that an unknown id leaves the present master as it is.
        if (!findStreak(id)) return refusal;
        if (master) for (const state of Object.values(held)) state.master = false;
        // The defaults come before the held state, so following again keeps streak, progress and
        // period. Passing master as false doesn't take the mark from a streak that has it; that
        // happens when another one is made master.
        held[id] = { streak: 0, progress: 0, period: '', ...held[id], master: master || !!held[id]?.master };
        return { success: true };
      },
      removeZezoStreak(_: unknown, { streakId: id }: { streakId: string }, context: GraphqlContext) {
        const held = playerOf(context).streaks;
        if (!held[id]) return refusal;
        // The count goes with the state: following the streak again starts at 0. If it was the
        // master, no other takes its place.
        delete held[id];
        return { success: true };
      },
    },
  },
};
