/*
 * Seeds the demo member's friendships and the groups with their members. The ties come in three
 * states, accepted, received and sent, so that each can be seen in the app. The groups are written
 * as compact rows, which seedGroups expands into full records. Both functions replace what the
 * database held before.
 */
import { type Db, nextId } from '../core/db';
import type { Group } from '../groups/groups';
import { photoOf } from '../media/addresses';
import { crowdIds } from '../user/crowd';
import { DEMO_ID, findMember } from '../user/members';
import { demoSocialIds as ids } from './demoIds';

/** The demo member is friends with 3 to 10, is asked by 11, and has asked 14, who keeps to himself. */
export function seedTies(db: Db): void {
  // Each id gives two ties, one with the demo member and one with the member three places on: 3 is
  // tied to the demo member and to 6, and 10 to the demo member and to 13. No pair may occur
  // twice, since tieBetween returns the first match.
  const friends = [3, 4, 5, 6, 7, 8, 9, 10].flatMap((id) => [
    { from: DEMO_ID, to: id, accepted: true },
    { from: id, to: id + 3, accepted: true },
  ]);
  db.ties = [...friends, { from: 11, to: DEMO_ID, accepted: false }, { from: DEMO_ID, to: 14, accepted: false }];
  // With show_training at "friends" the member is not public, so asking him again leaves the
  // request pending instead of accepting it at once.
  const loner = findMember(db, 14);
  if (loner) loner.user.preferences.show_training = 'friends';
}

/** The first of the members administers each. */
const groups: [id: number, name: string, description: string, access: Group['access'], members: number[]][] = [
  [ids.runners, 'Morning runners', 'Easy miles before work. All paces are welcome.', 'open', [1, 3, 4, 5, 7, 8, 9, 12]],
  [ids.lifters, 'Barbell club', 'Technique, programmes and personal bests.', 'restricted', [5, 1, 9]],
  [ids.club, 'The club', 'News and talk for everyone who trains with us.', 'open', [6, 1, 3, 4, 5, 7, 8, 9, 10, 11]],
  [ids.padel, 'Padel after work', 'We need a fourth more often than you think.', 'restricted', [6, 10, 14]],
  [615, 'Sunday riders', 'Long rides with a proper coffee stop.', 'open', [7, 3, 11]],
  [616, 'Yoga and mobility', 'Ten minutes a day keep the physio away.', 'open', [4, 8, 12, 13]],
  [617, 'Open water', 'Cold dips and lake swims, all year round.', 'open', [11, 7]],
  [618, 'Coaches', 'Planning for the instructors.', 'closed', [10, 13]],
  [ids.habit, 'Twelve workouts', 'Everyone who has taken up the challenge.', 'closed', [3, 4, 7]],
  [ids.spring, 'Step into spring', 'News and talk along the way.', 'closed', [6, 4, 9, 11]],
  [ids.city, 'City challenge', 'The whole town on the move: news and results.', 'open', [6, 1, 3, ...crowdIds]],
];

/**
 * Copies the member lists, so that joining or leaving a group changes the database and not the
 * rows above. The first id of each row also becomes the only administrator. Only the runners get
 * applications, from 11 and 13, who are not among their members.
 */
export function seedGroups(db: Db): void {
  db.groups = groups.map(([id, name, description, access, members]) => ({
    id,
    name,
    description,
    access,
    image: photoOf(name, access === 'open' ? 'outdoors' : 'gym'),
    members: [...members],
    admins: members.slice(0, 1),
    invited: [],
    muted: [],
    applications: id === ids.runners ? [11, 13].map((userId) => ({ id: nextId(db), userId })) : [],
  }));
}
