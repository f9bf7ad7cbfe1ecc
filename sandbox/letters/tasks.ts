/*
 * Holds the weekly tasks of the two demo programs and turns such a plan into diary entries. A plan
 * is a list of weeks, and a task's place in it is all that decides its date, so moving a task or a
 * week moves it in the calendar as well. addTasks walks the plan week by week, spreads each week's
 * tasks over five days and adds one entry for each. Both the start day and the last finished day
 * are offsets from today, so they can be compared directly.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { type Db, day } from '../core/db';
import { addEntry } from '../diary/entries';
import { photoOf } from '../media/addresses';

/** A week's tasks. An empty week is a week off. */
type Week = readonly (readonly [title: string, instruction: string])[];

/** Five weeks with a task for each working day. */
export const writingTasks: readonly Week[] = [
  [
    ['Begin your letter', 'Write the first part. The first sentence may be a bad one.'],
    ['Sit still for ten minutes', 'No phone, no music. Notice three sounds, and let them pass.'],
    ['Write down what takes your energy', 'A list is enough. Nobody else will read it.'],
    ['Go to bed half an hour early', 'Put the phone in another room before you brush your teeth.'],
    ['Take a walk without a destination', 'Turn left where you usually turn right.'],
  ],
  [
    ['Breathe in for four, out for six', 'Five minutes, sitting. Your shoulders will find their way down.'],
    ['Say no to one thing', 'Kindly, and without an explanation.'],
    ['Eat a meal in silence', 'Taste the first three bites as if they were new to you.'],
    ['Call someone you miss', 'Ask how they are, and then only listen.'],
    ['Read what you have written', 'Then write the second part of your letter.'],
  ],
  [
    ['Leave your phone at home', 'One errand is enough. Look at the houses instead.'],
    ['Write down three good things', 'Small ones count: a seat on the bus, warm socks.'],
    ['Stretch before breakfast', 'Arms up, side to side, and three slow breaths.'],
    ['Do one thing at a time', 'For an hour. Close every window that you do not need.'],
    ['Write about what you are proud of', 'It belongs in the third part of your letter.'],
  ],
  [
    ['Watch the sun go down', 'Or the street lamps come on. Stay until it is over.'],
    ['Tidy one drawer', 'Only one. Keep what you would buy again.'],
    ['Ask for help', 'With something small. People like to be asked.'],
    ['Dance to a whole song', 'In the kitchen, where everyone dances best.'],
    ['Finish your letter', 'What do you want to remember when the days get short?'],
  ],
  [
    ['Choose two habits to keep', 'Those that were easy, not those that sounded good.'],
    ['Plan an afternoon without a plan', 'Write it in your calendar, so that nobody else does.'],
    ['Thank someone', 'On paper, if you can.'],
    ['Sit still for ten minutes, again', 'What is different from the first time?'],
    ['Read your letter aloud', 'Then decide whether to share it. Both are fine.'],
  ],
];

/** Seven weeks of three tasks, with a week off. */
export const courseTasks: readonly Week[] = [
  [
    ['Twenty minutes outside', 'Any weather. Leave before you have time to think about it.'],
    ['Write your name on the list', 'Tell the group why you are here. One sentence will do.'],
    ['Go for a walk after dinner', 'Bring someone, or a good story in your ears.'],
  ],
  [
    ['Thirty minutes outside', 'Find a hill, or a long flight of stairs.'],
    ['Light a candle at breakfast', 'Sit down until you have finished your cup.'],
    ['Walk to the water', 'A lake, the sea, a fountain: what is the nearest?'],
  ],
  [],
  [
    ['Meet the morning', 'Be outside when it gets light, at least once this week.'],
    ['Cook something slow', 'It should take an hour, and do most of it by itself.'],
    ['Write to the group', 'What was better than you thought?'],
  ],
  [
    ['Forty minutes outside', 'Halfway, stop for as long as you like.'],
    ['Turn the lamps off', 'An evening by candlelight, and early to bed.'],
    ['Take a picture of something green', 'Show it to the group.'],
  ],
  [
    ['Bring a friend', 'Everything is shorter with company.'],
    ['Warm your feet', 'Hot water, ten minutes, and nothing to read.'],
    ['Find a new path', 'Even if it is only on the way to work.'],
  ],
  [
    ['An hour outside', 'You could not have done this in the first week. Enjoy it.'],
    ['Look back', 'Read what you wrote to the group at the start.'],
    ['Choose your next winter walk', 'Put a day on it.'],
  ],
];

/**
 * The few fields that a diary task repeats from its program, so a caller can pass the whole
 * record.
 */
type Program = Pick<ActiveProgramRecord, 'id' | 'product' | 'type' | 'coach'>;

/** Puts the tasks into the member's diary. Days are counted from today. */
export function addTasks(
  db: Db,
  userId: number,
  { id, product, type, coach }: Program,
  productId: number | undefined,
  weeks: readonly Week[],
  firstDay: number,
  lastDone = Number.NEGATIVE_INFINITY,
): void {
  // A program without a coach gives an empty name and no image, so its tasks can still be added.
  const { name = '', image } = coach?.user ?? {};
  // unique_id carries the program's id, which ties a task to this program. product_id is the
  // store's id and may be undefined, as it is for the seeded programs. A null image becomes
  // undefined here.
  const coachinfo = { name, image: image ?? undefined, product, product_id: productId, unique_id: id, type };
  // The index counts empty weeks too. A week off adds no entries but still takes up its seven
  // days, so the weeks after it keep their dates; removing the empty list would pull them all
  // forward.
  for (const [week, tasks] of weeks.entries()) {
    for (const [place, [title, coach_instruction]] of tasks.entries()) {
      // Spreads the tasks over the first five days of the week. Three tasks land on days 0, 1 and
      // 3, since 5/3 and 10/3 are rounded down; five tasks land on 0 to 4. These are working days
      // just when firstDay is a Monday. With more than five tasks, some would share a day.
      const daysAhead = firstDay + week * 7 + Math.floor((place * 5) / tasks.length);
      // The status is fixed here by comparing offsets. With lastDone at -2, a task at -2 is
      // performed and one at -1 is planned. Without lastDone the limit is minus infinity, so
      // everything is planned, even tasks dated in the past.
      addEntry(db, userId, 'task', {
        ...{ title, coach_instruction, coachinfo, images: [], date: day(db, daysAhead) },
        header_url: photoOf(title, 'outdoors'),
        status: daysAhead <= lastDone ? 'performed' : 'planned',
      });
    }
  }
}
