/*
 * Fills the inbox with a year of repeated small talk, a few recent messages and the notifications.
 * The lines are written oldest first, numbered in that order and then reversed, which gives the
 * newest-first order that the inbox handlers expect. Nothing is sorted, so a line added out of
 * order stays out of order. Members must exist before this runs, because seeding the notifications
 * looks up their senders.
 */
import { DEMO_COACH_ID } from '../coaching/demoIds';
import { type Db, day, nextId } from '../core/db';
import { photoOf } from '../media/addresses';
import { DEMO_ID } from '../user/members';
import { seedNotifications } from './demoNotifications';
import type { StoredMessage } from './store';

const MAJA = 3;
const COACH = DEMO_COACH_ID;

type Line = [time: string, from: number, to: number, text: string, picture?: string];

/** Oldest first, by how many days ago. */
const recent: [daysAgo: number, ...Line][] = [
  [9, '08:12', COACH, DEMO_ID, 'Welcome aboard, Alex! Your first two weeks are in the calendar.'],
  [9, '12:40', DEMO_ID, COACH, 'Thanks! How heavy should the squats feel?'],
  [9, '13:05', COACH, DEMO_ID, 'Stop with two good reps left in the tank.'],
  [4, '18:20', DEMO_ID, MAJA, 'Up for a run on Sunday?'],
  [4, '18:31', MAJA, DEMO_ID, 'Yes! Ten o’clock by the lake?'],
  [4, '18:33', DEMO_ID, MAJA, 'See you there.'],
  [1, '16:45', COACH, DEMO_ID, 'Strong week. Shall we add 2.5 kg next time?'],
];

/** What Maja and the demo member wrote to each other over the year, again and again. */
const smallTalk: Line[][] = [
  [
    ['07:50', MAJA, DEMO_ID, 'Good morning! Intervals tonight?'],
    ['08:04', DEMO_ID, MAJA, 'I am in. Same place?'],
    ['08:05', MAJA, DEMO_ID, 'By the bridge, at six.'],
  ],
  [
    ['19:12', DEMO_ID, MAJA, 'Look at that sky.', photoOf('evening-sky', 'outdoors')],
    ['19:30', MAJA, DEMO_ID, 'Wow. I should have come along!'],
  ],
  [
    ['12:15', MAJA, DEMO_ID, 'This is the race I talked about: https://example.com/half-marathon'],
    ['12:40', DEMO_ID, MAJA, 'Signed up. What have I done?'],
    ['12:41', MAJA, DEMO_ID, 'The right thing. I will pace you.'],
  ],
  [
    ['21:02', DEMO_ID, MAJA, 'My knee feels odd after today.'],
    ['21:10', MAJA, DEMO_ID, 'Call the clinic before the weekend: 08-123 45 67. They are quick.'],
    ['21:11', DEMO_ID, MAJA, 'Thank you, I will.'],
  ],
  [['17:25', MAJA, DEMO_ID, 'New shoes!', photoOf('shoes')]],
];

/**
 * Counts down from 360 days ago to 17 in steps of a week, so the talk ends before the recent
 * messages begin at 9. The five exchanges take turns and hold 12 lines together, which makes 120
 * messages over the 50 weeks.
 */
const aYearOfTalk = Array.from({ length: 50 }, (_, week) => 360 - week * 7).flatMap((daysAgo, week) =>
  (smallTalk[week % smallTalk.length] ?? []).map((line): [number, ...Line] => [daysAgo, ...line]),
);

export function seedInbox(db: Db): void {
  db.coachings = [{ memberId: DEMO_ID, coachId: COACH }];
  db.messages = [...aYearOfTalk, ...recent]
    .map(([daysAgo, time, from, to, text, picture]): StoredMessage => {
      const timestamp = `${day(db, -daysAgo)} ${time}:00`;
      // Ids are given before the reversal, so older messages get theirs first. Just the line from
      // yesterday is unread, which leaves the demo member with one unread message, from the coach.
      return { id: nextId(db), from, to, timestamp, text, picture, unread: daysAgo === 1 };
    })
    .reverse();
  seedNotifications(db);
}
