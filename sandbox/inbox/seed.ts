import { type Db, day, nextId } from '../core/db';
import { DEMO_ID } from '../members/members';
import { notify, senderOf } from './store';

const MAJA = 3;
const COACH = 4;

/** Oldest first: days ago, the time, who writes to whom, and what. */
const chats = [
  [9, '08:12', COACH, DEMO_ID, 'Welcome aboard, Alex! Your first two weeks are in the calendar.'],
  [9, '12:40', DEMO_ID, COACH, 'Thanks! How heavy should the squats feel?'],
  [9, '13:05', COACH, DEMO_ID, 'Stop with two good reps left in the tank.'],
  [4, '18:20', DEMO_ID, MAJA, 'Up for a run on Sunday?'],
  [4, '18:31', MAJA, DEMO_ID, 'Yes! Ten o’clock by the lake?'],
  [4, '18:33', DEMO_ID, MAJA, 'See you there.'],
  [1, '16:45', COACH, DEMO_ID, 'Strong week. Shall we add 2.5 kg next time?'],
] as const;

export function seedInbox(db: Db): void {
  db.coachings = [{ memberId: DEMO_ID, coachId: COACH }];
  db.messages = chats
    .map(([daysAgo, time, from, to, text]) => {
      const timestamp = `${day(db, -daysAgo)} ${time}:00`;
      return { id: nextId(db), from, to, timestamp, text, unread: daysAgo === 1 };
    })
    .reverse();

  db.notifications = [];
  for (let id = 14; id >= MAJA; id -= 1) {
    notify(db, DEMO_ID, id, {
      type: 'follow',
      string: 'started following you',
      target: { id, type: 'user', string: '', header_url: senderOf(db, id).image },
      new: id <= COACH,
      timestamp: `${day(db, (2 - id) * 2)} 17:30:00`,
    });
  }
}
