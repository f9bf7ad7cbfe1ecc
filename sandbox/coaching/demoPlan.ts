/*
 * Seeds the demo member's diary with the plan of the coached programs: tasks and workouts for the
 * main one, and a single task for each of three others. Days are counted from today, so the plan
 * moves along with the date on which it is seeded. Every entry carries the coach's details, which
 * tie it to its program.
 */
import { type Db, day } from '../core/db';
import { demoCoachInfo } from '../diary/demoWeek';
import { addEntry } from '../diary/entries';
import { photoOf } from '../media/addresses';
import { DEMO_ID } from '../user/members';
import { demoTemplateIds } from '../workouts/demoIds';
import { findTemplate } from '../workouts/templates';
import { demoProgramIds } from './demoIds';

/** What the eight weeks hold besides the days around today, which the diary's own demo data fills. */
const tasks: [daysAhead: number, title: string, instruction: string][] = [
  [-10, 'Set a goal for the eight weeks', 'One lift, one number. Write it where you see it.'],
  [-8, 'Film your squat', 'From the side, at hip height. Send it to me in the chat.'],
  [13, 'Sleep eight hours, three nights running', 'Put the phone in another room.'],
  [22, 'Film your squat again', 'Same weight as in week one. See the difference?'],
  [29, 'Cook once, eat three times', 'A pot of chili counts.'],
  [38, 'Plan the test week', 'Choose the day on which you want to go for your number.'],
];

/**
 * Sorted by day, all of them ahead, and stored as planned.
 */
const workouts: [daysAhead: number, title: string][] = [
  [11, 'Lower body strength'],
  [16, 'Upper body strength'],
  [20, 'Lower body strength'],
  [25, 'Upper body strength'],
  [32, 'Heavy singles'],
  [36, 'Upper body strength'],
  [41, 'Light technique'],
  [44, 'The big day'],
];

export function seedPlan(db: Db): void {
  for (const [daysAhead, title, coach_instruction] of tasks) {
    // The oldest task is the one already done. Even days get a picture from the gym and odd ones
    // from outdoors: -8 leaves no remainder, 13 leaves 1.
    addEntry(db, DEMO_ID, 'task', {
      date: day(db, daysAhead),
      title,
      coach_instruction,
      coachinfo: demoCoachInfo,
      header_url: photoOf(title, daysAhead % 2 ? 'outdoors' : 'gym'),
      status: daysAhead === -10 ? 'performed' : 'planned',
      images: [],
    });
  }
  // Looked up once and cloned for each workout, so that the entries share no nested data.
  const template = findTemplate(db, demoTemplateIds.coached);
  for (const [daysAhead, title] of workouts) {
    // The template is spread first, so that the fields below replace what it brings.
    addEntry(db, DEMO_ID, 'workout', {
      ...structuredClone(template),
      date: day(db, daysAhead),
      title,
      header_url: photoOf(title),
      coachinfo: demoCoachInfo,
      status: 'planned',
    });
  }
  // One task for each further program, a few days ahead.
  for (const [id, daysAhead, product, title] of [
    [demoProgramIds.ongoing, 2, 'Strong back, always', 'Five minutes for your back'],
    [demoProgramIds.meetUp, 8, 'Couch to 5 km', 'Walk and jog, eight times two minutes'],
    [demoProgramIds.challenge, 3, 'Across Europe on foot', 'Walk to a place you have never been'],
  ] as const) {
    // The shared coach details are kept, but product and ids are replaced; otherwise these tasks
    // would count towards the program in demoCoachInfo. The same id serves as product and as
    // program.
    addEntry(db, DEMO_ID, 'task', {
      date: day(db, daysAhead),
      title,
      coachinfo: { ...demoCoachInfo, product, product_id: id, unique_id: id },
      header_url: photoOf(title),
      status: 'planned',
      images: [],
    });
  }
}
