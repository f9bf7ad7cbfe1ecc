import type { NotificationRecord } from '@/api/inbox/records';
import { DEMO_COACH_ID } from '../coaching/demoIds';
import { type Db, now, timestamp } from '../core/db';
import { demoEntryIds } from '../diary/demoIds';
import { photoOf } from '../media/addresses';
import { demoSocialIds } from '../social/demoIds';
import { DEMO_ID } from '../user/members';
import { DEMO_PROGRAM_ID, demoTemplateIds } from '../workouts/demoIds';
import { notify } from './store';

const COACH = DEMO_COACH_ID;
const PROGRAM = 'Strong in eight weeks';

/** How many hours ago, who, the notification's type, what they did, and the target's type, id and text. */
const news: [
  hours: number,
  senderId: number,
  type: string,
  string: string,
  target: string,
  id: number,
  name?: string,
][] = [
  [0.4, 3, 'copy_request', 'has sent you a workout', 'copy_request', demoSocialIds.copyRequest],
  [2, COACH, 'coach_instruction', '', 'coachinstruction', DEMO_PROGRAM_ID, PROGRAM],
  [5, 5, 'diary_comment', 'has commented on your', 'workout', demoEntryIds.run, 'Running'],
  [9, 7, 'stream_pepp', 'has boosted your post', 'stream_pepp', demoSocialIds.ownPost],
  [20, 4, 'stream_comment', 'has commented on a post in', 'stream_comment', demoSocialIds.post, 'Morning runners'],
  [26, 6, 'socialgroup_message', 'has written in', 'socialgroup_message', demoSocialIds.club, 'The club'],
  [
    31,
    10,
    'socialgroup_invite',
    'has invited you to the group',
    'socialgroup_invite',
    demoSocialIds.padel,
    'Padel after work',
  ],
  [44, 3, 'privatemessage', 'has sent you a message', 'privatemessage', 3],
  [50, 11, 'follow', 'wants to follow you', 'user', 11],
  [70, 9, 'diary_pepp', 'has boosted your', 'workout', demoEntryIds.strength, 'Strength workout'],
  [75, 8, 'image_comment', 'likes your', 'imagenotation', demoEntryIds.image, 'picture'],
  [96, 7, 'challenge_invite', 'has invited you to the challenge', 'challenge', 631, '100 km this month'],
  [120, COACH, 'coach_product', 'has accepted you in', 'coachproduct', DEMO_PROGRAM_ID, PROGRAM],
  [150, 5, 'stream_mention', 'has mentioned you in', 'streamitem', demoSocialIds.post, 'Sunrise run on Saturday'],
  [190, COACH, 'workout_template', 'has a new workout for you:', 'workout_template', demoTemplateIds.coached],
  [260, COACH, 'lifestyletest', 'asks you to take the', 'lifestyletest', 1, 'lifestyle test'],
  [300, 6, 'fendra_class', 'has moved you up from the waiting list of', 'fendra_class', 1, 'Indoor cycling'],
];

const hoursAgo = (db: Db, hours: number) => timestamp(new Date(now(db).getTime() - hours * 3_600_000));

export function seedNotifications(db: Db): void {
  db.notifications = [];
  // Oldest first: new followers, week by week.
  for (let id = 14; id >= 3; id -= 1) {
    const target = { id, type: 'user', string: '' };
    const timestamp = hoursAgo(db, 340 + id * 90);
    notify(db, DEMO_ID, id, { type: 'follow', string: 'has started to follow you', target, new: false, timestamp });
  }
  for (const [hours, senderId, type, string, kind, id, name = ''] of news.toReversed()) {
    const header_url = type === 'coach_instruction' ? photoOf('instruction') : null;
    const target: NotificationRecord['target'] = { id, type: kind, string: name, header_url };
    notify(db, DEMO_ID, senderId, { type, string, target, new: hours < 4, timestamp: hoursAgo(db, hours) });
  }
}
