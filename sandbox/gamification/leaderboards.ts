/*
 * Serves made-up leaderboards in two shapes: a plain reply that pages through rows with names, and
 * GraphQL types that give positions and player ids. Both build their rows afresh with rowsOf, from
 * a random source seeded with the board's id, so no ranking is stored. What is stored is the list
 * of joined board ids on the player, which toggleOptIn changes and leaderboardOf reads.
 */
import type { LeaderboardReply, LeaderboardRow } from '@/api/gamification/records';
import type { Call, GraphqlContext, GraphqlPart } from '../core/area';
import { type Db, day, seededRandom } from '../core/db';
import { found } from '../core/refusal';
import { photoOf } from '../media/addresses';
import { leaderboardId, playerId } from './demoIds';
import { playerOf } from './players';

/**
 * The last two figures of a row are the number of places and the score that the curve in rowsOf
 * starts from. Boards get the numbers 1 to 3 and their behaviours 100 to 102, so the ids stay
 * apart.
 */
const leaderboards = (
  [
    ['Workouts this season', 'One point for every workout that you log before the season ends.', 'workouts', 250, 96],
    ['Minutes on the move', 'All the time that you spend on cardio machines.', 'durationInSeconds', 42, 64_000],
    ['Classes this month', 'Who has been to the most group classes?', 'classes', 3, 14],
  ] as const
).map(([title, description, attribute, total, best], index) => ({
  id: leaderboardId(index + 1),
  title,
  description,
  icon: photoOf(title),
  optIn: true,
  metric: {
    __typename: 'MetricBehaviorTrigger',
    type: 'behavior',
    behaviorId: leaderboardId(100 + index),
    progressMethod: 'sum',
    attribute,
    order: 'desc',
  },
  total,
  best,
}));

type Leaderboard = (typeof leaderboards)[number];

/**
 * Eleven first names and nine last names share no factor, so a full name returns only after 99
 * rows: index 99 gives the same pair as index 0.
 */
const firstNames = ['Alma', 'Björn', 'Clara', 'David', 'Ebba', 'Frida', 'Gustav', 'Hanna', 'Isak', 'Johanna', 'Karin'];
const lastNames = ['Ahlgren', 'Berntsen', 'Dahlberg', 'Ek', 'Fors', 'Grahn', 'Holm', 'Iversen', 'Lund'];

/** The other members come first, then people whom the sandbox knows only by name. One in six stays anonymous. */
function rowsOf(
  db: Db,
  { id, total, best }: Leaderboard,
  me: Call['me'],
  optIn: boolean,
): (LeaderboardRow & { userId: number })[] {
  const random = seededRandom(id);
  // Compares by reference, so me has to be the very object that db.members holds, or the member
  // would also appear among the others.
  const others = db.members.filter((member) => member !== me);
  return Array.from({ length: total }, (_, index) => {
    const { firstname, lastname, image } = others[index]?.user ?? {
      firstname: firstNames[index % firstNames.length],
      lastname: lastNames[index % lastNames.length],
      image: null,
    };
    // Falls along a square from the top: halfway down 42 places, at index 21, 64,000 becomes
    // 16,000 before the random factor. That factor can swap neighbours, which is why the rows are
    // sorted afterwards.
    const progress = Math.round(best * (1 - index / total) ** 2 * (0.9 + random() / 10));
    // The member takes the slot a sixth of the way down: index 41 of 250, 7 of 42 and 0 of 3. The
    // random number is drawn before this, so this row uses one up like the others.
    if (index === Math.floor(total / 6)) {
      const { user } = me;
      return { userId: user.id, progress, optIn, user };
    }
    return { userId: 1000 + index, progress, optIn: index % 6 !== 4, user: { firstname, lastname, image } };
  }).sort((one, other) => other.progress - one.progress);
}

const findLeaderboard = (id: string) =>
  found(
    leaderboards.find((leaderboard) => leaderboard.id === id),
    'leaderboard',
  );

export function leaderboardOf(call: Call): LeaderboardReply {
  const { db, me, query } = call;
  const leaderboard = findLeaderboard(query.text('leaderboard_id'));
  const optIn = playerOf(call).leaderboards.includes(leaderboard.id);
  const rows = rowsOf(db, leaderboard, me, optIn);
  const offset = query.number('offset');
  const items = rows.slice(offset, offset + query.number('limit')).map(({ progress, optIn: isNamed, user }) => ({
    progress,
    optIn: isNamed,
    user: { firstname: user.firstname, lastname: user.lastname, image: user.image },
  }));
  const { id, title, description, metric } = leaderboard;
  const currentSeason = { userState: { optIn }, topUserStates: { total: rows.length, items } };
  return { data: { leaderboard: { id, title, description, metric, currentSeason } } };
}

/** One call both joins and leaves. */
export function toggleOptIn(call: Call) {
  const player = playerOf(call);
  const { id } = findLeaderboard(call.query.text('leaderboard_id'));
  const optIn = !player.leaderboards.includes(id);
  // Assigns a new list either way. Two calls in a row bring back the old state, so a repeated
  // request undoes the first.
  player.leaderboards = optIn ? [...player.leaderboards, id] : player.leaderboards.filter((other) => other !== id);
  return { optIn };
}

function present(leaderboard: Leaderboard, { db, me }: GraphqlContext) {
  // A function instead of a value: GraphQL calls it with the field's arguments, so the rows are
  // built only when a query asks for them.
  const topUserStates = ({ take }: { take: number }) => {
    const rows = rowsOf(db, leaderboard, me, false);
    const items = rows.slice(0, take).map(({ userId, progress }, index) => ({
      position: index + 1,
      progress,
      userId: playerId(userId),
    }));
    return { total: rows.length, items };
  };
  return { ...leaderboard, currentSeason: { from: day(db, -20), to: day(db, 40), topUserStates } };
}

export const leaderboardGraphql: GraphqlPart = {
  typeDefs: `
  type MetricBehaviorTrigger {
    type: String! behaviorId: UUID! progressMethod: String! attribute: String! order: String!
  }
  union LeaderboardMetric = MetricBehaviorTrigger
  type LeaderboardPlace { position: Int! progress: Float! userId: UUID! }
  type LeaderboardPlaces { total: Int! items: [LeaderboardPlace!]! }
  type LeaderboardSeason { from: DateTime! to: DateTime! topUserStates(take: Int!): LeaderboardPlaces! }
  type Leaderboard {
    id: UUID! title: String! description: String icon: String optIn: Boolean! metric: LeaderboardMetric!
    currentSeason: LeaderboardSeason
  }
  type LeaderboardPage { total: Int! items: [Leaderboard!]! }
  extend type Query {
    leaderboard(id: UUID!): Leaderboard
    leaderboards(take: Int!, skip: Int!): LeaderboardPage!
  }
`,
  resolvers: {
    Query: {
      leaderboard: (_: unknown, { id }: { id: string }, context: GraphqlContext) =>
        present(findLeaderboard(id), context),
      leaderboards: (_: unknown, { take, skip }: { take: number; skip: number }, context: GraphqlContext) => ({
        total: leaderboards.length,
        items: leaderboards.slice(skip, skip + take).map((leaderboard) => present(leaderboard, context)),
      }),
    },
  },
};
