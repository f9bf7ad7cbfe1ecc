/*
 * Fills the diary with past entries, drawn from named seeds and shaped by how many days ago they
 * fall. The demo member's daily history has two stretches that meet without overlap, 456 to 92
 * days ago and 91 to 7, and leaves the last week to seedWeek. Other members get about eight weeks
 * of workouts and steps. Sessions are functions of a date and a form, so one routine yields weaker
 * or stronger workouts.
 */
import { type Db, day, seededRandom } from '../core/db';
import { photoOf } from '../media/addresses';
import { DEMO_ID, NEW_ID } from '../user/members';
import { demoEntryIds } from './demoIds';
import { easyRun, gymCardio, legDay, longRun, ride, type Session, timed, upperBody, withTrainer } from './demoWorkouts';
import { addEntry } from './entries';
import { pictureRecord } from './pictures';

const yoga = timed('Yoga', 50, 'low');
const padel = timed('Padel', 90);
const spinning = timed('Indoor cycling', 45, 'high');

/** Two weeks that repeat. */
const routine = [
  legDay,
  easyRun,
  null,
  upperBody,
  null,
  longRun,
  yoga,
  legDay,
  null,
  spinning,
  withTrainer,
  padel,
  null,
  ride,
];

/**
 * The year before passes -7 to -1, the three months 0, 1 and 2, and the last week 3, so the waist
 * falls from 86 to 76 in steps that match the fixed change of -1.
 */
export const demoMeasures = (lost: number) =>
  [
    { id: 217, measure: 'Waist', value: 79 - lost, change: -1 },
    { id: 218, measure: 'Hips', value: 99 - lost / 2, change: -0.5 },
    { id: 219, measure: 'Chest', value: 92, change: 0 },
  ].map((measure) => ({ ...measure, comment: '' }));

const learning = [
  { activity: 'Reading', activity_id: 1 },
  { activity: 'Meditation', activity_id: 2 },
  { activity: 'Learning something new', activity_id: 4 },
  { activity: 'Cooking together', activity_id: 10 },
];

/** Only some editions show these. In the others the day's mark stands for its workout. */
function addLearning(db: Db, date: string, ago: number): void {
  // The remainder is below the list's length, so the slice is never empty. Nine days ago gives 9 %
  // 4 = 1, Meditation, for 20 + 4 * 10 = 60 minutes.
  const [activity] = learning.slice(ago % learning.length);
  if (!activity) return;
  addEntry(db, DEMO_ID, 'torvaneapp_notation', {
    ...activity,
    date,
    duration: (20 + (ago % 5) * 10) * 60,
    duration_unit: 'seconds',
    quantity: 1,
    feeling: 7,
    engagement: 'average',
    images: [],
  });
}

/** The demo member's year before those three months, when training was no habit yet. */
export function seedYearBefore(db: Db): void {
  const random = seededRandom('the year before');
  for (let ago = 456; ago > 91; ago -= 1) {
    const date = day(db, -ago);
    const session = routine[ago % routine.length];
    // Rest days draw no random number, so a change to the routine shifts the later values too.
    if (session && random() < 0.35) addEntry(db, DEMO_ID, 'workout', session(date, random() * 0.4));
    if (ago % 4 === 0) addEntry(db, DEMO_ID, 'steps', { date, value: Math.round(3500 + random() * 6000) });
    if (ago % 14 === 3) {
      // Reckoned in tenths: 451 days ago gives 75.6 to 76.4, and 101 days ago 71.3 to 72.1, close
      // to where seedHistory takes over.
      addEntry(db, DEMO_ID, 'weight', { date, value: Math.round(700 + ago / 8 + random() * 8) / 10 });
    }
    if (ago % 12 === 0) addEntry(db, DEMO_ID, 'feeling', { date, value: 2 + Math.floor(random() * 6) });
  }
  // Body measures go back two years, one for each quarter.
  for (let quarter = 8; quarter > 1; quarter -= 1) {
    addEntry(db, DEMO_ID, 'measure', { date: day(db, -91 * quarter), measures: demoMeasures(1 - quarter) });
  }
}

/** The demo member's three months up to the last week: a little fitter, stronger and lighter as they pass. */
export function seedHistory(db: Db): void {
  const random = seededRandom('history');
  for (let ago = 91; ago > 6; ago -= 1) {
    const date = day(db, -ago);
    const progress = 1 - ago / 91;
    const session = routine[ago % routine.length];
    if (session && random() > 0.12) {
      // Form climbs from at most 0.3 at the start to between about 0.65 and 0.95 a week ago, so it
      // stays within 0 to 1.
      addEntry(db, DEMO_ID, 'workout', session(date, progress * 0.7 + random() * 0.3));
      if (ago % 3 === 0) addLearning(db, date, ago);
    }
    if (ago < 35 || ago % 3 === 0) addEntry(db, DEMO_ID, 'steps', { date, value: Math.round(5500 + random() * 7500) });
    if (ago % 7 === 1) {
      addEntry(db, DEMO_ID, 'weight', { date, value: Math.round(712 - progress * 28 + random() * 5) / 10 });
    }
    if (ago % 5 === 0) addEntry(db, DEMO_ID, 'feeling', { date, value: 1 + Math.floor(random() * 5) });
    // Matches 88, 60 and 32 days ago, which give 0, 1 and 2.
    if (ago % 28 === 4) addEntry(db, DEMO_ID, 'measure', { date, measures: demoMeasures((88 - ago) / 28) });
  }
}

const habits: Session[][] = [
  [easyRun, yoga, longRun],
  [upperBody, legDay, gymCardio],
  [padel, spinning, easyRun],
  [ride, timed('Swimming', 40), legDay],
];

const remarks = ['Heavy legs today, but I got it done.', 'New personal best!', 'Just what I needed after work.'];

/** Eight weeks, as many as a profile charts, for each of the other members. */
export function seedOthers(db: Db): void {
  for (const { user } of db.members.filter(({ user }) => user.id > NEW_ID)) {
    const random = seededRandom(user.username);
    const sessions = habits[user.id % habits.length] ?? [];
    // Members with the same habit train on the same days, so each starts at another session.
    const lead = Math.floor((user.id - NEW_ID - 1) / habits.length);
    // Fourteen turns, four days apart, shifted by 0 to 3 days: an id of 5 trains from 53 days ago
    // until yesterday.
    for (let turn = 13; turn >= 0; turn -= 1) {
      const date = day(db, -(turn * 4 + (user.id % 4)));
      const workout = sessions[(turn + lead) % sessions.length]?.(date, random());
      if (!workout) continue;
      const motif = workout.type === 'strength' ? 'gym' : 'outdoors';
      const images = random() < 0.3 ? [pictureRecord(db, photoOf(workout.title ?? workout.activity ?? '', motif))] : [];
      // The draw runs from 0 to 6 over three remarks, so about four workouts in seven get no
      // comment.
      addEntry(db, user.id, 'workout', { ...workout, images, comment: remarks[Math.floor(random() * 7)] });
      addEntry(db, user.id, 'steps', { date, value: Math.round(4000 + random() * 9000) });
    }
  }
  // The spread comes first so that the fixed id wins; seedWeek's reactions refer to the workout by
  // it.
  addEntry(db, 3, 'workout', {
    ...longRun(day(db, -1), 0.9),
    id: demoEntryIds.friendWorkout,
    comment: 'Out by the water before the city woke up.',
    images: [pictureRecord(db, photoOf('waterside', 'outdoors'))],
  });
}
