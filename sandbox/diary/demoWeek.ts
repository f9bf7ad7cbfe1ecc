/*
 * Builds the demo member's days from a week ago to nine days ahead, plus a few older tests. Notes,
 * coached items and training go in through one typed helper, and reactions are attached
 * afterwards. Dates are offsets from today, so the entries keep their place around the day of
 * seeding. Entries with an id from demoIds can be referred to elsewhere, and those dated ahead
 * have the status planned.
 */
import type { NotationDataByType, NotationType, TestValue } from '@/api/diary/records';
import type { CoachInfo } from '@/api/workouts/records';
import { type Db, day, now } from '../core/db';
import { photoOf, portrait } from '../media/addresses';
import { demoHealthProfile } from '../settings/healthProfile';
import { DEMO_ID } from '../user/members';
import { demoTemplateIds } from '../workouts/demoIds';
import { demoMeasures } from './demoHistory';
import { demoEntryIds as ids } from './demoIds';
import { easyRun, gymCardio, legDay, timed, upperBody } from './demoWorkouts';
import { addEntry } from './entries';
import { pictureRecord } from './pictures';
import { addComment, setBoost } from './reactions';

export const demoCoachInfo: CoachInfo = {
  name: 'Nora Falk',
  image: portrait('nora', 'female'),
  product: 'Strong in eight weeks',
  product_id: 753,
  unique_id: 801,
  type: 'program',
};

/**
 * Numbers the choices from 1, so the answer 3 below means Good.
 */
const options = (...texts: string[]) => texts.map((string, index) => ({ value: index + 1, string }));

/**
 * Derives a whole set of answers from the push-ups: 24 with a change of 3 gives a plank of 96 s,
 * up 12. With null the questions stay but each value is null, which suits a test still to be
 * taken.
 */
const testValues = (pushUps: number | null, change?: number): TestValue[] => [
  { id: 31, name: 'Strength-Push-ups', type: 'value', value: pushUps, unit: 'reps', change },
  { id: 32, name: 'Plank', type: 'value', value: pushUps && pushUps * 4, unit: 's', change: change && change * 4 },
  // Questions are numbered apart.
  { id: 31, name: 'Sleep', type: 'choice', value: pushUps && 3, range: options('Poor', 'Uneven', 'Good') },
  { id: 32, name: 'How did it feel?', type: 'text', value: pushUps && 'Tough, but steady to the end.' },
];

/**
 * Binds the state and the demo member, and ties the type of the data to the kind of entry, so that
 * the type checker catches a mismatch.
 */
const adder =
  (db: Db) =>
  <Type extends NotationType>(type: Type, data: NotationDataByType[Type]) =>
    addEntry(db, DEMO_ID, type, data);

function seedTraining(db: Db): void {
  const add = adder(db);
  add('workout', timed('Padel', 90)(day(db, -5), 1));
  add('workout', { ...gymCardio(day(db, -4), 1), id: ids.cardiogym });
  // Still planned although its day has passed: that makes it the missed one.
  add('workout', { ...timed('Yoga', 50, 'low')(day(db, -3), 1), id: ids.missedWorkout, status: 'planned' });
  // Form 1 brings the squat to 62.5 kg, which the comment about passing 60 relies on.
  add('workout', {
    ...legDay(day(db, -1), 1),
    id: ids.strength,
    comment: 'Finally past 60 kg in the squat.',
    images: [pictureRecord(db, photoOf('leg-day'))],
  });
  add('workout', {
    ...easyRun(day(db), 0.9),
    id: ids.run,
    title: 'Morning run',
    borgscale: 13,
    comment: 'Crisp air and light legs around the lake.',
    images: [pictureRecord(db, photoOf('lake', 'outdoors')), pictureRecord(db, photoOf('sunrise', 'outdoors'))],
  });
  add('workout', { ...upperBody(day(db, 1), 1), id: ids.plannedWorkout, status: 'planned' });
  add('workout', { ...timed('Indoor cycling', 45, 'high')(day(db, 3), 1), status: 'planned' });
  add('workout', { ...timed('Running', 70)(day(db, 5), 1), title: 'Long run', status: 'planned' });
}

function seedNotes(db: Db): void {
  const add = adder(db);
  // Covers the seventh and the sixth day before today, so `days` must change along with the dates.
  const sick = { type: 'sick', value: 'sick', start_date: day(db, -7), end_date: day(db, -6), days: 2 } as const;
  add('injury', {
    ...sick,
    id: ids.injury,
    date: sick.start_date,
    description: 'A sore throat. Tea and early nights.',
  });
  add('padelrank', { id: ids.padelrank, date: day(db, -5), rank: 4.5, comment: 'The backhand is coming along.' });
  // Continues the series of seedHistory, 28 days after its last measure: waist 76, hips 97.5.
  add('measure', { id: ids.measure, date: day(db, -4), measures: demoMeasures(3) });
  add('image', {
    id: ids.image,
    date: day(db, -2),
    created_at: `${day(db, -2)} 16:40:00`,
    title: 'Up on the ridge',
    description: 'A slow day with coffee at the top. Worth every step.',
    images: [pictureRecord(db, photoOf('ridge', 'outdoors')), pictureRecord(db, photoOf('valley', 'outdoors'))],
  });
  add('torvaneapp_notation', {
    id: ids.torvaneapp_notation,
    date: day(db, -2),
    activity: 'Reading',
    activity_id: 1,
    title: 'Two chapters on habits',
    comment: 'Small steps, every day.',
    header_url: photoOf('reading', 'outdoors'),
    duration: 2700,
    duration_unit: 'seconds',
    quantity: 2,
    feeling: 8,
    engagement: 'high',
    images: [],
  });
  add('weight', { id: ids.weight, date: day(db, -1), value: 68.4, description: 'Before breakfast.' });
  // Index 0 lands six days ago and index 5 yesterday; today's steps follow with their own id. A
  // seventh number would give today a second entry.
  for (const [index, value] of [4120, 9870, 8340, 7215, 14_630, 10_480].entries()) {
    add('steps', { date: day(db, index - 6), value, import_source: 'fitbit' });
  }
  add('steps', { id: ids.steps, date: day(db), value: 8412, description: 'Walked to work.' });
  // These run from five to two days ago, so yesterday has no feeling.
  for (const [index, value] of [6, 4, 5, 3].entries()) add('feeling', { date: day(db, index - 5), value });
  add('feeling', { id: ids.feeling, date: day(db), value: 2 });
}

function seedProgram(db: Db): void {
  const add = adder(db);
  // Spread this before an entry's own fields, since a later field replaces an earlier one of the
  // same name.
  const coached = (daysAhead: number, title: string, coach_instruction: string, motif: 'gym' | 'outdoors' = 'gym') => ({
    date: day(db, daysAhead),
    title,
    coach_instruction,
    coachinfo: demoCoachInfo,
    header_url: photoOf(title, motif),
    images: [],
  });
  // The scheme has the same number as `unique_id` in demoCoachInfo. `as const` keeps the status a
  // literal type instead of any string.
  const scheduled = (scheduled_day_id: number) =>
    ({ status: 'planned', scheduled_notation_info: { scheduled_diaryscheme_id: 801, scheduled_day_id } }) as const;
  const test = (daysAhead: number) => ({
    ...coached(daysAhead, 'Fitness check', 'Warm up, and rest between the tests.'),
    type: 'test',
  });

  // Three tests 28 days apart, where each change is the gain since the one before: 17, 21, then 24
  // push-ups.
  add('test', { ...test(-59), values: testValues(17) });
  add('test', { ...test(-31), values: testValues(21, 4) });
  add('test', { ...test(-3), id: ids.test, values: testValues(24, 3) });
  // Carries a health profile where the other tests carry values.
  add('test', {
    id: ids.lifestyleTest,
    date: day(db, -25),
    title: 'Lifestyle test',
    is_lifestyletest: true,
    healthprofile: demoHealthProfile,
  });
  add('knowledge', {
    ...coached(-6, 'Why rest days work', '', 'outdoors'),
    id: ids.knowledge,
    description: 'Training is the signal; **rest** is when the body answers it. Sleep well and eat enough.',
  });
  add('task', {
    ...coached(-2, "Plan the week's meals", 'Write down five dinners, and shop for them in one go.', 'outdoors'),
    id: ids.task,
    comment: 'Done. Lentil soup twice!',
  });
  add('task', {
    ...coached(0, 'Evening stretch', 'Ten calm minutes before bed:\n\n- Hips\n- Hamstrings\n- Shoulders', 'outdoors'),
    id: ids.plannedTask,
    status: 'planned',
  });
  add('task', {
    ...coached(2, 'A walk without your phone', 'Half an hour, at any pace.', 'outdoors'),
    ...scheduled(1),
  });
  // Spread after legDay, coached replaces the title and images, while the exercises of legDay
  // remain.
  add('workout', {
    ...legDay(day(db, 4), 1),
    ...coached(4, 'Lower body strength', 'Stop each set with two good repetitions left.'),
    ...scheduled(2),
    template_id: demoTemplateIds.coached,
    planned_workout_info: scheduled(2).scheduled_notation_info,
  });
  add('test', {
    ...test(9),
    ...scheduled(3),
    planned_notation_info: scheduled(3).scheduled_notation_info,
    values: testValues(null),
  });
}

function seedReactions(db: Db): void {
  const react = (kind: string, id: number, boosters: number[], comments: [userId: number, text: string][]) => {
    for (const userId of boosters) setBoost(db, { kind, id }, userId, true);
    for (const [index, [userId, text]] of comments.entries()) {
      // The first comment is 50 minutes old, the second 30, and a third would be 10; a fourth
      // would lie in the future.
      addComment(db, { kind, id }, userId, text, new Date(now(db).getTime() - (50 - index * 20) * 60_000));
    }
  };
  react('workout', ids.strength, [4, 6], [[4, 'Strong! 70 by spring?']]);
  react('image', ids.image, [3, 7], [[7, 'What a view!']]);
  react('workout', ids.friendWorkout, [4, 5], [[5, 'Take me along next time.']]);
  react(
    'workout',
    ids.run,
    [3, 4, 5, 7, 8],
    [
      [3, 'Great pace, Alex!'],
      [5, 'Same round on Thursday?'],
    ],
  );
}

/** The days around today, which hold an entry of every kind. */
export function seedWeek(db: Db): void {
  // Reactions come last, since they name entries that the steps before them add. The friend's
  // workout is already there from seedOthers.
  seedNotes(db);
  seedProgram(db);
  seedTraining(db);
  seedReactions(db);
}
