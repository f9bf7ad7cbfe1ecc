/*
 * Keeps a member's mission paths and shows them through GraphQL. The paths themselves are fixed;
 * what a member has done lies in player.paths by path id, and a missing entry means not joined.
 * joinPath, leavePath and advancePaths change that state, while present turns a path and its state
 * into a reply and stores nothing. advancePaths counts one workout per call and leaves it to the
 * caller to send the events that it returns.
 */
import type { ZezoLiveEvent } from '@/api/gamification/live';
import type { GraphqlContext, GraphqlPart } from '../core/area';
import { type Db, now } from '../core/db';
import { found } from '../core/refusal';
import { photoOf } from '../media/addresses';
import { missionId, objectiveId, pathId, playerId } from './demoIds';
import { type Badge, badge } from './pictures';
import { type Player, playerOf } from './players';

/** A path that the member has joined, or that needs no joining. */
export interface PathState {
  /** How often it was joined: a call that is repeated after a lost answer counts twice. */
  joined: number;
  /** By the number of the objective. */
  progress: number[];
  completedAt?: string;
}

interface Objective {
  title: string;
  amount: number;
  /** Whether a logged workout counts. Nothing else that the sandbox knows of does. */
  byWorkouts?: boolean;
}

interface Path {
  id: string;
  title: string;
  description: string;
  badge: Badge;
  objectives: Objective[];
  /** Everyone takes part, without joining. */
  forAll?: boolean;
}

const workouts = (amount: number, title = `Log ${amount} workouts`): Objective => ({ title, amount, byWorkouts: true });

/**
 * Ids follow the position, from 1, and seedPaths names paths by these numbers. A path inserted in
 * the middle would shift the later ids and hand their seeded progress to other paths, so new ones
 * belong at the end.
 */
const paths: Path[] = [
  {
    title: 'Forty before summer',
    description: 'Forty workouts of any kind, at your own pace. Every session that you log counts.',
    badge: 'dumbbell',
    objectives: [
      workouts(40),
      { title: 'Try three group classes', amount: 3 },
      { title: 'Check in on a Sunday', amount: 1 },
    ],
  },
  {
    title: 'Train with a friend',
    description: 'Everything is easier together. Bring someone along, and cheer for the others.',
    badge: 'heart',
    objectives: [
      { title: 'Bring a friend to the gym', amount: 2 },
      { title: 'Boost ten workouts', amount: 10 },
    ],
  },
  {
    title: 'Two to get going',
    description: 'Two workouts are all it takes. Log them whenever it suits you.',
    badge: 'star',
    objectives: [workouts(2)],
  },
  {
    title: 'Early bird',
    description: 'The gym is never as quiet as before breakfast. Check in before seven, five times.',
    badge: 'flame',
    objectives: [{ title: 'Check in before 7', amount: 5 }],
  },
  {
    title: 'Summit seekers',
    description: 'Climb the height of Kebnekaise on the stair machine, and tell the others how it felt.',
    badge: 'mountain',
    objectives: [
      { title: 'Climb 2,100 metres', amount: 2100 },
      { title: 'Write about it', amount: 1 },
    ],
  },
  {
    title: 'Know your gym',
    description: 'Scan the codes at five machines, and see how each of them is used.',
    badge: 'star',
    objectives: [{ title: 'Scan a machine', amount: 5 }],
    forAll: true,
  },
  {
    title: 'A hundred this year',
    description: 'Everyone takes part: a hundred workouts between January and December.',
    badge: 'dumbbell',
    objectives: [workouts(100)],
    forAll: true,
  },
  {
    title: 'Back in the gym',
    description: 'You were back before anyone could miss you, and you stayed.',
    badge: 'flame',
    objectives: [workouts(8)],
  },
  {
    title: 'First class',
    description: 'You have tried a group class, and stayed to the end.',
    badge: 'heart',
    objectives: [{ title: 'Attend a class', amount: 1 }],
  },
  {
    title: 'Ten thousand metres',
    description: 'You have run the ten thousand metres, in as many goes as you liked.',
    badge: 'mountain',
    objectives: [{ title: 'Run 10 km', amount: 10 }],
  },
].map((path, index) => ({ ...path, id: pathId(index + 1) }) as Path);

const numberOf = ({ id }: Path) => paths.findIndex((path) => path.id === id) + 1;

/** What the demo member has done so far. Nothing that they have not joined in this run may complete by itself. */
export function seedPaths(db: Db, player: Player): void {
  const ago = (days: number) => new Date(now(db).getTime() - days * 86_400_000).toISOString();
  // Each progress list follows the order of the path's objectives: 23, 3, 0 on path 1 means 23 of
  // 40 workouts, three of three classes and no Sunday yet. Workouts do not move that last 0, so
  // they cannot complete the path.
  player.paths = {
    [pathId(1)]: { joined: 1, progress: [23, 3, 0] },
    [pathId(2)]: { joined: 1, progress: [1, 6] },
    [pathId(6)]: { joined: 0, progress: [2] },
    [pathId(7)]: { joined: 0, progress: [38] },
    [pathId(8)]: { joined: 1, progress: [8], completedAt: ago(96) },
    [pathId(9)]: { joined: 1, progress: [1], completedAt: ago(61) },
    [pathId(10)]: { joined: 1, progress: [10], completedAt: ago(20) },
  };
}

const customFields = { opt_in: true };

/**
 * Shows a path as two missions, Join and then the content, or as the content alone when everyone
 * takes part. The ids come from the path's number and so stay the same between calls: path 3 has
 * missions 31 and 32, join objective 300 and workout objective 301. More than 99 objectives would
 * run into the next path's range.
 */
function present(path: Path, state: PathState | undefined, userId: string) {
  const number = numberOf(path);
  // Undefined progress becomes a null userState, while 0 becomes a state with progress 0, so not
  // joined and not begun stay apart. byWorkouts is spread in with the rest, but the schema has no
  // field for it.
  const page = (objectives: (Objective & { progress?: number; customFields?: object })[], first: number) => ({
    items: objectives.map(({ title, amount, progress, ...more }, index) => ({
      ...more,
      id: objectiveId(number * 100 + first + index),
      title,
      amount,
      userState: progress === undefined ? null : { progress },
    })),
  });
  const userState = state && { userId, completedAt: state.completedAt };
  const content = {
    id: missionId(number * 10 + 2),
    missionNumber: path.forAll ? 1 : 2,
    title: path.title,
    description: path.description,
    icon: badge(path.badge),
    rewards: [{ amount: 100 }],
    objectives: page(
      path.objectives.map((objective, index) => ({ ...objective, progress: state?.progress[index] })),
      1,
    ),
    userState,
  };
  // Takes over the icon, description, rewards and userState of the content. Its progress is the
  // join count, so it reads 2 after a repeated join.
  const joining = {
    ...content,
    id: missionId(number * 10 + 1),
    missionNumber: 1,
    title: 'Join',
    objectives: page([{ title: 'Join the challenge', amount: 1, progress: state?.joined, customFields }], 0),
  };
  return {
    id: path.id,
    title: path.title,
    description: path.description,
    icon: photoOf(path.title),
    userState,
    missions: { items: path.forAll ? [content] : [joining, content] },
    currentMission: state || path.forAll ? content : joining,
  };
}

const shown = (path: Path, context: GraphqlContext) =>
  present(path, playerOf(context).paths[path.id], context.me.user.zezo.zezo_id ?? playerId(context.me.user.id));

export const findPath = (id: string): Path =>
  found(
    paths.find((path) => path.id === id),
    'mission path',
  );

/**
 * Looks the path up first, so an unknown id adds no entry. A second join keeps the progress and
 * only raises the count: after one workout, path 3 goes from joined 1 to joined 2 with its
 * progress still 1.
 */
export function joinPath(player: Player, id: string): void {
  const path = findPath(id);
  player.paths[id] ??= { joined: 0, progress: path.objectives.map(() => 0) };
  player.paths[id].joined += 1;
}

/**
 * Removes progress, join count and completion date together, so joining again starts from zero.
 */
export function leavePath(player: Player, id: string): void {
  delete player.paths[findPath(id).id];
}

/** Moves every path that a workout counts for, and gives the platform's messages about it. */
export function advancePaths(context: GraphqlContext): ZezoLiveEvent[] {
  const player = playerOf(context);
  return paths.flatMap((path): ZezoLiveEvent[] => {
    const { title, description, forAll, objectives } = path;
    const state = player.paths[path.id];
    // Reads the state on each call, so it gives the old value before the loop below and the new
    // one in the events.
    const progressOf = (index: number) => state?.progress[index] ?? 0;
    // Keeps the objective's own index, because positions in the filtered list need not match
    // state.progress. Full objectives drop out, so a counter does not pass its amount here.
    const moved = objectives.flatMap((objective, index) =>
      objective.byWorkouts && progressOf(index) < objective.amount ? [{ ...objective, index }] : [],
    );
    // Straight after seeding, only paths 1 and 7 get past this, so the first workout returns two
    // events, with 24 of 40 and 39 of 100.
    if (!state || state.completedAt || moved.length === 0) return [];

    for (const { index } of moved) state.progress[index] = progressOf(index) + 1;
    // Has to follow the loop, and looks at all the objectives, not just those that moved. Once
    // joined, path 3 goes from 0 to 1 to 2 and completes on the second workout; the completion
    // then stands ahead of the progress in the updates.
    const isCompleted = objectives.every(({ amount }, index) => progressOf(index) >= amount);
    if (isCompleted) state.completedAt = now(context.db).toISOString();

    return [
      {
        type: 'mission_update',
        updates: [
          ...(isCompleted ? [{ type: 'mission_completed', mission: { missionNumber: forAll ? 1 : 2 } } as const] : []),
          ...moved.map(({ title, amount, index }) => ({
            type: 'mission_objective_progressed' as const,
            objective: { title, amount, userState: { progress: progressOf(index) } },
          })),
        ],
        state: { currentMission: { icon: badge(path.badge), title, description } },
      },
    ];
  });
}

/**
 * Declares the scalars UUID and DateTime that the leaderboard types also use, and extends Query
 * and Mutation, so it has to be joined with the other parts into one schema.
 */
export const missionGraphql: GraphqlPart = {
  typeDefs: `
  scalar UUID
  scalar DateTime
  scalar JSON
  type MissionReward { type: String amount: Int! }
  type ObjectiveState { progress: Float! }
  type MissionObjective {
    id: UUID! title: String! description: String amount: Float! customFields: JSON userState: ObjectiveState
  }
  type ObjectivePage { items: [MissionObjective!]! }
  type PathState { userId: UUID! completedAt: DateTime }
  type Mission {
    id: UUID! title: String! description: String icon: String missionNumber: Int! customFields: JSON
    objectives(take: Int!): ObjectivePage! rewards: [MissionReward!]! userState: PathState
  }
  type MissionPage { items: [Mission!]! }
  type MissionPath {
    id: UUID! title: String! description: String icon: String progressableFrom: DateTime progressableTo: DateTime
    userState: PathState missions(take: Int!): MissionPage! currentMission: Mission
  }
  type MissionPathPage { total: Int! items: [MissionPath!]! }
  extend type Query {
    missionPaths(take: Int!, skip: Int!): MissionPathPage!
    missionPath(id: UUID!): MissionPath
    mission(id: UUID!): Mission
  }
  extend type Mutation { missionPathUserStateReset(userId: UUID!, pathId: UUID!): Boolean }
`,
  resolvers: {
    Query: {
      missionPaths: (_: unknown, { take, skip }: { take: number; skip: number }, context: GraphqlContext) => ({
        total: paths.length,
        items: paths.slice(skip, skip + take).map((path) => shown(path, context)),
      }),
      missionPath: (_: unknown, { id }: { id: string }, context: GraphqlContext) => shown(findPath(id), context),
      // Searches the missions as they are shown, so a path for all has no Join mission to find. No
      // match gives undefined, which GraphQL returns as null, whereas missionPath goes through
      // findPath.
      mission: (_: unknown, { id }: { id: string }, context: GraphqlContext) =>
        paths.flatMap((path) => shown(path, context).missions.items).find((mission) => mission.id === id),
    },
    Mutation: {
      // Clears the path for the member in the context, and answers true even when it had not been
      // joined.
      missionPathUserStateReset(_: unknown, { pathId: id }: { pathId: string }, context: GraphqlContext) {
        leavePath(playerOf(context), id);
        return true;
      },
    },
  },
};
