/*
 * Fills the feed with demo items of every kind the app shows: diary entries, group posts,
 * challenge events, friendships and group news. Everything ends up in db.stream, with times
 * counted back from the sandbox's clock so that the feed looks recent. Comments and boosts are
 * attached through targetOf, which needs the item to exist first. The members and groups must be
 * seeded before seedFeed runs.
 */
import { type Db, day, nextId, now, seededRandom } from '../core/db';
import { addComment, reactionsOf, setBoost } from '../diary/reactions';
import { badge } from '../gamification/pictures';
import { announce, findGroup } from '../groups/groups';
import { photo } from '../media/addresses';
import type { Scene } from '../media/scenes/scenes';
import { DEMO_ID } from '../user/members';
import { demoSocialIds as ids } from './demoIds';
import { announceFriendship } from './friendRoutes';
import { addItem, momentOn, publishEntries, type StoredItem, targetOf } from './stream';

/**
 * Takes fractions as well: 1.4 hours is 84 minutes ago.
 */
const hoursAgo = (db: Db, hours: number) => new Date(now(db).getTime() - hours * 3_600_000).toISOString();
const pictures = (motif: Scene, ...seeds: string[]) => seeds.map((seed) => ({ large_url: photo(motif, seed) }));

/** Title, description and badge of the challenges that the feed tells of. */
export const feedChallenges = {
  goal: ['100 km this month', 'Run, walk or hike: every kilometre counts.', badge('mountain')],
  textgoal: ['My first pull-up', 'Three sessions a week until the chin is over the bar.', badge('dumbbell')],
  challenge: [
    'Twelve workouts in four weeks',
    'Build a habit together. Anything over twenty minutes counts.',
    badge('flame'),
  ],
  outdoors: [
    'Fresh air every week',
    'Leave the treadmill. Minutes under the open sky are the only ones that count here.',
    badge('mountain'),
  ],
} as const;

/**
 * The last field is a key of feedChallenges, so creating and joining the same challenge show the
 * same title, badge and id.
 */
const challengeEvents: [type: string, userId: number, hours: number, keyof typeof feedChallenges][] = [
  ['goal_achieved', 7, 5, 'goal'],
  ['join_challenge', 4, 30, 'challenge'],
  ['textgoal_achieved', 5, 75, 'textgoal'],
  ['join_challenge', 10, 85, 'outdoors'],
  ['create_challenge', 3, 100, 'challenge'],
  ['join_goal', 8, 150, 'goal'],
  ['join_textgoal', 9, 200, 'textgoal'],
  ['create_goal', 7, 320, 'goal'],
  ['create_textgoal', 5, 400, 'textgoal'],
];

const chatter = [
  'Anyone up for intervals on Thursday?',
  'The path along the river is open again.',
  'New shoes, no excuses.',
  'Thanks for the company this morning!',
  'Bring a headlamp tomorrow, it is dark until eight.',
  'Who has signed up for the spring half marathon?',
];

const cheers = [
  'Strong work!',
  'You make it look easy.',
  'Count me in next time.',
  'Well done, keep it up!',
  'Inspiring!',
];

function seedPosts(db: Db): void {
  // The type and time come before the spread, so an item can replace them, as the image_notation
  // below does with its type. The inner object gets an id of its own, apart from the id of the
  // stream item.
  const post = (item: Partial<StoredItem> & { userId: number }, hours: number, object: object) =>
    addItem(db, {
      type: 'group_post',
      created_at: hoursAgo(db, hours),
      ...item,
      object: { id: nextId(db), ...object },
    });

  const sunrise = post({ id: ids.post, userId: 3, groupId: ids.runners }, 1.4, {
    title: 'Sunrise run on Saturday',
    content: 'Ten easy kilometres, then breakfast. We meet at the bridge at 7. The route: https://example.com/route',
    images: [...pictures('quay-run', 'bridge'), ...pictures('lake', 'shore'), ...pictures('hills', 'hill')],
  });
  for (const id of [4, 5, 7, 8, 9]) setBoost(db, targetOf(sunrise), id, true);
  const replies = [
    [4, 'I will be there!'],
    [DEMO_ID, 'Me too. I can bring the coffee.'],
    [7, 'Save me a bun, I may be five minutes late.'],
  ] as const;
  for (const [index, [id, text]] of replies.entries()) {
    // The three replies land 1.2, 0.95 and 0.7 hours ago, in the order listed and all after the
    // post itself at 1.4.
    addComment(db, targetOf(sunrise), id, text, new Date(hoursAgo(db, 1.2 - index / 4)));
  }

  post({ id: ids.ownPost, userId: DEMO_ID, groupId: ids.runners }, 21, {
    content: 'Welcome to all who joined this week!',
  });
  post({ userId: 6, groupId: ids.club }, 52, {
    content: 'The new squat racks have arrived.',
    images: pictures('racks', 'new'),
  });
  post({ type: 'image_notation', userId: 9 }, 28, {
    title: 'Home gym, finally',
    description: 'Six months of weekends, and worth every one.',
    images: pictures('garage-clean', 'home'),
  });
  // The six texts run twice over five authors, so a repeated text comes from someone else: the
  // first is posted by 3 and, six places later, by 4. The twelve posts lie 60 to 731 hours back,
  // which gives the runners' group more than one page of ten.
  for (const [index, content] of [...chatter, ...chatter].entries()) {
    post({ userId: [3, 4, 5, 7, 8][index % 5] ?? 3, groupId: ids.runners }, 60 + index * 61, { content });
  }
}

function seedEvents(db: Db): void {
  for (const [type, userId, hours, kind] of challengeEvents) {
    const [title, description, picture] = feedChallenges[kind];
    // The id follows the position of the key, from 631 for goal to 634 for outdoors. A new key
    // placed before the others would shift their ids.
    const object = { id: 631 + Object.keys(feedChallenges).indexOf(kind), title, description, badge: picture };
    addItem(db, { type, userId, object, created_at: hoursAgo(db, hours) });
  }
  // Both pairs are accepted ties in seedTies, and must stay so for the feed to agree with the
  // friend lists.
  announceFriendship(db, 3, 6, hoursAgo(db, 12));
  announceFriendship(db, 8, 11, hoursAgo(db, 130));
  announce(db, 'join_group', findGroup(db, 615), 3, hoursAgo(db, 45));
  announce(db, 'join_group', findGroup(db, ids.runners), 9, hoursAgo(db, 80));
  announce(db, 'create_group', findGroup(db, 615), 7, hoursAgo(db, 90));
  // Forty days back at 08:07, as seed 1 adds 97 minutes to 06:30. That is earlier than the group's
  // oldest post and the join above.
  announce(db, 'create_group', findGroup(db, ids.runners), DEMO_ID, momentOn(db, day(db, -40), 1));
}

/** Friends cheer for some of each other's workouts. What the diary's demo data has settled is left as it is. */
function seedCheers(db: Db): void {
  const random = seededRandom('cheers');
  for (const item of db.stream.filter(({ type, userId }) => type === 'workout' && userId !== DEMO_ID)) {
    if (reactionsOf(db, targetOf(item), DEMO_ID).pepp_count > 0) continue;
    // Seven or eight friends are asked with a chance of one in four each, so a workout gets about
    // two boosts. The author is left out before a number is drawn.
    const fans = [3, 4, 5, 6, 7, 8, 9, 10].filter((id) => id !== item.userId && random() < 0.25);
    for (const id of fans) setBoost(db, targetOf(item), id, true);
    // Twelve outcomes for five texts: 5 to 11 give undefined, so about seven in twelve workouts
    // get no comment. The comment also needs a fan, and comes from the one with the lowest id.
    const cheer = cheers[Math.floor(random() * 12)];
    if (cheer && fans[0]) addComment(db, targetOf(item), fans[0], cheer, new Date(item.created_at));
  }
}

/**
 * The stream is emptied first because publishEntries skips entries that already have an item. With
 * seeding set, even today's entries get a time from momentOn instead of going on top. seedCheers
 * comes last, as it looks for the published workouts in the stream.
 */
export function seedFeed(db: Db): void {
  db.stream = [];
  publishEntries(db, { seeding: true });
  seedPosts(db);
  seedEvents(db);
  seedCheers(db);
}
