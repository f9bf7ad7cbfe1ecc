/*
 * Fills the demo database with coaching programs for one demo member, with examples from
 * application and payment through to active and ended programs. seedPrograms makes members of the
 * store's coaches, then turns each outline into a stored record by laying the outline's own values
 * over shared defaults. Coaches are found in db.storeCoaches by first name, so that list must be
 * filled before the seeding runs. Dates are counted from the sandbox's clock, which keeps every
 * program at its stage whenever the data is seeded.
 */
import type { ActiveProgramRecord, ProgramTemplate } from '@/api/coaching/records';
import type { TaskData, TestData } from '@/api/diary/records';
import { demoChallengeIds } from '../challenges/demoIds';
import { type Db, day, now } from '../core/db';
import { found } from '../core/refusal';
import { demoCoachInfo } from '../diary/demoWeek';
import { photo, photoOf } from '../media/addresses';
import { demoSocialIds } from '../social/demoIds';
import { addMember, DEMO_ID } from '../user/members';
import { demoTemplateIds } from '../workouts/demoIds';
import { findTemplate } from '../workouts/templates';
import { demoAddOnIds as addOns, demoProgramIds as ids } from './demoIds';

/** Tests and tasks that a member can look up at any time, by their ids. */
export const programTemplates = {
  test: {
    id: addOns.test,
    title: 'Fitness check',
    header_url: photoOf('Fitness check'),
    coach_instruction: 'Warm up for ten minutes, and rest between the tests.',
    values: [
      { id: 31, name: 'Push-ups', type: 'value', value: null, unit: 'reps' },
      { id: 32, name: 'Plank', type: 'value', value: null, unit: 's' },
    ],
  } satisfies Omit<TestData, 'date'>,
  task: {
    id: addOns.task,
    title: 'Pack your gym bag',
    header_url: photoOf('gym-bag'),
    coach_instruction: 'Do it the evening before: shoes, towel, bottle, and something to eat on the way home.',
  } satisfies Omit<TaskData, 'date'>,
};

/**
 * Each row holds an id, a title, a motif and a description. The motif only picks the picture and
 * is not stored. `as const` keeps the rows as tuples, so that destructuring gives each position
 * its own type instead of a union of number and string.
 */
const articles = [
  [
    addOns.article,
    'How heavy is heavy enough?',
    'heavy',
    'Pick a weight that leaves two good repetitions in the tank.',
  ],
  [762, 'Winding down after training', 'evening', 'Breathe in for four counts and out for six.'],
] as const;

/**
 * Builds the attachments of a single program, the one with `ids.strong`, in this fixed order: two
 * workouts, a test, the articles, a task.
 */
function templatesOf(db: Db): ProgramTemplate[] {
  const workout = (id: number): ProgramTemplate => ({ type: 'workout', template: findTemplate(db, id) });
  const { test, task } = programTemplates;
  // The test and the task carry their id twice, as `id` and as `template_id`, because the shared
  // objects from programTemplates are spread in. Workouts come from findTemplate as they are, and
  // articles have only `template_id`.
  return [
    workout(demoTemplateIds.coached),
    workout(demoTemplateIds.tempoRun),
    { type: 'test', template: { ...test, template_id: test.id } },
    ...articles.map(([template_id, title, motif, description]) => ({
      type: 'image',
      template: { template_id, title, description, header_url: photoOf(motif) },
    })),
    { type: 'task', template: { ...task, template_id: task.id } },
  ];
}

/**
 * Newest first. The number becomes a timestamp that many days and three hours before now, so that
 * even the entry with 0 lies in the past: 0 gives 3 hours ago, 4 gives 99 hours and 11 gives 267.
 */
const instructions: [daysAgo: number, text: string][] = [
  [
    0,
    'Well done, halfway through the first block! From this week on we add a little weight, but only where the last set still looked like the first.\n\nSquats: keep the depth, and let your knees follow your toes. If your heels lift, put a small plate under them.\n\nRows: pull with your elbows, not with your hands. Count to two on the way back.\n\nOn days between the workouts, walk for half an hour. There is more about it at https://example.com/walking, and you can always ask me in the chat.',
  ],
  [4, 'Keep the weights from last week, and add a round.'],
  [11, 'Welcome! The first two weeks are about learning the lifts. Leave the heavy plates where they are.'],
];

/**
 * The first coach with this first name wins. A name that no coach has throws a 404 refusal, which
 * stops the seeding instead of storing a program without a coach.
 */
function coachOf(db: Db, name: string) {
  // Taking `shopId` out here keeps it off the program's coach. The rest is a shallow copy, so its
  // `user` is still the object in db.storeCoaches.
  const { shopId, ...coach } = found(
    db.storeCoaches.find(({ user }) => user.firstname === name),
    'coach',
  );
  return coach;
}

/**
 * Whatever an outline leaves out either gets a default in seedPrograms or stays absent. Both the
 * start and the end day count towards the length: days 5 to 34 make thirty days, and days -11 to
 * 44 make 56, or eight weeks.
 */
type Outline = Partial<ActiveProgramRecord> & Pick<ActiveProgramRecord, 'id' | 'product' | 'status'>;

/** Newest last. */
const outlines = (db: Db): [coach: string, outline: Outline][] => [
  [
    'Viktor',
    {
      id: ids.denied,
      product: 'First powerlifting meet',
      status: 'denied',
      type: 'personal',
      status_message: 'All my places are taken until summer. Apply again in June, and you will be first in line!',
    },
  ],
  [
    'Emilia',
    {
      id: ids.ended,
      product: 'A faster 10 km',
      status: 'ended',
      type: 'personal',
      start_date: day(db, -96),
      end_date: day(db, -13),
      instructions: [{ timestamp: day(db, -14), text: 'What a race! Take two easy weeks now.' }],
    },
  ],
  [
    'Emilia',
    {
      id: ids.applied,
      product: 'Marathon with a plan',
      status: 'new_application',
      type: 'personal',
      start_date: day(db, 7),
    },
  ],
  [
    'Elias',
    {
      id: ids.accepted,
      product: 'Back on your feet',
      status: 'accepted',
      type: 'personal',
      status_message: 'I have read your answers, and would love to help. We begin gently.',
      start_date: day(db, 3),
      end_date: day(db, 86),
      payment_link: `/web/program-payment/${ids.accepted}`,
    },
  ],
  [
    'Asha',
    {
      id: ids.pending,
      product: 'Thirty days of yoga',
      status: 'pending',
      start_date: day(db, 5),
      end_date: day(db, 34),
    },
  ],
  [
    'Elias',
    {
      id: ids.ongoing,
      product: 'Strong back, always',
      status: 'active',
      period_type: 'ongoing',
      start_date: day(db, -400),
    },
  ],
  [
    'Nora',
    {
      id: ids.meetUp,
      product: 'Couch to 5 km',
      status: 'active',
      start_date: day(db, -20),
      end_date: day(db, 35),
      social_group: { id: demoSocialIds.runners, name: 'Morning runners', image: photoOf('Morning runners') },
    },
  ],
  [
    'Emilia',
    {
      id: ids.challenge,
      product: 'Across Europe on foot',
      status: 'active',
      start_date: day(db, -20),
      end_date: day(db, 21),
      challenge: { id: demoChallengeIds.journey },
      instructions: [{ timestamp: day(db, -2), text: 'Two short walks beat one long one. Take the stairs this week!' }],
    },
  ],
  [
    'Nora',
    {
      id: ids.strong,
      product: 'Strong in eight weeks',
      status: 'active',
      header_image: photo('club-clean', demoCoachInfo.product_id ?? 0),
      start_date: day(db, -11),
      end_date: day(db, 44),
      instructions: instructions.map(([daysAgo, text]) => ({
        timestamp: new Date(now(db).getTime() - (daysAgo * 24 + 3) * 3_600_000).toISOString(),
        text,
      })),
      files: [
        { type: 'nutrition', name: 'Eating for strength', url: '/media/document/eating.pdf', filetype: 'pdf' },
        { type: 'misc', name: 'Your logbook, to print', url: '/media/document/logbook.pdf', filetype: 'pdf' },
      ],
      templates: templatesOf(db),
    },
  ],
];

/**
 * Assigns a new list to db.programs, so programs stored there earlier are dropped, not merged.
 */
export function seedPrograms(db: Db): void {
  // A member can write to any coach of the store.
  for (const { user } of db.storeCoaches) {
    const { id, firstname, lastname, image } = user;
    const email = `${firstname.toLowerCase()}.coach@example.com`;
    addMember(db, { id, firstname, lastname, image, email, username: email });
  }
  // `...outline` has to stay last in `data`, so that an outline can override the defaults above
  // it. The ongoing program replaces "start_end" this way, personal ones replace "groupcoach", and
  // one brings its own header image.
  db.programs = outlines(db).map(([coach, outline]) => ({
    userId: DEMO_ID,
    // Only the first is still in the store.
    productId: outline.id === ids.strong ? demoCoachInfo.product_id : undefined,
    data: {
      type: 'groupcoach',
      header_image: photoOf(outline.product, 'park'),
      coach: coachOf(db, coach),
      coach_chat: true,
      new_chat_messages: 0,
      period_type: 'start_end',
      ...outline,
    },
  }));
}
