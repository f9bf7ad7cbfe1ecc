/*
 * Gives the demo member two running programs and fills the store with programs that come with a
 * letter. Dates are counted in days from today and anchored to this week's Monday, so the demo
 * looks equally far along whenever it starts. The weeks from the task lists set both the length of
 * a program and its diary entries. The store's coaches must be seeded first, since both seeds look
 * one up by first name.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { type Db, day, now } from '../core/db';
import { found } from '../core/refusal';
import { photoOf } from '../media/addresses';
import { demoSocialIds } from '../social/demoIds';
import { DEMO_ID } from '../user/members';
import { FREE_PROGRAM_ID, lettersProgramIds as ids } from './programIds';
import { addTasks, courseTasks, writingTasks } from './tasks';

function coachOf(db: Db, firstname: string) {
  // shopId is taken off because what remains goes into the records as their coach.
  const { shopId, ...coach } = found(
    db.storeCoaches.find(({ user }) => user.firstname === firstname),
    'coach',
  );
  return coach;
}

/** A program with a letter, and a course. Both began on a Monday. */
export function seedLettersPrograms(db: Db): void {
  // Days from today back to Monday, zero or negative. getDay counts from Sunday as 0, so the shift
  // by 6 makes Wednesday -2 and Sunday -6 rather than 1.
  const monday = -((now(db).getDay() + 6) % 7);
  const add = (
    outline: Pick<ActiveProgramRecord, 'id' | 'product' | 'type'> & Partial<ActiveProgramRecord>,
    weeks: typeof writingTasks,
    firstDay: number,
  ) => {
    // outline comes last and can replace any default. On a Wednesday the five-week program starts
    // at day -16 and ends at -16 + 35 - 1 = 18, a Sunday.
    const program: ActiveProgramRecord = {
      status: 'active',
      coach_chat: true,
      new_chat_messages: 0,
      period_type: 'start_end',
      start_date: day(db, firstDay),
      end_date: day(db, firstDay + weeks.length * 7 - 1),
      header_image: photoOf(outline.product, 'outdoors'),
      ...outline,
    };
    db.programs.push({ userId: DEMO_ID, data: program });
    // Passing monday as the last finished day marks tasks up to and including this Monday as
    // performed: 11 of 25 in the writing program and 4 of 18 in the course.
    addTasks(db, DEMO_ID, program, undefined, weeks, firstDay, monday);
  };

  add(
    {
      id: ids.running,
      product: 'Ten quiet minutes',
      type: 'program',
      coach: coachOf(db, 'Lena'),
      files: [
        { type: 'misc', name: 'Questions to write about', url: '/media/document/questions.pdf', filetype: 'pdf' },
        { type: 'misc', name: 'Breathing, step by step', url: '/media/document/breathing.pdf', filetype: 'pdf' },
      ],
      social_group: { id: demoSocialIds.club, name: 'The club' },
    },
    writingTasks,
    monday - 14,
  );
  // Starting one week back makes this the second week. The third is the empty one in courseTasks,
  // which fits the coach's words about next week.
  add(
    {
      id: ids.course,
      product: 'Out in the winter light',
      type: 'course',
      coach: coachOf(db, 'Mikkel'),
      instructions: [
        {
          timestamp: day(db, -1),
          text: 'Good to see so many of you outside! This week we go a little further, and next week is off. Ask me anything in the chat.',
        },
      ],
      social_group: { id: demoSocialIds.runners, name: 'Morning runners' },
    },
    courseTasks,
    monday - 7,
  );
}

type Offer = readonly [name: string, slogan: string, price?: number];

/** The first is what the app offers to a member without a program. */
const offers: readonly Offer[] = [
  ['A letter to yourself', 'Five weeks, a few small tasks, and a letter of your own'],
  ['A letter to someone you miss', 'Say what was left unsaid, a little each week', 190],
  ['Thank you, in writing', 'Five people, five reasons, and one letter that is sent', 190],
  ['Before you turn the page', 'For a new job, a new town or a new start', 240],
  ['Letters for the next generation', 'What you have learned, for those who will ask one day', 240],
];

export function seedLetterProducts(db: Db): void {
  const coach = coachOf(db, 'Lena');
  for (const [index, [name, slogan, cost]] of offers.entries()) {
    // The order of the offers sets their ids: the first must stay first to get FREE_PROGRAM_ID,
    // and the list must stay within the range that isLetterProgram accepts.
    const id = FREE_PROGRAM_ID + index;
    db.products.push({
      id,
      shopId: coach.id,
      topic: 'Yoga & mobility',
      name,
      slogan,
      description:
        'Each part of the letter opens the next week. You decide how fast you go, and whether anyone else may read it.',
      header_image: photoOf(name, 'book'),
      product_type: 'program',
      period_type: 'selectable_start_date',
      billing_info: cost ? { type: 'direct', cost, currency: 'SEK' } : { type: 'free' },
      length_in_weeks: writingTasks.length,
      task_count: writingTasks.flat().length,
      prerequisites: [],
      tags: [],
      coach,
      coach_image: coach.user.image ?? undefined,
      coach_chat: true,
    });
  }
}
